import { GlobalUtil } from '../../common/GlobalUtil';
import { Aux2BattleState_Battle, Aux2BattleState_Prepare, Aux2BattleState_Rest } from '../../ids/aux2BattleStates';
import * as Aux from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import { Clock } from '../../platform/Clock';
import { auxType2Str } from '../aux1/auxTypes';
import { DISPLAY_PAUSE } from './values';

export type Instance = Messages['Aux2Instance'];
export type FlyInfo = Messages['FlyInfoNty']['infos'][number];

const nothing = () => ({
  instances: new Map<number, Instance>(),
  flies: new Map<number, FlyInfo>(),
  /** A type id for each place, 0 for an empty one. */
  battles: [] as number[],
  pillCount: 0,
  pillCount2: 0,
  /** When a companion was last shown to other players: milliseconds of the client's clock. */
  displayedAt: -Infinity,
});

/** Servers mark an empty place by -1, too. */
const placesOf = (battles: readonly number[]): number[] => battles.map((typeId) => Math.max(typeId, 0));

/** What the `type` of an upgrade raises. Faxiang keep their level in `skillUpStar` and their star in `lv`. */
type Raise = (value: number, exp: number, extraExp: number) => Partial<Instance>;
const level: Raise = (lv, exp, extraExp) => ({ lv, exp, extraExp });
const stage: Raise = (to, stageExp) => ({ stage: to, stageExp });
const ownLines: Readonly<Record<number, Raise>> = { 4: level, 5: (star, starExp) => ({ star, starExp }), 6: stage };
const raises: Readonly<Record<number, Readonly<Record<number, Raise>>>> = {
  [Aux.AuxType_faxiang]: { 1: (skillUpStar) => ({ skillUpStar }), 2: (lv, exp) => ({ lv, exp }), 3: stage },
  [Aux.AuxType_xingjun]: ownLines,
  [Aux.AuxType_tianxian]: ownLines,
  [Aux.AuxType_yijieshenmo]: ownLines,
};

/** One companion line as the server told it: who is owned, how far each has come, and who stands in the line-up. */
export class Aux2Line {
  aux_type = 0;
  protected fromServer = nothing();
  private battle_pos_idxs: readonly number[] = [];
  private prepare_pos_idxs: readonly number[] = [];

  init(auxType: number, battlePosIdxs: readonly number[], preparePosIdxs: readonly number[]): void {
    this.aux_type = auxType;
    this.battle_pos_idxs = battlePosIdxs;
    this.prepare_pos_idxs = preparePosIdxs;
  }
  clear(): void {
    this.fromServer = nothing();
  }
  initData({ instances, battles, pillCount, pillCount2 }: Messages['Aux2InfoNty']['lines'][number]): void {
    const { flies, displayedAt } = this.fromServer;
    const owned = new Map(instances.map((info) => [info.typeId, info]));
    this.fromServer = { instances: owned, flies, battles: placesOf(battles), pillCount, pillCount2, displayedAt };
  }
  setInstInfo(info: Instance): void {
    this.fromServer.instances.set(info.typeId, info);
  }
  setBattleIds(battles: readonly number[]): void {
    this.fromServer.battles = placesOf(battles);
  }
  setPillCount(count: number, count2: number): void {
    this.fromServer.pillCount = count;
    this.fromServer.pillCount2 = count2;
  }
  setFlyInfo(info: FlyInfo): void {
    this.fromServer.flies.set(info.flyId, info);
  }
  onUpgrade(typeId: number, value: number, exp: number, kind: number, extraExp: number): void {
    const info = this.getInstInfo(typeId);
    if (!info) return console.warn('Aux2BaseMgr.onUpgrade invalid typeid', typeId, value, exp);
    const lines = raises[this.aux_type];
    const raise = lines ? lines[kind] : level;
    if (raise) this.setInstInfo({ ...info, ...raise(value, exp, extraExp) });
  }

