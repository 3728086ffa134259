import { host } from '../../engine';
import { Pending } from '../promises';
import type { Recorder } from './miniGame';

/** Seconds that a recording lasts at most, and that a clip worth keeping must exceed. */
const LONGEST = 15;
const SHORTEST = 4;
/** Milliseconds that the recorder gets between a stop and the next start. */
const PAUSE = 10;

/** Records the screen and keeps the last clip that is long enough. */
export class ClipRecorder {
  isRecordStart = false;
  /** When the recorder last told of a start, in milliseconds. */
  recordStartTime = 0;
  /** The file of the last clip kept. */
  path: string | undefined;

  private recorder: Recorder | null = null;
  private waiting: Pending<string | undefined>[] = [];

  constructor(
    private readonly getRecorder: () => Recorder | undefined,
    private readonly log: (event: string, detail?: unknown) => void = () => {},
  ) {}

  /** Stops a recording and, when asked, starts the next. Resolves at the recorder's next report. */
  record(isStart: boolean): Promise<string | undefined> {
    this.recorder ??= this.prepare() ?? null;
    const { recorder } = this;
    if (!recorder) return Promise.resolve(undefined);
    const answer = new Pending<string | undefined>();
    if (isStart || this.isRecordStart) this.waiting.push(answer);
    else answer.resolve(undefined);
    recorder.stop();
    if (isStart) host.setTimeout(() => recorder.start({ duration: LONGEST }), PAUSE);
    return answer.promise;
  }

  private prepare(): Recorder | undefined {
    const recorder = this.getRecorder();
    recorder?.onStart(() => {
      this.log('onStart');
      this.isRecordStart = true;
      this.recordStartTime = host.uptime();
      this.answer();
    });
    recorder?.onPause(() => {
      this.log('onPause');
      this.answer();
    });
    recorder?.onResume(() => this.answer());
    recorder?.onStop(({ videoPath }) => {
      this.log('onStop', videoPath);
      if (!this.isRecordStart) return;
      this.isRecordStart = false;
      const seconds = (host.uptime() - this.recordStartTime) / 1000;
      this.path = seconds > SHORTEST ? videoPath : undefined;
      this.answer(this.path);
    });
    recorder?.onError(() => {});
    return recorder;
  }

  private answer(path?: string): void {
    const { waiting } = this;
    this.waiting = [];
    for (const each of waiting) each.resolve(path);
  }
}
