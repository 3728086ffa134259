// `npm test`: installs what is needed, then checks types and style and runs all tests.
// Names of files narrow it down, and names of tests: `npm test -- levels hands -t "level -163"`.
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expectNumbers } from './expect.mjs';
import { installBrowser, installPackages, runTool } from './install.mjs';

expectNumbers();
installPackages();
installBrowser();

const checks = { types: runTool('tsc'), style: runTool('biome', 'check', '--error-on-warnings') };

const report = join(mkdtempSync(join(tmpdir(), 'tests-')), 'report.json');
const chosen = process.argv.slice(2);
// A dot for each of a few tests would drown in dashes for all those left out.
const shown = chosen.length > 0 ? 'default' : 'dot';
const reporters = [`--reporter=${shown}`, '--reporter=json', `--outputFile.json=${report}`];
// Where no file is named, levels are asked all questions together: they load but once.
if (chosen.length === 0 || chosen[0].startsWith('-')) process.env.TOGETHER = 'yes';
const isDone = runTool('vitest', 'run', ...reporters, ...chosen);

const { passed, failed } = countTests();
const broken = Object.keys(checks).filter((name) => !checks[name]);
if (broken.length > 0) console.log(`Among what failed: ${broken.join(' and ')}, told above the tests.`);
if (isDone && passed === 0) console.log('No test has that name.');
const isFine = isDone && passed > 0 && broken.length === 0;
console.log(`${passed} passed, ${isFine ? 0 : failed + broken.length || 1} failed`);
process.exitCode = isFine ? 0 : 1;

function countTests() {
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    return { passed: numPassedTests, failed: numFailedTests };
  } catch {
    return { passed: 0, failed: 1 };
  }
}
