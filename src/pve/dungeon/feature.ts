/*
 * Gathers what the dungeons contribute to the shared parts of the program: panels, message
 * handlers, shop progress, box rewards and the behaviour of fights. The entries are mostly
 * functions that ask a manager when called, so they give the state of that moment and not the one
 * at loading. After a fight, followUp leads either to the chapter reward or back to the tab the
 * fight came from.
 */
import type { Feature } from '../../app/Feature';
import { RewardType_TreasureDungeon } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/dungeon';
import { openInTurn } from '../../app/popups';
import { FightType_Guanqia, FightType_LongWang, FightType_MaterialFuben } from '../../ids/fightTypes';
import * as Panel from '../../ids/panels';
import * as Shop from '../../ids/shops';
import { flagOf } from '../ChallengeClock';
import { TeamFubenMgr } from '../team/TeamFubenMgr';
import { BaowuCell } from './BaowuCell';
import { DragonDungeonMsgHdlr } from './DragonDungeonMsgHdlr';
import { DungeonMgr } from './DungeonMgr';
import { DungeonMsgHdlr } from './DungeonMsgHdlr';
import { backTo, Tab_LongWang, Tab_Material } from './fubenTabs';
import { FubenUI } from './FubenUI';
import { LongWangCfg } from './LongWangCfg';
import { BOX_STARS, LongWangMgr } from './LongWangMgr';

/** Offers the reward of a chapter after its last stage. */
function offerChapterReward(guanqiaId: number): void {
  // The list holds rewards still to be claimed, so a stage without one, or with one already taken,
  // opens nothing.
  const waits = DungeonMgr.ins().getRewardGuanqiaIds().includes(guanqiaId);
  if (waits) openInTurn(Panel.Panel_GuanqiaRewardUI, { guanqiaId });
}

/**
 * Two shops share this one object, so a change to it reaches both.
 */
const templeLayer = { progress: () => DungeonMgr.ins().getTempleCurLayer() };

export const dungeon = {
  panels: { [Panel.Panel_FubenUI]: FubenUI },
  handlers: [DungeonMsgHdlr, DragonDungeonMsgHdlr],
  shops: {
    [Shop.Shop_GoldEquip]: templeLayer,
    [Shop.Shop_XiaoLeiYinSi]: templeLayer,
    [Shop.Shop_Material]: { progress: () => DungeonMgr.ins().getMaterialFubenTotalCnt() },
    [Shop.Shop_DailyBoss]: { progress: () => DungeonMgr.ins().getPersonalBossCount() },
  },
  cells: { BaowuCell },
  rewards: {
    // rewardId is the map and rewardIndex the box, counted from 1. At 6 stars a box, index 2 asks
    // for 12, and the claim is looked up under that same 12.
    [RewardType_TreasureDungeon]: ({ rewardId, rewardIndex = 1 }) => ({
      rewardDate: LongWangCfg.ins().getStarReward(rewardId, rewardIndex) ?? [],
      passCount: BOX_STARS * rewardIndex,
      curCount: LongWangMgr.ins().getBaotuStarCount(rewardId),
      isGet: LongWangMgr.ins().isInBaoxiangList(rewardId, BOX_STARS * rewardIndex),
    }),
  },
  fights: {
    [FightType_Guanqia]: {
      // Undefined stands for no further stage once all are passed.
      nextStage: () => (DungeonMgr.ins().isAllGuanQiaPass() ? undefined : DungeonMgr.ins().getCurGuanQiaId()),
      helpCounts: () => ({ asked: DungeonMgr.ins().getSeekHelpCnt(), given: DungeonMgr.ins().getAssistCnt() }),
      followUp: offerChapterReward,
      checkNotInTeam: () => TeamFubenMgr.ins().checkNotInTeam(),
    },
    [FightType_MaterialFuben]: { followUp: backTo(Tab_Material) },
    [FightType_LongWang]: {
      autoChallenge: flagOf(LongWangMgr, 'isAutoChallenge'),
      followUp: backTo(Tab_LongWang),
      onEnter: (rounds) => LongWangMgr.ins().setCurRound(rounds),
      // The limit is the one the dragon king's panel stored on opening, so stages won since then
      // are not skipped.
      skipAtOnce: (stage) => stage <= LongWangMgr.ins().getLastGuanqiaId(),
    },
  },
  dots,
} satisfies Feature;
