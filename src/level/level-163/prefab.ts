import bear from 'noto:bear';
import hotDog from 'noto:hot-dog';
import rabbit from 'noto:rabbit-face';
import { level } from '../../component/level';
import { mask, type NodeData, node, type Picture, picture, Sprite } from '../../engine';
import { bush, circle, drawn, meadow, oval, shadow } from '../../look';
import { hit } from '../../sound';
import { Level_163 } from './level';
import mole from './mole.svg';
import moleCrying from './mole-crying.svg';
import mound from './mound.svg';
import moundFront from './mound-front.svg';
import words from './words';

const white = drawn('eye', 34, 34, circle(17, 17, 17, '#ffffff'));
const black = drawn('pupil', 16, 16, circle(8, 8, 8, '#2d2430'), circle(10.5, 5.5, 2.5, '#ffffff'));

/** Two eyes with pupils that can look about, at the same height on a face. */
const eyesAt = (left: number, right: number, y: number) =>
  [left, right].map((x) => picture('eye', white, { x, y }, [picture('eyes_ball', black)]));

/** What sits in the grass below a face. */
const sitting = (fur: string, belly: string) =>
  drawn(
    'body',
    160,
    150,
    shadow(80, 138, 66),
    oval(80, 78, 54, 62, fur),
    oval(80, 86, 34, 44, belly),
    oval(45, 128, 27, 15, fur),
    oval(115, 128, 27, 15, fur),
  );

const faceOf = (frame: Picture, eyes: readonly NodeData[]) =>
  picture('face', frame, { y: 45, width: 150 }, eyes);
const onlooker = (name: string, x: number, y: number, body: Picture, face: NodeData) =>
  node(name, { x, y, width: 150, height: 230 }, [picture('body', body, { y: -45 }), face]);

const rabbitEyes = eyesAt(-19, 19, -14);
const bearEyes = eyesAt(-26, 26, 5);
const moleEyes = eyesAt(-24, 24, 30);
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
const caves = places.map((place, index) => picture(`cave${index}`, mound, place));
const fronts = places.map((place, index) => picture(`front${index}`, moundFront, place));
const decoy = picture('hotDog', hotDog, { width: 150 });
const hotDogMask = node('hotDogMask', { width: 230, height: 300, anchorY: 0.15, with: [mask()] }, [decoy]);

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
