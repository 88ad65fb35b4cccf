import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { copyFile, mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

const toBrotli = promisify(brotliCompress);

/**
 * Leaves the best compression of each script beside it. That takes seconds, too long for the server
 * and for every build, so `cache` keeps the results of the last build by their content.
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
          // A build that is cut short must not leave half a file under a name that is trusted.
          await writeFile(`${kept}.${index}`, await toBrotli(content));
          await rename(`${kept}.${index}`, kept);
        }
        await copyFile(kept, join(folder, `${file}.br`));
      }),
  );
  await Promise.all([...unused].map((name) => rm(join(cache, name), { force: true })));
}
