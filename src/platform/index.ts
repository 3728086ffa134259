export { PlatformConfig } from './config';
export { AcceleType } from './define';
export { Platform } from './platform';
export { fansVideo } from './sdk/byteDanceAds';
export type { SwitchName } from './server/switches';
export { settings } from './settings';
