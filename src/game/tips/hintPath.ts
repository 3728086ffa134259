export const HINTS = 'vipra3/prefabs/tips/level/Tips';

/** Where the acted hint of a level lies, once the panel for it is there. */
export const hintPath = (levelID: string): string => HINTS + levelID;
