import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/animals';
import { Activity_KaifuAnimalsShop } from '../../../ids/activities';
import { Panel_AnimalsAwakeUI } from '../../../ids/panels';
import { Shop_Animals } from '../../../ids/shops';
import { ResidentMysteryShopItem_IR } from '../../../shop/base/ResidentMysteryShopItem_IR';

import { SubFestivalRechargeUI } from '../../festival/recharge/SubFestivalRechargeUI';
import { AnimalsAwakeUI } from './AnimalsAwakeUI';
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
      row: () => ResidentMysteryShopItem_IR,
    },
  },
  activityTabs: animalsTabs({
    awakening: (data) => new SubAnimalsAwakeUI(data),
    ladder: (data) => new SubFestivalRechargeUI(data),
    shop: (data) => new AnimalsShopUI(data),
  }),
  dots,
} satisfies Feature;
