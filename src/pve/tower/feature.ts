import type { Feature } from '../../app/Feature';
import type { RewardSource } from '../../common/reward/rewardKinds';
import { RewardType_DemonFirstPass, RewardType_FirstPass } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/tower';
import { FightType_Demon, FightType_EightyOne, FightType_XiaoLeiYinSi, FightType_XingjunDazhen } from '../../ids/fightTypes';
import { Panel_XingjunDazhenRewardUI } from '../../ids/panels';
import { Shop_Demon } from '../../ids/shops';
import { flagOf } from '../ChallengeClock';
import { DungeonMgr } from '../dungeon/DungeonMgr';
import { backTo, Tab_Demon, Tab_EightyOne, Tab_XiaoLeiYinSi, Tab_XingjunDazhen } from '../dungeon/fubenTabs';
import type { StageTowerCfg } from '../StageTowerCfg';
import { BoxCell, StageCell } from '../towerCells';
import { DemonCfg } from './DemonCfg';
import { DemonMgr } from './DemonMgr';
import { EightyOneCfg } from './EightyOneCfg';
import { TempleStageCell } from './TempleStageCell';
import { XingjunDazhenMgr } from './XingjunDazhenMgr';
import { XingjunDazhenMsgHdlr } from './XingjunDazhenMsgHdlr';
import { XingjunDazhenRewardUI } from './XingjunDazhenRewardUI';

/** What is in a box, and how far the role is from it. */
const boxOf =
  (cfg: () => StageTowerCfg, passed: () => number, isGot: (boxId: number) => boolean): RewardSource =>
  ({ rewardId }) => ({
    rewardDate: cfg().getAward(rewardId),
    passCount: cfg().getAwardCondition(rewardId),
    curCount: passed(),
    isGet: isGot(rewardId),
  });

export const tower = {
  panels: { [Panel_XingjunDazhenRewardUI]: XingjunDazhenRewardUI },
  handlers: [XingjunDazhenMsgHdlr],
  cells: { StageCell, TempleStageCell, BoxCell },
  shops: { [Shop_Demon]: { progress: () => DemonMgr.ins().getDemonPassLayer() } },
  rewards: {
    [RewardType_FirstPass]: boxOf(
      EightyOneCfg.ins,
      () => DungeonMgr.ins().getEightyOnePassLayer(),
      (boxId) => DungeonMgr.ins().isInBoxGotList(boxId),
    ),
    [RewardType_DemonFirstPass]: boxOf(
      DemonCfg.ins,
      () => DemonMgr.ins().getDemonPassLayer(),
      (boxId) => DemonMgr.ins().isInBoxGotList(boxId),
    ),
  },
  fights: {
    [FightType_XiaoLeiYinSi]: { autoChallenge: flagOf(DungeonMgr, 'isTempleAutoChallenge'), followUp: backTo(Tab_XiaoLeiYinSi) },
    [FightType_EightyOne]: { autoChallenge: flagOf(DungeonMgr, 'isEightyAutoChallenge'), followUp: backTo(Tab_EightyOne) },
    [FightType_XingjunDazhen]: { autoChallenge: flagOf(XingjunDazhenMgr, 'isAutoChallenge'), followUp: backTo(Tab_XingjunDazhen) },
    [FightType_Demon]: { followUp: backTo(Tab_Demon) }, // only the player switches its automatic challenge
  },
  dots,
} satisfies Feature;
