import { UILayerMgr } from '../../app/UILayerMgr';
import type { ClaimState } from '../../common/claim/GoalLine';
import { Panel_ConfirmFiveRechargeUI } from '../../ids/panels';
import { payRecharge } from '../pay';
import { ConfirmFiveRechargeUI } from './ConfirmFiveRechargeUI';
import { RechargeCfg } from './RechargeCfg';
import { RechargeMgr } from './RechargeMgr';
import { VipUtil } from './VipUtil';

/** Before another product than the recommended one is bought, the player hears of that. */
export function payOrRecommend(rechargeId: number): void {
  const best = RechargeCfg.ins().getRecommondRechargeId();
  if (rechargeId === best) return payRecharge(best);
  const pay = () => payRecharge(rechargeId);
  const payBest = () => payRecharge(best);
  UILayerMgr.ins().loadUILayer(Panel_ConfirmFiveRechargeUI, ConfirmFiveRechargeUI.toConfirmData('', null, pay, payBest));
}

/** The reward that comes with the offer of five times the first recharge. */
export function fiveTimesReward(): ClaimState {
  const mgr = RechargeMgr.ins();
  if (mgr.hasFiveTimesRchgRwdDraw()) return 'taken';
  return mgr.isFiveTimesRchg() ? 'ready' : 'locked';
}
/** The offer stands, or its reward still waits. */
export const isFiveTimesOffered = (): boolean => VipUtil.canFiveTimesRecharge() || fiveTimesReward() === 'ready';
