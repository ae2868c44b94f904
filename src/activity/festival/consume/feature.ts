import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalConsume';
import { festivalTab, Tab_Consume, Tab_ConsumeRank, Tab_ContinueConsume } from '../festivalTabs';
import { FestivalContinueConsumeMsgHdlr } from './FestivalContinueConsumeMsgHdlr';
import { SubFestivalConsumeRankUI } from './SubFestivalConsumeRankUI';
import { SubFestivalConsumeUI } from './SubFestivalConsumeUI';
import { SubFestivalContinueConsumeUI } from './SubFestivalContinueConsumeUI';

export const festivalConsume = {
  dots,
  handlers: [FestivalContinueConsumeMsgHdlr],
  activityTabs: [
    festivalTab(Tab_Consume, (data) => new SubFestivalConsumeUI(data)),
    festivalTab(Tab_ContinueConsume, (data) => new SubFestivalContinueConsumeUI(data)),
    { ...festivalTab(Tab_ConsumeRank, (data) => new SubFestivalConsumeRankUI(data)), tellAgain: true },
  ],
} satisfies Feature;
