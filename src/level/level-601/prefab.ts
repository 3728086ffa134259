/*
 * Builds a prize board as the temptation: a title, a golden egg before rays of light, and a hammer
 * beside it.
 */
import hammer from 'noto:hammer';
import { handsOff } from '../../component/sky-ladder';
import { label, picture } from '../../engine';
import { card, colours, drawn, oval, sunRays } from '../../look';
import words from './words';

/**
 * The egg stands at y -30 and its dark rim ends 148 below that, at -178, so it rests on the ground
 * drawn round -190. It comes last and covers the rays behind it.
 */
export default handsOff({
  words,
  sky: '#ffe0b5',
  isStop: true,
  temptation: [
    picture('board', card(600, 640, colours.white, 44), {}),
    label('title', words.prize.zh, { y: 240, width: 540, height: 80, size: 46, color: colours.ink }),
    picture('ground', drawn('eggGround', 400, 60, oval(200, 30, 190, 26, '#f0dcae')), { y: -190 }),
    picture('rays', sunRays(), { y: -20, width: 480 }),
    picture('hammer', hammer, { x: 180, y: 110, width: 150 }),
    picture(
      'egg',
      drawn(
        'goldenEgg',
        240,
        300,
        oval(120, 158, 112, 140, '#d99a1c'),
        oval(120, 150, 112, 140, '#ffcf4a'),
        oval(84, 96, 26, 36, '#fff2b8'),
      ),
      { y: -30 },
    ),
  ],
});
