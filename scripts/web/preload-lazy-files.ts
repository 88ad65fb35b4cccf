import type { RsbuildPlugin, Rspack } from '@rsbuild/core';

/** The lazily loaded files of the first screens, by the names with which the app imports them. */
const imports = {
  newcomer: ['./walkthrough/walkthrough-screen', './Activities'],
  member: ['./claims/claim-screen', './signed-in'],
};

const TEXTS = /^\.\/([\w-]+)\/index\.generated$/;

/** `index.html` contains this word, which is replaced by the addresses of the files. */
const PLACE = 'LAZY_FILES';

/**
 * Without this list the app would request the files one after another, each when the last has run.
 */
function listFiles({ chunkGroups, namedChunkGroups }: Rspack.Compilation) {
  const filesOf = (...groups: (Pick<Rspack.ChunkGroup, 'getFiles'> | undefined)[]) =>
    [...new Set(groups.flatMap((group) => group?.getFiles() ?? []))]
      .filter((file) => file.endsWith('.js'))
      .map((file) => `/${file}`);
  const requests = chunkGroups.flatMap((group) =>
    group.origins.map(({ request = '' }) => ({ group, request })),
  );
  const find = (wanted: readonly string[]) =>
    filesOf(
      ...requests.filter(({ request }) => wanted.includes(request)).map(({ group }) => group),
    );
  const texts = requests.flatMap(({ group, request }) => {
    const tag = TEXTS.exec(request)?.[1];
    return tag ? [[tag, filesOf(group), filesOf(namedChunkGroups.get(`tab-texts-${tag}`))]] : [];
  });
  return {
    newcomer: find(imports.newcomer),
    member: find(imports.member),
    texts: Object.fromEntries(texts.map(([tag, start]) => [tag, start])),
    tabTexts: Object.fromEntries(texts.map(([tag, , tab]) => [tag, tab])),
  };
}

export const preloadLazyFiles: RsbuildPlugin = {
  name: 'preload-lazy-files',
  setup(api) {
    api.modifyHTML((html, { compilation }) =>
      html.replace(PLACE, () => JSON.stringify(listFiles(compilation))),
    );
  },
};
