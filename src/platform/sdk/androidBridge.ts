import { audio, events, host } from '../../engine';
import { PlatformConfig } from '../config';
import { Overlay } from '../overlay';
import { RewardedVideo, VideoPlayer } from '../rewardedVideo';
import { settings } from '../settings';
import { callStatic } from './shellCall';

const TEXT = '(Ljava/lang/String;)V';
const TWO_TEXTS = '(Ljava/lang/String;Ljava/lang/String;)V';
const NOTHING = '()V';

const tag = '[AndroidSDK]';

/** Milliseconds after which a word about a rewarded video acts. */
const REPLY_DELAY = 100;

/** Runs in a later turn of the game loop, never inside the shell's call. */
const later = (call: () => void, milliseconds = 0) => void host.setTimeout(call, milliseconds);

/** The wire to the Android shell: static methods there, global callbacks here. */
export const AndroidBridge = {
  defaultClass: settings.androidActivity,
  /** A video was asked for and the game has not come back to the foreground since. */
  isRewardVideo: false,
  /** The shell has told that the present video was played to its end: it has paid. */
  isGetReward: false,

  /** The video of the pending request was watched to its end. One that has paid already is only taken away. */
  onRewardSucFunc(delay = 0): void {
    if (AndroidBridge.isGetReward) {
      AndroidBridge.isGetReward = false;
      videos.leave();
      videos.expectEcho();
    } else videos.end(true, delay);
  },

  /** It wasn't watched. */
  onRewardFaiFunc: (delay = 0): void => videos.end(false, delay),

  send(method: string, signature = NOTHING, ...values: unknown[]): void {
    callStatic(AndroidBridge.defaultClass, method, signature, ...values);
  },

  sendText: (method: string, text: string): void => AndroidBridge.send(method, TEXT, text),

  /** Counts an event in the shell's analytics. */
  sendMsg(event: string, value: string | number): void {
    AndroidBridge.send('sendMsg', TWO_TEXTS, event, String(value));
  },

  initSDK(): void {
    videos = VideoPlayer.ofShell();
    interstitial = null;
    const onBtnPrivacy = () => later(() => events.emit('BtnPrivacyClick'));
    const callbacks = { unionSdkCallback, onVideoCallBack, onFullAdCallBack, onBtnPrivacy, iOSSendMsg };
    Object.assign(host.globals, callbacks);
  },

  /** Settles by whichever way the shell answers first: its handlers, a message, or a code. */
  showRewardVideo(): Promise<void> {
    if (!AndroidBridge.isRewardVideo) AndroidBridge.sendMsg('TotalADS_click', 1);
    AndroidBridge.isRewardVideo = true;
    AndroidBridge.isGetReward = false;
    const video = videos.expect(new RewardedVideo());
    AndroidBridge.sendText('showVideo', PlatformConfig.getAppConfig().adConfig.rewardAd);
    return video.done;
  },

  onRewardAdCallBack(message: string): void {
    rewardReplies[message]?.();
  },

  showFullAd(): void {
    videos.expectNone();
    AndroidBridge.sendMsg('ad_success_video_count', 1);
    AndroidBridge.sendText('showInsert', PlatformConfig.getAppConfig().adConfig.fullAd);
  },

  onFullAdCallBack(message: string): void {
    fullAdReplies[message]?.();
  },
};

/** The shell plays all videos, and tells of them in three ways. */
let videos: VideoPlayer;

/** The interstitial that is on. */
let interstitial: Overlay | null = null;

/** Both kinds end in the same words: what has begun first ends first. */
const iOSSendMsg = (message: string) =>
  interstitial && interstitial.beginning < videos.beginning
    ? AndroidBridge.onFullAdCallBack(message)
    : AndroidBridge.onRewardAdCallBack(message);

const say = (text: string) => host.log('log', text);

/** Writes what the shell has told of a video, and may count it. */
const note = (text: string, event?: string) =>
  later(() => {
    say(text);
    if (event) AndroidBridge.sendMsg(event, 1);
  }, REPLY_DELAY);

