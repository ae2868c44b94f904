/*
 * Lights the dots of several gift and recharge activities. Most rules hand a list of goal lines to
 * anyReady, and two of them first ask whether their activity is open. The optional fashion asks
 * its own manager instead of goal lines.
 */
import { dimensityCome, loginGifts, redPhoenixGifts, singleRechargeGifts, thanksGivingRecharge } from '../../activity/misc/gift/giftLines';
import { OptionalFashionMgr } from '../../activity/misc/gift/OptionalFashionMgr';
import { RedPhoenixUtil } from '../../activity/misc/gift/RedPhoenixUtil';
import { SingleRechargeUtil } from '../../activity/misc/gift/SingleRechargeUtil';
import { dot } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';

export const Dot_PhoenixReward_draw = rule(
  (): Rule => ({
    func: Func.Func_PhoenixReward,
    events: [Dot.DotEvent_ActivityGift, Dot.DotEvent_RechargeRmb],
    // The open check stands first, so gifts that are ready don't light the dot of a closed
    // activity.
    test: () => RedPhoenixUtil.checkOpen() && anyReady(redPhoenixGifts),
  }),
  Badge.PhoenixRewardDraw,
);
export const Dot_SingleRecharge_draw = rule(
  (): Rule => ({
    func: Func.Func_SingleRecharge,
    events: [Dot.DotEvent_ActivityGift, Dot.DotEvent_RechargeRmb],
    // The list is made at each test from the current result of getRealActId, while the other rules
    // here pass a fixed one. The id is read only once the activity is found open.
    test: () => SingleRechargeUtil.checkSingleRechargeOpen() && anyReady(singleRechargeGifts(SingleRechargeUtil.getRealActId())),
  }),
  Badge.SingleRechargeDraw,
);
export const Dot_loginGiftUI_drawBtn = rule(
  (): Rule => ({
    func: Func.Func_LoginGift,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_ActivityGift, Dot.DotEvent_CreateLoginGiftGet],
    // Asks for no open check of its own, only for a line that is ready.
    test: () => anyReady(loginGifts),
  }),
  Badge.LoginGift,
);
export const Dot_mainTownUI_DimensityComeUI_draw = rule(
  (): Rule => ({ func: Func.Func_DimensityCome, events: [Dot.DotEvent_DimensityCome], test: () => anyReady(dimensityCome) }),
  Badge.DimensityCome,
);
export const Dot_mainTownUI_ThanksGivingRechargeUI_draw = rule(
  (): Rule => ({
    func: Func.Func_ThanksGivingRecharge,
    events: [Dot.DotEvent_ThanksGivingRecharge, Dot.DotEvent_RechargeRmb],
    // Recharging is among the events because it can make a line ready without the activity's own
    // event.
    test: () => anyReady(thanksGivingRecharge),
  }),
  Badge.ThanksGivingRechargeDraw,
);
/** A look may be chosen. */
export const Dot_optionalFashionUI_draw = rule(
  (): Rule => ({
    func: Func.Func_OptionalFashion,
    events: [Dot.DotEvent_FashionOptionalInfo, Dot.DotEvent_OnlineGiftTime],
    // Both have to hold, and isCanDraw isn't asked while the activity is closed.
    test: () => OptionalFashionMgr.ins().isOpen() && OptionalFashionMgr.ins().isCanDraw(),
  }),
  Badge.OptionalFashionDraw,
);
/**
 * An array and not a function: its row needs no ids from a config, so it can be built on loading.
 */
export const reg_mb_optionalFashion = [dot('Dot_optionalFashionUI_draw')];
