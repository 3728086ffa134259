import { audio, Button, instantiate, type Node, type Point, prefab, screen, use } from '../../engine';
import { buttonOf, colours, pill } from '../../look';
import { Platform } from '../../platform';
import words from './words';

/** Seconds after which an unsolved level calls attention to the hint. */
const HINT_DELAY = 60;
/** Wider than this, width to height, a screen is a tablet's. */
const TABLET = 0.65;

const confirm = prefab(
  buttonOf('confirm', pill(132, 84, colours.go), { text: words.confirm.zh }, { with: [use(Button)] }),
);

interface ResultButton {
  parentNode: Node;
  /** In the parent's space. */
  pos: Point;
  fn: () => void;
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
  createResult({ parentNode, pos, fn }: ResultButton): void {
    const made = parentNode.add(instantiate(confirm));
    made.position = pos;
    made.getComponent(Button)?.onClick(fn);
  },

  addVibrate(): void {
    Platform.instance.vibrate();
  },
};
