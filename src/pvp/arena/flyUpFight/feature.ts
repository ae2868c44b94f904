/*
 * Describes the fly-up fight to the app: its ranking and record panels, message handler, opponent
 * cell, badge rules and fight. The main page is not among the panels because it is a tab of the
 * arena panel, so the follow-up of a fight opens that panel with Tab_FlyUpFight selected.
 */
import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/flyUpFight';
import { FightType_FlyUpFight } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Tab_FlyUpFight } from '../arenaTabs';
import { FlyUpFightOpponentCell } from '../opponents';
import { FlyUpFightMsgHdlr } from './FlyUpFightMsgHdlr';
import { FlyUpFightRankUI } from './FlyUpFightRankUI';
import { FlyUpFightRecordUI } from './FlyUpFightRecordUI';

export const flyUpFight = {
  panels: {
    [Panel.Panel_FlyUpFightRecordUI]: FlyUpFightRecordUI,
    [Panel.Panel_FlyUpFightRankUI]: FlyUpFightRankUI,
  },
  handlers: [FlyUpFightMsgHdlr],
  cells: { FlyUpFightOpponentCell },
  dots,
  fights: { [FightType_FlyUpFight]: { followUp: () => openPanel(Panel.Panel_ArenaUI, { tabType: Tab_FlyUpFight }) } },
} satisfies Feature;
