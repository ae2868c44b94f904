/*
 * Connects the dungeon messages of a single role to the managers that keep their state. What a
 * request does before sending, on refusal and after the reply is set beside it in the table, while
 * pushes hand their content to a manager and name the dot events to raise. Around a fight,
 * beforeChallenge plays the rewards that earlier ones left in BattlePlayer, and onMonsterAward
 * counts wins in GuajiTrigger and stores new rewards. Both work with a pause of the experience
 * display that a later refresh has to end.
 */
import { listPrizes } from '../../activity/base/draw/listPrizes';
import { SavePowerMgr } from '../../app/sys/SavePowerMgr';
import { BattleCalculator } from '../../battle/BattleCalculator';
import { BattlePlayer } from '../../battle/BattlePlayer';
import { GuajiCfg } from '../../battle/GuajiCfg';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { type DotEventArgs, MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import * as Dot from '../../ids/dotEvents';
import { FightType_Demon, FightType_EightyOne, FightType_Guanqia, FightType_TSLX, FightType_Yaowangta } from '../../ids/fightTypes';
import {
  LocalMsg_Battle_Req_Fail,
  LocalMsg_GUAJI_refreshAutoFight,
  LocalMsg_MainUI_PauseRefreshExp,
  LocalMsg_MainUI_RefreshExp,
} from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Panel_BattleGainReward, Panel_TSLXSweepReward } from '../../ids/panels';
import * as Shop from '../../ids/shops';
import { GainTipsNty2Reward, onNotifyReward } from '../../role/GainReward';
import { TreasureLeaderMgr } from '../boss/TreasureLeaderMgr';
import { WildBossMgr } from '../boss/WildBossMgr';
import { YaoshendianMgr } from '../team/tower/YaoshendianMgr';
import { YaowangtaMgr } from '../team/tower/YaowangtaMgr';
import { FlyTrailMgr } from '../team/trial/FlyTrailMgr';
import { LiudaolunhuiMgr } from '../team/trial/LiudaolunhuiMgr';
import { DemonMgr } from '../tower/DemonMgr';
import { DungeonMgr } from './DungeonMgr';

/** Fights beside which idle fights go on by themselves. */
const KEEPS_AUTO_FIGHT = new Set([
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 14, 15, 16, 29, 30, 36, 37, 38, 39, 43, 44, 45, 51, 52, 53, 55, 56, 57, 58, 59, 60, 62, 68,
]);
/**
 * fightType picks the dungeon and param1 the thing inside it; in a claim param1 is a stage for
 * FightType_Guanqia but a box for FightType_EightyOne and FightType_Demon.
 */
interface Challenge {
  fightType: number;
  param1: number;
}
/** What a claim changes here, by fight type; claims of other features change nothing. */
const claimed: Readonly<Record<number, { take(id: number): void; dot: DotEventArgs }>> = {
  [FightType_Guanqia]: { take: (stageId) => DungeonMgr.ins().removeGuanqiaReward(stageId), dot: [Dot.DotEvent_GuanqiaAward] },
  [FightType_EightyOne]: { take: (boxId) => DungeonMgr.ins().setEightyOneAwardGotList(boxId), dot: [Dot.DotEvent_EightyOneAward] },
  [FightType_Demon]: { take: (boxId) => DemonMgr.ins().setDemonAwardGotList(boxId), dot: [Dot.DotEvent_DemonAward] },
};

