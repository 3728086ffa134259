import { audio, component, type Node, type Point } from '../../engine';
import { LineBoard, shufflePlaces, WRONG } from './board';

/** A picture's key: its column's name and its own. */
const keyOf = (item: Node): string => item.parent!.name + item.name;
const columnOf = (key: string): number => Number(key[0]);
const keysIn = (entry: string): string[] => (entry ? entry.split('-') : []);
const isBeside = (a: string, b: string): boolean => Math.abs(columnOf(a) - columnOf(b)) === 1;

/**
 * Three columns of three pictures. A full answer is three chains, each through one picture of every column;
 * those that belong together bear the same name.
 */
@component('LineMatching2')
export class LineMatching2 extends LineBoard {
  /** Its children are the columns. */
  subjectRootNode!: Node;

  currentColAmounts = 2;
  /**
   * What is joined: "01" is a chosen picture, "01-12" a line between neighbouring columns, and "00-11-22" a chain,
   * in the columns' order.
   */
  currentMatchingData: string[] = [];
  /** The entry that the player is building. */
  currentLineData = '';
  currentLineStartNode: Node | null = null;

  override onLoad(): void {
    this.currentColAmounts = this.subjectRootNode.children.length;
    for (const item of this.items) {
      this.listen(item, {
        start: (touched) => this.touchStart(touched),
        move: (_, location) => this.touchMove(location),
        end: (location) => this.touchEnd(location),
      });
    }
    this.restart();
  }

  private get items(): Node[] {
    return this.subjectRootNode.children.flatMap(({ children }) => children);
  }

  getNodeByName(key: string): Node {
    return this.subjectRootNode.child(key[0])!.child(key[1])!;
  }

  /** An empty board, with the pictures of each column in another order. */
  restart(): void {
    this.initRandomOrder();
    this.currentMatchingData = [];
    this.dropLine();
    this.updateLineView();
  }

  initRandomOrder(): void {
    for (const { children } of this.subjectRootNode.children) shufflePlaces(children);
  }

  private dropLine(): void {
    this.currentLineData = '';
    this.currentLineStartNode = null;
    this.tempSwitch = false;
    this.graphics.clear();
  }

  // ---- Choosing ----------------------------------------------------------------------------------------

  private touchStart(item: Node): void {
    const key = keyOf(item);
    this.tempSwitch = true;
    this.startPoint = this.placeOf(item);
    this.currentLineStartNode ??= item;
    this.currentMatchingData = this.currentMatchingData.filter(
      (entry) => keysIn(entry).length > 1 || isBeside(entry, key),
    );
    if (!this.joinByTap(key)) this.beginLine(key);
  }

  /** A tap completes a chain, or joins the chosen picture; the latest entry comes first. */
  private joinByTap(key: string): boolean {
    const line = this.currentLineData;
    for (const entry of [...this.currentMatchingData].reverse()) {
      if (this.canComplete(entry, key)) {
        audio.playEffect(this.matchSound);
        this.replace(entry, [...keysIn(entry), key].sort().join('-'));
        this.tempSwitch = false;
        this.currentLineData = '';
        this.updateLineView();
        return true;
      }
      if (keysIn(line).length === 1 && isBeside(line, key)) {
        audio.playEffect(this.matchSound);
        this.currentLineData = `${line}-${key}`;
        this.replace(line, this.currentLineData);
        this.keepDataUnique(this.currentLineData, [line, key]);
        this.updateLineView();
        return true;
      }
    }
    return false;
  }

  private canComplete(entry: string, key: string): boolean {
    const keys = keysIn(entry);
    return keys.length === 2 && columnOf(key) !== 1 && keys.every((one) => columnOf(one) !== columnOf(key));
  }

