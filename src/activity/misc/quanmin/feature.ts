/*
 * Gathers what this activity adds to the app: two panels, the message handler, the dot rules and a
 * town icon. One icon serves both activities and opens the wheel, not the list of prizes. Checking
 * with `satisfies` keeps the exact type of the object.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/quanmin';
import { Activity_BgQuanminLuck, Activity_KaifuQuanminLuck } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_QuanminLuckGetRewardUI, Panel_QuanminLuckUI } from '../../../ids/panels';
import { QuanminLuckGetRewardUI } from './QuanminLuckGetRewardUI';
import { QuanminLuckMsgHdlr } from './QuanminLuckMsgHdlr';
import { QuanminLuckUI } from './QuanminLuckUI';

export const quanmin = {
  panels: { [Panel_QuanminLuckUI]: QuanminLuckUI, [Panel_QuanminLuckGetRewardUI]: QuanminLuckGetRewardUI },
  handlers: [QuanminLuckMsgHdlr],
  townIcons: {
    draws: [icon('quanminLuckGrp', [Activity_KaifuQuanminLuck, Activity_BgQuanminLuck], Panel_QuanminLuckUI, { dot: Badge.QuanminLuckDraw })],
  },
  dots,
} satisfies Feature;
