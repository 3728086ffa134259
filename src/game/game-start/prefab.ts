import puzzlePiece from 'noto:puzzle-piece';
import yoyo from 'noto:yo-yo';
import type { NodeData, NodeValues, Picture } from '../../engine';
import {
  Layout,
  label,
  mask,
  node,
  picture,
  prefab,
  RichText,
  ScrollView,
  Sprite,
  use,
  Widget,
} from '../../engine';
import {
  card,
  colours,
  listIcon,
  man,
  newDot,
  panel,
  pill,
  says,
  settingsIcon,
  words as small,
} from '../../look';
import { gameName } from '../../look/logo';
import fansSlot from '../fans-display/prefab';
import { menuItem } from '../game-mode-menu/item';
import { UIGameModeMenu } from '../game-mode-menu/menu';
import { discButton, pillButton } from '../widget';
import { stage } from './stage';
import { UIGameStart } from './view';
import words from './words';

/** As high as the design: one hangs from the screen's upper edge, the other one stands on its lower. */
const SPACE = { width: 750, height: 1334 };

// ---- The fans --------------------------------------------------------------------------------------------

/** Three rows, the last one in front. */
const rows = [
  { count: 6, y: 150 },
  { count: 5, y: 40 },
  { count: 4, y: -70 },
];
const places = rows.flatMap(({ count, y }, row) =>
  Array.from({ length: count }, (_, i) =>
    node(`place${row}${i}`, { x: (i - (count - 1) / 2) * 122, y: y + 30 }),
  ),
);

const role = node('RoleInfo', { x: -292, y: -60, width: 130, height: 260 }, [
  man('hero', {}, { scale: 0.9 }),
  says('bubble', '', { x: 96, y: 190, active: false }, { width: 260, height: 90 }),
]);

const nextDesc = node('lblNextFansDesc', {
  y: 250,
  with: [use(RichText, { fontSize: 36, horizontal: 'center' })],
});

// ---- The buttons -----------------------------------------------------------------------------------------

/** A white card that leads to another mode. */
const modeButton = (name: string, values: NodeValues, children: readonly NodeData[]): NodeData =>
  pillButton(name, { width: 336, height: 104, colour: colours.paper, silent: true }, values, children);

const iconOf = (name: string, frame?: Picture) =>
  node(name, { x: -118, y: 4, width: 74, height: 74, with: [use(Sprite, { frame })] });
const textOf = (name: string, text: string) =>
  label(name, text, { ...small, x: 38, y: 4, width: 216, height: 60 });

/** Drops down from its button. */
const menuList = node('content', {
  width: 350,
  anchorY: 1,
  with: [use(Layout, { kind: 'column', spacingY: 14, grows: true })],
});
const menuView = node(
  'view',
  { width: 350, height: 420, with: [mask(), use(ScrollView, { content: menuList })] },
  [menuList],
);
const menu = picture(
  'GameModeMenu',
  card(386, 460, colours.warm),
  {
    x: 170,
    y: 300,
    with: [use(UIGameModeMenu, { menuScroll: menuView.get(ScrollView), menuItemPrefab: menuItem })],
  },
  [menuView],
);

// ---- The name, and the way to the settings ---------------------------------------------------------------

const top = node('Top', { ...SPACE, with: [use(Widget, { top: 0 })] }, [
  node('imgTitle', { y: 470 }, [
    gameName(),
    picture('ribbon', pill(250, 62, colours.cool), { y: -112, angle: -2 }, [
      label('lblTitle', words.slogan.zh, { y: 4, width: 210, height: 46, size: 36, color: colours.white }),
    ]),
  ]),
  menu,
  discButton(
    'btnGameMenu',
    { width: 84, icon: listIcon, colour: colours.fresh, silent: true },
    { x: 213, y: 606 },
  ),
  discButton(
    'btnSetting',
    { width: 84, icon: settingsIcon, silent: true },
    { x: 313, y: 606, active: false },
  ),
]);

// ---- All of it -----------------------------------------------------------------------------------------

const bottom = node('Bottom', { ...SPACE, with: [use(Widget, { bottom: 0 })] }, [
  node('logo', {}, [stage]),
  node('Fans', { y: 40 }, places),
  role,
  nextDesc,
  pillButton(
    'btnRecruit',
    { width: 200, height: 84, text: words.recruit.zh, silent: true },
    { x: 250, y: -150 },
    [picture('imgRemind', newDot, { x: 88, y: 40 })],
  ),
  pillButton('btnStart0', { width: 500, height: 140, silent: true }, { y: -262 }, [
    node('iconGameMode0', { x: -178, y: 4, width: 92, height: 92 }),
    label('lblTapStart', words.start.zh, {
      x: 44,
      y: 4,
      width: 330,
      height: 80,
      size: 54,
      color: colours.white,
    }),
  ]),
  modeButton('btnStart1', { x: -178, y: -412 }, [iconOf('iconGameMode1'), textOf('lblStart1', '')]),
  modeButton('btnStart2', { x: 178, y: -412 }, [iconOf('iconGameMode2'), textOf('lblStart2', '')]),
  modeButton('btnGameModeSelect', { x: -178, y: -536 }, [
    iconOf('spineIcon', puzzlePiece),
    textOf('lblThemes', words.themes.zh),
  ]),
  modeButton('btnJieYaShenQi', { x: 178, y: -536 }, [
    iconOf('iconToys', yoyo),
    textOf('lblToys', words.toys.zh),
  ]),
  label('versionLabel', '', { y: -634, size: 24, style: { plain: true }, opacity: 150 }),
  label('New Label', words.testers.zh, { y: 330, size: 30, active: false }),
]);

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
