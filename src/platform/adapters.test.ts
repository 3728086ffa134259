/*
 * Runs the platform adapters against doubles of their hosts, on fake time. A test opens a stage
 * for one host, calls the platform on it, moves the clock, and compares how promises ended with
 * the calls that reached the double, the events emitted and the toasts shown. The stage is kept in
 * a shared variable and cleared after each test, so a test has to open its own before it reads
 * anything from it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { audio, engine, replaceHost, touch } from '../engine';
import { type HostName, Refusal, silence } from './doubles';
import { openStage, type TestStage } from './doubles/testStage';
import { settings } from './settings';

let stage: TestStage;

const open = (name: HostName, prepare?: (double: any) => void): TestStage => {
  stage = openStage(name, prepare);
  // Sharing fails when this list is empty, so each stage starts with one entry.
  stage.platform.server.shareList = [{ title: 'Look!', image: 'look.png' }];
  return stage;
};

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

/** How a promise has ended by now. */
async function end(promise: Promise<unknown>): Promise<string> {
  // Both outcomes become plain words, so a rejection is handled here and can't fail the test run
  // as an unhandled one.
  const ended = promise.then(
    () => 'done',
    () => 'failed',
  );
  // Lets the reactions that are already due run first. A settled promise then wins the race
  // because it is listed first; one that is still pending loses to 'open'.
  await pass(0);
  return Promise.race([ended, Promise.resolve('open')]);
}

beforeEach(() => void vi.useFakeTimers());
// The stage goes while the fake clock is still in place; real timers return after it.
afterEach(() => {
  stage.clear();
  vi.useRealTimers();
});

test.each<HostName>(['wx', 'qq', 'baidu'])('a share on %s counts after two seconds away', async (name) => {
  const { platform, double } = open(name);
  const away = async (seconds: number) => {
    double.leave();
    await pass(seconds);
    double.comeBack();
  };
  // The limit is inclusive: 1.9 seconds away fail, exactly 2 count.
  const short = platform.shareAppMessage();
  await away(1.9);
  expect(await end(short)).toBe('failed');

  // A second share takes the place of the first, which fails even though the player stays away
  // long enough for the new one.
  const replaced = platform.shareAppMessage();
  const long = platform.shareAppMessage();
  await away(2);
  expect([await end(replaced), await end(long)]).toEqual(['failed', 'done']);

  platform.server.shareList = [];
  expect(await end(platform.shareAppMessage())).toBe('failed');
});

test.each<HostName>(['wx', 'qq', 'baidu'])(
  'on %s the game may be touched until a slow sheet comes',
  async (name) => {
    // The sheet comes only 4.5 seconds after the request, with a touch at 3.5. That touch must not
    // be taken for a return from the sheet, or the share would have failed before the player left.
    const { platform, double } = open(name);
    const share = platform.shareAppMessage();
    await pass(3.5);
    touch.input('start', 1, { x: 1, y: 1 });
    await pass(1);
    double.leave();
    await pass(5);
    double.comeBack();
    expect(await end(share)).toBe('done');
  },
);

/** Seconds until the sheet comes, and until a finger tells that the player is back. */
const unsaid: [coming: number, back: number][] = [
  [0, 6],
  [0.5, 2.7],
];

// Three hosts with two timings each make six cases.
test.each(
  (['wx', 'qq', 'baidu'] as HostName[]).flatMap((name) => unsaid.map((times) => [name, ...times] as const)),
)('on %s a share counts though only fingers tell of the return: %f s, %f s', async (name, coming, back) => {
  const { platform, double } = open(name);
  const share = platform.shareAppMessage();
  await pass(coming);
  double.leave();
  await pass(back);
  // The double's `comeBack` is never called here, so these two touches, three seconds apart, are
  // the only sign that the player has returned.
  for (let fingers = 0; fingers < 2; fingers++) {
    touch.input('start', 1, { x: 1, y: 1 });
    await pass(3);
  }
  expect(await end(share)).toBe('done');
});

test('after a video whose end is never told a finger lets the game go on, also when the player leaves meanwhile', async () => {
  const { globals, setShown } = open('ios');
  globals.iOSSendMsg('playAds');
  await pass(10);
  // Nothing has reported the end of the video by now. This touch has to count as the return, and
  // hiding and showing the game afterwards must not leave the engine paused.
  touch.input('start', 1, { x: 1, y: 1 });
  for (const isShown of [false, true]) {
    setShown(isShown);
    await pass(4);
  }
  expect(engine.isPaused).toBe(false);
});

