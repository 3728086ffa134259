import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** The project's folder. Runs before anything is installed, so only Node's own modules are used here. */
export const ROOT = fileURLToPath(new URL('..', import.meta.url));

/** Ends the program with one line that says what is wrong. */
export function giveUp(line) {
  console.error(line);
  process.exit(1);
}

/** Runs a command of the machine in the project's folder and tells whether it went well. */
const run = (command) => spawnSync(command, { cwd: ROOT, stdio: 'inherit', shell: true }).status === 0;

/** Programs of the packages. */
const TOOLS = {
  biome: '@biomejs/biome/bin/biome',
  tsc: 'typescript/bin/tsc',
  vite: 'vite/bin/vite.js',
  vitest: 'vitest/vitest.mjs',
};

/** Runs one of them likewise. No shell reads its path, which may have spaces. */
export function runTool(name, ...words) {
  const program = join(ROOT, 'node_modules', TOOLS[name]);
  return spawnSync(process.execPath, [program, ...words], { cwd: ROOT, stdio: 'inherit' }).status === 0;
}

/** Installs the packages, unless those of the lock file are there. */
export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    giveUp(`Node.js 20.19 or newer is needed; this is ${process.version}.`);
  if (hasPackages()) return;
  console.log('Installing packages ...');
  if (!run('npm ci')) giveUp('The packages could not be installed: see the lines above.');
}

function hasPackages() {
  const packagesOf = (file) => JSON.parse(readFileSync(join(ROOT, file), 'utf8')).packages;
  if (!existsSync(join(ROOT, 'node_modules/.package-lock.json'))) return false;
  const present = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional, devOptional }]) =>
      path === '' || optional || devOptional || present[path]?.version === version,
  );
}

const BROWSERS = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
];
/** Where macOS and Windows keep theirs. */
const ELSEWHERE = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:/Program Files (x86)/Microsoft/Edge/Application/msedge.exe',
];

/** The browser named by the setting CHROMIUM, or the first one found on the machine. */
export function findBrowser() {
  const { CHROMIUM, PATH = '' } = process.env;
  if (CHROMIUM)
    return existsSync(CHROMIUM) ? CHROMIUM : giveUp(`CHROMIUM names ${CHROMIUM}, which is not there.`);
  const places = PATH.split(delimiter).flatMap((folder) => BROWSERS.map((name) => join(folder, name)));
  return [...places, ...ELSEWHERE].find(existsSync);
}

/** Finds a browser, or installs Debian's where that is allowed. */
export function installBrowser() {
  if (findBrowser()) return;
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) {
    console.log('Installing Chromium ...');
    const install = 'apt-get -qq -o DPkg::Lock::Timeout=300';
    run(`${install} update`);
    run(`${install} install --yes --no-install-recommends chromium`);
  }
  if (!findBrowser())
    giveUp('The tests need a browser: install Chromium or Chrome, or name one by the setting CHROMIUM.');
}
