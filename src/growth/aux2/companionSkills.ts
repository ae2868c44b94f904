import type { SkillSource } from '../../battle/skillSources';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import { Aux2Mgr } from './Aux2Mgr';

/** What a fight asks about the skills of a companion line: those of its active and first passive table. In fights that the client computes they hit one enemy, ... */
export function companionSkills(auxType: number): SkillSource {
  const cfg = (): Aux2BaseCfg => Aux2Mgr.ins().getCfg(auxType);
  return {
    activeRow: (id) => cfg().getActSkillCnf(id),
    dmgRate: (id, lv) => cfg().getActSkillDmgRateByLv(id, lv),
    dmgAdd: (id, lv) => cfg().getActSkillDmgAddByLv(id, lv),
    passiveType: (id) => cfg().getPSkillPassiveType(id),
    passiveNameUrl: (id) => cfg().getPSkillBattleNameUrl(id),
  };
}
/** ... unless the line lets them hit as many as its table says. */
export const wideSkills = (auxType: number): Pick<SkillSource, 'targets'> => ({
  targets: (id) => Aux2Mgr.ins().getCfg(auxType).getActSkillTarget(id),
});
/** Those of its second passive table, which have an owner's number of their own. */
export function secondPassives(auxType: number): SkillSource {
  const cfg = (): Aux2BaseCfg => Aux2Mgr.ins().getCfg(auxType);
  return { passiveType: (id) => cfg().getPSkillPassiveType2(id), passiveNameUrl: (id) => cfg().getPSkillBattleNameUrl2(id) };
}
