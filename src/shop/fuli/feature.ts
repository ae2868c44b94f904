import type { Feature } from '../../app/Feature';
import { RewardType_WorldLv } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/fuli';
import * as Panel from '../../ids/panels';
import { FuliCashTreeRewardUI } from './FuliCashTreeRewardUI';
import { FuliExGiftUI } from './FuliExGiftUI';
import { FuliOfflineBenefitUI } from './FuliOfflineBenefitUI';
import { pages } from './pages';
import { FuliUI } from './FuliUI';
import { fuliPages } from './FuliUtil';
import { withProps } from '../../platform/withProps';
import { worldLvLine } from './goalLines';
import { WelfareMsgHdlr } from './WelfareMsgHdlr';

export const fuli = {
  panels: {
    [Panel.Panel_FuliUI]: FuliUI,
    [Panel.Panel_FuliOfflineBenefitUI]: FuliOfflineBenefitUI,
    [Panel.Panel_FuliCashTreeRewardUI]: FuliCashTreeRewardUI,
    [Panel.Panel_FuliExGiftUI]: FuliExGiftUI,
  },
  handlers: [WelfareMsgHdlr],
  rewards: { [RewardType_WorldLv]: ({ rewardId }) => ({ rewardDate: worldLvLine.reward(rewardId) }) },
  dots,
  start: () => void withProps(fuliPages(), pages),
} satisfies Feature;
