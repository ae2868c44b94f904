import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { AttrVal } from '../../aux2/attrVals';
import { FlyCfg } from './FlyCfg';
import { hunliAttr, hunliFc } from './hunli';
import { grantedPoints, spentPoints, type TalentLevels, talentAttrs, Type_Count } from './talents';

type Info = Messages['FlyFeishengInfoNty'];

const nothing = {
  lv: 0,
  exp: 0,
  exchanged: new Map() as ReadonlyMap<number, number>,
  xianHunStage: 0,
  xianHunLv: 0,
};

/** How far the player has ascended (fly): level, soul power (hunli) and talents. */
export class FlyMgr {
  static ins = singleState(() => new FlyMgr());
  private fromServer = nothing;
  private curTalentPage = 1;
  private resetCount = 0;
  private activePage: readonly number[] = [];
  private _talentInfo = new Map<number, TalentLevels>();

  clear(): void {
    this.fromServer = nothing;
    this.curTalentPage = 1;
    this.resetCount = 0;
    this.activePage = [];
    this._talentInfo = new Map();
  }
  initFlyInfo({ lv, exp, convertTimes, hunliStage, hunliLv, talentInfo }: Info): void {
    const exchanged = new Map(convertTimes.map(({ ck, cv }) => [ck, cv]));
    this.fromServer = { lv, exp, exchanged, xianHunStage: hunliStage, xianHunLv: hunliLv };
    if (talentInfo) this.initTalentInfo(talentInfo);
  }

  /** 0 before the first ascension. */
  getLv(): number {
    return this.fromServer.lv;
  }
  getExp(): number {
    return this.fromServer.exp;
  }
  /** Exchanges made, by the row of the exchange table. */
  getExchangeTimes(id: number): number {
    return this.fromServer.exchanged.get(id) ?? 0;
  }

  /** Steps made inside the stage of the soul power. */
  getXianHunLv(): number {
    return this.fromServer.xianHunLv;
  }
  getXianHunStage(): number {
    return this.fromServer.xianHunStage;
  }
  /** `next`: as if the next stage were reached; `noSteps`: without the steps inside the stage. */
  getHunliAttrs1 = (next = false, noSteps = false): AttrVal => hunliAttr(1, next, noSteps);
  getHunliAttrs2 = (next = false, noSteps = false): AttrVal => hunliAttr(2, next, noSteps);
  getHunliAttrs3 = (next = false, noSteps = false): AttrVal => hunliAttr(3, next, noSteps);
  getHunliAttrs4 = (next = false, noSteps = false): AttrVal => hunliAttr(4, next, noSteps);
  getHunliFc(): number {
    return hunliFc();
  }

  /** Pages that the server leaves out keep their levels. */
  initTalentInfo({
    page,
    resetCount,
    talent = [],
  }: Partial<Pick<Messages['FlyTalentInfo'], 'talent'>> & Omit<Messages['FlyTalentInfo'], 'talent'>): void {
    this.curTalentPage = page;
    this.resetCount = resetCount;
    if (!talent.length) return;
    this.activePage = talent.map((one) => one.page);
    for (const one of talent) this._talentInfo.set(one.page, new Map(one.talentLv.map(({ ck, cv }) => [ck, cv])));
  }
  getCurTalentPage(): number {
    return this.curTalentPage;
  }
  setCurTalentPage(page: number): void {
    this.curTalentPage = page;
  }
  /** Resets made so far; while there are none, the next one is free. */
  getResetCount(): number {
    return this.resetCount;
  }
  getActivePages(): readonly number[] {
    return this.activePage;
  }
  getTalentLv(page: number, talentId: number): number {
    return this._talentInfo.get(page)?.get(talentId) ?? 0;
  }
  /** Points spent on one type of talents of a page. */
  getTalentUseCount(page: number, type: number): number {
    return spentPoints(this._talentInfo.get(page), type);
  }
  /** Points that a page has left. Each page can spend all points that the levels have brought. */
  getTalentRemainCount(page: number): number {
    let left = grantedPoints(this.getLv());
    for (let type = 1; type <= Type_Count; type++) left -= this.getTalentUseCount(page, type);
    return Math.max(left, 0);
  }
  /** The attributes that the talents of the page in use give. */
  getFlyTalentAttrs(): AttrVal[] {
    return talentAttrs(FlyCfg.ins().getFlyTalentIds(), (id) => this.getTalentLv(this.curTalentPage, id));
  }
}
