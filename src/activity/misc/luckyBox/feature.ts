/*
 * Registers the lucky boxes with the app: panels, message handler, tabs, town icon and dot rules.
 * The hub panel gets its two pages from activityTabs, tied to the activities of boxFamily, while
 * the daily boxes are a panel of their own. The icon counts down with luckyBoxEnd.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as dots from '../../../dot/rules/luckyBox';
import { Activity_KaifuLBNTerRecharge, Activity_KaifuLuckyBoxNew } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_LuckyBoxNewUI, Panel_LuckyBoxUI } from '../../../ids/panels';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { familyTab } from '../../kaifu/rank/RankFamily';
import { LuckyBoxNewMgr } from './LuckyBoxNewMgr';
import { boxFamily } from './boxFamily';
import { LuckyBoxMsgHdlr } from './LuckyBoxMsgHdlr';
import { LuckyBoxNewUI } from './LuckyBoxNewUI';
import { LuckyBoxUI } from './LuckyBoxUI';
import { SubLBNTerRechargeUI } from './SubLBNTerRechargeUI';
import { SubLuckyBoxNewUI } from './SubLuckyBoxNewUI';

/** Asks for a first look at the recharge. */
const VISIT_RECHARGE = 1345;

/**
 * The end changes with the phase, so it is worked out at each call. With 2 days of notice it is
 * the start plus 2 * DAY until the boxes open, and then the end of the activity. The page of the
 * boxes switches in the same way.
 */
const luckyBoxEnd = (): number => {
  const box = LuckyBoxNewMgr.ins();
  return box.isRealOpen() ? KaifuActivityMgr.ins().getActivityEndTime(Activity_KaifuLuckyBoxNew) : box.getNoticeEndTime();
};

/**
 * satisfies checks the shape and still keeps the exact types of the entries.
 */
export const luckyBox = {
  panels: { [Panel_LuckyBoxNewUI]: LuckyBoxNewUI, [Panel_LuckyBoxUI]: LuckyBoxUI },
  handlers: [LuckyBoxMsgHdlr],
  activityTabs: [
    familyTab(boxFamily, Activity_KaifuLuckyBoxNew, () => new SubLuckyBoxNewUI()),
    familyTab(boxFamily, Activity_KaifuLBNTerRecharge, (data) => new SubLBNTerRechargeUI(data), { visitDot: VISIT_RECHARGE }),
  ],
  townIcons: {
    draws: [
      icon('luckyBoxNewGrp', Activity_KaifuLuckyBoxNew, Panel_LuckyBoxNewUI, {
        dot: Badge.LuckyBoxNewVisit,
        end: luckyBoxEnd,
        format: toCountDownTimeStr_Long,
      }),
    ],
  },
  dots,
} satisfies Feature;
