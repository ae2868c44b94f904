/*
 * Joins the three goal tables of the ascension with FlyRankMgr, which serves them all. No extra
 * rules are passed for the targets, so their needs come straight from the table.
 */
import * as Activity from '../../../../ids/activities';
import { limitLine, rechargeLine, upLine } from '../familyLines';
import { FlyRankMgr } from './FlyRankMgr';
import { FlyLimitCfg, FlyRechargeCfg, FlyUpCfg } from './flyTables';

export const flyLimit = limitLine(Activity.Activity_KaifuFlyLimit, FlyLimitCfg.ins, FlyRankMgr.ins);
export const flyUp = upLine(Activity.Activity_KaifuFlyUp, FlyUpCfg.ins, FlyRankMgr.ins);
export const flyRecharge = rechargeLine(Activity.Activity_KaifuFlyRecharge, FlyRechargeCfg.ins, FlyRankMgr.ins);
