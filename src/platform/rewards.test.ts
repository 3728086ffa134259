/*
 * Plays rewarded videos and interstitials against test doubles of the hosts and checks what a
 * request ends as, how often it pays, what the player is told and whether game and sound go on. A
 * test opens a stage for one host, sets how its double behaves, asks for a video and moves a fake
 * clock on; then it compares outcomes, recorded calls and toasts. Where a shell is meant, the
 * double can be kept silent and the test speaks the shell's words itself, through the handlers on
 * the stage's globals. Stage, clock, storage and spies are shared by the tests, so they are set up
 * anew and undone around each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { audio, engine, memoryStorage } from '../engine';
import { Data } from '../frame/mvcs/data';
import type { Text } from '../language/text';
import type { HostName, VideoCourse } from './doubles';
import { openStage, type TestStage } from './doubles/testStage';
import words from './words';

/**
 * Set by the test itself, and first of all, because `say` and `counted` read it at the moment they
 * are called.
 */
let stage: TestStage;

// Watched videos are counted in storage until they have paid. What one test has stored must not
// pay for a request in the next one.
beforeEach(() => {
  vi.useFakeTimers();
  memoryStorage.clear();
});
// The spies sit on shared objects such as `audio` and `Data`. Without restoring them, calls would
// be counted across tests.
afterEach(() => {
  stage.clear();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * 'vivo', 'none' and 'page' are not in this list; the tables that need them add them.
 */
const everyHost: HostName[] = ['tt', 'wx', 'qq', 'baidu', 'oppo', 'ks', 'android', 'ios'];
/** Closed without a word: these hosts then mean that the video was watched. */
const silentMeansWatched: HostName[] = ['tt', 'wx', 'qq', 'baidu'];

/**
 * The hosts are those on which the course pays. An empty list means that the request is refused on
 * every one of them.
 */
const rewards: [course: VideoCourse, hosts: HostName[]][] = [
  ['watched', everyHost],
  ['closed', silentMeansWatched],
  ['closed early', []],
  ['breaks off', []],
  ['does not load', []],
  ['does not show', []],
  ['never begins', []],
];

/**
 * Seven courses on ten names make 70 cases. 'vivo' and 'none' appear in no list of granted hosts,
 * so there even a watched video is expected to be refused. The cast only lets `includes` accept
 * these two names.
 */
const cases = rewards.flatMap(([course, granted]) =>
  [...everyHost, 'vivo' as const, 'none' as const].map(
    (name) => [course, name, granted.includes(name as never)] as const,
  ),
);

test.each(cases)('a video that is %s on %s earns a reward: %s', async (course, name, isGranted) => {
  // The spies come before the stage, so that what is held or saved while it opens is seen as well.
  const save = vi.spyOn(Data, 'saveAllData');
  const hold = vi.spyOn(audio, 'pauseAll');
  const release = vi.spyOn(audio, 'resumeAll');
  stage = openStage(name);
  stage.double.playVideo = () => course;
  // The text is built when the promise settles, so "saved 1" proves that the data had been saved
  // by then, not merely some time later. A second entry would show that a request was answered
  // twice.
  const outcomes: string[] = [];
  stage.platform.showRewardVideoAd().then(
    () => outcomes.push(`watched, saved ${save.mock.calls.length}`),
    (reason) => outcomes.push(`not watched, ${reason}`),
  );
  // Silence ends a request only after `PATIENCE`, 10 000 ms, so this course needs more time than
  // the others, which must be settled within three seconds.
  await vi.advanceTimersByTimeAsync(course === 'never begins' ? 20_000 : 3000);
  // A refusal reaches the game without a reason, also after "closed early", where `RewardedVideo`
  // itself fails with `KNOWN`.
  expect(outcomes).toEqual([isGranted ? 'watched, saved 1' : 'not watched, undefined']);
  expect(engine.isPaused).toBe(false);
  // Whoever has held the sound must have released it under the same holder. Where nothing was
  // held, there is nothing to compare.
  for (const [holder] of hold.mock.calls) expect(release).toHaveBeenCalledWith(holder);
});

/** Whether a host's game is silent while a video loads, and behind it. */
test.each<[HostName, boolean, boolean]>([
  ['tt', true, true],
  ['wx', true, true],
  ['qq', true, true],
  ['baidu', true, true],
  ['android', false, true],
  ['ios', false, true],
  ['oppo', false, false],
  ['ks', false, false],
])('on %s the game is silent while a video loads: %s, and behind it: %s', async (name, ...silent) => {
  stage = openStage(name);
  const hold = vi.spyOn(audio, 'pauseAll');
  // The video loads until 2000 ms and is on until 7000 ms. The two looks below fall at 1500 ms,
  // while it loads, and at 3000 ms, while it is on.
  Object.assign(stage.double.manner, { loading: 2000, lasting: 5000 });
  const video = stage.platform.showRewardVideoAd();
  const heard: boolean[] = [];
  for (let times = 0; times < 2; times++) {
    await vi.advanceTimersByTimeAsync(1500);
    // Calls add up, so a game that was silenced while loading also counts as silent at the second
    // look.
    heard.push(hold.mock.calls.length > 0);
  }
  expect(heard).toEqual(silent);
  // This brings the clock to 8000 ms, a second after the video's end, so that the request can
  // settle before it is awaited.
  await vi.advanceTimersByTimeAsync(5000);
  await video;
});

test.each<HostName>(['wx', 'qq', 'baidu', 'oppo'])(
  'a video that has loaded on %s when nobody waits any more stays away',
  async (name) => {
    stage = openStage(name);
    // Loading ends a second after the request has run out of its 10 000 ms. The look at 12 000 ms
    // comes after both.
    stage.double.manner.loading = 11_000;
    stage.platform.showRewardVideoAd().catch(() => {});
    await vi.advanceTimersByTimeAsync(12_000);
    expect(stage.double.callsOf('video.show')).toEqual([]);
  },
);

test.each<[HostName, string[]]>([
  ['tt', ['watched', 'watched']],
  ['baidu', ['watched', 'watched']],
  ['wx', ['watched', 'refused']],
  ['qq', ['watched', 'refused']],
  ['ios', ['watched', 'refused']],
  ['oppo', ['refused', 'watched']],
  ['android', ['refused', 'watched']],
])('two requests at once on %s end as %j', async (name, ends) => {
  stage = openStage(name);
  stage.double.delay = 200;
  const videos = [stage.platform.showRewardVideoAd(), stage.platform.showRewardVideoAd()];
  // Both ends are turned into words at once, so that a refusal is handled when it comes and
  // `Promise.all` gets two answers. They stand in the order of the requests, not in that of their
  // settling.
  const settled = videos.map((video) =>
    video.then(
      () => 'watched',
      () => 'refused',
    ),
  );
  // Long enough for a request of which nothing is heard to run out as well.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await Promise.all(settled)).toEqual(ends);
});

test.each<HostName>(['tt', 'baidu'])(
  'of two requests on %s the one is paid whose video was watched, though the older one still loads',
  async (name) => {
    stage = openStage(name);
    const { platform, double } = stage;
    const ends: string[] = [];
    // Gives one request its own course and loading time. The changed `load` is in place only until
    // `showRewardVideoAd` returns, so the request must have called it by then; `wait` keeps the
    // one from before, which is put back.
    const ask = (request: string, course: VideoCourse, loading: number) => {
      double.manner.loading = loading;
      const wait = double.load.bind(double);
      double.load = () => wait().then(() => course);
      platform.showRewardVideoAd().then(
        () => ends.push(`${request} watched`),
        () => ends.push(`${request} refused`),
      );
      double.load = wait;
    };
    // At 8000 ms both videos are over. The second one is watched while the first still loads, so
    // paying simply the oldest open request would reward the wrong one. `payVideo` avoids that by
    // preferring the request whose video it was.
    ask('first', 'closed early', 5000);
    ask('second', 'watched', 0);
    await vi.advanceTimersByTimeAsync(8000);
    expect(ends).toEqual(['second watched', 'first refused']);
  },
);

test.each<[HostName, Text]>([
  ['tt', words.noVideos],
  ['wx', words.noVideos],
  ['baidu', words.noVideos],
  ['oppo', words.noVideos],
  ['qq', words.noNetwork],
  ['ks', words.getVideoFirst],
])('without a video to show, %s refuses and the next request goes on', async (name, text) => {
  stage = openStage(name);
  stage.double.hasVideos = false;
  const hold = vi.spyOn(audio, 'pauseAll');
  // The clock isn't moved here, so the refusal has to come by promises alone. A refusal that
  // waited for a timer would leave the test hanging.
  await expect(stage.platform.showRewardVideoAd()).rejects.toBeUndefined();
  expect(hold).not.toHaveBeenCalled();
  expect(stage.toasts).toEqual([text.zh]);
  stage.double.hasVideos = true;
  // A refused request must leave nothing behind that blocks the next one: with videos back, the
  // same stage has to pay within a second.
  const video = stage.platform.showRewardVideoAd();
  await vi.advanceTimersByTimeAsync(1000);
  await video;
});

test('on ByteDance a video that fails to show in the first two seconds gives way to the next unit', async () => {
  stage = openStage('tt');
  (stage.platform.sdk as any).rewardAdIDArr = ['first', 'second', 'third'];
  // Each video that is played takes one course from the front. The first request uses up two, one
  // that fails to show and one that is watched; the third is left for the late request.
  const courses: VideoCourse[] = ['does not show', 'watched', 'does not show'];
  stage.double.playVideo = () => courses.shift();
  const { sdk } = stage.platform as { sdk: any };
  const first = stage.platform.showRewardVideoAd();
  await vi.advanceTimersByTimeAsync(3000);
  await first;
  expect(stage.double.callsOf('createRewardedVideoAd')).toHaveLength(2);
  // Index 0 has failed and index 1 was watched, so the next request begins with the third unit.
  expect(sdk.rewardAdIndex).toBe(2);

  const late = stage.platform.showRewardVideoAd();
  await vi.advanceTimersByTimeAsync(3000);
  await expect(late).rejects.toBeUndefined();
  // The third unit is the last one, and after its failure the index is back at the start.
  expect(sdk.rewardAdIndex).toBe(0);
});

test('a game on ByteDance stands still and silent from the request on; for two seconds a sign says that it loads', async () => {
  stage = openStage('tt');
  const { platform, double } = stage;
  const hold = vi.spyOn(audio, 'pauseAll');
  const end = vi.spyOn(platform.server, 'playVideoEnd');
  // How often the sign was shown and how often it was hidden, in this order. `[1, 0]` means that
  // it is on.
  const signs = () => ['showLoading', 'hideLoading'].map((name) => double.callsOf(name).length);
  double.manner.loading = 4000;
  const video = platform.showRewardVideoAd();
  // Loading takes 4000 ms, so the looks at 1900 and 2100 ms both fall into it. The sign goes
  // between them although the video isn't there yet.
  await vi.advanceTimersByTimeAsync(1900);
  expect([engine.isPaused, hold.mock.calls.length, signs()]).toEqual([true, 1, [1, 0]]);
  await vi.advanceTimersByTimeAsync(200);
  expect(signs()).toEqual([1, 1]);
  await vi.advanceTimersByTimeAsync(3000);
  await video;
  // By now the sign has been hidden a second time but not shown again. Code that changes the sign
  // has to keep this count.
  expect([signs(), end.mock.calls.length]).toEqual([[1, 2], 1]);

  double.hasVideos = false;
  await expect(platform.showRewardVideoAd()).rejects.toBeUndefined();
  // The count of signs is still that of the first request: where there is no video, no sign
  // appears, and the index stays at the first unit.
  expect([signs()[0], (platform.sdk as any).rewardAdIndex]).toEqual([1, 0]);
  double.hasVideos = true;
  platform.loadRewardVideoAd();
  await vi.advanceTimersByTimeAsync(5000);
  // Both counts run over the whole test. The one showing belongs to the first request, so the
  // video that is loaded ahead here is not shown.
  expect([double.callsOf('video.load').length, double.callsOf('video.show').length]).toEqual([2, 1]);
});

test('a video that is closed in the first two seconds on ByteDance is not followed by another one', async () => {
  stage = openStage('tt');
  const courses: VideoCourse[] = ['closed early', 'watched'];
  stage.double.playVideo = () => courses.shift();
  const video = stage.platform.showRewardVideoAd();
  await vi.advanceTimersByTimeAsync(1900);
  await expect(video).rejects.toBeUndefined();
  // The second course was never taken, so no other video was played. An early closing is the
  // player's choice and not a failure of the unit.
  expect(courses).toEqual(['watched']);
});

test('ByteDance is asked for its next unit ten times a second at most', async () => {
  stage = openStage('tt');
  stage.double.playVideo = () => 'does not show';
  stage.platform.showRewardVideoAd().catch(() => {});
  await vi.advanceTimersByTimeAsync(3000);
  // One unit at 0 ms and one every 100 ms up to 2000 ms make 21. The clock runs to 3000 ms, so
  // asking beyond the two seconds would raise the number.
  expect(stage.double.callsOf('createRewardedVideoAd')).toHaveLength(21);
});

test('the iOS shell is asked for one video at a time, and for another one after four seconds of silence', async () => {
  stage = openStage('ios');
  const { platform, double, globals } = stage;
  double.playVideo = () => 'never begins';
  const ends: string[] = [];
  // Refusals are noted in the order in which they come. Moving the clock, even by 0 ms, lets the
  // handlers of promises run before the next comparison.
  const ask = async (name: string, milliseconds: number) => {
    platform.showRewardVideoAd().catch(() => ends.push(name));
    await vi.advanceTimersByTimeAsync(milliseconds);
  };
  await ask('first', 1000);
  await ask('second', 2500);
  // The second request came 1000 ms after the first and was refused without the shell being asked
  // again; the first is still open.
  expect([ends, double.callsOf('showAds').length]).toEqual([['second'], 1]);
  // A word from the shell ends the waiting early: the third request follows 3600 ms after the
  // first, and the shell is asked all the same.
  globals.iOSSendMsg('a word');
  await vi.advanceTimersByTimeAsync(100);
  await ask('third', 1000);
  expect([ends, double.callsOf('showAds').length]).toEqual([['second', 'first'], 2]);
  await ask('fourth', 3100);
  // The third request was made at 3600 ms and this one at 7700 ms, which is 4100 ms of silence, so
  // the shell is asked again. The fourth, only 1000 ms after the third, was turned away.
  await ask('fifth', 0);
  expect([ends, double.callsOf('showAds').length]).toEqual([['second', 'first', 'fourth', 'third'], 3]);
});

/** What players hear when nothing is paid, and what single hosts say instead. */
const texts: [course: VideoCourse, usual: Text | null, own: { [host in HostName]?: Text | null }][] = [
  ['closed early', null, { ios: words.notWatched }],
  ['breaks off', null, { ios: words.notWatched }],
  ['does not load', words.noVideos, { ios: words.notWatched, ks: words.noMoreVideos, page: words.noNetwork }],
  ['does not show', words.noVideos, { ios: words.notWatched, ks: words.noMoreVideos, page: words.noNetwork }],
  ['never begins', words.noVideos, { page: null }],
];
const told = texts.flatMap(([course, usual, own]) =>
  [...everyHost, 'page' as const].map((name) => {
    // The default stands in only for a missing entry, not for `null`. So "never begins" on 'page'
    // gives "nothing", while on 'tt', which has no entry, it gives the usual text.
    const { [name]: text = usual } = own;
    return [course, name, text?.zh ?? 'nothing'] as const;
  }),
);

test.each(told)('after a video that %s on %s the player hears: %s', async (course, name, text) => {
  stage = openStage(name);
  stage.double.playVideo = () => course;
  stage.platform.showRewardVideoAd();
  await vi.advanceTimersByTimeAsync(20_000);
  // All toasts are joined, so a player who is told the same thing twice fails the comparison too.
  expect(stage.toasts.join() || 'nothing').toBe(text);
});

test('while advertisements are stopped a reward comes without a video', async () => {
  stage = openStage('wx');
  const save = vi.spyOn(Data, 'saveAllData');
  stage.platform.stopAllAd();
  await stage.platform.showRewardVideoAd();
  expect(save).toHaveBeenCalledOnce();
  // The reward is saved as usual, but the host must not even have been asked to create an
  // advertisement.
  expect(stage.double.callsOf('createRewardedVideoAd')).toEqual([]);
});

test('a video that the Android shell has told as watched is paid, whatever comes then', async () => {
  stage = openStage('android');
  stage.double.playVideo = () => 'never begins';
  const { globals } = stage;
  const first = stage.platform.showRewardVideoAd();
  globals.unionSdkCallback.onRewardVideoComplete();
  globals.unionSdkCallback.onRewardVideoClose();
  await vi.advanceTimersByTimeAsync(99);
  // `payVideo` takes a request off the open ones at once and lets it succeed by a timer. A new
  // request that fails the older one therefore finds it over and can't take the payment back.
  const second = stage.platform.showRewardVideoAd();
  globals.unionSdkCallback.onRewardVideoClose();
  await vi.advanceTimersByTimeAsync(200);
  await first;
  await expect(second).rejects.toBeUndefined();
});

/** Says a word of the Android shell: one of its handlers, a code or a message. */
function say(word: string): void {
  const { unionSdkCallback, onVideoCallBack, iOSSendMsg } = stage.globals;
  // The order decides: a handler's name comes first, then a single character is a code, and the
  // rest is a message. '1' becomes `onVideoCallBack(1)`, 'adSkipped' goes to `iOSSendMsg`.
  if (word in unionSdkCallback) unionSdkCallback[word]();
  else if (word.length === 1) onVideoCallBack(Number(word));
  else iOSSendMsg(word);
}

/** The events that the Android shell was asked to count. */
const counted = () =>
  stage.double
    .callsOf('sendMsg')
    .map(([, event]: string[]) => event)
    .join(' ');

// A result of "open" means that the word has settled nothing: the request still waits when the
// clock stops.
test.each([
  [['rewardVideoSuccess', 'onRewardVideoComplete', 'onRewardVideoClose'], 'watched', 'click play end'],
  [['rewardVideoSuccess', 'onRewardVideoClose'], 'refused', 'click play'],
  [['onRewardVideoFail'], 'refused', 'click'],
  [['rewardVideoSuccess', 'adCompleted'], 'watched', 'click play end'],
  [['adSkipped'], 'refused', 'click'],
  [['adsVideoFail'], 'refused', 'click'],
  [['insetVideoSuccess', 'adsVideoFail'], 'refused', 'click'],
  [['1'], 'watched', 'click end'],
  [['0'], 'refused', 'click'],
  [['2'], 'open', 'click'],
])('when the Android shell says %j, a request is %s and it counts: %s', async (words, result, events) => {
  stage = openStage('android');
  stage.double.playVideo = () => 'never begins';
  let end = 'open';
  stage.platform.showRewardVideoAd().then(
    () => (end = 'watched'),
    () => (end = 'refused'),
  );
  for (const word of words) say(word);
  await vi.advanceTimersByTimeAsync(101);
  // The prefix is put before each word, so "click end" becomes "TotalADS_click TotalADS_end". As
  // the events are compared as one text, their order and number count too.
  expect([end, counted()]).toEqual([result, events.replace(/\w+/g, 'TotalADS_$&')]);
});

test.each(['onRequestPermissionsSuccess', '2'])('after "%s" another click counts', async (word) => {
  stage = openStage('android');
  for (const next of [word, 'onRequestPermissionsFail']) {
    stage.platform.showRewardVideoAd();
    say(next);
    await vi.advanceTimersByTimeAsync(0);
  }
  stage.platform.showRewardVideoAd();
  // Three requests, two clicks: the first one and the one after `word` count, while the one after
  // 'onRequestPermissionsFail' doesn't.
  expect(counted().match(/click/g)).toHaveLength(2);
});

test('an interstitial that has led out of the game counts on Android', async () => {
  stage = openStage('android');
  // Two codes are told, and one event is expected. If both codes counted, the name would appear
  // twice.
  for (const code of [1, 2]) stage.globals.onFullAdCallBack(code);
  await vi.advanceTimersByTimeAsync(0);
  expect(counted()).toBe('out_video_count');
});

/** What the Android shell says after two requests of which it has lost the first, and after an interstitial. */
const stories: [story: string, words: string[], paid: number][] = [
  ['told by its handlers, then by a code', ['onRewardVideoComplete', 'onRewardVideoClose', '1'], 1],
  ['told by a message, then by a code', ['adCompleted', '1'], 1],
  ['told to have begun, and ended twice', ['rewardVideoSuccess', 'adCompleted', 'adCompleted'], 1],
  ['closed early', ['rewardVideoSuccess', 'adSkipped', '0'], 0],
  ['never there: an interstitial was', ['insetVideoSuccess', 'adCompleted', 'adsVideoFail'], 0],
  [
    'there after an interstitial',
    ['insetVideoSuccess', 'adCompleted', 'rewardVideoSuccess', 'adCompleted'],
    1,
  ],
  [
    'followed by another one, of which an error is told before its end',
    [
      'rewardVideoSuccess',
      'onRewardVideoComplete',
      'rewardVideoSuccess',
      'adsVideoFail',
      'onRewardVideoComplete',
    ],
    2,
  ],
  [
    'told to have ended when an interstitial is on',
    ['rewardVideoSuccess', 'insetVideoSuccess', 'adCompleted', 'adSkipped'],
    1,
  ],
  [
    'on when an interstitial is told to have ended',
    ['insetVideoSuccess', 'rewardVideoSuccess', 'adCompleted', 'adSkipped'],
    0,
  ],
];

test.each(stories)('a video that is %s (%j) pays %i times', async (_, words, paid) => {
  stage = openStage('android');
  stage.double.playVideo = () => 'never begins';
  const { platform } = stage;
  let count = 0;
  const ask = () =>
    void platform.showRewardVideoAd().then(
      () => count++,
      () => {},
    );
  ask();
  // The first request runs out at 10 000 ms. The second is made at 11 000 ms and is still open
  // when the words begin at 20 000 ms.
  await vi.advanceTimersByTimeAsync(11_000);
  ask();
  await vi.advanceTimersByTimeAsync(9000);
  for (const word of words) {
    say(word);
    // After a beginning 20 seconds pass, more than `PATIENCE`, so a request survives only if the
    // word has stopped its timer. After other words 500 ms pass, well within the four seconds in
    // which an end counts as told again: 'adCompleted' and then '1' pay once.
    await vi.advanceTimersByTimeAsync(word.endsWith('Success') ? 20_000 : 500);
  }
  // A watched video that found no open request was kept, and this request collects it. In the
  // story that pays twice, the first end pays the second request and the last end pays this one.
  ask();
  await vi.advanceTimersByTimeAsync(1000);
  expect(count).toBe(paid);
});

test.each(everyHost)(
  'on %s a video that can not be shown after another one ends its request at once',
  async (name) => {
    stage = openStage(name);
    const courses: VideoCourse[] = ['closed early', 'does not show'];
    stage.double.playVideo = () => courses.shift() ?? 'never begins';
    stage.double.manner.lasting = 1000;
    const ends: string[] = [];
    // Goes through a copy, because `playVideo` takes courses out of the list while the loop runs.
    for (const course of [...courses]) {
      stage.platform.showRewardVideoAd().catch(() => ends.push(course));
      await vi.advanceTimersByTimeAsync(3000);
    }
    // Each request has 3000 ms, far less than `PATIENCE`, so the second one can't have ended by
    // mere silence.
    expect(ends).toEqual(['closed early', 'does not show']);
  },
);

test('a video that has paid before its end card is not paid again when that is closed', async () => {
  stage = openStage('android');
  stage.double.playVideo = () => 'never begins';
  const { platform, globals } = stage;
  const watched = platform.showRewardVideoAd();
  globals.iOSSendMsg('rewardVideoSuccess');
  await vi.advanceTimersByTimeAsync(20_000);
  globals.unionSdkCallback.onRewardVideoComplete();
  await vi.advanceTimersByTimeAsync(10_000);
  await watched;
  // The reward is paid while the video is still on. Paying must not let the game go on; only the
  // end does.
  expect(engine.isPaused, 'behind the end card').toBe(true);
  // Ten seconds after the reward this is no longer taken for an echo. What keeps it from paying
  // again is that no request is left unpaid.
  globals.iOSSendMsg('adCompleted');
  await vi.advanceTimersByTimeAsync(500);
  globals.onVideoCallBack(1);
  await vi.advanceTimersByTimeAsync(500);
  expect(engine.isPaused).toBe(false);
  const next = platform.showRewardVideoAd();
  await vi.advanceTimersByTimeAsync(11_000);
  // A second payment would have been kept for later, and this request would succeed with it.
  await expect(next, 'nothing is left over').rejects.toBeUndefined();
});

test.each<[HostName, boolean]>([
  ['tt', true],
  ['qq', true],
  ['baidu', true],
  ['wx', false],
])('an error on %s leaves the video on: %s', async (name, goesOn) => {
  stage = openStage(name);
  Object.assign(stage.double.manner, { lasting: 15_000, error: -10_000 });
  const video = stage.platform.showRewardVideoAd();
  await vi.advanceTimersByTimeAsync(10_000);
  // The game stands still only as long as the video is taken to be on, so this tells whether the
  // error has ended it.
  expect(engine.isPaused).toBe(goesOn);
  // The clock is now at 16 000 ms, past the 15 000 ms that the video lasts.
  await vi.advanceTimersByTimeAsync(6000);
  if (goesOn) await video;
  else await expect(video).rejects.toBeUndefined();
});

test('on Android a video that was watched and never closed does not pay for the next one; a click counts once for each visit', async () => {
  stage = openStage('android');
  const { platform, double, globals, setShown } = stage;
  double.playVideo = () => 'never begins';
  const clicks = () =>
    double.callsOf('sendMsg').filter((sent: unknown[]) => sent.includes('TotalADS_click')).length;
  const begin = async () => {
    const video = platform.showRewardVideoAd();
    globals.iOSSendMsg('rewardVideoSuccess');
    await vi.advanceTimersByTimeAsync(10_000);
    // Wrapped in an object, because an async function that returned the promise itself would wait
    // for it to settle, and `begin` would not end before the video was paid.
    return { video };
  };
  const first = await begin();
  globals.unionSdkCallback.onRewardVideoComplete();
  await vi.advanceTimersByTimeAsync(200);
  await first.video;
  const second = await begin();
  // The closing word alone doesn't say that a video was watched. The earlier "complete" has paid
  // for the first request and must not count for this one.
  globals.unionSdkCallback.onRewardVideoClose();
  await vi.advanceTimersByTimeAsync(200);
  await expect(second.video).rejects.toBeUndefined();
  expect(clicks()).toBe(1);
  // Leaving the game and coming back begins a new visit, after which a click counts again.
  for (const isShown of [false, true]) setShown(isShown);
  platform.showRewardVideoAd();
  expect(clicks()).toBe(2);
});

test('an unknown word of the Android shell does not end a video', async () => {
  stage = openStage('android');
  stage.double.playVideo = () => 'never begins';
  const video = stage.platform.showRewardVideoAd();
  for (const word of ['rewardVideoSuccess', 'adClicked', 'adCompleted']) {
    stage.globals.iOSSendMsg(word);
    await vi.advanceTimersByTimeAsync(200);
  }
  // Had 'adClicked' ended the request, 'adCompleted' could not make it succeed any more.
  await video;
});

test.each([
  ['insetVideoSuccess', 'adCompleted'],
  ['insetVideoSuccess', 'adSkipped'],
  ['insetVideoSuccess', 'adsVideoFail'],
  ['onInterstitialShow', 'onInterstitialClose'],
])('an Android interstitial holds the sound from "%s" to "%s"', (begin, end) => {
  stage = openStage('android');
  const [hold, release] = [vi.spyOn(audio, 'pauseAll'), vi.spyOn(audio, 'resumeAll')];
  stage.platform.showFullAd();
  say(begin);
  expect(hold).toHaveBeenCalledOnce();
  expect(release).not.toHaveBeenCalled();
  say(end);
  // The sound must be released with the very arguments it was held with; another holder would
  // leave it silent. No time passes, so both must happen as the words are told.
  expect(release).toHaveBeenCalledWith(...hold.mock.lastCall!);
});

test('on iOS the word that a video was watched lets the game go on, also when nobody has asked for one', async () => {
  stage = openStage('ios');
  // The order matters: the first word makes the game stand still, which it still does five seconds
  // later, and the second lets it go on.
  for (const [word, isPaused] of [
    ['playAds', true],
    ['unityAds1', false],
  ] as const) {
    stage.globals.iOSSendMsg(word);
    await vi.advanceTimersByTimeAsync(5000);
    expect(engine.isPaused).toBe(isPaused);
  }
  // Nobody has asked, so the word pays nothing. `payVideo` would otherwise have kept the video and
  // told the player so.
  expect(stage.toasts).toEqual([]);
});

test('after each interstitial on iOS the game goes on, however soon the next one follows', async () => {
  stage = openStage('ios');
  // The second round shows that nothing left over from the first keeps the game from stopping or
  // from going on again.
  for (let times = 0; times < 2; times++) {
    stage.globals.iOSSendMsg('playAds');
    await vi.advanceTimersByTimeAsync(1000);
    expect(engine.isPaused).toBe(true);
    stage.globals.iOSSendMsg('playAdsEnd');
    await vi.advanceTimersByTimeAsync(4000);
    expect(engine.isPaused).toBe(false);
  }
});

test.each(everyHost)('%s may throw at whatever it is asked: the game goes on', async (name) => {
  stage = openStage(name);
  const { platform, globals } = stage;
  const fail = () => {
    throw new Error('host');
  };
  // The stage is open already, so the platform was set up with a working host. From here each
  // function throws, and each other global hands out a throwing function for whatever name is
  // read.
  for (const key of Object.keys(globals)) {
    globals[key] = typeof globals[key] === 'function' ? fail : new Proxy({}, { get: () => fail });
  }
  // `Object.entries` lists own properties only, so methods that sit on a prototype are not called
  // by this loop. Names beginning with "register" or "get" are left out.
  for (const [operation, call] of Object.entries(platform)) {
    if (typeof call === 'function' && !/^(register|get)/.test(operation)) call('{}');
  }
  platform.showFullAd();
  platform.hideBannerAd();
  const video = platform.showRewardVideoAd();
  await vi.advanceTimersByTimeAsync(20_000);
  await expect(video).rejects.toBeUndefined();
  // A host that throws in the middle of a request must not leave the game paused, even if the
  // request itself has been refused properly.
  expect(engine.isPaused).toBe(false);
});
