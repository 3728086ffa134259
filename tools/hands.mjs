// Lets natural hands give the answers of levels, and tells which of them were refused.
//   npm run hands                           all levels, 12 hands for each
//   npm run hands -- -163 725 --runs 30
import { expectLevels, expectNumbers } from './expect.mjs';
import { giveUp, runTool } from './install.mjs';

const levels = process.argv.slice(2);
const at = levels.indexOf('--runs');
process.env.HANDS = at < 0 ? '12' : (levels.splice(at, 2)[1] ?? '');
if (!levels.every((word) => /^-?\d+$/.test(word))) giveUp('npm run hands -- [level ...] [--runs 12]');
expectLevels(levels);
expectNumbers();

const ids = levels.length > 0 ? `(${levels.join('|')})` : '\\S+';
const isFine = runTool('vitest', 'run', '--project', 'node', 'questions/hands', '-t', `^level ${ids} is won`);
process.exitCode = isFine ? 0 : 1;
