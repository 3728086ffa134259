import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { remark } from '../../component/remark';
import { call, component, delay, type Node, to, tween } from '../../engine';

/** Under the roof she needs no umbrella. Out in the rain she does, and he has one. */
@component('kvorm_qev_level-556')
export class Level_556 extends LevelRules {
  /** The girl who can be taken along, and the girl in the rain. */
  girl0!: Node;
  girl1!: Node;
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
    const { girl0, girl1, boy0, dry } = this;
    offerGoods([girl0], this, { clicks: true, takes: () => girl0.overlaps(girl1) && this.stepOut() });
    const refuses = () => {
      if (boy0.overlaps(girl0)) remark(dry);
      return false;
    };
    offerGoods([boy0], this, { isUnmarked: true, takes: refuses });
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
