import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { transformSync } from '@babel/core';

const folder = mkdtempSync(join(tmpdir(), 'direct-imports-'));

const files = {
  'kit/index.ts': `
    import { local } from './local';
    export type { Shape } from './types';
    export { one } from './one';
    export { default, default as second, two as renamed } from './two';
    export * as all from './all';
    export * from './inner';
    export { local };`,
  'kit/inner/index.ts': `export { deep } from './deep'; export * from './shapes';`,
  'kit/inner/shapes.ts': 'export class Circle {}',
  'kit/inner/deep.ts': 'export const deep = 1;',
  'kit/all.ts': 'export const a = 1;',
  'kit/local.ts': 'export const local = 1;',
  'kit/one.ts': 'export const one = 1;',
  'kit/one.web.ts': 'export const one = 1;',
  'kit/two.ts': 'export const two = 1; export default two;',
  'busy/index.ts': `import './effect'; export { one } from '../kit/one';`,
  'table.ts': `export { one } from './kit/one';`,
};

beforeAll(() => {
  for (const [name, text] of Object.entries(files)) {
    mkdirSync(join(folder, name, '..'), { recursive: true });
    writeFileSync(join(folder, name), text);
  }
});

function direct(code: string): string {
  const result = transformSync(code, {
    filename: join(folder, 'screen.ts'),
    configFile: false,
    babelrc: false,
    parserOpts: { plugins: ['typescript'] },
    plugins: [join(__dirname, 'direct-imports.js')],
  });
  return result?.code?.replaceAll('"', "'") ?? '';
}

test.each([
  [`import { one } from './kit';`, `import { one } from './kit/one.web.ts';`],
  [`import { one as uno } from './kit';`, `import { one as uno } from './kit/one.web.ts';`],
  [`import { renamed } from './kit';`, `import { two as renamed } from './kit/two.ts';`],
  [`import { second } from './kit';`, `import { default as second } from './kit/two.ts';`],
  [
    `import two, { deep } from './kit';`,
    `import { default as two } from './kit/two.ts';\nimport { deep } from './kit/inner/deep.ts';`,
  ],
  [`import { all } from './kit';`, `import * as all from './kit/all.ts';`],
  [`import { local } from './kit';`, `import { local } from './kit/local.ts';`],
  [`import { deep } from './kit';`, `import { deep } from './kit/inner/deep.ts';`],
  [`import { Circle } from './kit';`, `import { Circle } from './kit/inner/shapes.ts';`],
  [`import { one, type Shape } from './kit';`, `import { one } from './kit/one.web.ts';`],
  [`export { one as uno } from './kit';`, `export { one as uno } from './kit/one.web.ts';`],
  [`import { __DEV__ } from 'a-library/environment';`, ''],
])('%s', (code, expected) => {
  expect(direct(code)).toBe(expected);
});

test.each([
  ['an index that does more than pass on', `import { one } from './busy';`],
  ['a module that is no index', `import { one } from './table';`],
  ['a name that the index does not know', `import { missing } from './kit';`],
  ['a default that the index does not pass on', `import deep from './kit/inner';`],
  ['types', `import type { Shape } from './kit';`],
  ['everything at once', `import * as kit from './kit';`],
  ['a library that is not listed', `import { build } from 'esbuild';`],
])('leaves alone %s', (_, code) => {
  expect(direct(code)).toBe(code);
});

test.each([
  [`import { map } from 'rxjs';`],
  [`import { View } from 'react-native';`],
  [`import { parse } from 'graphql';`],
  [`import { ApolloClient } from '@apollo/client';`],
  [`import { useNavigation } from '@react-navigation/native';`],
])('the listed libraries still have their index there: %s', (code) => {
  expect(direct(code)).toMatch(/from '.+node_modules.+'/);
});
