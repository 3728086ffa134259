export { examine } from './examine';
export { consultation, Level_37 } from './spot';
export { BONE, GLOW, ouch, sheet } from './xray';
