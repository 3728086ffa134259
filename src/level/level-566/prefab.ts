/*
 * Lays five cats on a rug, four of them nodes with a shadow and a picture, the fifth a bare
 * picture with a button. The missing shadow is the clue that the hint refers to. The four go to
 * the rules as pieces that can be carried, while a click on the fifth calls onCat.
 */
import catPicture from 'noto:cat';
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { button, node, picture } from '../../engine';
import { colours, drawn, line, oval, room, row } from '../../look';
import { meow, mouse } from '../../sound';
import { Level_566 } from './level';
import words from './words';

/**
 * The 16 marks fall into four columns and four rows: number 5 has column 1 and row 1, so it starts
 * at x 286, y 218.
 */
const rug = drawn(
  'rug',
  690,
  560,
  oval(345, 284, 340, 270, '#4f8f8a'),
  oval(345, 276, 340, 270, '#67ada6'),
  oval(345, 276, 300, 234, '#8fcac2'),
  row(16, (i) => line(`M${170 + (i % 4) * 116} ${110 + Math.floor(i / 4) * 108}l14 14l14 -14`, '#67ada6', 6)),
);
const shade = drawn('shade', 180, 46, oval(90, 23, 82, 19, 'rgba(10,50,50,.34)'));

const SPOTS = [
  { x: -190, y: -60 },
  { x: 40, y: 20 },
  { x: 225, y: -120 },
  { x: -130, y: -305 },
  { x: 70, y: -240 },
];
/**
 * The picture hangs in a child, so the node states its size itself. Names must differ, because the
 * rules look up a cat's home place by name.
 */
const cat = (name: string, index: number) =>
  node(name, { ...SPOTS[index], width: 180, height: 180 }, [
    picture('shade', shade, { y: -79 }),
    picture('look', catPicture, { width: 180 }),
  ]);
const [m1, m2, m3, m4] = [0, 1, 2, 3].map((index) => cat(`cat${index}`, index));
const odd = picture('odd', catPicture, { ...SPOTS[4], width: 180, with: [button()] });
/**
 * Shares the last spot with the odd cat, so the two stay together when that spot moves.
 */
const m5 = picture('ring', foundRing(112), SPOTS[4]);

/**
 * The odd cat comes right after the rug and before the others, as a part of the rug should. In the
 * rules, cat0 and cat1 are sounds, not the nodes of the same names.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f6dcb4', window: 'none', plant: true, horizon: 190 }),
    picture('rug', rug, { y: -150 }),
    odd,
    m1,
    m2,
    m3,
    m4,
    m5,
  ],
  mark: { x: 0, y: -480 },
  prompt: { color: colours.ink },
  rules: [Level_566, { m1, m2, m3, m4, m5, cat0: meow, cat1: mouse }],
  clicks: { onCat: odd },
});
