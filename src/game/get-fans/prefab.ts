/*
 * Lays out the page with the three eggs: light, title and hint, the eggs themselves, the
 * countdown, and the buttons that appear at the end. The view finds the nodes by name, and the
 * parts of an egg by a name with the egg's place appended, so `role2` belongs to `egg2`. Much of
 * what stands here is a starting state that the view switches on or off as soon as it opens.
 */
import {
  blocker,
  button,
  ClipPlayer,
  clip,
  Layout,
  label,
  type NodeData,
  node,
  picture,
  prefab,
  use,
} from '../../engine';
import { closeIcon, colours, drawn, oval, panel, rightMark, videoIcon } from '../../look';
import { click } from '../../sound';
import { praise, sunburst, WAY_ON } from '../after-win';
import common from '../after-win/words';
import { discButton, pillButton } from '../widget';
import { SHELLS, shell } from './egg';
import { UIGetFansView } from './view';
import words from './words';

/** Where the eggs stand. */
const GROUND = 40;

const glow = drawn('glow', 200, 60, oval(100, 30, 100, 30, '#ffe9a8'));
const white = { color: colours.white, style: { outline: colours.ink, outlineWidth: 5 } };
/** A hop for joy. */
const hop = clip('hop', 0.5, { '.': { y: { 0: 20, 0.2: [64, 'quadOut'], 0.5: [20, 'bounceOut'] } } });

/**
 * The eggs stand at x -238, 0 and 238, and with a width of 220 they leave gaps of 18. Both shells
 * share one place; the second stays hidden until a video allows another choice. The panel in
 * `role` is a first picture that the view replaces with the fan's. The hop starts and ends at y
 * 20, where `role` stands, so the fan doesn't jump when it begins.
 */
const egg = (index: number): NodeData =>
  node(`egg${index}`, { x: (index - 1) * 238, y: GROUND, width: 220, height: 270, with: [button()] }, [
    picture(`di${index}`, glow, { y: -184, width: 170, active: false }),
    shell(`eggDb${index}`, index, SHELLS.first[index]),
    shell(`secondEggDb${index}`, index, SHELLS.second[index], { active: false }),
    picture(`role${index}`, panel(380, 640), {
      y: 20,
      active: false,
      with: [use(ClipPlayer, { clips: [hop] })],
    }),
    label(`name${index}`, '', { ...white, y: -226, width: 226, height: 50, size: 36 }),
  ]);

const text = { y: 4, color: colours.white };

/**
 * `goHome` is silent because its handler plays the click itself. The mark, the light and the line
 * under the egg are siblings of the eggs, not children, so the view can move them to the chosen
 * one by x alone.
 */
export default prefab(
  node(
    'UIGetFans',
    { width: 750, height: 1334, with: [use(UIGetFansView, { buttonSound: click }), blocker()] },
    [
      node('lightNode', { y: GROUND + 20, active: false }, [sunburst({}, 0.2)]),
      praise(words.won.zh, 'title'),
      label('tipText', words.choose.zh, { ...white, y: 350, width: 600, height: 64, size: 46 }),
      ...[0, 1, 2].map(egg),
      picture('hook', rightMark, { y: 338, width: 84 }),
      label('alreadyGet', words.have.zh, { ...white, y: GROUND - 276, width: 220, height: 46, size: 34 }),
      node('countDown', { y: -290, with: [use(Layout, { spacingX: 8, grows: true })] }, [
        label('time', '5', { color: colours.yellow, size: 64, style: { plain: true } }),
        label('lblSoon', words.soon.zh, { color: colours.white, size: 38 }),
      ]),
      label('lblNote', words.note.zh, { y: -560, width: 690, height: 46, size: 32, color: colours.white }),
      node('btnGroup', { y: WAY_ON, with: [use(Layout, { spacingX: 18, grows: true })] }, [
        pillButton('goHome', { width: 320, height: 116, silent: true }, {}, [
          label('lblGoHome', common.next.zh, { ...text, width: 270, height: 80, size: 50 }),
        ]),
        pillButton('tryAgain', { width: 350, height: 116, colour: colours.warm }, {}, [
          node('tryAgainRow', { y: 4, with: [use(Layout, { spacingX: 10, grows: true })] }, [
            label('lblTryAgain', words.again.zh, { color: colours.white, width: 216, height: 70, size: 46 }),
            picture('sp_an', videoIcon, { width: 62 }),
          ]),
        ]),
      ]),
      discButton('btnClose', { icon: closeIcon }, { x: 310, y: 560, active: false }),
    ],
  ),
);
