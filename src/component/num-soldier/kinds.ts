/**
 * Numbers the states of the game, the states of one soldier and the kinds of figure.
 */
export const gameState = {
  init: 1,
  waitTouch: 2,
  move: 3,
  getNextPathArr: 4,
  changetBigSoldier: 5,
  moveAttackPos: 6,
  attack: 7,
  win: 8,
  lose: 9,
} as const;
export type GameState = (typeof gameState)[keyof typeof gameState];

/**
 * Enemies have to come last: numSoldier_bigSoldier compares with enemy_small_blue to tell them
 * apart.
 */
export const soldierKind = {
  small_blue: 1,
  small_red: 2,
  big_blue: 3,
  big_red: 4,
  enemy_small_blue: 5,
  enemy_small_red: 6,
  enemy_big_blue: 7,
  enemy_big_red: 8,
} as const;
export type SoldierKind = (typeof soldierKind)[keyof typeof soldierKind];

/**
 * 8 means die here but win in gameState, so the two sets can't be swapped.
 */
export const soldierState = {
  init: 1,
  move: 3,
  getNextPathArr: 4,
  changetBigSoldier: 5,
  moveAttackPos: 6,
  attack: 7,
  die: 8,
} as const;
export type SoldierState = (typeof soldierState)[keyof typeof soldierState];
