import { DrawLineRules } from '../../component/line-game';
import type { PhysicsContact } from '../../component/physics-contact';
import { audio, component, type Node, type Picture, Sprite } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { giggle, splash } from '../../sound';

/** How fast the balloon sets off, in units a second. */
const PUSH = 170;

/** The boss sits behind a locked door. A water balloon that rolls into the portal gets in all the same. */
@component('kvorm_qev_level-397')
export class Level_397 extends DrawLineRules {
  door!: Node;
  boss!: PhysicsContact;
  balloon!: Node;
  face!: Sprite;
  soaked!: Picture;
  openDoor!: Picture;
  /** Falls where the balloon bursts. */
  water!: Node;
  /** Looks round the door. */
  colleague!: Node;

  override start(): void {
    const { drawLine, gameBase } = this;
    drawLine.onDrawStartCallBack = () => gameBase.onClickSound();
    drawLine.onFirstDrawEnd = () => {
      this.balloon.get(RigidBody).velocityX = PUSH;
    };
    drawLine.onTimeEnd = () => gameBase.showWrong(null, 999, true);
    this.boss.onBeginContact = (_contact, _own, { node }) => {
      if (node === this.balloon && gameBase.isGame) this.burst();
    };
  }

  private burst(): void {
    this.water.worldPosition = this.balloon.worldPosition;
    this.water.active = true;
    this.balloon.active = false;
    this.face.frame = this.soaked;
    audio.playEffect(splash);
    this.gameBase.gameRight(1);
    this.scheduleOnce(() => this.lookIn(), 0.4);
  }

  private lookIn(): void {
    const door = this.door.getComponent(Sprite);
    if (door) door.frame = this.openDoor;
    this.colleague.active = true;
    audio.playEffect(giggle);
  }
}
