import type { Feature } from '../app/Feature';
import { type Wall, watchedFight } from '../battle/fightRules';
import { sameId } from '../engine/ids';
import { FightType_BattleChat, FightType_BLCX, FightType_CQZD, FightType_TXDYWatch } from '../ids/fightTypes';
import { KuafuFightMsgHdlr } from './arena/hegemony/KuafuFightMsgHdlr';
import { StrongestTeamMsgHdlr } from './arena/strongestteam/StrongestTeamMsgHdlr';
import { BLCXMgr } from './crossserver/blcx/BLCXMgr';
import { BLCXMsgHdlr } from './crossserver/blcx/BLCXMsgHdlr';
import { BLCXUtil } from './crossserver/blcx/BLCXUtil';
import { CQZDCfg } from './crossserver/cqzd/CQZDCfg';
import { CQZDMgr } from './crossserver/cqzd/CQZDMgr';
import { HJXBMsgHdlr } from './crossserver/hjxb/HJXBMsgHdlr';
import { KfbzMgr } from './crossserver/kfbz/KfbzMgr';
import { TTBZMsgHdlr } from './crossserver/ttbz/TTBZMsgHdlr';
import { TXDYMgr } from './crossserver/txdy/TXDYMgr';
import { TXDYMsgHdlr } from './crossserver/txdy/TXDYMsgHdlr';
import { XLSLMsgHdlr } from './crossserver/xlsl/XLSLMsgHdlr';

/** Of the map that the siege has reached. */
function siegedWall(): Wall {
  const layer = BLCXMgr.ins().getCurLayer();
  const structure = layer === 1 ? 1 : 2;
  return { picture: BLCXUtil.getTownCompNameImgStr(layer), hp: BLCXUtil.getHp(structure), maxHp: BLCXUtil.getMaxHp(structure) };
}

export const pvp = {
  handlers: [BLCXMsgHdlr, HJXBMsgHdlr, KuafuFightMsgHdlr, StrongestTeamMsgHdlr, TTBZMsgHdlr, TXDYMsgHdlr, XLSLMsgHdlr],
  // pending: `opponent` of the arena, `isRunning` of the king fight and TTBZ, `danOf`
  fights: {
    [FightType_TXDYWatch]: { barrage: watchedFight(FightType_TXDYWatch, TXDYMgr.ins) },
    [FightType_BattleChat]: {
      barrage: watchedFight(FightType_BattleChat, KfbzMgr.ins),
      isReplay: () => !KfbzMgr.ins().getShowResult(FightType_BattleChat),
    },
    [FightType_BLCX]: { wall: siegedWall },
    [FightType_CQZD]: { titleOf: (roleId) => (sameId(roleId, CQZDMgr.ins().getTop1RoleId()) ? CQZDCfg.ins().getCQZDTitleId() : 0) },
  },
} satisfies Feature;
