import { once } from 'node:events';
import { createServer } from 'node:http';

/**
 * A line to a served game that loses and damages files, whichever browser asks for them. `fate` is given a path and says
 * what becomes of it: 'missing', 'broken off', 'strange' for somebody else's page, 'damaged', 'silent', or nothing.
 */
export async function openLine(address, fate) {
  const server = createServer(async (request, response) => {
    const what = fate(request.url);
    if (what === 'silent') return;
    if (what === 'missing') return void response.writeHead(404).end();
    if (what === 'strange')
      return void response.writeHead(200, { 'content-type': 'text/html' }).end('<p>Log in');
    const answer = await fetch(address + request.url);
    const body = Buffer.from(await answer.arrayBuffer());
    const headers = ['content-type', 'cache-control'].flatMap((name) => [
      name,
      answer.headers.get(name) ?? '',
    ]);
    const half = body.subarray(0, body.length / 2);
    if (what === 'broken off') {
      response.writeHead(answer.status, [...headers, 'content-length', body.length]);
      response.write(half, () => request.socket.destroy());
      return;
    }
    response.writeHead(answer.status, headers);
    response.end(what === 'damaged' ? half : body);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  return {
    address: `http://127.0.0.1:${server.address().port}`,
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
