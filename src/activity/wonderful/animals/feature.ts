/*
 * Gathers what the animals activities add to the app into one object: panel, cell, shop, tabs,
 * town icon and dot rules. The pages go to `animalsTabs` as factories, and `satisfies` checks the
 * object against `Feature` without widening its type.
 */
import type { Feature } from '../../../app/Feature';
import { icon, range } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/animals';
import { Activity_KaifuAnimalsAwake, Activity_KaifuAnimalsShop, Activity_KaifuHuaKunTarget } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_AnimalsAwake } from '../../../ids/functions';
import { Panel_AnimalsAwakeUI } from '../../../ids/panels';
import { Shop_Animals } from '../../../ids/shops';
import { ResidentMysteryShopItem_IR } from '../../../shop/base/ResidentMysteryShopItem_IR';

import { SubFestivalRechargeUI } from '../../festival/recharge/SubFestivalRechargeUI';
import { AnimalsAwakeUI } from './AnimalsAwakeUI';
import { AnimalsAwakeUtil } from './AnimalsAwakeUtil';
import { AnimalsShopCfg } from './AnimalsShopCfg';
import { AnimalsShopMgr } from './AnimalsShopMgr';
import { AnimalsShopUI } from './AnimalsShopUI';
import { animalsTabs } from './animalsTabs';
import { AwakeRewardCell } from './AwakeRewardCell';
import { SubAnimalsAwakeUI } from './SubAnimalsAwakeUI';

export const animals = {
  panels: { [Panel_AnimalsAwakeUI]: AnimalsAwakeUI },
  cells: { AwakeRewardCell },
  shops: {
    [Shop_Animals]: {
      cfg: AnimalsShopCfg.ins,
      mgr: AnimalsShopMgr.ins,
      activity: Activity_KaifuAnimalsShop,
      // Wrapped in a function, so the class is looked up when a row is wanted and not while this
      // module loads.
      row: () => ResidentMysteryShopItem_IR,
    },
  },
  activityTabs: animalsTabs({
    awakening: (data) => new SubAnimalsAwakeUI(data),
    // `animalsTabs` uses this one factory for two tabs, so `data` is all that tells the page which
    // of them it serves.
    ladder: (data) => new SubFestivalRechargeUI(data),
    shop: (data) => new AnimalsShopUI(data),
  }),
  townIcons: {
    ranks: [
      icon('animalsAwakeGrp', range(Activity_KaifuAnimalsAwake, Activity_KaifuHuaKunTarget), Panel_AnimalsAwakeUI, {
        func: Func_AnimalsAwake,
        // Negated because the option asks when to hide the icon.
        hides: () => !AnimalsAwakeUtil.checkOpen(),
        dot: Badge.AnimalsAwake,
      }),
    ],
  },
  dots,
} satisfies Feature;
