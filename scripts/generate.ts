import { explain, generate } from './lib';

generate().catch((error) => {
  console.error(explain(error));
  process.exit(1);
});
