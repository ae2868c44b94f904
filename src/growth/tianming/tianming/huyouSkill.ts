/*
 * Joins the configuration of one guard skill with the player's levels. The levels are read once
 * per call, so a caller that wants fresh ones must call again.
 */
import type { PassiveSkill } from '../passive/PassiveSkill';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

/** A skill of the guard (huyou). */
export function huyouSkill(id: number): PassiveSkill {
  const cfg = TianmingCfg.ins();
  const lv = TianmingMgr.ins().getHuyouSkillLv(id);
  return {
    name: cfg.getHuyouSkillName(id),
    icon: cfg.getHuyouSkillIconUrl(id),
    quality: cfg.getHuyouSkillQualityLv(id),
    lv,
    maxLv: cfg.getHuyouSkillMaxLv(id),
    ownerLv: TianmingMgr.ins().getHuyouLv(),
    unlockLv: cfg.getHuyouSkillActiveLv(id),
    nextLv: cfg.getHuyouSkillNextUnlockLv(id, lv),
    // Takes the level as an argument, so levels other than the present one can be described too.
    desc: (at) => cfg.getHuyouSkillDesc(id, at),
  };
}
