/*
 * Gathers what the limited activities add to the client into one object: badge rules, the hub
 * panel, the message handler, the town icon and the tabs. The tabs hold functions, so a page is
 * built only when its tab calls for one.
 */
import type { Feature } from '../../../app/Feature';
import { hubIcon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/limit';
import { Activity_LimitActivity_11001, Activity_LimitDailyRecharge, Activity_LimitGift } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_LimitActivity } from '../../../ids/functions';
import { Panel_LimitActivityUI } from '../../../ids/panels';
import { LimitActivityMsgHdlr } from './LimitActivityMsgHdlr';
import { LimitActivityUI } from './LimitActivityUI';
import { SubLimitDailyRechargeUI, SubLimitTotalRechargeUI } from './limitRecharges';
import { limitTab } from './limitTabs';
import { SubLimitGiftUI } from './SubLimitGiftUI';

/**
 * satisfies checks the shape but keeps the exact type of the object. An activity listed in
 * activityTabs also needs an entry in limitTabs, or its tab comes out without a number.
 */
export const limit = {
  dots,
  panels: { [Panel_LimitActivityUI]: LimitActivityUI },
  handlers: [LimitActivityMsgHdlr],
  townIcons: {
    hubs: [
      hubIcon('limitActivityGrp', 11001, 11003, Panel_LimitActivityUI, {
        place: 9,
        func: Func_LimitActivity,
        dot: Badge.LimitActivity,
        icon: '01xianshihuodong',
      }),
    ],
  },
  activityTabs: [
    limitTab(Activity_LimitActivity_11001, (data) => new SubLimitTotalRechargeUI(data)),
    limitTab(Activity_LimitDailyRecharge, (data) => new SubLimitDailyRechargeUI(data)),
    limitTab(Activity_LimitGift, (data) => new SubLimitGiftUI(data)),
  ],
} satisfies Feature;
