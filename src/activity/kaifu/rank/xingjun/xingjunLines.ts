/*
 * Builds the limit, growth and recharge lines that the pages show, each joining an activity id to
 * its table and to the one XingjunRankMgr.
 */
import * as Activity from '../../../../ids/activities';
import { limitLine, rechargeLine, upLine } from '../familyLines';
import { Task_AllTaken, Task_Reached, XingjunRankMgr } from './XingjunRankMgr';
import { XingjunLimitCfg, XingjunRechargeCfg, XingjunUpCfg } from './xingjunTables';

/**
 * Task_AllTaken stands among the yes-or-no kinds because getLimitParam gives just 0 or 1 for it.
 */
export const xingjunLimit = limitLine(Activity.Activity_KaifuXingjunLimit, XingjunLimitCfg.ins, XingjunRankMgr.ins, {
  yesNo: [...Task_Reached, Task_AllTaken],
  leads: true,
});
export const xingjunUp = upLine(Activity.Activity_KaifuXingjunUp, XingjunUpCfg.ins, XingjunRankMgr.ins);
export const xingjunRecharge = rechargeLine(Activity.Activity_KaifuXingjunRecharge, XingjunRechargeCfg.ins, XingjunRankMgr.ins);
