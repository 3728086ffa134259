import neutral from 'noto:neutral-face';
import smile from 'noto:slightly-smiling-face';
import snailPicture from 'noto:snail';
import iceCream from 'noto:soft-ice-cream';
import yawning from 'noto:yawning-face';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import { box, colours, drawn, farmer, girl, line, man, meadow, placed, row, shade, shape } from '../../look';
import { Level_582 } from './level';
import words from './words';

const GROUND = -330;

const kiosk = drawn(
  'kiosk',
  230,
  470,
  box(14, 120, 202, 346, '#fdf1d4', 10),
  box(14, 300, 202, 166, colours.pink, 10),
  box(0, 286, 230, 26, shade(colours.pink), 10),
  box(34, 140, 162, 146, '#8b5e4a', 8),
  placed(iceCream, 115, 220, 120),
  row(5, (i) =>
    shape(
      `M${i * 46} 60H${i * 46 + 46}V116Q${i * 46 + 23} 146 ${i * 46} 116Z`,
      i % 2 ? colours.white : colours.red,
    ),
  ),
  box(0, 44, 230, 24, shade(colours.red), 10),
  line('M40 380H190M40 420H190', 'rgba(255,255,255,.5)', 8),
);

const ahead = [
  girl('0', { face: smile, shirt: colours.yellow, skirt: colours.yellow }, { x: 178, y: GROUND }),
  farmer('1', { face: neutral }, { x: 66, y: GROUND }),
];
const decoys = node('ahead', {}, ahead);

/** He hides whoever stands behind him. */
const m1 = man('last', { face: yawning, shirt: colours.go }, { x: 0, y: GROUND, scale: 1.25 });
const m2 = picture('snail', snailPicture as Picture, { x: -46, y: GROUND - 134, width: 120, scaleX: -1 });

export default level({
  words,
  scene: [
    meadow({}),
    picture('kiosk', kiosk, { x: 268, y: GROUND + 220 }),
    decoys,
    node('end', { x: -210 }, [m2, m1]),
  ],
  mark: { x: -120, y: 130 },
  base: { moveResetNode: decoys },
  rules: [Level_582, { m1, m2, ahead }],
});