/** How the shell tells of a rewarded video, and that an interstitial begins. */
const rewardReplies: Record<string, () => void> = {
  rewardVideoSuccess() {
    videos.beginAsked();
    note('[AndroidAdCtrler][rewardCallBack][rewardVideoSuccess]', 'TotalADS_play');
  },
  adCompleted() {
    AndroidBridge.onRewardSucFunc(REPLY_DELAY);
    note(`${tag}视频观看完毕`, 'TotalADS_end');
  },
  adSkipped() {
    AndroidBridge.onRewardFaiFunc(REPLY_DELAY);
    note(`${tag}中途关闭广告`);
  },
  adsVideoFail() {
    videos.lose(REPLY_DELAY);
    note(`${tag}视频正在加载中，请稍后`);
    note('[AndroidAdCtrler][rewardCallBack][adsVideoFail]');
  },
  insetVideoSuccess() {
    say('[AndroidAdCtrler][insertCallBack][insetVideoSuccess]');
    beginInterstitial();
  },
};

const beginInterstitial = () => {
  audio.pauseAll(AndroidBridge);
  interstitial = new Overlay(() => {
    interstitial = null;
    audio.resumeAll(AndroidBridge);
  });
};
const endInterstitial = () => {
  interstitial?.succeed();
  videos.expectEcho();
};

/** An interstitial ends in its own way. */
const fullAdReplies: typeof rewardReplies = {
  ...rewardReplies,
  adCompleted() {
    say('[AndroidAdCtrler][insertCallBack][adCompleted]');
    endInterstitial();
  },
  adSkipped() {
    say('[AndroidAdCtrler][insertCallBack][adSkipped]');
    say('中途播放');
    endInterstitial();
  },
  adsVideoFail() {
    say('[AndroidAdCtrler][insertCallBack][adsVideoFail]');
    audio.resumeAll(AndroidBridge);
    videos.lose(REPLY_DELAY);
  },
};

const unionSdkCallback = {
  onRequestPermissionsSuccess() {
    say(`${tag}权限获取成功----`);
    AndroidBridge.isRewardVideo = false;
  },
  onRequestPermissionsFail: () => say(`${tag}权限获取失败----`),
  onRequestFailAndNeverAsk: () => say(`${tag}权限获取失败且用户点选不再询问----`),
  onPrivacyAccept: () => say(`${tag}同意隐私协议----`),
  onPrivacyReject: () => say(`${tag}拒绝隐私协议----`),
  onRewardVideoComplete() {
    say(`${tag}激励视频播放完成----`);
    AndroidBridge.isGetReward = true;
    videos.reward(REPLY_DELAY);
  },
  onRewardVideoClose() {
    host.log('log', `${tag}激励视频关闭 是否发放奖励----`, AndroidBridge.isGetReward);
    AndroidBridge.onRewardAdCallBack(AndroidBridge.isGetReward ? 'adCompleted' : 'adSkipped');
  },
  onRewardVideoFail() {
    say(`${tag}激励视频播放失败----`);
    AndroidBridge.onRewardAdCallBack('adsVideoFail');
  },
  onInterstitialShow() {
    say(`${tag}插屏展示----`);
    beginInterstitial();
  },
  onInterstitialClose() {
    say(`${tag}插屏跳过----`);
    endInterstitial();
  },
  onFeedRenderSuccess: () => say(`${tag}信息流渲染成功----`),
  onFeedRenderFail: () => say(`${tag}信息流渲染失败----`),
  onSplashShow: () => say(`${tag}onSplashShow----`),
  onSplashClose: () => say(`${tag}onSplashClose----`),
  onUnionSdkInitSuccess: () => say(`${tag}聚合sdk初始化成功----`),
};

/** 1: played to the end; 0: not. */
const onVideoCallBack = (code: number) =>
  later(() => {
    AndroidBridge.isRewardVideo = false;
    if (code === 0) AndroidBridge.onRewardFaiFunc();
    if (code !== 1) return;
    AndroidBridge.onRewardSucFunc();
    AndroidBridge.sendMsg('TotalADS_end', 1);
  });

const onFullAdCallBack = (code: number) =>
  later(() => {
    if (code === 2) AndroidBridge.sendMsg('out_video_count', 1);
  });
