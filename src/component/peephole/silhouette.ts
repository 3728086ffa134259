import { component } from '../../engine';
import { PeepholeLevel } from './peephole';

/** A picture whose missing parts are dark shapes. It runs a whole level by itself; an end picture is optional. */
@component('Silhouette')
export class Silhouette extends PeepholeLevel {
  /** Foam may hide so much of a shape that nobody sees its middle. */
  protected override readonly play = 40;
}
