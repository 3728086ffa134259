import { host } from '../../engine';

/** How a host's video goes. */
export type VideoCourse =
  | 'watched'
  | 'closed early'
  /** Closed, and the host doesn't say how. */
  | 'closed'
  | 'breaks off'
  | 'does not load'
  | 'does not show'
  | 'never begins';

/** How a host tells of its videos. Times are in milliseconds. */
export interface Manner {
  /** Until a video has loaded, and then until it is on the screen. */
  loading: number;
  showing: number;
  isBeginningTold: boolean;
  lasting: number;
  /** When it tells how a video went, counted from its end: at once, late, more than once or never. */
  endings: number[];
  /** When it tells that a video was watched, where that is a word of its own: so long before the end. */
  reward: number;
  /** When an error comes, counted from the end: the next video could not be loaded. */
  error: number | null;
  /** There is one advertisement, which plays all videos. */
  isAdReused: boolean;
}

/** The host's words for what happens to a video. */
export interface Words {
  begin(): void;
  /** It was watched to its end, and may still be on. */
  reward?(): void;
  /** The word about its end, which may come again. */
  end(times: number): void;
  refuse(): void;
  err?(): void;
}

/** Milliseconds between two videos. */
const PAUSE = 100;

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
  readonly manner: Manner = {
    loading: 0,
    showing: 0,
    isBeginningTold: true,
    lasting: 0,
    endings: [0],
    reward: 0,
    error: null,
    isAdReused: false,
  };
  /** The videos that were seen to their end, as far as the host tells. */
  seen = 0;
  /** The calls that it has told to have succeeded, by their names. */
  readonly succeeded: string[] = [];
  /** Where the host itself says so, it tells that the game goes behind it, or comes back. */
  leave?: () => void;
  comeBack?: () => void;
  private screenIsFreeAt = 0;

  /** A video covers the game, or has done so a moment ago: no finger is quicker. */
  get isOnScreen(): boolean {
    return host.uptime() < this.screenIsFreeAt;
  }

  /** Shows a loaded video, and tells of it in the host's words. */
  show(course: VideoCourse, words: Words): void {
    const { showing, isBeginningTold, lasting, endings, reward, error } = this.manner;
    const tell = (word: () => void) => {
      if (course === 'watched' && !isTold) this.seen++;
      isTold = true;
      word();
    };
    let isTold = false;
    const end = () => {
      for (const [times, after] of endings.entries()) this.later(() => tell(() => words.end(times)), after);
    };
    const begin = () => {
      // There is one screen.
      if (host.uptime() < this.screenIsFreeAt) {
        this.later(begin, PAUSE);
        return;
      }
      this.screenIsFreeAt = host.uptime() + lasting + (lasting && PAUSE);
      if (isBeginningTold) words.begin();
      if (course === 'watched' && words.reward) this.later(() => tell(words.reward!), lasting - reward);
      this.later(end, lasting);
      if (error !== null) this.later(() => words.err?.(), lasting + error);
    };
    if (course === 'never begins') return;
    const isRefused = course === 'does not show' || course === 'does not load';
    this.later(isRefused ? words.refuse : begin, showing);
  }

  /** Loads a video, and gives how it will go. */
  async load(): Promise<VideoCourse> {
    await new Promise<void>((done) => this.later(done, this.manner.loading));
    return this.playVideo();
  }

  note(name: string, options?: unknown): void {
    this.calls.push({ name, options });
  }

  /** The options of all calls of one name. */
  callsOf = (name: string): any[] =>
    this.calls.filter((call) => call.name === name).map(({ options }) => options);

  later(call: () => void, milliseconds = 0): void {
    host.setTimeout(call, this.delay + milliseconds);
  }

  /** A call that answers through the handlers in its options. */
  answer(name: string, options: any = {}): void {
    this.note(name, options);
    const answer = this.answers[name];
    if (answer === silence) return;
    this.later(() => {
      if (answer instanceof Refusal) options.fail?.(answer.error);
      else {
        this.succeeded.push(name);
        options.success?.(answer);
      }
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
