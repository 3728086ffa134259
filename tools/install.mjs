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

/** Runs a program in the project's folder and tells whether it went well. */
export function run(program, ...args) {
  return (
    spawnSync(program, args, { cwd: ROOT, stdio: 'inherit', shell: process.platform === 'win32' }).status ===
    0
  );
}

/** Runs a program of an installed package. */
export const runTool = (name, ...args) => run(join(ROOT, 'node_modules', '.bin', name), ...args);

/** Installs the packages, unless those of the lock file are there. */
export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    giveUp(`Node.js 20.19 or newer is needed; this is ${process.version}.`);
  if (hasPackages()) return;
  console.log('Installing packages ...');
  if (!run('npm', 'ci', '--no-audit', '--no-fund'))
    giveUp('The packages could not be installed: see the lines above.');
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

/** The browser named by the setting CHROMIUM, or the first one found on the machine. */
export function findBrowser() {
  const { CHROMIUM, PATH = '' } = process.env;
  if (CHROMIUM)
    return existsSync(CHROMIUM) ? CHROMIUM : giveUp(`CHROMIUM names ${CHROMIUM}, which is not there.`);
  const places = PATH.split(delimiter).flatMap((folder) => BROWSERS.map((name) => join(folder, name)));
  return [...places, '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'].find(existsSync);
}

/** Finds a browser, or installs Debian's where that is allowed. */
export function installBrowser() {
  if (findBrowser()) return;
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) {
    console.log('Installing Chromium ...');
    const quiet = ['-qq', '-o', 'DPkg::Lock::Timeout=300'];
    run('apt-get', 'update', ...quiet);
    run('apt-get', 'install', '--yes', '--no-install-recommends', ...quiet, 'chromium');
  }
  if (!findBrowser())
    giveUp('The tests need a browser: install Chromium or Chrome, or name one by the setting CHROMIUM.');
}
