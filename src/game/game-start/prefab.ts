/*
 * Builds the node tree of the start screen. Two containers of the design's size hang on its edges:
 * `bottom` carries the meadow, the fans and the mode buttons, `top` the name, the menu and the
 * round buttons. `UIGameStart` finds the parts by their node names, so a renamed node must be
 * renamed there too. Parts that depend on the player's record or on switches start inactive or
 * empty, and the view shows and fills them once it runs.
 */
import moneyBag from 'noto:money-bag';
import puzzlePiece from 'noto:puzzle-piece';
import yoyo from 'noto:yo-yo';
import {
  clip,
  Figure,
  Layout,
  label,
  mask,
  type NodeData,
  type NodeValues,
  node,
  type Picture,
  picture,
  prefab,
  RichText,
  ScrollView,
  Sprite,
  use,
  Widget,
} from '../../engine';
import { card, colours, listIcon, newDot, onButton, panel, pill, settingsIcon, small } from '../../look';
import { gameName } from '../../look/logo';
import { Arrival } from '../after-win';
import { hero, heroSpeech } from '../fans/hero';
import fansSlot from '../fans-display/prefab';
import { menuItem } from '../game-mode-menu/item';
import { UIGameModeMenu } from '../game-mode-menu/menu';
import roleWords from '../role-info/words';
import { discButton, pillButton } from '../widget';
import { cast, scenery } from './stage';
import { UIGameStart } from './view';
import words from './words';

/** As high as the design: one hangs from the screen's upper edge, the other one stands on its lower. */
const SPACE = { width: 750, height: 1334 };

// ---- The fans --------------------------------------------------------------------------------------------

/** Three rows, the last one in front; it leaves room for the player's own figure. */
const rows = [
  { count: 6, x: 0, y: 156 },
  { count: 5, x: 61, y: 56 },
  { count: 4, x: 61, y: -44 },
];
/**
 * Centres each row on its `x` with 122 between neighbours: six places run from -305 to 305, five
 * from -183 to 305, four from -122 to 244. The flat order is the slot number, 0 to 5, 6 to 10 and
 * 11 to 14. The view looks up fans by that number and picks the silhouettes' shades with the same
 * limits, so other counts need a change there as well.
 */
const places = rows.flatMap(({ count, x, y }, row) =>
  Array.from({ length: count }, (_, i) => node(`place${row}${i}`, { x: x + (i - (count - 1) / 2) * 122, y })),
);

/**
 * Stands left of the two front rows, which are shifted by 61 to make way. It is shown and hidden
 * together with `Fans`, and a tap on it opens the role panel.
 */
const role = node('RoleInfo', { x: -296, y: -40, width: 140, height: 240, active: false }, [
  hero({ scale: 0.74 }),
  picture('nameTag', panel(140, 38, colours.paper, 19), { y: -132 }),
  label('lblRole', roleWords.me.zh, { y: -132, width: 124, height: 36, size: 28 }),
  heroSpeech({ x: 150, y: 190 }),
]);

/**
 * Has no text of its own: the view writes the number of levels left until the next theme or fan,
 * and leaves it hidden when that number is not above zero.
 */
const nextDesc = node('lblNextFansDesc', {
  y: 290,
  active: false,
  with: [use(RichText, { fontSize: 38, horizontal: 'center' })],
});

/**
 * Visible only while fans wait to be recruited and the fans' area is shown. The view switches
 * `imgRemind` by its name as well, so the dot has to stay in this tree.
 */
const recruit = pillButton(
  'btnRecruit',
  { width: 176, height: 80, text: words.recruit.zh, silent: true },
  { x: 274, y: 346, active: false },
  [picture('imgRemind', newDot, { x: 76, y: 36 })],
);

// ---- The buttons -----------------------------------------------------------------------------------------

/** A white card that leads to another mode. */
const modeButton = (name: string, values: NodeValues, children: readonly NodeData[]): NodeData =>
  pillButton(name, { width: 336, height: 104, colour: colours.paper, silent: true }, values, children);

/**
 * Without a `frame` the sprite starts empty; the view then loads the icon that belongs to the mode
 * in the table's row. Only the toys' button brings a fixed picture.
 */
const iconOf = (name: string, frame?: Picture) =>
  node(name, { x: -118, y: 4, width: 74, height: 74, with: [use(Sprite, { frame })] });
/**
 * Fits beside the icon on a card 336 wide: the icon covers -155 to -81, the text -70 to 146. A
 * wider label would run into one or the other.
 */
const textOf = (name: string, text: string) =>
  label(name, text, { ...small, x: 38, y: 4, width: 216, height: 60 });

/** There is more to try: the piece looks for its place. */
const sway = clip(
  'sway',
  3,
  {
    piece: { angle: { 0: 0, 0.3: [-16, 'sineInOut'], 0.9: [14, 'sineInOut'], 1.2: [0, 'sineInOut'], 3: 0 } },
  },
  0,
);

