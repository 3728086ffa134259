export { Arrival } from './arrival';
export { showShareLater, unlockSpecialLevels } from './offers';
export { sunburst } from './sunburst';
export { rewardPower, WinPage } from './winPage';
export { WonLevelData, WonLevelVO } from './winText';
