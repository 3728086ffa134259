/*
 * Draws one cell of the level grid from its place in the list and the player's progress.
 * `updateItem` sorts the level into one of three states, and everything else follows from that:
 * the parts shown, the tile under them and the pulse. It sets each of these anew on every call, so
 * a cell may be given another level at any time.
 */
import {
  component,
  forever,
  type Label,
  type Node,
  type Picture,
  Sprite,
  stopAll,
  to,
  tween,
} from '../../engine';
import { ScrollItem } from '../../frame';
import { colours, tile } from '../../look';
import { Platform } from '../../platform';
import { GameData } from '../record';
import { switchNumber } from '../switches';
import { Press } from '../widget';

/**
 * Side of the square cell; the prefab uses it too, so swapping tiles keeps the size.
 */
export const CELL = 146;

/** The tile under a cell, raised and pressed. */
interface Ground {
  raised: Picture;
  pressed: Picture;
}

const ground = (colour: string): Ground => ({
  raised: tile(CELL, colour),
  pressed: tile(CELL, colour, true),
});
/**
 * Made once and shared by all cells.
 */
const grounds = { passed: ground(colours.warm), next: ground(colours.go), locked: ground(colours.locked) };

/** One level of the grid: passed, the next one, or still locked. */
@component('UILevelSelectItem')
export class UILevelSelectItem extends ScrollItem {
  unlockNode: Node | null = null;
  lockNode: Node | null = null;
  lblLevel: Label | null = null;
  isPass: Node | null = null;
  /** Says that this level is the next one. */
  notPass: Node | null = null;
  /** Marks a challenge that was passed without ever being unlocked. */
  isSpecialNotPass: Node | null = null;

  /** Shows the level of its place in the list. */
  updateItem(): void {
    // Places count from 0, levels from 1.
    const level = this.index + 1;
    const next = GameData.instance.getTopLevel() + 1;
    // With top level 2, `next` is 3: level 2 is passed, 3 is next and 4 is locked.
    const state = level > next ? 'locked' : level === next ? 'next' : 'passed';
    const isUnpaid = state === 'passed' && isUnpaidChallenge(level);
    this.shown(this.unlockNode, state !== 'locked');
    this.shown(this.lockNode, state === 'locked');
    this.shown(this.isPass, state === 'passed' && !isUnpaid);
    this.shown(this.notPass, state === 'next');
    this.shown(this.isSpecialNotPass, isUnpaid);
    // A locked cell may keep an old number, as the label lies inside the hidden `unlockNode`.
    if (this.lblLevel && state !== 'locked') this.lblLevel.string = level;
    this.takeGround(grounds[state]);
    this.breathe(state === 'next');
  }

  private shown(part: Node | null, isShown: boolean): void {
    if (part) part.active = isShown;
  }

  private takeGround({ raised, pressed }: Ground): void {
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.frame = raised;
    const press = this.getComponent(Press);
    if (press) press.pressed = pressed;
  }

  /** The next level draws the eye. */
  private breathe(isNext: boolean): void {
    const { node } = this;
    // Ends the endless pulse of an earlier call and resets the size it stopped at; otherwise a
    // passed cell could go on pulsing or stay slightly enlarged.
    stopAll(node);
    node.scale = 1;
    if (isNext)
      tween(node, forever(to(0.6, { scale: 1.06 }, 'sineInOut'), to(0.6, { scale: 1 }, 'sineInOut')));
  }
}

function isUnpaidChallenge(level: number): boolean {
  if (switchNumber('challengeLevels') === 1 || !Platform.instance.getHasVideos()) return false;
  const player = GameData.instance;
  const mode = player.getGameMode();
  // `includes` below needs an entry for this mode, so one is requested where it is missing.
  if (!player.getUnlockSpecialLevel_Mode()[mode]) player.addKeyToSpecialLevel_Mode(mode);
  const isChallenge = player.getLevelMapCfg().get(level)?.isSpecial === 1;
  return isChallenge && !player.getUnlockSpecialLevel_Mode()[mode].includes(level);
}
