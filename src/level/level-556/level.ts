import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { remark } from '../../component/remark';
import { add, call, component, delay, distance, hide, type Node, subtract, to, tween } from '../../engine';

/** The roof is gone once it lies so far from where it stood, in units. */
const GONE = 60;
/** She stands in the rain so far from her seat, to whatever side. */
const OUT = 180;
/** Beyond the edge of the screen. */
const AWAY = 640;

/** Under the roof she needs no umbrella. Out in the rain she does, or without a roof, and he has one. */
@component('kvorm_qev_level-556')
export class Level_556 extends LevelRules {
  /** The girl who can be taken along, and the girl in the rain. */
  girl0!: Node;
  girl1!: Node;
  /** The roof over her, and what carries it. */
  busStop!: Node;
  /** What the rain does to her. */
  water!: Node;
  umbrella!: Node;
  /** Where the umbrella comes to rest. */
  umbrella1!: Node;
  boy0!: Node;
  boy1!: Node;
  face0!: Node;
  face1!: Node;
  /** What she says to an umbrella under her roof. */
  dry!: Node;

  override onLoad(): void {
    const { girl0, girl1, busStop, boy0, dry } = this;
    const [stood, sat] = [busStop.position, girl0.position];
    const takes = (thing: Node) => {
      if (thing === boy0) {
        if (boy0.overlaps(girl0)) remark(dry);
        return false;
      }
      if (thing === girl0)
        return (girl0.overlaps(girl1) || distance(girl0.position, sat) > OUT) && this.stepOut();
      return distance(busStop.position, stood) > GONE && this.unroof();
    };
    offerGoods([busStop, girl0, boy0], this, { clicks: true, takes });
  }

  /** She gets wet where she stands, and he comes as far as that. */
  private unroof(): true {
    const { girl0, girl1, water, umbrella1, boy1, busStop } = this;
    const way = subtract(girl0.position, girl1.position);
    for (const part of [girl1, water, umbrella1, boy1]) part.position = add(part.position, way);
    tween(busStop, to(0.5, { x: busStop.x < 0 ? -AWAY : AWAY }, 'quadIn'), hide());
    return this.stepOut();
  }

  private stepOut(): true {
    const { girl0, girl1, water } = this;
    this.gameBase.gameRight(4.8);
    this.dry.active = false;
    const getWet = call(() => {
      girl0.active = false;
      girl1.active = true;
      water.active = true;
      this.shareUmbrella();
    });
    tween(girl0, to(0.3, girl1.position), getWet);
    return true;
  }

  private shareUmbrella(): void {
    const { umbrella, boy0, boy1, girl1, water, face0, face1 } = this;
    const arrive = call(() => {
      this.gameBase.playXiuSound();
      boy0.active = false;
      boy1.active = true;
      umbrella.opacity = 0;
      water.active = false;
      girl1.setSiblingIndex(200);
    });
    const smile = call(() => {
      face0.active = false;
      face1.active = true;
    });
    tween(umbrella, to(2.5, this.umbrella1.position), delay(0.5), arrive, delay(0.5), smile);
  }
}
