/*
 * Runs the platform's server code against a real HTTP server on this machine, which answers by
 * path from a table that a test may change. Opening a stage builds the platform, and that sends
 * its first requests at once, so a test sets `answers` and `settings` before it calls `open`. The
 * host's `http` is wrapped so that its promises are collected, and `settle` waits for them before
 * the outcome is checked. Settings, edition and host are shared by the whole module, which is why
 * they are put back after each test.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { type HttpRequest, replaceHost } from '../../engine';
import { http } from '../../engine/paint/browserHost';
import { PlatformConfig } from '../config';
import type { HostName } from '../doubles';
import { openStage, type TestStage } from '../doubles/testStage';
import { settings } from '../settings';
import { Decrypt, Encrypt } from './cipher';
import { Http } from './http';
import { defaultSwitches } from './switches';

/** An answer of the backend: a record becomes JSON, a text is sent as it is, and 'nothing' never comes. */
type Answer = object | string | number;

let backend: Server;
/**
 * Looked up when a request arrives, not when the stage opens.
 */
let answers: Record<string, Answer>;
let requests: { method?: string; path: string; query: string; body: string }[];
/**
 * The promises of the requests sent through the wrapped host, for `settle` to wait on.
 */
let answered: Promise<unknown>[];
let stage: TestStage | undefined;
let restore = () => {};

/**
 * `bannerAd` is 0 here and 1 among the built-in switches, so a test can tell a merged table from
 * an untouched one.
 */
const usual: Record<string, Answer> = {
  '/common/config/info': { code: 0, data: { bannerAd: 0 } },
  '/common/game/share_list': { code: 0, data: { list: [{ title: 'Look!', image: 'look.png' }] } },
  '/common/ip/is_enable': { code: 0, data: { is_enable: '1' } },
  '/common/common/time': { code: 0, data: { time: 1700000000 } },
};

beforeAll(async () => {
  backend = createServer(async (request: IncomingMessage, response) => {
    // `request.url` holds just path and query, which `URL` can't parse without a base. The host in
    // that base is used for nothing.
    const { pathname: path, search: query } = new URL(request.url!, 'http://game');
    let body = '';
    for await (const piece of request) body += piece;
    requests.push({ method: request.method, path, query, body });
    // A path without an entry, such as `/missing`, is answered with 404.
    const answer = answers[path] ?? 404;
    // The response stays open without an end, so it is the timeout of the caller that has to
    // finish the request.
    if (answer === 'nothing') return;
    if (typeof answer === 'number') response.statusCode = answer;
    response.end(typeof answer === 'object' ? JSON.stringify(answer) : String(answer));
  });
  // Port 0 lets the system pick a free one. It is known only after listening has begun, so
  // `beforeEach` reads it from `backend.address()`.
  await new Promise<void>((ready) => backend.listen(0, '127.0.0.1', ready));
});

afterAll(() => void backend.close());

beforeEach(() => {
  // A shallow copy: tests replace whole entries. Changing something inside an entry would reach
  // `usual` and so the tests that follow.
  answers = { ...usual };
  requests = [];
  settings.apiAddress = `http://127.0.0.1:${(backend.address() as AddressInfo).port}`;
  answered = [];
  // Passes on the very promise that it notes down, so the caller sees the same answer or failure
  // as without the wrapper.
  const send = (request: HttpRequest) => {
    const answer = http(request);
    answered.push(answer);
    return answer;
  };
  restore = replaceHost({ http: send, log: () => {} });
});

afterEach(() => {
  stage?.clear();
  stage = undefined;
  restore();
  settings.apiAddress = '';
  PlatformConfig.isCNVersion = true;
});

/**
 * Keeps the stage where `afterEach` finds it to clear it. A test that opened none leaves it
 * undefined.
 */
const open = (name: HostName = 'android'): TestStage => {
  stage = openStage(name);
  return stage;
};

/** Waits until every request has been answered and its answer worked in. */
async function settle(): Promise<void> {
  // Some tests count on failing requests, and `Promise.all` would give up at the first of them.
  await Promise.allSettled(answered);
  // The handlers that follow an answer run as microtasks. `setImmediate` comes after those, so
  // merging and events are done by then.
  await new Promise((done) => setImmediate(done));
}

