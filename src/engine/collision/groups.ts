import { Component } from '../component';
import { onReset } from '../engine';

const apart = new Set<string>();

const pairOf = (a: string, b: string) => (a < b ? `${a}|${b}` : `${b}|${a}`);

/** Which groups of nodes meet, in collisions and in physics alike. At first all meet all. */
export const groups = {
  /** Grows with each change. */
  version: 0,

  meet: (a: string, b: string): boolean => apart.size === 0 || !apart.has(pairOf(a, b)),

  setMeet(a: string, b: string, meet: boolean): void {
    if (meet) apart.delete(pairOf(a, b));
    else apart.add(pairOf(a, b));
    groups.version++;
  },

  reset(): void {
    apart.clear();
    groups.version++;
  },
};

onReset(groups.reset);

/** Names pairs of groups that don't meet while its level is open: `use(GroupsApart, { pairs: [['fly', 'fly']] })`. */
export class GroupsApart extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['pairs'];

  pairs: readonly (readonly [string, string])[] = [];

  override onEnable(): void {
    for (const [a, b] of this.pairs) groups.setMeet(a, b, false);
  }
}
