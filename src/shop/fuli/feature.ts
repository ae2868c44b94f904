/*
 * Gathers what the welfare feature hands to the app: its panels by panel id, the message handler,
 * a resolver for the world-level reward, the town icon and the badge rules. When `start` runs, the
 * page classes by tab id are joined to what `fuliPages()` returns.
 */
import type { Feature } from '../../app/Feature';
import { icon } from '../../hud/town/townIcons';
import { RewardType_WorldLv } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/fuli';
import { Badge } from '../../ids/badges';
import { Func_FuliSignin } from '../../ids/functions';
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
  townIcons: {
    hubs: [icon('fuliGrp', [], Panel.Panel_FuliUI, { place: 1, func: Func_FuliSignin, dot: Badge.Fuli, icon: '01fuli' })],
  },
  dots,
  // The result is dropped, so the call counts for what it does to the object from `fuliPages()`,
  // not for a value.
  start: () => void withProps(fuliPages(), pages),
} satisfies Feature;
