/*
 * Shows the column of entry buttons at the left of the field HUD and opens the panel behind each.
 * A table made once at start ties every button to its panel and to the conditions for showing it.
 * Taps are bound from that table, and each refresh goes through it again, testing the conditions
 * and stacking the visible buttons upwards into columns. The height of a column depends on whether
 * the chat strip is expanded, so the strip asks for a refresh when it is toggled.
 */
import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { LoginGiftMgr } from '../../activity/misc/gift/LoginGiftMgr';
import { OptionalFashionMgr } from '../../activity/misc/gift/OptionalFashionMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { openPanel } from '../../common/openPanel';
import * as Activity from '../../ids/activities';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import type { SceneNode } from '../../platform/SceneNode';
import { isFirstGiftOffered, isFirstRechargeOffered } from '../../shop/firstRecharge/offers';
import { Tab_OneGoldGift } from '../../shop/gift/dailyBuyTabs';
import { ExclusiveGiftType, PetGiftMgr } from '../../shop/gift/PetGiftMgr';
import { MarketingActivityMgr } from '../../shop/marketing/MarketingActivityMgr';
import { OneGoldGiftMgr } from '../../shop/gift/OneGoldGiftMgr';
import { RechargeDirectlyMgr } from '../../shop/gift/RechargeDirectlyMgr';
import { isFiveTimesOffered } from '../../shop/recharge/fiveTimes';
import { FuncMgr } from '../../app/FuncMgr';
import { layoutVisible } from '../layoutVisible';
import { HudSection } from './HudSection';
import { OFFER_STEP, OFFERS_HEIGHT, RAISE_ABOVE_TASK, TIPS_HEIGHT } from './values';

/**
 * One row of the table. A button shows when its function is open and its extra condition, if it
 * has one, holds as well.
 */
interface Offer {
  /**
   * May be undefined: bindTap accepts that too, and the placing function is typed to receive only
   * real nodes.
   */
  btn: SceneNode | undefined;
  /** 0: always open. */
  func: number;
  panel: number;
  data?: object;
  /**
   * Left out, it counts as true.
   */
  also?: () => boolean;
}

/** The bag, the daily routine, and what the role is offered, from the bottom up. */
export class LeftSysGrp extends HudSection {
  private leftSysBtnInfos: readonly Offer[] = [];