/** The fights that one role has alone, their sweeps and rewards, and how far it is in the dungeons, those for teams too. */
export class DungeonMsgHdlr extends MsgHdlr {
  /**
   * A sweep sends costType only when it is set and not 0; otherwise the field is left out. A claim
   * takes its effect and its dot from the request, not from the reply, through the table claimed;
   * for a fight type that is not listed there, take is skipped and the list of dots is empty.
   */
  static override requests = {
    [Net.NetMsg_DUNGEON_MonsterAward]: request('GetMonsterAwardReq', (p: { sceneId: number }) => p, undefined, {
      // Holds the experience display until LocalMsg_MainUI_RefreshExp: a refusal sends that at
      // once, a reply leaves it to onMonsterAward.
      before: () => SN.DLM(LocalMsg_MainUI_PauseRefreshExp),
      sent: () => {
        if (!SavePowerMgr.ins().isInSavePowerMode()) SavePowerMgr.ins().statisticsMonsterAwardTick();
      },
      refused: () => SN.DLM(LocalMsg_MainUI_RefreshExp),
      after: onMonsterAward,
    }),
    [Net.NetMsg_DUNGEON_DungeonChallenge]: request('DungeonChallengeReq', (p: Challenge) => p, undefined, {
      before: beforeChallenge,
      refused: () => SN.DLM(LocalMsg_Battle_Req_Fail),
      after: ({ fightType }) => {
        // The set holds results of calcFightType, so a raw fight type must be converted before the
        // look-up. A kind of fight that is missing from the set turns auto-fight off.
        if (KEEPS_AUTO_FIGHT.has(BattleCalculator.calcFightType(fightType))) return;
        // The state changes before the message goes out, so whoever redraws on it finds auto-fight
        // already off.
        GuajiTrigger.ins().setAutoFight(false);
        SN.DLM(LocalMsg_GUAJI_refreshAutoFight);
      },
      dots: [[Dot.DotEvent_DungeonChallenge]],
    }),
    [Net.NetMsg_DUNGEON_DungeonCleanout]: request(
      'DungeonCleanoutReq',
      ({ costType, ...sweep }: Challenge & { costType?: number }) => (costType ? { ...sweep, costType } : sweep),
      showSwept,
      [[Dot.DotEvent_DungeonCleanout]],
    ),
    [Net.NetMsg_DUNGEON_onDungeonAward]: request(
      'DungeonAwardReq',
      (p: Challenge) => p,
      (_reply, { fightType, param1 }) => claimed[fightType]?.take(param1),
      { dotsFirst: (_reply, { fightType }) => (claimed[fightType] ? [claimed[fightType].dot] : []) },
    ),
    [Net.NetMsg_DUNGEON_SeekHelp]: request('DungeonSeekHelpReq', (p: { channelType: number }) => p),
    [Net.NetMsg_DUNGEON_Assist]: request('DungeonAssistReq', (p: { roleId: number }) => p),
    [Net.NetMsg_DUNGEON_LiuDaoLunHuiRecord]: request('LiuDaoLunHuiRecordReq', (p: { guanqiaId: number }) => p),
    [Net.NetMsg_DUNGEON_LiuDaoLunHuiOpenChest]: request('LiuDaoLunHuiOpenChestReq', (p: { guanqiaId: number }) => p),
    [Net.NetMsg_DUNGEON_CollectStart]: request('DungeonCollectStartReq', (p: { id: number }) => p),
    [Net.NetMsg_DUNGEON_CollectComplete]: request('DungeonCollectCompleteReq', (p: { id: number }) => p),
    [Net.NetMsg_DUNGEON_OpenTreasure]: request('DungeonOpenTreasureReq', (p: { treasureId: number; quick?: boolean }) => p),
    [Net.NetMsg_DUNGEON_DemonDungeonAward]: request(
      'DemonDungeonAwardReq',
      () => ({}),
      ({ treasureChest }) => DemonMgr.ins().initDemonAwardGotList(treasureChest),
      [[Dot.DotEvent_DemonAward]],
    ),
  };
  /**
   * DotEvent_ShopCondChange carries a shop as its argument, so a push that matters to several
   * shops has to raise it once for each; the temple's layer does so for two.
   */
  static override pushes = {
    [Net.NetMsg_DUNGEON_onDungeonInfoNty]: push(
      'DungeonInfoNty',
      (info) => {
        // DungeonMgr keeps this object itself, not a copy, and removeGuanqiaReward later replaces
        // its rewardGuanqias, so the message must not be reused elsewhere.
        DungeonMgr.ins().setDungeonInfo(info);
        // The idle count is kept in GuajiTrigger, where onMonsterAward adds to it and
        // beforeChallenge clears it; the pushed number is set there too.
        GuajiTrigger.ins().setGuajiCnt(info.guajiCnt);
      },
      [[Dot.DotEvent_GuanqiaAward]],
    ),
    [Net.NetMsg_DUNGEON_onPersonalBossInfoNty]: push('PersonalBossInfoNty', (info) => DungeonMgr.ins().setPersonalBossInfo(info), [
      [Dot.DotEvent_bossUI_subDailyBossUI_challenge],
      [Dot.DotEvent_ShopCondChange, Shop.Shop_DailyBoss],
    ]),
    [Net.NetMsg_DUNGEON_onMaterialDungeonInfoNty]: push('MaterialDungeonInfoNty', (info) => DungeonMgr.ins().setMaterialDungeonInfo(info), [
      [Dot.DotEvent_FubenPassChange],
      [Dot.DotEvent_ShopCondChange, Shop.Shop_Material],
    ]),
    [Net.NetMsg_DUNGEON_onTempleDungeonInfoNty]: push('TempleDungeonInfoNty', ({ curLayer }) => DungeonMgr.ins().setTempleCurLayer(curLayer), [
      [Dot.DotEvent_ShopCondChange, Shop.Shop_GoldEquip],
      [Dot.DotEvent_ShopCondChange, Shop.Shop_XiaoLeiYinSi],
      [Dot.DotEvent_kaifuActivityUI_subChallengeGuanqiaUI_draw],
    ]),
    [Net.NetMsg_DUNGEON_onEightyOneInfoNty]: push('EightyOneInfoNty', (info) => DungeonMgr.ins().setEightyOneInfo(info), [
      [Dot.DotEvent_EightyOneAward],
      [Dot.DotEvent_kaifuActivityUI_subChallengeGuanqiaUI_draw],
    ]),
    [Net.NetMsg_DUNGEON_onActivityDungeonNty]: push('ActivityDungeonNty', ({ curLayer }) => DungeonMgr.ins().setChallengeActivityCurLayer(curLayer)),
    [Net.NetMsg_DUNGEON_onHappyDungeonNty]: push('HappyDungeonNty', ({ curLayer }) => DungeonMgr.ins().setHappyChallengeCurLayer(curLayer), [
      [Dot.DotEvent_mainTownUI_happyChallengeBtn],
    ]),
    [Net.NetMsg_DUNGEON_LiuDaoLunHuiNty]: push('LiuDaoLunHuiNty', (info) => LiudaolunhuiMgr.ins().initLiuDaoLunHuiInfo(info), [
      [Dot.DotEvent_bossUI_subLDLHUI_challenge],
      [Dot.DotEvent_ShopCondChange, Shop.Shop_Liudaolunhui],
    ]),
    [Net.NetMsg_DUNGEON_onDemonDungeonInfoNty]: push('DemonDungeonInfoNty', (info) => DemonMgr.ins().initDemonInfo(info), [
      [Dot.DotEvent_DemonAward],
      [Dot.DotEvent_ShopCondChange, Shop.Shop_Demon],
    ]),
    [Net.NetMsg_DUNGEON_onTreasureLeaderInfoNty]: push('TreasureLeaderInfoNty', (info) => TreasureLeaderMgr.ins().init(info), [
      [Dot.DotEvent_bossUI_subTreasureLeaderUI_challenge],
      [Dot.DotEvent_bossUI_subTreasureLeaderUI_challenge_61],
    ]),
    [Net.NetMsg_DUNGEON_onYaowangtaNty]: push('YaowangtaNty', (info) => YaowangtaMgr.ins().initYaowangtaInfo(info), [
      [Dot.DotEvent_subTeamFubenUI_challenge, FightType_Yaowangta],
      [Dot.DotEvent_ShopCondChange, Shop.Shop_Yaowangta],
    ]),
    [Net.NetMsg_DUNGEON_onFeishengshilianInfoNty]: push('FeishengshilianInfoNty', (info) => FlyTrailMgr.ins().initFlyTrailInfo(info)),
    [Net.NetMsg_DUNGEON_onFeishengshilianActInfoNty]: push('FeishengshilianActInfoNty', ({ activityInfos }) =>
      FlyTrailMgr.ins().initActivityInfos(activityInfos),
    ),
    [Net.NetMsg_DUNGEON_onYaoshenShrinesNty]: push('YaoshenShrinesNty', (info) => YaoshendianMgr.ins().initYaoshendianInfo(info), [
      [Dot.DotEvent_ShopCondChange, Shop.Shop_Yaoshendian],
    ]),
    [Net.NetMsg_DUNGEON_onYaoshenShrinesReportNty]: push('YaoshenShrinesReportNty', ({ reports }) => YaoshendianMgr.ins().setReportInfos(reports)),
  };
  /**
   * This push is listed by its message name alone, with no key from netMessages.
   */
  static override namedPushes = [push('WildBossOwnerChangeNty', (owner) => WildBossMgr.ins().setOwner(owner))];
}

