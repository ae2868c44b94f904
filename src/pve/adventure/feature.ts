/*
 * Registers the adventure panel, the tower's player panel and messages, and how tower rewards and
 * finished fights are shown.
 */
import type { Feature } from '../../app/Feature';
import { openPanel } from '../../common/openPanel';
import { RewardType_JZWD } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/adventure';
import { FightType_JZWD } from '../../ids/fightTypes';
import { Panel_AdventureUI, Panel_JZWDPlayerUI } from '../../ids/panels';
import { AdventureUI } from './AdventureUI';
import { Tab_JZWD } from './adventureTabs';
import { JZWDCfg } from './jzwd/JZWDCfg';
import { JZWDMgr } from './jzwd/JZWDMgr';
import { JZWDMsgHdlr } from './jzwd/JZWDMsgHdlr';
import { JZWDPlayerUI } from './jzwd/JZWDPlayerUI';
import { UnitCell } from './lineup/UnitCell';

/** How many floors the role has behind it. */
const passedFloors = (): number =>
  JZWDCfg.ins()
    .getBigGuanqiaIds()
    .findLast((floor) => JZWDMgr.ins().isFloorPassed(floor)) ?? 0;

export const adventure = {
  cells: { UnitCell },
  panels: { [Panel_AdventureUI]: AdventureUI, [Panel_JZWDPlayerUI]: JZWDPlayerUI },
  handlers: [JZWDMsgHdlr],
  rewards: {
    // passCount is the floor that is needed and curCount the highest floor passed. With floors 1
    // to 3 passed, the reward of floor 5 shows 3 against 5; before any floor is passed curCount is
    // 0. isGet tells that the reward was already drawn.
    [RewardType_JZWD]: ({ rewardId: floor }) => ({
      rewardDate: JZWDCfg.ins().getBigGuanqiaReward(floor),
      passCount: floor,
      curCount: passedFloors(),
      isGet: JZWDMgr.ins().isInRewardList(floor),
    }),
  },
  fights: { [FightType_JZWD]: { followUp: () => openPanel(Panel_AdventureUI, { tabType: Tab_JZWD }) } },
  dots,
} satisfies Feature;
