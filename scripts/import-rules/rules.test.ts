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
  writeFileSync(join(root, 'index.ts'), '');
  process.chdir(root);
  try {
    return checkImports().join('\n');
  } finally {
    process.chdir(home);
    rmSync(root, { recursive: true });
  }
}

const mutual = {
  'features/a/index.ts': "export { card } from './card';\nexport { id as aId } from './id';",
  'features/a/card.ts': "import { row } from '@/features/b';",
  'features/a/id.ts': '',
  'features/b/index.ts': "export { row } from './row';",
  'features/b/row.ts': "import { aId } from '@/features/a';",
};

test('features may use each other, and types may come from above', () => {
  expect(
    complaintsAbout({ ...mutual, 'shell/x.ts': "import type { Row } from '@/features/b';" }),
  ).toBe('');
});

test.each([
  ['Import circle', 'features/a/id.ts', "import { row } from '@/features/b';"],
  ['lies above it', 'shell/x.ts', "const b = () => import('@/features/b');"],
  ['reaches past', 'features/b/x.ts', "import { id } from '@/features/a/id';"],
  ['does more than pass on', 'features/b/index.ts', "export * from './row';"],
  ['phones lack', 'features/b/x.ts', 'rows.toSorted();'],
  ['some browsers lack', 'platform/b/index.web.ts', 'AbortSignal.any([]);'],
])('%s', (complaint, file, text) => {
  expect(complaintsAbout({ ...mutual, [file]: text })).toContain(complaint);
});
