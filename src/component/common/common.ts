import {
  audio,
  Button,
  button,
  instantiate,
  type Node,
  type Picture,
  type Point,
  screen,
} from '../../engine';
import { buttonOf, colours, pill } from '../../look';
import { Platform } from '../../platform';
import words from './words';

/** Seconds after which an unsolved level calls attention to the hint. */
const HINT_DELAY = 60;
/** Wider than this, width to height, a screen is a tablet's. */
const TABLET = 0.65;

interface ResultButton {
  parentNode: Node;
  /** In the parent's space. */
  pos: Point;
  fn: () => void;
  /** What it stands for, if that isn't "OK". */
  icon?: Picture;
}

/** What levels of several kinds ask for: the hint's delay, a confirm button, a vibration, the sound switch. */
export const Common = {
  tipBtnQuackTime: HINT_DELAY,

  /** 1 while button sounds are on. */
  get isSoundOn(): number {
    return audio.hasEffects ? 1 : 0;
  },

  get isIpad(): boolean {
    return screen.frameWidth / screen.frameHeight > TABLET;
  },

  /** Adds a button that hands in an answer, or stands for a shake or tilt of the phone. */
  createResult({ parentNode, pos, fn, icon }: ResultButton): void {
    const face = icon ? { icon, iconWidth: 72 } : { text: words.confirm.zh };
    const confirm = buttonOf('confirm', pill(132, 84, colours.go), face, { ...pos, with: [button()] });
    parentNode.add(instantiate(confirm)).get(Button).onClick(fn);
  },

  addVibrate(): void {
    Platform.instance.vibrate();
  },
};
