/*
 * Lays out five word cards below three numbered places, next to a man who is either thinking or
 * partying. A card's name is its index, which Level_478 turns back into a number and stores as the
 * answer. The rules copy a chosen card into the cards' node and move the copy to the next place.
 * That node comes last in the scene, so the copies fly above the places.
 */
import partying from 'noto:partying-face';
import thinking from 'noto:thinking-face';
import { level } from '../../component/level';
import { label, node, picture } from '../../engine';
import { box, card, colours, confetti, drawn, man, panel, paper, slot } from '../../look';
import { Level_478 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [214, 96];
/**
 * The holiday has to stay first, as the rules take card 0 for the right one. Colours and places go
 * by the same index, so the three lists need the same length.
 */
const TEXTS = [words.holiday, words.work, words.clean, words.cook, words.lessons];
const COLOURS = [colours.cool, colours.orange, colours.fresh, colours.pink, colours.purple];

/** Three and two; the best one isn't the first. */
const PLACES = [
  { x: 118, y: -540 },
  { x: -236, y: -425 },
  { x: 0, y: -425 },
  { x: 236, y: -425 },
  { x: -118, y: -540 },
];
const item = node(
  'cards',
  {},
  TEXTS.map((text, index) =>
    picture(String(index), card(WIDTH, HEIGHT, COLOURS[index]), PLACES[index], [
      label('word', text.zh, { y: 4, width: 190, height: 70, size: 42, color: colours.white }),
    ]),
  ),
);

/**
 * The places come out at y 30, -82 and -194: -60 + 90, then 112 lower each time.
 */
const [TOP, STEP] = [-60, 112];
const numbers = ['1', '2', '3'];
const light = drawn('light', WIDTH + 28, HEIGHT + 24, box(0, 0, WIDTH + 28, HEIGHT + 24, colours.yellow, 34));
/**
 * The first light is on because the rules start at index 0. After the third card index is 3, which
 * matches no light, so all go out.
 */
const select = numbers.map((number, index) =>
  picture(`light${number}`, light, { x: 85, active: index === 0 }),
);
/**
 * The empty node has to be the first child: the rules read children[0] to learn where a card
 * lands. The light comes before the slot, which covers its middle and leaves a glowing rim.
 */
const option = numbers.map((number, index) =>
  picture(
    `option${number}`,
    panel(430, 104, 'rgba(255,255,255,.55)', 30),
    { x: 110, y: TOP - index * STEP + 90 },
    [
      node('place', { x: 85 }),
      label('number', number, { x: -140, size: 60, color: colours.go, style: { plain: true } }),
      select[index],
      picture('slot', slot(WIDTH, HEIGHT - 8, '#f6e3bd', 26), { x: 85 }),
    ],
  ),
);
/**
 * Both men use this place and scale, so he doesn't jump when one replaces the other.
 */
const HIM = { x: -235, y: -60, scale: 1.25 };
const face0 = man('dreamer', { face: thinking, arms: 'hips', shirt: colours.red }, HIM);
/**
 * Each frame is used twice. For index 1 and turn 1 the column is 3 and the row 1, which gives x
 * -210, y 214 and an angle of 80.
 */
const face1 = node('party', { active: false }, [
  man('guest', { face: partying, arms: 'up', shirt: colours.red }, HIM),
  ...confetti.flatMap((frame, index) =>
    [0, 1].map((turn) =>
      picture(`confetti${index}${turn}`, frame, {
        x: -330 + ((index * 2 + turn) % 6) * 40,
        y: 200 + ((index * 5 + turn * 3) % 7) * 14,
        angle: index * 50 + turn * 30,
      }),
    ),
  ),
]);

export default level({
  words,
  scene: [paper({ colour: '#ffe08a', pattern: 'rays' }), face0, face1, ...option, item],
  mark: { x: -235, y: -270 },
  rules: [Level_478, { item, face0, face1, option, select }],
});
