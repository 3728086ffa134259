export { Arrival } from './arrival';
export { showShareLater } from './offers';
export { nextButton, praise, prizeTag, shareRow, WAY_ON } from './parts';
export { sunburst } from './sunburst';
export { rewardPower, WinPage } from './winPage';
export { WonLevelData, WonLevelVO } from './winText';