test.each<[HostName, string]>([
  ['tt', 'failed'],
  ['ks', 'done'],
  ['android', 'failed'],
])('a share on %s is settled by the host alone: %s', async (name, result) => {
  // Nobody leaves or comes back here and no time passes: the answer of the double alone must
  // settle the promise at once.
  const { platform } = open(name);
  expect(await end(platform.shareAppMessage())).toBe(result);
});

test.each<[HostName, string]>([
  ['wx', 'show'],
  ['baidu', 'show'],
  ['qq', 'hide'],
  ['tt', 'hide'],
  ['oppo', 'hide'],
])('two wishes for a banner on %s and one against it end with a %s', async (name, last) => {
  const { platform, double } = open(name);
  // OPPO refuses banners up to and including second 90, so the clock is first moved beyond that
  // for all hosts alike.
  await pass(91);
  platform.sdk.showBannerAd();
  // Tells that the banner has loaded between the two wishes. The chaining is optional because a
  // double need not have `ads`.
  double.ads?.banner.loads.tell();
  platform.sdk.showBannerAd();
  platform.sdk.hideBannerAd();
  const calls = double.calls.map((call: { name: string }) => call.name);
  // The order was show, show, hide. Where 'show' is expected, a single hide doesn't outweigh two
  // wishes; elsewhere the last call decides.
  expect(calls.findLast((call: string) => /^banner\.(show|hide)/.test(call))).toBe(`banner.${last}`);

  // With the second hide no wish is left, so a load reported late must not bring the banner back.
  platform.sdk.hideBannerAd();
  double.calls.length = 0;
  double.ads?.banner.loads.tell();
  expect(double.callsOf('banner.show')).toEqual([]);
});

test('OPPO shows no banner in its first 90 seconds', async () => {
  const { platform, double } = open('oppo');
  await pass(90);
  platform.sdk.showBannerAd();
  expect(double.callsOf('banner')).toEqual([]);
  // One millisecond more: the banner is refused at exactly 90 seconds and allowed right after.
  await pass(0.001);
  platform.sdk.showBannerAd();
  expect(double.callsOf('banner')).toHaveLength(1);
});

test('a QQ banner stands over its anchor, and goes back to the bottom without one', () => {
  const { platform, double } = open('qq');
  const anchor = { height: 100, y: -200 } as never;
  platform.sdk.showBannerAd(anchor);
  expect(double.ads.banner.style).toMatchObject({ top: 812 });
  // The banner is destroyed in between, so that the second show can't keep the place it got from
  // the anchor.
  platform.sdk.destroyBannerAd();
  platform.sdk.showBannerAd();
  expect(double.ads.banner.style).toMatchObject({ top: 720 });
});

test.each<HostName>(['tt', 'baidu'])(
  '%s keeps the last clip if it ran for more than four seconds',
  async (name) => {
    const { platform, double } = open(name);
    const recordFor = async (seconds: number) => {
      platform.record(true);
      // The extra hundredth of a second is not part of the length asked for: `recordFor(4)` waits
      // 4010 ms and must still be too short, while `recordFor(4.1)` waits 4110 ms and is kept.
      await pass(0.01 + seconds);
      platform.record(false);
      await pass(0);
    };
    expect(await end(platform.shareRecord())).toBe('failed');
    await recordFor(4.1);
    expect(await end(platform.shareRecord())).toBe('done');
    await recordFor(4);
    expect(await end(platform.shareRecord())).toBe('failed');
    // One toast for sharing before anything was recorded, one for the clip that was too short. The
    // short clip must also replace the good one before it, or the last share would succeed.
    expect(stage.toasts).toEqual(['录屏不能低于3秒！', '录屏不能低于3秒！']);
    expect([...double.callsOf('shareVideo'), ...double.callsOf('shareAppMessage')]).toHaveLength(1);
  },
);

