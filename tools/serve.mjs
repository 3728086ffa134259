import { once } from 'node:events';
import { createServer } from 'node:http';
import sirv from 'sirv';

/** Serves a build of the game, and nothing else, as the build has packed it. Resolves once the port is open. */
export async function serve(folder, port) {
  const answer = sirv(folder, {
    brotli: true,
    gzip: true,
    setHeaders(response, path) {
      // The names of built files change with their content.
      const keep = path.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache';
      response.setHeader('cache-control', keep);
    },
  });
  const server = createServer((request, response) => {
    // Files go out whole: sirv ends the program when it is asked for parts that can't be.
    delete request.headers.range;
    // It also leaves open what nobody waits for any more, and doesn't expect that a new build takes files away.
    response.once('pipe', (file) => {
      file.once('error', () => response.destroy());
      response.once('close', () => file.destroy());
    });
    answer(request, response);
  });
  await once(server.listen(port), 'listening');
  return server;
}
