import { explain, generateTypes } from './lib';

generateTypes().catch((error) => {
  console.error(explain(error));
  process.exit(1);
});
