/*
 * Turns a skill of an artifact into the `PassiveSkill` shape. The levels are read from the manager
 * at the moment of the call, so the result is a snapshot and a changed level needs a new call.
 */
import type { PassiveSkill } from '../passive/PassiveSkill';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';

export interface SkillOf {
  /** The id of the artifact. */
  id: number;
  skillId: number;
}

export function shengqiSkill({ id, skillId }: SkillOf): PassiveSkill {
  const cfg = ShengqiCfg.ins();
  const lv = ShengqiMgr.ins().getShengqiSkillLv(id, skillId);
  return {
    name: cfg.getShengqiSkillName(skillId),
    icon: cfg.getShengqiSkillIconUrl(skillId),
    quality: cfg.getShengqiSkillQualityLv(skillId),
    lv,
    maxLv: cfg.getShengqiSkillMaxLv(skillId),
    ownerLv: ShengqiMgr.ins().getShengqiLv(id),
    unlockLv: cfg.getShengqiSkillActiveLv(id, skillId),
    nextLv: cfg.getShengqiSkillNextUnlockLv(id, skillId, lv),
    // Takes the level as an argument, so the text of another level can be had as well.
    desc: (at) => cfg.getShengqiSkillDesc(skillId, at),
  };
}
