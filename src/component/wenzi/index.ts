import { type Collider, Component, component } from '../../engine';

/** Tells its level of collisions: the level puts its own handler in the place of `onCollisionEnter`. */
@component('Wenzi')
export class Wenzi extends Component {
  isDeath = false;

  /** Hears the other collider first, then that of its own node. */
  onCollisionEnter: (other: Collider, own: Collider) => void = () => {};
}
