/*
 * Badge rules for the ranking hubs, covering rewards to claim and limited shops. Two factories
 * make most of them: claim lights when a goal line has something ready, and shop when some goods
 * are left. The shenqi pages go through ofShenqi instead, because they list other events and their
 * shop also looks at the stage reached. Every rule here names a function together with a 'kaifu'
 * activity.
 */
import { changeproLimit, changeproRecharge, changeproUp, jindiHunt } from '../../activity/kaifu/rank/changepro/changeproLines';
import { flyLimit, flyRecharge, flyUp } from '../../activity/kaifu/rank/fly/flyLines';
import { shenqiRecharge, shenqiUp } from '../../activity/kaifu/rank/shenqi/shenqiLines';
import { ShenqiShopCfg, ShenqiShopMgr } from '../../activity/kaifu/rank/shenqi/shenqiShop';
import { tianxianLimit, tianxianRecharge, tianxianUp } from '../../activity/kaifu/rank/tianxian/tianxianLines';
import { xingjunLimit, xingjunRecharge, xingjunUp } from '../../activity/kaifu/rank/xingjun/xingjunLines';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady, type GoalLine } from '../../common/claim/GoalLine';
import { ShenqiMgr } from '../../growth/god/shenqi/ShenqiMgr';
import * as Act from '../../ids/activities';
import { Badge } from '../../ids/badges';
import {
  DotEvent_ActivityGift,
  DotEvent_Aux2Change,
  DotEvent_RankActivity,
  DotEvent_RechargeRmb,
  DotEvent_ShenqiChange,
  DotEvent_ShopListChange,
} from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import * as Shop from '../../ids/shops';
import { ShopMgr } from '../../shop/base/ShopMgr';

/** Something can be claimed. */
const claim = (func: number, activityId: number, line: GoalLine, type: number, ...more: number[]): ReturnType<typeof rule<[]>> =>
  rule((): Rule => ({ func, act: [activityId, 'kaifu'], events: [DotEvent_RankActivity, ...more], test: () => anyReady(line) }), type);
/** Some limited goods are left, whatever they cost. */
const shop = (func: number, activityId: number, shopId: number, type: number, byPlan = false): ReturnType<typeof rule<[]>> =>
  rule(
    (): Rule => ({
      func,
      act: [activityId, 'kaifu'],
      events: [DotEvent_ShopListChange, DotEvent_RankActivity],
      // With byPlan the activity id narrows the request for goods; otherwise undefined is passed.
      // One item with something left is enough, so remaining counts of 0, 0 and 2 light the badge,
      // and an empty list leaves it dark.
      test: () =>
        ShopMgr.getCfg(shopId)
          .getAllItemIds(byPlan ? activityId : undefined)
          .some((id) => ShopMgr.getMgr(shopId).getLave(id) > 0),
    }),
    type,
  );

const { Func_ChangeProRank, Func_FlyRank, Func_KaifuShenqi, Func_TianxianRank, Func_XingjunRank } = Func;

/**
 * The factory runs when the module loads, but that fixes only the arguments; whether anything is
 * ready is worked out at each test. The activity and its goal line are passed separately, so they
 * have to be kept matching by hand.
 */
export const Dot_changeProRankUI_subChangeProUpUI_draw = claim(Func_ChangeProRank, Act.Activity_KaifuChangeProUp, changeproUp, Badge.ChangeProUpDraw);
/**
 * The closing true asks for the goods by activity id. The fly and tianxian shops leave it out.
 */
export const Dot_changeProRankUI_subChangeProShopUI_buy = shop(
  Func_ChangeProRank,
  Act.Activity_KaifuChangeProShop,
  Shop.Shop_ChangeProRank,
  Badge.ChangeProShopBuy,
  true,
);
export const Dot_changeProRankUI_subChangeProLimit_draw = claim(
  Func_ChangeProRank,
  Act.Activity_KaifuChangeProLimit,
  changeproLimit,
  Badge.ChangeProLimitDraw,
);
/**
 * The hunt belongs to the same function as the change pro pages, but has an activity and a goal
 * line of its own.
 */
export const Dot_changeProRankUI_subJindiHunt_draw = claim(Func_ChangeProRank, Act.Activity_KaifuJindiHunt, jindiHunt, Badge.JindiHuntDraw);
/**
 * Differs from the rule without bt only in its badge type. Activity, goal line and events are the
 * same, so a change to the condition of one belongs in the other too.
 */
export const Dot_bt_changeProRankUI_subChangeProUpUI_draw = claim(
  Func_ChangeProRank,
  Act.Activity_KaifuChangeProUp,
  changeproUp,
  Badge.BtChangeProUpDraw,
);
/**
 * Looks at the same shop and the same goods as its counterpart above, under a badge of its own.
 */
export const Dot_bt_changeProRankUI_subChangeProShopUI_buy = shop(
  Func_ChangeProRank,
  Act.Activity_KaifuChangeProShop,
  Shop.Shop_ChangeProRank,
  Badge.BtChangeProShopBuy,
  true,
);
/**
 * Again the same condition as the rule without bt; only the badge type is different.
 */
export const Dot_bt_changeProRankUI_subChangeProLimit_draw = claim(
  Func_ChangeProRank,
  Act.Activity_KaifuChangeProLimit,
  changeproLimit,
  Badge.BtChangeProLimitDraw,
);
/**
 * Unlike the three bt rules before it, this one has no counterpart without bt here.
 */