test('the Kuaishou recorder is tried again, publishes what has stopped and starts anew', async () => {
  const refusal = new Refusal({ code: 1 });
  const { platform, double, globals } = open('ks', (kuaishou) => {
    // Three refusals are used up one after the other, so the fourth try succeeds; success also
    // sets `retryTimes` back to 0.
    kuaishou.answers.init = [refusal, refusal, refusal];
  });
  // Recording is asked for before the recorder is ready, and must not be marked as open.
  platform.record(true);
  expect(globals.isOpenRecord).toBe(false);
  await pass(1);
  expect(platform.sdk).toMatchObject({ isInit: true, retryTimes: 0 });

  platform.record(true);
  await pass(1);
  expect(globals.isOpenRecord).toBe(true);
  // A clip can't be published while it is still being recorded; after the stop below the same call
  // succeeds.
  expect(await end(platform.shareRecord())).toBe('failed');
  platform.record(false);
  await pass(1);
  expect(await end(platform.shareRecord())).toBe('done');

  platform.record(true);
  await pass(1);
  // After an error of the recorder nothing may be published, not even the clip from the round
  // before.
  double.recorderErrors.tell('broken');
  platform.record(false);
  await pass(1);
  expect(await end(platform.shareRecord())).toBe('failed');
  expect(stage.toasts).toEqual(['请稍后重试!', '请稍后重试!']);
});

test('four failures in a row end the tries', async () => {
  const { platform, double } = open('ks', (kuaishou) => {
    // A single answer instead of a list is given to each call, so no try ever succeeds. One first
    // try and three more make four, and then `retryTimes` stays at 4.
    kuaishou.answers.init = new Refusal({ code: 1 });
  });
  await pass(1);
  expect(platform.sdk).toMatchObject({ isInit: false, retryTimes: 4 });
  expect(double.callsOf('createMediaRecorder')).toHaveLength(4);
});

test('following on Kuaishou shows on the way back', async () => {
  const { platform, double, emitted } = open('ks');
  const followed = vi.fn();
  // Each round comes back twice. The callback may run once in all, for the round in which the
  // player did follow, while 'refresh_point' is emitted once per round whatever the answer was.
  for (const hasFollow of [true, false]) {
    double.answers.checkFollowState = { hasFollow };
    platform.follow(followed);
    double.leave();
    double.comeBack();
    double.comeBack();
    await pass(1);
  }
  expect(followed).toHaveBeenCalledOnce();
  expect(emitted.filter(([event]) => event === 'refresh_point')).toHaveLength(2);
});

test.each<[asked: unknown, result: string]>([
  [false, 'done'],
  [true, 'failed'],
  [new Refusal(), 'failed'],
  [silence, 'failed'],
])('a shortcut that OPPO reports as %j makes the question end as %s', async (answer, result) => {
  const { platform } = open('oppo', (double) => {
    double.answers.hasShortcutInstalled = answer;
  });
  const question = platform.hasShortcutInstalled();
  // Long enough for the silent host: a question without an answer must be given up within 11
  // seconds rather than stay open.
  await pass(11);
  expect(await end(question)).toBe(result);
});

// In the first row `authorize` stays silent, so ending well proves that a scope already granted
// isn't asked for again. The settings open only where the scope was refused earlier, which is an
// explicit false; an empty table means that the player was never asked.
test.each<[granted: Record<string, boolean>, authorize: unknown, result: string, opensSettings: boolean]>([
  [{ 'scope.userInfo': true }, silence, 'done', false],
  [{}, true, 'done', false],
  [{}, new Refusal(), 'failed', false],
  [{ 'scope.userInfo': false }, new Refusal(), 'failed', true],
])(
  'with %j granted, user info ends well only if the player agrees',
  async (authSetting, authorize, result, opens) => {
    const { platform, double } = open('wx');
    Object.assign(double.answers, { getSetting: { authSetting }, authorize });
    const info = platform.getUserInfo();
    await pass(1);
    expect(await end(info)).toBe(result);
    expect(double.callsOf('openSetting')).toHaveLength(opens ? 1 : 0);
  },
);

const text = '(Ljava/lang/String;)V';
const twoTexts = '(Ljava/lang/String;Ljava/lang/String;)V';

