import { numbered, type Row } from '../../config';
import words from '../guide/words';

export enum GuideType {
  Text = 0,
  Button = 1,
}

/** A step of the guide: a text, or a button to be tapped. */
export interface GuideRow extends Row {
  /** The group, and the step within it from 1. */
  guideStep: readonly [group: number, step: number];
  guideType: GuideType;
  guideDesc: string;
  /** 1: a tap anywhere goes on. */
  isClickAny: number;
  /** What starts the group; told at its first step. */
  triggerEvent: string;
  /** The button, by the number under which its screen has named it. */
  buttonID: number;
}

/** The buttons that the guide points at. */
export const GuideButton = {
  firstLevel: 101,
  idleGame: 201,
  advice: 301,
  adviserTab: 302,
  upgrade: 401,
  closeAdviser: 402,
} as const;

type Step = Omit<GuideRow, 'id' | 'guideStep' | 'triggerEvent'>;

const says = (text: { zh: string }): Step => ({
  guideType: GuideType.Text,
  guideDesc: text.zh,
  isClickAny: 1,
  buttonID: 0,
});
const points = (buttonID: number, isClickAny = 0): Step => ({
  guideType: GuideType.Button,
  guideDesc: ' ',
  isClickAny,
  buttonID,
});

const { firstLevel, idleGame, advice, adviserTab, upgrade, closeAdviser } = GuideButton;

/** How often the newcomer is asked to work. */
const TAPS = 10;

const groups: [triggerEvent: string, steps: Step[]][] = [
  ['enter-map', [says(words.hello), says(words.likeMe), says(words.riddles), points(firstLevel)]],
  ['adviser-reward', [says(words.idea), says(words.company), says(words.rich), points(idleGame)]],
  [
    'enter-idle',
    [
      says(words.office),
      says(words.tap),
      ...Array.from({ length: TAPS }, () => points(advice)),
      says(words.raise),
      points(adviserTab),
    ],
  ],
  [
    'adviser-open',
    [points(upgrade, 1), points(upgrade, 1), points(closeAdviser), says(words.more), says(words.comeBack)],
  ],
];

export const guide = numbered(
  groups.flatMap(([triggerEvent, steps], group) =>
    steps.map(
      (step, index): Omit<GuideRow, 'id'> => ({
        ...step,
        guideStep: [group + 1, index + 1],
        triggerEvent: index === 0 ? triggerEvent : ' ',
      }),
    ),
  ),
);
