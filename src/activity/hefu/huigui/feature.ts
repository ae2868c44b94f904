/*
 * Registers the hub for returning players with the app as one plain object: panel, message
 * handler, town icon, badge rules and the five tabs. The tab pages are given as functions, so
 * importing this object builds none of them; a page comes into being when its function is called.
 * `satisfies` checks the shape against Feature and still keeps the exact type of the literal.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/huigui';
import { Badge } from '../../../ids/badges';
import { Func_Huigui } from '../../../ids/functions';
import { Panel_HuiguiActivityUI } from '../../../ids/panels';
import { SubFestivalRechargeUI } from '../../festival/recharge/SubFestivalRechargeUI';
import { HuiguiActivityMsgHdlr } from './HuiguiActivityMsgHdlr';
import { HuiguiActivityUI } from './HuiguiActivityUI';
import { HuiguiActivityUtil } from './HuiguiActivityUtil';
import { huiguiTab, Tab_HuiguiBuff, Tab_HuiguiCarnival, Tab_HuiguiInvestment, Tab_HuiguiLogin, Tab_HuiguiRecharge } from './huiguiTabs';
import { SubHuiguiActiveTaskUI } from './SubHuiguiActiveTaskUI';
import { SubHuiguiBuffActivityUI } from './SubHuiguiBuffActivityUI';
import { SubHuiguiLoginRewardUI } from './SubHuiguiLoginRewardUI';
import { SubReturnInvestmentUI } from './SubReturnInvestmentUI';

export const huigui = {
  panels: { [Panel_HuiguiActivityUI]: HuiguiActivityUI },
  handlers: [HuiguiActivityMsgHdlr],
  townIcons: {
    hubs: [
      icon('huiguiActivityGrp', [], Panel_HuiguiActivityUI, {
        place: 6,
        func: Func_Huigui,
        dot: Badge.Huigui,
        icon: '01huiguihuodong',
        // Both `hides` and `end` are functions because the running activities change during a
        // session; a value read here would stay as it was at import, before the server has
        // reported anything.
        hides: () => !HuiguiActivityUtil.checkHuiguiActivityOpen(),
        end: () => HuiguiActivityUtil.getEndTime(),
      }),
    ],
  },
  dots,
  activityTabs: [
    huiguiTab(Tab_HuiguiLogin, (data) => new SubHuiguiLoginRewardUI(data)),
    huiguiTab(Tab_HuiguiRecharge, (data) => new SubFestivalRechargeUI(data)),
    huiguiTab(Tab_HuiguiInvestment, (data) => new SubReturnInvestmentUI(data)),
    huiguiTab(Tab_HuiguiCarnival, (data) => new SubHuiguiActiveTaskUI(data)),
    huiguiTab(Tab_HuiguiBuff, () => new SubHuiguiBuffActivityUI()),
  ],
} satisfies Feature;
