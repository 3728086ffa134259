import fly from 'noto:fly';
import heap from 'noto:pile-of-poo';
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { node, picture } from '../../engine';
import { leg, pavement, SHOE } from './foot';
import { Level_697 } from './level';
import words from './words';

const HEAP = { x: -45, y: -430 };

const dropped = erasable('heap', heap, { ...HEAP, scale: 1.7 }, [
  [56, 8],
  [80, 30],
  [102, 56],
  [118, 96],
  [108, 118],
  [20, 118],
  [10, 96],
  [26, 56],
]);
const flies = [
  { x: -205, y: -330, scaleX: 1 },
  { x: 105, y: -350, scaleX: -1 },
  { x: -255, y: -215, scaleX: 1 },
].map((place, index) => picture(`fly${index}`, fly, { ...place, width: 62 }));

// In its parent the foot comes to rest at 51.819.
const foot = picture('foot', leg, {
  y: 330,
  anchorX: SHOE.x / leg.width,
  anchorY: 1 - SHOE.y / leg.height,
});
const walker = node('walker', { x: HEAP.x, y: HEAP.y - 60 }, [foot]);

export default level({
  words,
  scene: [pavement, dropped, ...flies, walker],
  rules: [
    Level_697,
    // The heap is drawn large: a brush of the usual size would take it away at a tap.
    { shitCom: dropped.get(Tessivo3_Daub), foot, c1: flies[0], c2: flies[1], c3: flies[2], radius: 30 },
  ],
  mark: { x: -215, y: 90 },
});
