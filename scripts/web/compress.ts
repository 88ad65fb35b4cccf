import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { copyFile, mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

const toBrotli = promisify(brotliCompress);

/**
 * Writes a compressed copy of each script beside it. The best compression takes seconds, so `cache`
 * keeps the results by content for the next build.
 */
export async function compressBelow(folder: string, cache: string): Promise<void> {
  await mkdir(cache, { recursive: true });
  const unused = new Set(await readdir(cache));
  const files = await readdir(folder, { recursive: true });
  await Promise.all(
    files
      .filter((file) => /\.(m?js|css|svg)$/.test(file))
      .map(async (file, index) => {
        const content = await readFile(join(folder, file));
        const hash = createHash('sha256').update(content).digest('hex');
        const kept = join(cache, hash);
        unused.delete(hash);
        if (!existsSync(kept)) {
          // Written under another name first, so that an interrupted build leaves no incomplete
          // file in the cache.
          await writeFile(`${kept}.${index}`, await toBrotli(content));
          await rename(`${kept}.${index}`, kept);
        }
        await copyFile(kept, join(folder, `${file}.br`));
      }),
  );
  await Promise.all([...unused].map((name) => rm(join(cache, name), { force: true })));
}
