/*
 * Gathers the parts of the small gift activities into one record for the app: panels under their
 * ids, message handlers, a cell class, town icons and dot rules. The handlers fill the managers
 * from server messages, and the panels show what the managers hold. Nothing is instantiated here;
 * the record holds the classes themselves.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/miscGift';
import * as Panel from '../../../ids/panels';
import { DimensityComeMsgHdlr } from './DimensityComeMsgHdlr';
import { DimensityComeUI } from './DimensityComeUI';
import { LoginGiftUI } from './LoginGiftUI';
import { OptionalFashionMsgHdlr } from './OptionalFashionMsgHdlr';
import { OptionalFashionUI } from './OptionalFashionUI';
import { QiGuoTreeGiftUI, RebateGiftUI } from './PaidGiftsUI';
import { QiguoMsgHdlr } from './QiguoMsgHdlr';
import { RainbowGiftMsgHdlr } from './RainbowGiftMsgHdlr';
import { RainbowGiftCell, RainbowGiftUI } from './RainbowGiftUI';
import { RebateGiftMsgHdlr } from './RebateGiftMsgHdlr';
import { RebateHongbaoMsgHdlr } from './RebateHongbaoMsgHdlr';
import { RebateHongbaoUI } from './RebateHongbaoUI';
import { RedPhoenixMsgHdlr } from './RedPhoenixMsgHdlr';
import { RedPhoenixUI } from './RedPhoenixUI';
import { SingleRechargeActivityUI } from './SingleRechargeActivityUI';
import { SingleRechargeMsgHdlr } from './SingleRechargeMsgHdlr';
import { ThanksGivingRechargeMsgHdlr } from './ThanksGivingRechargeMsgHdlr';
import { ThanksGivingRechargeUI } from './ThanksGivingRechargeUI';
import { townIcons } from './townIcons';

/**
 * The check with satisfies holds the record to Feature but keeps the exact type of its keys. The
 * log-in gifts have a panel and no handler of their own in the list: their claim goes out under a
 * CREATEACTIVITY message. Both paid gift panels, tree and rebate, come from the one module
 * PaidGiftsUI.
 */
export const miscGift = {
  panels: {
    [Panel.Panel_DimensityComeUI]: DimensityComeUI,
    [Panel.Panel_LoginGiftUI]: LoginGiftUI,
    [Panel.Panel_OptionalFashionUI]: OptionalFashionUI,
    [Panel.Panel_QiGuoTreeGiftUI]: QiGuoTreeGiftUI,
    [Panel.Panel_RainbowGiftUI]: RainbowGiftUI,
    [Panel.Panel_RebateGiftUI]: RebateGiftUI,
    [Panel.Panel_RebateHongbaoUI]: RebateHongbaoUI,
    [Panel.Panel_RedPhoenixUI]: RedPhoenixUI,
    [Panel.Panel_SingleRechargeActivityUI]: SingleRechargeActivityUI,
    [Panel.Panel_ThanksGivingRechargeUI]: ThanksGivingRechargeUI,
  },
  handlers: [
    DimensityComeMsgHdlr,
    OptionalFashionMsgHdlr,
    QiguoMsgHdlr,
    RainbowGiftMsgHdlr,
    RebateGiftMsgHdlr,
    RebateHongbaoMsgHdlr,
    RedPhoenixMsgHdlr,
    SingleRechargeMsgHdlr,
    ThanksGivingRechargeMsgHdlr,
  ],
  cells: { RainbowGiftCell },
  townIcons,
  dots,
} satisfies Feature;
