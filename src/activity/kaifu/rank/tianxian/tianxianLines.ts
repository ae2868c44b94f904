/*
 * Ties the three goal lines to their tables and to the one TianxianRankMgr. The ins functions are
 * passed uncalled, so this module itself creates no singleton while it loads.
 */
import * as Activity from '../../../../ids/activities';
import { limitLine, rechargeLine, upLine } from '../familyLines';
import { TianxianRankMgr } from './TianxianRankMgr';
import { TianxianLimitCfg, TianxianRechargeCfg, TianxianUpCfg } from './tianxianTables';

export const tianxianLimit = limitLine(Activity.Activity_KaifuTianxianLimit, TianxianLimitCfg.ins, TianxianRankMgr.ins);
export const tianxianUp = upLine(Activity.Activity_KaifuTianxianUp, TianxianUpCfg.ins, TianxianRankMgr.ins);
export const tianxianRecharge = rechargeLine(Activity.Activity_KaifuTianxianRecharge, TianxianRechargeCfg.ins, TianxianRankMgr.ins);
