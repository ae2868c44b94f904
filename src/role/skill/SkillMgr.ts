import { PbUtil } from '../../boot/PbUtil';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../RoleMgr';
import { SkillCfg } from './SkillCfg';

export type SkillOrder = Messages['SkillOrderInfoNty']['skillOrders'][number];
/** Levels that one request adds to a skill. */
export interface SkillUp {
  id: number;
  uplv: number;
}

const nothing = () => ({ levels: new Map<number, number>(), orders: [] as SkillOrder[] });

/** The levels of the role's skills, and the order in which it uses them. */
export class SkillMgr {
  static ins = singleState(() => new SkillMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  updateSkillsData(skills: readonly Messages['CommonKV1'][]): void {
    this.fromServer.levels = PbUtil.KvArray2Map(skills);
  }
  updateSkillOrdersData(skillOrders: readonly SkillOrder[]): void {
    this.fromServer.orders = skillOrders.toSorted((a, b) => a.skillOrder - b.skillOrder);
  }

  /** 0: not learnt yet. */
  getSkillLv(skillId: number): number {
    return this.fromServer.levels.get(skillId) ?? 0;
  }
  /** The learnt skills of the role's race. */
  getActSkillList(): number[] {
    return SkillCfg.ins()
      .getAllSkillIds()
      .filter((id) => this.getSkillLv(id) > 0);
  }
  getActOrderSkillList(): SkillOrder[] {
    return this.fromServer.orders;
  }
  getSkillDesc(skillId: number): string {
    return SkillCfg.ins().getSkillDesc(skillId, this.getSkillLv(skillId));
  }

  canUpgrade(skillId: number): boolean {
    const lv = this.getSkillLv(skillId);
    return lv > 0 && lv < maxLv() && RoleMgr.ins().getCoin() >= SkillCfg.ins().getSkillUpCost(lv);
  }
  /** The steps that the role's coin pays for when always the lowest skill is raised next. */
  getUpAllSkillData(): SkillUp[] {
    const skills = this.getActSkillList();
    const planned = new Map<number, number>();
    let coin = RoleMgr.ins().getCoin();
    const top = maxLv();
    for (let lv = 1; lv < top && coin >= 0; lv++) {
      for (const id of skills.filter((one) => this.getSkillLv(one) <= lv)) {
        coin -= SkillCfg.ins().getSkillUpCost(lv);
        if (coin >= 0) planned.set(id, (planned.get(id) ?? 0) + 1);
      }
    }
    return Array.from(planned, ([id, uplv]) => ({ id, uplv }));
  }
}

/** The top level of skills: that of the role, or the last one of the table. */
const maxLv = (): number => Math.min(RoleMgr.ins().getLv(), SkillCfg.ins().getSkillUpCostCnt() + 1);
