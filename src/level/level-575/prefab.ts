/*
 * Builds the room with five cats, none of them black, and a question whose adjective is a node of
 * its own. Level_575 gets only that word and the parent of the cats: on a drop it looks for a cat
 * under the word and fades in that cat's black copy. The ball and the hat go to the base instead,
 * so dropping them on a cat paints nothing.
 */
import ball from 'noto:pool-8-ball';
import hat from 'noto:top-hat';
import { level } from '../../component/level';
import { Layout, label, node, type Picture, picture, use } from '../../engine';
import { carton, room, sofa, wallShelf } from '../../look';
import { Level_575 } from './level';
import { black, brown, cream, type Fur, ginger, grey, loaf, sitting, white } from './pictures';
import words from './words';

// ---- The question, out of which one word can be taken --------------------------------------------------

const SIZE = 54;
/**
 * No width is given, since Level_575 sets it on load from the first child, at least 84: a label 54
 * wide gives a word 84 wide.
 */
const word = node('word', { height: 100 }, [
  label('black', words.black.zh, { size: SIZE, color: '#17141d' }),
]);
/**
 * The row grows with its three parts, and its width then decides the scale: 920 would be shrunk by
 * 690 / 920 to 0.75.
 */
const question = node('question', { y: 400, with: [use(Layout, { spacingX: 12, grows: true })] }, [
  label('before', words.before.zh, { size: SIZE }),
  word,
  label('after', words.after.zh, { size: SIZE }),
]);

// ---- The cats ------------------------------------------------------------------------------------------

/** A cat, and over it the same cat in black. */
const catAt = (name: string, drawing: (fur: Fur) => Picture, fur: Fur, x: number, y: number, width: number) =>
  picture(name, drawing(fur), { x, y, width }, [picture('in-black', drawing(black), { width, opacity: 0 })]);

/**
 * The order counts when the word touches two cats, for the first match is painted: between sofa
 * and napping cat, the sofa cat wins.
 */
const cat = node('cats', {}, [
  catAt('shelf-cat', loaf, white, -190, 196, 210),
  catAt('sofa-cat', sitting, ginger, -150, -36, 190),
  catAt('napping-cat', loaf, grey, 182, -72, 220),
  catAt('carton-cat', sitting, cream, 240, -352, 190),
  catAt('floor-cat', loaf, brown, -200, -420, 250),
]);

const decoys = [
  picture('0', ball, { x: 20, y: -400, width: 90 }),
  picture('1', hat, { x: 232, y: 206, width: 130 }),
];
const moveResetNode = node('black-things', {}, decoys);

export default level({
  words,
  scene: [
    room({
      horizon: -170,
      wall: '#e9cfe4',
      pattern: 'dots',
      floor: '#b98a78',
      window: 'none',
      rug: '#7f9fd6',
    }),
    picture('shelf', wallShelf(290), { x: -190, y: 92 }),
    picture('other-shelf', wallShelf(200), { x: 232, y: 120 }),
    picture('sofa', sofa('#6fa8a3', 560), { x: 20, y: -150 }),
    cat,
    picture('carton', carton(true), { x: 240, y: -470, width: 230 }),
    moveResetNode,
    question,
  ],
  prompt: null,
  mark: { x: 30, y: -540 },
  base: { moveResetNode },
  rules: [Level_575, { word, cat }],
});
