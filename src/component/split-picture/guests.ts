import {
  ClipPlayer,
  type ComponentData,
  clip,
  type NodeData,
  type PartMotion,
  type Track,
  use,
} from '../../engine';
import { Verdict } from './split-game';

/** What changes on each guest besides his place, by the names of his parts. */
type Mood = Readonly<Record<string, PartMotion>>;

const hop = (y: number): Track<number> => ({
  0: y,
  0.2: [y + 24, 'quadOut'],
  0.4: [y, 'quadIn'],
  0.55: [y + 12, 'quadOut'],
  0.7: [y, 'quadIn'],
});
const sway: Track<number> = { 0: 0, 0.15: 5, 0.4: -5, 0.6: 3, 0.7: 0 };

/** Those who wait for their share hop when all are equal, and complain when they aren't. */
export function waiting(
  parent: string,
  guests: readonly NodeData[],
  { fair, unfair }: { fair: Mood; unfair: Mood },
): ComponentData<ClipPlayer> {
  const taken = (name: string, mood: Mood, motion: (guest: NodeData) => PartMotion) => {
    const parts = guests.flatMap((guest) => {
      const path = `${parent}/${guest.name}`;
      const changes = Object.entries(mood).map(([part, change]) => [`${path}/${part}`, change] as const);
      return [[path, motion(guest)] as const, ...changes];
    });
    return clip(name, 0.7, Object.fromEntries(parts));
  };
  return use(ClipPlayer, {
    clips: [
      taken(Verdict.Fair, fair, ({ values }) => ({ y: hop(values.y ?? 0) })),
      taken(Verdict.Unfair, unfair, () => ({ angle: sway })),
    ],
  });
}
