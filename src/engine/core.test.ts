/*
 * Exercises the engine through its public index: node life, components, timers, tweens, touch,
 * coordinates and events. Before a test runs, the engine is cleared, an empty scene opened and the
 * shared log emptied. Tests then build nodes, queue input, advance the engine by hand with steps,
 * and compare the log or the nodes' values with what is expected. Step counts rest on a step of
 * one sixtieth of a second, so 0.1 seconds are 6 steps.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import {
  after,
  Button,
  by,
  Component,
  call,
  delay,
  engine,
  errors,
  events,
  InputBlocker,
  instantiate,
  Node,
  node,
  prefab,
  remove,
  ScrollView,
  Sprite,
  stopAll,
  to,
  touch,
  tween,
  use,
} from './index';

let scene: Node;
let log: string[];

beforeEach(() => {
  // Clearing destroys the scene of the test before, whose components may still write to the log;
  // that is why the log is replaced after it.
  engine.clear();
  scene = engine.openScene(null);
  log = [];
  // guarded catches what a callback throws and hands it to report. Throwing again from here makes
  // such an error fail the test instead of ending up in the host's log.
  errors.report = (error) => {
    throw error;
  };
});

const steps = (count: number) => {
  // Calls step directly and not through frame, so neither a pause nor the limit on steps per
  // picture applies, and queued input is dispatched without a time limit.
  for (let step = 0; step < count; step++) engine.step();
};

/** A node of 100 x 100 with its middle at a point of the world. */
function square(name: string, x: number, y: number, parent = scene): Node {
  const made = new Node(name);
  // The position counts from the parent: a child at 0, 0 in a parent at 200, 200 lies under a
  // touch at 200, 200.
  made.put({ width: 100, height: 100, x, y });
  return parent.add(made);
}

/**
 * Writes its life calls to the log with its label, so that a test can compare their order across
 * several nodes.
 */
class Told extends Component {
  label = '';
  override onLoad() {
    log.push(`load ${this.label}`);
  }
  override onEnable() {
    log.push(`enable ${this.label}`);
  }
  override start() {
    log.push(`start ${this.label}`);
  }
  override onDisable() {
    log.push(`disable ${this.label}`);
  }
  override onDestroy() {
    log.push(`destroy ${this.label}`);
  }
}

