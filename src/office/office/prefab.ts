/*
 * Lays out the page of the offices: the cell that the list repeats, and the half that tells about
 * the chosen office. UIOfficeItem and UIOfficeView find the nodes by the names given here, so a
 * name has to change in both places. What depends on the office is left empty or inactive until
 * they fill it.
 */
import site from 'noto:building-construction';
import { label, type NodeData, node, picture, prefab, Sprite, use } from '../../engine';
import { Arrival } from '../../game/after-win';
import { pillButton } from '../../game/widget';
import { barFilling, barGround, colours, greyed, lock, panel, pill, videoIcon } from '../../look';
import { gold } from '../art/items';
import { CELL, chosenFrame, listPage } from '../parts';
import { UIOfficeItem } from './item';
import { UIOfficeView } from './view';
import words from './words';

const INK = '#8a6a45';

/**
 * The panel is 14 smaller than the cell, which leaves 7 on each side where the frame can show.
 * Unlock and Lock share the same place, and UIOfficeItem shows one of them at a time.
 */
const item = prefab(
  node('UIOfficeItem', { ...CELL, with: [use(UIOfficeItem)] }, [
    chosenFrame(CELL.width, CELL.height),
    picture('cell', panel(CELL.width - 14, CELL.height - 14, '#cdeafd', 22)),
    node('Unlock', {}, [node('imgDisplay', { width: 156, height: 156, with: [use(Sprite)] })]),
    node('Lock', {}, [
      picture('imgSite', greyed(site), { width: 116, opacity: 150 }),
      picture('padlock', lock, { x: 50, y: -56, width: 44 }),
      picture('price', panel(140, 44, colours.warm, 22), { y: -66 }, [
        picture('priceGold', gold, { x: -48, width: 40 }),
        label('lblPrice', '', { x: 20, width: 90, height: 36, size: 28, color: colours.white }),
      ]),
    ]),
  ]),
);

/**
 * A text in place of a button, for the states that need an explanation.
 */
const note = (name: string, text: string, y = -190): NodeData =>
  label(name, text, { y, width: 430, height: 110, size: 36, color: INK });

/**
 * What the labels on the build button share. It is spread first, so that each label can add to it
 * or override it.
 */
const onBuild = { y: 4, height: 84, color: colours.white };

/**
 * The five state nodes overlap and start inactive; the view turns on the one that fits. On the
 * build button lblBuild and lockVideoIcon also share a place, so they take turns. The filling of
 * the bar is 12 narrower and 8 lower than its ground, which leaves a rim of 6 at the ends and 4
 * above and below. The buttons are silent because UIOfficeView plays the click itself.
 */
const told = [
  picture('stage', panel(460, 380, '#bfe6fb', 30), { y: 236 }),
  node('infoImgDisplay', { y: 240, width: 330, height: 330, with: [use(Sprite)] }),
  picture('namePlate', pill(440, 66, colours.cool), { y: 46 }, [
    label('lblName', '', { y: 4, width: 400, height: 48, size: 38, color: colours.white }),
  ]),
  picture('level', panel(440, 84, '#ffeecb', 26), { y: -52 }, [
    label('lblUpTo', words.upTo.zh, { x: -66, width: 260, height: 44, size: 32, color: INK }),
    label('lblInfoCurrLevel', '', { x: 130, width: 150, height: 50, size: 40 }),
  ]),
  node('stateLock', { active: false }, [
    pillButton(
      'btnUnlock',
      { width: 440, height: 124, colour: colours.fresh, silent: true },
      { y: -220, with: [use(Arrival, { from: 1, breath: 0.025 })] },
      [
        label('lblBuild', words.build.zh, { ...onBuild, x: -116, width: 170, size: 44 }),
        node('lockVideoIcon', {}, [
          picture('video', videoIcon, { x: -166, y: 4, width: 66 }),
          label('lblFree', words.free.zh, { ...onBuild, x: -64, width: 128, size: 31 }),
          picture('costGround', panel(196, 76, colours.paper, 38), { x: 112, y: 4 }),
        ]),
        picture('costGold', gold, { x: 50, y: 4, width: 54 }),
        label('lblUnlockCost', '', { ...onBuild, x: 142, width: 120, size: 42 }),
      ],
    ),
  ]),
  node('stateBuilding', { active: false }, [
    picture('barGround', barGround(440, 46), { y: -150 }),
    picture('buildProgress', barFilling(428, 38, colours.warm), {
      y: -150,
      sprite: { kind: 'filled', fillRange: 0 },
    }),
    label('lblBuildCost', '', { y: -214, width: 200, height: 56, size: 46, style: { plain: true } }),
    pillButton(
      'btnBuild',
      { width: 400, height: 112, text: words.hurry.zh, size: 42, icon: videoIcon, silent: true },
      { y: -320 },
    ),
  ]),
  node('stateGoto', { active: false }, [
    note('lblGotoDesc', '', -160),
    pillButton(
      'btnGoto',
      { width: 340, height: 112, text: words.toMap.zh, size: 44, silent: true },
      { y: -300 },
    ),
  ]),
  node('stateUsing', { active: false }, [note('lblHere', words.here.zh)]),
  node('stateIsGet', { active: false }, [note('lblBefore', words.before.zh)]),
];

export default listPage('UIOffice', { view: use(UIOfficeView), title: words.offices.zh, item }, told);
