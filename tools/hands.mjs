// Lets natural hands give the answers of levels, and tells which of them were refused.
//   npm run hands                           all levels, 12 hands for each
//   npm run hands -- -163 725 --runs 30
import { giveUp, runTool } from './install.mjs';

const words = process.argv.slice(2);
const at = words.indexOf('--runs');
const runs = at < 0 ? 12 : Number(words.splice(at, 2)[1]);
if (!(runs > 0)) giveUp('npm run hands -- [level ...] [--runs 12]');

process.env.HANDS = String(runs);
const ids = words.length > 0 ? `(${words.join('|')})` : '\\S+';
const isFine = runTool('vitest', 'run', '--project', 'node', 'questions/hands', '-t', `^level ${ids} is won`);
process.exitCode = isFine ? 0 : 1;
