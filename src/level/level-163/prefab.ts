/*
 * Sets up a meadow with three mounds, a hot dog that rises from them and three onlookers, one of
 * whom is the mole. The hot dog sits in a masked window between the backs and the fronts of the
 * mounds, and Level_163 moves that window from hole to hole. The eyes are built apart from the
 * faces because the rules need them too, to turn the pupils.
 */
import bear from 'noto:bear';
import hotDog from 'noto:hot-dog';
import rabbit from 'noto:rabbit-face';
import { level } from '../../component/level';
import {
  eyesAt,
  faceOf,
  mole,
  moleCrying,
  mound,
  moundFront,
  onlooker,
  sitting,
} from '../../component/whack-a-mole';
import { mask, node, picture, Sprite } from '../../engine';
import { bush, meadow } from '../../look';
import { hit } from '../../sound';
import { Level_163 } from './level';
import words from './words';

const rabbitEyes = eyesAt(-19, 19, -14);
const bearEyes = eyesAt(-26, 26, 5);
const moleEyes = eyesAt(-24, 24, 30);
/**
 * Kept by itself, since a hit swaps the frame of its Sprite for the crying face.
 */
const moleFace = faceOf(mole, moleEyes);
const susliks = onlooker('mole', 245, 15, sitting('#6d5763', '#e3b9a8'), moleFace);
const animals = [
  onlooker('rabbit', -235, 50, sitting('#b0bec5', '#ffffff'), faceOf(rabbit, rabbitEyes)),
  onlooker('bear', -20, 85, sitting('#855c52', '#c49a78'), faceOf(bear, bearEyes)),
];

/** The mole would rather not be seen. */
const hedge = picture('hedge', bush(), { x: 262, y: -48, width: 200 });

// The hot dog comes out between the two halves of a mound; a mound hangs below its node's place.
const places = [-235, 0, 235].map((x) => ({ x, y: x === 0 ? -210 : -110, anchorY: 1.8 }));
/**
 * The rules choose among the indices 0 to 2 and put the window 117 below the chosen cave: for the
 * middle one at y -210 - 117 = -327.
 */
const caves = places.map((place, index) => picture(`cave${index}`, mound, place));
const fronts = places.map((place, index) => picture(`front${index}`, moundFront, place));
const decoy = picture('hotDog', hotDog, { width: 150 });
/**
 * The window reaches from 45 below its node to 255 above it. At its lowest, y -126, the middle of
 * the hot dog lies 81 under that edge, which is more than half its width of 150.
 */
const hotDogMask = node('hotDogMask', { width: 230, height: 300, anchorY: 0.15, with: [mask()] }, [decoy]);

/**
 * The order of the eyes matters: a hit on the mole hides those from index 4 on, so the mole's must
 * come last.
 */
export default level({
  words,
  scene: [meadow(), ...animals, susliks, hedge, ...caves, hotDogMask, ...fronts],
  rules: [
    Level_163,
    {
      caves,
      hotDog: decoy,
      hotDogMask,
      susliks,
      susliksFace: moleFace.get(Sprite),
      susliksCryFace: moleCrying,
      eyes: [...rabbitEyes, ...bearEyes, ...moleEyes],
      animals,
      hitSound: hit,
    },
  ],
});
