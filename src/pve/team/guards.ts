import { BattleUtil } from '../../battle/BattleUtil';
import { EquipUtil } from '../../role/equip/EquipUtil';
import { TeamFubenMgr } from './TeamFubenMgr';

/** What is asked before the client joins a dungeon's team by itself: room for the reward, and no other team. */
export const mayJoinQuietly = (needsRoom = true): boolean =>
  (!needsRoom || EquipUtil.checkEquipmentBagEnougth()) && TeamFubenMgr.ins().checkNotInTeam();
/** What is asked at the player's own tap: also that no fight is running. */
export const mayJoin = (needsRoom = true): boolean => mayJoinQuietly(needsRoom) && BattleUtil.checkCanBattle();
