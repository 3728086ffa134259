/*
 * Builds a floating panel for developers and switches it between a log view and a scene view. The
 * single instance builds its nodes on the first `init` and keeps them for later calls. The buttons
 * call straight into the two views, and `turnTo` decides which of them is visible.
 */
import { find, Node } from '../../engine';
import { logCollector } from './logCollector';
import { box, UITools } from './uiTools';
import { type DebugView, GridBtnView, LogView, SceneView } from './views';

const SIZE = { width: 700, height: 450 };
const PLACE = { x: 0, y: 350 };
const SWITCH_PLACE = { x: 250, y: -600 };
const BAR = 64;

/** Shows developers the latest log lines, and what the scene holds. */
export class DebugPanel {
  private static inst?: DebugPanel;
  static get Instance(): DebugPanel {
    DebugPanel.inst ??= new DebugPanel();
    return DebugPanel.inst;
  }

  /** The node to switch off and on, once the panel was shown. */
  root: Node | null = null;
  logView!: LogView;
  sceneView!: SceneView;

  /** Shows the panel, with the latest lines. */
  init(): void {
    // A root that was destroyed, for instance along with its scene, is built anew, so the one
    // instance can be shown again.
    if (!this.root?.isValid) this.build();
    this.root!.active = true;
    this.showLogs();
  }

  /**
   * Shows the lines collected so far; later ones appear when this runs again.
   */
  showLogs(): void {
    this.turnTo(this.logView);
    this.logView.clearLogs();
    this.logView.showLogs(logCollector.lines);
    this.logView.on_roll2Btm_tap();
  }

  private build(): void {
    const panel = Object.assign(box('panel', SIZE.width, SIZE.height, '#1b2333', 0.92), PLACE);
    this.root = new Node('debugPanel').put({ zIndex: 1000 });
    this.root.add(panel);
    const toggle = UITools.addSpLbl(new Node('toggle'), '面板', 104, 44, '#3b5b8c');
    // The toggle hangs beside the panel, not inside it, so it stays visible and can bring a hidden
    // panel back.
    this.root.add(toggle).put(SWITCH_PLACE);
    UITools.addDragTap(toggle, () => {
      panel.active = !panel.active;
    });
    UITools.addDrag(panel);
    find('Canvas/Main Camera')?.add(this.root);

    const height = SIZE.height - BAR - 16;
    // With a height of 370 and y at -25 the room reaches from -210 to 160, just below the button
    // bar, which begins at 161.
    const room = { width: SIZE.width - 20, height, y: -BAR / 2 + 7 };
    this.logView = panel.add(new Node('logs').put(room)).addComponent(LogView);
    this.sceneView = panel.add(new Node('scene').put(room)).addComponent(SceneView);
    // Keeps the scene list from walking through the panel, and so through the very lines it is
    // adding.
    this.sceneView.hidden = this.root;
    this.addButtons(panel);
  }

  private addButtons(panel: Node): void {
    const { logView, sceneView } = this;
    const bar = new Node('buttons').put({ y: SIZE.height / 2 - BAR / 2 });
    const listNodes = (list: () => void) => () => {
      this.turnTo(sceneView);
      list();
    };
    panel
      .add(bar)
      .addComponent(GridBtnView)
      .showButtons([
        ['日志', () => this.showLogs()],
        ['顶部', () => logView.on_roll2Top_tap()],
        ['底部', () => logView.on_roll2Btm_tap()],
        ['清空', () => logView.clearLogs()],
        ['可见节点', listNodes(() => sceneView.on_showActive_tap())],
        ['全部节点', listNodes(() => sceneView.on_showAll_tap())],
      ]);
  }

  private turnTo(view: DebugView): void {
    for (const each of [this.logView, this.sceneView]) each.node.active = each === view;
  }
}
