import { type AttrVal } from '../../aux2/attrVals';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';

export const Type_Count = 3;
/** A passive skill that gives an attribute: its type and its value for each level. */
const PassiveType_Attr = 1;

/** The level of each talent. */
export type TalentLevels = ReadonlyMap<number, number>;

/** The talent points that all levels up to this one have brought. */
export function grantedPoints(flyLv: number): number {
  let points = 0;
  const reached = Math.min(flyLv, FlyCfg.ins().getFlyMaxLv());
  for (let lv = 1; lv <= reached; lv++) points += FlyCfg.ins().getTalentCount(lv);
  return points;
}
export function spentPoints(levels: TalentLevels | undefined, type: number): number {
  let points = 0;
  for (const [talentId, lv] of levels ?? []) {
    if (FlyCfg.ins().getFlyTalentType(talentId) !== type) continue;
    const learned = Math.min(lv, FlyCfg.ins().getFlySkillMaxLv(talentId));
    for (let step = 0; step < learned; step++) points += FlyCfg.ins().getFlySkillCost(talentId, step);
  }
  return points;
}

export const talentAttrs = (talentIds: readonly number[], levelOf: (talentId: number) => number): AttrVal[] =>
  talentIds.flatMap((talentId) => attrsOf(talentId, levelOf(talentId)));
/** The attributes that a talent gives; skills of other kinds only work in battle. */
export function attrsOf(talentId: number, lv: number): AttrVal[] {
  const cfg = FlyCfg.ins();
  const skills = lv > 0 ? cfg.getFlySkillId(talentId).filter((id) => cfg.getTalentPSkillPassiveType(id) === PassiveType_Attr) : [];
  return skills.map((id) => ({ attrType: Number(cfg.getTalentPSkillParam1(id)), attrVal: Number(cfg.getTalentPSkillParam2(id)) * lv }));
}

/** A talent at the end of a line opens when the one before it has been learned. */
export function isTalentOpen(page: number, talentId: number): boolean {
  if (FlyCfg.ins().getFlySkillMaxLv(talentId) <= 0) return false;
  return !FlyCfg.ins().getFlySkillLine(talentId) || FlyMgr.ins().getTalentLv(page, talentId - 1) > 0;
}
export function canRaiseTalent(page: number, talentId: number): boolean {
  const mgr = FlyMgr.ins();
  const cfg = FlyCfg.ins();
  const lv = mgr.getTalentLv(page, talentId);
  if (lv >= cfg.getFlySkillMaxLv(talentId) || !isTalentOpen(page, talentId)) return false;
  const points = cfg.getFlySkillCost(talentId, lv);
  return points > 0 && mgr.getTalentRemainCount(page) >= points;
}
