/*
 * Declares what the weekend activities add to the program: panels, the message handler, a tab in
 * the weekly hub, the entry of the monopoly game, a town icon and badge rules. It is mostly a
 * table; the functions in it put off their work until they are called. The game's entry asks
 * `WeekendMonopolyMgr` whether it is open, the same check that makes the hub close.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/weekend';
import { Activity_PlayWeekendMonopoly, Activity_WeekendGiftReward } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_WeekendGift } from '../../../ids/functions';
import type { LocalMsg_WEEKENDMONOPOLY_CloseRank, LocalMsg_WEEKENDMONOPOLY_SelTab } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { SubWeekendGiftUI } from './SubWeekendGiftUI';
import { WeekActivityUI } from './WeekActivityUI';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';
import { WeekendMonopolyMsgHdlr } from './WeekendMonopolyMsgHdlr';
import { WeekendMonopolyUI } from './WeekendMonopolyUI';
import { WMMonopolyCircleRewardUI } from './WMMonopolyCircleRewardUI';

/**
 * Ties a payload type to each local message: `SelTab` carries the tab id that the hub hands to
 * `selTab`, `CloseRank` carries nothing.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_WEEKENDMONOPOLY_SelTab]: number;
    [LocalMsg_WEEKENDMONOPOLY_CloseRank]: void;
  }
}
const Tab_WeekendGift = 560;

/**
 * `satisfies` checks the table against `Feature` without widening it, so its own precise type
 * stays available.
 */
export const weekend = {
  panels: {
    [Panel.Panel_WeekActivityUI]: WeekActivityUI,
    [Panel.Panel_WeekendMonopolyUI]: WeekendMonopolyUI,
    [Panel.Panel_WMMonopolyCircleRewardUI]: WMMonopolyCircleRewardUI,
  },
  handlers: [WeekendMonopolyMsgHdlr],
  activityTabs: [
    {
      hub: Panel.Panel_WeekActivityUI,
      tab: Tab_WeekendGift,
      acts: [Activity_WeekendGiftReward],
      page: (data) => new SubWeekendGiftUI(data),
      dot: Badge.WeekendGiftDraw,
      visitDot: () => DotUtil.genLoginDotType(Func_WeekendGift),
    },
  ],
  playActivities: {
    [Activity_PlayWeekendMonopoly]: {
      isOpen: () => WeekendMonopolyMgr.ins().isActivityOpen(),
      enter: () => openPanel(Panel.Panel_WeekendMonopolyUI),
    },
  },
  townIcons: {
    gifts: [icon('weekendGiftGrp', Activity_WeekendGiftReward, Panel.Panel_WeekActivityUI, { dot: Badge.WeekendGift })],
  },
  dots,
} satisfies Feature;
