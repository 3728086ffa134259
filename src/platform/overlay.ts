import { host, touch } from '../engine';
import { type Answers, ask, attempt, Pending } from './promises';

/** Milliseconds in which a host may still tell what the player has seen already. */
const DELAY = 3000;

/** What covers the game now. */
const present = new Set<Overlay>();

/**
 * Something of the host's that covers the game for a while, such as a video. It ends once: when the host tells how, or
 * when the host has forgotten it, which shows as soon as a finger reaches the game itself.
 */
export class Overlay {
  private readonly end = new Pending();
  /** Succeeds when the host tells of a success, and fails in every other case. */
  readonly done = this.end.promise;
  readonly beginning = host.uptime();

  /** `tidyUp` puts back what was held for it. */
  constructor(private readonly tidyUp: () => void = () => {}) {
    present.add(this);
  }

  readonly succeed = (): void => this.finish(this.end.resolve);
  readonly fail = (reason?: unknown): void => this.finish(() => this.end.reject(reason));

  private finish(settle: () => void): void {
    if (!present.delete(this)) return;
    attempt(this.tidyUp);
    settle();
  }

  /** Fingers that were quicker than the overlay prove nothing, nor do those that are quicker than the host's word. */
  static tellFinger(): void {
    const now = host.uptime();
    for (const overlay of present) if (now - overlay.beginning >= DELAY) overlay.failSoon();
  }

  /**
   * Fails, unless the host still tells how it ended. What has begun later goes first, as that may settle this one: the
   * end of an absence tells whether the player has shared.
   */
  private failSoon(): void {
    host.setTimeout(() => {
      if (this === [...present].at(-1)) this.fail();
      else if (present.has(this)) this.failSoon();
    }, DELAY);
  }

  /** Nothing covers the game any more: a new host begins. */
  static forgetAll(): void {
    present.clear();
  }
}

touch.onFinger(Overlay.tellFinger);

/** Whether something of the host's covers the game, or the player is elsewhere. */
export const isCovered = (): boolean => present.size > 0;

/** The sheet that the player was asked with last. */
let sheet: Overlay | null = null;

/** Whether the player may still be before it. */
export const isSheetOpen = (): boolean => sheet !== null && present.has(sheet);

/**
 * Asks the host for something that the player sees and closes, such as a share sheet. The answer counts however late it
 * comes: a clip may be on its way for long after its sheet has gone.
 */
export function askPlayer(call: (answers: Answers<any>) => void): Promise<void> {
  sheet = new Overlay();
  const answer = ask(call);
  answer.then(sheet.succeed, sheet.fail);
  return answer;
}