export const Dot_bt_changeProRankUI_subChangeProRechargeUI_draw = claim(
  Func_ChangeProRank,
  Act.Activity_KaifuChangeProRecharge,
  changeproRecharge,
  Badge.ChangeProRechargeDraw,
);

/**
 * The claims of this hub pass no further events, so the rank event is the only one they list.
 */
export const Dot_flyRankUI_subFlyUpUI_draw = claim(Func_FlyRank, Act.Activity_KaifuFlyUp, flyUp, Badge.FlyUpDraw);
/**
 * The last argument is left out, so goods are requested without an activity id.
 */
export const Dot_flyRankUI_subFlyShopUI_buy = shop(Func_FlyRank, Act.Activity_KaifuFlyShop, Shop.Shop_FlyRank, Badge.FlyShopBuy);
export const Dot_flyRankUI_subFlyRechargeUI_draw = claim(Func_FlyRank, Act.Activity_KaifuFlyRecharge, flyRecharge, Badge.FlyRechargeDraw);
export const Dot_flyRankUI_subFlyLimit_draw = claim(Func_FlyRank, Act.Activity_KaifuFlyLimit, flyLimit, Badge.FlyLimitDraw);

export const Dot_tianxianRankUI_subTianxianUpUI_draw = claim(Func_TianxianRank, Act.Activity_KaifuTianxianUp, tianxianUp, Badge.TianxianUpDraw);
/**
 * Requests its goods without an activity id too, as the fly shop does.
 */
export const Dot_tianxianRankUI_subTianxianShopUI_buy = shop(
  Func_TianxianRank,
  Act.Activity_KaifuTianxianShop,
  Shop.Shop_TianxianRank,
  Badge.TianxianShopBuy,
);
export const Dot_tianxianRankUI_subTianxianRechargeUI_draw = claim(
  Func_TianxianRank,
  Act.Activity_KaifuTianxianRecharge,
  tianxianRecharge,
  Badge.TianxianRechargeDraw,
);
export const Dot_tianxianRankUI_subTianxianLimit_draw = claim(
  Func_TianxianRank,
  Act.Activity_KaifuTianxianLimit,
  tianxianLimit,
  Badge.TianxianLimitDraw,
);

export const Dot_xingjunRankUI_subXingjunUpUI_draw = claim(Func_XingjunRank, Act.Activity_KaifuXingjunUp, xingjunUp, Badge.XingjunUpDraw);
/**
 * Requests its goods by activity id, as the change pro shops do.
 */
export const Dot_xingjunRankUI_subXingjunShopUI_buy = shop(
  Func_XingjunRank,
  Act.Activity_KaifuXingjunShop,
  Shop.Shop_XingjunRank,
  Badge.XingjunShopBuy,
  true,
);
export const Dot_xingjunRankUI_subXingjunRechargeUI_draw = claim(
  Func_XingjunRank,
  Act.Activity_KaifuXingjunRecharge,
  xingjunRecharge,
  Badge.XingjunRechargeDraw,
);
/** Some targets count the xingjun that the player has. */
export const Dot_xingjunRankUI_subXingjunLimit_draw = claim(
  Func_XingjunRank,
  Act.Activity_KaifuXingjunLimit,
  xingjunLimit,
  Badge.XingjunLimitDraw,
  DotEvent_Aux2Change,
);

/**
 * Takes the event list whole and adds nothing to it, whereas claim puts in the rank event by
 * itself. A caller therefore has to list everything that can change the answer of its test.
 */
const ofShenqi = (activityId: number, events: readonly number[], test: () => boolean): Rule => ({
  func: Func_KaifuShenqi,
  act: [activityId, 'kaifu'],
  events,
  test,
});
/**
 * Lists the shenqi change next to the gift event; the rank event is not among them.
 */
export const Dot_kaifuActivityUI_subShenqiUpUI_draw = rule(
  () => ofShenqi(Act.Activity_KaifuShenqiUp, [DotEvent_ActivityGift, DotEvent_ShenqiChange], () => anyReady(shenqiUp)),
  Badge.ShenqiUpDraw,
);
/**
 * Same shape as the rule above, with the recharge event in place of the shenqi change.
 */
export const Dot_kaifuActivityUI_subShenqiRechargeUI_draw = rule(
  () => ofShenqi(Act.Activity_KaifuShenqiRecharge, [DotEvent_RechargeRmb, DotEvent_ActivityGift], () => anyReady(shenqiRecharge)),
  Badge.ShenqiRechargeDraw,
);
/** Some unlocked limited goods are left. */
export const Dot_kaifuActivityUI_subShenqiShopUI_buy = rule(
  () =>
    ofShenqi(Act.Activity_KaifuShenqiShop, [DotEvent_ShopListChange, DotEvent_ShenqiChange], () => {
      // Read once before the search, so that all goods are measured against the same stage.
      const stage = ShenqiMgr.ins().getShenqiTotalStage();
      // An item counts when the stage has reached its condition and some of it is left. At stage
      // 12, goods that need 10 with 1 left light the badge, while goods that need 15 do not,
      // however many are left.
      return ShenqiShopCfg.ins()
        .getIds()
        .some((id) => stage >= ShenqiShopCfg.ins().getCondCnt(id) && ShenqiShopMgr.ins().getLave(id) > 0);
    }),
  Badge.ShenqiRankShopBuy,
);
