/*
 * Defines two badges of the king fight page, one for challenging and one for worship. Both require
 * the open state and share a base list of events.
 */
import { rule } from '../../app/dot/rule';
import { RankUtil } from '../../common/rank/RankUtil';
import { Badge } from '../../ids/badges';
import { DotEvent_KaifuTime, DotEvent_KingFightInfo, DotEvent_KingFightWorship, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_KingFight } from '../../ids/functions';
import { RankType_Fc } from '../../ids/rankTypes';
import { KingFightMgr, State_Open } from '../../pvp/arena/kingFight/KingFightMgr';
import { RankMgr } from '../../social/rank/RankMgr';

/**
 * The worship rule spreads this list and adds its own event, so an addition here reaches both
 * rules.
 */
const events = [DotEvent_KingFightInfo, DotEvent_PlayerUpgrade, DotEvent_KaifuTime];
const isOpen = (): boolean => KingFightMgr.ins().getKingFightState() === State_Open;

export const Dot_arenaUI_subKingFightUI_challenge = rule(
  () => ({
    func: Func_KingFight,
    events,
    // The player needs a place in the RankType_Fc ranking as well as a remaining attempt; with 0
    // attempts the badge stays dark.
    test: () => isOpen() && !RankUtil.isOutOfRank(RankMgr.ins().getSelfRank(RankType_Fc)) && KingFightMgr.ins().getCurrentAvaiableCount() > 0,
  }),
  Badge.KingFightChallenge,
);
export const Dot_arenaUI_subKingFightUI_worshipBtn = rule(
  () => ({
    func: Func_KingFight,
    events: [...events, DotEvent_KingFightWorship],
    // The double negation turns the king's info into a boolean; without a king there is nobody to
    // worship.
    test: () => isOpen() && !!KingFightMgr.ins().getKuafuKingInfo() && !KingFightMgr.ins().getIsWorship(),
  }),
  Badge.KingFightWorship,
);
