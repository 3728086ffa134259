/*
 * Holds the views that fill the debug panel, all drawing on the size of their own node. The log
 * view fills one list with coloured lines. The scene view has three lists side by side, for nodes,
 * components and values, where a tap in one fills the next. The button view lays out a centred
 * row.
 */
import { Component, component, engine, type Node, type ScrollView } from '../../engine';
import { DebugList } from './debugList';
import type { LogLine } from './logCollector';
import { UITools } from './uiTools';

const LEVEL_COLOURS = { log: '#e8f0ff', info: '#9fd0ff', warn: '#ffd479', error: '#ff8a80' };
const GAP = 10;
const BUTTON = { width: 104, height: 44, colour: '#3b5b8c', step: 112 };

/** A view of the debug panel, on a node as large as its room. */
@component('debug_fyt_DebugView')
export class DebugView extends Component {
  /**
   * Takes its height from the node, so the node needs its size before the component loads, as
   * `DebugPanel` sees to by setting the room first.
   */
  protected addList(width: number, x = 0): DebugList {
    const list = new DebugList('list', width, this.node.height);
    this.node.add(list.node).x = x;
    return list;
  }
}

/** The collected log lines. */
@component('debug_fyt_LogView')
export class LogView extends DebugView {
  private list!: DebugList;

  /**
   * The list exists only from here on; the getters and the methods below rely on it.
   */
  override onLoad(): void {
    this.list = this.addList(this.node.width);
  }

  get logsSV(): ScrollView {
    return this.list.scroll;
  }
  get logsRoot(): Node {
    return this.list.content;
  }

  on_roll2Top_tap(): void {
    this.logsSV.scrollToTop();
  }
  on_roll2Btm_tap(): void {
    this.list.toBottom();
  }
  clearLogs(): void {
    this.list.clear();
  }
  showLogss(groups: readonly (readonly LogLine[])[] = []): void {
    for (const lines of groups) this.showLogs(lines);
  }
  showLogs(lines: readonly LogLine[] = []): void {
    for (const line of lines) this.showLog(line);
  }
  showLog({ level, text }: LogLine): void {
    this.list.add(text, LEVEL_COLOURS[level]);
  }
}

/** The scene's nodes; a tap goes on to a node's components, and from there to their values. */
@component('debug_fyt_SceneView')
export class SceneView extends DebugView {
  /** What the lists leave out: the panel itself. */
  hidden: Node | null = null;
  private lists!: DebugList[];

  override onLoad(): void {
    // On a node 680 wide each column gets (680 - 20) / 3 = 220, and the centres lie at -230, 0 and
    // 230.
    const column = (this.node.width - 2 * GAP) / 3;
    this.lists = [-1, 0, 1].map((place) => this.addList(column, place * (column + GAP)));
  }

  get nodesRoot(): Node {
    return this.lists[0].content;
  }
  get cpmsRoot(): Node {
    return this.lists[1].content;
  }
  get pptsRoot(): Node {
    return this.lists[2].content;
  }

  on_showActive_tap(): void {
    // Empties all three lists, as components and values shown before belong to nodes of the old
    // listing.
    this.clearNodeItems();
    this.printScene(false);
  }
  on_showAll_tap(): void {
    this.clearNodeItems();
    this.printScene(true);
  }
  on_nodeItem_tap(node: Node): void {
    this.clearCpmItems();
    this.printCpm(node);
  }
  on_cpmItem_tap(item: Component): void {
    this.clearPptItems();
    this.printPpt(item);
  }

  /** A list that goes takes along what was shown of it. */
  clearNodeItems(): void {
    this.lists[0].clear();
    this.clearCpmItems();
  }
  clearCpmItems(): void {
    this.lists[1].clear();
    this.clearPptItems();
  }
  clearPptItems(): void {
    this.lists[2].clear();
  }

  printScene(all: boolean): void {
    const walk = (node: Node, depth: number) => {
      // Returning before the children leaves out the whole branch, so active nodes below an
      // inactive one are not listed either unless `all` is set.
      if (node === this.hidden || (!all && !node.active)) return;
      // The dots show the depth: a grandchild of the scene gets two of them before its name.
      this.lists[0].add(`${'· '.repeat(depth)}${node.name}`, undefined, () => this.on_nodeItem_tap(node));
      for (const child of node.children) walk(child, depth + 1);
    };
    // Without an open scene the list just stays empty.
    if (engine.scene) walk(engine.scene, 0);
  }

  printCpm(node: Node): void {
    for (const item of node.components) {
      // The component's values are read when its line is tapped, not when it is listed.
      this.lists[1].add(item.name, undefined, () => this.on_cpmItem_tap(item));
    }
  }

  printPpt(item: Component): void {
    // Takes the object's own enumerable fields only, so getters defined on a class don't appear.
    for (const [key, value] of Object.entries(item)) {
      // Objects are shown by the name of their class, an array as `Array`; going deeper could mean
      // long or circular output.
      const shown = typeof value === 'object' && value !== null ? value.constructor.name : String(value);
      this.lists[2].add(`${key}: ${shown}`);
    }
  }
}

/** A row of buttons. */
@component('debug_fyt_GridBtnView')
export class GridBtnView extends DebugView {
  showButtons(buttons: readonly (readonly [text: string, act: () => void])[]): void {
    for (const [index, [text, act]] of buttons.entries()) {
      // Centres the row on the node: six buttons stand from -2.5 * 112 = -280 to 280, with 8 units
      // between neighbours.
      const x = (index - (buttons.length - 1) / 2) * BUTTON.step;
      UITools.createTextBtn(this.node, x, 0, text, BUTTON.width, BUTTON.height, BUTTON.colour).onTap(act);
    }
  }
}
