import { Cfg, type FansRoleRow, type RoleTextRow } from '../../config';
import { events, host, randomNumber, randomOf } from '../../engine';
import { FIRST_MODE, LevelProgress } from './levelProgress';

/** So many roles stand on display at most. */
export const MOST_PLACED = 15;
/** A role with a higher level than this is not to be had by progress. */
const LAST_LEVEL = 999999;

/** The ways to get a role. */
const BY_LEVEL = 1;
const BY_VIDEO = 2;
const BY_LEVEL_AND_VIDEO = 3;

/** Knows which fans the player has, which wait to be recruited, and which stand on display. */
export class Fans extends LevelProgress {
  /** The roles that progress earns. */
  fansRoleConfigByLevelType: Record<string, FansRoleRow> = {};

  initFansRole(): void {
    const earned = [...Cfg.FansRole.getAll().values()].filter(({ getWay }) =>
      [BY_LEVEL, BY_LEVEL_AND_VIDEO].includes(getWay),
    );
    this.fansRoleConfigByLevelType = Object.fromEntries(earned.map((row) => [row.id, row]));
    this.updateFansRoleRecruitList();
  }

  /** Queues the roles that the main series has earned by now. */
  updateFansRoleRecruitList(): void {
    const top = this.getTopLevelByGameMode(FIRST_MODE);
    for (const { id, value } of Object.values(this.fansRoleConfigByLevelType)) {
      if (value <= top && !this.getFansNum(id) && !this._vo.fansRecruitList.includes(id))
        this.addFansRecruit(id);
    }
  }

  getFansNum(role: number): number {
    return this._vo.fansRole[role] || 0;
  }
  setFansNum(role: number, count: number, isSaved = false): void {
    this._vo.fansRole[role] = count;
    events.emit('fans-numChange', role, count);
    if (isSaved) this.saveData();
  }

  getFansPlaceID(index: number): number {
    return this._vo.fansPlaceIDs[index] ?? 0;
  }
  getFansPlaceLen(): number {
    return this._vo.fansPlaceIDs.length;
  }
  getFansIsPlace(role: number): boolean {
    return this._vo.fansPlaceIDs.includes(role);
  }
  addFansPlaceID(role: number): void {
    const placed = this._vo.fansPlaceIDs;
    if (placed.length >= MOST_PLACED) placed.length = MOST_PLACED - 1;
    placed.push(role);
    events.emit('fans-place', placed.length - 1, role);
    this.saveData();
  }
  subFansPlaceID(role: number): void {
    const index = this._vo.fansPlaceIDs.indexOf(role);
    if (index < 0) return;
    this._vo.fansPlaceIDs.splice(index, 1);
    events.emit('fans-subplace');
    this.saveData();
  }

  getFansRecruitLen(): number {
    return this._vo.fansRecruitList.length;
  }
  addFansRecruit(role: number): void {
    this._vo.fansRecruitList.push(role);
    this.saveData();
    events.emit('fans-addrecruit');
  }
  getOneFansFromRecruit(): number | undefined {
    return this._vo.fansRecruitList.shift();
  }
  /** Puts the first role of the queue on display; false when nobody waits. */
  recruitFans(): boolean {
    const role = this.getOneFansFromRecruit();
    if (role === undefined) return false;
    this.addFansPlaceID(role);
    this.setFansNum(role, 1);
    this.saveData();
    events.emit('gamelog', 'Role_recruitbutton_click');
    return true;
  }

  /** Also true for a role that still waits, and for one whose count has gone back to 0. */
  isHasRole(role: number): boolean {
    return this._vo.fansRecruitList.includes(role) || this._vo.fansRole[role] !== undefined;
  }
  /** The roles that a video gives and the player lacks. */
  getALlVideoRoleList(): number[] {
    const roles = Cfg.FansRole.filter({ getWay: BY_VIDEO }).map((row) => row.id);
    const missing = roles.filter((role) => !this.isHasRole(role));
    host.log('log', '未获得视频角色列表', missing);
    return missing;
  }
  /** Some of them, drawn without repetition. */
  getVideoRoleList(count = 2): number[] {
    const left = this.getALlVideoRoleList();
    const drawn: number[] = [];
    while (drawn.length < count && left.length > 0) {
      const role = randomOf(left);
      left.splice(left.indexOf(role), 1);
      drawn.push(role);
    }
    return drawn;
  }
  /** The role that a level of the main series gives. */
  getRoleRewardByLevel(level: number): FansRoleRow | null {
    return Object.values(this.fansRoleConfigByLevelType).find((row) => row.value === level) ?? null;
  }
  /** The next level of the main series that earns a role; 0 when none does. */
  getNextUnlockFansRoleLevel(): number {
    const top = this.getTopLevelByGameMode(FIRST_MODE);
    const ahead = Object.values(this.fansRoleConfigByLevelType)
      .map((row) => row.value)
      .filter((value) => value > top && value < LAST_LEVEL);
    return ahead.length > 0 ? Math.min(...ahead) : 0;
  }
  /** What a role on display says. */
  getRandomNumRoleText(): RoleTextRow | undefined {
    return Cfg.RoleText.get(randomNumber(1, Cfg.RoleText.count));
  }
}
