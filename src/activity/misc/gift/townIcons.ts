/*
 * Lists the town icons of the gift activities in three groups, `gifts`, `recharges` and `draws`.
 * An entry ties the name of a display group to one or several activity ids and to the panel behind
 * it. Its options add a badge as the dot, a condition that hides the icon, or a function that
 * works out the panel with its arguments.
 */
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { icon, type TownIcons } from '../../../hud/town/townIcons';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Panel from '../../../ids/panels';
import { SingleRechargeUtil } from './SingleRechargeUtil';

export const townIcons: TownIcons = {
  gifts: [
    icon('rebateGiftGrp', Act.Activity_KaifuRebateGift, Panel.Panel_RebateGiftUI),
    icon('qiguoGiftGrp', Act.Activity_KaifuQiguo, Panel.Panel_QiGuoTreeGiftUI, { hides: () => !PlatformUtil.canShowRecharge() }), // the activity runs on, for the draw of footprints
    icon('rainbowGiftGrp', [Act.Activity_KaifuRainbowGift, Act.Activity_BgRainbowGift], Panel.Panel_RainbowGiftUI),
    icon('phoenixGrp', Act.Activity_KaifuRedPhoenix, Panel.Panel_RedPhoenixUI, { dot: Badge.PhoenixRewardDraw }),
  ],
  recharges: [
    icon('singleRechargeGrp', [Act.Activity_KaifuSingleRecharge, Act.Activity_KaifuSingleRecharge_1074], undefined, {
      // Takes the place of the fixed panel, which is undefined above: the activity id for the
      // panel is asked for when this function runs, not when the module loads.
      target: () => [Panel.Panel_SingleRechargeActivityUI, { activityId: SingleRechargeUtil.getRealActId() }],
      dot: Badge.SingleRechargeDraw,
    }),
    icon('thanksGivingRechargeGrp', Act.Activity_FestivalThanksGivingRecharge, Panel.Panel_ThanksGivingRechargeUI, {
      dot: Badge.ThanksGivingRechargeDraw,
    }),
    icon('rebateHongbaoGrp', [Act.Activity_KaifuRebateHongbao, Act.Activity_BgRebateHongbao], Panel.Panel_RebateHongbaoUI),
  ],
  draws: [icon('dimensityComeGrp', Act.Activity_BgDimensityCome, Panel.Panel_DimensityComeUI, { dot: Badge.DimensityCome })],
};