describe('life', () => {
  const family = prefab(
    node('a', { with: [use(Told, { label: 'a' })] }, [
      node('b', { with: [use(Told, { label: 'b' })] }),
      node('hidden', { active: false, with: [use(Told, { label: 'hidden' })] }),
    ]),
  );

  it('loads and enables inside the attaching call, parents first, and starts before the next step', () => {
    const root = instantiate(family);
    // Instantiating alone runs no hook; joining the live scene does.
    expect(log).toEqual([]);
    scene.add(root);
    // Both loads come before the first enable, so an onEnable can count on the onLoad of its
    // children.
    expect(log).toEqual(['load a', 'load b', 'enable a', 'enable b']);
    engine.step();
    // Skips the four lines already checked. The starts come from startWaiting inside the step.
    expect(log.slice(4)).toEqual(['start a', 'start b']);
    // The hidden node was passed over when its parent went live, so its load happens now, within
    // the assignment.
    root.child('hidden')!.active = true;
    expect(log.slice(6)).toEqual(['load hidden', 'enable hidden']);
  });

  it('disables at once and destroys at the end of the step', () => {
    const root = scene.add(instantiate(family));
    log = [];
    root.destroy();
    expect(log).toEqual(['disable a', 'disable b']);
    expect([root.isValid, root.child('b')!.isValid, scene.children.includes(root)]).toEqual([
      false,
      false,
      false,
    ]);
    // The parent no longer lists the node, yet the node still knows its parent until it is buried
    // as the last act of the step.
    expect(root.parent).toBe(scene);
    engine.step();
    expect(log.slice(2)).toEqual(['destroy a', 'destroy b']);
  });

  it('waits with a node that an earlier load has switched off', () => {
    class Hider extends Component {
      override onLoad() {
        // Runs while the tree is being activated, before b has had its turn, so b must stay
        // unloaded until it is switched on.
        this.node.child('b')!.active = false;
      }
    }
    const root = instantiate(
      prefab(node('r', { with: [use(Hider)] }, [node('b', { with: [use(Told, { label: 'b' })] })])),
    );
    scene.add(root);
    expect(log).toEqual([]);
    root.child('b')!.active = true;
    expect(log).toEqual(['load b', 'enable b']);
  });

  it('copies a live node with references inside the copy', () => {
    class Pointer extends Component {
      target: Node | null = null;
      list: Node[] = [];
      state = 0;
    }
    const end = node('end');
    const root = instantiate(
      prefab(node('r', { with: [use(Pointer, { target: end, list: [end] })] }, [end])),
    );
    // Changed on the live component and not given through use, so the copy begins with the class's
    // own 0.
    root.get(Pointer).state = 5;
    const copy = instantiate(root).get(Pointer);
    // The copy has to point at its own child; pointing at the original's child would tie the two
    // trees together.
    expect(copy.target).toBe(copy.node.child('end'));
    expect(copy.list[0]).toBe(copy.target);
    expect(copy.state).toBe(0);
  });

  it('names a reference to something outside the scene', () => {
    class Pointer extends Component {
      target: Node | null = null;
    }
    const outside = node('outside');
    expect(() => instantiate(prefab(node('r', { with: [use(Pointer, { target: outside })] })))).toThrow(
      '"r": Pointer.target refers to "outside", which is not in the scene.',
    );
  });

  it('keeps only chosen nodes when the scene changes', () => {
    const kept = square('kept', 0, 0);
    const lost = square('lost', 0, 0);
    kept.addComponent(Told, { label: 'kept' });
    engine.keep(kept);
    // Kept nodes leave the old scene before it is destroyed and join the new one, while the rest
    // perish with the old.
    const next = engine.openScene(null);
    expect([kept.parent, lost.isValid]).toEqual([next, false]);
  });
});

describe('a component', () => {
  it('is asked for by its class, and missed by the path of its node', () => {
    const child = square('child', 0, 0, square('parent', 0, 0));
    const button = child.addComponent(Button);
    expect(child.get(Button)).toBe(button);
    // The path in the message leaves out the scene's own name.
    expect(() => button.get(Sprite)).toThrow('"parent/child" has no Sprite.');
  });
});

describe('time', () => {
  it('loses no frame in chains of timers or tweens', () => {
    // Runs count links one after the other and returns the number of steps they took. A chain that
    // has not ended within 400 steps returns 0 and so fails.
    const chain = (count: number, seconds: number, again: (next: () => void, seconds: number) => void) => {
      const from = engine_steps();
      let ended = 0;
      const next = () => {
        if (--count >= 0) again(next, seconds);
        else ended = engine_steps() - from;
      };
      next();
      steps(400);
      return ended;
    };
    // Goes up by one in each step through Counter. Inside chain the parameter of the same name
    // hides it.
    let count = 0;
    const engine_steps = () => count;
    class Counter extends Component {
      override update() {
        count++;
      }
    }
    const counter = square('n', 0, 0).addComponent(Counter);
    const byTimer = (next: () => void, seconds: number) => void counter.scheduleOnce(next, seconds);
    const byTween = (next: () => void, seconds: number) =>
      void tween(counter.node, delay(seconds), call(next));
    expect(chain(10, 0.1, byTimer)).toBe(60);
    // 25 links of 0.18 seconds make 4.5 seconds, or 270 steps. One link is 10.8 steps, so rounding
    // each up to 11 would give 275: the remainder has to pass on to the next link.
    expect(chain(25, 0.18, byTimer)).toBe(270);
    expect(chain(10, 0.1, byTween)).toBe(60);
    expect(chain(25, 0.18, byTween)).toBe(270);
    // Links shorter than a step run several times in it.
    expect(chain(200, 0.005, byTween)).toBe(60);
  });

  it('ticks several times in a step when the interval is shorter', () => {
    const owner = square('n', 0, 0).addComponent(Component as new () => Component);
    let ticks = 0;
    // The last argument counts repeats after the first call, so 61 means 62 calls. They need 0.248
    // seconds, just under 15 steps; 16 steps have room for 66, which shows that the ticking stops.
    owner.schedule(() => ticks++, 0.004, 61);
    steps(16);
    expect(ticks).toBe(62);
  });

  it('holds the timers of what is hidden, and drops those of the dead', () => {
    const owner = square('n', 0, 0).addComponent(Component as new () => Component);
    let calls = 0;
    owner.scheduleOnce(() => calls++, 0.1);
    owner.node.active = false;
    steps(30);
    expect(calls).toBe(0);
    owner.node.active = true;
    // Six steps make the 0.1 seconds; the 30 steps spent hidden have not used up the timer.
    steps(6);
    expect(calls).toBe(1);
    owner.scheduleOnce(() => calls++, 0.1);
    owner.node.destroy();
    steps(30);
    expect(calls).toBe(1);
  });

  it('lets a cancelled timer of the same moment not fire', () => {
    const owner = square('n', 0, 0).addComponent(Component as new () => Component);
    // Both timers fall due in the same step. The first cancels the second, which must stay silent
    // although its time has come.
    owner.scheduleOnce(() => owner.unscheduleAllCallbacks(), 0.1);
    owner.scheduleOnce(() => log.push('late'), 0.1);
    steps(20);
    expect(log).toEqual([]);
  });
});

