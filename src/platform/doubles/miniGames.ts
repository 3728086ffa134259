import { Double, Hearers, type VideoCourse } from './double';

const never = new Promise<never>(() => {});

/** An advertisement that the host loads, shows and closes. */
class Advertisement {
  readonly closing = new Hearers();
  readonly errors = new Hearers();
  readonly loads = new Hearers();
  readonly sizes = new Hearers();
  style: Record<string, number> = {};

  onClose = this.closing.add;
  offClose = this.closing.drop;
  onError = this.errors.add;
  offError = this.errors.drop;
  onLoad = this.loads.add;
  onResize = this.sizes.add;

  constructor(
    protected readonly double: Double,
    readonly name: string,
  ) {}

  load = (): Promise<unknown> => this.double.promise(`${this.name}.load`);
  show = (): Promise<unknown> => this.double.promise(`${this.name}.show`);
  hide = (): void => this.double.note(`${this.name}.hide`);
  destroy = (): void => this.double.note(`${this.name}.destroy`);
}

class Video extends Advertisement {
  private course: VideoCourse | null = null;

  override load = async (): Promise<unknown> => {
    this.double.note('video.load');
    await new Promise<void>((done) => this.double.later(done));
    this.course = await this.double.playVideo();
    if (this.course === 'never begins') return never;
    if (this.course === 'does not load') throw { errMsg: 'no advertisement' };
  };

  /** Some adapters show at once, without waiting for the load. */
  override show = async (): Promise<unknown> => {
    this.double.note('video.show');
    while (!this.course) await new Promise<void>((done) => this.double.later(done));
    const course = this.course;
    this.course = null;
    if (course === 'never begins') return never;
    if (course === 'does not show' || course === 'does not load') throw { errMsg: 'not shown' };
    this.double.later(() => this.end(course));
  };

  private end(course: VideoCourse): void {
    if (course === 'never ends') return;
    if (course === 'breaks off') this.errors.tell({ errMsg: 'broken' });
    else if (course === 'closed') this.closing.tell();
    else this.closing.tell({ isEnded: this.double.isSeen(course) });
    if (course === 'told twice') this.closing.tell({ isEnded: true });
  }
}

class Recorder {
  readonly hearers = { start: new Hearers(), stop: new Hearers() };
  private number = 0;

  constructor(private readonly double: Double) {}

  onStart = this.hearers.start.add;
  onStop = this.hearers.stop.add;
  onPause = (): void => {};
  onResume = (): void => {};
  onError = (): void => {};

  start = (options: object): void => {
    this.double.note('recorder.start', options);
    this.double.later(() => this.hearers.start.tell());
  };
  stop = (): void => {
    this.double.note('recorder.stop');
    this.double.later(() => this.hearers.stop.tell({ videoPath: `clip${++this.number}` }));
  };
}

/** What the ByteDance, WeChat, QQ and Baidu hosts have in common. */
export class MiniGameDouble extends Double {
  override answers: Record<string, unknown> = {
    login: { code: 'code', anonymousCode: 'anonymous' },
    getSetting: { authSetting: { 'scope.userInfo': true } },
    getUserInfo: { userInfo: { nickName: 'player' }, rawData: 'raw' },
  };
  readonly shows = new Hearers();
  readonly hides = new Hearers();
  /** Gives what a share from the host's menu shows. */
  menuShare: (request?: object) => any = () => undefined;
  readonly ads: Record<string, Advertisement> = {};
  hasVideos = true;

  leave = (): void => this.hides.tell({});
  comeBack = (): void => this.shows.tell({});

  readonly api = {
    onShow: this.shows.add,
    onHide: this.hides.add,
    onShareAppMessage: (content: (request?: object) => unknown): void => {
      this.menuShare = content;
    },
    getSystemInfoSync: () => ({
      appName: 'Douyin',
      platform: 'android',
      screenWidth: 400,
      screenHeight: 800,
      windowWidth: 400,
      windowHeight: 800,
    }),
    createBannerAd: (options: { style: object }) => this.advertisement('banner', options),
    createInterstitialAd: (options: object) => this.advertisement('interstitial', options),
    createBlockAd: (options: object) => this.advertisement('block', options),
    createAppBox: (options: object) => this.advertisement('box', options),
    createRewardedVideoAd: (options: object) => {
      this.note('createRewardedVideoAd', options);
      return this.hasVideos ? new Video(this, 'video') : null;
    },
    getGameRecorderManager: () => this.recorder,
    getVideoRecorderManager: () => this.recorder,
    getLaunchOptionsSync: () => this.answers.launch ?? { query: {} },
    reportAnalytics: (event: string, values: object) => this.note('reportAnalytics', { event, values }),
    ...this.functions(
      'showShareMenu',
      'hideShareMenu',
      'shareAppMessage',
      'login',
      'getSetting',
      'authorize',
      'getUserInfo',
      'openSetting',
      'showLoading',
      'hideLoading',
      'request',
      'setClipboardData',
      'authenticateRealName',
      'openAwemeUserProfile',
      'showMoreGamesModal',
      'shareVideo',
      'showFavoriteGuide',
    ),
  };

  private readonly recorder = new Recorder(this);

  private advertisement(name: string, options: { style?: object }): Advertisement {
    this.note(name, options);
    const ad = new Advertisement(this, name);
    ad.style = { ...options.style };
    this.ads[name] = ad;
    return ad;
  }
}

/** The quick-game hosts, OPPO and vivo. */
export class QuickGameDouble extends Double {
  override answers: Record<string, unknown> = { login: { uid: 'player' }, hasShortcutInstalled: false };
  hasVideos = true;

  readonly api = {
    createBannerAd: (options: object) => {
      this.note('banner', options);
      const ad = new Advertisement(this, 'banner');
      return Object.assign(ad, { onShow: () => {}, offShow: () => {} });
    },
    createRewardedVideoAd: (options: object) => {
      this.note('createRewardedVideoAd', options);
      return this.hasVideos ? this.createVideo() : null;
    },
    ...this.functions('setEnableDebug', 'login', 'hasShortcutInstalled', 'installShortcut'),
  };

  /** One object plays every video, and tells by events alone. */
  private createVideo(): object {
    const loads = new Hearers();
    const errors = new Hearers();
    const closing = new Hearers();
    let course: VideoCourse = 'watched';
    return {
      onLoad: loads.add,
      onError: errors.add,
      onClose: closing.add,
      offClose: closing.drop,
      load: () =>
        this.later(async () => {
          course = await this.playVideo();
          if (course === 'does not load') errors.tell({ errMsg: 'no advertisement' });
          else if (course !== 'never begins') loads.tell();
        }),
      show: () => {
        this.note('video.show');
        if (course === 'never ends') return;
        this.later(() => {
          if (course === 'does not show' || course === 'breaks off') errors.tell({ errMsg: 'broken' });
          else if (course === 'closed') closing.tell();
          else closing.tell({ isEnded: this.isSeen(course) });
          if (course === 'told twice') closing.tell({ isEnded: true });
        });
      },
    };
  }
}
