/*
 * Records shapes as a list of instructions and leaves the painting to others. Path and shape
 * methods, fill and stroke append through draw, which also marks the node's look as changed.
 * Colours, opacity and line width are copied in when fill or stroke is called.
 */
import { Change } from './changes';
import { type Colour, colourNumber, colourText } from './colour';
import { Component } from './component';

/** One closed step of a drawing: a path that was filled or stroked. */
export type Instruction =
  | { kind: 'move' | 'line'; x: number; y: number }
  | { kind: 'curve'; x1: number; y1: number; x2: number; y2: number; x: number; y: number }
  | { kind: 'close' }
  | { kind: 'rectangle'; x: number; y: number; width: number; height: number; radius: number }
  | { kind: 'circle'; x: number; y: number; radius: number }
  | { kind: 'ellipse'; x: number; y: number; radiusX: number; radiusY: number }
  | { kind: 'arc'; x: number; y: number; radius: number; from: number; to: number; clockwise: boolean }
  | { kind: 'fill'; color: string; alpha: number }
  | { kind: 'stroke'; color: string; alpha: number; width: number };

/** Lines and shapes drawn by rules, in the node's own space. */
export class Drawing extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['lineWidth', 'strokeColor', 'fillColor', 'strokeAlpha', 'fillAlpha'];

  /**
   * Read when stroke is called; assigning it alone neither alters recorded strokes nor marks the
   * node as changed.
   */
  lineWidth = 6;
  strokeColor: string = '#4a2c17';
  fillColor: string = '#ffffff';
  /** 0 to 1. */
  strokeAlpha = 1;
  fillAlpha = 1;

  /** All that was drawn since the last `clear`. */
  instructions: Instruction[] = [];
  /** Grows with each `clear`: whoever paints starts anew then. */
  version = 0;

  clear(): void {
    // A new list takes the place of the old, so whoever still holds the old one sees it unchanged.
    this.instructions = [];
    // Three instructions replaced by three others give the same length; the version tells them
    // apart.
    this.version++;
    this.node.changed(Change.Look);
  }
  moveTo(x: number, y: number): void {
    this.draw({ kind: 'move', x, y });
  }
  lineTo(x: number, y: number): void {
    this.draw({ kind: 'line', x, y });
  }
  bezierCurveTo(x1: number, y1: number, x2: number, y2: number, x: number, y: number): void {
    this.draw({ kind: 'curve', x1, y1, x2, y2, x, y });
  }
  close(): void {
    this.draw({ kind: 'close' });
  }
  rect(x: number, y: number, width: number, height: number, radius = 0): void {
    this.draw({ kind: 'rectangle', x, y, width, height, radius });
  }
  circle(x: number, y: number, radius: number): void {
    this.draw({ kind: 'circle', x, y, radius });
  }
  ellipse(x: number, y: number, radiusX: number, radiusY: number): void {
    this.draw({ kind: 'ellipse', x, y, radiusX, radiusY });
  }
  /** Angles in radians, counter-clockwise from the right. */
  arc(x: number, y: number, radius: number, from: number, to: number, clockwise = false): void {
    this.draw({ kind: 'arc', x, y, radius, from, to, clockwise });
  }
  /**
   * Without an argument it takes the fillColor of this moment. Going through a number and back
   * brings the accepted forms of a colour to one kind of text.
   */
  fill(color: Colour = this.fillColor): void {
    this.draw({ kind: 'fill', color: colourText(colourNumber(color)), alpha: this.fillAlpha });
  }
  stroke(color: Colour = this.strokeColor): void {
    this.draw({
      kind: 'stroke',
      color: colourText(colourNumber(color)),
      alpha: this.strokeAlpha,
      width: this.lineWidth,
    });
  }

  /**
   * Leaves the version alone, so a painter can carry on after the instructions it has already
   * done.
   */
  private draw(instruction: Instruction): void {
    this.instructions.push(instruction);
    this.node.changed(Change.Look);
  }
}
