import { once } from 'node:events';
import { createServer } from 'node:http';
import sirv from 'sirv';

/** Opens a port, which isn't answered yet. */
export async function openPort(port) {
  const server = createServer();
  await once(server.listen(port), 'listening');
  return server;
}

/** Serves a build of the game, and nothing else, as the build has packed it. */
export function serve(folder, server) {
  const answer = sirv(folder, {
    brotli: true,
    gzip: true,
    setHeaders(response, path) {
      // The names of built files change with their content.
      const keep = path.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache';
      response.setHeader('cache-control', keep);
    },
  });
  /** By connection, the end of its latest answer. */
  const ends = new WeakMap();
  server.on('request', async (request, response) => {
    const { socket } = request;
    const before = ends.get(socket);
    ends.set(socket, new Promise((end) => response.once('close', end)));
    // Whoever asks on without waiting for answers gets one after another: else all their files would be open at once.
    await before;
    if (socket.destroyed) return;
    // Files go out whole: sirv ends the program when it is asked for parts that can't be.
    delete request.headers.range;
    // It also leaves open what nobody waits for any more, and doesn't expect that files may be gone.
    response.once('pipe', (file) => {
      file.once('error', () => response.destroy());
      response.once('close', () => file.destroy());
    });
    answer(request, response);
  });
  return server;
}
