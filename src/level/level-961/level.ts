import { Response } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  call,
  component,
  contains,
  events,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

declare global {
  interface GameEvents {
    /** A hidden reward is found. */
    colorEgg: [id: string];
  }
}

const [LIT, DARK] = [255, 0];
/** Seconds from one row to the next. */
const STEP = 0.2;
/** A row within so many units of the line is played. */
const NEAR = 10;
const COLUMNS = 9;

/** A toy without an end: what is lit in a grid sounds when a line passes. */
@component('kvorm_qev_level-961')
export class Level_961 extends LevelRules {
  /** Takes the touches. */
  content!: Node;
  /** Holds the cells, row by row. */
  soundNode!: Node;
  /** Its children are the places where the line stops, one for each row. */
  bgNode!: Node;
  rightLine!: Node;
  musicSounds: Sound[] = [];
  /** Seconds of a pulse. */
  scaleTime = 0.1;
  /** Whoever plays these columns has found a hidden tune. */
  musicArray = [1, 2, 2, 3, 1, 1];

  /** Where the columns are. */
  posx: number[] = [];
  /** The stop to which the line goes next. */
  curIndex = 1;
  /** The columns heard in this pass, one for each row. */
  curMusic: number[] = [];
  /** The cell toggled last. Another one comes first before it is toggled again. */
  lastuuid = '';

  override onLoad(): void {
    audio.pauseAll(this);
    this.node.get(Response).sound = null;
    for (const kind of ['start', 'move'] as const) this.content.on(kind, this.toggle, this);
    const cells = this.soundNode.children;
    this.posx = cells.slice(0, COLUMNS).map(({ x }) => x);
    for (const cell of cells) cell.opacity = DARK;
    this.rightLine.y = this.bgNode.children[0].y;
    this.musicTween(this.bgNode.children[1]);
  }

  override onDisable(): void {
    audio.resumeAll(this);
  }

  private toggle({ kind, location, previousLocation }: Touch): void {
    const cell = this.soundNode.children.find((each) => contains(each.worldBox(), location));
    if (!cell || cell.uuid === this.lastuuid) return;
    // A finger that stays on a cell has toggled it, whatever another one does meanwhile.
    if (kind === 'move' && contains(cell.worldBox(), previousLocation)) return;
    this.lastuuid = cell.uuid;
    cell.opacity = cell.opacity === LIT ? DARK : LIT;
  }

  // ---- The line ----------------------------------------------------------------------------------------

  musicTween(stop: Node | undefined): void {
    if (!stop) return;
    tween(
      this.rightLine,
      to(STEP, { y: stop.y }),
      call(() => {
        this.playRow();
        this.curIndex++;
        this.musicTween(this.getNode());
      }),
    );
  }

  /** The next stop. After the last one a new pass begins: its first row sounds along with the last one. */
  getNode(): Node | undefined {
    const stops = this.bgNode.children;
    if (this.curIndex >= stops.length) {
      if (this.isRightMusic()) events.emit('colorEgg', '10');
      this.rightLine.y = stops[0].y;
      this.curMusic = [];
      this.playRow();
      this.curIndex = 1;
    }
    return stops[this.curIndex];
  }

  isRightMusic(): boolean {
    return this.curMusic.join() === this.musicArray.join();
  }

  private playRow(): void {
    const { y } = this.soundNode.toLocal(this.rightLine.worldPosition);
    const lit = this.soundNode.children.filter(
      (cell) => cell.opacity === LIT && Math.abs(cell.y - y) <= NEAR,
    );
    for (const cell of lit) {
      this.itemScaleTween(cell);
      audio.playEffect(this.musicSounds[this.posx.indexOf(cell.x)]);
    }
    if (lit.length > 0) this.curMusic.push(this.posx.indexOf(lit[0].x) + 1);
  }

  /** A cell is largest with its note. */
  itemScaleTween(cell: Node): void {
    cell.scale = 1.2;
    tween(cell, to(this.scaleTime, { scale: 1 }));
  }
}
