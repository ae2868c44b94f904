/*
 * Gathers what this part of the game offers to the app in one object: panels by id, a cell for
 * skins, message handlers, reward kinds and the rules for dots. The reward functions look up level
 * and office when they are called, not when the object is built.
 */
import type { Feature } from '../../app/Feature';
import { RewardType_Guaji, RewardType_Salary } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/lilian';
import type { LocalMsg_LILIAN_SwitchTab } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { RoleMgr } from '../../role/RoleMgr';
import { ActivityCalendarMsgHdlr } from './calendar/ActivityCalendarMsgHdlr';
import { CalendarBoxCell } from './calendar/CalendarBoxCell';
import { LilianGuajiCfg } from './LilianGuajiCfg';
import { LilianGuanzhiCfg } from './LilianGuanzhiCfg';
import { LilianGuanzhiGotoUI } from './LilianGuanzhiGotoUI';
import { LilianGuanzhiMgr } from './LilianGuanzhiMgr';
import { LilianGuanzhiRewardPreviewUI } from './LilianGuanzhiRewardPreviewUI';
import { LilianGuanzhiRewardUI } from './LilianGuanzhiRewardUI';
import { LilianMsgHdlr } from './LilianMsgHdlr';
import { LilianUI } from './LilianUI';
import { LilianRetrievePreviewUI } from './retrieve/LilianRetrievePreviewUI';
import { LilianRetrieveUI } from './retrieve/LilianRetrieveUI';
import { RetrieveTimesUI } from './retrieve/RetrieveTimesUI';

/**
 * Adds the payload of the tab message to the shared type, so sender and listener are both checked
 * for a tabType. It exists for the compiler alone.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_LILIAN_SwitchTab]: { tabType: number };
  }
}

/**
 * With satisfies the shape is checked against Feature while the exact types of the entries are
 * kept.
 */
export const lilian = {
  panels: {
    [Panel.Panel_LilianUI]: LilianUI,
    [Panel.Panel_LilianGuanzhiRewardUI]: LilianGuanzhiRewardUI,
    [Panel.Panel_LilianGuanzhiRewardPreviewUI]: LilianGuanzhiRewardPreviewUI,
    [Panel.Panel_LilianRetrieveUI]: LilianRetrieveUI,
    [Panel.Panel_RetrieveTimesUI]: RetrieveTimesUI,
    [Panel.Panel_LilianRetrievePreviewUI]: LilianRetrievePreviewUI,
    [Panel.Panel_LilianGuanzhiGotoUI]: LilianGuanzhiGotoUI,
  },
  cells: { CalendarBoxCell },
  handlers: [LilianMsgHdlr, ActivityCalendarMsgHdlr],
  rewards: {
    [RewardType_Guaji]: ({ rewardId }) => ({ rewardDate: LilianGuajiCfg.ins().getExpAndRewardByLv(rewardId, RoleMgr.ins().getLv()) }),
    // The pay follows from the office held at that moment, so the reward's own data is not needed.
    [RewardType_Salary]: () => ({ rewardDate: LilianGuanzhiCfg.ins().getDailyReward(LilianGuanzhiMgr.ins().getLevel()) }),
  },
  dots,
} satisfies Feature;
