/*
 * Ties the tab numbers of the hub to the activities behind them and builds the tab entries from
 * both. `huiguiTab` copies the row of `places` into the entry, so a new tab needs its row there
 * first: the `!` only quiets the compiler.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_HuiguiActivityUI } from '../../../ids/panels';
import type { ActivityTab, TabData } from '../../base/activityTabs';

/**
 * The numbers are keys, of `places` as well as of the hub's pages, so no two tabs may share one.
 */
export const Tab_HuiguiLogin = 297;
export const Tab_HuiguiRecharge = 298;
export const Tab_HuiguiInvestment = 299;
export const Tab_HuiguiCarnival = 300;
/**
 * Two activities stand behind this one tab, and it has no visit badge.
 */
export const Tab_HuiguiBuff = 301;

/** Their badges are those of the activities. */
const places: Readonly<Record<number, Pick<ActivityTab, 'acts' | 'visitDot'>>> = {
  [Tab_HuiguiLogin]: { acts: [Activity.Activity_HuiguiTotalLogin], visitDot: Badge.HuiguiLoginVisit },
  [Tab_HuiguiRecharge]: { acts: [Activity.Activity_HuiguiFestivalRecharge], visitDot: Badge.HuiguiRechargeVisit },
  [Tab_HuiguiInvestment]: { acts: [Activity.Activity_HuiguiInvestment], visitDot: Badge.HuiguiInvestmentVisit },
  [Tab_HuiguiCarnival]: { acts: [Activity.Activity_HuiguiNationalDouble], visitDot: Badge.HuiguiCarnivalVisit },
  [Tab_HuiguiBuff]: { acts: [Activity.Activity_HuiguiBuffActivity_10004, Activity.Activity_HuiguiBuffActivity_10005] },
};

/** For a feature's `activityTabs`: a page of the hub for players who have come back. */
export const huiguiTab = (tab: number, page: (data: TabData) => AnyPanel): ActivityTab => ({
  hub: Panel_HuiguiActivityUI,
  tab,
  page,
  ...places[tab]!,
});
