import { checkFMSkillActive } from '../battle/actStates';
import type { FightingRole, SkillSource } from '../battle/skillSources';
import type { Ally } from '../battle/sim/SimActorData';
import { SimKind } from '../battle/unitKinds';
import { PbUtil } from '../boot/PbUtil';
import { FmSystemCfg } from '../growth/fly/fengmo/FmSystemCfg';
import { FmSystemMgr } from '../growth/fly/fengmo/FmSystemMgr';
import { ShenyinMgr } from '../growth/god/shenyin/ShenyinMgr';
import { fighterAttrs } from './combatAttrs';
import { FuyinCfg } from './profession/FuyinCfg';
import { RoleMgr } from './RoleMgr';
import { RoleUtil } from './RoleUtil';
import { SkillCfg } from './skill/SkillCfg';
import { SkillMgr } from './skill/SkillMgr';

/** The name that a skill shows in a fight. After a change of profession only its own skills and those of runes have one. */
function shownName(skillId: number, role?: FightingRole): string {
  if (!role || !RoleUtil.hasChangeProfession(role.profession)) return SkillCfg.ins().getBattleNameUrl(skillId);
  if (checkFMSkillActive(role.zhuanZhi2ActSkills, skillId)) return FmSystemCfg.ins().getBattleNameUrl(skillId);
  const fuyinId = FuyinCfg.ins().skillId2FuyinId(skillId);
  return fuyinId > 0 ? FuyinCfg.ins().getBattleNameUrl(fuyinId) : '';
}

/** What a fight asks about the role's own skills. */
export const roleSkills: SkillSource = {
  activeNameUrl: shownName,
  targets: (id) => SkillCfg.ins().getSkillTarget(id),
  dmgRate: (id) => SkillCfg.ins().getSkillDmgRate(id),
  dmgAdd: (id, lv) => SkillCfg.ins().getSkillDmgAdd(id, lv),
};

/** The role as it enters a fight that the client computes, with its skills in the player's order. */
export function roleFighter(): Ally[] {
  const role = RoleMgr.ins();
  const skills = SkillMgr.ins();
  const learnt = skills.getActOrderSkillList().filter(({ skillId }) => skills.getSkillLv(skillId) > 0);
  return [
    {
      type: SimKind.Player,
      protoId: role.getProfession(),
      name: role.getName(),
      lv: role.getLv(),
      base_val_data: fighterAttrs((attrType) => role.getAttrVal(attrType)),
      skill_list: learnt.map(({ skillId }) => ({ skill_id: skillId, skill_lv: skills.getSkillLv(skillId) })),
      skin_data: PbUtil.KvArray2Dict(role.getSelfUserInfo().skins),
      shenyinId: ShenyinMgr.ins().getShownSeal(),
      zhuanZhi2ActSkills: FmSystemMgr.ins().getRoleSkills(),
    },
  ];
}
