import { GodEquipFeedBackCfg } from '../../../growth/god/equip/GodEquipFeedBackCfg';
import { GodEquipMgr } from '../../../growth/god/equip/GodEquipMgr';
import { Activity_KaifuGodEquipFeedBack } from '../../../ids/activities';
import { act } from '../../base/act';
import { TreasureMgr } from '../../base/treasure/TreasureMgr';

/** Draws that the levels of the god equipment have earned and that are not used yet. */
export function feedBackDraws(): number {
  const earned = GodEquipFeedBackCfg.ins().getLotteryTotalCnt(act(Activity_KaifuGodEquipFeedBack).plan(), GodEquipMgr.ins().getGodEquipTotalLv());
  return Math.max(earned - TreasureMgr.ins().getTreaCount(Activity_KaifuGodEquipFeedBack), 0);
}
