/** Number of the system that owns the skills of an id range, both ends included. */
type Range = readonly [from: number, to: number, owner: number];

export const SkillOwner_Role = 1;
export const SkillOwner_Test = 10012;
export const SkillOwner_Monster = 10019;
/** Passive skills have numbers of their own. */
export const PSkillOwner_Test = 10013;
export const PSkillOwner_Activity = 10016;
export const PSkillOwner_Monster = 10020;
export const PSkillOwner_None = 10022;

const active: readonly Range[] = [
  [1, 2500, SkillOwner_Role],
  [2501, 3000, 7],
  [3001, 4000, 11],
  [5001, 6000, 4],
  [7001, 7100, 26],
  [7201, 7299, 35],
  [7601, 7700, 10001],
  [8201, 8230, 57],
  [8301, 8350, 52],
  [8801, 8900, 64],
  [8901, 9000, 97],
  [10101, 10150, 83],
  [10151, 10200, 1012],
  [10401, 10600, SkillOwner_Monster],
  [97000, 97999, SkillOwner_Test],
];
const passive: readonly Range[] = [
  [2501, 3000, 7],
  [4101, 4399, 46],
  [6001, 7000, 4],
  [7101, 7200, 26],
  [7300, 7399, 35],
  [7400, 7499, 36],
  [7500, 7599, 43],
  [7701, 8000, 10001],
  [8001, 8200, 10003],
  [8231, 8270, 57],
  [8271, 8300, 10006],
  [8351, 8550, 10005],
  [8551, 8560, 10009],
  [8561, 8650, 10010],
  [8651, 8800, 64],
  [9001, 9200, 10011],
  [9201, 9300, 70],
  [9801, 10100, 78],
  [10201, 10300, 83],
  [10351, 10400, 1013],
  [10601, 10700, PSkillOwner_Activity],
  [10701, 10800, PSkillOwner_Monster],
  [10801, 10850, 84],
  [10851, 11351, 35],
  [11401, 11450, 10023],
  [11451, 11500, 10024],
  [11501, 11600, 10025],
  [98000, 99000, PSkillOwner_Test],
];
const find = (ranges: readonly Range[], id: number): number | undefined => ranges.find(([from, to]) => id >= from && id <= to)?.[2];

/** Who owns an active skill; 0 for one that only the general skill table knows. */
export const skillId2FirstType = (skillId: number): number => find(active, skillId) ?? 0;
/** Who owns a passive skill. The numbers differ from those of active skills. */
export const pskillId2FirstType = (pskillId: number): number => find(passive, pskillId) ?? PSkillOwner_None;
