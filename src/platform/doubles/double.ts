import { host } from '../../engine';

/** How a host's video goes. */
export type VideoCourse =
  | 'watched'
  | 'closed early'
  /** Closed, and the host doesn't say how. */
  | 'closed'
  /** Watched, and told twice. */
  | 'told twice'
  | 'breaks off'
  | 'does not load'
  | 'does not show'
  | 'never begins'
  /** It begins, and the host says nothing more. */
  | 'never ends'
  | 'no ad';

/** An answer of a double that refuses. */
export class Refusal {
  constructor(readonly error: unknown = { errMsg: 'refused' }) {}
}

/** An answer that never comes. */
export const silence = Symbol('silence');

export interface Call {
  name: string;
  options: any;
}

/**
 * A stand-in for a host's global object. It notes what the game asks for, and answers as it is told:
 * well, with a refusal, late or never.
 */
export class Double {
  readonly calls: Call[] = [];
  /** What a call answers, by its name. */
  answers: Record<string, unknown> = {};
  /** Milliseconds until it answers. */
  delay = 0;
  /** How the next videos go; a video may also be played for real. */
  playVideo: () => VideoCourse | Promise<VideoCourse> = () => 'watched';
  /** The videos that were seen to their end. */
  seen = 0;

  /** Counts a video that ends. */
  isSeen(course: VideoCourse): boolean {
    const isSeen = course === 'watched' || course === 'told twice';
    if (isSeen) this.seen++;
    return isSeen;
  }

  note(name: string, options?: unknown): void {
    this.calls.push({ name, options });
  }

  /** The options of all calls of one name. */
  callsOf = (name: string): any[] =>
    this.calls.filter((call) => call.name === name).map(({ options }) => options);

  later(call: () => void): void {
    host.setTimeout(call, this.delay);
  }

  /** A call that answers through the handlers in its options. */
  answer(name: string, options: any = {}): void {
    this.note(name, options);
    const answer = this.answers[name];
    if (answer === silence) return;
    this.later(() => {
      if (answer instanceof Refusal) options.fail?.(answer.error);
      else options.success?.(answer);
      options.complete?.(answer);
    });
  }

  /** A call that answers with a promise. */
  promise(name: string): Promise<unknown> {
    return new Promise((success, fail) => this.answer(name, { success, fail }));
  }

  /** Functions that note their call and answer by their names. */
  functions<Name extends string>(...names: Name[]): Record<Name, (options?: unknown) => void> {
    const entries = names.map((name) => [name, (options?: unknown) => this.answer(name, options)]);
    return Object.fromEntries(entries);
  }
}

/** Listeners that a host's object keeps. */
export class Hearers {
  private readonly hearers = new Set<(...parts: any[]) => void>();
  readonly add = (hear: (...parts: any[]) => void): void => void this.hearers.add(hear);
  readonly drop = (hear: (...parts: any[]) => void): void => void this.hearers.delete(hear);
  tell(...parts: unknown[]): void {
    for (const hear of [...this.hearers]) hear(...parts);
  }
}
