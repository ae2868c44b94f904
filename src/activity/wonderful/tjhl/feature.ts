/*
 * Registers the hub as one object: its panel, its town icon, its badge rules and its tabs. The
 * tabs are built by tjhlTab, which derives the tab number and the visit badge from the activity
 * id, while the page itself is made when its factory is called. The shops in packIds share one
 * page class.
 */
import type { Feature } from '../../../app/Feature';
import { hubIcon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/tjhl';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_Tjhl } from '../../../ids/functions';
import { Panel_TjhlActivityUI } from '../../../ids/panels';
import { SubTjhlDiscountGiftUI } from './SubTjhlDiscountGiftUI';
import { SubTjhlExchangeUI } from './SubTjhlExchangeUI';
import { SubTjhlSingleRechargeUI } from './SubTjhlSingleRechargeUI';
import { SubTjhlTotalConsumeUI } from './SubTjhlTotalConsumeUI';
import { SubTjhlTotalRechargeUI } from './SubTjhlTotalRechargeUI';
import { TjhlActivityUI } from './TjhlActivityUI';
import { packIds, tjhlTab } from './tjhlTabs';

/**
 * `satisfies` checks the object against Feature and still keeps its own narrower type. An activity
 * added here must lie in the id range of tjhlTabOf, or its tab is 0.
 */
export const tjhl = {
  panels: { [Panel_TjhlActivityUI]: TjhlActivityUI },
  townIcons: {
    hubs: [hubIcon('tjhlActivityGrp', 6018, 6025, Panel_TjhlActivityUI, { place: 7, func: Func_Tjhl, dot: Badge.Tjhl, icon: '01tianjianghaoli' })],
  },
  dots,
  activityTabs: [
    tjhlTab(Activity.Activity_BgTjhlExchange, (data) => new SubTjhlExchangeUI(data)),
    tjhlTab(Activity.Activity_BgTjhlSingleRchg, (data) => new SubTjhlSingleRechargeUI(data)),
    tjhlTab(Activity.Activity_BgTjhlTotalConsume, (data) => new SubTjhlTotalConsumeUI(data)),
    tjhlTab(Activity.Activity_BgTjhlTotalRchg, (data) => new SubTjhlTotalRechargeUI(data)),
    ...packIds.map((id) => tjhlTab(id, (data) => new SubTjhlDiscountGiftUI(data))),
  ],
} satisfies Feature;
