import { component } from '../../engine';
import { PeepholeLevel } from './peephole';

/** A picture whose missing parts are dark shapes. It runs a whole level by itself; an end picture is optional. */
@component('Silhouette')
export class Silhouette extends PeepholeLevel {
  protected override finish(): void {
    if (this.endNode) super.finish();
    else this.succeed({ start: 0.2, solved: 0.2, finished: 2 });
  }
}
