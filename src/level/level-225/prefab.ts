/*
 * Sets up three suspects, two tappable disguises and three answer buttons, and wires them to
 * Level_225 and DetectiveLevel. Taps on a disguise go to onClickBody with the suspect's number and
 * step through a list of faces; the answer buttons then take the accusation. Suspects, faces and
 * buttons are all matched by position in their lists, so their order must stay the same: left,
 * middle, right.
 */
import alien from 'noto:alien';
import disguised from 'noto:disguised-face';
import dogPicture from 'noto:dog';
import masked from 'noto:face-with-medical-mask';
import squinting from 'noto:face-with-stuck-out-tongue';
import grinning from 'noto:grinning-face-with-big-eyes';
import nerd from 'noto:nerd-face';
import sunglasses from 'noto:smiling-face-with-sunglasses';
import zany from 'noto:zany-face';
import { DetectiveLevel, evidenceTip, typed } from '../../component/detective';
import { level } from '../../component/level';
import { button, label, node, picture, Sprite, use } from '../../engine';
import { boss, card, colours, drawn, line, man, partOf, placed, shadow, street } from '../../look';
import { magic } from '../../sound';
import { Level_225 } from './level';
import words from './words';

const FLOOR = -150;
const first = man('first', { face: nerd, arms: 'hips' }, { x: -235, y: FLOOR });
/**
 * The dog is a single picture, so its own Sprite serves as its face among the exhibits, where the
 * two men need partOf.
 */
const dog = picture('dog', drawn('dog', 190, 200, shadow(95, 188, 66), placed(dogPicture, 95, 100, 184)), {
  x: 0,
  y: FLOOR - 46,
});
const third = boss('third', { face: disguised }, { x: 235, y: FLOOR });

/** Over a head: taps take the disguise off before they accuse anybody. */
const disguise = (name: string, x: number) =>
  node(name, { x, y: FLOOR + 100, width: 190, height: 190, with: [button()] });
/**
 * These share the x of the men beneath them. The dog has none, so its number 1 never reaches
 * onClickBody.
 */
const [bodyA, bodyC] = [disguise('headA', -235), disguise('headC', 235)];

const normal = card(170, 100, colours.white, 30);
const pressed = card(170, 100, colours.yellow, 30);
/**
 * The index puts each letter under its suspect: (0 - 1) * 235 = -235 for A, 0 for B, 235 for C.
 */
const answers = ['A', 'B', 'C'].map((letter, index) =>
  picture(letter, normal, { x: (index - 1) * 235, y: -430 }, [
    label('letter', letter, { y: 4, size: 52, color: colours.ink, style: { plain: true } }),
  ]),
);
const ring = drawn(
  'ring',
  230,
  160,
  line('M180 30Q100 0 40 34Q0 70 26 116Q70 158 150 142Q224 120 210 66Q200 36 150 24', colours.red, 10),
);
/**
 * Lies round answer C. It is the only entry in the list of circles, which is why the rules ask for
 * circle 0 although the alien is suspect 2.
 */
const circle = picture('circle', ring, { x: 235, y: -430, active: false });

/**
 * Each list of role frames needs three pictures, one for each tap: the rules show frames[taps - 1]
 * and switch the disguise off at the third. On suspect 2 that last picture is the alien, and only
 * there does it count as evidence.
 */
export default level({
  words,
  scene: [
    street({ road: false, storeys: 1 }),
    first,
    dog,
    third,
    bodyA,
    bodyC,
    typed('saysA', words.saysA.zh, { x: -205, y: 165 }, { width: 300, height: 112, size: 32 }),
    typed('saysB', words.saysB.zh, { x: -2, y: -70 }, { width: 170, height: 96, size: 32, delayTime: 1.6 }),
    typed(
      'saysC',
      words.saysC.zh,
      { x: 185, y: 165 },
      { width: 330, height: 112, size: 32, tail: 'right', delayTime: 2.4 },
    ),
    ...answers,
    circle,
    evidenceTip,
  ],
  mark: { x: 0, y: -580 },
  clicks: { onClickBody: { 0: bodyA, 2: bodyC } },
  rules: [
    Level_225,
    {
      exhibits: [partOf(first), dog.get(Sprite), partOf(third)],
      suspects: [first, dog, third],
      roleFrames1: [grinning, squinting, zany],
      roleFrames2: [sunglasses, masked, alien],
      findSound: magic,
    },
  ],
  with: [
    use(DetectiveLevel, {
      tips: evidenceTip,
      buttons: answers.map((answer) => answer.get(Sprite)),
      buttonFrames: [normal, pressed],
      circle: [circle],
    }),
  ],
});
