import { singleState } from '../../platform/single';
import { SkillCfg } from './SkillCfg';

export interface SkillOrder {
  skillId: number;
  skillOrder: number;
}

const nothing = () => ({ levels: {} as Record<number, number>, orders: [] as SkillOrder[] });

/** The levels of the role's skills, and the order in which it uses them. */
export class SkillMgr {
  static ins = singleState(() => new SkillMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  updateSkillsData(skills: readonly { ck: number; cv: number }[]): void {
    for (const { ck, cv } of skills) this.fromServer.levels[ck] = cv;
  }
  updateSkillOrdersData(skillOrders: readonly SkillOrder[]): void {
    this.fromServer.orders = [...skillOrders].sort((a, b) => a.skillOrder - b.skillOrder);
  }

  getSkillLv = (skillId: number): number => this.fromServer.levels[skillId] ?? 0;
  /** The skills of the role's race that it has learnt. */
  getActSkillList = (): number[] =>
    SkillCfg.ins()
      .getAllSkillIds()
      .filter((id) => this.getSkillLv(id) > 0);
  getActOrderSkillList = (): SkillOrder[] => this.fromServer.orders;
  getSkillDesc = (skillId: number): string => SkillCfg.ins().getSkillDesc(skillId, this.getSkillLv(skillId));
}
