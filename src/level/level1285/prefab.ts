/*
 * Sets up a street scene in which a boy boasts of his height beside a ruler, with a pile of
 * insoles at his feet and a friend looking on. The boy, his friend and his speech are built in two
 * states, the second of each starting inactive. Those nodes, with the insoles and their tag, are
 * handed to Level1285, and clicks on the boy go to its onBtn.
 */
import laughing from 'noto:face-with-tears-of-joy';
import caught from 'noto:flushed-face';
import proud from 'noto:smiling-face-with-sunglasses';
import wondering from 'noto:thinking-face';
import { level } from '../../component/level';
import { button, label, node, picture } from '../../engine';
import { box, boy, colours, drawn, line, panel, row, says, shade, shape, street, tint } from '../../look';
import { laugh } from '../../sound';
import { Level1285 } from './level';
import words from './words';

/**
 * Heights are offsets from this ground line. The ruler, 560 tall, has its middle 280 above it and
 * so stands exactly on it.
 */
const FLOOR = -350;
/** Insoles like a pile of pancakes. */
const soles = drawn(
  'soles',
  190,
  84,
  row(5, (i) => box(6, 64 - i * 15, 178, 18, i % 2 ? shade(colours.warm) : colours.warm, 9)),
  row(4, (i) => line(`M24 ${66 - i * 15}H166`, tint(colours.warm, 0.4), 3)),
);

const friend = boy('friend', { face: wondering, arms: 'chin', shirt: colours.cool }, {});
const amused = boy('laugh', { face: laughing, arms: 'hang', shirt: colours.cool }, { active: false });
/**
 * One parent places both drawings, so exchanging them can't shift the friend.
 */
const m3 = node('mate', { x: 215, y: FLOOR + 140 }, [friend, node('gap'), amused]);

const standing = { scale: 1.2 };
const face1 = boy('proud', { face: proud, arms: 'hips' }, standing);
const face2 = boy('caught', { face: caught, arms: 'hang' }, { ...standing, active: false });
/** What he says of himself, and then of his insoles. */
const speech = { width: 380, height: 100, size: 36 };
/**
 * A child of him, so its place counts from his: (-110 + 150, -108 + 318) puts it at (40, 210). The
 * truth has the same place and size, so one can stand in for the other.
 */
const claim = says('claim', words.claim.zh, { x: 150, y: 318 }, speech);
const dialogueNode2 = says('truth', words.truth.zh, { x: 150, y: 318, active: false }, speech);
const him = node('ming', { x: -110, y: FLOOR + 242, width: 200, height: 320, with: [button()] }, [
  face1,
  face2,
  claim,
  dialogueNode2,
]);
/**
 * Shared by the insoles and the small empty node under him, which keeps their middles together.
 * The tag takes just the x.
 */
const place = { x: -110, y: FLOOR + 40 };
const m2 = picture('insoles', soles, place);
const m4 = node('under-him', { ...place, width: 40, height: 20 });

const rule = drawn(
  'ruler',
  60,
  560,
  box(0, 0, 60, 560, '#fff3c9', 8),
  row(14, (i) => line(`M${i % 2 ? 36 : 20} ${20 + i * 40}H56`, colours.ink, i % 2 ? 4 : 6)),
  shape('M0 150H60', colours.red),
);

const ruler = picture('ruler', rule, { x: -290, y: FLOOR + 280 });
const tag = picture('tag', panel(430, 70, colours.white, 18), { x: place.x, y: -450 }, [
  label('what', words.insoles.zh, { width: 400, height: 56, size: 34, color: colours.ink }),
]);
export default level({
  words,
  scene: [street({ road: false }), ruler, tag, m4, m2, m3, him],
  mark: { x: 265, y: -500 },
  rules: [
    Level1285,
    {
      m2,
      m4,
      m3,
      face1,
      face2,
      him,
      dialogueNode2,
      tag,
      claim,
      brotherSmile: laugh,
    },
  ],
  clicks: { onBtn: him },
});
