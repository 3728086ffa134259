import { CircledLevel } from '../../component/detective';
import { component, type Figure, type Node } from '../../engine';

/** The colour of the right answer once it is given. */
const ACCEPTED = '#ffff28';

/** Two gentlemen ask for her hand. Both have something to hide, and neither has to be taken. */
@component('kvorm_qev_level-78')
export class Level_78 extends CircledLevel {
  womanBodyDragonBones!: Figure;

  protected readonly needed = 2;

  protected isRight(option: Node): boolean {
    return option.name === 'C';
  }

  protected override onRight(option: Node): void {
    option.color = ACCEPTED;
    this.womanBodyDragonBones.play('cheer');
    this.close(0.5);
  }
}
