export { celebrate, fadeIn, raise, resetSlip, type SlipTimes, type SuccessTimes, showSlip } from './marks';
export {
  askForRestart,
  isLevelSolved,
  isLevelWon,
  LevelEvent,
  reportFinished,
  reportLost,
  reportSolved,
  reportWon,
} from './outcome';
