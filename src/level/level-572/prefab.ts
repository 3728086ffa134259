/*
 * Builds three pictures of twelve animals, a countdown and a number pad for Level_572. The level
 * class picks one picture at random, shows it while the countdown runs, then swaps the countdown
 * for the pad. It works out the right number from the place of the picture in the list, not by
 * counting nodes, so the drawing here and the numbers there must agree.
 */
import clockPicture from 'noto:alarm-clock';
import cat from 'noto:cat-face';
import dog from 'noto:dog-face';
import { level } from '../../component/level';
import { digitPad } from '../../component/number-pad';
import { Label, label, node, picture } from '../../engine';
import { colours, meadow, panel, scattered } from '../../look';
import { Level_572 } from './level';
import words from './words';

/**
 * Level_572 has its own ALL and subtracts the cats from it to get the dogs; the two have to be
 * equal.
 */
const ALL = 12;

/** Cats and dogs in four rows, none quite in its place; every second or third is a cat. */
const group = (cats: number, index: number) =>
  node(
    `group${index}`,
    { y: -40 },
    Array.from({ length: ALL }, (_, place) => {
      // 5 and 12 share no factor, so the twelve places get each number from 0 to 11 once, and
      // exactly as many as there are cats fall below cats. For 5 cats and index 0 the turns are 0,
      // 5, 10, 3, 8, 1, 6, 11, 4, 9, 2, 7, which puts cats at places 0, 3, 5, 8 and 10.
      const turn = (place * 5 + index * 4) % ALL;
      return picture(turn < cats ? 'cat' : 'dog', turn < cats ? cat : dog, {
        x: ((place % 4) - 1.5) * 172 + (scattered(place, index + 1) - 0.5) * 44,
        y: (1 - Math.floor(place / 4)) * 158 + (scattered(place, index + 5) - 0.5) * 34,
        angle: (scattered(place, index + 9) - 0.5) * 30,
        width: 128,
      });
    }),
  );
/**
 * The same numbers in the same order as CATS in Level_572, which looks up the count by index.
 * Changing one list alone makes a right answer count as wrong.
 */
const tuArray = [5, 6, 7].map(group);

const number = label('seconds', '8', { x: 176, size: 72, color: colours.go, style: { plain: true } });
const m1 = node('looking', { y: 272 }, [
  picture('ground', panel(580, 104, colours.paper, 40)),
  picture('clock', clockPicture, { x: -230, width: 84 }),
  label('look', words.look.zh, { x: -28, width: 310, height: 60, size: 38, color: colours.ink }),
  number,
  label('unit', words.seconds.zh, { x: 222, width: 60, height: 60, size: 38, color: colours.ink }),
]);
const pad = digitPad({ y: -465 }, colours.fresh);
/**
 * The pad sits inside this node so that hiding it on load keeps the keys away until the question
 * is asked.
 */
const m2 = node('asking', {}, [pad.scene]);

export default level({
  words,
  scene: [meadow({ horizon: 300, trees: 'none', sun: 'none', grass: '#a5d468' }), ...tuArray, m1, m2],
  mark: { x: 260, y: -250 },
  rules: [Level_572, { countLabel: pad.countLabel, m1, m2, tuArray, countdown: number.get(Label) }],
  clicks: pad.clicks,
});
