import type { SkillSource } from '../battle/skillSources';
import type { Ally, BaseAttrs } from '../battle/sim/SimActorData';
import { SimKind } from '../battle/unitKinds';
import { COMBAT_ATTRS } from './combatAttrs';
import { RoleMgr } from './RoleMgr';
import { SkillCfg } from './skill/SkillCfg';
import { SkillMgr } from './skill/SkillMgr';

/** What a fight asks about the role's own skills. */
export const roleSkills: SkillSource = {
  activeNameUrl: (id) => SkillCfg.ins().getBattleNameUrl(id),
  targets: (id) => SkillCfg.ins().getSkillTarget(id),
  dmgRate: (id) => SkillCfg.ins().getSkillDmgRate(id),
  dmgAdd: (id, lv) => SkillCfg.ins().getSkillDmgAdd(id, lv),
};

/** The role as it enters a fight that the client computes, with its skills in the player's order. */
export function roleFighter(): Ally[] {
  const [role, skills] = [RoleMgr.ins(), SkillMgr.ins()];
  const learnt = skills.getActOrderSkillList().filter(({ skillId }) => skills.getSkillLv(skillId) > 0);
  return [
    {
      type: SimKind.Player,
      protoId: role.getProfession(),
      name: role.getName(),
      lv: role.getLv(),
      base_val_data: Object.fromEntries(COMBAT_ATTRS.map(([attrType, column]) => [column, role.getAttrVal(attrType)])) as BaseAttrs,
      skill_list: learnt.map(({ skillId }) => ({ skill_id: skillId, skill_lv: skills.getSkillLv(skillId) })),
      skin_data: Object.fromEntries(role.getSelfUserInfo().skins.map(({ ck, cv }) => [ck, cv])),
    },
  ];
}
