/*
 * Shows the tip for one artifact skill, found through shengqiSkill from the panel's data, the same
 * lookup that the skill row uses.
 */
import type { PassiveSkill } from '../passive/PassiveSkill';
import { PassiveSkillTip } from '../passive/PassiveSkillTip';
import { shengqiSkill, type SkillOf } from './skills';

/** Tells of a skill of an artifact. */
export class ShengqiSkillTipUI extends PassiveSkillTip<SkillOf> {
  readonly pskinName = 'shengqiSkillTipUISkin';
  protected readonly condKey = 'tianming_shengqi_skill_cond';

  protected get skill(): PassiveSkill {
    return shengqiSkill(this.data);
  }
}
