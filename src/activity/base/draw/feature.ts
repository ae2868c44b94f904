import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/draw';
import * as Activity from '../../../ids/activities';
import * as Panel from '../../../ids/panels';
import { TreasureGetRewardUI } from './TreasureGetRewardUI';
import { TurnTreasureUI } from './TurnTreasureUI';
import { HetiTreasureUI, QishouDialUI, QueenTreasureUI } from './wheels';
import { WheelUI } from './WheelUI';
import { Tab_FestivalXiyou, Tab_WonderfulXiyou } from './XiyouTreasureMgr';
import { XiyouTreasureMsgHdlr } from './XiyouTreasureMsgHdlr';
import { SubXiyouTreasureUI, XiyouTreasureUI } from './XiyouTreasureUI';
import { XunbaoTreasureMsgHdlr } from './XunbaoTreasureMsgHdlr';

/** Numbered like its activity. */
const Tab_WonderfulHeTi = Activity.Activity_WonderfulHeTiTreasure;

export const draw = {
  panels: {
    [Panel.Panel_HetiTreasureUI]: HetiTreasureUI,
    [Panel.Panel_QishouDialUI]: QishouDialUI,
    [Panel.Panel_QueenTreasureUI]: QueenTreasureUI,
    [Panel.Panel_TreasureGetRewardUI]: TreasureGetRewardUI,
    [Panel.Panel_TurnTreasureUI]: TurnTreasureUI,
    [Panel.Panel_XiyouTreasureUI]: XiyouTreasureUI,
  },
  handlers: [XiyouTreasureMsgHdlr, XunbaoTreasureMsgHdlr],
  activityTabs: [
    {
      hub: Panel.Panel_WonderfulActivityUI,
      tab: Tab_WonderfulXiyou,
      acts: [Activity.Activity_BgXiyouTreasure],
      page: () => new SubXiyouTreasureUI(),
      dot: 1180,
      visitDot: 1177,
    },
    {
      hub: Panel.Panel_FestivalActivityUI,
      tab: Tab_FestivalXiyou,
      acts: [Activity.Activity_FestivalXiyouTreasure],
      page: () => new SubXiyouTreasureUI(),
      dot: 1181,
      visitDot: 1178,
    },
    {
      hub: Panel.Panel_WonderfulActivityUI,
      tab: Tab_WonderfulHeTi,
      acts: [Activity.Activity_WonderfulHeTiTreasure],
      page: (data) => new WheelUI(data),
      dot: 575,
      visitDot: 575,
    },
  ],
  dots,
} satisfies Feature;
