/*
 * Binds four config tables to the xingjun activities they belong to. The reading methods come from
 * the table classes of the family; each subclass adds its own static ins, so that lines, pages and
 * XingjunRankMgr all reach a table in the same way.
 */
import * as Activity from '../../../../ids/activities';
import { single } from '../../../../platform/single';
import { LimitTable, PlaceTable, RechargeTable, UpTable } from '../FamilyTable';

export class XingjunLimitCfg extends LimitTable {
  static ins = single(() => new XingjunLimitCfg('xingjun_xianshi_mubiao', [Activity.Activity_KaifuXingjunLimit], { anyPlan: true, pairs: 'days' }));
}
export class XingjunUpCfg extends UpTable {
  static ins = single(() => new XingjunUpCfg('xingjun_paihang_upgrade', [Activity.Activity_KaifuXingjunUp]));
}
export class XingjunRechargeCfg extends RechargeTable {
  static ins = single(() => new XingjunRechargeCfg('xingjun_recharge', [Activity.Activity_KaifuXingjunRecharge]));
}
export class XingjunRankCfg extends PlaceTable {
  static ins = single(() => new XingjunRankCfg('xingjun_rank', [Activity.Activity_KaifuXingjunRank]));
}
