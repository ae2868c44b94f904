/*
 * Registers the spending activities of a festival: their dots, the handler for pushed messages and
 * six tabs. Three pages each serve a festival tab and a wonderful one.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalConsume';
import { Activity_WonderfulConsumeRank, Activity_WonderfulContinueConsume, Activity_WonderfulFestivalConsume } from '../../../ids/activities';
import type { ActivityTab } from '../../base/activityTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { festivalTab, Tab_Consume, Tab_ConsumeRank, Tab_ContinueConsume } from '../festivalTabs';
import { FestivalContinueConsumeMsgHdlr } from './FestivalContinueConsumeMsgHdlr';
import { SubFestivalConsumeRankUI } from './SubFestivalConsumeRankUI';
import { SubFestivalConsumeUI } from './SubFestivalConsumeUI';
import { SubFestivalContinueConsumeUI } from './SubFestivalContinueConsumeUI';

/**
 * These factories pass `data` on to the page, so a page built for either tab can learn its
 * activity from it.
 */
const consume: ActivityTab['page'] = (data) => new SubFestivalConsumeUI(data);
const daily: ActivityTab['page'] = (data) => new SubFestivalContinueConsumeUI(data);
const rank: ActivityTab['page'] = (data) => new SubFestivalConsumeRankUI(data);

/**
 * `consumeLines` exports a function of the same name, so an import has to pick the right module.
 * Only the two ranking tabs carry `tellAgain`.
 */
export const festivalConsume = {
  dots,
  handlers: [FestivalContinueConsumeMsgHdlr],
  activityTabs: [
    festivalTab(Tab_Consume, consume),
    festivalTab(Tab_ContinueConsume, daily),
    { ...festivalTab(Tab_ConsumeRank, rank), tellAgain: true },
    wonderfulTab(Activity_WonderfulFestivalConsume, consume),
    wonderfulTab(Activity_WonderfulContinueConsume, daily),
    { ...wonderfulTab(Activity_WonderfulConsumeRank, rank), tellAgain: true },
  ],
} satisfies Feature;
