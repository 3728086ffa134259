/*
 * Answers the game as the mini-game and quick-game hosts do, through promises, handlers and
 * events. Plain functions come from the inherited functions(), while advertisements and the
 * recorder are objects with listeners of their own. For a video, load() settles the course and
 * show() hands it to the double's show(), whose timed words become settled promises or events. On
 * the mini-game hosts each show uses up one load; on the quick-game hosts a show plays the course
 * that finished loading last.
 */
import { Double, Hearers, type VideoCourse } from './double';

/**
 * An async function that returns this stays pending for good, so neither its success nor its
 * failure is ever told.
 */
const never = new Promise<never>(() => {});

/** An advertisement that the host loads, shows and closes. */
class Advertisement {
  /**
   * The hearers must be declared before onClose and the other members below, which take add and
   * drop from them while the object is being built.
   */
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

  /**
   * The advertisement's name is part of the key: a Refusal at answers["banner.load"] makes the
   * banner's load() reject, and leaves its show() alone.
   */
  load = (): Promise<unknown> => this.double.promise(`${this.name}.load`);
  show = (): Promise<unknown> => this.double.promise(`${this.name}.show`);
  hide = (): void => this.double.note(`${this.name}.hide`);
  destroy = (): void => this.double.note(`${this.name}.destroy`);
}

class Video extends Advertisement {
  /** What has been asked for, in order. */
  private readonly loading: Promise<VideoCourse>[] = [];

  constructor(private readonly host: MiniGameDouble) {
    super(host, 'video');
  }

  override load = async (): Promise<unknown> => {
    this.double.note('video.load');
    const loading = this.host.load();
    // Queued before the wait, so that a show() called right after load() finds it.
    this.loading.push(loading);
    const course = await loading;
    if (course === 'never begins') return never;
    if (course === 'does not load') throw { errMsg: 'no advertisement' };
  };

  /** Some adapters show at once, without waiting for the load. */
  override show = async (): Promise<unknown> => {
    this.double.note('video.show');
    // Takes the oldest load that hasn't been shown, so two loads followed by two shows play in the
    // order of the loads. Each show needs a load before it.
    const course = await this.loading.shift()!;
    return new Promise<void>((begin, fail) =>
      this.host.show(course, {
        begin,
        end: () => this.end(course),
        refuse: () => fail({ errMsg: 'not shown' }),
        // Comes after the end, when the promise is long settled, so it can only be an event. With
        // lasting 1000 and error 200, it is told 1200 ms after the beginning.
        err: () => this.errors.tell({ errMsg: 'late' }),
      }),
    );
  };

  private end(course: VideoCourse): void {
    // A broken video gives two events: first the error, then a closing with isEnded false.
    if (course === 'breaks off') this.errors.tell({ errMsg: 'broken' });
    // Here the listener gets no argument at all, so it must not read isEnded without a check.
    if (course === 'closed') this.closing.tell();
    else this.closing.tell({ isEnded: course === 'watched' });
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
    // The number rises when the stop is told, not when it is asked for: the first clip is "clip1",
    // the next "clip2".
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
  private video: Video | null = null;

  override leave = (): void => this.hides.tell({});
  override comeBack = (): void => this.shows.tell({});

  readonly api = {
    onShow: this.shows.add,
    onHide: this.hides.add,
    // One function is kept, and a later registration replaces it.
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
      // Checked at each call, even where the advertisement is reused: null comes back although an
      // earlier call gave a video.
      if (!this.hasVideos) return null;
      if (!this.manner.isAdReused) return new Video(this);
      this.video ??= new Video(this);
      return this.video;
    },
    // Both getters give the same recorder, so listeners added through either one hear every start
    // and stop.
    getGameRecorderManager: () => this.recorder,
    getVideoRecorderManager: () => this.recorder,
    // Answers at once, without the delay. A launch entry in answers replaces the empty query.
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

  /**
   * It may stand below api because the getters there read it only when they are called.
   */
  private readonly recorder = new Recorder(this);

  private advertisement(name: string, options: { style?: object }): Advertisement {
    this.note(name, options);
    const ad = new Advertisement(this, name);
    // A copy, so that a game which moves the advertisement doesn't change the style in the noted
    // options. Without a style it is an empty object.
    ad.style = { ...options.style };
    // A second advertisement of the same name takes the place of the first here.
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
      // Each call makes an object with its own hearers and course; manner.isAdReused plays no part
      // here.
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
    let loaded: VideoCourse = 'watched';
    return {
      onLoad: loads.add,
      onError: errors.add,
      onClose: closing.add,
      load: async () => {
        // Until the wait is over, loaded still holds the former course, and a show() in that time
        // plays that one.
        loaded = await this.load();
        if (loaded === 'does not load') errors.tell({ errMsg: 'no advertisement' });
        else if (loaded !== 'never begins') loads.tell();
      },
      show: () => {
        this.note('video.show');
        // Held apart, because the next load may change loaded while this video is still on.
        const course = loaded;
        // This promise never rejects: a refusal goes to the error listeners and leaves it pending.
        // It also stays pending if the beginning isn't told.
        return new Promise<void>((begin) =>
          this.show(course, {
            begin,
            end: () => {
              if (course === 'breaks off') errors.tell({ errMsg: 'broken' });
              else if (course === 'closed') closing.tell();
              else closing.tell({ isEnded: course === 'watched' });
            },
            refuse: () => errors.tell({ errMsg: 'not shown' }),
            err: () => errors.tell({ errMsg: 'late' }),
          }),
        );
      },
    };
  }
}
