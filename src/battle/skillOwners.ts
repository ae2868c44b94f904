import * as Aux from '../ids/auxTypes';

/** Number of the system that owns the skills of an id range, both ends included. */
type Range = readonly [from: number, to: number, owner: number];

/** Growth lines own their skills by their aux type; these are the other owners. */
export const SkillOwner_Role = 1;
export const SkillOwner_SyzygySkin = 1012;
export const SkillOwner_PetFly = 10001;
export const SkillOwner_Test = 10012;
export const SkillOwner_Monster = 10019;
/** Passive skills have numbers of their own; a 2 marks a line's second table. */
export const PSkillOwner_YuhunSuit = 43;
export const PSkillOwner_Lingjie = 46;
export const PSkillOwner_Magic = 70;
export const PSkillOwner_PetExcNeidan = 78;
export const PSkillOwner_FmSystem = 84;
export const PSkillOwner_SyzygySkin = 1013;
export const PSkillOwner_TiannvStarPower = 10003;
export const PSkillOwner_PetJiban = 10005;
export const PSkillOwner_Xingjun2 = 10006;
export const PSkillOwner_Huashen = 10009;
export const PSkillOwner_FlyTalent = 10010;
export const PSkillOwner_Tianxian2 = 10011;
export const PSkillOwner_Test = 10013;
export const PSkillOwner_Activity = 10016;
export const PSkillOwner_Monster = 10020;
export const PSkillOwner_None = 10022;
export const PSkillOwner_Yijieshenmo = 10023;
export const PSkillOwner_Yijieshenmo2 = 10024;
export const PSkillOwner_Shenmo = 10025;

const active: readonly Range[] = [
  [1, 2500, SkillOwner_Role],
  [2501, 3000, Aux.AuxType_partner],
  [3001, 4000, Aux.AuxType_tiannv],
  [5001, 6000, Aux.AuxType_pet],
  [7001, 7100, Aux.AuxType_fabao],
  [7201, 7299, Aux.AuxType_xiantong],
  [7601, 7700, SkillOwner_PetFly],
  [8201, 8230, Aux.AuxType_xingjun],
  [8301, 8350, Aux.AuxType_faxiang],
  [8801, 8900, Aux.AuxType_tianxian],
  [8901, 9000, Aux.AuxType_yijieshenmo],
  [10101, 10150, Aux.AuxType_heti],
  [10151, 10200, SkillOwner_SyzygySkin],
  [10401, 10600, SkillOwner_Monster],
  [97000, 97999, SkillOwner_Test],
];
const passive: readonly Range[] = [
  [2501, 3000, Aux.AuxType_partner],
  [4101, 4399, PSkillOwner_Lingjie],
  [6001, 7000, Aux.AuxType_pet],
  [7101, 7200, Aux.AuxType_fabao],
  [7300, 7399, Aux.AuxType_xiantong],
  [7400, 7499, Aux.AuxType_miji],
  [7500, 7599, PSkillOwner_YuhunSuit],
  [7701, 8000, SkillOwner_PetFly],
  [8001, 8200, PSkillOwner_TiannvStarPower],
  [8231, 8270, Aux.AuxType_xingjun],
  [8271, 8300, PSkillOwner_Xingjun2],
  [8351, 8550, PSkillOwner_PetJiban],
  [8551, 8560, PSkillOwner_Huashen],
  [8561, 8650, PSkillOwner_FlyTalent],
  [8651, 8800, Aux.AuxType_tianxian],
  [9001, 9200, PSkillOwner_Tianxian2],
  [9201, 9300, PSkillOwner_Magic],
  [9801, 10100, PSkillOwner_PetExcNeidan],
  [10201, 10300, Aux.AuxType_heti],
  [10351, 10400, PSkillOwner_SyzygySkin],
  [10601, 10700, PSkillOwner_Activity],
  [10701, 10800, PSkillOwner_Monster],
  [10801, 10850, PSkillOwner_FmSystem],
  [10851, 11351, Aux.AuxType_xiantong],
  [11401, 11450, PSkillOwner_Yijieshenmo],
  [11451, 11500, PSkillOwner_Yijieshenmo2],
  [11501, 11600, PSkillOwner_Shenmo],
  [98000, 99000, PSkillOwner_Test],
];
const find = (ranges: readonly Range[], id: number): number | undefined => ranges.find(([from, to]) => id >= from && id <= to)?.[2];

/** Who owns an active skill; 0 for one that only the general skill table knows. */
export const skillId2FirstType = (skillId: number): number => find(active, skillId) ?? 0;
/** Who owns a passive skill. The numbers differ from those of active skills. */
export const pskillId2FirstType = (pskillId: number): number => find(passive, pskillId) ?? PSkillOwner_None;
