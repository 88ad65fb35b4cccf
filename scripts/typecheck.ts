import { types } from './checks';
import { command, given } from './command';
import { generate } from './lib';

// Checks everything, because types depend on other files. The arguments choose which errors are
// printed.
command(async () => {
  await generate();
  const { details } = await types();
  const errors = details.split(/\n(?=\S)/).filter(Boolean);
  const chosen = errors.filter((error) => {
    const [file = ''] = error.split('(');
    return given.length === 0 || given.some((part) => file.includes(part));
  });
  for (const error of chosen) console.error(error.trimEnd());
  const others = errors.length - chosen.length;
  console.log(`${chosen.length} type errors${others ? `, and ${others} in other files` : ''}`);
  return chosen.length ? 1 : 0;
});
