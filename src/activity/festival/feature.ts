/*
 * Registers the festival hub itself: its panels, the shop page for both hubs, the festival's model
 * look and the town icon that belongs to the hub. It also gives two local messages their payload
 * types, so that senders and listeners are checked against the same shape.
 */
import type { Feature } from '../../app/Feature';
import { hubIcon } from '../../hud/town/townIcons';
import { Look_Festival } from '../../common/model/slots';
import { Badge } from '../../ids/badges';
import { Func_FestivalActivity } from '../../ids/functions';
import type { LocalMsg_FESTIVAL_SwitchTab, LocalMsg_RankRefresh } from '../../ids/localMessages';
import { Activity_WonderfulFestivalShop } from '../../ids/activities';
import { Panel_CustomDescScrollerUI, Panel_FestivalActivityUI } from '../../ids/panels';
import { wonderfulTab } from '../wonderful/wonderfulTabs';
import { CustomDescScrollerUI } from './CustomDescScrollerUI';
import { FestivalActivityUI } from './FestivalActivityUI';
import { FestivalMonsterChangeCfg } from './FestivalMonsterChangeCfg';
import { festivalTab, Tab_Shop } from './festivalTabs';
import { SubFestivalShopUI } from './SubFestivalShopUI';

/**
 * Adds to the interface by declaration merging; it exists for the type checker alone and leaves
 * nothing at run time.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The tab that the open hub is to show. */
    [LocalMsg_FESTIVAL_SwitchTab]: { tabType: number };
    [LocalMsg_RankRefresh]: number;
  }
}

/**
 * satisfies checks the object against Feature yet keeps its exact type for those who import it.
 */
export const festival = {
  panels: { [Panel_FestivalActivityUI]: FestivalActivityUI, [Panel_CustomDescScrollerUI]: CustomDescScrollerUI },
  activityTabs: [
    festivalTab(Tab_Shop, (data) => new SubFestivalShopUI(data)),
    wonderfulTab(Activity_WonderfulFestivalShop, (data) => new SubFestivalShopUI(data)),
  ],
  looks: { [Look_Festival]: { key: (id) => FestivalMonsterChangeCfg.ins().getResKey(id) } },
  townIcons: {
    hubs: [
      hubIcon('festivalActivityGrp', 5001, 5052, Panel_FestivalActivityUI, {
        place: 4,
        func: Func_FestivalActivity,
        dot: Badge.Festival,
        icon: '01jierihuodong',
      }),
    ],
  },
} satisfies Feature;
