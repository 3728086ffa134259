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
  shade,
  words as small,
  tile,
  title,
} from '../../look';
import { click, welcomeTune } from '../../sound';
import { discButton, GameModeDisplay, Press, videoSign } from '../widget';
import { CELL, UILevelSelectItem } from './item';
import { UILevelSelectView } from './view';
import words from './words';

const BAR = 119;
const BANNER = 150;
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
const isPass = picture('IsPass', panel(48, 48, colours.fresh, 24), { x: 50, y: -50 }, [
  picture('check', checkIcon, { width: 38 }),
]);
const notPass = picture('NotPass', panel(112, 42, colours.white, 21), { x: 18, y: 72 }, [
  label('lblNew', words.fresh.zh, { width: 96, height: 38, size: 30, color: colours.go }),
]);
const isSpecialNotPass = picture('IsSpecialNotPass', videoSign, { x: 50, y: -50, width: 54 });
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
const list = node(
  'LevelScroll',
  {
    width: 750,
    with: [
      use(Widget, { top: BAR + BANNER, bottom: 0 }),
      mask(),
      use(ScrollView, { content }),
      use(RecycleScroll, { itemPrefab: cell, spacingX: GAP, spacingY: GAP, borderTop: 34, borderBot: 60 }),
    ],
  },
  [content],
);

// ---- What stands above it --------------------------------------------------------------------------------

const filling = picture('filling', barFilling(330), { x: -165, anchorX: 0, sprite: { kind: 'filled' } });

const banner = node(
  'ImgGameMode',
  { width: 750, height: BANNER, with: [use(GameModeDisplay), use(Widget, { top: BAR })] },
  [
    picture('bannerGround', panel(690, 122, colours.white, 30), { opacity: 190 }),
    node('ImgGameModeChild', { x: -252, width: 150, height: 100, with: [use(Sprite)] }),
    label('lblGameModeTitle', '', { x: 20, y: 30, width: 330, height: 48, size: 38 }),
    picture(
      'progress',
      barGround(330),
      { x: 20, y: -24, with: [use(ProgressBar, { bar: filling.get(Sprite) })] },
      [filling],
    ),
    label('lblLevelProgress', '', {
      ...small,
      x: 264,
      y: -24,
      width: 130,
      height: 44,
      style: { plain: true },
    }),
  ],
);

const bar = node('Bar', { width: 750, height: BAR, with: [use(Widget, { top: 0 })] }, [
  picture('barGround', panel(750, BAR, colours.paper, 0)),
  picture('barEdge', panel(750, 6, shade(colours.paper), 0), { y: -BAR / 2 }),
  label('lblTitle', '关卡选择', { ...title, width: 420, height: 64 }),
  discButton(
    'btnBack',
    { width: 76, icon: backIcon, silent: true },
    { y: 2, with: [use(Widget, { left: 20 })] },
  ),
]);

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
    [meadow({ horizon: -330, sun: 'none' }), list, banner, bar],
  ),
);
