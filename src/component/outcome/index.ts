export {
  celebrate,
  fadeIn,
  isSlip,
  keepInSight,
  placeSlip,
  raise,
  resetSlip,
  type SlipTimes,
  type SuccessTimes,
  showSlip,
  WinMoment,
  win,
  winAfter,
} from './marks';
export {
  askForRestart,
  isLevelWon,
  LevelEvent,
  reportFinished,
  reportLost,
  reportSolved,
  reportWon,
} from './outcome';
export { rightMark, wrongMark } from './pictures';
export { placeOf, Rules } from './rules';
