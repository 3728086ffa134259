/*
 * Builds the guide's screen from two layers, of which UIGuideView switches on one per step.
 * btnGuide darkens the screen and points at a button; textGuide shows an adviser with a speech
 * bubble.
 */
import finger from 'noto:backhand-index-pointing-up';
import { blocker, clip, Figure, Label, label, node, picture, prefab, use, Widget } from '../../engine';
import { TypewriterDialogue } from '../../frame';
import { Arrival } from '../../game/after-win';
import { bubble, circle, drawn, TAIL, veil } from '../../look';
import { adviser } from '../art/advisers';
import { TABS } from '../measures';
import { UIGuideView } from './view';

const BUBBLE = { width: 470, height: 230 };

/**
 * Kept in a constant because the typewriter needs this very label, which is also the bubble's
 * child. It is 410 by 190, leaving a margin inside 470 by 230.
 */
const text = label('text', '', {
  y: TAIL / 2,
  width: BUBBLE.width - 60,
  height: BUBBLE.height - 40,
  size: 40,
});

/**
 * Where the circles overlap the light adds up to about half opaque: 0.28 + 0.3 × 0.72 ≈ 0.5.
 */
const halo = drawn(
  'halo',
  400,
  400,
  circle(200, 200, 200, 'rgba(255,240,190,.28)'),
  circle(200, 200, 150, 'rgba(255,240,190,.3)'),
);

/** The hand taps, its finger's tip at the edge of the button. */
const taps = clip(
  'taps',
  0.8,
  { finger: { y: { 0: -68, 0.4: [-44, 'sineInOut'], 0.8: [-68, 'sineInOut'] } } },
  0,
);

/**
 * The order matters: buttonPlace follows mask, so a lifted button lies above the dark veil.
 */
export default prefab(
  node('UIGuide', { width: 750, height: 1334, with: [use(UIGuideView), blocker()] }, [
    node('btnGuide', {}, [
      picture('mask', veil()),
      picture('hole', halo, { with: [use(Arrival, { from: 1, breath: 0.12 })] }),
      node('buttonPlace'),
      node('hand', { zIndex: 1, with: [use(Figure, { clips: [taps] })] }, [
        picture('finger', finger, { y: -68, width: 110 }),
      ]),
    ]),
    node('textGuide', {}, [
      picture('textMask', veil(), { opacity: 170 }),
      node('talk', { width: 750, height: 480, with: [use(Widget, { bottom: TABS + 10 })] }, [
        node('npc', { x: -230, y: -60 }, [adviser(1, { scale: 1.15 })]),
        picture(
          'guideDialog',
          bubble(BUBBLE.width, BUBBLE.height, 'left'),
          {
            x: 118,
            y: 190,
            with: [use(TypewriterDialogue, { label: text.get(Label), incrementScale: 0.06 })],
          },
          [text],
        ),
      ]),
    ]),
  ]),
);
