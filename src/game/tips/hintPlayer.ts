import handPicture from 'noto:backhand-index-pointing-up';
import { levelBars } from '../../config';
import {
  Component,
  component,
  DeadEnd,
  errors,
  events,
  host,
  instantiate,
  label,
  type Move,
  mask,
  type Node,
  node,
  type Prefab,
  perform,
  picture,
  prefab,
  resources,
  to,
  tween,
  use,
} from '../../engine';
import { type Answer, answerOf, levelIds } from '../../level/rooms';
import { colours, drawn, panel, placed, small } from '../../look';
import { LevelGameCtrl } from '../level-game/ctrl';
import { GhostHands, type Pace, rehearsal } from './ghostHands';
import { HINTS } from './hintPath';
import { PictureFrame, StillCopy } from './stillCopy';
import { wayFrom } from './wayFrom';
import words from './words';

declare global {
  interface GameEvents {
    /** What is to be done instead, where a hand can show it later: begin anew, or look on. */
    'hint-unshown': [instead: 'afresh' | 'decided' | null];
  }
}

/** What of the screen shows between the runner's bars, seen from its middle. */
const VIEW = {
  width: 750,
  height: 1334 - levelBars.top - levelBars.bottom,
  middle: (levelBars.bottom - levelBars.top) / 2,
};
/** How large the picture of the level is. */
const SCALE = 0.65;
const WINDOW = { width: VIEW.width * SCALE, height: VIEW.height * SCALE };
/** Seconds between two rounds. */
const REST = 1.2;
/** Before each round one sees the level as it is. At first the panel grows in that time. */
const OPENING = 0.5;

/** Says that no picture can show how the level is solved from where it is now: its hint is read. */
export const HINT_UNSHOWN = 'hint-unshown';

/** Shows how the level on the screen is solved: a hand acts it out on a picture of the level, over and over. */
@component('HintPlayer')
export class HintPlayer extends Component implements Pace {
  moves: readonly Move[] = [];
  /** A picture can show the moves. */
  isShown = true;
  window!: Node;
  hand!: Prefab;
  /** Says how a mouse does what takes two fingers. */
  mouseTip!: Node;

  private isPlaying = false;
  /** What the present round hangs in: the picture of the level, and the hands over it. */
  private hung: PictureFrame[] = [];

  /** A hint can be bought while its level still comes over the wire. */
  override update(): void {
    const level = LevelGameCtrl.data.shownLevel;
    if (this.isPlaying || !level?.isValid) return;
    this.isPlaying = true;
    this.play(level).catch((error) => {
      if (!(error instanceof DeadEnd)) errors.report(error, 'a hint');
      events.emit(HINT_UNSHOWN, this.isShown ? 'afresh' : null);
    });
  }

  private async play(level: Node): Promise<void> {
    if (!this.isShown) throw new DeadEnd('This is read.');
    const rehearse = () => this.handsFor(level, rehearsal());
    const { moves, count } = await wayFrom(level, this.moves, rehearse);
    if (count === 0) events.emit(HINT_UNSHOWN, 'decided');
    this.mouseTip.active = count > 1 && host.hasMouse();
    while (this.isValid && count > 0) {
      const hands = this.handsFor(level, this);
      await this.pause(OPENING);
      await perform(hands, moves);
      await this.pause(REST);
    }
  }

  /** Hands over a new picture of the level: whatever they and the answer did to the last one goes with it. */
  private handsFor(level: Node, pace: Pace): GhostHands {
    for (const old of this.hung) old.destroy();
    const copy = new StillCopy(level);
    // The window cuts off what is beyond it. The hand reaches over its edge.
    const overWindow = new PictureFrame(level);
    this.window.add(copy.frame);
    this.node.add(overWindow);
    this.hung = [copy.frame, overWindow];
    for (const each of this.hung) each.put({ y: (level.parent!.y - VIEW.middle) * SCALE, scale: SCALE });
    return new GhostHands(copy, overWindow.add(instantiate(this.hand)), pace);
  }

  glide(hand: Node, values: Partial<Node>, seconds: number): Promise<unknown> {
    return tween(hand, to(seconds, values, 'sineInOut')).ended;
  }

  /** Never ends once the player is gone. */
  pause(seconds: number): Promise<void> {
    return new Promise((resolve) => void this.scheduleOnce(() => resolve(), seconds));
  }
}

/** A white edge keeps it apart from yellow faces. */
const edgedHand = drawn(
  'hand',
  144,
  144,
  `<g stroke="#ffffff" stroke-width="12" stroke-linejoin="round">${placed(handPicture, 72, 72)}</g>`,
  placed(handPicture, 72, 72),
);

function hint(id: string, { solve, unshown }: Answer): Prefab {
  const window = node('window', { ...WINDOW, with: [mask()] });
  // The fingertip is the node's own point.
  const hand = prefab(
    picture('hand', edgedHand, { x: 185, y: -410, width: 225, anchorX: 0.41, anchorY: 0.88 }),
  );
  const border = panel(WINDOW.width + 16, WINDOW.height + 16, colours.warm, 20);
  // Over the question, which everybody knows by now.
  const mouseTip = picture(
    'mouse',
    panel(WINDOW.width - 16, 92, colours.paper, 20),
    { y: WINDOW.height / 2 - 54, active: false },
    [label('how', words.mouse.zh, { ...small, width: WINDOW.width - 50, height: 80, size: 30 })],
  );
  const player = use(HintPlayer, { moves: solve, isShown: !unshown, window, hand, mouseTip });
  return prefab(node(`Tips${id}`, { with: [player] }, [picture('border', border), window, mouseTip]));
}

resources.provide('prefab', (path) => {
  const id = path.startsWith(HINTS) ? path.slice(HINTS.length) : null;
  return id && levelIds().includes(id) ? async () => hint(id, await answerOf(id)) : null;
});