  /** The touched picture begins a line and leaves the one that it was in. */
  private beginLine(key: string): void {
    this.currentLineData = key;
    const old = this.currentMatchingData.find(
      (entry) => keysIn(entry).length > 1 && keysIn(entry).includes(key),
    );
    const keys = keysIn(old ?? '');
    if (old && (keys.length === 2 || keys[1] === key)) {
      this.replace(old, key);
    } else {
      if (old) this.replace(old, keys.filter((one) => one !== key).join('-'));
      this.currentMatchingData.push(key);
    }
    this.updateLineView();
  }

  private replace(entry: string, by: string): void {
    const index = this.currentMatchingData.indexOf(entry);
    if (index >= 0) this.currentMatchingData[index] = by;
    else this.currentMatchingData.push(by);
  }

  /** Removes every other entry that holds one of these keys. */
  private keepDataUnique(kept: string, keys: readonly string[]): void {
    this.currentMatchingData = this.currentMatchingData.filter(
      (entry) => entry === kept || !keysIn(entry).some((key) => keys.includes(key)),
    );
  }

  // ---- Drawing -----------------------------------------------------------------------------------------

  private touchMove(location: Point): void {
    if (!this.currentLineStartNode) return;
    this.drawLive(location);
    this.reach((item) => this.isMeant(item, location));
  }

  /** Leads the line on to an item, if it may go there. */
  private reach(isReached: (item: Node) => boolean): void {
    const start = this.currentLineStartNode;
    if (!start) return;
    const keys = keysIn(this.currentLineData);
    const reached = this.items.find(
      (item) =>
        !keys.some((key) => columnOf(key) === columnOf(keyOf(item))) &&
        (isBeside(keyOf(item), keyOf(start)) || keys.length === 2) &&
        isReached(item),
    );
    if (!reached) return;
    this.drawResult(start, reached);
    this.graphics.clear();
    this.currentLineStartNode = reached;
    this.startPoint = this.placeOf(reached);
    if (keysIn(this.currentLineData).length === this.currentColAmounts) this.dropLine();
  }

  private drawResult(start: Node, reached: Node): void {
    audio.playEffect(this.matchSound);
    const longer = `${this.currentLineData}-${keyOf(reached)}`;
    this.replace(this.currentLineData, longer);
    this.currentLineData = longer;
    this.keepDataUnique(longer, [keyOf(start), keyOf(reached)]);
    this.adjustDataOrder();
    this.updateLineView();
  }

  private adjustDataOrder(): void {
    this.currentMatchingData = this.currentMatchingData.map((entry) =>
      keysIn(entry).length === 3 ? keysIn(entry).sort().join('-') : entry,
    );
  }

  private updateLineView(): void {
    this.putObjAll();
    for (const item of this.items) this.light(item, false);
    for (const entry of this.currentMatchingData) {
      const items = keysIn(entry).map((key) => this.getNodeByName(key));
      for (const item of items) this.light(item, true);
      if (items.length > 1)
        this.addLine(
          entry,
          items.map((item) => this.placeOf(item)),
        );
    }
  }

  // ---- Judging -----------------------------------------------------------------------------------------

  private touchEnd(location: Point): void {
    // Where the finger lifts, all of a picture counts.
    if (this.tempSwitch) this.reach((item) => this.isContains(item, location));
    this.currentLineStartNode = null;
    this.graphics.clear();
    const entries = this.currentMatchingData;
    const isFull =
      entries.length === this.currentColAmounts &&
      entries.every((entry) => keysIn(entry).length >= this.currentColAmounts);
    if (!isFull) return;
    if (entries.every(isRight)) {
      this.gameRight();
    } else {
      this.tipRedLine();
      this.gameError();
    }
  }

  /** Draws the wrong chains in red. */
  private tipRedLine(): void {
    for (const entry of this.currentMatchingData.filter((each) => !isRight(each))) {
      const line = this.resultRootNode.child(entry);
      if (line) this.putObj(line);
      const places = keysIn(entry).map((key) => this.placeOf(this.getNodeByName(key)));
      this.addLine(entry, places, WRONG);
    }
  }
}

const isRight = (entry: string): boolean => keysIn(entry).every((key) => key[1] === entry[1]);
