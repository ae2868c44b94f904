import type { Bill } from '../../common/growth/payment';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { AuxMgr } from './AuxMgr';

export interface AuxStep {
  lv: number;
  top: number;
  coin: number;
  items: Bill;
}
/** The next press of a growth line and its price. Before the server has told of the line, and on a level without a row, it needs no items: then there is none. */
export function auxStep(auxType: number): AuxStep {
  const cfg = AuxMgr.ins().getCfg(auxType);
  const mgr = AuxMgr.ins().getMgr(auxType);
  const lv = mgr.getLv();
  const itemId = mgr.getUpgradeItemId();
  const items = { itemId, extraItem: mgr.getUpgradeLimitItemId(), need: cfg.getUpgradeItemCost(lv), discount: ShopUtil.getUpgradeDiscount(itemId) };
  return { lv, top: cfg.getMaxLv(), coin: cfg.getUpgradeCoinCost(lv), items };
}
