/*
 * Sets up the scene of the level and connects it to the rules in `Level_190`. The table `horde`
 * feeds both the monsters in the scene and their tracks in the winning clip `blast`. The two are
 * tied together by names made from the row's index, so a renamed node would lose its track. The
 * rules receive the nodes, the label and the sounds they work with, and the fire button leads to
 * `onBtnShootClick`.
 */
import bombPicture from 'noto:bomb';
import flash from 'noto:collision';
import { breath } from '../../component/breath';
import { level } from '../../component/level';
import { button, clip, Label, label, picture } from '../../engine';
import { buttonOf, colours, night, panel, pill } from '../../look';
import { boom, shot } from '../../sound';
import { Level_190 } from './level';
import { barrel, type Monster, monster, sight, wheels } from './pictures';
import words from './words';

/**
 * Shared by the bomb and the flash, so that the explosion is centred on the bomb. `blast` also
 * uses it to tell which way a monster is thrown.
 */
const BOMB = { x: 118, y: -66 };

/**
 * The order counts: the scene lists the first three rows before the bomb and the other two after
 * it.
 */
const horde: readonly (Monster & { x: number; y: number; width: number })[] = [
  { body: 'tall', top: 'antennae', colour: '#4fb8a8', eyes: 3, x: -238, y: 96, width: 200 },
  { body: 'blob', top: 'spikes', colour: '#f0799f', eyes: 1, x: 236, y: 84, width: 196 },
  { body: 'blob', top: 'horns', colour: '#9b7ede', eyes: 2, x: 0, y: 112, width: 262 },
  { body: 'round', top: 'ears', colour: '#ff9d5c', eyes: 2, x: -142, y: -78, width: 184 },
  { body: 'round', top: 'horns', colour: '#8fcf5a', eyes: 1, x: 232, y: -92, width: 176 },
];
/**
 * The first number given to `breath` runs from 1.1 to 2.02, which keeps the monsters from moving
 * in step.
 */
const monsters = horde.map(({ x, y, width, ...looks }, index) =>
  picture(`monster${index}`, monster(looks), { x, y, width, with: [breath(1.1 + index * 0.23, 0.05)] }),
);
const bomb = picture('bomb', bombPicture, { ...BOMB, width: 112 });
const frontSight = picture('sight', sight, { x: 0, y: -238, width: 132 });
/**
 * An anchor a quarter of the way up puts the turning point in the barrel's lower part.
 */
const gun = picture('barrel', barrel, { x: -220, y: -452, width: 118, anchorY: 0.25 });

const count = label('count', '1', { x: 86, size: 58, color: colours.go, style: { plain: true } });
const bullets = picture('bullets', panel(300, 88), { x: 150, y: -388 }, [
  label('caption', words.bullets.zh, { x: -44, width: 170, height: 60, size: 42 }),
  count,
]);
const fire = buttonOf(
  'fire',
  pill(300, 108, colours.go),
  { text: words.fire.zh, size: 48 },
  { x: 150, y: -508, with: [button({ pressScale: 0.94 })] },
);

/** They all fly up, and come down in another colour. */
const blast = clip('blast', 1.1, {
  bomb: { active: { 0: false } },
  sight: { opacity: { 0: 0 } },
  flash: {
    scale: { 0: 0.2, 0.16: [4.6, 'quadOut'], 0.4: 5 },
    opacity: { 0: 255, 0.2: 255, 0.45: 0 },
    angle: { 0: 0, 0.4: 16 },
  },
  ...Object.fromEntries(
    horde.map(({ x, y, ...looks }, index) => {
      // 24 to the side facing away from the bomb: the monster at x 236 gets 24 and ends at 250.4,
      // the one at x 0 gets -24 and ends at -14.4.
      const away = Math.sign(x - BOMB.x) * 24;
      // Nothing moves before 0.16 s. At that moment the flash has grown to 4.6 and the sooty
      // picture takes over behind it. Then follow a rise of 90, the fall, and a small bounce that
      // ends at 0.95 s, within the clip's 1.1 s.
      return [
        `monster${index}`,
        {
          frame: { 0: monster(looks), 0.16: monster(looks, true) },
          y: { 0: y, 0.16: y, 0.45: [y + 90, 'quadOut'], 0.75: [y, 'quadIn'], 0.85: y + 14, 0.95: y },
          x: { 0: x, 0.16: x, 0.75: x + away * 0.6 },
          angle: { 0: 0, 0.16: 0, 0.45: -away, 0.75: 0 },
        },
      ] as const;
    }),
  ),
});

/**
 * The flash waits in the scene with opacity 0 until `blast` shows it.
 */
export default level({
  words,
  scene: [
    night({ horizon: 70, ground: '#3b6a78', moon: false }),
    ...monsters.slice(0, 3),
    bomb,
    ...monsters.slice(3),
    picture('flash', flash, { ...BOMB, width: 160, opacity: 0 }),
    gun,
    picture('wheels', wheels, { x: -220, y: -500, width: 240 }),
    bullets,
    fire,
    frontSight,
  ],
  mark: { x: 0, y: -240 },
  rules: [
    Level_190,
    {
      frontSight,
      booms: [bomb],
      lblZiDanNum: count.get(Label),
      monsters,
      shootSound: shot,
      boomSound: boom,
      gun,
    },
  ],
  clicks: { onBtnShootClick: fire },
  atTheWin: blast,
});
