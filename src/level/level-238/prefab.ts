/*
 * Builds the scene of the rainbow level and hands its parts to Level_238. The rainbow is a brush
 * layer over a faint picture of itself, and the gun is the one item that works on it. While the
 * gun is held, Level_238 switches on the spray; when enough is wiped, it plays 'yes_01' on the
 * lady, then the heart burst and the level's own clip a second later. Clips find their nodes by
 * name, so names here and keys in clips have to agree.
 */
import palette from 'noto:artist-palette';
import crayon from 'noto:crayon';
import pleading from 'noto:pleading-face';
import starry from 'noto:star-struck';
import { hops } from '../../component/cheer';
import { brush, Daub } from '../../component/daub';
import { heartBurst } from '../../component/hearts';
import { level } from '../../component/level';
import { ClipPlayer, clip, Figure, node, picture, use } from '../../engine';
import { circle, colours, drawn, girl, meadow, waterGun } from '../../look';
import { Level_238 } from './level';
import { ARC, hint, PLACE, rainbow, SIZE, SPRAY } from './rainbow';
import words from './words';

/**
 * PLACE and SIZE serve the faint hint as well: its width is 430 * 1.5 = 645, so what is sprayed
 * lands exactly on it.
 */
const sky = brush('sky', rainbow, { ...PLACE, scale: SIZE }, ARC);

// ---- She ---------------------------------------------------------------------------------------------------

const GROUND = -180;
const waits = clip('wait', 2, { '.': { scaleY: { 0: 1, 1: [1.02, 'sineInOut'], 2: [1, 'sineInOut'] } } }, 0);
/**
 * Clip values replace the position of the lady, so the hops need her own GROUND as their base.
 */
const delighted = clip('yes_01', 0.6, { '.': { y: hops(GROUND) }, face: { frame: { 0: starry } } });
const lady = girl(
  'lady',
  {
    face: pleading,
    shirt: colours.purple,
    skirt: colours.purple,
    hair: 'long',
    arms: 'heart',
    build: 'adult',
  },
  { y: GROUND, with: [use(Figure, { clips: [waits, delighted] })] },
);
const love = heartBurst('love', 250, { y: GROUND + 90 });

// ---- The tools ---------------------------------------------------------------------------------------------

const drop = drawn('drop', 20, 20, circle(10, 10, 8, '#7fd0f7'), circle(7, 7, 3, '#ffffff'));
/**
 * The names drop0 to drop4 are the keys under which the clip below moves them.
 */
const drops = [0, 1, 2, 3, 4].map((index) => picture(`drop${index}`, drop));
/**
 * The drops fan out from one point: drop0 ends at (-89, -54), drop2 at (-105, 0) and drop4 at
 * (-89, 54). They keep full opacity for the first half and fade in the second.
 */
const spraying = clip(
  'spraying',
  0.4,
  Object.fromEntries(
    drops.map(({ name }, index) => [
      name,
      {
        x: { 0: 0, 0.4: -105 + Math.abs(index - 2) * 8 },
        y: { 0: 0, 0.4: (index - 2) * 27 },
        opacity: { 0: 255, 0.2: 255, 0.4: 0 },
        scale: { 0: 0.5, 0.4: 1.3 },
      } as const,
    ]),
  ),
  0,
);
/** In the pistol's own space: it points to the left. */
const spray = node(
  'spray',
  { x: -98, y: 38, active: false, with: [use(Figure, { clips: [spraying] })] },
  drops,
);
/**
 * The spray is a child of the gun, so it follows and turns with it.
 */
const gun = picture('gun', waterGun(colours.cool), { x: 0, y: -480, width: 190, angle: -75 }, [spray]);

/** They are for paper. */
const paints = node('paints', {}, [
  picture('0', palette, { x: -240, y: -470, width: 150 }),
  picture('1', crayon, { x: 240, y: -470, width: 140 }),
]);

const tada = clip('tada', 0.8, {
  lady: { angle: { 0: 0, 0.2: 6, 0.5: [-6, 'sineInOut'], 0.8: [0, 'sineInOut'] } },
});

export default level({
  words,
  scene: [
    meadow({ horizon: -60, sun: 'right', trees: 'none', grass: '#9ad16a' }),
    picture('hint', hint, { ...PLACE, width: hint.width * SIZE }),
    sky,
    lady,
    love,
    paints,
    gun,
  ],
  mark: { x: 200, y: -250 },
  rules: [
    Level_238,
    {
      daubs: [sky.get(Daub)],
      daubOffset: [SPRAY],
      items: [gun],
      roleDragon: lady.get(Figure),
      loveDragon: love.get(Figure),
      spray,
      looseNode: paints,
    },
  ],
  with: [use(ClipPlayer, { clips: [tada] })],
});