/** Drops down from its button. */
const menuList = node('content', {
  width: 350,
  anchorY: 1,
  with: [use(Layout, { kind: 'column', spacingY: 14, grows: true })],
});
/**
 * The list is both the child of this window and the `content` that the ScrollView moves; the two
 * must be the same node. Its anchor at the top lets it grow downwards as items are added, and the
 * mask cuts off what goes beyond 420.
 */
const menuView = node(
  'view',
  { width: 350, height: 420, with: [mask(), use(ScrollView, { content: menuList })] },
  [menuList],
);
/**
 * Its upper edge lies at 530, just under `btnGameMenu`, whose lower edge is at 564. The button
 * toggles `active`, so the list has to start closed.
 */
const menu = picture(
  'GameModeMenu',
  card(386, 460, colours.warm),
  {
    x: 170,
    y: 300,
    active: false,
    with: [use(UIGameModeMenu, { menuScroll: menuView.get(ScrollView), menuItemPrefab: menuItem })],
  },
  [menuView],
);

// ---- The name, and the way to the settings ---------------------------------------------------------------

const top = node('Top', { ...SPACE, with: [use(Widget, { top: 0 })] }, [
  node('imgTitle', { y: 470 }, [
    gameName(),
    picture('ribbon', pill(250, 62, colours.cool), { y: -112, angle: -2 }, [
      label('lblTitle', words.slogan.zh, { y: 4, width: 210, height: 46, size: 36, ...onButton }),
    ]),
  ]),
  label('New Label', '', { x: -60, y: 640, width: 540, height: 40, size: 28, active: false }),
  menu,
  discButton(
    'btnGameMenu',
    { width: 84, icon: listIcon, colour: colours.fresh, silent: true },
    { x: 213, y: 606, active: false },
  ),
  discButton(
    'btnSetting',
    { width: 84, icon: settingsIcon, silent: true },
    { x: 313, y: 606, active: false },
  ),
  // A build with the idle office has a way there.
  ...(import.meta.env.VITE_OFFICE
    ? [
        discButton(
          'btnHome',
          { width: 116, icon: moneyBag, iconWidth: 84, colour: colours.fresh, silent: true },
          { x: -298, y: 590, with: [use(Arrival, { from: 1, breath: 0.04 })] },
        ),
      ]
    : []),
]);

// ---- All of it -----------------------------------------------------------------------------------------

const bottom = node('Bottom', { ...SPACE, with: [use(Widget, { bottom: 0 })] }, [
  node('scene', {}, [
    scenery,
    node('logo', {}, cast),
    node('Fans', { active: false }, places),
    role,
    nextDesc,
    recruit,
  ]),
  pillButton(
    'btnStart0',
    { width: 500, height: 140, silent: true },
    { y: -262, with: [use(Arrival, { from: 1, breath: 0.03 })] },
    [
      node('iconGameMode0', { x: -178, y: 4, width: 92, height: 92 }),
      label('lblTapStart', words.start.zh, {
        x: 44,
        y: 4,
        width: 330,
        height: 80,
        size: 54,
        ...onButton,
      }),
    ],
  ),
  modeButton('btnStart1', { x: -178, y: -412 }, [iconOf('iconGameMode1'), textOf('lblStart1', '')]),
  modeButton('btnStart2', { x: 178, y: -412 }, [iconOf('iconGameMode2'), textOf('lblStart2', '')]),
  modeButton('btnGameModeSelect', { x: -178, y: -536 }, [
    node('spineIcon', { x: -118, y: 4, with: [use(Figure, { clips: [sway] })] }, [
      picture('piece', puzzlePiece, { width: 74 }),
    ]),
    textOf('lblThemes', words.themes.zh),
  ]),
  modeButton('btnJieYaShenQi', { x: 178, y: -536 }, [
    iconOf('iconToys', yoyo),
    textOf('lblToys', words.toys.zh),
  ]),
  label('versionLabel', '', { y: -634, size: 24, style: { plain: true }, opacity: 150 }),
]);

/**
 * The Widget spreads the root over the whole screen, and the view listens for taps on the root
 * itself, which is how a tap beside the buttons starts the first mode. `fansPlaceHolder` gets the
 * very nodes that hang under `Fans`. The sky is 2000 high so that it also covers screens taller
 * than the design, and `top` comes last so that the open menu lies over the scene.
 */
export default prefab(
  node(
    'UIGameStart',
    {
      with: [
        use(UIGameStart, { fansPlaceHolder: places, fansDisplayItemPrefab: fansSlot }),
        use(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
      ],
    },
    [picture('sky', panel(750, 2000, colours.sky, 0)), bottom, top],
  ),
);
