import { ActivityShowMgr } from '../../activity/base/show/ActivityShowMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { Badge } from '../../ids/badges';
import { NetMsg_WELFARE_WelfareOfflineBenefit } from '../../ids/netMessages';
import { Panel_ActivityShowUI, Panel_RechargeDirectlyUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { forThisLogin, keepStatics } from '../../platform/single';
import { FuliMoonCardMgr } from '../../shop/card/FuliMoonCardMgr';
import { FuliOfflineBenefitMgr } from '../../shop/fuli/FuliOfflineBenefitMgr';
import { RechargeDirectlyMgr } from '../../shop/gift/RechargeDirectlyMgr';
import { DotMgr } from '../../app/dot/DotMgr';
import { openInTurn } from '../../app/popups';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';

/** Milliseconds from the bar's first appearance. */
const BENEFIT_DELAY = 1000;
const CARD_DELAY = 2000;

/** What greets a player, one window after the other. */
export class LoginPopups {
  /** Each opens once in a run. */
  static isActShow = false;
  static isRechDirect = false;
  /** The server has not told yet what the role earned; that comes before all else. */
  private static isBenefitDue = false;

  /** In the first scene of a log-in; in later ones the greeting goes on. */
  static reqOfflineBenefit(): void {
    const benefit = FuliOfflineBenefitMgr.ins();
    if (benefit.getHasReqOfflineBenefitFlag()) return LoginPopups.loadActivityShow();
    benefit.setHasReqOfflineBenefitFlag(true);
    LoginPopups.closeLvlimitBuyDot();
    const told = (): void => void (LoginPopups.isBenefitDue = false);
    const askBenefit = (): void => NetMsgHdlr.ins().requestMsg(NetMsg_WELFARE_WelfareOfflineBenefit, undefined, told, null, told);
    LoginPopups.isBenefitDue = true;
    Clock.ins().after(BENEFIT_DELAY, forThisLogin(askBenefit));
    const remindOfCard = (): void => FuliMoonCardMgr.ins().checkOpenMoonCardTip();
    Clock.ins().after(CARD_DELAY, forThisLogin(remindOfCard));
  }
  /** The shop's visit badge stays dark at log-in; the next level-up lights it again. */
  private static closeLvlimitBuyDot(): void {
    DotMgr.ins().closeDotForever(Badge.FuliLvLimitShopVisit);
  }
  static loadActivityShow(): void {
    if (LoginPopups.isBenefitDue || LoginPopups.isActShow || SysSettingMgr.ins().isNotShowActivity() || !ActivityShowMgr.ins().isOpen()) return;
    LoginPopups.isActShow = true;
    openInTurn(Panel_ActivityShowUI);
  }
  static loadRechargeDirectly(): void {
    if (LoginPopups.isRechDirect || !RechargeDirectlyMgr.ins().checkCanShow()) return;
    LoginPopups.isRechDirect = true;
    openInTurn(Panel_RechargeDirectlyUI);
  }
}
keepStatics(LoginPopups);
