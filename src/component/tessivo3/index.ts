export { Tessivo3_Daub } from './daub';
export { Tessivo3_DrawPathCom } from './draw-path';
export { erasable } from './erasable';
export { Tessivo3_LevelCommon } from './level-common';
export { OneStroke } from './one-stroke';
