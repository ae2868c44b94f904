/*
 * Gathers the three gift panels, their town icons and their badge rules into one object for the
 * app. `satisfies` checks it against Feature and still keeps its exact type.
 */
import type { Feature } from '../../../app/Feature';
import { giftIcon, icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/hefuGift';
import { Activity_HefuFandorGift, Activity_HefuGift, Activity_HefuZeroYuanGift } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_HefuFandorGiftUI, Panel_HefuGiftUI, Panel_HefuZeroYuanGiftUI } from '../../../ids/panels';
import { HefuFandorGiftMgr } from './HefuFandorGiftMgr';
import { HefuFandorGiftUI } from './HefuFandorGiftUI';
import { HefuGiftUI } from './HefuGiftUI';
import { HefuGiftUtil } from './HefuGiftUtil';
import { HefuZeroYuanGiftUI } from './HefuZeroYuanGiftUI';
import { isRefundOpen } from './hefuRefund';

/**
 * The icons end in different ways: the first hides when no pack is on offer, the second when
 * today's packs are all bought, and the third stays for as long as gold is still to come back.
 */
export const hefuGift = {
  panels: {
    [Panel_HefuZeroYuanGiftUI]: HefuZeroYuanGiftUI,
    [Panel_HefuGiftUI]: HefuGiftUI,
    [Panel_HefuFandorGiftUI]: HefuFandorGiftUI,
  },
  smallPanels: [Panel_HefuZeroYuanGiftUI, Panel_HefuGiftUI],
  townIcons: {
    gifts: [
      icon('hefuGiftGrp', Activity_HefuGift, Panel_HefuGiftUI, { hides: () => !HefuGiftUtil.isOpen() }),
      giftIcon('hefuFandorGiftGrp', Activity_HefuFandorGift, Panel_HefuFandorGiftUI, { hides: () => HefuFandorGiftMgr.ins().isInTodayGift() }),
      icon('hefuZeroYuanGiftGrp', Activity_HefuZeroYuanGift, Panel_HefuZeroYuanGiftUI, { dot: Badge.HefuZeroYuanGift, stays: isRefundOpen }),
    ],
  },
  dots,
} satisfies Feature;
