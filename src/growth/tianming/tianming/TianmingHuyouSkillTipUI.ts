/*
 * Hands the skill named by the panel's data to the common tip, built anew at each read so that its
 * level is current.
 */
import type { PassiveSkill } from '../passive/PassiveSkill';
import { PassiveSkillTip } from '../passive/PassiveSkillTip';
import { huyouSkill } from './huyouSkill';

/** Tells of a skill of the guard. */
export class TianmingHuyouSkillTipUI extends PassiveSkillTip<{ skillId: number }> {
  readonly pskinName = 'tianmingHuyouSkillTipUISkin';
  protected readonly condKey = 'tianming_huyou_skill_cond';

  protected get skill(): PassiveSkill {
    return huyouSkill(this.data.skillId);
  }
}
