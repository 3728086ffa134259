import { expect, it } from 'vitest';
import { FloatEffect } from '../../src/component/float-effect';
import { isBackdrop } from '../../src/component/gesture';
import { levelBars } from '../../src/config';
import { engine, type Node, type Picture, Sprite, screen } from '../../src/engine';
import { answerOf } from '../../src/level/rooms';
import { SHADOW } from '../../src/look';
import { askedLevels } from '../askedLevels';
import { type Cut, cutsOf } from '../hands/cuts';
import { seenAt } from '../hands/sight';
import { playLevel } from '../play';

/** A cut is looked at in so many places, and so far beyond it, in units. */
const [PLACES, BEYOND] = [9, 9];
/** Photos end where their frames begin, and the halves of a doll at its seam. */
const MEANT = new Set(['-79', '-125', '-187', '-206', '-220']);
/** More than a face: hair would cover half of the ring, or of the letters. `asleep` was made for heads with hair. */
const WITH_MORE = ['smiling-face-with-halo', 'sleeping-face'];

/** A point just within a cut, and one beyond it. */
function pointsAt(node: Node, { side, from, to }: Cut, share: number) {
  const { x, y, width, height } = node.rectangle;
  const along = from + (to - from) * share;
  const [within, out] = {
    top: [
      { x: x + along * width, y: y + height - 1 },
      { x: 0, y: BEYOND },
    ],
    bottom: [
      { x: x + along * width, y: y + 1 },
      { x: 0, y: -BEYOND },
    ],
    left: [
      { x: x + 1, y: y + (1 - along) * height },
      { x: -BEYOND, y: 0 },
    ],
    right: [
      { x: x + width - 1, y: y + (1 - along) * height },
      { x: BEYOND, y: 0 },
    ],
  }[side];
  return [within, { x: within.x + out.x, y: within.y + out.y }].map((point) => node.toWorld(point));
}

/** Whether one sees most of a cut: on the screen, before all else, and not covered by a part of the same thing. */
function isSeen(node: Node, cut: Cut): boolean {
  const seen = Array.from({ length: PLACES }, (_, index) => {
    const [within, beyond] = pointsAt(node, cut, (index + 1) / (PLACES + 1));
    const { x, y } = within;
    const isAcross = x > 4 && x < screen.width - 4;
    const isOnScreen = isAcross && y > levelBars.bottom && y < screen.height - levelBars.top;
    return isOnScreen && seenAt(within) === node && !seenAt(beyond)?.isInside(node);
  });
  return seen.filter(Boolean).length > PLACES / 2;
}

const solid = new Map<Picture, Picture>();
/** Whether a shadow goes on below its picture. Shadows are no things: to be looked at, they are painted solid. */
function isShadowCut(frame: Picture): boolean {
  if (!frame.svg?.includes(SHADOW)) return false;
  if (!solid.has(frame)) solid.set(frame, { ...frame, svg: frame.svg.replaceAll(SHADOW, '#000') });
  return cutsOf(solid.get(frame)!).length > cutsOf(frame).length;
}

/** Whether somebody has left the ground: lies, or floats. */
function isOffGround(node: Node): boolean {
  const { a, b } = node.worldMatrix;
  const floats = (each: Node | null): boolean =>
    Boolean(each && (each.getComponent(FloatEffect) || floats(each.parent)));
  return Math.abs(b) > Math.abs(a) || floats(node);
}

/** What looks wrong on a node and below it. */
function faultsOf(node: Node): string[] {
  if (!node.activeInHierarchy || node.opacity < 80) return [];
  const sprite = node.getComponent(Sprite);
  const frame = sprite?.enabled && sprite.kind === 'simple' && !isBackdrop(node) ? sprite.frame : null;
  const cuts = frame ? cutsOf(frame).filter((cut) => isSeen(node, cut)) : [];
  const hasShadow = node.name === 'body' && frame?.name === 'body' && frame.svg.includes(SHADOW);
  const isUnderHair = node.name === 'face' && (node.parent?.child('hair') || node.parent?.child('hat'));
  return [
    ...cuts.map(({ side }) => `${node.path} is cut off at its ${side}`),
    ...(isUnderHair && WITH_MORE.includes(frame?.name ?? '')
      ? [
          `${node.path} has a ring or letters that hair would cover: src/look has faces without, such as "asleep"`,
        ]
      : []),
    ...(frame && isShadowCut(frame) ? [`${node.path} has a shadow that is cut off`] : []),
    ...(hasShadow && isOffGround(node) ? [`${node.path} has its shadow in the air`] : []),
    ...node.children.flatMap(faultsOf),
  ];
}

it.each(askedLevels())('level %s shows nothing that is cut off, or hidden in part', async (id) => {
  const play = await playLevel(id);
  await play.run(0.5);
  const faults = new Set(faultsOf(engine.scene!));
  await play.perform((await answerOf(id)).solve);
  await play.run(5);
  for (const fault of faultsOf(engine.scene!)) faults.add(fault);
  expect(MEANT.has(id) ? [] : [...faults]).toEqual([]);
});
