import { mask, type NodeData, type Picture, type Point, picture } from '../../engine';
import { at, drawn, inside, line, placed, row, shape } from '../../look';

/** A place in the grid of a jigsaw, from its upper left. */
export interface Cell {
  column: number;
  row: number;
}

/** One side of a piece from corner to corner: how far along it, and how far out its knob reaches. */
const KNOB = [
  [0.36, 0],
  [0.44, 0, 0.41, 0.05, 0.38, 0.09],
  [0.31, 0.21, 0.41, 0.27, 0.5, 0.27],
  [0.59, 0.27, 0.69, 0.21, 0.62, 0.09],
  [0.59, 0.05, 0.56, 0, 0.64, 0],
  [1, 0],
];
/** Along each side and out of it, clockwise from the upper one; y down. */
const SIDES = [
  { along: [1, 0], out: [0, -1], from: [0, 0] },
  { along: [0, 1], out: [1, 0], from: [1, 0] },
  { along: [-1, 0], out: [0, 1], from: [1, 1] },
  { along: [0, -1], out: [-1, 0], from: [0, 1] },
];
/** Room for the knobs round a piece, as a share of its side. */
const ROOM = 0.3;

const sidePath = (index: number, knob: number, side: number, room = 0): string => {
  const { along, out, from } = SIDES[index];
  return KNOB.map((values) => {
    const points: string[] = [];
    for (let i = 0; i < values.length; i += 2) {
      const [far, high] = [values[i], values[i + 1] * knob];
      const [x, y] = [0, 1].map((axis) => room + (from[axis] + along[axis] * far + out[axis] * high) * side);
      points.push(`${x.toFixed(1)} ${y.toFixed(1)}`);
    }
    return (points.length === 1 ? 'L' : 'C') + points.join(' ');
  }).join('');
};

/**
 * A picture cut into square pieces of one size, some of which are missing: what a level with windows needs.
 * The windows are the missing pieces from behind; over their places they show what is on their front.
 */
export class JigsawPicture {
  constructor(
    private readonly frame: Picture,
    private readonly side: number,
  ) {}

  private get columns(): number {
    return Math.round(this.frame.width / this.side);
  }
  private get rows(): number {
    return Math.round(this.frame.height / this.side);
  }

  /** Knobs point out (1) or in (-1); along the rim there are none. */
  private knobs({ column, row }: Cell): number[] {
    const turn = (column + row) % 2 ? 1 : -1;
    const isRim = [row === 0, column === this.columns - 1, row === this.rows - 1, column === 0];
    return [turn, -turn, turn, -turn].map((knob, index) => (isRim[index] ? 0 : knob));
  }

  /** The outline of a piece, in a picture with room for its knobs. */
  private outline(cell: Cell): string {
    const room = this.side * ROOM;
    const sides = this.knobs(cell).map((knob, index) => sidePath(index, knob, this.side, room));
    return `M${room} ${room}${sides.join('')}Z`;
  }

  private piece(name: string, cell: Cell, fill: string, ...over: string[]): Picture {
    const size = this.side * (1 + 2 * ROOM);
    const outline = this.outline(cell);
    return drawn(name, size, size, shape(outline, fill), ...over, line(outline, 'rgba(70,40,20,.35)', 3));
  }

  /** From the middle of the picture to that of a piece, y up. */
  place({ column, row }: Cell): Point {
    return {
      x: (column + 0.5) * this.side - this.frame.width / 2,
      y: this.frame.height / 2 - (row + 0.5) * this.side,
    };
  }

  /** The front of a piece. */
  front(cell: Cell): Picture {
    const { frame, side } = this;
    const { x, y } = this.place(cell);
    const middle = side * (0.5 + ROOM);
    const name = `jigsaw-${side}-${this.knobs(cell).join('')}`;
    const shown = placed(frame, middle - x, middle + y);
    return this.piece('front', cell, '#fff', inside(name, shape(this.outline(cell), '#fff'), shown));
  }

  /** The back of a piece: grey cardboard. */
  back(cell: Cell, colour = '#b9c6d2'): Picture {
    const middle = this.side * (0.5 + ROOM);
    return this.piece(
      'back',
      cell,
      colour,
      line(`M${middle - 26} ${middle + 18}L${middle + 22} ${middle - 20}`, 'rgba(255,255,255,.45)', 9),
      line(`M${middle - 4} ${middle + 26}L${middle + 28} ${middle + 2}`, 'rgba(255,255,255,.3)', 7),
    );
  }

  /** Where a piece is missing. */
  hole(cell: Cell, colour = '#6d4c3a'): Picture {
    return this.piece('hole', cell, colour);
  }

  /** The picture with its cuts, and with holes. */
  board(missing: readonly Cell[] = [], colour?: string): Picture {
    const { frame, side, columns, rows } = this;
    const cuts = row(columns * rows, (index) => {
      const cell = { column: index % columns, row: Math.floor(index / columns) };
      const [, right, bottom] = this.knobs(cell);
      const paths = [
        right ? `M${side} 0${sidePath(1, right, side)}` : '',
        bottom ? `M${side} ${side}${sidePath(2, bottom, side)}` : '',
      ];
      return at(cell.column * side, cell.row * side, line(paths.join(''), 'rgba(70,40,20,.22)', 3));
    });
    const holes = missing.map((cell) => {
      const { x, y } = this.place(cell);
      return placed(this.hole(cell, colour), frame.width / 2 + x, frame.height / 2 - y);
    });
    return drawn(`${frame.name}-jigsaw`, frame.width, frame.height, frame.svg, cuts, ...holes);
  }

  /**
   * The missing pieces as a level's windows: `middle` is where the picture hangs, `found` where each piece lies.
   */
  windows(missing: readonly Cell[], middle: Point, found: readonly Point[]) {
    const homes = missing.map((cell) => {
      const { x, y } = this.place(cell);
      return { x: middle.x + x, y: middle.y + y };
    });
    const thingNode = missing.map((cell, index) =>
      picture('front', this.front(cell), {
        x: homes[index].x - found[index].x,
        y: homes[index].y - found[index].y,
      }),
    );
    const maskNode: NodeData[] = missing.map((cell, index) => {
      const back = this.back(cell);
      const outline = mask({ kind: 'picture', frame: back });
      return picture(`piece${index}`, back, { ...found[index], active: index === 0, with: [outline] }, [
        thingNode[index],
      ]);
    });
    const thingReplaceNode = missing.map((cell, index) =>
      picture('found', this.front(cell), { ...homes[index], active: false }),
    );
    return { homes, maskNode, thingNode, thingReplaceNode };
  }
}
