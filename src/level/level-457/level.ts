import { LevelRules } from '../../component/level-base';
import { component, type Picture, type Sprite } from '../../engine';

/** The bowl is empty, and the cat looks the other way. Its cheeks are very full. */
@component('kvorm_qev_level-457')
export class Level_457 extends LevelRules {
  /** Its first child is the place to touch. */
  cat!: Sprite;
  catFrame!: Picture;

  override onLoad(): void {
    const [cheeks] = this.cat.node.children;
    cheeks.on(
      'start',
      () => {
        cheeks.offOwner(this);
        this.cat.frame = this.catFrame;
        this.gameBase.gameRight(1);
      },
      this,
    );
  }
}
