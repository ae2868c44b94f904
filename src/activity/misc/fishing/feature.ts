import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/fishing';
import { Activity_PlayFishing } from '../../../ids/activities';
import * as Panel from '../../../ids/panels';
import { FishActivityMsgHdlr } from './FishActivityMsgHdlr';
import { FishActivityRankUI } from './FishActivityRankUI';
import { FishActivityRechUI } from './FishActivityRechUI';
import { FishActivityRewardUI } from './FishActivityRewardUI';
import { FishActivityUI } from './FishActivityUI';
import { FishAutoUI } from './FishAutoUI';
import { FishMgr } from './FishMgr';

export const fishing = {
  panels: {
    [Panel.Panel_FishActivityUI]: FishActivityUI,
    [Panel.Panel_FishActivityRankUI]: FishActivityRankUI,
    [Panel.Panel_FishActivityRechUI]: FishActivityRechUI,
    [Panel.Panel_FishActivityRewardUI]: FishActivityRewardUI,
    [Panel.Panel_FishAutoUI]: FishAutoUI,
  },
  handlers: [FishActivityMsgHdlr],
  playActivities: {
    [Activity_PlayFishing]: { isOpen: () => FishMgr.ins().isActivityOpen(), enter: () => openPanel(Panel.Panel_FishActivityUI) },
  },
  dots,
} satisfies Feature;
