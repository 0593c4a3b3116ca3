import { readdir, readFile } from 'node:fs/promises';
import { join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Context } from 'hono';
import { getMimeType } from 'hono/utils/mime';

const packers = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, {
      params: { [constants.BROTLI_PARAM_QUALITY]: 9 },
    }),
  gzip: (bytes: Buffer) => promisify(gzip)(bytes, { level: 9 }),
};
type Packing = keyof typeof packers | 'identity';

const hashed = /[.-][0-9a-f]{32}[.@]/;
const worthPacking = /^text|json|svg|ttf/;

/** The built app in `folder`, each file packed at its first request and then kept in memory. */
export const builtApp = async (folder: string) => {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch(() => {
    throw new Error(`There is no built app in "${folder}".`);
  });
  const files = new Map(
    entries
      .filter((entry) => entry.isFile())
      .map((entry) => join(entry.parentPath, entry.name))
      .map((file) => [`/${relative(folder, file).split(sep).join('/')}`, file]),
  );
  const cache = new Map<string, Promise<Buffer>>();
  const bytes = (file: string, packing: Packing): Promise<Buffer> => {
    const key = `${packing} ${file}`;
    if (!cache.has(key))
      cache.set(key, packing === 'identity' ? readFile(file) : bytes(file, 'identity').then(packers[packing]));
    return cache.get(key)!;
  };

  const find = (path: string) => files.get(path === '/' ? '/index.html' : path);
  return {
    has: (path: string) => !!find(path),
    serve: async (context: Context) => {
      const file = find(context.req.path)!;
      const type = getMimeType(file) ?? 'application/octet-stream';
      const accepted = context.req.header('Accept-Encoding') ?? '';
      const packing = !worthPacking.test(type)
        ? 'identity'
        : ((['br', 'gzip'] as const).find((one) => accepted.includes(one)) ?? 'identity');
      return context.body(new Uint8Array(await bytes(file, packing)), 200, {
        'Content-Type': type,
        'Cache-Control': hashed.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
        Vary: 'Accept-Encoding',
        ...(packing !== 'identity' && { 'Content-Encoding': packing }),
      });
    },
  };
};
