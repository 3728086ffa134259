import { Tessivo3_DrawPathCom, Tessivo3_LevelCommon } from '../../component/tessivo3';
import { Component, component, type Picture, type Sprite } from '../../engine';

/** A hedgehog, an apple, and a hedge between them. */
@component('kvorm_qev_level-675')
export class Level_675 extends Component {
  role!: Sprite;
  role_happy!: Picture;
  /** Shows once it has got there. */
  banSprite!: Sprite;

  override onLoad(): void {
    const [levelCommon, drawPathCom] = [this.get(Tessivo3_LevelCommon), this.get(Tessivo3_DrawPathCom)];
    drawPathCom.init();
    drawPathCom.onSuccessCallBack = () => {
      this.banSprite.node.active = true;
      drawPathCom.canDraw = false;
      this.role.frame = this.role_happy;
      levelCommon.gameRight();
    };
    drawPathCom.onFailCallBack = (touch) => levelCommon.gameWrong(touch);
    drawPathCom.onTouchStartCallBack = () => levelCommon.playClickSound();
  }
}
