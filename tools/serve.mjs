import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const TYPES = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
};
const PACKED = new Set(['.woff2', '.woff', '.png']);
const brotli = promisify(brotliCompress);
const encoders = {
  br: (bytes) => brotli(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: promisify(gzip),
};

/** Serves a folder, compressed. Resolves once the port is open. */
export function serve(folder, port) {
  const bodies = new Map();

  /** A file's bytes, compressed once for each encoding. */
  function bodyOf(path, encoding) {
    const key = `${encoding} ${path}`;
    if (!bodies.has(key)) {
      const reading = readFile(join(folder, path)).then((bytes) => encoders[encoding]?.(bytes) ?? bytes);
      bodies.set(key, reading);
      reading.catch(() => bodies.delete(key));
    }
    return bodies.get(key);
  }

  async function answer(request, response) {
    const path = pathOf(request.url);
    const type = extname(path);
    const accepted = request.headers['accept-encoding'] ?? '';
    const encoding = PACKED.has(type)
      ? undefined
      : Object.keys(encoders).find((name) => accepted.includes(name));
    try {
      const body = await bodyOf(path, encoding);
      response.writeHead(200, {
        'content-type': TYPES[type] ?? 'application/octet-stream',
        'content-length': body.length,
        // The names of built files change with their content.
        'cache-control': path.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache',
        vary: 'accept-encoding',
        ...(encoding && { 'content-encoding': encoding }),
      });
      response.end(request.method === 'HEAD' ? undefined : body);
    } catch {
      response.writeHead(404, { 'content-type': 'text/plain' }).end('Not found');
    }
  }

  const server = createServer(answer);
  return new Promise((resolve, reject) => {
    server.once('error', reject).listen(port, () => resolve(server));
  });
}

/** The file that an address names, never outside the folder. */
function pathOf(url) {
  try {
    const path = normalize(decodeURIComponent(new URL(url, 'http://localhost').pathname)).replaceAll(
      '\\',
      '/',
    );
    return path.endsWith('/') ? `${path}index.html` : path;
  } catch {
    return '/';
  }
}
