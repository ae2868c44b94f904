/*
 * Gathers what the app needs to know of zcjb: its panel, message handler, step cell, badge rules
 * and two icons in town. Both icons open the same panel; one stands for two activities together,
 * the other for the limited one, with its own badge and end time.
 */
import type { Feature } from '../../../app/Feature';
import { giftIcon, icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/zcjb';
import { Activity_BgZcjbActivity, Activity_KaifuZcjbActivity, Activity_LimitZcjbActivity } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_ZcjbActivityUI } from '../../../ids/panels';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';
import { ZcjbActivityUI } from './ZcjbActivityUI';
import { ZcjbMsgHdlr } from './ZcjbMsgHdlr';
import { ZcjbStepCell } from './ZcjbProgressItem_IR';

/**
 * The satisfies at the end checks the object against Feature and still keeps its narrower type.
 */
export const zcjb = {
  panels: { [Panel_ZcjbActivityUI]: ZcjbActivityUI },
  handlers: [ZcjbMsgHdlr],
  cells: { ZcjbStepCell },
  townIcons: {
    draws: [
      icon('zcjbGrp', [Activity_KaifuZcjbActivity, Activity_BgZcjbActivity], Panel_ZcjbActivityUI, { dot: Badge.ZcjbDraw }),
      giftIcon('limitZcjbGrp', Activity_LimitZcjbActivity, Panel_ZcjbActivityUI, {
        dot: Badge.ZcjbEntry,
        // A function, so the time is read when asked for and not once at loading.
        end: () => LimitActivityMgr.ins().getActivityEndTime(Activity_LimitZcjbActivity),
      }),
    ],
  },
  dots,
} satisfies Feature;