// What is sent begins with the native method's name. On Android the signature follows, and
// arguments have to fit it: the number 5 goes out as '5' because `sendMsg` takes two strings. On
// iOS a colon in the name marks that an argument comes with it.
test.each<[HostName, operation: string, given: unknown[], sent: unknown[]]>([
  ['android', 'gameLog', ['event', 5], ['sendMsg', twoTexts, 'event', '5']],
  ['android', 'saveNativeAdPosId', [], ['saveNativeAdPosId', text, '']],
  ['android', 'showNativeAdvanceBannerType', [2, true], ['showNativeAdvanceBannerType', '(IZ)V', 2, true]],
  ['android', 'hideNativeBanner', [], ['hideNativeAdvanceBigBanner', '()V']],
  ['android', 'vibrate', [true], ['vibrate', '()V']],
  ['ios', 'vibrate', [], ['ddd2']],
  ['ios', 'vibrate', [true], ['ddd3']],
  ['ios', 'gainDayTime', [12], ['gainDayTime:', 'day7']],
  ['ios', 'authorizeTrack', [1], ['gainGameState:', '1']],
  ['ios', 'gameLevelLog', [7], ['setupUserLevelId:', 7]],
  ['ios', 'gameTimePageLog', [true, 'page'], ['beginLogPageView:', 'page']],
  ['ios', 'buyRemoveADs', [true], ['restoreRemoveADs']],
])('the %s shell is told of %s(%j)', (name, operation, given, sent) => {
  const { platform, double } = open(name);
  // Drops the calls made while the stage was opened, since the operation must account for exactly
  // one.
  double.calls.length = 0;
  (platform as any)[operation](...given);
  expect(double.calls.map(({ name: method, options }: any) => [method, ...options])).toEqual([sent]);
});

test('a purchase on iOS comes back as an event', async () => {
  const { platform, globals, emitted, double } = open('ios');
  globals.iOSSendMsg('paySuccessful');
  // The event doesn't come within the shell's own call but a turn later.
  expect(emitted).toEqual([]);
  await pass(0);
  expect(emitted).toEqual([['buy-removeAdSuc']]);
  // The event alone doesn't make the purchase count; the answer follows what the shell reports as
  // `gainADsStatus` at the moment of asking.
  expect(platform.getIsPurchaseRemoveAd()).toBe(false);
  double.answers.gainADsStatus = 'bought';
  expect(platform.getIsPurchaseRemoveAd()).toBe(true);
});

test.each<[HostName, boolean]>([
  ['android', true],
  ['oppo', true],
  ['none', true],
])('on %s the game rests in the background', async (name) => {
  const { platform, setShown } = open(name);
  const [hold, release, leave] = [vi.spyOn(audio, 'pauseAll'), vi.spyOn(audio, 'resumeAll'), vi.fn()];
  // Returns whether the engine is paused at the time of the call, which lets the test see the
  // order of steps below.
  const handler = vi.fn(() => engine.isPaused);
  platform.registerOnShowEvent(handler, { name: 'launch' });
  platform.registerOnHideEvent(leave, { name: 'launch' });
  // The first handler is called on registration, without waiting for a return from the background.
  expect(handler).toHaveBeenCalledOnce();
  setShown(false);
  expect(engine.isPaused).toBe(true);
  setShown(true);
  // The handler ran while the engine still stood still, so the game resumes only after its
  // handlers.
  expect(handler).toHaveLastReturnedWith(true);
  expect(engine.isPaused).toBe(false);
  // Sound is held and released under the same owner, the platform's `sdk`.
  for (const call of [hold, release]) expect(call).toHaveBeenCalledWith(platform.sdk);
  await pass(4);
  touch.input('start', 1, { x: 1, y: 1 });
  await pass(4);
  // Two calls are the one at registration and the one real return; the touch must not be counted
  // as another return.
  expect([handler.mock.calls.length, leave.mock.calls.length]).toEqual([2, 1]);

  const other = vi.fn();
  platform.registerOnShowEvent(other, { name: 'launch' });
  expect(other).not.toHaveBeenCalled();
});

test('the facade keeps interstitials, banners and vibration in bounds', () => {
  const { platform, double, emitted } = open('android');
  const sent = (name: string) => double.callsOf(name).length;
  platform.showFullAd();
  platform.isCanShowInsert = false;
  platform.showFullAd();
  // Two requests lead to one interstitial and one event, since the flag was off for the second.
  expect([sent('showInsert'), emitted]).toEqual([1, [['showInsert-success']]]);

  platform.isCanShowInsert = true;
  platform.showRewardVideoAd();
  platform.showFullAd();
  expect(sent('showInsert'), 'none comes between a player and a video').toBe(1);

  platform.showBannerAd();
  // The server's table switches banners off, so the second request must not reach the shell.
  (platform.server as any).switchTable.bannerAd = 0;
  platform.showBannerAd2();
  expect(sent('addBanner')).toBe(1);

  platform.vibrate();
  platform.setting.isVibrate = false;
  platform.vibrate();
  expect(sent('vibrate')).toBe(1);
});

