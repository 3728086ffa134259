/*
 * Sets up the demon's lair and hands its nodes, sounds and the wizard's Figure to Level_183. The
 * demon exists in three forms at nearly the same spot, of which only the angry one is visible at
 * first; the rules switch between them by hiding and showing. The wizard only reacts, through
 * clips that change his face and make him hop.
 */
import amazed from 'noto:astonished-face';
import extinguisherPicture from 'noto:fire-extinguisher';
import determined from 'noto:smirking-face';
import thrilled from 'noto:star-struck';
import worried from 'noto:worried-face';
import { level } from '../../component/level';
import { button, clip, Figure, label, node, type Picture, picture, use } from '../../engine';
import { colours, night, says, wizard } from '../../look';
import { boom, burp, magic } from '../../sound';
import { book, flames, lump, rock } from './demon';
import { Level_183 } from './level';
import { charging, flying, raging, water, wind } from './spells';
import words from './words';

const LAIR = { x: 0, y: 92 };

/**
 * Each track ends on the value it began with, so a repeat doesn't jump. The y values of rock are
 * places, not offsets, and have to agree with the -190 in part().
 */
const burns = clip(
  'burns',
  0.9,
  {
    flames: {
      scaleX: { 0: 1, 0.22: 0.96, 0.45: 1.02, 0.68: 0.97, 0.9: 1 },
      scaleY: { 0: 1, 0.22: 1.06, 0.45: 0.98, 0.68: 1.04, 0.9: 1 },
    },
    rock: { y: { 0: -190, 0.45: [-184, 'sineInOut'], 0.9: [-190, 'sineInOut'] } },
  },
  0,
);
/**
 * The lower edge is the anchor, so scaling lets a picture grow upwards while its foot stays at
 * -190. The flames of the grown demon, 400 high and scaled by 1.1, reach 250 instead of 210.
 */
const part = (name: string, frame: Picture, scaleX = 1, scaleY = scaleX) =>
  picture(name, frame, { y: -190, anchorY: 0, scaleX, scaleY });

/**
 * The flames must stay the first child, since storm() fades child 0. The parts of m10 below are
 * picked by index as well: 0 and 1 after water, 2 after wind.
 */
const m1 = node('demon', { ...LAIR, width: 260, height: 300, with: [use(Figure, { clips: [burns] })] }, [
  part('flames', flames),
  part('rock', rock('angry')),
]);

/** The demon after a single spell: he covers the one before. What is hidden doesn't count for where he can be met. */
const m10 = node('fed', { ...LAIR, width: 220, height: 260, active: false }, [
  node('pleased', { active: false }, [part('flames', flames, 1.06), part('rock', rock('pleased'), 1.06)]),
  says(
    'burp',
    words.burp.zh,
    { x: 176, y: 150, active: false },
    { width: 300, height: 104, tail: 'left', size: 40 },
  ),
  node('grown', { active: false }, [part('flames', flames, 1.45, 1.1), part('rock', rock('laughing'), 1.2)]),
]);

const m3 = picture('lump', lump, { x: LAIR.x, y: LAIR.y - 90, active: false });
const m8 = raging({ x: LAIR.x, y: LAIR.y + 10 });

/**
 * Timed to the flight of the spells: 0.3 to meet, 0.3 to the charging place and 1 of spinning make
 * 1.6, so his hop from 1.3 to 1.6 ends just as hurl() sends the storm off.
 */
const cast = clip('cast', 1.6, {
  'him/face': { frame: { 0: amazed } },
  him: { y: { 0: -432, 1.3: -432, 1.45: [-410, 'quadOut'], 1.6: [-432, 'quadIn'] } },
});
const cheer = clip(
  'cheer',
  0.5,
  {
    'him/face': { frame: { 0: thrilled } },
    him: { y: { 0: -432, 0.25: [-402, 'quadOut'], 0.5: [-432, 'quadIn'] } },
  },
  4,
);
const worry = clip('worry', 0.2, { 'him/face': { frame: { 0: worried } } });
/**
 * The -432 is repeated in cast and cheer, whose tracks set his y outright; moving him means
 * changing all three.
 */
const him = wizard('him', { face: determined, arms: 'up' }, { y: -432, scale: 0.86 });
const mage = node('mage', { with: [use(Figure, { clips: [clip('wait', 1), cast, cheer, worry] })] }, [him]);

const page = (name: string, text: string, x: number) =>
  label(name, text, {
    x,
    y: 4,
    width: 94,
    height: 70,
    size: 50,
    color: colours.plum,
    style: { plain: true },
  });
const openBook = picture('book', book, { x: -236, y: -524 }, [
  page('left', '1+1', -54),
  page('right', '>2', 54),
]);
/**
 * A decoy: a tap reaches onOKBtn, which puts the error mark on the button's own position and
 * leaves the attempt open.
 */
const extinguisher = picture('extinguisher', extinguisherPicture, {
  x: 244,
  y: -524,
  width: 120,
  with: [button()],
});

/**
 * The fed demon stands after m1 to cover him, and the flying storm comes last so that it passes
 * over everything else.
 */
export default level({
  words,
  scene: [
    night({ horizon: -60, sky: '#6b3560', ground: '#8a4b4a' }),
    m1,
    m3,
    m10,
    m8,
    mage,
    openBook,
    extinguisher,
    charging,
    water,
    wind,
    flying,
  ],
  mark: { x: 200, y: -110 },
  rules: [
    Level_183,
    {
      m1,
      m3,
      m4: water,
      m6: wind,
      m7: charging,
      m8,
      m9: flying,
      m10,
      dage: burp,
      scale: magic,
      boxSound: boom,
      wizard: mage.get(Figure),
    },
  ],
  clicks: { onOKBtn: extinguisher },
});
