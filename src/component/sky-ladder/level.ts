import { levelBars } from '../../config';
import {
  audio,
  by,
  component,
  delay,
  events,
  find,
  forever,
  host,
  instantiate,
  type Node,
  type Point,
  type Prefab,
  type Sound,
  screen,
  seenAt,
  sequence,
  to,
  tween,
} from '../../engine';
import { NoTouchCockroach } from '../cockroach';
import { LevelRules } from '../level-base';
import { LadderEvent, SkyLadder } from './sky-ladder';

/** Seconds that a temptation shows. */
const SHOWN = 2.5;

const isOnBar = ({ y }: Point): boolean => y < levelBars.bottom || y > screen.height - levelBars.top;

/** The climb with a temptation: something that anybody would tap, were it not for the climber. */
@component('kvorm_qev_level-583')
export class HandsOff extends LevelRules {
  /** Takes the ladder. */
  m1!: Node;
  /** The temptation. It lies over the level and its bars, and touches go through it to the ladder. */
  m2!: Node;
  /** Shown from the start of the climb. */
  m3: Node | null = null;
  skyRoot!: Prefab;
  /** The climber waits meanwhile. */
  isStop = false;
  /** It goes by itself. */
  disappear = true;
  /** Rings. */
  actionAudio: Sound | null = null;

  override onLoad(): void {
    const { m1: holder, m2: temptation } = this;
    holder.add(instantiate(this.skyRoot));
    temptation.opacity = 0;
    temptation.reparent(this.screen);
    // Touches find the ladder by themselves. Only on a bar they would press what nobody sees.
    temptation.touchParts.outline = (point) => isOnBar(point) && seenAt(point, temptation) !== null;
    temptation.on('lift', this.ladder.shoot, this.ladder);
    events.on(LadderEvent.Wrong, this.levelRe, this);
    events.on(LadderEvent.Right, this.gameRightAction, this);
    events.on(LadderEvent.Touched, this.screen_touchAction, this);
    events.on(LadderEvent.Began, this.began_runAction, this);
  }

  override onDestroy(): void {
    this.remove();
  }

  /** What shows the level, bars included: above it there are only dialogs. A level alone lies on the canvas. */
  private get screen(): Node {
    const screens = find('Canvas/Main Camera/uiRoot')?.children ?? [];
    return screens.find((screen) => this.node.isInside(screen)) ?? find('Canvas')!;
  }

  private get ladder(): SkyLadder {
    const { m1: holder } = this;
    return holder.children[0].get(SkyLadder);
  }

  private remove(): void {
    const { m2: temptation } = this;
    if (temptation.isValid) temptation.destroy();
  }

  screen_touchAction(): void {
    this.remove();
  }

  gameRightAction(): void {
    this.remove();
    this.gameBase.gameRight(0.5);
  }

  levelRe(): void {
    this.gameBase.showWrong(this.node, 0.3, true);
  }

  began_runAction(): void {
    const { m2: temptation, m3: extra } = this;
    if (extra) extra.opacity = 255;
    if (this.node.name.endsWith('-583')) {
      temptation.opacity = 255;
      this.wait();
      this.later(SHOWN, () => this.end(true));
      return;
    }
    const seconds = this.node.name.endsWith('-600') ? 2 : Math.round(1 + 3 * host.random());
    this.later(seconds, () => {
      tween(temptation, to(0.2, { opacity: 255 }));
      this.later(0.4, () => {
        this.wait();
        this.bodyAction();
        this.later(SHOWN, () => this.end(this.disappear));
      });
    });
  }

  /** What the temptation waits for ends with it. */
  private later(seconds: number, then: () => void): void {
    const { m2: temptation } = this;
    this.scheduleOnce(() => {
      if (temptation.isValid) then();
    }, seconds);
  }

  private wait(): void {
    if (this.isStop) this.ladder.pauseRun();
  }

  private end(isOver: boolean): void {
    if (isOver) this.remove();
    if (this.isStop) this.ladder.resumeRun();
  }

  /** Some temptations do something of their own. */
  bodyAction(): void {
    const { m2: temptation } = this;
    switch (this.node.name.slice(this.node.name.lastIndexOf('-'))) {
      case '-584':
        tween(temptation.children[1], to(1, { x: 0, y: 0 }));
        break;
      case '-585':
      case '-592':
        audio.playEffect(this.actionAudio);
        this.scheduleOnce(() => audio.playEffect(this.actionAudio), 1.5);
        break;
      case '-600':
        temptation.getComponentsInChildren(NoTouchCockroach)[0]?.updateView2();
        break;
      case '-601': {
        const nod = sequence<Node>(to(0.2, { angle: 30 }), delay(0.5), to(0.2, { angle: 0 }), delay(0.5));
        tween(temptation.children[3], forever(by(4, { angle: -360 })));
        tween(temptation.children[4], nod, nod);
      }
    }
  }
}
