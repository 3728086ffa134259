export { celebrate, fadeIn, raise, resetSlip, type SlipTimes, type SuccessTimes, showSlip } from './marks';
export {
  askForRestart,
  isLevelSolved,
  LevelEvent,
  reportFinished,
  reportLost,
  reportSolved,
} from './outcome';
