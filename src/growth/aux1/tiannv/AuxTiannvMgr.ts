import type { SimSkill } from '../../../battle/sim/SimActorData';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import { RoleMgr } from '../../../role/RoleMgr';
import { AuxBaseMgr } from '../AuxBaseMgr';
import { AuxMgr } from '../AuxMgr';
import type { AuxTiannvCfg } from './AuxTiannvCfg';

/** The first of the four kinds, which has the active skills of them all. They come with the role's level. */
export class AuxTiannvMgr extends AuxBaseMgr {
  override init(): void {
    super.init(AuxType_tiannv);
  }
  getCfg(): AuxTiannvCfg {
    return AuxMgr.ins().getCfg(AuxType_tiannv);
  }
  override isSkillUnlock(skillId: number): boolean {
    return RoleMgr.ins().getLv() >= this.getCfg().getTNActSkillUnlockLv(skillId);
  }
  isTNActSkillUnlock(skillId: number): boolean {
    return this.isSkillUnlock(skillId);
  }
  getTNActSkillLv(skillId: number): number {
    return this.getSkillLv(skillId);
  }
  /** Her active skills in the order in which she uses them in a fight. */
  getActOrderSkillLisForBattle(): SimSkill[] {
    const unlocked = this.getCfg()
      .getTNActSkillIds()
      .filter((skillId) => this.isTNActSkillUnlock(skillId));
    return unlocked.map((skillId) => ({ skill_id: skillId, skill_lv: this.getTNActSkillLv(skillId) }));
  }
}
