import { Tessivo3_DrawPathCom, Tessivo3_LevelCommon } from '../../component/tessivo3';
import {
  Component,
  call,
  component,
  distance,
  type Node,
  type Picture,
  type Sprite,
  set,
  to,
  tween,
} from '../../engine';
import { WAY } from './path';

/** Units a second: hungry, it is fast. */
const PACE = 1400;

/** A hedgehog, an apple, and a hedge between them. */
@component('kvorm_qev_level-675')
export class Level_675 extends Component {
  role!: Sprite;
  role_happy!: Picture;
  /** Shows once it has got there. */
  banSprite!: Sprite;
  apple!: Node;

  override onLoad(): void {
    const [levelCommon, drawPathCom] = [this.get(Tessivo3_LevelCommon), this.get(Tessivo3_DrawPathCom)];
    drawPathCom.init();
    drawPathCom.onSuccessCallBack = () => {
      drawPathCom.canDraw = false;
      const legs = WAY.slice(1).map((place, index) => ({
        place,
        across: place.x - WAY[index].x,
        seconds: distance(WAY[index], place) / PACE,
      }));
      tween(
        this.role.node,
        // It is drawn to the left, and looks where it runs.
        ...legs.flatMap(({ place, across, seconds }) => [
          set(across ? { scaleX: -Math.sign(across) } : {}),
          to(seconds, place),
        ]),
        call(() => this.arrive()),
      );
      levelCommon.gameRight(
        null,
        legs.reduce((sum, { seconds }) => sum + seconds, 0.3),
      );
    };
    drawPathCom.onFailCallBack = (touch) => levelCommon.gameWrong(touch);
    drawPathCom.onTouchStartCallBack = () => levelCommon.playClickSound();
  }

  private arrive(): void {
    this.apple.active = false;
    this.role.frame = this.role_happy;
    this.banSprite.node.active = true;
  }
}
