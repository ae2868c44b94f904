import { SavePowerMgr } from '../../app/sys/SavePowerMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleCalculator } from '../../battle/BattleCalculator';
import { BattlePlayer } from '../../battle/BattlePlayer';
import { GuajiCfg } from '../../battle/GuajiCfg';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { DotEvent_DungeonChallenge, DotEvent_DungeonCleanout, DotEvent_GuanqiaAward } from '../../ids/dotEvents';
import { FightType_Guanqia, FightType_TSLX } from '../../ids/fightTypes';
import { LocalMsg_Battle_Req_Fail, LocalMsg_GUAJI_refreshAutoFight, LocalMsg_MainUI_PauseRefreshExp } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Panel_BattleGainReward, Panel_TSLXSweepReward } from '../../ids/panels';
import { GainTipsNty2Reward, onNotifyReward } from '../../role/GainReward';
import { DungeonMgr } from './DungeonMgr';

/** Fights beside which idle fights go on by themselves. */
const KEEPS_AUTO_FIGHT = new Set([
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 14, 15, 16, 29, 30, 36, 37, 38, 39, 43, 44, 45, 51, 52, 53, 55, 56, 57, 58, 59, 60, 62, 68,
]);
interface Challenge {
  fightType: number;
  param1: number;
}

/** pending: the dungeons themselves */
export class DungeonMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_DUNGEON_MonsterAward]: request('GetMonsterAwardReq', (p: { sceneId: number }) => p, undefined, {
      before: () => SN.DLM(LocalMsg_MainUI_PauseRefreshExp),
      sent: () => {
        if (!SavePowerMgr.ins().isInSavePowerMode()) SavePowerMgr.ins().statisticsMonsterAwardTick();
      },
      after: onMonsterAward,
    }),
    [Net.NetMsg_DUNGEON_DungeonChallenge]: request('DungeonChallengeReq', (p: Challenge) => p, undefined, {
      before: beforeChallenge,
      refused: () => SN.DLM(LocalMsg_Battle_Req_Fail),
      after: ({ fightType }) => {
        if (KEEPS_AUTO_FIGHT.has(BattleCalculator.calcFightType(fightType))) return;
        GuajiTrigger.ins().setAutoFight(false);
        SN.DLM(LocalMsg_GUAJI_refreshAutoFight);
      },
      dots: [[DotEvent_DungeonChallenge]],
    }),
    [Net.NetMsg_DUNGEON_DungeonCleanout]: request(
      'DungeonCleanoutReq',
      ({ costType, ...sweep }: Challenge & { costType?: number }) => (costType ? { ...sweep, costType } : sweep),
      showSwept,
      [[DotEvent_DungeonCleanout]],
    ),
    [Net.NetMsg_DUNGEON_onDungeonAward]: request(
      'DungeonAwardReq',
      (p: Challenge) => p,
      (_reply, { fightType, param1 }) => {
        if (fightType === FightType_Guanqia) DungeonMgr.ins().removeGuanqiaReward(param1);
      },
      { dotsFirst: (_reply, { fightType }) => (fightType === FightType_Guanqia ? [[DotEvent_GuanqiaAward]] : []) },
    ),
    [Net.NetMsg_DUNGEON_CollectStart]: request('DungeonCollectStartReq', (p: { id: number }) => p),
    [Net.NetMsg_DUNGEON_CollectComplete]: request('DungeonCollectCompleteReq', (p: { id: number }) => p),
    [Net.NetMsg_DUNGEON_SeekHelp]: request('DungeonSeekHelpReq', (p: { channelType: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_DUNGEON_onDungeonInfoNty]: push('DungeonInfoNty', (info) => {
      DungeonMgr.ins().setDungeonInfo(info);
      GuajiTrigger.ins().setGuajiCnt(info.guajiCnt);
    }),
  };
}

/** The won wave counts, and its reward waits for the end of the fight; a stage's scene is negative. */
function onMonsterAward({ winAwardTips }: Messages['GetMonsterAwardRes'], { sceneId }: { sceneId: number }): void {
  if (sceneId > 0 && sceneId !== GuajiCfg.GUILD_MAP_ID) GuajiTrigger.ins().guajiCntPlus();
  if (!winAwardTips) return;
  if (SavePowerMgr.ins().isInSavePowerMode()) onNotifyReward({ reward: GainTipsNty2Reward(winAwardTips) });
  else if (sceneId > 0) BattlePlayer.ins().setMonsterAwardTips(winAwardTips);
}

function showSwept({ fightType, winAwardTips }: Messages['DungeonCleanoutRes']): void {
  const panel = fightType === FightType_TSLX ? Panel_TSLXSweepReward : Panel_BattleGainReward;
  if (winAwardTips) UILayerMgr.ins().loadUILayer(panel, { fightType: 0, gainTipsNty: winAwardTips });
}

/** What the last fights brought is told before the next one starts. */
function beforeChallenge({ fightType }: Challenge): void {
  if (fightType === FightType_Guanqia) GuajiTrigger.ins().clearGuajiCnt();
  BattlePlayer.ins().playMonWinAwardTips();
  BattlePlayer.ins().playGuanqiaAwardTips();
  SN.DLM(LocalMsg_MainUI_PauseRefreshExp);
}
