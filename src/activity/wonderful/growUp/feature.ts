/*
 * Registers the hub of gifts with the client: its panel, message handlers, town icon, dots and
 * tabs. The seven stars have one tab, while growth gifts have GIFTS tabs prepared in advance;
 * GrowUpUtil.getOpenTabs later picks those whose plan is active.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/growUp';
import { Activity_BgSevenStarGift, Activity_KaifuGrowUpGift, Activity_KaifuSevenStarGift } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_GrowUpUI } from '../../../ids/panels';
import type { ActivityTab } from '../../base/activityTabs';
import { SevenStarGiftCell, SubSevenStarGiftUI } from '../happy/SubSevenStarGiftUI';
import { SevenStarGiftMsgHdlr } from '../happy/SevenStarGiftMsgHdlr';
import { GrowUpGiftMsgHdlr } from './GrowUpGiftMsgHdlr';
import { GrowUpUI } from './GrowUpUI';
import { GIFTS, GrowUpUtil, Tab_GrowUp, Tab_SevenStarGift } from './GrowUpUtil';
import { SubGrowUpUI } from './SubGrowUpUI';

/**
 * Plan 1 gets tab 489 and plan 10, the last one prepared, gets 498. A plan above that has no tab
 * here, so getOpenTabs passes over it.
 */
const giftTab = (plan: number): ActivityTab => ({
  hub: Panel_GrowUpUI,
  tab: Tab_GrowUp + plan - 1,
  acts: [Activity_KaifuGrowUpGift],
  // The plan comes from this closure; what the caller passes to page is not used, unlike in the
  // seven stars' tab.
  page: () => new SubGrowUpUI({ plan }),
});
export const growUp = {
  panels: { [Panel_GrowUpUI]: GrowUpUI },
  cells: { SevenStarGiftCell },
  handlers: [GrowUpGiftMsgHdlr, SevenStarGiftMsgHdlr],
  townIcons: {
    gifts: [
      icon('growUpGiftGrp', [Activity_KaifuGrowUpGift, Activity_KaifuSevenStarGift, Activity_BgSevenStarGift], Panel_GrowUpUI, {
        dot: [Badge.GrowUpGift, Badge.SevenStarGift],
        stays: GrowUpUtil.checkGrowUpGiftOpen,
      }),
    ],
  },
  dots,
  activityTabs: [
    {
      hub: Panel_GrowUpUI,
      tab: Tab_SevenStarGift,
      acts: [Activity_KaifuSevenStarGift, Activity_BgSevenStarGift],
      page: (data) => new SubSevenStarGiftUI(data),
      dot: GrowUpUtil.subLayerId2DotType(Tab_SevenStarGift)!,
    },
    ...Array.from({ length: GIFTS }, (_, i) => giftTab(i + 1)),
  ],
} satisfies Feature;
