/*
 * Ties the goal tables of this family to the managers that hold the progress, for the pages to
 * use. Three lines share ChangeProRankMgr; the hunt has its own.
 */
import * as Activity from '../../../../ids/activities';
import { limitLine, rechargeLine, upLine } from '../familyLines';
import { ChangeProRankMgr, yesNoTasks } from './ChangeProRankMgr';
import { ChangeProLimitCfg, ChangeProRechargeCfg, ChangeProUpCfg, JindiHuntCfg } from './changeproTables';
import { JindiHuntMgr } from './JindiHuntMgr';

/**
 * Kinds 7, 8, 10 and 14 need 1 whatever their row says.
 */
export const changeproLimit = limitLine(Activity.Activity_KaifuChangeProLimit, ChangeProLimitCfg.ins, ChangeProRankMgr.ins, {
  yesNo: yesNoTasks,
  leads: true,
});
export const changeproUp = upLine(Activity.Activity_KaifuChangeProUp, ChangeProUpCfg.ins, ChangeProRankMgr.ins);
export const changeproRecharge = rechargeLine(Activity.Activity_KaifuChangeProRecharge, ChangeProRechargeCfg.ins, ChangeProRankMgr.ins);
export const jindiHunt = limitLine(Activity.Activity_KaifuJindiHunt, JindiHuntCfg.ins, JindiHuntMgr.ins);
