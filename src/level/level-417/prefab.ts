/*
 * Dresses two players for `handGame`, which runs the level. Each player is a body, a stack of
 * faces on top of it and the pieces worn. The worn pieces are passed twice, once among the
 * player's nodes and once in `boyWears` or `girlWears`, and both must be the same objects.
 */
import beaming from 'noto:beaming-face-with-smiling-eyes';
import sad from 'noto:disappointed-face';
import laughing from 'noto:grinning-squinting-face';
import confident from 'noto:smirking-face';
import loving from 'noto:star-struck';
import sulking from 'noto:unamused-face';
import { belt, cape, handGame } from '../../component/hand-game';
import { node, type Picture, picture } from '../../engine';
import { boy, colours, girl, hatPicture, night } from '../../look';
import words from './words';

const SIZE = 1.45;
/**
 * Lays all faces of a player on one spot and shows the first. The others wait inactive as `mood1`
 * and `mood2`, so the order of the arguments decides which face has which number.
 */
const moods = (name: string, y: number, ...faces: Picture[]) =>
  node(
    name,
    { y },
    faces.map((face, index) => picture(`mood${index}`, face, { width: 146 * SIZE, active: index === 0 })),
  );

/** As high as the faces of the cast. */
const FACE = 62 * SIZE;
/**
 * Both stacks hold three faces, and `faces` passes his before hers.
 */
const boyMoods = moods('boy-face', FACE, beaming, sad, loving);
const girlMoods = moods('girl-face', FACE, confident, sulking, laughing);
const helmet = picture('helmet', hatPicture('helmet', colours.fresh), { y: 172, width: 215 });
const robe = picture('cape', cape(colours.go), { y: -58, width: 270 });
const title = picture('belt', belt(colours.red), { y: -106, width: 138 });
const crown = picture('crown', hatPicture('crown'), { y: 206, width: 170 });
const mask = picture('mask', hatPicture('mask', colours.red), { y: 56, width: 222 });

/**
 * Her nodes and `girlWears` follow different orders: the cape comes first in both, but the mask
 * stands before the crown in one and after it in the other. Sort one list and the other doesn't
 * follow.
 */
export default handGame({
  words,
  ground: night({ horizon: -120, sky: '#40407f', ground: '#4a5f7a', moon: false }),
  boy: [boy('player', { shirt: colours.fresh, hair: 'short' }, { scale: SIZE }), boyMoods, helmet],
  boyWears: helmet,
  girl: [
    robe,
    girl(
      'heroine',
      { shirt: colours.cool, skirt: colours.cool, detail: 'heart', detailColour: colours.yellow },
      { scale: SIZE },
    ),
    girlMoods,
    title,
    mask,
    crown,
  ],
  girlWears: [robe, title, crown, mask],
  faces: [boyMoods, girlMoods],
  levelID: -417,
});