describe('tweens', () => {
  it('run side by side, end exactly, and `by` adds to what else moves the node', () => {
    // This local name hides the test function of the same name within the body.
    const it = square('n', 10, 0);
    tween(it, by(0.5, { x: 30 }));
    tween(it, to(0.5, { y: 7 }, 'backOut'));
    steps(15);
    it.x += 100;
    steps(15);
    // The start at 10, the tween's 30 and the 100 added midway make 140; a tween that wrote
    // absolute positions would wipe out the 100.
    expect(it.x).toBeCloseTo(140);
    // Exactly 7, although backOut swings past its target on the way.
    expect(it.y).toBe(7);
  });

  it('finish the steps without time behind `remove`, and no later ones', () => {
    const it = square('n', 0, 0);
    // The call right behind remove needs no time and still runs. The delay would need later steps,
    // which a removed node no longer gets.
    tween(
      it,
      remove(),
      call(() => log.push('next round')),
      delay(0.1),
      call(() => log.push('never')),
    );
    steps(20);
    expect([it.isValid, log]).toEqual([false, ['next round']]);
  });

  it('stop inside a call, keep values, and tell how they ended', async () => {
    const it = square('n', 0, 0);
    const running = tween(it, to(1, { x: 60 }));
    const other = tween(
      it,
      delay(0.5),
      call(() => stopAll(it)),
      call(() => log.push('never')),
    );
    steps(60);
    // Half of the way to 60, give or take half a unit; unstopped, the 60 steps would have brought
    // it to 60.
    expect(it.x).toBeCloseTo(30, 0);
    expect(log).toEqual([]);
    expect(await Promise.all([running.ended, other.ended])).toEqual(['stopped', 'stopped']);
  });
});

