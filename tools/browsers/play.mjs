// `npm run browsers`: plays the start, the first puzzles and a bad line in all browsers that the machine has.
import { installBrowser, installPackages, runTool } from '../install.mjs';

installPackages();
installBrowser();
process.env.BROWSERS = 'all';
process.exitCode = runTool('vitest', 'run', '--reporter=verbose', 'test/browsers.browser.test.ts') ? 0 : 1;
