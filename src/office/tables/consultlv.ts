import { numbered, type Row } from '../../config';

/** What a milestone multiplies. */
export enum AddType {
  Income = 0,
  Speed = 1,
}

/** A milestone: at this level an adviser earns so many times more, or works so many times faster. */
export interface ConsultlvRow extends Row {
  Id: number;
  ConsultID: number;
  TargetUm: number;
  AddType: AddType;
  Add: number;
}

/** Levels a step apart, with the same factor or with factors that take turns. */
const levels = (first: number, last: number, step: number, ...factors: number[]): [number, number][] =>
  Array.from({ length: (last - first) / step + 1 }, (_, i) => [
    first + i * step,
    factors[i % factors.length],
  ]);

interface Plan {
  /** Level and factor. A later entry for the same level counts. */
  steps: [level: number, factor: number][];
  /** At these levels it is the speed that grows. */
  speed: number[];
}

const plans: Plan[] = [
  { steps: [...levels(25, 125, 25, 2), ...levels(150, 900, 25, 4)], speed: [275] },
  { steps: [...levels(25, 600, 25, 3), ...levels(625, 900, 25, 6)], speed: [200, 300] },
  { steps: [[50, 7], [150, 7], ...levels(225, 900, 75, 77)], speed: [150] },
  {
    steps: [
      [75, 122],
      [175, 1222],
      ...levels(200, 275, 25, 2),
      [300, 22],
      [325, 2],
      [350, 2],
      [375, 12],
      ...levels(400, 675, 25, 2),
      [700, 122],
      [725, 2],
      [750, 22],
      ...levels(775, 825, 25, 2),
      [850, 22],
      [875, 22],
    ],
    speed: [275, 325, 450],
  },
  {
    steps: [
      [225, 202726],
      ...levels(250, 425, 25, 4).filter(([level]) => level !== 300),
      ...levels(475, 900, 25, 4),
    ],
    speed: [375, 500, 600],
  },
  {
    steps: [
      [250, 77777],
      [400, 66666],
      [450, 2],
      [500, 4],
      [625, 5555],
      [725, 4444],
      [850, 333],
    ],
    speed: [250, 450, 500],
  },
  {
    steps: [
      [275, 88888],
      ...levels(300, 350, 25, 8),
      ...levels(400, 425, 25, 8),
      [525, 8],
      ...levels(575, 700, 25, 8),
      ...levels(750, 850, 25, 8),
    ],
    speed: [350],
  },
  {
    steps: [[300, 999999], ...levels(325, 900, 25, 3), ...levels(375, 900, 75, 6), [575, 6]],
    speed: [425, 550],
  },
  { steps: [[325, 1500000], ...levels(350, 900, 25, 4)], speed: [550, 625] },
  { steps: [[350, 300000000], ...levels(375, 875, 25, 5, 4, 3), [900, 2]], speed: [475, 525] },
];

const milestones = plans.flatMap(({ steps, speed }, index) =>
  [...new Map(steps)].map(([TargetUm, Add]) => ({
    ConsultID: index + 1,
    TargetUm,
    AddType: speed.includes(TargetUm) ? AddType.Speed : AddType.Income,
    Add,
  })),
);

/** Adviser by adviser, each one's levels rising. */
export const consultlv = numbered(milestones.map((row, index) => ({ Id: index + 1, ...row })));
