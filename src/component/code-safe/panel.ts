/*
 * Builds the keypad panel around a height `y` and returns it three ways: the nodes to show, the
 * nodes the rules work on, and the button for each handler. The keys of `parts` and `clicks` match
 * fields and methods of `Level_175`, so a change of name there belongs here too.
 */
import { button, picture } from '../../engine';
import { buttonOf, card, colours, panel, pill } from '../../look';
import { codeSlots, numberPad } from '../number-pad';
import words from './words';

const [GLASS, LIGHT] = ['#20382f', '#8df0a8'];

/** The panel that opens a safe: keys, a display for three digits, and two buttons. Its middle is at a height. */
export function codePanel(y: number) {
  const keyLooks = { size: 90, gap: 12, colour: '#eef1f4', ink: colours.steel };
  const keys = numberPad('keys', { x: -172, y: y + 4 }, keyLooks);
  const right = 168;
  const display = { x: right, y: y + 102 };
  // Three slots of 86 and two gaps of 10 take 278, which fits the glass of 286.
  const { digits, markers } = codeSlots(3, display, { size: 86, gap: 10, colour: GLASS, ink: LIGHT });
  const push = (name: 'reset' | 'confirm', colour: string, up: number) =>
    buttonOf(
      name,
      pill(286, 84, colour),
      { text: words[name].zh, size: 44 },
      { x: right, y: y + up, with: [button()] },
    );
  const reset = push('reset', colours.warm, -100);
  const confirm = push('confirm', colours.fresh, -2);
  const ground = picture('device', card(690, 334, colours.steel), { y });
  const glass = picture('display', panel(286, 98, GLASS, 18), display);
  return {
    scene: [ground, glass, keys, digits, markers, reset, confirm],
    parts: { goodsRootNode: keys, answerNode: digits, tipNode: markers },
    clicks: { resetHandle: reset, confirmHandle: confirm },
  };
}
