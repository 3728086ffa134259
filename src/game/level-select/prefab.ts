/*
 * Builds the level select page: a scrolling grid of cells, with the top bar and the line for the
 * mode above it. The cell is a prefab of its own, which `RecycleScroll` receives as `itemPrefab`.
 * Components get their parts as direct references, so a part must be both placed in the tree and
 * passed to the component that drives it.
 */
import {
  blocker,
  Label,
  label,
  mask,
  node,
  ProgressBar,
  picture,
  prefab,
  ScrollView,
  Sprite,
  use,
  Widget,
} from '../../engine';
import { RecycleScroll } from '../../frame';
import {
  backIcon,
  barFilling,
  barGround,
  checkIcon,
  colours,
  lock,
  meadow,
  panel,
  small,
  tile,
} from '../../look';
import { click, welcomeTune } from '../../sound';
import { discButton, GameModeDisplay, Press, TITLE_LINE, topBar, videoSign } from '../widget';
import { CELL, UILevelSelectItem } from './item';
import { UILevelSelectView } from './view';
import words from './words';

/** The height of the line that shows the mode. */
const MODE = 132;
/**
 * Four cells of 146 with three gaps take 668 of the list's width of 750; a fifth would need 842.
 */
const GAP = 28;

// ---- A cell ----------------------------------------------------------------------------------------------

const lblLevel = label('lblLevel', '', {
  y: 6,
  width: 118,
  height: 76,
  size: 62,
  color: colours.white,
  style: { plain: true },
});
/**
 * Shares its corner with `isSpecialNotPass`; `updateItem` never shows both.
 */
const isPass = picture('IsPass', panel(48, 48, colours.fresh, 24), { x: 50, y: -50 }, [
  picture('check', checkIcon, { width: 38 }),
]);
/**
 * The tag reaches up to 93 while the tile ends at 73. These 20 fit into the gap of 28 between rows
 * and the top border of 34, and so do the nearly 26 at the pulse's largest scale of 1.06.
 */
const notPass = picture('NotPass', panel(112, 42, colours.white, 21), { x: 18, y: 72 }, [
  label('lblNew', words.fresh.zh, { width: 96, height: 38, size: 30, color: colours.go }),
]);
const isSpecialNotPass = picture('IsSpecialNotPass', videoSign, { x: 50, y: -50, width: 54 });
/**
 * The number and the marks hang under this node, so hiding it for a locked level hides them all.
 */
const unlockNode = node('Unlock', {}, [lblLevel, isPass, notPass, isSpecialNotPass]);
const lockNode = node('Lock', {}, [picture('imgLock', lock, { y: 4, width: 56 })]);

const cell = prefab(
  picture(
    'UILevelSelectItem',
    tile(CELL),
    {
      with: [
        use(UILevelSelectItem, {
          unlockNode,
          lockNode,
          lblLevel: lblLevel.get(Label),
          isPass,
          notPass,
          isSpecialNotPass,
        }),
        use(Press, { sound: null }),
      ],
    },
    [unlockNode, lockNode],
  ),
);

// ---- The list --------------------------------------------------------------------------------------------

const content = node('content', { width: 750 });
/**
 * Its top edge lies at the title line plus the mode line, which is also the height given to the
 * top bar. `content` has to be both the child and the node that `ScrollView` moves.
 */
const list = node(
  'LevelScroll',
  {
    width: 750,
    with: [
      use(Widget, { top: TITLE_LINE + MODE, bottom: 0 }),
      mask(),
      use(ScrollView, { content }),
      use(RecycleScroll, { itemPrefab: cell, spacingX: GAP, spacingY: GAP, borderTop: 34, borderBot: 60 }),
    ],
  },
  [content],
);

// ---- What stands above it --------------------------------------------------------------------------------

const filling = picture('filling', barFilling(360), { x: -180, anchorX: 0, sprite: { kind: 'filled' } });

/**
 * The filling is anchored at its left end, at -180, half the bar's width of 360, so it grows from
 * the left.
 */
const progress = node('Progress', {}, [
  picture('bar', barGround(360), { x: 6, with: [use(ProgressBar, { bar: filling.get(Sprite) })] }, [filling]),
  label('lblLevelProgress', '', { ...small, x: 264, width: 130, height: 44, style: { plain: true } }),
]);

/**
 * Starts under the title line and is `MODE` high, so it ends where the list begins.
 */
const mode = node(
  'ImgGameMode',
  { width: 750, height: MODE, with: [use(GameModeDisplay), use(Widget, { top: TITLE_LINE })] },
  [
    node('ImgGameModeChild', { x: -272, y: 8, width: 156, height: 104, with: [use(Sprite)] }),
    label('lblGameModeTitle', '', { x: 6, y: 34, width: 360, height: 48, size: 38 }),
    progress,
  ],
);

/**
 * This x is only the starting place: on some hosts the button ends up further right, about -214 on
 * oppo.
 */
const back = discButton('btnBack', { width: 76, icon: backIcon, silent: true }, { x: -317, y: 2 });

/**
 * The top bar's height takes in the mode line, so `mode` lies within the bar and follows it among
 * the children.
 */
export default prefab(
  node(
    'UILevelSelectView',
    {
      with: [
        use(UILevelSelectView, {
          levelScroll: list.get(RecycleScroll),
          buttonSound: click,
          bgm: welcomeTune,
        }),
        blocker(),
      ],
    },
    [meadow({ horizon: -330, sun: 'none' }), list, topBar('关卡选择', [back], TITLE_LINE + MODE), mode],
  ),
);
