/*
 * Registers the exploration and the pages for doubled rewards with the app: message handler, badge
 * rules, tabs and the fight type. The same pages serve both the festival's hub and the wonderful
 * activities. start has to run before an exploration page is built or a stage status is asked for,
 * because those fetch the registered config and rely on finding it.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalExplor';
import { Activity_WonderfulAdventureDouble, Activity_WonderfulFestivalExplor, Activity_WonderfulFubenDouble } from '../../../ids/activities';
import { FightType_FestivalExplor } from '../../../ids/fightTypes';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';
import type { ActivityTab } from '../../base/activityTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { FestivalActivityUtil } from '../FestivalActivityUtil';
import { festivalTab, Tab_AdventureDouble, Tab_Explor, Tab_FubenDouble } from '../festivalTabs';
import { SubAdventureDoubleUI, SubFubenDoubleUI } from './doubleTabs';
import { FestivalExplorCfg } from './FestivalExplorCfg';
import { FestivalExplorMsgHdlr } from './FestivalExplorMsgHdlr';
import { FestivalExplorTeamMgr } from './FestivalExplorTeamMgr';
import { SubFestivalExplorUI } from './SubFestivalExplorUI';

/**
 * Shared with the wonderful activities' tab, so that both hubs build the same page and differ only
 * in the data passed in.
 */
const explor: ActivityTab['page'] = (data) => new SubFestivalExplorUI(data);
const adventure: ActivityTab['page'] = (data) => new SubAdventureDoubleUI(data);

export const festivalExplor = {
  handlers: [FestivalExplorMsgHdlr],
  dots,
  activityTabs: [
    festivalTab(Tab_Explor, explor),
    festivalTab(Tab_AdventureDouble, adventure),
    festivalTab(Tab_FubenDouble, (data) => new SubFubenDoubleUI(data)),
    wonderfulTab(Activity_WonderfulFestivalExplor, explor),
    wonderfulTab(Activity_WonderfulAdventureDouble, adventure),
    wonderfulTab(Activity_WonderfulFubenDouble, (data) => new SubFubenDoubleUI(data)),
  ],
  fights: {
    [FightType_FestivalExplor]: {
      inTeam: true,
      followUp: (stage) => FestivalActivityUtil.openFestivalExplor(stage),
    },
  },
  start: () => {
    // The fight type is given twice, as the key and to the constructor, and the two must agree.
    TeamFubenMgr.ins().regCfg(FightType_FestivalExplor, new FestivalExplorCfg(FightType_FestivalExplor));
    TeamFubenMgr.ins().regMgr(FightType_FestivalExplor, new FestivalExplorTeamMgr(FightType_FestivalExplor));
  },
} satisfies Feature;
