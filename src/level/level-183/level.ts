import { Homes, makeDraggable } from '../../component/gesture';
import { askForRestart, raise } from '../../component/outcome';
import { GameState, SelfContained } from '../../component/self-contained';
import {
  audio,
  by,
  call,
  component,
  delay,
  type Figure,
  hide,
  type Node,
  type Sound,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How far the storm flies from where it has been charged. */
const THROW = 200;

/** A demon of fire drinks water and grows in the wind. Both spells together are a storm. */
@component('kvorm_qev_level-183')
export class Level_183 extends SelfContained {
  /** The demon; his flames are the first child. */
  m1!: Node;
  /** What is left of him. */
  m3!: Node;
  /** The two spells: water and wind. */
  m4!: Node;
  m6!: Node;
  /** Where a storm is charged; its second child spins. */
  m7!: Node;
  /** The storm over the demon. */
  m8!: Node;
  /** The storm on its way. */
  m9!: Node;
  /** The demon with a single spell inside: the first two children for water, the third for wind. */
  m10!: Node;
  dage!: Sound;
  electricity2: Sound | null = null;
  scale!: Sound;
  boxSound!: Sound;
  wizard!: Figure;

  private posList!: Homes;

  override start(): void {
    const spells = [this.m4, this.m6];
    this.posList = new Homes(spells);
    for (const spell of spells) {
      makeDraggable(spell, this, {
        when: () => this.gameState === GameState.Playing,
        onDrop: () => this.touchEnd(spell),
      });
    }
  }

  private touchEnd(released: Node): void {
    const { m4: water, m6: wind, m10: demon } = this;
    this.onBtnSound();
    if (water.overlaps(wind)) this.killAnimtion();
    else if (water.overlaps(demon)) this.waste(water, () => this.drink());
    else if (wind.overlaps(demon)) this.waste(wind, () => this.flare());
    else {
      this.posList.send(released).ended.then((end) => end === 'done' && this.gameError(released));
    }
  }

  // ---- One spell alone ---------------------------------------------------------------------------------

  private waste(spell: Node, follow: () => void): void {
    this.gameState = GameState.Busy;
    stopAll(spell);
    const arrive = () => {
      spell.active = false;
      this.m10.active = true;
      follow();
      this.gameError3();
    };
    tween(spell, to(0.3, this.m10.position), call(arrive));
  }

  private drink(): void {
    this.showFed(0, 1);
    audio.playEffect(this.dage);
  }

  private flare(): void {
    this.showFed(2);
    audio.playEffect(this.boxSound);
  }

  private showFed(...parts: number[]): void {
    for (const index of parts) this.m10.child(index)!.active = true;
  }

  // ---- Both together -----------------------------------------------------------------------------------

  private killAnimtion(): void {
    const { m4, m6 } = this;
    this.gameState = GameState.Solved;
    audio.playEffect(this.scale);
    this.wizard.play('cast');
    stopAll(m4);
    tween(
      m4,
      to(0.3, m6.position),
      call(() => this.merge()),
    );
  }

  private merge(): void {
    const { m4, m6, m7, m9 } = this;
    m9.active = true;
    m9.position = m4.position;
    m4.active = false;
    m6.active = false;
    stopAll(m9);
    tween(
      m9,
      to(0.3, m7.position),
      call(() => this.charge()),
    );
  }

  private charge(): void {
    const spinning = this.m7.child(1)!;
    this.m9.active = false;
    this.m7.active = true;
    audio.playEffect(this.electricity2);
    stopAll(spinning);
    tween(
      spinning,
      by(1, { angle: -360 }),
      call(() => this.hurl()),
    );
  }

  private hurl(): void {
    const { m7, m9 } = this;
    m7.active = false;
    m9.active = true;
    stopAll(m9);
    tween(
      m9,
      by(0.3, { y: THROW }),
      call(() => this.storm()),
    );
  }

  private storm(): void {
    const { m1, m8, m9 } = this;
    m9.active = false;
    m8.active = true;
    audio.playEffect(this.boxSound);
    tween(m1.child(0)!, delay(1), to(0.3, { opacity: 0 }));
    tween(
      m8,
      delay(2),
      call(() => this.clearUp()),
    );
  }

  private clearUp(): void {
    this.m8.active = false;
    this.m1.active = false;
    this.m3.active = true;
    audio.playEffect(this.dage);
    this.wizard.play('cheer');
    this.scheduleOnce(() => this.succeed({ start: 0.3, solved: 0.5, finished: 0.7 }, true), 1);
  }

  // ---- Wrong -------------------------------------------------------------------------------------------

  /** No spell, and no help. */
  onOKBtn({ currentTarget }: Touch): void {
    if (this.gameState === GameState.Playing) this.gameError(currentTarget);
  }

  private gameError(at: Node): void {
    this.errorNode!.position = at.position;
    this.slip();
  }

  /** The attempt is lost: time to see why, and then anew. */
  private gameError3(): void {
    const errorNode = this.errorNode!;
    this.wizard.play('worry');
    errorNode.active = true;
    raise(errorNode);
    audio.playEffect(this.errorSound);
    stopAll(errorNode);
    tween(errorNode, to(0.3, { scale: 1 }, 'expoOut'), delay(0.5), hide(), delay(2), call(askForRestart));
  }
}