  initLeftSysGrp(): void {
    this.leftSysBtnInfos = this.createEntries();
    // A tap does not test func or also again; they decide only about showing the button.
    for (const { btn, panel, data } of this.leftSysBtnInfos) this.hud.bindTap(btn, () => openPanel(panel, data));
  }
  /**
   * The order is the order of placing: the bag comes first and so sits at the bottom, and the paid
   * offers follow above it or in further columns.
   */
  private createEntries(): Offer[] {
    const { hud } = this;
    return [
      { btn: hud.bagImg, func: 0, panel: Panel.Panel_BagUI },
      { btn: hud.lilianBtn, func: Func.Func_LilianZhuogui, panel: Panel.Panel_LilianUI },
      { btn: hud.loginGiftBtn, func: Func.Func_LoginGift, panel: Panel.Panel_LoginGiftUI, also: () => !LoginGiftMgr.ins().isGetAllLoginGift() },
      { btn: hud.firstShareGrp, func: Func.Func_FirstShare, panel: Panel.Panel_FirstShareRewardUI, also: canShare },
      ...this.paidEntries(),
    ];
  }
  private paidEntries(): Offer[] {
    const { hud } = this;
    const paid = (btn: SceneNode | undefined, func: number, panel: number, also: () => boolean, data?: object): Offer => ({
      btn,
      func,
      panel,
      data,
      also,
    });
    // These gifts share one panel and differ by activity alone, so the activity id serves both as
    // the condition and as the panel's data. Function 0 leaves the activity to decide.
    const gift = (btn: SceneNode | undefined, activityId: number): Offer => paid(btn, 0, Panel.Panel_CommonGiftUI, runs(activityId), { activityId });
    return [
      paid(hud.rechargeGrp, Func.Func_FirstRecharge, Panel.Panel_FirstRecharge, isFirstRechargeOffered),
      paid(hud.firstRchgGiftGrp, Func.Func_FirstRchgGift, Panel.Panel_FirstRchgGiftUI, isFirstGiftOffered),
      paid(hud.fiveTimesRchgGrp, Func.Func_Recharge, Panel.Panel_FiveTimesRechargeUI, isFiveTimesOffered),
      paid(hud.rechargeDirectlyGrp, Func.Func_RechargeDirectly, Panel.Panel_RechargeDirectlyUI, () => RechargeDirectlyMgr.ins().checkCanShow()),
      paid(hud.oneGoldGiftBtnGrp, Func.Func_OneGoldGift, Panel.Panel_DailyBuyUI, () => OneGoldGiftMgr.ins().isOpen(), { tabType: Tab_OneGoldGift }),
      paid(hud.dailyBuyGrp, Func.Func_DailyBuyKaifu, Panel.Panel_DailyBuyUI, runs(Activity.Activity_KaifuDailyBuy)),
      paid(hud.optionalFashionGrp, Func.Func_OptionalFashion, Panel.Panel_OptionalFashionUI, () => OptionalFashionMgr.ins().isOpen()),
      paid(
        hud.exclusiveRechargeGiftGrp,
        Func.Func_ExclusiveRechargeGift,
        Panel.Panel_ExclusiveRechargeGiftUI,
        runs(Activity.Activity_KaifuExclusiveRechargeGift),
      ),
      paid(hud.weekActivityGrp, Func.Func_WeekendGift, Panel.Panel_WeekActivityUI, runs(Activity.Activity_WeekendGiftReward)),
      gift(hud.exclusiveGiftGrp, Activity.Activity_KaifuExclusiveGift),
      paid(hud.limitTimeGiftGrp, 0, Panel.Panel_ExclusivePetGiftUI, hasPushedGift, { activityId: Activity.Activity_KaifuLimitTimePushGift }),
      gift(hud.fengmoGiftGrp, Activity.Activity_KaifuFengmoGift),
      gift(hud.shengqiGiftGrp, Activity.Activity_KaifuShengqiGift),
      gift(hud.magicDeviceGiftGrp, Activity.Activity_KaifuMoqiGift),
    ];
  }

  refreshLeftSysGrp(): void {
    // Keeps the present icon when there is no address for a new one.
    this.hud.loginGiftBtn.icon = LoginGiftMgr.ins().getIconUrl() || this.hud.loginGiftBtn.icon;
    const entries = this.leftSysBtnInfos.map(({ btn, func, also }) => ({
      btn,
      // A function rather than a value, so it is worked out when the layout asks for it.
      shows: () => (!func || FuncMgr.ins().isFuncOpen(func)) && (also?.() ?? true),
    }));
    // The expanded strip has pushed the group up by RAISE_ABOVE_TASK, so that much less room is
    // left above it.
    layoutVisible(entries, inColumns(this.hud.chat.chatExpandFlag ? OFFERS_HEIGHT - RAISE_ABOVE_TASK : OFFERS_HEIGHT));
  }
}

/** Upwards from the group's origin, each by its own height. */
function inColumns(highest: number): (btn: SceneNode) => void {
  // The position lives in this closure; each refresh needs a new one, or it would go on where the
  // last layout ended.
  let x = 0;
  let y = 0;
  return (btn) => {
    // As y runs negative upwards, this is the column's height with the button added. With a limit
    // of 300 and buttons of 100, the third reaches exactly 300 and stays, the fourth would make
    // 400 and opens a new column.
    if (btn.height - y > highest) {
      x = x + OFFER_STEP;
      // The second column starts at the bottom like the first; from the third on they start higher
      // by TIPS_HEIGHT.
      y = x < 2 * OFFER_STEP ? 0 : -TIPS_HEIGHT;
    }
    y -= btn.height;
    btn.x = x;
    btn.y = y;
  };
}
const canShare = (): boolean => !PlatformUtil.isShenhe() && !MarketingActivityMgr.ins().isDrawFirstShareGift();
/**
 * Returns a test instead of a result: the table is built once, but the activity has to be asked at
 * each refresh.
 */
const runs = (activityId: number) => (): boolean => ActivityListUtil.checkActivityOpen(activityId);
const hasPushedGift = (): boolean => PetGiftMgr.ins().isPetGiftOpen(ExclusiveGiftType.LimitTimePushGift);
