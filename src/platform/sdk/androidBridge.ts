import { audio, events, host } from '../../engine';
import { PlatformConfig } from '../config';
import { Overlay, RewardedVideo, strayVideo } from '../overlay';
import { settings } from '../settings';
import { callStatic } from './shellCall';

type Reply = (message: string) => void;

const TEXT = '(Ljava/lang/String;)V';
const TWO_TEXTS = '(Ljava/lang/String;Ljava/lang/String;)V';
const NOTHING = '()V';

const tag = '[AndroidSDK]';

/** Nothing is expected of the shell but a video that it plays late. */
const nowhere: Reply = (message) => {
  if (message === 'rewardVideoSuccess') AndroidBridge.onRewardAdCallBack(message);
};

/** Runs in a later turn of the game loop, never inside the shell's call. */
const later = (call: () => void, milliseconds = 0) => void host.setTimeout(call, milliseconds);

/** The wire to the Android shell: static methods there, global callbacks here. */
export const AndroidBridge = {
  defaultClass: settings.androidActivity,
  /** A video was asked for and the game has not come back to the foreground since. */
  isRewardVideo: false,
  /** The shell has told that the present video was played to its end. */
  isGetReward: false,
  onRewardSucFunc: () => {},
  onRewardFaiFunc: () => {},

  send(method: string, signature = NOTHING, ...values: unknown[]): void {
    callStatic(AndroidBridge.defaultClass, method, signature, ...values);
  },

  sendText: (method: string, text: string): void => AndroidBridge.send(method, TEXT, text),

  /** Counts an event in the shell's analytics. */
  sendMsg(event: string, value: string | number): void {
    AndroidBridge.send('sendMsg', TWO_TEXTS, event, String(value));
  },

  initSDK(): void {
    AndroidBridge.isRewardVideo = false;
    video = null;
    host.globals.unionSdkCallback = unionSdkCallback;
    host.globals.onVideoCallBack = onVideoCallBack;
    host.globals.onFullAdCallBack = onFullAdCallBack;
    host.globals.onBtnPrivacy = () => later(() => events.emit('BtnPrivacyClick'));
    host.globals.iOSSendMsg = nowhere;
  },

  /** Settles by whichever way the shell answers first: its handlers, a message, or a code. */
  showRewardVideo(): Promise<void> {
    AndroidBridge.onRewardFaiFunc();
    if (!AndroidBridge.isRewardVideo) AndroidBridge.sendMsg('TotalADS_click', 1);
    AndroidBridge.isRewardVideo = true;
    AndroidBridge.isGetReward = false;
    AndroidBridge.sendText('showVideo', PlatformConfig.getAppConfig().adConfig.rewardAd);
    return listenTo(new RewardedVideo(resumeSound)).done;
  },

  onRewardAdCallBack(message: string): void {
    if (message === 'rewardVideoSuccess') {
      // The shell may play one that was given up, after the next one even.
      if (!video || video.isOver) listenTo(strayVideo(resumeSound));
      video?.begin();
    }
    if (message === 'adCompleted') video?.earn();
    const { onRewardSucFunc, onRewardFaiFunc } = AndroidBridge;
    later(() => {
      rewardReplies[message]?.(onRewardSucFunc, onRewardFaiFunc);
      const isPresent = onRewardSucFunc === AndroidBridge.onRewardSucFunc;
      if (isPresent && endings.has(message)) closeRoute();
    }, 100);
  },

  showFullAd(): void {
    AndroidBridge.sendMsg('ad_success_video_count', 1);
    AndroidBridge.sendText('showInsert', PlatformConfig.getAppConfig().adConfig.fullAd);
    host.globals.iOSSendMsg = AndroidBridge.onFullAdCallBack;
  },

  onFullAdCallBack(message: string): void {
    fullAdReplies[message]?.();
  },
};

const resumeSound = () => audio.resumeAll(AndroidBridge);

/** The video that was asked for last. */
let video: Overlay | null = null;
const listenTo = (asked: RewardedVideo): RewardedVideo => {
  video = asked;
  AndroidBridge.onRewardSucFunc = asked.succeed;
  AndroidBridge.onRewardFaiFunc = asked.fail;
  host.globals.iOSSendMsg = AndroidBridge.onRewardAdCallBack;
  return asked;
};

/** The interstitial that is on. */
let interstitial: Overlay | null = null;

const beginInterstitial = () => {
  interstitial?.fail();
  interstitial = new Overlay(resumeSound);
  interstitial.begin();
  audio.pauseAll(AndroidBridge);
};
const endInterstitial = () => {
  interstitial?.fail();
  resumeSound();
};
const closeRoute = () => {
  host.globals.iOSSendMsg = nowhere;
};
const say = (text: string) => host.log('log', text);

/** The words that end a video. */
const endings = new Set(['adCompleted', 'adSkipped', 'adsVideoFail']);

/** How the shell tells of a video. The answer belongs to the request that was open when it came. */
const rewardReplies: Record<string, (succeed: () => void, fail: () => void) => void> = {
  adCompleted(succeed) {
    say(`${tag}视频观看完毕`);
    AndroidBridge.sendMsg('TotalADS_end', 1);
    resumeSound();
    succeed();
  },
  adSkipped(_, fail) {
    say(`${tag}中途关闭广告`);
    resumeSound();
    fail();
  },
  adsVideoFail(_, fail) {
    say(`${tag}视频正在加载中，请稍后`);
    say('[AndroidAdCtrler][rewardCallBack][adsVideoFail]');
    resumeSound();
    fail();
  },
  rewardVideoSuccess() {
    say('[AndroidAdCtrler][rewardCallBack][rewardVideoSuccess]');
    audio.pauseAll(AndroidBridge);
    AndroidBridge.sendMsg('TotalADS_play', 1);
  },
};

const fullAdReplies: Record<string, () => void> = {
  rewardVideoSuccess: () => nowhere('rewardVideoSuccess'),
  adCompleted() {
    say('[AndroidAdCtrler][insertCallBack][adCompleted]');
    endInterstitial();
    closeRoute();
  },
  adSkipped() {
    say('[AndroidAdCtrler][insertCallBack][adSkipped]');
    say('中途播放');
    endInterstitial();
  },
  adsVideoFail() {
    say('[AndroidAdCtrler][insertCallBack][adsVideoFail]');
    endInterstitial();
    closeRoute();
  },
  insetVideoSuccess() {
    say('[AndroidAdCtrler][insertCallBack][insetVideoSuccess]');
    beginInterstitial();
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
    video?.earn();
  },
  /** Each video is judged by its own completion. */
  onRewardVideoClose() {
    host.log('log', `${tag}激励视频关闭 是否发放奖励----`, AndroidBridge.isGetReward);
    AndroidBridge.onRewardAdCallBack(AndroidBridge.isGetReward ? 'adCompleted' : 'adSkipped');
    AndroidBridge.isGetReward = false;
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
    resumeSound();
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
