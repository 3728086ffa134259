/*
 * Sets up the yard with two stalls, one taken by a cow and one for the sheep, and gives the rules
 * the gates and the places to walk to. The shut gate comes after the sheep in the scene and the
 * open one before it, so the sheep ends up behind the gate once it closes.
 */
import cow from 'noto:cow-face';
import sleep from 'noto:zzz';
import { level } from '../../component/level';
import { sheep } from '../../component/sheep';
import { clip, Figure, label, node, type Point, picture } from '../../engine';
import { silhouette } from '../../look';
import { farmyard, gate, openGate, STALLS } from './barn';
import { Level_453 } from './level';
import words from './words';

const gateWith = (name: string, place: Point, text: string) =>
  picture(name, gate, place, [label('number', text, { y: 4, width: 108, height: 48, size: 36 })]);
/**
 * Its middle is at -190 + 54 = -136, so with a height of 116 it reaches from -194 to -78 and hides
 * the legs of the sheep inside.
 */
const shut = gateWith('door2', { x: STALLS.right, y: STALLS.floor + 54 }, words.secondDoor.zh);
/**
 * Inactive until the rules swap it with the shut gate. It stands 150 to the side, clear of the way
 * in.
 */
const open = picture('open', openGate, { x: STALLS.right + 150, y: STALLS.floor + 16, active: false });
/**
 * The cow comes first so that the gate covers it. That gate is at -80 - 56 = -136, level with the
 * other one.
 */
const occupied = node('occupied', { x: STALLS.left, y: STALLS.floor + 110, width: 270, height: 230 }, [
  picture('cow', cow, { y: 40, width: 160 }),
  gateWith('door1', { x: 0, y: -56 }, words.firstDoor.zh),
]);

/**
 * The order is the round the sheep walks. It starts on the first place, so the first tap leads to
 * the second, and the fourth tap brings it back.
 */
const yard = [
  { x: -180, y: -372 },
  { x: 176, y: -352 },
  { x: 150, y: -492 },
  { x: -170, y: -500 },
].map((place, index) => node(`yard${index}`, place));
/**
 * First before the gate, then behind it: the rules take them by position.
 */
const stall = [
  { x: STALLS.right, y: -330 },
  { x: STALLS.right, y: -46 },
].map((place, index) => node(`stall${index}`, place));

// The rules want it to look to the left.
const flock = sheep('wool', { scaleX: -1 });
/**
 * Starts on the first yard place, as the rules' index 0 assumes. The mirroring sits on the inner
 * node, so the rules can turn this outer one by the sign of its scaleX.
 */
const sheepNode = node('sheep', { ...yard[0].values, width: 260, height: 190, scale: 0.86 }, [flock]);

/**
 * The sign appears at 0.3, when its scale is still 0, so it grows out of nothing while it rises.
 */
const night = clip('night', 1, {
  sleep: {
    active: { 0.3: true },
    y: { 0.3: -10, 1: [20, 'quadOut'] },
    scale: { 0.3: 0, 0.8: [1, 'backOut'] },
  },
});

export default level({
  words,
  scene: [
    farmyard(),
    occupied,
    open,
    ...yard,
    ...stall,
    sheepNode,
    shut,
    picture('sleep', silhouette(sleep, '#fff0dc'), {
      x: STALLS.right + 66,
      y: -10,
      width: 64,
      active: false,
    }),
  ],
  mark: { x: 0, y: -420 },
  rules: [
    Level_453,
    { sheepNode, sheepSpine: flock.get(Figure), doors: [shut, open], pointNodes: yard, endposNode: stall },
  ],
  atTheWin: night,
});