/** The won wave counts, and its reward waits for the end of the fight; a stage's scene is negative. */
function onMonsterAward({ winAwardTips }: Messages['GetMonsterAwardRes'], { sceneId }: { sceneId: number }): void {
  // Only a positive scene other than the guild map counts: -3 would be a stage and is left out, as
  // is 0.
  if (sceneId > 0 && sceneId !== GuajiCfg.GUILD_MAP_ID) GuajiTrigger.ins().guajiCntPlus();
  if (!BattlePlayer.ins().isInBattle()) SN.DLM(LocalMsg_MainUI_RefreshExp); // else the end of the fight does it
  // A reply without tips ends here, after the count and the refresh above have had their turn.
  if (!winAwardTips) return;
  // In save-power mode the reward is reported at once, whatever the scene. Otherwise it is handed
  // to BattlePlayer, and only for a positive scene, so a stage's tips are not stored from here.
  if (SavePowerMgr.ins().isInSavePowerMode()) onNotifyReward({ reward: GainTipsNty2Reward(winAwardTips) });
  else if (sceneId > 0) BattlePlayer.ins().setMonsterAwardTips(winAwardTips);
}

/**
 * A sweep without tips opens no panel. The panel is told fight type 0, not the one that was swept,
 * so it can't tell dungeons apart by that field.
 */
function showSwept({ fightType, winAwardTips }: Messages['DungeonCleanoutRes']): void {
  const panel = fightType === FightType_TSLX ? Panel_TSLXSweepReward : Panel_BattleGainReward;
  if (winAwardTips) listPrizes(panel, { fightType: 0, gainTipsNty: winAwardTips });
}

/** Tells what the last fights brought before the next one starts. */
function beforeChallenge({ fightType }: Challenge): void {
  // Only a main-line stage starts the idle count anew; other challenges leave it standing.
  if (fightType === FightType_Guanqia) GuajiTrigger.ins().clearGuajiCnt();
  // Played now because the coming fight may store tips of its own in BattlePlayer.
  BattlePlayer.ins().playMonWinAwardTips();
  BattlePlayer.ins().playGuanqiaAwardTips();
  // The pause follows the tips, so playing the earlier rewards is started before the experience
  // display is held.
  SN.DLM(LocalMsg_MainUI_PauseRefreshExp);
}