test.each<[HostName, string, string, string]>([
  ['tt', 'ByteDance', 'vozazoviz', PlatformConfig.appVer],
  ['qq', 'QQPlay', 'vrokt3qq', PlatformConfig.appVer],
  ['wx', 'WeChat', '', PlatformConfig.appVer],
  ['baidu', 'BaiDu', 'vrokt3baidu', '1.0.0'],
  ['oppo', 'OPPO', 'vrokt3oppo', PlatformConfig.appVer],
  ['vivo', 'VIVO', 'vrokt3vivo', '1.0.0'],
  ['ks', 'Kwaigame', 'vrokt3ks', 'test'],
  ['android', 'AnZhuo', 'tessivocnapk', PlatformConfig.appVer],
  ['ios', 'AppleIOS', 'tessivocnapk', PlatformConfig.appVer],
  ['none', 'BaseSDK', 'tessivocnapk', PlatformConfig.appVer],
])(
  'on %s the %s adapter serves, and the backend knows the game as "%s"',
  async (name, adapter, flag, version) => {
    const { platform, emitted } = open(name);
    expect(platform.sdk.constructor.name).toBe(adapter);
    // Still the built-in 1, as no answer can have come in before the first `await`. After `settle`
    // the same question gives the backend's 0.
    expect(platform.server.getSwitchNumberFiled('bannerAd')).toBe(1);
    await settle();
    const asked = requests.find(({ path }) => path === '/common/config/info');
    // Compared as one text, so the order of the parameters counts, too.
    expect(asked?.query).toBe(`?app_name=${flag}&version=${version}`);
    expect(platform.server.getSwitchNumberFiled('bannerAd')).toBe(0);
    expect(platform.server.isWIP).toBe(true);
    expect(platform.server.shareList).toEqual([{ title: 'Look!', image: 'look.png' }]);
    expect(emitted.filter(([event]) => event === 'bms-switch')).toHaveLength(1);
  },
);

test('outside the Chinese edition the Android shell goes by its own flag', () => {
  // In the table above the same host goes by `tessivocnapk`; the edition alone makes the
  // difference.
  PlatformConfig.isCNVersion = false;
  open('android');
  expect(PlatformConfig.getAppConfig().flag).toBe('tessivoapk');
});

test.each<[string, Answer]>([
  ['an error', 500],
  ['broken JSON', '{"code": 0, "data": {"bannerAd": 0}'],
  ['no record', 'null'],
  ['a refusal', { code: 1, data: { bannerAd: 0 } }],
])('after %s the built-in switches hold', async (_, answer) => {
  // The same bad answer goes to all four paths, so switches, shares and time are tried at once.
  for (const path of Object.keys(usual)) answers[path] = answer;
  const { platform, emitted } = open();
  await settle();
  expect((platform.server as any).switchTable).toEqual(defaultSwitches());
  expect(platform.server.shareList).toEqual([]);
  expect(emitted).not.toContainEqual(['bms-switch']);
  await expect(platform.server.getServerTime()).rejects.toBeUndefined();
});

test('switches come one by one, in the form that their readers count on', async () => {
  // Traced: '20' becomes 20, and 'soon' is no numeral, so `Autonextlv` stays 0. ['3', 4] becomes
  // [3, 4], while 7 is no list and leaves `challengeOptions` empty. `gameMode` is replaced whole:
  // 'never' is dropped, and the built-in modes go as well. `brandNew` has no present value to be
  // measured by and is taken as it came.
  answers['/common/config/info'] = {
    code: 0,
    data: {
      staminaMax: '20',
      Autonextlv: 'soon',
      evaluatelv: ['3', 4],
      challengeOptions: 7,
      gameMode: { 1004: [2024, 1, 1, 0, 0], 1007: 'never' },
      version: ['1.8'],
      NativeAdClose: 'ip',
      brandNew: { any: 'thing' },
    },
  };
  const { platform } = open();
  await settle();
  const { switchTable } = platform.server as any;
  expect(switchTable).toEqual({
    ...defaultSwitches(),
    staminaMax: 20,
    evaluatelv: [3, 4],
    gameMode: { 1004: [2024, 1, 1, 0, 0] },
    version: ['1.8'],
    NativeAdClose: 'ip',
    brandNew: { any: 'thing' },
  });
  // 'ip' hands the decision to `isWIP`, which the usual answer '1' has made true.
  expect(platform.server.getIsOpenByWIPFiled('NativeAdClose')).toBe(true);
  platform.server.isWIP = false;
  expect(platform.server.getIsOpenByWIPFiled('NativeAdClose')).toBe(false);
  // A key that isn't in the table is not 'no', and so counts as open.
  expect(platform.server.getIsOpenByWIPFiled('unknown')).toBe(true);
});

