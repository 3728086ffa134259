/*
 * Builds the bedroom with the sleeping owner on the right and the phone on the left, and hands the
 * Level_142 rule the nodes it moves, shows or repaints. Keys, digits and opened screen are
 * children of the handset, so they go along when it is carried. Two clips run beside the rule: one
 * dims the face sign, the other lets the owner breathe.
 */
import { level } from '../../component/level';
import { codeSlots, numberPad } from '../../component/number-pad';
import { clip, Figure, Label, label, node, picture, use } from '../../engine';
import { asleep, bedroom, hairPicture, PHONE_SCREEN, phone, wallShelf, wrongMark } from '../../look';
import { unlock } from '../../sound';
import { Level_142 } from './level';
import {
  bedHead,
  blanket,
  digitalClock,
  dreaming,
  faceSign,
  opened,
  scan,
  sleeve,
  slippers,
  snore,
  thumb,
} from './pictures';
import words from './words';

const [GLASS, KEY, LIGHT] = ['#3a3f7d', '#6670bd', '#ffffff'];

// ---- The phone and the arm that holds it ---------------------------------------------------------------

const keys = numberPad('keys', { y: -82 }, { size: 84, gap: 10, colour: KEY, ink: LIGHT });
/**
 * The rule goes through four places in both, so this number has to agree with its CODE_LENGTH.
 */
const { digits, markers } = codeSlots(4, { y: 112 }, { size: 56, gap: 10, colour: '#2c3066', ink: LIGHT });
/**
 * Not seen by the player: it keeps the entry as text, and the rule adds each new digit to it.
 */
const count = label('count', '', { active: false, style: { plain: true } });
const greeting = label('greeting', words.greeting.zh, { y: 172, width: 264, height: 100, size: 40 });
/**
 * At scale 0 it can't be seen; the rule lets it grow to 1. It comes after the keys so that it
 * covers them.
 */
const photo = picture('photo', opened, { y: PHONE_SCREEN.y, scale: 0 }, [greeting]);
/** It reaches beyond the edge wherever the phone is. */
const arm = picture('arm', sleeve, { x: -120, y: -236, width: 300, height: 76, anchorX: 1 });
const wrong = picture('wrong', wrongMark, { y: -60, width: 170, active: false });

/**
 * It ends at the opacity with which it began, so a new round starts without a jump.
 */
const looks = clip(
  'looks',
  2,
  { sign: { opacity: { 0: 255, 1: [110, 'sineInOut'], 2: [255, 'sineInOut'] } } },
  0,
);
/**
 * From x -130 it has to go about 94 to the right to face the owner. The arm is a child, held at
 * its right end, and the rule widens it by the way gone: 50 to the right makes it 350 wide, and
 * its left end stays where it was. The thumb comes after the phone, to lie in front of it.
 */
const handset = node(
  'handset',
  { x: -130, y: -52, width: 320, height: 600, with: [use(Figure, { clips: [looks] })] },
  [
    arm,
    picture('phone', phone(GLASS)),
    picture('sign', faceSign, { y: 200 }),
    digits,
    markers,
    count,
    keys,
    photo,
    picture('thumb', thumb, { x: -132, y: -246 }),
    wrong,
  ],
);

// ---- Its owner -----------------------------------------------------------------------------------------

const OWNER = { x: 246, y: -60 };
/**
 * Kept apart from the hair, so that the rule can change the face alone.
 */
const face = picture('face', asleep, { width: 204 });
/**
 * Head and blanket end as they began. The snore jumps back from 176 to 96, but its opacity is 0 at
 * both ends, so nobody sees it. The blanket stretches from its lower edge, and only its top rises.
 */
const breathes = clip(
  'breathes',
  3,
  {
    head: { y: { 0: 0, 1.5: [5, 'sineInOut'], 3: [0, 'sineInOut'] } },
    blanket: { scaleY: { 0: 1, 1.5: [1.025, 'sineInOut'], 3: [1, 'sineInOut'] } },
    snore: {
      x: { 0: 50, 3: 84 },
      y: { 0: 96, 3: 176 },
      scale: { 0: 0.5, 3: 1.1 },
      opacity: { 0: 0, 0.6: 255, 2.2: 255, 3: 0 },
    },
  },
  0,
);
const owner = node('owner', { ...OWNER, with: [use(Figure, { clips: [breathes] })] }, [
  picture('bed', bedHead, { y: -48 }),
  node('head', { width: 204, height: 204 }, [
    face,
    picture('hair', hairPicture('side', '#3d2a22'), { y: -3, scale: 1.4 }),
  ]),
  picture('blanket', blanket, { y: -592, anchorY: 0 }),
  picture('snore', snore),
]);
/**
 * It lies exactly over the owner and is invisible until the rule flashes it.
 */
const light = picture('light', scan, { ...OWNER, opacity: 0 });

/**
 * The light comes after the owner and before the handset, so it shines on him but behind the
 * phone. `clicks` lists the keys by name, and that name reaches onBtn as the digit.
 */
export default level({
  words,
  scene: [
    bedroom({ night: true, window: false, horizon: -150 }),
    picture('shelf', wallShelf(260), { x: 235, y: 212 }),
    picture('clock', digitalClock, { x: 235, y: 285 }, [
      label('time', '11:45', { y: 8, size: 58, color: '#ff9d8a', style: { plain: true } }),
    ]),
    owner,
    picture('slippers', slippers, { x: -130, y: -530 }),
    light,
    handset,
  ],
  rules: [
    Level_142,
    {
      openSound: unlock,
      handsetNode: handset,
      handNode: arm,
      lightNode: light,
      photoNode: photo,
      countLabel: count.get(Label),
      answerNode: digits,
      nunNode: markers,
      errorNode: wrong,
      face,
      smile: dreaming,
    },
  ],
  mark: { x: 10, y: -262 },
  clicks: { onBtn: Object.fromEntries(keys.children.map((key) => [key.name, key])) },
});
