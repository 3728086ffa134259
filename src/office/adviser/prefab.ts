/*
 * Lays out the adviser page as node data: the list cell, the panel for the chosen adviser and the
 * spray of coins, all handed to listPage() together with the view. Node names are the link to the
 * code, since UIAdviserItem and UIAdviserView reach these nodes through dict under the same names.
 * Labels that start empty are filled by those two classes. The view also switches between the
 * groups infoUnlock and infoLock, and between haveGold and notGold.
 */
import clock from 'noto:stopwatch';
import {
  button,
  label,
  type NodeData,
  node,
  Particles,
  picture,
  prefab,
  RichText,
  Sprite,
  use,
} from '../../engine';
import { Arrival } from '../../game/after-win';
import { discButton, pillButton } from '../../game/widget';
import { colours, listIcon, lock, nextIcon, panel, pill, videoIcon } from '../../look';
import { gold } from '../art/items';
import { CELL, chosenFrame, listPage } from '../parts';
import { UIAdviserItem } from './item';
import { UIAdviserView } from './view';
import words from './words';

// ---- The list --------------------------------------------------------------------------------------------

const face = (name: string): NodeData => node(name, { y: 18, width: 150, height: 160, with: [use(Sprite)] });

/**
 * Unlock and Lock lie on the same spot, and UIAdviserItem shows one of them at a time. The ground
 * is 14 smaller than CELL both ways, which leaves a rim of 7 on each side where the chosen frame
 * can show.
 */
const item = prefab(
  node('UIAdviserItem', { ...CELL, with: [use(UIAdviserItem)] }, [
    chosenFrame(CELL.width, CELL.height),
    picture('cell', panel(CELL.width - 14, CELL.height - 14, '#ffeecb', 22)),
    node('Unlock', {}, [
      face('imgDisplay'),
      picture('level', panel(120, 40, colours.warm, 20), { y: -74 }, [
        label('lblLevel', '', { width: 110, height: 34, size: 28, color: colours.white }),
      ]),
    ]),
    node('Lock', {}, [face('imgShadow'), picture('lock', lock, { x: 50, y: -56, width: 44 })]),
  ]),
);

// ---- The chosen one --------------------------------------------------------------------------------------

const INK = '#8a6a45';

/** What an order brings and how long it takes, at one level. */
const figures = (kind: 'Curr' | 'Next', x: number, ground: string): NodeData =>
  picture(`figures${kind}`, panel(206, 190, ground, 24), { x, y: -44 }, [
    label(`lblInfo${kind}Level`, '', { y: 58, width: 190, height: 46, size: 38 }),
    picture('gold', gold, { x: -70, y: 2, width: 44 }),
    label(`lblInfo${kind}Mul`, '', { x: 22, y: 2, width: 140, height: 44, size: 34 }),
    picture('clock', clock, { x: -70, y: -54, width: 42 }),
    label(`lblInfo${kind}Timer`, '', { x: 22, y: -54, width: 140, height: 44, size: 34 }),
  ]);

/**
 * Both looks of the upgrade button come from here, colours.fresh for the live one and #c9bfae for
 * the pale one. Sharing one size lets the view swap the frame while the labels on it stay in
 * place.
 */
const raise = (colour: string) => pill(440, 124, colour);
const btnInfoUpgrade = picture(
  'btnInfoUpgrade',
  raise(colours.fresh),
  { y: -286, with: [button({ pressScale: 0.95 })] },
  [
    label('lblRaise', words.raise.zh, {
      x: -122,
      y: 4,
      width: 156,
      height: 60,
      size: 44,
      color: colours.white,
    }),
    picture('costGold', gold, { x: -4, y: 4, width: 58 }),
    label('lblCost', '', { x: 116, y: 4, width: 156, height: 60, size: 44, color: colours.white }),
  ],
);

/**
 * Portrait and shadow share place and size, so an adviser who is unlocked doesn't jump.
 */
const portrait = (name: string): NodeData =>
  node(name, { y: 270, width: 270, height: 288, with: [use(Sprite)] });

/**
 * infoLock and notGold start inactive until the view decides. namePlate stands outside both groups
 * because the name is shown either way. The label names in figures() are put together from kind:
 * 'Curr' gives lblInfoCurrLevel, lblInfoCurrMul and lblInfoCurrTimer, so renaming one of them in
 * the view means changing the pattern here.
 */
const told = [
  picture('stage', panel(460, 300, '#ffe2a3', 30), { y: 276 }),
  node('infoUnlock', {}, [
    portrait('infoImgDisplay'),
    label('lblInfoCurrDesc', '', { y: 73, width: 440, height: 38, size: 30, color: INK }),
    figures('Curr', -124, '#f6e6c4'),
    picture('arrow', nextIcon, { y: -44, width: 48, color: colours.go }),
    figures('Next', 124, '#dcf3cf'),
    node('lblInfoDesc', { x: -36, y: -182, with: [use(RichText, { fontSize: 31, horizontal: 'center' })] }),
    discButton(
      'btnHelp',
      { width: 72, icon: listIcon, colour: colours.cool, silent: true },
      { x: 196, y: -182 },
    ),
    btnInfoUpgrade,
    node('haveGold', { y: -400 }, [label('lblHold', '', { width: 440, height: 84, size: 30, color: INK })]),
    node('notGold', { y: -408, active: false }, [
      pillButton(
        'btnUpgradeVideo',
        {
          width: 380,
          height: 88,
          colour: colours.go,
          text: words.five.zh,
          size: 36,
          icon: videoIcon,
          silent: true,
        },
        { with: [use(Arrival, { breath: 0.03 })] },
      ),
    ]),
  ]),
  node('infoLock', { active: false }, [
    portrait('infoImgShadow'),
    label('lblLockDesc', '', { y: -60, width: 440, height: 140, size: 38 }),
    pillButton(
      'btnGoto',
      { width: 340, height: 112, text: words.toMap.zh, size: 44, silent: true },
      { y: -250 },
    ),
  ]),
  picture('namePlate', pill(380, 60, colours.cool), { y: 128 }, [
    label('lblName', '', { y: 4, width: 340, height: 46, size: 36, color: colours.white }),
  ]),
];

/**
 * A coin lives 1.05 seconds at the longest. The view puts the node back into its pool after
 * COINS_FLY, 1.1 seconds, so a longer life here needs a longer COINS_FLY there.
 */
const moneyEff = prefab(
  node('coins', {
    with: [
      use(Particles, {
        frame: gold,
        count: 12,
        life: [0.7, 1.05],
        speed: [350, 620],
        spread: 110,
        gravity: { x: 0, y: -1500 },
        size: [44, 60],
        endOpacity: 200,
      }),
    ],
  }),
);

export default listPage(
  'UIAdviser',
  { view: use(UIAdviserView, { moneyEff, paleButton: raise('#c9bfae') }), title: words.team.zh, item },
  told,
);
