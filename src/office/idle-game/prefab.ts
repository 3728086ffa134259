/*
 * Lays out the office in three layers: the scene with room, adviser, desk and coffee offer, then
 * the order card, then the button for advice. IdleGameView finds the nodes by name and fills in
 * texts, pictures and progress. Rooms and offer start inactive, the buff and the gain label
 * transparent, and the view brings them out when they are needed. The card hangs below BAR and the
 * button stands above TABS, which leaves room for the bar that lies over the office.
 */
import hot from 'noto:hot-beverage';
import scroll from 'noto:page-facing-up';
import {
  blocker,
  clip,
  Figure,
  Label,
  label,
  type NodeData,
  node,
  picture,
  prefab,
  use,
  Widget,
} from '../../engine';
import { TypewriterDialogue } from '../../frame';
import { Arrival } from '../../game/after-win';
import { pillButton } from '../../game/widget';
import {
  barFilling,
  barGround,
  bigWords,
  box,
  bubble,
  card,
  chef,
  colours,
  drawn,
  flattened,
  panel,
  pencilIcon,
  shade,
  small,
  TAIL,
  type Tail,
  tint,
  videoIcon,
} from '../../look';
import { bust } from '../art/advisers';
import { gold } from '../art/items';
import { rooms } from '../art/rooms';
import { BAR, TABS } from '../measures';
import { IdleGameView } from './view';
import words from './words';

/** A bubble whose text is typed. */
function typed(
  name: string,
  width: number,
  height: number,
  tail: Tail,
  place: { x: number; y: number },
): NodeData {
  // The label is made first because the typewriter needs its Label component. It is 44 narrower
  // and 24 lower than the bubble: 330 by 150 leaves 286 by 126 for the text.
  const text = label('text', '', { y: TAIL / 2, width: width - 44, height: height - 24, size: 32 });
  return picture(
    name,
    bubble(width, height, tail),
    { ...place, with: [use(TypewriterDialogue, { label: text.get(Label), incrementScale: 0.06 })] },
    [text],
  );
}

// ---- The order -------------------------------------------------------------------------------------------

const order = node('orderCard', { width: 700, height: 132, with: [use(Widget, { top: BAR + 18 })] }, [
  picture('orderGround', card(700, 124, colours.paper, 30)),
  label('lblInfoText1', '', { ...small, x: -150, y: 26, width: 350, height: 52, size: 40, anchorX: 0.5 }),
  label('lblName', '', { x: -190, y: -26, width: 270, height: 40, size: 30, color: '#a5763a' }),
  picture('levelGround', panel(104, 40, colours.warm, 20), { x: 4, y: -26 }, [
    label('lblNpcLevel', '', { width: 96, height: 34, size: 26, color: colours.white }),
  ]),
  picture('profit', panel(264, 84, '#fde3b0', 42), { x: 200, y: 4 }, [
    picture('profitGold', gold, { x: -90, width: 72 }),
    label('lblProfit', '', { x: 36, width: 156, height: 56, size: 42 }),
  ]),
]);

// ---- The desk --------------------------------------------------------------------------------------------

const DESK = { width: 620, height: 250 };
const wood = colours.wood;
/**
 * The boxes are painted from back to front: the dark body, the lighter front, the top, and last a
 * dark strip from 30 to 46 that forms the lower edge of the top.
 */
const desk = drawn(
  'office-desk',
  DESK.width,
  DESK.height,
  box(24, 40, DESK.width - 48, DESK.height - 46, shade(wood), 18),
  box(40, 56, DESK.width - 80, DESK.height - 84, wood, 14),
  box(0, 0, DESK.width, 44, tint(wood, 0.25), 16),
  box(0, 30, DESK.width, 16, shade(wood), 8),
);

/** Breathes while he thinks. */
const breathes = clip(
  'breathes',
  2.6,
  { bust: { scaleY: { 0: 1, 1.3: [1.018, 'sineInOut'], 2.6: [1, 'sineInOut'] } } },
  0,
);

/**
 * Starts empty, and the view sets fillRange between 0 and 1. At 500 by 46 it leaves a border of 6
 * at the sides and 4 above and below within its ground of 512 by 54.
 */
