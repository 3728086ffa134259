import { events, onReset } from '../../engine';

declare global {
  interface GameEvents {
    'level-won': [];
    game_success1: [];
    game_success2: [];
    /** The level's number is for those who ask from outside of it. */
    onRestartBtn: [level?: number];
    'level-lost': [];
    'level-decided': [];
    game_tip3: [];
    /** A wrong answer shakes the phone. */
    game_quake: [];
  }
}

/** The events by which a level tells the runner how it stands. */
export const LevelEvent = {
  /** The answer is found: whatever the player does now, the win is kept. */
  Won: 'level-won',
  /** Its right mark shows: the runner lets no further touch through. */
  Solved: 'game_success1',
  /** The level's own celebration is over: the result may show. */
  Finished: 'game_success2',
  /** Asks for the same level from its start. */
  Restart: 'onRestartBtn',
  /** The attempt can't be won any more: the runner points to its restart button. */
  Lost: 'level-lost',
  /** What was done runs on by itself now, and tells in some seconds whether it was right. */
  Decided: 'level-decided',
  /** Unsolved for a long time. */
  Stuck: 'game_tip3',
} as const;

let isWon = false;

onReset(() => {
  isWon = false;
});

/** Whether the answer is found: the right mark shows, or is on its way. From then on no slip is told and nothing is lost. */
export const isLevelWon = (): boolean => isWon;

/** The answer is found. The mark may take its time; whoever leaves until then keeps the win. */
export function reportWon(): void {
  if (isWon) return;
  isWon = true;
  events.emit(LevelEvent.Won);
}

export function reportSolved(): void {
  reportWon();
  events.emit(LevelEvent.Solved);
}

export const reportFinished = (): void => events.emit(LevelEvent.Finished);

export function reportLost(): void {
  if (!isWon) events.emit(LevelEvent.Lost);
}

export function askForRestart(): void {
  if (!isWon) events.emit(LevelEvent.Restart);
}
