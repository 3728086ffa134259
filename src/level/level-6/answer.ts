/*
 * Scripts the drags for this level: three ways to solve it and the tempting wrong one.
 */
import { drag, wait } from '../../engine';

/**
 * The offset is taken from the drop zone: its y of -97 plus -131 gives -228, the height at which
 * Level_6 lays a banana.
 */
const plate = (whose: string) => ({ on: whose, y: -131 });

export default {
  afresh: 'a served banana stays on its plate until the other one is served, too',
  solve: [drag('big', plate('mine')), wait(0.2), drag('small', plate('yours'))],
  /** From hand to hand. */
  also: [drag('big', 'gorilla'), wait(0.2), drag('small', 'monkey')],
  alsoByTheSigns: [drag('big', 'mySign'), wait(0.2), drag('small', 'yourSign')],
  /** The polite way. */
  tempting: [drag('big', plate('yours')), wait(0.2), drag('small', plate('mine'))],
};
