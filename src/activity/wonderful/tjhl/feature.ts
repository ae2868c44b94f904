import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/tjhl';
import * as Activity from '../../../ids/activities';
import { Panel_TjhlActivityUI } from '../../../ids/panels';
import { SubTjhlDiscountGiftUI } from './SubTjhlDiscountGiftUI';
import { SubTjhlExchangeUI } from './SubTjhlExchangeUI';
import { SubTjhlSingleRechargeUI } from './SubTjhlSingleRechargeUI';
import { SubTjhlTotalConsumeUI } from './SubTjhlTotalConsumeUI';
import { SubTjhlTotalRechargeUI } from './SubTjhlTotalRechargeUI';
import { TjhlActivityUI } from './TjhlActivityUI';
import { packIds, tjhlTab } from './tjhlTabs';

export const tjhl = {
  panels: { [Panel_TjhlActivityUI]: TjhlActivityUI },
  dots,
  activityTabs: [
    tjhlTab(Activity.Activity_BgTjhlExchange, (data) => new SubTjhlExchangeUI(data)),
    tjhlTab(Activity.Activity_BgTjhlSingleRchg, (data) => new SubTjhlSingleRechargeUI(data)),
    tjhlTab(Activity.Activity_BgTjhlTotalConsume, (data) => new SubTjhlTotalConsumeUI(data)),
    tjhlTab(Activity.Activity_BgTjhlTotalRchg, (data) => new SubTjhlTotalRechargeUI(data)),
    ...packIds.map((id) => tjhlTab(id, (data) => new SubTjhlDiscountGiftUI(data))),
  ],
} satisfies Feature;
