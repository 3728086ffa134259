/*
 * Builds the beach scene and hands its nodes to Level_696. The surfer exists twice, waiting in one
 * group and riding in the other, and the level swaps the groups once enough of the castle is
 * rubbed away. The castle stays outside both, because it is rubbed and hidden by itself.
 */
import crab from 'noto:crab';
import sad from 'noto:crying-face';
import cool from 'noto:smiling-face-with-sunglasses';
import wave from 'noto:water-wave';
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { clip, node, picture, playing } from '../../engine';
import { beach, colours, man } from '../../look';
import { board, CASTLE, castle } from './castle';
import { Level_696 } from './level';
import words from './words';

/**
 * Spread into both figures, so that he is dressed alike before and after the swap. Skin-coloured
 * shoes leave him barefoot.
 */
const trunks = {
  shirt: colours.orange,
  trousers: colours.cool,
  shoes: colours.skin,
  sleeves: 'short',
} as const;

/**
 * The name counts: answer.ts rubs this as 'castle-layer'. It shares the board's x of 35, so the
 * board shows at both ends.
 */
const fort = erasable('castle', castle, { x: 35, y: -290 }, CASTLE);
const badFace = node('badFace', {}, [
  man('waiting', { ...trunks, face: sad, arms: 'hang' }, { x: -255, y: -170, scale: 1.2 }),
  picture('board', board, { x: 35, y: -440 }),
]);

/**
 * Moves the whole group, so wave, board and surfer rise together. It ends where it begins, at y 0
 * and angle -3, and can repeat without a jump.
 */
const ride = clip(
  'ride',
  1.2,
  {
    '.': {
      y: { 0: 0, 0.6: [26, 'sineInOut'], 1.2: [0, 'sineInOut'] },
      angle: { 0: -3, 0.6: [4, 'sineInOut'], 1.2: [-3, 'sineInOut'] },
    },
  },
  0,
);
const goodFace = node('goodFace', { active: false, with: [playing(ride)] }, [
  picture('wave', wave, { x: 120, y: 0, width: 420 }),
  picture('ridden', board, { x: -60, y: -118, width: 460 }),
  man('surfer', { ...trunks, face: cool, arms: 'out' }, { x: -60, y: 68, scale: 1.15 }),
]);

/**
 * The castle follows badFace, so that it lies over the board. The crab belongs to neither group
 * and is still there for the winning line about him.
 */
export default level({
  words,
  scene: [
    beach({ horizon: 70, sky: '#ffe2b0', palm: false }),
    badFace,
    fort,
    goodFace,
    picture('crab', crab, { x: 270, y: -540, width: 120 }),
  ],
  rules: [Level_696, { surfboard: fort.get(Tessivo3_Daub), badFace, goodFace }],
  mark: { x: -120, y: -420 },
});
