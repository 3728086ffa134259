/*
 * Serves a small real build from a temporary folder and asks it over real connections. One server,
 * started before the tests, answers them all: for packed copies, whole files, paths that lead
 * elsewhere, and a client that breaks off.
 */
import { once } from 'node:events';
import { existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { type IncomingMessage, request, type Server } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buffer } from 'node:stream/consumers';
import { brotliDecompressSync, gunzipSync } from 'node:zlib';
import { build } from 'vite';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { packed } from './packed';
import { openPort, serve } from './serve.mjs';

const root = mkdtempSync(join(tmpdir(), 'served-'));
const page = '<title>The game</title>\n';
let server: Server;

beforeAll(async () => {
  // It lies beside `dist`, so a path that climbs one folder too far would find it.
  writeFileSync(join(root, 'secret'), 'secret');
  writeFileSync(join(root, 'index.html'), page);
  await build({ root, configFile: false, logLevel: 'error', plugins: [packed()] });
  // Written after the build, which would empty `dist`, and before `serve`, as sirv lists the
  // folder when it is set up. Its 5 MB don't go out in one piece.
  writeFileSync(join(root, 'dist/large'), 'large'.repeat(1_000_000));
  server = serve(join(root, 'dist'), await openPort(0));
});
afterAll(() => {
  // There is no server if the build has failed.
  server?.close();
  rmSync(root, { recursive: true });
});

/** Asks for exactly this address: `fetch` would put it in order first. */
async function ask(path: string, headers = {}, method = 'GET') {
  const { port } = server.address() as AddressInfo;
  const response = await new Promise<IncomingMessage>((resolve, reject) => {
    request({ port, path, headers, method }, resolve).once('error', reject).end();
  });
  return { status: response.statusCode, headers: response.headers, body: await buffer(response) };
}

test.each([
  ['br', brotliDecompressSync],
  ['gzip', gunzipSync],
])('who takes %s gets what the build has packed', async (encoding, unpack) => {
  const { headers, body } = await ask('/?level=1', { 'accept-encoding': encoding });
  expect(headers).toMatchObject({
    'content-encoding': encoding,
    'content-type': 'text/html;charset=utf-8',
    'cache-control': 'no-cache',
  });
  expect(unpack(body).toString()).toBe(page);
});

test('others get it as it is, and always whole', async () => {
  // One range is good, one ends before it begins, one is far too long. `serve` drops the header,
  // so each gets 200 rather than 206 or 416.
  for (const range of ['bytes=2-5', 'bytes=5-2', 'bytes=0-99999999999999999999'])
    expect(await ask('/', { range })).toMatchObject({ status: 200, body: Buffer.from(page) });
  expect(await ask('/', {}, 'HEAD')).toMatchObject({ status: 200, body: Buffer.from('') });
});

test.each([
  '/secret',
  '/../secret',
  '/..%2fsecret',
  '/..%5csecret',
  '/%2e%2e/secret',
  '/%252e%252e%252fsecret',
  '/..\\secret',
  '//secret',
  '/assets/../../secret',
  '/%00/../../secret',
  '/%ff/../secret',
  'http://localhost/../secret',
  'file:///etc/passwd',
  '/etc/passwd',
  `/${join(root, 'secret')}`,
])('nothing but the game is there for %s', async (path) => {
  expect(await ask(path)).toMatchObject({ status: 404, body: Buffer.from('') });
});

/** Where Linux lists what this process has open. */
const OPEN = '/proc/self/fd';

test.runIf(existsSync(OPEN))(
  'who asks on without waiting for answers, and breaks off, leaves no file open',
  async () => {
    const before = readdirSync(OPEN).length;
    const { port } = server.address() as AddressInfo;
    const socket = connect(port);
    socket.write('GET /large HTTP/1.1\r\nhost: localhost\r\n\r\n'.repeat(100));
    await once(socket, 'data');
    // With one answer at a time, the 100 requests add about three entries: both ends of the
    // connection and one file. Opened together, the files alone would pass the limit.
    expect(readdirSync(OPEN).length - before).toBeLessThan(10);
    socket.destroy();
    // Closing takes a moment after the break, so the count is asked again until it has fallen.
    await vi.waitFor(() => expect(readdirSync(OPEN).length).toBeLessThanOrEqual(before));
  },
);
