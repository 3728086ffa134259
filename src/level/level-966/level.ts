import { LevelRules } from '../../component/level-base';
import { component, host, type Node, type Picture, Sprite } from '../../engine';

/** Who holds a cell. */
const [EMPTY, PLAYER, GAME] = [0, 1, 2];
/** The game thinks as long as the end of a round is shown, in seconds. */
const PAUSE = 0.5;

/** How far a stroke is turned over a line, by the step between the line's cells. */
const ANGLES: Record<number, number> = { 3: 0, 1: 90, 4: 45, 2: -45 };

/** A toy without an end: three in a row against the game, which wins if it can, then blocks, then takes any cell. */
@component('kvorm_qev_level-966')
export class Level_966 extends LevelRules {
  /** The nine cells in reading order; the first child of each is its mark. */
  grids!: Node;
  /** The player's mark, and the game's. */
  sfs: Picture[] = [];
  /** The strokes through the player's line and the game's. */
  blue!: Node;
  red!: Node;
  gameWinCombination = ['012', '345', '678', '036', '147', '258', '048', '246'].map((line) =>
    [...line].map(Number),
  );

  gameMap: number[] = [];
  canClick = true;
  /** A line is complete. */
  isEnd = false;

  override onLoad(): void {
    this.reset();
    for (const [index, cell] of this.grids.children.entries()) {
      cell.on('end', () => this.clickCell(index), this);
    }
  }

  reset(): void {
    this.canClick = true;
    this.isEnd = false;
    this.gameMap = this.grids.children.map(() => EMPTY);
    this.blue.active = false;
    this.red.active = false;
    this.updateView();
  }

  updateView(): void {
    for (const [index, cell] of this.grids.children.entries()) {
      const [mark] = cell.children;
      const owner = this.gameMap[index];
      mark.active = owner !== EMPTY;
      if (owner !== EMPTY) mark.get(Sprite).frame = this.sfs[owner - 1];
    }
  }

  private clickCell(index: number): void {
    this.gameBase.onClickSound();
    if (!this.canClick || this.isEnd || this.gameMap[index] !== EMPTY) return;
    this.canClick = false;
    this.take(index, PLAYER);
    if (this.check() === null) this.scheduleOnce(() => this.ai(), PAUSE);
  }

  private take(index: number, owner: number): void {
    this.gameMap[index] = owner;
    this.updateView();
  }

  /** Ends the round if a line is complete or no cell is left, and tells who has won. */
  check(): number | null {
    const line = this.gameWinCombination.filter((cells) => this.winnerOf(cells) !== EMPTY).at(-1);
    if (!line && this.gameMap.includes(EMPTY)) return null;
    this.scheduleOnce(() => this.reset(), PAUSE);
    if (!line) return EMPTY;
    this.isEnd = true;
    const winner = this.winnerOf(line);
    const stroke = winner === PLAYER ? this.blue : this.red;
    stroke.active = true;
    stroke.position = this.grids.children[line[1]].position;
    stroke.angle = this.getAngle(line[1] - line[0]);
    return winner;
  }

  private winnerOf(line: readonly number[]): number {
    const [owner] = line.map((cell) => this.gameMap[cell]);
    return line.every((cell) => this.gameMap[cell] === owner) ? owner : EMPTY;
  }

  getAngle(step: number): number {
    return ANGLES[step] ?? 0;
  }

  // ---- The game's move ---------------------------------------------------------------------------------

  ai(): void {
    const cell = this.gapsOf(GAME).at(-1) ?? this.gapsOf(PLAYER)[0] ?? this.shuffle(this.emptyCells())[0];
    this.take(cell, GAME);
    const result = this.check();
    // A full board waits for its reset.
    this.canClick = result !== EMPTY;
  }

  /** The cells that would complete a line, in the lines' order. */
  private gapsOf(owner: number): number[] {
    return this.gameWinCombination.flatMap((line) => {
      const held = line.filter((cell) => this.gameMap[cell] === owner);
      const gap = line.find((cell) => this.gameMap[cell] === EMPTY);
      return held.length === 2 && gap !== undefined ? [gap] : [];
    });
  }

  private emptyCells(): number[] {
    return [...this.gameMap.keys()].filter((cell) => this.gameMap[cell] === EMPTY);
  }

  private shuffle(cells: number[]): number[] {
    for (const index of cells.keys()) {
      const other = this.randomRangeInt(0, cells.length - 1);
      [cells[index], cells[other]] = [cells[other], cells[index]];
    }
    return cells;
  }

  private randomRangeInt(least: number, greatest: number): number {
    return least + Math.floor(host.random() * (greatest + 1 - least));
  }
}
