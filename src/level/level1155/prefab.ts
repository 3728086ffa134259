/*
 * Builds a classroom with a smeared boy, two girls behind books and a teacher, and passes the
 * parts to Level1155. Each girl exists twice at the same spot, once reading and once seen, and
 * only the reading one starts active. Lifting a book makes the rules swap the two, so the pairs
 * must match in place, size and shirt.
 */
import chocolate from 'noto:chocolate-bar';
import savoring from 'noto:face-savoring-food';
import strict from 'noto:face-with-raised-eyebrow';
import reading from 'noto:nerd-face';
import innocent from 'noto:smiling-face-with-smiling-eyes';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { type NodeData, node, picture, use } from '../../engine';
import { box, boy, classroom, colours, drawn, girl, line, oval, says, shade, teacher } from '../../look';
import { Level1155 } from './level';
import words from './words';

const [FLOOR, SCALE] = [-130, 1.05];
/** From here he hops across, to stand beside her. */
const HIM = -285;
/** What chocolate leaves round a mouth. */
const smears = drawn(
  'smears',
  90,
  50,
  oval(20, 22, 12, 9, '#6b3f22') +
    oval(70, 18, 10, 8, '#6b3f22') +
    oval(48, 40, 14, 7, '#6b3f22') +
    oval(34, 8, 6, 5, '#6b3f22'),
);
/**
 * Makes a new node on each call, since both the boy and the guilty girl wear one; the zIndex keeps
 * it above the face.
 */
const smeared = (x: number, y: number): NodeData => picture('smears', smears, { x, y, width: 92, zIndex: 1 });

const master = teacher('teacher', { face: strict, arms: 'hips' }, { x: 85, y: -44, scale: 0.95 });
const guilty = boy('boy', { face: innocent, arms: 'back' }, { x: HIM, y: FLOOR, scale: SCALE }, [
  smeared(0, 48),
]);

/**
 * The flag isShown marks the girl as she looks without her book, and that one starts hidden. The
 * savoring face and the smears need both flags: oneSeen gets them, while twoSeen still reads with
 * a clean mouth.
 */
const pupil = (name: string, x: number, isShown: boolean, isSmeared: boolean, colour: string) =>
  girl(
    name,
    {
      face: isShown ? (isSmeared ? savoring : reading) : reading,
      arms: 'hold',
      shirt: colour,
      skirt: colour,
    },
    { x, y: FLOOR, scale: SCALE, active: !isShown },
    isSmeared && isShown ? [smeared(0, 48)] : [],
  );
const [one, two] = [235, -90];
const girl1 = pupil('one', one, false, false, colours.pink);
const girlFace1 = pupil('oneSeen', one, true, true, colours.pink);
const girl2 = pupil('two', two, false, false, colours.cool);
/**
 * Looks the same as her twin, but the rules listen for touches on this one and count them as
 * wrong.
 */
const girlFace2 = pupil('twoSeen', two, true, false, colours.cool);

/** Whoever touches a girl who reads touches her book, too. */
const book = (name: string, x: number, colour: string) =>
  node(name, { x, y: FLOOR, width: 190, height: 300 }, [
    picture(
      'cover',
      drawn(
        'book',
        180,
        140,
        box(0, 8, 180, 132, '#fff8e8', 6),
        box(0, 0, 86, 132, colour, 8) + box(94, 0, 86, 132, colour, 8) + box(82, 0, 16, 132, shade(colour)),
        line('M112 40H162M112 62H150', '#ffffff', 7),
      ),
      { y: 74 },
    ),
  ]);
/**
 * The rules win on skirt1 and merely uncover on skirt2, so this book has to stand before the
 * smeared girl.
 */
const skirt1 = book('book1', one, colours.purple);
const skirt2 = book('book2', two, colours.green);
const ring = drawn(
  'ring',
  190,
  190,
  line('M150 24Q90 0 36 36Q0 90 30 146Q90 194 152 160Q196 110 172 52Q160 30 120 18', colours.red, 10),
);
/**
 * Sits 70 above the floor line, with a zIndex that lifts it over the books.
 */
const circle = (name: string, x: number) =>
  picture(name, ring, { x, y: FLOOR + 70, active: false, zIndex: 4 });
const challenge = says(
  'challenge',
  words.challenge.zh,
  { x: 85, y: 150, active: false },
  { width: 320, height: 104, tail: 'middle' },
);
/**
 * The first ring stays where he began; the rules hide both before he hops away.
 */
const [redCirle1, redCirle2] = [circle('ring1', HIM), circle('ring2', one)];

/**
 * The books follow the girls in the scene so that they cover the faces.
 */
export default level({
  words,
  scene: [
    classroom({ wall: '#f6e3d0' }),
    master,
    picture('wrapper', chocolate, { x: -20, y: -420, width: 130, angle: 14, with: [use(StaysPut)] }),
    guilty,
    girl1,
    girlFace1,
    girl2,
    girlFace2,
    skirt1,
    skirt2,
    redCirle1,
    redCirle2,
    challenge,
  ],
  rules: [
    Level1155,
    {
      teacher: master,
      boy: guilty,
      girl1,
      girl2,
      girlFace1,
      girlFace2,
      skirt1,
      skirt2,
      redCirle1,
      redCirle2,
      challenge,
    },
  ],
});
