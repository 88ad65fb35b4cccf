/*
 * Runs the import rules on small projects in a temporary folder. complaintsAbout writes the files,
 * calls checkImports there and returns the complaints as one text. Each test adds or replaces one
 * file of `features`, which by itself breaks no rule.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { checkImports } from './rules';

function complaintsAbout(files: Record<string, string>): string {
  const [home, root] = [process.cwd(), mkdtempSync(join(tmpdir(), 'import-rules-'))];
  for (const [name, text] of Object.entries(files)) {
    mkdirSync(dirname(join(root, 'src', name)), { recursive: true });
    writeFileSync(join(root, 'src', name), text);
  }
  // checkImports reads this entry too, and would throw if it were missing.
  writeFileSync(join(root, 'index.ts'), '');
  // The rules look for `src` in the working directory.
  process.chdir(root);
  try {
    return checkImports().join('\n');
  } finally {
    // Goes back even after an error, and before the folder is deleted, so that the next test
    // doesn't start in a folder that is gone.
    process.chdir(home);
    rmSync(root, { recursive: true });
  }
}

/**
 * Here c uses a, and a uses b. What b takes from a is only a type, which closes no circle.
 */
const features = {
  'features/a/index.ts': "export { card } from './card';\nexport { id } from './id';",
  'features/a/card.ts': "import { row } from '@/features/b';",
  'features/a/id.ts': '',
  'features/b/index.ts': "export { row } from './row';",
  'features/b/row.ts': "import type { Id } from '@/features/a';",
  'features/c/index.ts': "export { x } from './x';",
  'features/c/x.ts': "import { card } from '@/features/a';",
};

test('a feature may use those below it, and types may come from above', () => {
  expect(
    complaintsAbout({ ...features, 'shell/x.ts': "import type { Row } from '@/features/b';" }),
  ).toBe('');
});

// The second case imports lazily: that makes no circle of files, but still one of features.
test.each([
  ['Import circle', 'features/b/row.ts', "import { card } from '@/features/a';"],
  ['circle: a -> b -> a', 'features/b/x.ts', "const id = () => import('@/features/a');"],
  ['circle: a -> b -> c -> a', 'features/b/x.ts', "import { x } from '@/features/c';"],
  ['lies above it', 'shell/x.ts', "const b = () => import('@/features/b');"],
  ['reaches past', 'features/b/x.ts', "import { id } from '@/features/a/id';"],
  ['does more than pass on', 'features/b/index.ts', "export * from './row';"],
  ['phones lack', 'features/b/x.ts', 'rows.toSorted();'],
  ['some browsers lack', 'platform/b/index.web.ts', 'AbortSignal.any([]);'],
])('%s', (complaint, file, text) => {
  expect(complaintsAbout({ ...features, [file]: text })).toContain(complaint);
});
