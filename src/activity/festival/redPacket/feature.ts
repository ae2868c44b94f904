/*
 * Joins the red packet parts into one feature: the tip under its panel id, the badge rules, the
 * message handler and the tab. The page is made by a factory, so it doesn't exist before its tab
 * is built.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalRedPacket';
import { Panel_FestivalRedPacketInfoTipUI } from '../../../ids/panels';
import { festivalTab, Tab_RedPacket } from '../festivalTabs';
import { FestivalRedPacketInfoTipUI } from './FestivalRedPacketInfoTipUI';
import { FestivalRedPacketMsgHdlr } from './FestivalRedPacketMsgHdlr';
import { SubFestivalRedPacketUI } from './SubFestivalRedPacketUI';

export const festivalRedPacket = {
  panels: { [Panel_FestivalRedPacketInfoTipUI]: FestivalRedPacketInfoTipUI },
  dots,
  handlers: [FestivalRedPacketMsgHdlr],
  activityTabs: [festivalTab(Tab_RedPacket, (data) => new SubFestivalRedPacketUI(data))],
} satisfies Feature;
