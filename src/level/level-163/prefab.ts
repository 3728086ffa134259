import bear from 'noto:bear';
import hotDog from 'noto:hot-dog';
import rabbit from 'noto:rabbit-face';
import { level } from '../../component/level';
import { mask, node, type Picture, picture, Sprite } from '../../engine';
import { bush, circle, drawn, meadow } from '../../look';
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

const onlooker = (name: string, face: Picture, x: number, y: number, eyes: ReturnType<typeof eyesAt>) =>
  picture(name, face, { x, y, width: 150 }, eyes);

const rabbitEyes = eyesAt(-19, 19, -14);
const bearEyes = eyesAt(-26, 26, 5);
const moleEyes = eyesAt(-24, 24, 30);
const susliks = onlooker('mole', mole, 245, 60, moleEyes);
const animals = [
  onlooker('rabbit', rabbit, -235, 95, rabbitEyes),
  onlooker('bear', bear, -20, 130, bearEyes),
];

const bushes = [
  picture('bush', bush(), { x: -235, y: 15, width: 210 }),
  picture('bush', bush(), { x: -15, y: 45, width: 230 }),
  picture('bush', bush(), { x: 240, y: -30, width: 220 }),
];

// The hot dog comes out between the two halves of a mound; a mound hangs below its node's place.
const places = [-235, 0, 235].map((x) => ({ x, y: x === 0 ? -210 : -110, anchorY: 1.8 }));
const caves = places.map((place, index) => picture(`cave${index}`, mound, place));
const fronts = places.map((place, index) => picture(`front${index}`, moundFront, place));
const decoy = picture('hotDog', hotDog, { width: 150 });
const hotDogMask = node('hotDogMask', { width: 230, height: 300, anchorY: 0.15, with: [mask()] }, [decoy]);

export default level({
  words,
  scene: [meadow(), ...animals, susliks, ...bushes, ...caves, hotDogMask, ...fronts],
  rules: [
    Level_163,
    {
      caves,
      hotDog: decoy,
      hotDogMask,
      susliks,
      susliksFace: susliks.get(Sprite),
      susliksCryFace: moleCrying,
      eyes: [...rabbitEyes, ...bearEyes, ...moleEyes],
      animals,
      hitSound: hit,
    },
  ],
});
