/*
 * Names the config tables of this family and the activity that each belongs to. How rows are
 * picked and read is inherited from the four kinds of tables; the subclasses add a few cells and
 * options. Each table is reached through ins, which builds it on the first call and hands out that
 * one instance afterwards.
 */
import * as Activity from '../../../../ids/activities';
import { single } from '../../../../platform/single';
import { LimitTable, PlaceTable, RechargeTable, UpTable } from '../FamilyTable';

export class ChangeProLimitCfg extends LimitTable {
  static ins = single(
    () => new ChangeProLimitCfg('zhuanzhi_xianshi_mubiao', [Activity.Activity_KaifuChangeProLimit], { anyPlan: true, pairs: 'days' }),
  );

  /**
   * These three keep an empty cell apart from a 0: it comes back as undefined.
   */
  getCondition1 = (id: number): number | undefined => this.cell(id, 'condition');
  getCondition2 = (id: number): number | undefined => this.cell(id, 'condition2');
  getCondition3 = (id: number): number | undefined => this.cell(id, 'condition3');
  /**
   * Reads the cell of getCondition3, but an empty one counts as 0, so the result can be calculated
   * with directly.
   */
  getExtraParam3 = (id: number): number => this.cell(id, 'condition3') ?? 0;
}
export class JindiHuntCfg extends LimitTable {
  static ins = single(() => new JindiHuntCfg('zhuanzhi_jindi_lieren', [Activity.Activity_KaifuJindiHunt]));
}
export class ChangeProUpCfg extends UpTable {
  static ins = single(() => new ChangeProUpCfg('zhuanzhi_upgrade', [Activity.Activity_KaifuChangeProUp]));
}
export class ChangeProRechargeCfg extends RechargeTable {
  static ins = single(() => new ChangeProRechargeCfg('zhuanzhi_recharge', [Activity.Activity_KaifuChangeProRecharge]));
}
export class ChangeProRankCfg extends PlaceTable {
  static ins = single(() => new ChangeProRankCfg('zhuanzhi_rank', [Activity.Activity_KaifuChangeProRank], { always: true }));
}
/**
 * Lacks the always option that the other two race tables have.
 */
export class XunbaoHuntCfg extends PlaceTable {
  static ins = single(() => new XunbaoHuntCfg('zhuanzhi_xunbao_rank', [Activity.Activity_KaifuXunbaoHunt]));
}
export class FaxiangRankCfg extends PlaceTable {
  static ins = single(() => new FaxiangRankCfg('zhuanzhi_faxiang_rank', [Activity.Activity_KaifuFaxiangRank], { always: true }));
}
