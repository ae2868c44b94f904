import type { ClaimState } from '../../common/claim/GoalLine';
import { openPanel } from '../../common/openPanel';
import { following } from '../../common/tip/confirm';
import { Panel_ConfirmFiveRechargeUI } from '../../ids/panels';
import type { SceneNode } from '../../platform/SceneNode';
import { payRecharge } from '../pay';
import { ConfirmFiveRechargeUI, type FiveRechargeData, priceText } from './ConfirmFiveRechargeUI';
import { RechargeCfg } from './RechargeCfg';
import { RechargeMgr } from './RechargeMgr';
import { VipUtil } from './VipUtil';

/** Products of which one brings much more than it does otherwise. */
export interface OneTimeOffer {
  /** The key of the offer: while one of its products is being paid, none of the others can be. */
  key: string;
  /** The product that is recommended. */
  best: number;
  /** The offer stands: none of its products has been paid yet. */
  stands: () => boolean;
  /** The question that recommends the best product, as markup; that of the first recharge, unless told. */
  msg?: string;
}
const firstRecharge = (): OneTimeOffer => ({
  key: 'first recharge',
  best: RechargeCfg.ins().getRecommondRechargeId(),
  stands: () => !RechargeMgr.ins().isFiveTimesRchg(),
});

/** Pays for a product; before another than the recommended one is bought, the player hears of that. */
export function payOrRecommend(asker: SceneNode, rechargeId: number, { key, best, stands, msg = '' } = firstRecharge()): void {
  const pay = (id: number) => (): void => payRecharge(id, { once: [key] });
  if (rechargeId === best || !stands()) return pay(rechargeId)();
  const question = { ...ConfirmFiveRechargeUI.toConfirmData(msg, null, pay(rechargeId), pay(best), priceText(best)), rechargeId };
  const data = following<FiveRechargeData>(asker, () => (stands() ? question : undefined));
  if (data) openPanel(Panel_ConfirmFiveRechargeUI, data);
}

/** The reward that comes with the offer of five times the first recharge. */
export function fiveTimesReward(): ClaimState {
  const mgr = RechargeMgr.ins();
  if (mgr.hasFiveTimesRchgRwdDraw()) return 'taken';
  return mgr.isFiveTimesRchg() ? 'ready' : 'locked';
}
/** The offer stands, or its reward still waits. */
export const isFiveTimesOffered = (): boolean => VipUtil.canFiveTimesRecharge() || fiveTimesReward() === 'ready';
