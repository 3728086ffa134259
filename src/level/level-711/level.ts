import { PhoneGesture } from '../../component/phone-gesture';
import { audio, call, component, delay, type Node, type Sound, tween } from '../../engine';
import { tiltIcon } from '../../look';
import { AcceleType } from '../../platform';

/** How fast he rolls, in units a second, and how far. */
const [SPEED, BESIDE] = [60, 80];

/** He is shy, and stands on a skateboard. If only the ship tilted to the right. */
@component('kvorm_qev_level-711')
export class Level_711 extends PhoneGesture {
  /** She alone, and with company. */
  m1!: Node;
  m3!: Node;
  /** He; his first child is how he looks in the end. */
  m2!: Node;
  m4!: Node;
  sister_laugh!: Sound;

  protected readonly gesture = AcceleType.SIDE_LIE_TOWARD_RIGHT;
  protected readonly buttonAt = { x: 300, y: 0 };
  protected readonly sign = tiltIcon;

  override onLoad(): void {
    super.onLoad();
    for (const later of [this.m3, this.m4]) later.active = false;
  }

  protected follow(dt: number): void {
    const { m2: he } = this;
    if (!this.isStart) return;
    he.x += dt * SPEED;
    if (he.x < BESIDE) return;
    he.x = BESIDE;
    this.finish();
    this.meet();
  }

  private meet(): void {
    const { m1: alone, m2: he, m3: glad, m4: heart, gameBase } = this;
    tween(
      he,
      delay(0.1),
      call(() => {
        alone.active = false;
        glad.active = true;
        he.children[0].active = true;
        audio.playEffect(this.sister_laugh);
      }),
      delay(0.2),
      call(() => {
        heart.active = true;
        gameBase.shakeNode(heart);
      }),
      delay(0.5),
      call(() => gameBase.gameRight()),
    );
  }
}