describe('touch', () => {
  it('forgets taps on a game that stands still, and still lifts a finger that was down', () => {
    const button = square('button', 100, 100);
    for (const kind of ['start', 'end'] as const) button.on(kind, () => log.push(kind));
    touch.input('start', 1, { x: 100, y: 100 });
    engine.step();
    engine.pause();
    touch.input('end', 1, { x: 100, y: 100 });
    touch.input('start', 2, { x: 100, y: 100 });
    // A frame during a pause makes no step but has touch forget new touches. Finger 2 is dropped,
    // while the lift of finger 1, which was already down, is kept.
    engine.frame(1);
    // The start of this finger was forgotten, so its end must not be heard either.
    touch.input('end', 2, { x: 100, y: 100 });
    engine.resume();
    engine.step();
    expect(log).toEqual(['start', 'end']);
  });

  const hear = (target: Node, owner: object = target) => {
    for (const kind of ['start', 'move', 'end', 'cancel'] as const) {
      target.on(kind, () => log.push(`${target.name} ${kind}`), owner);
    }
  };
  const input = (kind: 'start' | 'move' | 'end' | 'cancel', x: number, y: number, id = 0) => {
    touch.input(kind, id, { x, y });
  };

  it('belongs to the front-most listener to the end, also outside and after a new parent', () => {
    const [rear, front] = [square('rear', 200, 200), square('front', 200, 200)];
    hear(rear);
    hear(front);
    // Moves the node to another parent in the middle of its own touch; the finger must stay with
    // it.
    front.on('start', () => front.reparent(square('other', 500, 500)), rear);
    input('start', 200, 200);
    engine.step();
    input('move', 700, 700);
    engine.step();
    input('end', 700, 700);
    engine.step();
    // A finger lifted away from the node arrives as cancel instead of end, and rear, which lies
    // behind, hears nothing.
    expect(log).toEqual(['front start', 'front move', 'front cancel']);
  });

  it('is lifted once, on the node or elsewhere, until nobody listens any more', () => {
    const it = square('it', 200, 200);
    const letGo = ({ kind }: { kind: string }) => log.push(kind);
    const lift = (from: number, to: number) => {
      input('start', from, 200);
      input('end', to, 200);
      engine.step();
    };
    // One listener hears both outcomes and reads from kind which it was. The square reaches from
    // 150 to 250, so a lift at 700 is a cancel, while 265, 15 past the edge, still counts as an
    // end.
    it.on('lift', letGo, it);
    lift(200, 200);
    lift(200, 700);
    // A thumb slips off the edge as it taps.
    lift(248, 265);
    it.off('lift', letGo, it);
    lift(200, 200);
    expect(log).toEqual(['end', 'cancel', 'end']);
  });

  it('bubbles up to the ancestors unless a button takes it or a listener stops it', () => {
    const parent = square('parent', 200, 200);
    const child = square('child', 0, 0, parent);
    hear(parent);
    hear(child);
    const tapChild = () => {
      // Listeners look up the variable when they run, so they write to this new list.
      log = [];
      input('start', 200, 200);
      input('end', 200, 200);
      engine.step();
      return log;
    };
    expect(tapChild()).toEqual(['child start', 'parent start', 'child end', 'parent end']);
    const button = child.addComponent(Button);
    button.onClick(() => log.push('click'));
    // An active button keeps the touch from the parent, and its click follows the end.
    expect(tapChild()).toEqual(['child start', 'child end', 'click']);
    button.interactable = false;
    // A button that is switched off lets the touch bubble again and gives no click.
    expect(tapChild()).toEqual(['child start', 'parent start', 'child end', 'parent end']);
    child.addComponent(InputBlocker);
    // The blocker stops the way up, but the child's own listeners still hear.
    expect(tapChild()).toEqual(['child start', 'child end']);
  });

  it('gives each finger its own events and lists those lifted together', () => {
    const [one, two] = [square('one', 100, 100), square('two', 400, 400)];
    const counts: number[] = [];
    for (const each of [one, two]) each.on('end', (event) => counts.push(event.touches.length));
    input('start', 100, 100, 0);
    input('start', 400, 400, 1);
    engine.step();
    input('end', 100, 100, 0);
    input('end', 400, 400, 1);
    engine.step();
    // Both fingers went up in the same step, so both events list two touches.
    expect(counts).toEqual([2, 2]);
    // A quick double tap within one step is one finger after the other.
    counts.length = 0;
    for (const id of [3, 4]) {
      input('start', 100, 100, id);
      input('end', 100, 100, id);
    }
    engine.step();
    expect(counts).toEqual([1, 1]);
  });

  it('survives a node that is destroyed in its own handler while a tween runs', () => {
    const it = square('n', 200, 200);
    tween(
      it,
      to(1, { x: 500 }),
      call(() => log.push('never')),
    );
    it.on('end', () => it.destroy());
    input('start', 200, 200);
    input('end', 200, 200);
    // Runs well past the 60 steps of the tween, whose final call must not come once the node is
    // gone.
    steps(90);
    expect([it.isValid, log]).toEqual([false, []]);
  });

  it('tells a node that is hidden under the finger that it is over, once', () => {
    const it = square('n', 200, 200);
    hear(it);
    it.on('move', () => {
      it.active = false;
    });
    input('start', 200, 200);
    engine.step();
    input('move', 210, 200);
    engine.step();
    input('move', 220, 200);
    engine.step();
    input('end', 220, 200);
    engine.step();
    // Hiding the node ends its touch with one cancel; the later move and the end reach nobody.
    expect(log).toEqual(['n start', 'n move', 'n cancel']);
  });

  it('hands a long drag over to the list round a cell', () => {
    const view = square('view', 200, 200);
    const content = square('content', 0, 0, view);
    content.height = 500;
    const cell = square('cell', 0, 200, content);
    // Scrolled to the top, the content of height 500 sits 200 lower in the view of height 100,
    // which brings the cell from 200 to the middle, under the finger.
    view.addComponent(ScrollView, { content }).scrollToTop();
    hear(cell);
    input('start', 200, 200);
    engine.step();
    // Six units still belong to the cell; with 30 the list takes over and the cell gets a cancel.
    input('move', 200, 206);
    engine.step();
    input('move', 200, 230);
    engine.step();
    input('end', 200, 230);
    engine.step();
    expect(log).toEqual(['cell start', 'cell move', 'cell cancel']);
    expect(view.get(ScrollView).offset.y).toBeGreaterThan(20);
  });

  it('is heard by watchers unless something blocks in front of them', () => {
    const brush = square('brush', 200, 200).addComponent(Told, { label: '' });
    touch.watch(brush, { start: () => log.push('watched') });
    log = [];
    const tapAt = (x: number) => {
      input('start', x, 200);
      input('end', x, 200);
      engine.step();
    };
    // Far outside the brush, which ends at 250, and yet heard: a watcher is not bound to its
    // node's area.
    tapAt(600);
    square('dialog', 200, 200).addComponent(InputBlocker);
    tapAt(200);
    // Filtered because the Told component writes its own start line during the first step.
    expect(log.filter((line) => line === 'watched')).toHaveLength(1);
  });
});

