import type { Node } from '../../engine';
import { Data, eLayer, flag, mapOf, opens, ResPath, VO } from '../../frame';
import { GameData } from '../../game';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { UIItemRewardCtrl } from '../item-reward/ctrl';
import { UIOfflineRewardCtrl } from '../offline-reward/ctrl';
import { type GuideRow, Tables } from '../tables';

/** A button that the guide may point at, under its number in the guide's table. */
export interface GuideTarget {
  id: number;
  node: Node;
}

export class UIGuideVO extends VO {
  /** The group and the step that run; 0 while none does. */
  guideIndex = 0;
  guideStep = 0;
  regList: Record<number, GuideTarget> = {};
  /** The steps that are done, such as "3-14". */
  finishGuideList: Record<string, boolean> = {};
  /** With this one the newcomer has learned everything. */
  readonly finalGuideID = [4, 2] as const;

  override saveField(): string[] {
    return ['finishGuideList'];
  }
  override forms() {
    return { finishGuideList: mapOf(flag) };
  }
}

export class UIGuideData extends Data<UIGuideVO> {
  override NAME = 'UIGuideData';
  override _vo = new UIGuideVO();

  readonly configByGuideIndex: Record<number, Record<number, GuideRow>> = {};

  override init(): void {
    for (const row of Tables.Guide.getAll().values()) {
      const [group, step] = row.guideStep;
      (this.configByGuideIndex[group] ??= {})[step] = row;
    }
    this.checkGuideIsAllEnd();
  }

  initGuide(group: number): void {
    this.setGuideIndex(group);
    this.setGuideStep(1);
  }
  nextStep(): void {
    this.setGuideIsFinish(this.getGuideIndex(), this.getGuideStep());
    this.setGuideStep(this.getGuideStep() + 1);
  }
  getCurGuide(): GuideRow | undefined {
    return this.configByGuideIndex[this.getGuideIndex()]?.[this.getGuideStep()];
  }

  setGuideIsFinish(group: number, step: number): void {
    this._vo.finishGuideList[`${group}-${step}`] = true;
  }
  getGuideIsFinish(group: number, step: number): boolean {
    return this._vo.finishGuideList[`${group}-${step}`] ?? false;
  }
  /** Also for who has broken off the last lesson: it doesn't come again. */
  getGuideIsEnd(): boolean {
    const [group, step] = this._vo.finalGuideID;
    const isBrokenOff = this.getGuideIsFinish(group, 1) && this.getGuideIndex() !== group;
    return isBrokenOff || this.getGuideIsFinish(group, step);
  }
  checkGuideIsAllEnd(): void {
    if (this.getGuideIsEnd()) this.emit('guide-allEnd');
  }

  setGuideButtonInfo(target: GuideTarget): void {
    this._vo.regList[target.id] = target;
  }
  getGuideButtonInfo(id: number): GuideTarget | undefined {
    return this._vo.regList[id];
  }

  getGuideIndex(): number {
    return this._vo.guideIndex;
  }
  setGuideIndex(group: number): void {
    this._vo.guideIndex = group;
  }
  getGuideStep(): number {
    return this._vo.guideStep;
  }
  setGuideStep(step: number): void {
    this._vo.guideStep = step;
  }
}

/** The adviser whose arrival opens the office. */
const FIRST_ADVISER = 1;

enum Group {
  Map = 1,
  Company = 2,
  Office = 3,
  Adviser = 4,
}

/** Leads a newcomer through the map, the office and the page of the advisers. */
export class UIGuideCtrl extends opens({ path: ResPath.UIGuide, layer: eLayer.Tips, record: UIGuideData }) {
  declare static instance: UIGuideCtrl;

  override registerEventListener(): void {
    super.registerEventListener();
    this.on('reg-guide', (target: GuideTarget) => UIGuideCtrl.data.setGuideButtonInfo(target));
    this.on('enter-map', this.onEnterMap);
    this.on('reward-effend', (item: number) => item === FIRST_ADVISER && this.begin(Group.Company));
    this.on('enter-idle', this.onEnterIdle);
    this.on('adviser-open', () => this.begin(Group.Adviser));
    this.on(ResPath.UIOfflineReward, this.closeView);
  }

  /** Whoever has an adviser and never saw the office is shown the way again. */
  private onEnterMap(): void {
    const { data } = IdleGameCtrl;
    const player = GameData.instance;
    const isReady = data.getHaveAdviser() && UIItemRewardCtrl.data.getItemID() === 0;
    if (player.getTopLevelByGameMode(player.getFirstMode()) <= 1) this.begin(Group.Map);
    else if (isReady && data.getIdleLoginTime() === 0) this.begin(Group.Company);
  }
  /** What was earned meanwhile is collected first. */
  private onEnterIdle(): void {
    if (UIOfflineRewardCtrl.data.getOfflineTime() === 0) this.begin(Group.Office);
  }

  /** No group begins again once its first step is done, also when it was broken off. */
  private begin(group: Group): void {
    const { data } = UIGuideCtrl;
    if (data.getGuideIsFinish(group, 1) || data.getGuideIndex() === group) return;
    data.initGuide(group);
    this.emit(ResPath.UIGuide);
  }

  /** Ends a step. Tells whether another one follows; after the last one of a group the guide leaves. */
  next(): boolean {
    const { data } = UIGuideCtrl;
    data.nextStep();
    if (data.getCurGuide()) this.emit('guide-run');
    else this.closeView();
    return data.getCurGuide() !== undefined;
  }

  override open(): void {
    const { data } = UIGuideCtrl;
    const [group, step] = [data.getGuideIndex(), data.getGuideStep()];
    this.scheduleOnce(() => super.open());
    this.emit('gamelog', `Guide_${group}_${step}`);
    this.emit('guide-begin', group, step);
  }

  closeView(): void {
    const { data } = UIGuideCtrl;
    const [group, step] = [data.getGuideIndex(), data.getGuideStep()];
    data.setGuideIndex(0);
    data.setGuideStep(0);
    data.checkGuideIsAllEnd();
    void this.close();
    this.emit('guide-end', group, step);
  }
}
