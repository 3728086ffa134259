/*
 * Builds one prefab in which parts that move by themselves stand beside parts that answer to
 * fingers or tilt. The nodes are made first, as constants, because several components need another
 * node or its component: the scroll view gets its content, the bar the sprite of its filling, and
 * Meters the bar and the tilted star. From `onLoad` and `start` on, tweens without end and
 * listeners drive it all.
 */
import cat from 'noto:cat-face';
import star from 'noto:star';
import {
  Button,
  bezierTo,
  blink,
  button,
  Component,
  delay,
  forever,
  jumpBy,
  Layout,
  label,
  mask,
  motion,
  type Node,
  node,
  ProgressBar,
  picture,
  prefab,
  RichText,
  rotateTo,
  ScrollView,
  Sprite,
  type Touch,
  to,
  tween,
  use,
} from '../../src/engine';
import { barFilling, barGround, colours, panel, pill } from '../../src/look';

// What moves and what is touched: kinds of tweens, a list, a layout, a bar, rich text, two fingers, the phone's tilt.

/** Moves its children for ever, each in a way of its own. */
class Dancers extends Component {
  override start(): void {
    const [jumper, flyer, turner, blinker] = this.node.children;
    // A jump by nothing lands where it began, so the endless rounds don't drift away.
    tween(jumper, forever(jumpBy(1, { x: 0, y: 0 }, 90, 2), delay(0.5)));
    // The curve ends at the place where it starts, so one round joins the next without a leap.
    const home = flyer.position;
    const up = { x: home.x + 60, y: home.y + 120 };
    const back = { x: home.x - 60, y: home.y + 120 };
    tween(flyer, forever(bezierTo(1.5, back, up, home, 'sineInOut')));
    tween(turner, forever(rotateTo(0.6, 120), rotateTo(0.6, 240), rotateTo(0.6, 360)));
    tween(blinker, forever(blink(1, 3), delay(1)));
  }
}

/** Grows while two fingers move apart on it. */
class Stretched extends Component {
  override onLoad(): void {
    this.node.on('move', this.stretch, this);
  }
  private stretch({ touches }: Touch): void {
    // With one finger the scale stays as it was last.
    if (touches.length < 2) return;
    const [a, b] = touches.map(({ location }) => location);
    // The scale follows the distance itself, not its change: 150 apart gives 1, 240 gives 1.6,
    // while 60 would give 0.4 and is held at 0.5.
    this.node.scale = Math.min(2, Math.max(0.5, Math.hypot(a.x - b.x, a.y - b.y) / 150));
  }
}

/** Fills the bar and lets the star follow the phone's tilt, or the arrow keys. */
class Meters extends Component {
  bar!: ProgressBar;
  tilted!: Node;

  override start(): void {
    tween(this.bar, forever(to(2, { progress: 1 }, 'smooth'), to(0.4, { progress: 0 })));
    motion.enabled = true;
    motion.on(({ x, y }) => {
      // Zero tilt puts the star in the middle at -560, the height it is made with. An x of 0.5
      // moves it 100 to the right.
      this.tilted.x = x * 200;
      this.tilted.y = -560 + y * 40;
    });
  }
}

/**
 * The order counts: Dancers takes its children by their index, so from left to right they jump,
 * fly, turn and blink.
 */
const dancers = node(
  'dancers',
  { y: 480, with: [use(Dancers)] },
  [-240, -80, 80, 240].map((x, index) => picture(`dancer${index}`, star, { x, width: 90 })),
);

const rows = Array.from({ length: 30 }, (_, index) =>
  picture(`row${index}`, pill(280, 70, index % 2 ? colours.warm : colours.cool), { with: [button()] }, [
    label('number', `${index + 1}`, { size: 40, color: colours.white, y: 4, style: { plain: true } }),
  ]),
);
/**
 * With `anchorY` 1 the column hangs from its upper edge. 260 is half the list's height of 520, so
 * the first row begins at the top of the window.
 */
const content = node(
  'content',
  { y: 260, width: 300, anchorY: 1, with: [use(Layout, { kind: 'column', spacingY: 12, grows: true })] },
  rows,
);
const list = node(
  'list',
  { x: -180, y: 60, width: 300, height: 520, with: [mask(), use(ScrollView, { content })] },
  [content],
);

/**
 * Begins empty. The bar drives this very sprite, so it must exist before the bar is made.
 */
const filling = picture('filling', barFilling(300), { sprite: { kind: 'filled', fillRange: 0 } });
const bar = node('bar', { x: 180, y: 300, with: [use(ProgressBar, { bar: filling.get(Sprite) })] }, [
  picture('ground', barGround(300)),
  filling,
]);
const text = node('text', {
  x: 180,
  y: 180,
  color: colours.ink,
  with: [
    use(RichText, {
      string: "<color=#c94f1d>rich</color> text<br/>with a <img src='cat'/>",
      pictures: { cat },
      fontSize: 44,
      horizontal: 'center',
    }),
  ],
});
const stretched = picture('stretched', cat, { x: 180, y: -80, width: 170, with: [use(Stretched)] });
const tilted = picture('tilted', star, { y: -560, width: 80 });

export const scene = prefab(
  node('scene', {}, [
    node('Canvas', { with: [use(Meters, { bar: bar.get(ProgressBar), tilted })] }, [
      picture('ground', panel(700, 1280)),
      dancers,
      list,
      bar,
      text,
      stretched,
      picture('button', pill(280, 90), { x: 180, y: -320, with: [use(Button, { pressScale: 1.2 })] }),
      tilted,
    ]),
  ]),
);
