import { levelBars } from '../../config';
import {
  audio,
  ClipPlayer,
  type Component,
  call,
  delay,
  hide,
  Label,
  lettering,
  type Node,
  type Picture,
  type Sound,
  Sprite,
  type Step,
  screen,
  sequence,
  stopAll,
  type Tween,
  to,
  tween,
} from '../../engine';
import { isLevelWon, reportFinished, reportSolved, reportWon } from './outcome';

/** Beyond any level's number of children: the front. */
const FRONT = 200;
/** So far the middles of a right and of a wrong mark keep from the sides of the screen, which would cut them off. */
const [MARGIN, SLIP_MARGIN] = [112, 50];
/** So far the middle of a right mark keeps from the lower bar, which would cover its tip. */
const ABOVE_BAR = 90;

/** The times of a success, in seconds, and what goes with it. */
export interface SuccessTimes {
  /** Until the mark begins. */
  start?: number;
  /** From there until the level counts as solved and the mark grows. */
  solved?: number;
  /** From the grown mark until the result may show. */
  finished?: number;
  /** Runs when the mark begins. */
  onShow?: () => void;
}

/** Has the level's own moment: it plays as soon as the rules tell that the level is won. */
export class WinMoment extends ClipPlayer {}

/** The answer is found. What shows it follows after some seconds. A level that was left meanwhile wins nothing more. */
export function winAfter(rules: Component, seconds: number, show: () => void): void {
  if (!rules.isValid) return;
  reportWon();
  rules.getComponent(WinMoment)?.play();
  if (seconds > 0) rules.scheduleOnce(show, seconds);
  else show();
}

/** The same with the right mark, in front of its siblings; it stands over the anchor if there is one. */
export function win(
  rules: Component,
  mark: Node | null,
  sound: Sound | null,
  {
    start = 0.5,
    solved = 0.2,
    finished = 2,
    onShow,
    anchor,
    isRaised = true,
  }: SuccessTimes & { anchor?: Node | null; isRaised?: boolean } = {},
): void {
  winAfter(rules, start, () => {
    onShow?.();
    if (!mark) return;
    if (anchor) mark.worldPosition = anchor.worldPosition;
    if (isRaised) raise(mark);
    celebrate(mark, sound, { solved, finished });
  });
}

/**
 * Shows the right mark and tells the runner: solved after `solved` seconds, finished `finished` seconds after
 * the mark has grown. Without `finished` somebody else has to tell that.
 */
export function celebrate(
  mark: Node,
  sound: Sound | null,
  { solved, finished }: { solved: number; finished?: number },
): Tween {
  mark.active = true;
  mark.scale = 0;
  keepInSight(mark);
  const end = finished === undefined ? [] : [delay(finished), call(reportFinished)];
  return tween(
    mark,
    delay(solved),
    call(() => {
      reportSolved();
      audio.playEffect(sound);
    }),
    to(0.3, { scale: 1 }, 'expoOut'),
    ...end,
  );
}

/** Fades the picture in with which a level ends; after some more seconds the result may show. */
export const fadeIn = (picture: Node, { solved, hold }: { solved: number; hold: number }): Tween =>
  tween(picture, delay(solved), to(0.7, { opacity: 255 }), delay(hold), call(reportFinished));

/** The times of a wrong mark, in seconds, and what follows it. */
export interface SlipTimes {
  grow?: number;
  hold?: number;
  /** Instead of vanishing it shrinks, within so many seconds. */
  shrink?: number;
  /** Another picture for the mark. */
  picture?: Picture | null;
  /** Runs when the mark has grown: here play may go on. */
  onGrown?: () => void;
  /** Runs when the mark is gone. */
  onGone?: () => void;
}

const slips = new WeakSet<Node>();

/** It marks what was wrong, or has done so. */
export const isSlip = (node: Node): boolean => slips.has(node);

/** The way of a wrong mark from nothing to its end. */
const appearance = ({ grow = 0.3, hold = 0.5, shrink, onGrown, onGone }: SlipTimes): Step<Node> =>
  sequence<Node>(
    to(grow, { scale: 1 }, 'expoOut'),
    call(() => onGrown?.()),
    delay(hold),
    shrink === undefined ? hide() : to(shrink, { scale: 0 }),
    call(() => onGone?.()),
  );

/** Shows the wrong mark anew from nothing, in front of its siblings. Once the level is solved, slips are silent. */
export function showSlip(mark: Node, sound: Sound | null, times: SlipTimes = {}): Tween | null {
  if (isLevelWon()) return null;
  stopAll(mark);
  if (times.picture) mark.get(Sprite).frame = times.picture;
  resetSlip(mark, sound);
  return tween(mark, appearance(times));
}

/** Puts the wrong mark back to nothing, with its sound; a pop in progress goes on from there. */
export function resetSlip(mark: Node, sound: Sound | null): void {
  if (isLevelWon()) return;
  slips.add(mark);
  mark.active = true;
  mark.scale = 0;
  mark.setSiblingIndex(FRONT);
  placeSlip(mark);
  audio.playEffect(sound);
}

/** Moves a mark from the side of the screen, or from behind the lower bar, to where all of it shows. */
export function keepInSight(mark: Node, margin = MARGIN, aboveBar = ABOVE_BAR): void {
  const { x, y } = mark.worldPosition;
  const seenX = Math.min(screen.width - margin, Math.max(margin, x));
  const seenY = Math.max(levelBars.bottom + aboveBar, y);
  if (seenX !== x || seenY !== y) mark.worldPosition = { x: seenX, y: seenY };
}

/** Moves a wrong mark to where all of it shows, and below the question that it would cover. */
export function placeSlip(mark: Node): void {
  keepInSight(mark, SLIP_MARGIN, SLIP_MARGIN);
  const question = mark.parent?.child('lblTitle')?.getComponent(Label);
  if (!question) return;
  const { node, lines, shownSize } = question;
  const aside = Math.max(...lines.map((line) => lettering.width(line, shownSize))) / 2 + SLIP_MARGIN;
  const below = lines.length * shownSize * 0.6 + SLIP_MARGIN;
  if (Math.abs(mark.x - node.x) < aside && Math.abs(mark.y - node.y) < below) mark.y = node.y - below;
}

/** Draws a node over its siblings. */
export const raise = (node: Node): void => node.setSiblingIndex(FRONT);
