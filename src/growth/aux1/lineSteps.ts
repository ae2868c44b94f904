import type { Line } from '../../common/growth/Line';
import { type Bill, missingOf } from '../../common/growth/payment';
import { GlobalUtil } from '../../common/GlobalUtil';
import { RoleMgr } from '../../role/RoleMgr';
import { AuxAwakeCfg } from './AuxAwakeCfg';
import { AuxMgr } from './AuxMgr';
import { auxStep } from './auxStep';

/** A missing table row has a price of nothing, which can't be paid. */
const isPaid = (bill: Bill): boolean => bill.need > 0 && missingOf(bill) <= 0;

/** One more press of the line can be paid with what the bag holds. */
export function canUpgrade(auxType: number): boolean {
  const { lv, top, coin, items } = auxStep(auxType);
  return coin <= RoleMgr.ins().getCoin() && isPaid(items) && lv < top;
}

/** The skills of a line. One that is not learnt has no price. */
export function skillLine(auxType: number): Line {
  const cfg = AuxMgr.ins().getCfg(auxType);
  const mgr = AuxMgr.ins().getMgr(auxType);
  return {
    lv: (skillId) => mgr.getSkillLv(skillId),
    top: () => cfg.getMaxSkillLv(),
    price: (skillId) => [[mgr.getUpgradeSkillItemId(), cfg.getSkillUpCost(mgr.getSkillLv(skillId))]],
  };
}

interface AwakeStep {
  isTop: boolean;
  /** All stars of the level are there, so a break comes next. */
  breaks: boolean;
  items: Bill;
}
export function awakeStep(auxType: number): AwakeStep {
  const cfg = AuxAwakeCfg.ins();
  const mgr = AuxMgr.ins().getMgr(auxType);
  const lv = mgr.getAwakeLv();
  const breaks = mgr.getAwakeStar() === cfg.maxStar;
  const star = { itemId: mgr.getUpgradeItemId(), extraItem: mgr.getUpgradeLimitItemId(), need: cfg.getUpStarItemCost(lv) };
  const items = breaks ? { itemId: GlobalUtil.ins().getValue('aux_awake_item_id'), need: cfg.getBreakItemCost(lv) } : star;
  return { isTop: lv >= cfg.getMaxLv(), breaks, items };
}
export function canAwake(auxType: number): boolean {
  const { isTop, items } = awakeStep(auxType);
  return !isTop && isPaid(items);
}
