import { Homes } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  call,
  component,
  distanceToSegment,
  hide,
  jumpBy,
  type Node,
  type Sound,
  Sprite,
  set,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Where an empty pod goes, and where the full one comes from. */
const [BELOW, ABOVE] = [-1000, 1200];

/** A toy without an end: a finger that slides along a pod pops its peas out, and empty pods come back full. */
@component('kvorm_qev_level-952')
export class Level_952 extends LevelRules {
  /** Holds the pods; a pod's children are its peas, a pea's first child is the loose pea. */
  m1!: Node;
  skinning!: Sound;
  openbox!: Sound;

  private posList!: Homes;

  override onLoad(): void {
    const { m1: podRow } = this;
    const pods = podRow.children;
    this.posList = new Homes([...pods, ...pods.flatMap((pod) => pod.children)]);
    for (const pod of pods) {
      for (const kind of ['move', 'end'] as const) pod.on(kind, (touch) => this.clickPeas(touch, pod), this);
    }
  }

  /** A quick finger pops all that lies on its way. */
  clickPeas({ previousLocation, location }: Touch, pod: Node): void {
    for (const pea of pod.children) {
      const { x, y, width, height } = pea.worldBox();
      const middle = { x: x + width / 2, y: y + height / 2 };
      if (distanceToSegment(middle, previousLocation, location) <= width / 2) this.popOut(pea, pod);
    }
  }

  private popOut(pea: Node, pod: Node): void {
    if (pea.bag.isClick) return;
    pea.bag.isClick = 1;
    audio.playEffect(this.skinning);
    this.loosen(pea, true);
    tween(
      pea,
      jumpBy(0.3, { x: 900, y: -200 }, 50),
      hide(),
      call(() => {
        if (!pod.children.some((each) => each.active)) this.refill(pod);
      }),
    );
  }

  private refill(pod: Node): void {
    audio.playEffect(this.openbox);
    const fill = () => {
      for (const pea of pod.children) {
        pea.put({ ...this.posList.of(pea), active: true });
        pea.bag.isClick = 0;
        this.loosen(pea, false);
      }
    };
    tween(pod, to(0.2, { y: BELOW }), call(fill), set({ y: ABOVE }), to(0.3, this.posList.of(pod)));
  }

  private loosen(pea: Node, isLoose: boolean): void {
    pea.children[0].active = isLoose;
    pea.get(Sprite).enabled = !isLoose;
  }
}
