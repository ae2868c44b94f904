/*
 * Gathers what the draw activities add to the game into one object in the shape of `Feature`.
 * Panel ids are paired with the classes that show them, message handlers are given as classes, and
 * tabs of the two hubs come as factories that build their content when called. Icons and dots pass
 * through unchanged from modules of their own.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/draw';
import * as Activity from '../../../ids/activities';
import * as Panel from '../../../ids/panels';
import { festivalTab, Tab_XiyouTreasure } from '../../festival/festivalTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { FaxiangTreasureUI } from './FaxiangTreasureUI';
import { TreasureGetRewardUI } from './TreasureGetRewardUI';
import { TurnTreasureUI } from './TurnTreasureUI';
import { townIcons } from './townIcons';
import { HetiTreasureUI, QishouDialUI, QueenTreasureUI } from './wheels';
import { WheelUI } from './WheelUI';
import { XiyouTreasureMsgHdlr } from './XiyouTreasureMsgHdlr';
import { SubXiyouTreasureUI, XiyouTreasureUI } from './XiyouTreasureUI';
import { XunbaoTreasureMsgHdlr } from './XunbaoTreasureMsgHdlr';

/**
 * `satisfies` checks the shape yet keeps the exact type of the literal. `SubXiyouTreasureUI`
 * serves both hubs, but each call of a factory makes a new one, so the hubs share no view.
 */
export const draw = {
  panels: {
    [Panel.Panel_FaxiangTreasureUI]: FaxiangTreasureUI,
    [Panel.Panel_HetiTreasureUI]: HetiTreasureUI,
    [Panel.Panel_QishouDialUI]: QishouDialUI,
    [Panel.Panel_QueenTreasureUI]: QueenTreasureUI,
    [Panel.Panel_TreasureGetRewardUI]: TreasureGetRewardUI,
    [Panel.Panel_TurnTreasureUI]: TurnTreasureUI,
    [Panel.Panel_XiyouTreasureUI]: XiyouTreasureUI,
  },
  handlers: [XiyouTreasureMsgHdlr, XunbaoTreasureMsgHdlr],
  activityTabs: [
    wonderfulTab(Activity.Activity_BgXiyouTreasure, () => new SubXiyouTreasureUI()),
    festivalTab(Tab_XiyouTreasure, () => new SubXiyouTreasureUI()),
    wonderfulTab(Activity.Activity_WonderfulHeTiTreasure, (data) => new WheelUI(data)),
  ],
  townIcons,
  dots,
} satisfies Feature;
