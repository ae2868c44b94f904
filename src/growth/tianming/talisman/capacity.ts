/*
 * Works out how much fighting capacity a slot gives, as the sum of raised base attributes,
 * attribute skills, rolled attributes and what was devoured. Attributes travel as pairs of type
 * and value, which fcOfEach turns into one number.
 */
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { isLegend } from './slots';
import { TalismanCfg } from './TalismanCfg';
import { TalismanMgr } from './TalismanMgr';
import { raised, TalismanUtil } from './TalismanUtil';

/** The rolled attributes of a talisman. */
export const xilianAttrs = (id: number): AttrPair[] => TalismanMgr.ins().getFabaoXilianAttrs(id).map(toPair);
export const newXilianAttrs = (id: number): AttrPair[] => TalismanMgr.ins().getXilianUpdateAttrs(id).map(toPair);
/**
 * Its users stand above it but call it only when they run, by which time it is set.
 */
const toPair = ({ attrType, attrVal }: { attrType: number; attrVal: number }): AttrPair => [attrType, attrVal];

/** The base attributes in a slot of this level. */
export const attrsAt = (itemId: number, lv: number): AttrPair[] =>
  TalismanCfg.ins()
    .getBaseAttrs(itemId)
    .map(([attrType, value]) => [attrType, raised(value, TalismanUtil.calcTotalPercentage(lv))]);

/*
 * What a slot adds to the fighting capacity.
 */
export const xilianFc = (slot: number): number => fcOfEach(xilianAttrs(TalismanMgr.ins().getLibFabaoId(slot)));
export function tunshiFc(slot: number): number {
  if (!isLegend(slot)) return 0;
  const lv = TalismanMgr.ins().getEngulfLv(slot);
  const percent = TalismanCfg.ins().getTunshiAttrAdd(lv);
  // Only the gain is counted, as slotFc adds the base itself: 500 at 20 per cent gives 100 here,
  // not 600.
  const added = TalismanCfg.ins()
    .getBaseAttrs(TalismanMgr.ins().getWornItemId(slot))
    .map(([attrType, value]): AttrPair => [attrType, raised(value, percent) - value]);
  return TalismanUtil.calcTunshiAttrFc(lv, slot) + fcOfEach(added);
}
export function slotFc(slot: number): number {
  const mgr = TalismanMgr.ins();
  const cfg = TalismanCfg.ins();
  // Skills of other kinds are left out, since their effect is no attribute that could be summed.
  const skills = mgr.getFabaoSkillIds(mgr.getLibFabaoId(slot)).filter((id) => TalismanUtil.isAttrPSkill(id));
  const own = fcOfEach(attrsAt(mgr.getWornItemId(slot), mgr.getLibLv(slot)));
  return own + fcOfEach(skills.map((id) => [cfg.getPSkillAttrType(id), cfg.getPSkillAttrVal(id)])) + xilianFc(slot) + tunshiFc(slot);
}
