import { Double, Hearers, Refusal } from './double';

/** The Kuaishou host. Its recorder's operations call back with nothing, or with an error. */
export class KuaishouDouble extends Double {
  override answers: Record<string, unknown> = { checkFollowState: { errorCode: 0, hasFollow: true } };
  readonly shows = new Hearers();
  readonly hides = new Hearers();
  readonly recorderErrors = new Hearers();
  hasVideos = true;
  features = ['Recorder'];

  leave = (): void => this.hides.tell({});
  comeBack = (): void => this.shows.tell({});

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
      return this.hasVideos ? this.createVideo() : null;
    },
    ...this.functions('login', 'loadSubpackage'),
  };

  /** Answers with a result; an operation of the recorder with its error alone. */
  private back(name: string, options: any, isOperation = false): void {
    this.note(isOperation ? `recorder.${name}` : name, options);
    const listed = this.answers[name];
    const answer = Array.isArray(listed) ? listed.shift() : listed;
    this.later(() => options.callback?.(answer instanceof Refusal ? answer.error : answer));
  }

  private createVideo(): object {
    const closing = new Hearers();
    const rewards = new Hearers();
    return {
      onClose: closing.add,
      onReward: rewards.add,
      show: ({ success, fail }: any) =>
        this.later(async () => {
          const course = await this.playVideo();
          if (course === 'never begins') return;
          if (course === 'does not show' || course === 'does not load') {
            fail({ code: 1, msg: 'no advertisement' });
            return;
          }
          success();
          if (course === 'never ends') return;
          this.later(() => {
            if (this.isSeen(course)) rewards.tell({});
            if (course === 'told twice') rewards.tell({});
            closing.tell({});
          });
        }),
    };
  }
}
