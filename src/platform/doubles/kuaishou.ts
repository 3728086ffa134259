/*
 * Answers the game as the Kuaishou host, from results and video courses set on the double
 * beforehand. Follow, profile and recorder calls go through back(), login and subpackage loading
 * through the inherited answer(); both note the call first and reply later. A video takes another
 * path: its show() loads a course, and the base class then times the words that createVideo()
 * turns into success, reward and close. Listeners are kept in hearers until the double tells them
 * something.
 */
import { Double, Hearers, Refusal } from './double';

/** The Kuaishou host. Its recorder's operations call back with nothing, or with an error. */
export class KuaishouDouble extends Double {
  override answers: Record<string, unknown> = { checkFollowState: { errorCode: 0, hasFollow: true } };
  readonly shows = new Hearers();
  readonly hides = new Hearers();
  readonly recorderErrors = new Hearers();
  hasVideos = true;
  private video: object | null = null;
  /**
   * Read anew at each isSupport() call. Subpackage is named in Support, but counts as supported
   * only once it is added here.
   */
  features = ['Recorder'];

  override leave = (): void => this.hides.tell({});
  override comeBack = (): void => this.shows.tell({});

  readonly api = {
    onShow: this.shows.add,
    onHide: this.hides.add,
    init: (options: object) => this.note('init', options),
    readyGo: () => this.note('readyGo'),
    Support: { features: { Recorder: 'Recorder', Subpackage: 'Subpackage' } },
    isSupport: (feature: string) => this.features.includes(feature),
    shareToMsg: (options: { response: (answer: unknown) => void }) => {
      this.note('shareToMsg', options);
      this.later(() => options.response({ result: 1 }));
    },
    checkFollowState: (options: object) => this.back('checkFollowState', options),
    openUserProfile: (options: object) => this.back('openUserProfile', options),
    createMediaRecorder: () => {
      this.note('createMediaRecorder');
      const operations = ['init', 'start', 'stop', 'destroy', 'publishVideo'];
      const entries = operations.map((name) => [name, (options: object) => this.back(name, options, true)]);
      return {
        ...Object.fromEntries(entries),
        onError: ({ listener }: any) => this.recorderErrors.add(listener),
      };
    },
    createRewardedVideoAd: (options: object) => {
      this.note('createRewardedVideoAd', options);
      if (!this.hasVideos) return null;
      if (!this.manner.isAdReused) return this.createVideo();
      // The reused object keeps its hearers, so listeners added for one video also hear the next.
      this.video ??= this.createVideo();
      return this.video;
    },
    ...this.functions('login', 'loadSubpackage'),
  };

  /** Answers with a result; an operation of the recorder with its error alone. */
  private back(name: string, options: any, isOperation = false): void {
    // The prefix goes into the note only; answers and succeeded use the bare name, such as
    // "start".
    this.note(isOperation ? `recorder.${name}` : name, options);
    const listed = this.answers[name];
    // A list gives one answer for each call, taken when the call is made. Once it is empty,
    // further calls succeed with undefined.
    const answer = Array.isArray(listed) ? listed.shift() : listed;
    this.later(() => {
      if (!(answer instanceof Refusal)) this.succeeded.push(name);
      options.callback?.(answer instanceof Refusal ? answer.error : answer);
    });
  }

  private createVideo(): object {
    const closing = new Hearers();
    const rewards = new Hearers();
    return {
      onClose: closing.add,
      onReward: rewards.add,
      show: async ({ success, fail }: any) => {
        const course = await this.load();
        this.show(course, {
          begin: success,
          reward: () => rewards.tell({}),
          end: (times) => {
            // Closing looks the same for every course, so only the reward tells that a video was
            // watched. With endings [0, 50], a watched video gives reward and close, then both
            // again 50 ms later.
            if (course === 'watched' && times > 0) rewards.tell({});
            closing.tell({});
          },
          refuse: () => fail({ code: 1, msg: 'no advertisement' }),
        });
      },
    };
  }
}