test.each([
  ['0', false],
  ['2', true],
  ['abc', false],
  [undefined, false],
])('an IP flag of %j reads as %s', async (is_enable, isWIP) => {
  // `JSON.stringify` leaves out an undefined value, so the last case sends a record without the
  // flag.
  answers['/common/ip/is_enable'] = { code: 0, data: { is_enable } };
  const { platform } = open();
  await settle();
  expect(platform.server.isWIP).toBe(isWIP);
});

test('the time comes in seconds', async () => {
  await expect(open().platform.server.getServerTime()).resolves.toBe(1700000000);
});

test('numbers too large to count with are of no use', async () => {
  // Written as text, since `JSON.stringify` would turn Infinity into null. Parsing 1e999 gives
  // Infinity, and one such item costs `evaluatelv` its whole new list.
  answers['/common/common/time'] = '{"code": 0, "data": {"time": 1e999}}';
  answers['/common/config/info'] = '{"code": 0, "data": {"staminaMax": 1e999, "evaluatelv": [3, 1e999]}}';
  const { platform } = open();
  await settle();
  expect((platform.server as any).switchTable).toEqual(defaultSwitches());
  await expect(platform.server.getServerTime()).rejects.toBeUndefined();
});

test('without a backend address nothing is sent', async () => {
  // Has to come before `open`, because the server copies the address when it is built.
  settings.apiAddress = '';
  const { platform } = open();
  await expect(platform.server.getServerTime()).rejects.toBeUndefined();
  expect(requests).toEqual([]);
  expect(platform.server.getSwitchNumberFiled('staminaMax')).toBe(10);
});

test('a request that is answered too late, or with a failure, rejects with its state', async () => {
  answers['/slow'] = 'nothing';
  const asked = vi.fn(http);
  // Cuts the waiting to a fiftieth: the 100 checked below stands for a timeout of 5000 asked for
  // by `Http`.
  const undo = replaceHost({ http: (request) => asked({ ...request, timeout: request.timeout! / 50 }) });
  await expect(Http.get(`${settings.apiAddress}/slow`)).rejects.toBe('4: 0');
  expect(asked.mock.calls[0][0].timeout).toBe(100);
  undo();
  await expect(Http.get(`${settings.apiAddress}/missing`)).rejects.toBe('4: 404');
  await expect(Http.download(`${settings.apiAddress}/missing`)).rejects.toBe('4: 404');
});

test('a query is written as it is, and a body as JSON', async () => {
  expect(Http.paramFormat2UrlStr({})).toBe('');
  expect(Http.paramFormat2UrlStr({ a: 1, b: '', c: 'x y' })).toBe('?a=1&b=&c=x y');
  answers['/post'] = { well: true };
  // The first record goes into the query, the second into the body.
  await expect(Http.post(`${settings.apiAddress}/post`, { a: 1 }, { b: 2 })).resolves.toEqual({ well: true });
  expect(requests).toEqual([{ method: 'POST', path: '/post', query: '?a=1', body: '{"b":2}' }]);
});

test('the cipher gives back what it was given, and asks for its key only when used', () => {
  expect(() => Encrypt('text')).toThrow('no key');
  // With key and vector fixed the outcome can be compared with a literal, so a change that both
  // directions share is noticed as well.
  Object.assign(settings, { cipherKey: '0123456789abcdef', cipherVector: 'fedcba9876543210' });
  // The backend reads it, too.
  expect(Encrypt('脑力币 100')).toBe('YzL4ZFPYnVqB6OU0FC3K4A==');
  expect(Decrypt('YzL4ZFPYnVqB6OU0FC3K4A==')).toBe('脑力币 100');
  Object.assign(settings, { cipherKey: '', cipherVector: '' });
});
