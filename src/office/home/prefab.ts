/*
 * Builds the map screen from three nested parts: a level's point, a page with houses, and the
 * screen that scrolls the pages. The pages and points are prefabs, copied when the list or a page
 * needs them. Most pictures that depend on progress start empty or hidden, and the view classes
 * fill them in by node name.
 */
import cool from 'noto:smiling-face-with-sunglasses';
import {
  blocker,
  button,
  label,
  mask,
  type NodeData,
  node,
  picture,
  prefab,
  ScrollView,
  Sprite,
  use,
  Widget,
} from '../../engine';
import { RecycleScroll } from '../../frame';
import { Arrival } from '../../game/after-win';
import { hero } from '../../game/fans/hero';
import { discButton } from '../../game/widget';
import {
  backIcon,
  bubble,
  checkIcon,
  colours,
  disc,
  drawn,
  line,
  lock,
  shade,
  shape,
  star,
} from '../../look';
import { officeBuilding } from '../art/buildings';
import { UIMapLevelPoint } from './levelPoint';
import { UIMapItem } from './mapItem';
import { PAGE, UIHomeView } from './view';

// ---- A level ---------------------------------------------------------------------------------------------

const POINT = 108;
/** Round a level that is something special. */
const ring = drawn(
  'ring',
  132,
  132,
  `<circle cx="66" cy="66" r="59" fill="none" stroke="${colours.yellow}" stroke-width="10" stroke-dasharray="20 17"/>`,
);
const number = (color: string) => ({ y: 4, width: 88, height: 56, size: 42, color });

/**
 * Lock, IsPass and Unlock exclude each other once updateView has run. With four levels won the
 * next is 5: level 4 shows IsPass, 5 Unlock and 6 Lock. The reward's picture takes its size from
 * its frame, so the parent icon does the shrinking.
 */
const point = prefab(
  node(
    'UIMapLevelPoint',
    { width: POINT, height: POINT, with: [use(UIMapLevelPoint), button({ pressScale: 0.92 })] },
    [
      node('Lock', {}, [
        picture('grey', disc(POINT - 12, colours.locked)),
        picture('padlock', lock, { x: 34, y: -34, width: 34 }),
      ]),
      node('IsPass', {}, [
        picture('gold', disc(POINT - 12, colours.warm)),
        picture('done', disc(40, colours.fresh), { x: 36, y: -34 }, [
          picture('tick', checkIcon, { y: 4, width: 26 }),
        ]),
      ]),
      node('Unlock', {}, [
        picture('next', disc(POINT, colours.go), { with: [use(Arrival, { from: 1, breath: 0.06 })] }),
      ]),
      picture('Boss', ring),
      label('lblMapName', '', number(colours.white)),
      picture('bossIcon', star, { y: 48, width: 40 }),
      node('itemReward', {}, [
        picture('tip', bubble(112, 112, 'middle')),
        node('icon', { scale: 0.58 }, [node('picture', { with: [use(Sprite, { followsFrame: true })] })]),
      ]),
    ],
  ),
);

// ---- A page ----------------------------------------------------------------------------------------------

const places = [
  [-262, -420],
  [284, -586],
  [284, -190],
  [-284, 60],
  [284, 250],
  [-276, 470],
];
/**
 * The names b1 to b6 must agree with HOUSES in UIMapItem, which looks up each one. Their pictures
 * come from there too: b1 gets kind 1 on the first page, 7 on the second and 1 again on the third.
 */
const houses = places.map(([x, y], i) =>
  node(`b${i + 1}`, { x, y, width: 176, height: 176, with: [use(Sprite)] }),
);
/**
 * One constant for two uses: a child of the page, and the node to which UIMapItem adds its level
 * points.
 */
const points = node('points');

const page = prefab(
  node('UIMapItem', { width: 750, height: PAGE, with: [use(UIMapItem, { mapPoint: point, points })] }, [
    node('ground', { width: 750, height: PAGE + 2, with: [use(Sprite)] }),
    ...houses,
    points,
  ]),
);

const rows = node('rows', { width: 750 });

// ---- What lies over it -----------------------------------------------------------------------------------

const arrow = drawn(
  'pos-flag',
  110,
  130,
  shape('M55 2L84 40H26Z', colours.go),
  `<circle cx="55" cy="76" r="52" fill="${shade(colours.go)}"/><circle cx="55" cy="72" r="52" fill="${colours.go}"/><circle cx="55" cy="72" r="42" fill="${colours.paper}"/>`,
);
/**
 * The same stroke twice, 22 wide in white and 12 in colour, which leaves a white rim of 5 on
 * either side.
 */
const down = drawn(
  'here',
  64,
  60,
  line('M12 16L32 40L52 16', colours.white, 22),
  line('M12 16L32 40L52 16', colours.go, 12),
);

/**
 * The view shows it only once there is an adviser. itemIcon is also where a won item's flight
 * ends, so moving it moves that goal.
 */
const toOffice: NodeData = node(
  'btnIdleGame',
  {
    x: 270,
    width: 176,
    height: 176,
    with: [use(Widget, { bottom: 34, right: 24 }), button({ pressScale: 0.94 })],
  },
  [
    picture('office', disc(168, colours.cool), { with: [use(Arrival, { from: 1, breath: 0.04 })] }, [
      picture('tower', officeBuilding('3')!, { y: 12, width: 150 }),
    ]),
    node('itemIcon', { x: 58, y: 62, width: 82, height: 82, with: [use(Sprite)] }),
  ],
);

/**
 * The list runs in reverse, so the first map lies lowest: with three pages its middle is at 667 -
 * 3 × 1334 = -3335, as the view's placeOf reckons. Role starts out here, but the view moves it
 * into the list's content on loading, so that it scrolls along; its zIndex keeps it above the
 * pages.
 */
export default prefab(
  node('UIHome', { width: 750, height: PAGE, with: [use(UIHomeView), blocker()] }, [
    node(
      'MapScroll',
      {
        width: 750,
        with: [
          use(Widget, { top: 0, bottom: 0 }),
          mask(),
          use(ScrollView, { content: rows }),
          use(RecycleScroll, { itemPrefab: page, isReverse: true }),
        ],
      },
      [rows],
    ),
    node('Role', { width: 110, height: 190, zIndex: 999 }, [
      hero({ scale: 0.56 }),
      picture('sz', down, { y: 128, with: [use(Arrival, { from: 1, breath: 0.16 })] }),
    ]),
    picture('posFlag', arrow, { active: false, with: [button()] }, [
      picture('headIcon', cool, { y: -7, width: 76 }),
    ]),
    discButton(
      'btnClose',
      { width: 84, icon: backIcon, silent: true },
      { x: -313, with: [use(Widget, { top: 18 })] },
    ),
    toOffice,
    node('RewardEffect', { active: false }, [
      node('rewardItem', { width: 340, height: 340, with: [use(Sprite)] }),
    ]),
  ]),
);
