/*
 * Lays out the tug of war and hands its nodes to Level_570. Both outcomes are in the scene from
 * the start, and the level class shows one or the other by switching active flags. The loose
 * tractor is the piece to drag; once it is let go over the right place, it is hidden and its
 * double inside the team appears. The start button then decides between win and defeat, and the
 * closing clip finds the nodes it moves by their names.
 */
import bearFace from 'noto:bear';
import dizzy from 'noto:dizzy';
import spiral from 'noto:face-with-spiral-eyes';
import grinning from 'noto:grinning-face-with-big-eyes';
import straining from 'noto:persevering-face';
import tractor from 'noto:tractor';
import { level } from '../../component/level';
import { button, clip, node, picture } from '../../engine';
import { boy, buttonOf, colours, drawn, line, meadow, person, pill, shape } from '../../look';
import { whistle } from '../../sound';
import { Level_570 } from './level';
import words from './words';

const ROPE = -214;
/**
 * One slanted stroke for every full 26 units, so the twist looks the same at each length: a width
 * of 120 gives 4 strokes, starting at 16, 42, 68 and 94, and 310 gives 11.
 */
const ropePicture = (width: number) =>
  drawn(
    'rope',
    width,
    20,
    line(`M8 12H${width - 8}`, '#a9804c', 14),
    line(`M8 9H${width - 8}`, '#d9b27c', 10),
    ...Array.from({ length: Math.floor(width / 26) }, (_, i) => line(`M${16 + i * 26} 5l8 8`, '#a9804c', 4)),
  );

const bearLooks = {
  face: bearFace,
  shirt: '#855c52',
  trousers: '#855c52',
  skin: '#855c52',
  shoes: '#6d483f',
} as const;
const BEAR = { x: 215, y: -170 };
const s1 = person('bear', { ...bearLooks, arms: 'hold' }, { ...BEAR, scale: 1.6 });
const s2 = node('beaten', { x: 130, y: -300 }, [
  person('fallen', { ...bearLooks, arms: 'up', shadow: false }, { scale: 1.5, angle: 84 }),
  picture('stars', dizzy, { x: -160, y: 90, width: 110 }),
]);
const s3 = node('down', { x: -60, y: -300 }, [
  boy('loser', { face: spiral, arms: 'up', shirt: colours.cool, shadow: false }, { scale: 1.15, angle: -84 }),
  picture('slack', ropePicture(190), { x: 150, y: 40 }),
]);

const BOY = { x: -110, y: -215 };
/**
 * Level_570 takes the first three children by position: the pulling tractor, its chain and the
 * place for help. It hides the first two on load, so a node put in front of them would be hidden
 * or tested by mistake. The long rope and the boy have to stay after them.
 */
const m1 = node('team', {}, [
  picture('pulling', tractor, { x: -285, y: -235, width: 190 }),
  picture('chain', ropePicture(120), { x: -175, y: ROPE }),
  // Behind him, or anywhere on the rope.
  node('behind', { x: -122, y: -230, width: 486, height: 170 }),
  picture('rope', ropePicture(310), { x: 36, y: ROPE }),
  boy('boy', { face: straining, arms: ['hips', 'reach'], shirt: colours.cool }, { ...BOY, scale: 1.15 }),
]);
const m5 = picture('tractor', tractor, { x: -215, y: 80, width: 150 });

const flag = drawn(
  'flag',
  60,
  110,
  line('M10 6V104', colours.wood, 8),
  shape('M12 8H56L44 26L56 44H12Z', colours.red),
);
const start = buttonOf('start', pill(260, 94), { text: words.start.zh }, { y: -505, with: [button()] });

/**
 * The keys are paths of node names, so renaming team, boy, rope, beaten or stars breaks the clip.
 * The rope shrinks to 0.6 of its 310 units, which is 186, while the whole team moves 42 to the
 * left.
 */
const pull = clip('pull', 0.9, {
  team: { x: { 0: 0, 0.5: [-42, 'quadOut'] } },
  'team/boy/face': { frame: { 0: grinning } },
  'team/rope': { scaleX: { 0: 1, 0.3: 0.6 } },
  'beaten/stars': { angle: { 0: -20, 0.45: 20, 0.9: -20 } },
});

export default level({
  words,
  scene: [
    meadow({ horizon: 40, sky: '#fdeccb', grass: '#b7d977', trees: 'round', sun: 'right' }),
    picture('flag', flag, { x: 22, y: -268, width: 56 }),
    s1,
    m1,
    s2,
    s3,
    m5,
    start,
  ],
  mark: { x: 40, y: 150 },
  rules: [Level_570, { s1, s2, s3, m1, m5, boxSound: whistle }],
  clicks: { onStartBtn: start },
  atTheWin: pull,
});
