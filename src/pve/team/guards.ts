import { BattleUtil } from '../../battle/BattleUtil';
import { EquipUtil } from '../../role/equip/EquipUtil';
import { TeamFubenMgr } from './TeamFubenMgr';

/** What joining a dungeon's team by itself asks first: room for the reward, and no other team. */
export const mayJoinQuietly = (needsRoom = true): boolean =>
  (!needsRoom || EquipUtil.checkEquipmentBagEnougth()) && TeamFubenMgr.ins().checkNotInTeam();
/** The same for the player's own tap, which also wants no running fight. */
export const mayJoin = (needsRoom = true): boolean => mayJoinQuietly(needsRoom) && BattleUtil.checkCanBattle();
