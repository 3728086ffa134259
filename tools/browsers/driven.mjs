// Firefox and WebKit, driven as the WebDriver standard says. Their pages offer what a player needs of Playwright's.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { access } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { Finger } from './finger.mjs';

const pause = (milliseconds) => new Promise((done) => setTimeout(done, milliseconds));

/** Milliseconds that a page may take for anything. */
const PATIENCE = 60_000;

/** The path of the first of some programs that the machine has. */
const findProgram = (...names) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync);

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address();
  server.close();
  return port;
}

/** Asks until a program that comes up answers. */
async function patiently(ask) {
  for (const end = Date.now() + PATIENCE; ; await pause(100)) {
    try {
      return await ask();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
  }
}

class DrivenPage {
  /** What each document is given before anything else is asked of it. */
  #first = '';
  #close;

  constructor(ask, close) {
    this.ask = ask;
    this.#close = close;
  }

  mouse = new Finger((what, x, y) => {
    const action = {
      move: { type: 'pointerMove', x, y },
      down: { type: 'pointerDown' },
      up: { type: 'pointerUp' },
    };
    const finger = { type: 'pointer', id: 'finger', parameters: { pointerType: 'touch' } };
    return this.ask('PerformActions', {
      actions: [{ ...finger, actions: [{ button: 0, ...action[what] }] }],
    });
  });

  async addInitScript(script) {
    this.#first += `(${script})();`;
  }

  goto(url) {
    return this.ask('Navigate', { url });
  }

  /** Calls a function in the page, or reads an expression. */
  evaluate(asked, argument) {
    const call = typeof asked === 'function' ? `(${asked})(...arguments)` : asked;
    const script = `if (!window.isDriven) { window.isDriven = true; ${this.#first} } return ${call};`;
    return this.ask('ExecuteScript', { script, args: [argument ?? null] });
  }

  async waitForFunction(asked, argument) {
    for (const end = Date.now() + PATIENCE; ; await pause(50)) {
      // A page that comes anew answers nothing meanwhile.
      const value = await this.evaluate(asked, argument).catch(() => null);
      if (value) return { jsonValue: async () => value };
      if (Date.now() > end) throw new Error(`Waited in vain: ${asked} ${JSON.stringify(argument) ?? ''}`);
    }
  }

  waitForTimeout = pause;

  async close() {
    await this.ask('DeleteSession', {}).catch(() => {});
    this.#close();
  }
}

/** Its messages are lists in JSON, each after its length. */
function speakMarionette(wire) {
  const waiting = new Map();
  let heard = Buffer.alloc(0);
  let last = 0;
  wire.on('data', (data) => {
    heard = Buffer.concat([heard, data]);
    for (;;) {
      const colon = heard.indexOf(':');
      const length = Number(heard.subarray(0, colon));
      if (colon < 0 || heard.length < colon + 1 + length) return;
      const message = JSON.parse(heard.subarray(colon + 1, colon + 1 + length));
      heard = heard.subarray(colon + 1 + length);
      // It greets by an object.
      if (Array.isArray(message)) waiting.get(message[1])(message);
    }
  });
  return async (command, parameters) => {
    const id = ++last;
    const message = JSON.stringify([0, id, `WebDriver:${command}`, parameters]);
    const answer = new Promise((resolve) => waiting.set(id, resolve));
    wire.write(`${Buffer.byteLength(message)}:${message}`);
    const [, , error, result] = await answer;
    waiting.delete(id);
    if (error) throw new Error(`${command}: ${error.message}`);
    return result && 'value' in result ? result.value : result;
  };
}

/** The commands' addresses, for a driver that is asked by HTTP. */
const ADDRESSES = {
  NewSession: ['POST', ''],
  Navigate: ['POST', '/url'],
  SetWindowRect: ['POST', '/window/rect'],
  ExecuteScript: ['POST', '/execute/sync'],
  PerformActions: ['POST', '/actions'],
  DeleteSession: ['DELETE', ''],
};

const SIZE = { width: 390, height: 844 };

/** Opens a browser on a screen that nobody sees: without one, neither draws WebGL. */
async function open(start) {
  const screen = await freePort();
  const programs = [spawn('Xvfb', [`:${screen}`, '-screen', '0', '1280x1024x24'], { stdio: 'ignore' })];
  const end = () => {
    for (const program of programs.reverse()) program.kill();
  };
  // Also when a script breaks off before it has closed its page.
  process.once('exit', end);
  const env = { ...process.env, DISPLAY: `:${screen}`, LANG: 'en_GB.UTF-8', LIBGL_ALWAYS_SOFTWARE: '1' };
  try {
    await patiently(() => access(`/tmp/.X11-unix/X${screen}`));
    const port = await freePort();
    const run = (program, ...words) => programs.push(spawn(program, words, { stdio: 'ignore', env }));
    const ask = await start(port, run);
    await ask('SetWindowRect', SIZE);
    return new DrivenPage(ask, end);
  } catch (error) {
    end();
    throw error;
  }
}

/** Firefox, spoken to by the wire that its own driver uses. */
const openFirefox = (program) =>
  open(async (port, run) => {
    const profile = mkdtempSync(join(tmpdir(), 'firefox-'));
    process.once('exit', () => rmSync(profile, { recursive: true, force: true }));
    const settings = { 'marionette.port': port, 'intl.accept_languages': 'en-GB' };
    const lines = Object.entries(settings).map(
      (setting) => `user_pref(${JSON.stringify(setting).slice(1, -1)});`,
    );
    writeFileSync(join(profile, 'user.js'), lines.join('\n'));
    run(program, '--marionette', '--no-remote', '--profile', profile);
    const ask = speakMarionette(
      await patiently(async () => {
        const wire = connect(port, '127.0.0.1');
        await once(wire, 'connect');
        return wire;
      }),
    );
    await ask('NewSession', {});
    return ask;
  });

/** WebKit, the engine of all browsers on iPhones, as Debian has it. */
const openWebKit = (driver, binary) =>
  open(async (port, run) => {
    run(driver, `--port=${port}`);
    let session = '';
    const ask = async (command, parameters) => {
      const [method, path] = ADDRESSES[command];
      const body = method === 'POST' ? JSON.stringify(parameters) : undefined;
      const answer = await fetch(`http://127.0.0.1:${port}/session${session}${path}`, { method, body });
      const { value } = await answer.json();
      if (!answer.ok) throw new Error(`${command}: ${value.message}`);
      return value;
    };
    const options = { binary, args: ['--automation'] };
    const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': options } };
    session = `/${(await patiently(() => ask('NewSession', { capabilities }))).sessionId}`;
    return ask;
  });

/** What opens a page of each of these browsers that the machine has. */
export function findDriven() {
  if (!findProgram('Xvfb')) return {};
  const [firefox, driver] = [findProgram('firefox', 'firefox-esr'), findProgram('WebKitWebDriver')];
  // The engine's own small browser lies beside its libraries.
  const files = driver && spawnSync('dpkg', ['-S', '*/MiniBrowser'], { encoding: 'utf8' }).stdout;
  const binary = files?.split(': ').at(-1).trim();
  return {
    ...(firefox && { Firefox: () => openFirefox(firefox) }),
    ...(binary && { WebKit: () => openWebKit(driver, binary) }),
  };
}
