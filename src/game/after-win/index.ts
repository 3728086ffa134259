export { Arrival } from './arrival';
export { sunburst } from './sunburst';
export { rewardPower, WinPage } from './winPage';
export { WonLevelData, WonLevelVO } from './winText';