/** Signs in on ByteDance, with both backends there. */
async function signIn(query: Record<string, string>, answers: Record<string, unknown> = {}) {
  const http = vi.fn(async (_request: { body?: unknown }) => ({
    status: 200,
    text: '{}',
    bytes: new Uint8Array(),
  }));
  // The sign-in requests go through the double's own `request`, but the play event goes through
  // the engine's host, which is replaced here to catch it.
  const restore = replaceHost({ http });
  settings.adDataAddress = 'https://ads';
  const { platform, double, logged } = open('tt', (byteDance) => {
    Object.assign(byteDance.answers, { launch: { query }, ...answers });
  });
  platform.server.Url = 'https://api';
  platform.server.daRenLogin();
  await pass(1);
  platform.server.playVideoShow();
  await pass(1);
  restore();
  // The settings object is shared by the whole module, so the address is emptied again for later
  // tests.
  settings.adDataAddress = '';
  const requests = double.callsOf('request').map(({ url, data }: any) => [url, data]);
  // The body of the last post is parsed even if signing in failed, so `playVideoShow` has to post
  // an event in that case too.
  return { platform, double, logged, requests, event: JSON.parse(String(http.mock.lastCall?.[0].body)) };
}

test('a player signs in on ByteDance, and nothing secret is logged', async () => {
  const ids = { anonymous_openid: 'anonymous-id', openid: 'open-id' };
  const { platform, requests, event, logged } = await signIn(
    { dr_type: 'share', dr_pid: 'p&1', pre_video_id: 'v1' },
    { login: { code: 'secret-code', anonymousCode: 'secret-other' }, request: { data: { data: ids } } },
  );
  expect(requests).toEqual([
    [
      'https://api/common/tt/session/sign_in',
      { anonymous_code: 'secret-other', code: 'secret-code', app_name: 'vozazoviz' },
    ],
  ]);
  expect(event).toEqual({
    event_type: 'eps',
    bms_app_name: 'vozazoviz',
    user_info: ids,
    play_type: 'daren',
    ad_type: 5,
    dr_pid: 'p&1',
    pre_video_id: 'v1',
  });
  expect(platform.server.drType).toBe('share');
  expect(logged.join()).not.toMatch(/secret|anonymous-id|open-id/);
});

test('whom a promoter brought is registered, and shares carry the promoter on', async () => {
  const { double, requests, event, logged } = await signIn(
    { dr_type: 'promote', dr_pid: 'p&1', pre_video_id: 'v1' },
    { login: {}, getUserInfo: { rawData: 'secret-data' }, request: { data: { data: 'v=2' } } },
  );
  expect(requests).toEqual([
    ['https://ads/game/Video/getPreVideoId?dr_pid=p%261', undefined],
    [
      'https://ads/game/user/auth',
      { code: '', raw_data: 'secret-data', dr_pid: 'p&1', bms_app_name: 'vozazoviz' },
    ],
  ]);
  expect(event).toMatchObject({ play_type: 'normal' });
  const content = double.menuShare({ channel: 'video' });
  // Values are URL-encoded, so '&' and '=' inside them can't split the query. `dr_type` changes
  // from 'promote' to 'share', which is the case of the test before for whoever opens the shared
  // video.
  expect(content.query).toBe('dr_pid=p%261&dr_type=share&pre_video_id=v%3D2');
  expect(logged.join()).not.toMatch(/secret/);
});

test('a refused login ends the sign-in', async () => {
  const { requests } = await signIn({}, { login: new Refusal() });
  expect(requests).toEqual([]);
});

test('ByteDance tells which role a fans video is for', async () => {
  const { platform, globals, emitted } = open('tt');
  globals.currentVideoType = 'adrecruitGetFans';
  globals.adrecruitGetFans_ID = '012';
  const video = platform.showRewardVideoAd();
  // The clock has to move before the promise is awaited; on fake time, awaiting first could wait
  // forever.
  await pass(3);
  await video;
  expect(emitted.slice(0, 2)).toEqual([['adStartPlay'], ['gamelog', 'Role_reward_ad_play_012']]);
});