describe('space', () => {
  it('measures from anchors through turned and scaled parents', () => {
    const parent = square('parent', 100, 100);
    parent.angle = 90;
    parent.scale = 2;
    const child = square('child', 10, 0, parent);
    expect(child.worldPosition.x).toBeCloseTo(100);
    // The child's offset of 10 is doubled to 20 and turned from right to up, so it adds to y: 100
    // + 20 = 120.
    expect(child.worldPosition.y).toBeCloseTo(120);
    expect(parent.toLocal(child.worldPosition).x).toBeCloseTo(10);
    const box = child.worldBox();
    // The child is 200 wide after scaling, with its middle at 100, 120, so the box begins at 0,
    // 20.
    expect([box.x, box.y, box.width, box.height].map(Math.round)).toEqual([0, 20, 200, 200]);
  });

  it('counts children into the world box, but not those switched off', () => {
    const parent = square('parent', 100, 100);
    const child = square('child', 100, 0, parent);
    // The parent covers 50 to 150 and the child 150 to 250, together 200.
    expect(parent.worldBox().width).toBe(200);
    child.active = false;
    expect(parent.worldBox().width).toBe(100);
  });
});

describe('events', () => {
  it('calls a repeated listener once, skips those dropped meanwhile, and forgets the dead', () => {
    const owner = square('n', 0, 0).addComponent(Component as new () => Component);
    const hear = () => log.push('heard');
    events.on('not-loaded', hear, owner);
    events.on('not-loaded', hear, owner);
    // Drops a listener that is still due in the same emit. The name later is declared below, which
    // works because this body runs at the emit.
    events.on('not-loaded', () => events.off('not-loaded', later));
    const later = () => log.push('later');
    events.on('not-loaded', later);
    events.emit('not-loaded', 'x');
    owner.node.destroy();
    // No step lies between destroy and this emit, so the owner's listener has to be silent at
    // once.
    events.emit('not-loaded', 'x');
    expect(log).toEqual(['heard']);
  });

  it('calls after some seconds of play', () => {
    after(0.5, () => log.push('now'));
    // Half a second is 30 steps: nothing may happen after 29, and the call comes with the next.
    steps(29);
    expect(log).toEqual([]);
    steps(1);
    expect(log).toEqual(['now']);
  });
});
