/*
 * Registers the star game with the client: its panels, the box cell, two tabs of one hub, the town
 * icon and the badge rules. The tabs build their pages through factories that receive the tab's
 * data. The message that switches between them gets its payload type here as well.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/qixing';
import { Activity_KaifuQiXingLZ_1177, Activity_KaifuQiXingRank } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_QiXingLZ } from '../../../ids/functions';
import type { LocalMsg_QIXingLZ_SwitchTab } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { QiXingLZPreviewUI } from './QiXingLZPreviewUI';
import { QiXingLZResetTip } from './QiXingLZResetTip';
import { QiXingLZTargetUI } from './QiXingLZTargetUI';
import { QiXingLZUI } from './QiXingLZUI';
import { QiXingStarBox } from './QiXingStarBox';
import { Tab_QiXingLZ, Tab_QiXingRank } from './qixingTabs';
import { SubQiXingLZUI } from './SubQiXingLZUI';
import { SubQiXingRankUI } from './SubQiXingRankUI';

/**
 * Adds to the shared interface, so that a sender of this message has its payload checked against
 * tabType.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The tab that the open hub is to show. */
    [LocalMsg_QIXingLZ_SwitchTab]: { tabType: number };
  }
}
/**
 * Both tabs name the same hub, which makes them pages of one panel.
 */
const hub = Panel.Panel_QiXingLZUI;

export const qixing = {
  panels: {
    [Panel.Panel_QiXingLZUI]: QiXingLZUI,
    [Panel.Panel_QiXingLZResetTip]: QiXingLZResetTip,
    [Panel.Panel_QiXingLZTargetUI]: QiXingLZTargetUI,
    [Panel.Panel_QiXingLZPreviewUI]: QiXingLZPreviewUI,
  },
  cells: { QiXingStarBox },
  activityTabs: [
    {
      hub,
      tab: Tab_QiXingLZ,
      acts: [Activity_KaifuQiXingLZ_1177],
      dot: Badge.QiXingLZ,
      visitDot: Badge.QiXingLZVisit,
      // A function and not an instance: the page reads its activity id from the data while it is
      // being constructed.
      page: (data) => new SubQiXingLZUI(data),
    },
    { hub, tab: Tab_QiXingRank, acts: [Activity_KaifuQiXingRank], dot: 0, page: (data) => new SubQiXingRankUI(data), tellAgain: true },
  ],
  townIcons: {
    draws: [
      icon('qixingGrp', [Activity_KaifuQiXingLZ_1177, Activity_KaifuQiXingRank], Panel.Panel_QiXingLZUI, {
        func: Func_QiXingLZ,
        dot: Badge.QiXingLZ,
      }),
    ],
  },
  dots,
} satisfies Feature;
