export { Tessivo3_Daub } from './daub';
export { Tessivo3_DrawPathCom } from './draw-path';
export { erasable } from './erasable';
export { drops, OneStrokeInRain, rain } from './in-rain';
export { Tessivo3_LevelCommon } from './level-common';
export { OneStroke } from './one-stroke';
