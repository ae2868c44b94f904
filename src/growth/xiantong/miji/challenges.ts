/*
 * Decides whether a player may buy a challenge or start a quick fight, and answers with a tip, a
 * question or the action itself. The numbers of challenges left and bought are read from
 * MijiFightMgr, which also keeps the two wishes ticked in the questions. Nothing is counted up or
 * down here: buying goes through the caller's `send`, and the quick fight is left to its panel.
 */
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { openPanel } from '../../../common/openPanel';
import { askWhile, confirm, type Question } from '../../../common/tip/confirm';
import { Panel_VipUI, Panel_XiantongMijiQuickFightUI } from '../../../ids/panels';
import type { SceneNode } from '../../../platform/SceneNode';
import { RoleMgr } from '../../../role/RoleMgr';
import { hasGold, payGold } from '../../../shop/pay';
import { RechargeVipCfg } from '../../../shop/recharge/RechargeVipCfg';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { MijiFightMgr } from './MijiFightMgr';
import { MijiFightUtil } from './MijiFightUtil';

const Privilege_Buy = 22;
export const Privilege_QuickFight = 24;
/** A question whose confirm button leads to the VIP panel. */
const BECOME_VIP = 4;

/** Challenges that the player may buy. */
export const buyLimit = (): number => VipUtil.getPrivilegeParam(Privilege_Buy);
/**
 * Reaching the limit is enough: with a limit of 2, the second purchase is the last, and a limit of
 * 0 allows none.
 */
const isSoldOut = (): boolean => MijiFightMgr.ins().getChallengeBuy() >= buyLimit();
/** Of one challenge, in gold; nothing while no table tells it. */
export const challengePrice = (): number | undefined => GlobalUtil.ins().getPrice('chest_fight_cnt_buy_cost');

function tellLimit(): void {
  const vip = RoleMgr.ins().getVip();
  // At the highest level no further one can raise the limit, so confirming gives a tip in place of
  // the VIP panel.
  const isTop = vip >= RechargeVipCfg.ins().getMaxVip();
  const text = SN.GS(isTop ? 'xiantong_miji_fight_reset_vip_max_tip' : 'xiantong_miji_fight_reset_vip');
  const confirmFunc = (): void => (isTop ? SN.AMTK('xiantong_miji_fight_vip_max_tip') : openPanel(Panel_VipUI, undefined));
  const msg = text.replace('LV', String(vip)).replace('NUM', String(buyLimit()));
  confirm({ msg, confirmFunc, btnCombType: isTop ? 0 : BECOME_VIP });
}

/** Asks, unless the player wants no more questions, and sends if one can be bought. */
export const buyChallenge = (asker: SceneNode, send: () => void): void => askWhile(asker, () => nextChallenge(send));
function nextChallenge(send: () => void): Question | void {
  const mgr = MijiFightMgr.ins();
  // The limit is tested when the purchase is made, not when the question is put, so a number that
  // changed in between still counts.
  const buy = (): void => (isSoldOut() ? tellLimit() : payGold(challengePrice(), send));
  // No question is returned on this way, as the purchase or the notice about the limit has already
  // been set going.
  if (mgr.getIsPopFlag()) return buy();
  const msg = SN.GS('xiantong_miji_fight_buy_cnt_tip')
    .replace('GOLD', String(challengePrice() ?? ''))
    .replace('REMAINDER', `${mgr.getChallengeBuy()}/${buyLimit()}`);
  return { msg, confirmFunc: buy, noTipFunc: (ticked) => mgr.setIsPopFlag(ticked), noTipCheckStr: SN.GS('cur_login_no_pop') };
}

/** Fights for all missing fragments of a book at once. */
export function askQuickFight(mijiId: number): void {
  const mgr = MijiFightMgr.ins();
  if (!VipUtil.hasPrivilege(Privilege_QuickFight))
    return SN.AMT(SN.GS('vip_open').replace('LV', String(VipUtil.getNewPrivilegeUnlockLv(Privilege_QuickFight))));
  const name = MijiFightUtil.colouredName(mijiId);
  // The name is passed as a function because a text would have its `$` patterns interpreted by
  // `replace`.
  if (MijiFightUtil.checkMijiCanCompose(mijiId)) return SN.AMT(SN.GS('xiantong_miji_fight_frag_enough').replace('PARAM', () => name));
  // Stops only if no challenge is left and none can be bought. If buying is still possible the
  // question is put, and `quickFight` decides by the tick.
  if (mgr.getCurrentAvaiableCount() <= 0 && isSoldOut()) return tellLimit();
  confirm({
    msg: SN.GS('xiantong_miji_fight_sure_to_fight').replace('PARAM', () => name),
    confirmFunc: () => quickFight(mijiId),
    noTipFunc: (ticked) => mgr.setAutoBuyCnt(ticked),
    noTipCheckStr: SN.GS('xiantong_miji_fight_auto_buy_cnt').replace('GOLD', String(challengePrice() ?? '')),
  });
}
function quickFight(itemId: number): void {
  const mgr = MijiFightMgr.ins();
  // With automatic buying ticked, the gold for one challenge must be there even while challenges
  // are left. Without it gold does not matter, but at least one challenge must be left.
  if (mgr.getAutoBuyCnt() && !hasGold(challengePrice())) VipUtil.openGoldNotEnougthTip();
  else if (!mgr.getAutoBuyCnt() && mgr.getCurrentAvaiableCount() <= 0) SN.AMTK('xiantong_miji_fight_cnt_not_enough');
  else openPanel(Panel_XiantongMijiQuickFightUI, { itemId });
}
