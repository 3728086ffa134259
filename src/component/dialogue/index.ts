import {
  Component,
  call,
  component,
  delay,
  during,
  type Label,
  lettering,
  set,
  stopAll,
  to,
  tween,
} from '../../engine';

/** Seconds from a line's first letter to its last, and from there until the bubble is done, at speed 1. */
const [SPOKEN, READ] = [0.8, 0.6];

/** A speech bubble that pops up and says its line, letter by letter. It stays until its level hides it. */
@component('Dialogue')
export class Dialogue extends Component {
  /** Its text is the line. */
  label: Label | null = null;
  /** 2 speaks twice as fast. A line takes as long in every language. */
  speed = 1;

  /** Shows the bubble; `onEnd` runs once, when the line has been said. */
  init(onEnd: () => void): void {
    const { node, speed } = this;
    const { scaleX, scaleY } = node;
    stopAll(node);
    node.active = true;
    const say = this.line();
    say(0);
    tween(
      node,
      set({ scaleX: 0, scaleY: 0 }),
      to(0.2, { scaleX, scaleY }, 'backOut'),
      during(SPOKEN / speed, say),
      delay(READ / speed),
      call(onEnd),
    );
  }

  /** Shows a share of the line. Its lines are those of the whole text, so that no word moves while it grows. */
  private line(): (share: number) => void {
    const { label } = this;
    if (!label) return () => {};
    const { lines, shownSize, node } = label;
    const text = lines.join('\n');
    const width = Math.max(...lines.map((line) => lettering.width(line, shownSize)));
    Object.assign(label, { plain: true, wraps: false, overflow: 'clamp', fontSize: shownSize });
    Object.assign(label, { horizontal: 'left', vertical: 'top' });
    node.put({ width: width + 4, height: lines.length * label.style.lineHeight });
    return (share) => {
      label.string = text.slice(0, Math.round(text.length * share));
    };
  }
}