  getInstInfo(typeId: number): Instance | undefined {
    return this.fromServer.instances.get(typeId);
  }
  isActive(typeId: number): boolean {
    return this.fromServer.instances.has(typeId);
  }
  getInstIds(): number[] {
    return [...this.fromServer.instances.keys()];
  }
  getActiveCount(): number {
    return this.fromServer.instances.size;
  }
  getLv(typeId: number): number {
    return this.getInstInfo(typeId)?.lv ?? 0;
  }
  getExp(typeId: number): number {
    return this.getInstInfo(typeId)?.exp ?? 0;
  }
  /** Experience from elsewhere, which counts with the exp for the attributes. */
  getExtraExp(typeId: number): number {
    return this.getInstInfo(typeId)?.extraExp ?? 0;
  }
  getStarLv(typeId: number): number {
    return this.getInstInfo(typeId)?.star ?? 0;
  }
  getStarExp(typeId: number): number {
    return this.getInstInfo(typeId)?.starExp ?? 0;
  }
  getStageLv(typeId: number): number {
    return this.getInstInfo(typeId)?.stage ?? 0;
  }
  getStageExp(typeId: number): number {
    return this.getInstInfo(typeId)?.stageExp ?? 0;
  }
  /** How often its aptitude was raised. */
  getZiZhiPromoteCnt(typeId: number): number {
    return this.getInstInfo(typeId)?.ziZhiPromoteCnt ?? 0;
  }
  /** How often its skills were rerolled; of a partner, its skill star. */
  getSkillXiLianCnt(typeId: number): number {
    return this.getInstInfo(typeId)?.skillXiLianCnt ?? 0;
  }
  getPassiveSkillIds(typeId: number): readonly number[] {
    return this.getInstInfo(typeId)?.passiveSkillIds ?? [];
  }
  /** What the last reroll gave, until the player takes it. */
  getPassiveAvailableSkillIds(typeId: number): readonly number[] {
    return this.getInstInfo(typeId)?.passiveAvailableSkillIds ?? [];
  }
  /** The levels of all companions added up. */
  getTotalLv(): number {
    return this.getInstIds().reduce((sum, typeId) => sum + this.getLv(typeId), 0);
  }
  /** The level of the highest companion. */
  getMaxLv(): number {
    return Math.max(0, ...this.getInstIds().map((typeId) => this.getLv(typeId)));
  }

  getFlyLv(flyId: number): number {
    return this.fromServer.flies.get(flyId)?.lv ?? 0;
  }
  getFlyExp(flyId: number): number {
    return this.fromServer.flies.get(flyId)?.exp ?? 0;
  }
  isFlyActive(flyId: number): boolean {
    return this.fromServer.flies.has(flyId);
  }
  /** The player wears this fly look. */
  isSkinHuanhua(flyId: number): boolean {
    return this.fromServer.flies.get(flyId)?.huanhua ?? false;
  }

  /** The line-up as a copy, which the caller may change and then ask the server for. */
  getBattleIds(): number[] {
    return [...this.fromServer.battles];
  }
  /** Its place in the line-up, -1 for none. */
  getBattlePos(typeId: number): number {
    return typeId > 0 ? this.fromServer.battles.indexOf(typeId) : -1;
  }
  /** Who walks beside the role, 0 for nobody. */
  getBattleId1st(): number {
    return this.fromServer.battles[this.battle_pos_idxs[0]] ?? 0;
  }
  isBattle(typeId: number): boolean {
    return this.battle_pos_idxs.includes(this.getBattlePos(typeId));
  }
  isPrepare(typeId: number): boolean {
    return this.prepare_pos_idxs.includes(this.getBattlePos(typeId));
  }
  /** The first of those who stand by. */
  isPrepare1st(typeId: number): boolean {
    return this.prepare_pos_idxs[0] === this.getBattlePos(typeId);
  }
  hasEmptyBattlePos(): boolean {
    return this.battle_pos_idxs.some((place) => this.isEmptyBattlePos(place));
  }
  isEmptyBattlePos(place: number): boolean {
    return this.battle_pos_idxs.includes(place) && !(this.fromServer.battles[place] > 0);
  }
  /** How many places of the line-up are filled. */
  getBattleCnt(): number {
    return this.fromServer.battles.filter((typeId) => typeId > 0).length;
  }
  getBattleState(typeId: number): number {
    if (this.isBattle(typeId)) return Aux2BattleState_Battle;
    return this.isPrepare(typeId) ? Aux2BattleState_Prepare : Aux2BattleState_Rest;
  }

  /** A companion can be shown to others again; not too often. */
  isCanShow(): boolean {
    return Clock.ins().now - this.fromServer.displayedAt >= DISPLAY_PAUSE;
  }
  onDisplayed(): void {
    this.fromServer.displayedAt = Clock.ins().now;
  }

  /** A global constant whose key begins with the line's stem. */
  protected global(suffix: string): number {
    return GlobalUtil.ins().getValue(auxType2Str(this.aux_type) + suffix);
  }
}
