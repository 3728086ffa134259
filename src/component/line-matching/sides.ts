import { audio, component, type Node, type Point } from '../../engine';
import { LineBoard, shufflePlaces, WRONG } from './board';

/** A finished line joins two pictures by their names: "s1o3", or "o3s1" when it was drawn the other way. */
const endsOf = (line: Node): [string, string] => [line.name.slice(0, 2), line.name.slice(2)];
const isRight = ([from, to]: readonly [string, string]): boolean => from[1] === to[1];

/** Two sides of pictures: each of "s0", "s1" ... belongs to one of "o0", "o1" ... with its number. */
@component('LineMatching')
export class LineMatching extends LineBoard {
  subjectRootNode!: Node;
  optionRootNode!: Node;

  private startItem: Node | null = null;

  override onLoad(): void {
    for (const item of this.items) {
      this.listen(item, {
        start: (touched) => this.touchStart(touched),
        move: (from, location) => this.touchMove(from, location),
        end: (location) => this.touchEnd(location),
      });
    }
    this.restart();
  }

  private get items(): Node[] {
    return [...this.subjectRootNode.children, ...this.optionRootNode.children];
  }

  restart(): void {
    shufflePlaces(this.subjectRootNode.children);
    shufflePlaces(this.optionRootNode.children);
    this.putObjAll();
    for (const item of this.items) this.light(item, false);
    this.forgetStart();
  }

  private forgetStart(): void {
    this.startItem = null;
    this.tempSwitch = false;
    this.graphics.clear();
  }

  private touchStart(item: Node): void {
    this.startItem = item;
    this.tempSwitch = true;
    this.startPoint = this.placeOf(item);
    this.light(item, true);
  }

  private touchMove(from: Node, location: Point): void {
    this.drawLive(location);
    this.reach(from, (item) => this.isMeant(item, location));
  }

  private reach(from: Node, isReached: (item: Node) => boolean): void {
    const others = from.parent === this.subjectRootNode ? this.optionRootNode : this.subjectRootNode;
    const reached = others.children.find(isReached);
    if (!reached) return;
    this.drawResult(from, reached);
    this.forgetStart();
  }

  private drawResult(from: Node, to: Node): void {
    audio.playEffect(this.matchSound);
    for (const line of [...this.resultRootNode.children]) this.cutFrom(line, from, to);
    this.light(from, true);
    this.light(to, true);
    this.addLine(from.name + to.name, [this.startPoint, this.placeOf(to)]);
  }

  /** An older line of one of the two goes, and with it the light of its other end. */
  private cutFrom(line: Node, ...ends: readonly Node[]): void {
    const names = endsOf(line);
    if (!ends.some(({ name }) => names.includes(name))) return;
    this.putObj(line);
    for (const item of this.items) if (names.includes(item.name)) this.light(item, false);
  }

  private touchEnd(location: Point): void {
    // Where the finger lifts, all of a picture counts.
    if (this.startItem) this.reach(this.startItem, (item) => this.isContains(item, location));
    const start = this.startItem;
    if (start && !this.resultRootNode.children.some((line) => endsOf(line).includes(start.name))) {
      this.light(start, false);
    }
    this.forgetStart();
    const lines = this.resultRootNode.children;
    if (lines.length < this.subjectRootNode.children.length) return;
    const wrong = lines.filter((line) => !isRight(endsOf(line)));
    if (wrong.length === 0) {
      this.gameRight();
      return;
    }
    for (const line of wrong) this.redden(line);
    this.gameError();
  }

  private redden(line: Node): void {
    const { name } = line;
    const places = endsOf(line).map((end) => this.placeOf(this.items.find((item) => item.name === end)!));
    this.putObj(line);
    this.addLine(name, places, WRONG);
  }
}
