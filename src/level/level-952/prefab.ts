/*
 * Draws five pods of five peas and hands them to Level_952. The rules rely on the nesting: pods
 * under m1, peas under a pod, and the loose pea as a pea's first child. They note the places set
 * here at load and bring refilled pods and peas back to them.
 */
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { circle, colours, drawn, line, oval, paper, shade, shadow, shape, tint } from '../../look';
import { pop, whoosh } from '../../sound';
import { Level_952 } from './level';
import words from './words';

const GREEN = '#7cc45a';
const SKIN = '#5fa845';

/** An open pod: its inside is pale, its back rim stands above the peas. */
const podPicture = drawn(
  'pod',
  640,
  150,
  shadow(320, 138, 270),
  shape('M16 72Q60 8 320 8T624 72Q580 140 320 140T16 72Z', SKIN),
  shape('M40 74Q90 28 320 28T600 74Q550 122 320 122T40 74Z', tint(GREEN, 0.45)),
  line('M18 72Q-4 54 2 36', shade(SKIN), 10),
  line('M90 120Q320 150 550 120', shade(SKIN), 7),
);

const ball = (name: string, size: number) =>
  drawn(
    name,
    size,
    size,
    circle(size / 2, size / 2, size / 2, shade(GREEN)),
    circle(size / 2, size / 2 - 3, size / 2 - 3, '#8fd66a'),
    oval(size * 0.36, size * 0.3, size * 0.15, size * 0.1, '#d6f5bd'),
  );
const resting = ball('pea', 88);
const loose = ball('loose-pea', 98);

/**
 * Peas 88 wide stand 98 apart, which leaves a gap of 10. Answers and tests find them by name, so
 * 'pea0-2' is the middle pea of the top pod.
 */
const pods = [225, 70, -85, -240, -395].map((y, row) =>
  picture(
    `pod${row}`,
    podPicture,
    { y },
    [-196, -98, 0, 98, 196].map((x, index) =>
      picture(`pea${row}-${index}`, resting, { x, y: 2 }, [picture('loose', loose, { active: false })]),
    ),
  ),
);
const m1 = node('pods', {}, pods);

export default level({
  words,
  scene: [paper({ colour: tint(colours.warm, 0.6), pattern: 'waves' }), m1],
  severalFingers: true,
  rules: [Level_952, { m1, skinning: pop, openbox: whoosh }],
});
