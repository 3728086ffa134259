/*
 * Follows a speech bubble through measured stretches of time, comparing its scale and the revealed
 * part of its text. With `beginShow` the bubble starts by itself and ends with the event
 * "text-end"; without it the test sets the text and starts the animation with a callback.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { pass } from '../../../test/time';
import { engine, events, instantiate, Label, label, node, use } from '../../engine';
import { TypewriterDialogue } from './typewriterDialogue';

afterEach(() => engine.clear());

function openedBubble(beginShow: boolean) {
  const text = label('text', '也想做个好人');
  const bubble = node('bubble', { with: [use(TypewriterDialogue, { label: text.get(Label), beginShow })] }, [
    text,
  ]);
  const made = instantiate(bubble);
  engine.openScene(null).child('Canvas')!.add(made);
  const shown = () => {
    // `revealed` counts signs across all lines, so they are joined before the cut.
    const { lines, revealed } = made.getComponentInChildren(Label)!;
    return lines.join('').slice(0, revealed);
  };
  return { made, shown, dialogue: made.get(TypewriterDialogue) };
}

test('a bubble pops up, writes its text sign by sign and tells its end', () => {
  const ended = vi.fn();
  events.on('text-end', ended);
  const { made, shown } = openedBubble(true);
  expect(made.scale).toBe(0);
  pass(0.15 + 0.5 + 1 / 60);
  expect(made.scale).toBeCloseTo(1.2);
  pass(0.4 + 0.1);
  // The last 0.1 seconds have written two signs; the other four take 0.2 more, and the event comes
  // only after that.
  expect([made.scale, shown()]).toEqual([1, '也想']);
  // Whoever comes back to the game finds all texts laid out anew.
  made.getComponentInChildren(Label)!.refresh();
  pass(0.2);
  expect([shown(), ended.mock.calls.length]).toEqual(['也想做个好人', 0]);
  pass(0.05);
  expect(ended).toHaveBeenCalledOnce();
});

test('a tap shows the rest at once, and tells nobody', () => {
  const ended = vi.fn();
  const { shown, dialogue } = openedBubble(false);
  dialogue.setText('你好吗');
  dialogue.showAnimation(ended);
  pass(1.15);
  expect(shown()).toBe('你好');
  dialogue.stopAnim();
  // Time goes on after the stop, so that a late call of `ended` would be noticed.
  pass(1);
  expect([shown(), dialogue.getIsAnimation(), ended.mock.calls.length]).toEqual(['你好吗', false, 0]);
});