const filling = picture('imgAdviceProgress', barFilling(500, 46), {
  y: -26,
  sprite: { kind: 'filled', fillRange: 0 },
});
/**
 * Kept in a constant because its Label is also handed to the view. The height of 130 is where
 * showGain starts the rise, so the two belong together.
 */
const lblGain = label('lblGain', '', { ...bigWords(62), opacity: 0, y: 130 });

/**
 * The clip finds its target by the name bust. It scales that node, while a tap on the button makes
 * the view scale NpcIcon inside it, so breathing and bouncing do not disturb each other.
 */
const adviser = node('seat', { y: 62, with: [use(Figure, { clips: [breathes] })] }, [
  node('bust', { anchorY: 0 }, [picture('NpcIcon', bust('1')!, { anchorY: 0, y: -150, width: 340 })]),
]);

/**
 * The desk comes after the adviser, so it covers his lower part. What lies on it is its child and
 * moves along with it.
 */
const place = node('place', { y: -20 }, [
  adviser,
  picture('desk', desk, { y: -178 }, [
    picture('papers', scroll, { x: -226, y: 128, width: 70, angle: 8 }),
    picture('mug', hot, { x: 236, y: 140, width: 82 }),
    picture('barGround', barGround(512, 54), { y: -26 }),
    filling,
    lblGain,
  ]),
]);

// ---- Coffee ----------------------------------------------------------------------------------------------

const waiter = flattened(
  'waiter',
  170,
  190,
  chef(
    'waiter',
    { arms: ['hips', 'carry'], holds: hot, holdsWidth: 80, shadow: false },
    { y: -52, scale: 0.8 },
  ),
);

/**
 * The view fills this with the order count as a share of the 30 seconds that an offer stands.
 */
const ring = picture('btnGameEventProg', barFilling(236, 16, colours.warm), {
  y: 56,
  sprite: { kind: 'filled' },
});
/**
 * The place given here is where the offer comes to rest: the view reads it on loading and slides
 * the node in from 300 further left. Moving the offer therefore needs no change in the view.
 */
const offer = node('order', { x: -246, y: 40, active: false }, [
  picture('waiter', waiter, { x: -20, y: -20 }),
  typed('ImgBubble', 250, 190, 'left', { x: 6, y: 182 }),
  pillButton(
    'btnGameEvent',
    {
      width: 260,
      height: 84,
      colour: colours.fresh,
      text: words.pour.zh,
      size: 34,
      icon: videoIcon,
      iconWidth: 40,
      silent: true,
    },
    { y: -130 },
    [ring],
  ),
]);

/**
 * Hidden by opacity and not by active, as the view switches it between 0 and 255.
 */
const buff = picture('Buff', panel(178, 64, colours.white, 32), { x: 268, y: 36, opacity: 0 }, [
  picture('cup', hot, { x: -56, y: 2, width: 54 }),
  label('lblBuffTime', '', { x: 24, width: 110, height: 44, size: 34, style: { plain: true } }),
]);

/**
 * Rooms are named by their place in the list, the first s1, and the view shows the one whose
 * number is the id of the office in use; the order of the list must therefore follow the ids. The
 * sheet is a prefab of its own because the view makes further copies when several fly at once.
 */
export default prefab(
  node(
    'IdleGame',
    {
      width: 750,
      height: 1334,
      with: [
        use(IdleGameView, {
          sheet: prefab(picture('sheet', scroll, { width: 70 })),
          lblGain: lblGain.get(Label),
        }),
        blocker(),
      ],
    },
    [
      node('scene', {}, [
        ...rooms.map((room, index) => node(`s${index + 1}`, { active: false }, [room])),
        place,
        typed('ImgDialog', 330, 150, 'left', { x: 176, y: 296 }),
        buff,
        offer,
      ]),
      order,
      node('floor', { width: 750, height: 150, with: [use(Widget, { bottom: TABS + 24 })] }, [
        pillButton(
          'btnAdvice',
          {
            width: 520,
            height: 136,
            text: words.write.zh,
            size: 52,
            icon: pencilIcon,
            iconWidth: 76,
            silent: true,
          },
          { with: [use(Arrival, { from: 1, breath: 0.025 })] },
        ),
      ]),
    ],
  ),
);
