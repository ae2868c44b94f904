/*
 * Lights the dots of three boss pages: treasure leaders, world bosses and daily bosses. Each test
 * goes through the bosses of its page with a small helper and stops at the first one that passes.
 * The helpers all compare the boss's unlock level with the role's, which is why a player upgrade
 * is among the events of every rule here.
 */
import { rule } from '../../app/dot/rule';
import { NetTimer } from '../../app/NetTimer';
import { Badge } from '../../ids/badges';
import {
  DotEvent_bossUI_subDailyBossUI_challenge,
  DotEvent_bossUI_subTreasureLeaderUI_challenge,
  DotEvent_bossUI_subTreasureLeaderUI_challenge_61,
  DotEvent_MOLCardReward,
  DotEvent_OnlineGiftTime,
  DotEvent_PlayerUpgrade,
  DotEvent_WorldBossInfo,
} from '../../ids/dotEvents';
import { Func_DailyBoss, Func_Lilian39, Func_TreasureLeader } from '../../ids/functions';
import { DailyBossCfg } from '../../pve/boss/DailyBossCfg';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { TreasureLeaderCfg, TreasureLimit_MoonCard } from '../../pve/boss/TreasureLeaderCfg';
import { TreasureLeader_Opening, TreasureLeader_Ready, TreasureLeaderMgr } from '../../pve/boss/TreasureLeaderMgr';
import { WorldBossCfg } from '../../pve/boss/WorldBossCfg';
import { WorldBossMgr } from '../../pve/boss/WorldBossMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliMoonCardMgr } from '../../shop/card/FuliMoonCardMgr';

/**
 * The unlock level itself is enough: at 40, a role of level 39 is turned away and one of level 40
 * passes, until the boss has been passed.
 */
const waits = (bossId: number): boolean =>
  DailyBossCfg.ins().getUnlockLv(bossId) <= RoleMgr.ins().getLv() && !DungeonMgr.ins().isPersionalBossPass(bossId);

/** A free fight, or a treasure that can be opened. */
function invites(treasureId: number): boolean {
  const cfg = TreasureLeaderCfg.ins();
  const mgr = TreasureLeaderMgr.ins();
  if (cfg.getUnlockLv(treasureId) > RoleMgr.ins().getLv()) return false;
  const state = mgr.getState(treasureId);
  // A treasure being opened is judged by time alone, before cost and card are looked at. The
  // comparison is strict: with an open tick of 1000, a server time of 1000 is still too early and
  // 1001 is due.
  if (state === TreasureLeader_Opening) return NetTimer.ins().getServerTime() > mgr.getOpenTick(treasureId);
  const isAllowed = cfg.getLimitType(treasureId) !== TreasureLimit_MoonCard || FuliMoonCardMgr.ins().hasMoonCard();
  // Any cost other than zero keeps the dot dark, even if the player could pay it. The moon card
  // matters just for bosses whose limit type asks for it.
  return state === TreasureLeader_Ready && !cfg.getChallengeCostVal(treasureId) && isAllowed;
}

export const Dot_bossUI_subTreasureLeaderUI_challenge = rule(
  () => ({
    func: Func_TreasureLeader,
    events: [
      DotEvent_bossUI_subTreasureLeaderUI_challenge,
      DotEvent_bossUI_subTreasureLeaderUI_challenge_61,
      DotEvent_PlayerUpgrade,
      DotEvent_OnlineGiftTime,
      DotEvent_MOLCardReward,
    ],
    test: () => TreasureLeaderCfg.ins().getDisplayBossIds().some(invites),
  }),
  Badge.TreasureLeaderChallenge,
);

/** A world boss lives that the role can fight. */
function isThere(bossId: number): boolean {
  // A countdown of zero means that the boss is alive; any other value hides it.
  return WorldBossCfg.ins().getUnlockLv(bossId) <= RoleMgr.ins().getLv() && !WorldBossMgr.ins().getReviveCountdown(bossId);
}
export const Dot_bossUI_subQuanMinBossUI_challenge = rule(
  () => ({
    func: Func_Lilian39,
    events: [DotEvent_WorldBossInfo, DotEvent_PlayerUpgrade, DotEvent_OnlineGiftTime],
    // The count is checked first, so at zero the living bosses make no difference.
    test: () =>
      WorldBossMgr.ins().getCurChanglle() > 0 &&
      WorldBossMgr.ins()
        .getBossInfo()
        .some(({ bossId }) => isThere(bossId)),
  }),
  Badge.QuanMinBossChallenge,
);

export const Dot_bossUI_subDailyBossUI_challenge = rule(
  () => ({
    func: Func_DailyBoss,
    events: [DotEvent_bossUI_subDailyBossUI_challenge, DotEvent_PlayerUpgrade],
    // The dot stays lit until no displayed boss waits any more, not just until the first is
    // beaten.
    test: () => DailyBossCfg.ins().getDisplayBossIds().some(waits),
  }),
  Badge.DailyBossChallenge,
);
