/*
 * Lights one badge for three independent reasons, tried in turn; the first that holds ends the
 * test.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_arenaUI_subKfbzUI, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_KFBZ } from '../../ids/functions';
import { KfbzMgr } from '../../pvp/crossserver/kfbz/KfbzMgr';
import { KfbzUtil } from '../../pvp/crossserver/kfbz/KfbzUtil';

/** Enrolment, the worship of the overlord, or a match without the role's bet. */
export const Dot_arenaUI_subKfbzUI = rule(
  () => ({
    func: Func_KFBZ,
    events: [DotEvent_PlayerUpgrade, DotEvent_arenaUI_subKfbzUI],
    test: () => {
      const mgr = KfbzMgr.ins();
      if (KfbzUtil.isCanEnroll() && !mgr.hasEnroll()) return true;
      // The info must be there before worship is considered, and worship counts only during
      // enrolment or the sea battle.
      if (mgr.getBzInfo() && mgr.isCanMobai() && (KfbzUtil.isCanEnroll() || KfbzUtil.isInSeaBattleState())) return true;
      // With 2 bets allowed in this state, 1 placed gives true and 2 placed give false.
      return KfbzUtil.getStateCanBetCnt(mgr.getState()) > mgr.getBetBattleCnt();
    },
  }),
  Badge.KFBZChallenge,
);
