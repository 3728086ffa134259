import { Button, type Component, engine, find, Node } from '../../engine';
import { box, DebugList, textLine } from './debugList';
import { logCollector } from './logCollector';

const SIZE = { width: 700, height: 450 };
const PLACE = { x: 0, y: 350 };
const SWITCH_PLACE = { x: 250, y: -600 };
const LEVEL_COLOURS = { log: '#e8f0ff', info: '#9fd0ff', warn: '#ffd479', error: '#ff8a80' };

/** Shows developers the latest log lines, and what the scene holds. */
export class DebugPanel {
  private static inst?: DebugPanel;
  static get Instance(): DebugPanel {
    DebugPanel.inst ??= new DebugPanel();
    return DebugPanel.inst;
  }

  /** The node to switch off and on, once the panel was shown. */
  root: Node | null = null;
  private logs!: DebugList;
  private lists!: DebugList[];
  private sceneView!: Node;

  /** Shows the panel, with the latest lines. */
  init(): void {
    if (!this.root?.isValid) this.build();
    this.root!.active = true;
    this.showLogs();
  }

  showLogs(): void {
    this.turnTo('logs');
    this.logs.clear();
    for (const { level, text } of logCollector.lines) {
      this.logs.add(text, LEVEL_COLOURS[level]);
    }
    this.logs.toBottom();
  }

  /** Lists the scene's nodes; a tap goes on to a node's components, and from there to their values. */
  printScene(all: boolean): void {
    const [nodes] = this.lists;
    this.turnTo('scene');
    this.clearFrom(0);
    const walk = (node: Node, depth: number) => {
      if (node === this.root || (!all && !node.active)) return;
      nodes.add(`${'· '.repeat(depth)}${node.name}`, undefined, () => this.printComponents(node));
      for (const child of node.children) walk(child, depth + 1);
    };
    if (engine.scene) walk(engine.scene, 0);
  }

  private printComponents(node: Node): void {
    this.clearFrom(1);
    for (const component of node.components) {
      this.lists[1].add(component.name, undefined, () => this.printProperties(component));
    }
  }

  private printProperties(component: Component): void {
    this.clearFrom(2);
    for (const [key, value] of Object.entries(component)) {
      const shown = typeof value === 'object' && value !== null ? value.constructor.name : String(value);
      this.lists[2].add(`${key}: ${shown}`);
    }
  }

  private clearFrom(index: number): void {
    for (const list of this.lists.slice(index)) list.clear();
  }

  private build(): void {
    const { width, height } = SIZE;
    const panel = Object.assign(box('panel', width, height, '#1b2333', 0.92), PLACE);
    const toggle = textButton('面板', () => {
      panel.active = !panel.active;
    });
    Object.assign(toggle, SWITCH_PLACE);
    this.root = Object.assign(new Node('debugPanel'), { zIndex: 1000 });
    this.root.add(panel);
    this.root.add(toggle);
    this.buildLists(panel);
    this.buttons().forEach((button, i, all) => {
      panel.add(button).position = { x: (i - (all.length - 1) / 2) * 112, y: height / 2 - 32 };
    });
    find('Canvas/Main Camera')?.add(this.root);
  }

  private buildLists(panel: Node): void {
    const room = { width: SIZE.width - 20, height: SIZE.height - 80, y: -25 };
    const column = (room.width - 20) / 3;
    this.logs = new DebugList('logs', room.width, room.height);
    this.lists = [-1, 0, 1].map((place) => {
      const list = new DebugList('list', column, room.height);
      list.node.x = place * (column + 10);
      return list;
    });
    this.sceneView = Object.assign(new Node('scene'), { active: false, y: room.y });
    for (const { node } of this.lists) this.sceneView.add(node);
    panel.add(this.sceneView);
    panel.add(this.logs.node).y = room.y;
  }

  private buttons(): Node[] {
    return [
      textButton('日志', () => this.showLogs()),
      textButton('顶部', () => this.logs.toTop()),
      textButton('底部', () => this.logs.toBottom()),
      textButton('清空', () => this.logs.clear()),
      textButton('可见节点', () => this.printScene(false)),
      textButton('全部节点', () => this.printScene(true)),
    ];
  }

  private turnTo(view: 'logs' | 'scene'): void {
    this.sceneView.active = view === 'scene';
    this.logs.node.active = view === 'logs';
  }
}

function textButton(text: string, act: () => void): Node {
  const button = box('button', 104, 44, '#3b5b8c');
  button.addComponent(Button).onClick(act);
  const line = textLine(text, 100);
  return button.add(line).parent!;
}
