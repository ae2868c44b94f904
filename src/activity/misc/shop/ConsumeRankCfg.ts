/*
 * Reads the table of points per recharge. The rows are narrowed to the plan that ConsumeRankMgr
 * reports, so the list changes with the running activity.
 */
import { SN } from '../../../boot/SN';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { RechargeCfg } from '../../../shop/recharge/RechargeCfg';
import { ConsumeRankMgr } from './ConsumeRankMgr';

const POINTS = 'haolijifen';

/** The points that a recharge brings. */
export class ConsumeRankCfg extends TableCfg {
  static ins = single(() => new ConsumeRankCfg());

  getScoreCnfIds(): number[] {
    const plan = ConsumeRankMgr.ins().getPlanId();
    return this.ids(POINTS).filter((id) => this.col(POINTS, id, 'plan') === plan);
  }
  /**
   * The row holds only the id of a recharge; its price comes from RechargeCfg and fills the first
   * PARAM1 of the text.
   */
  getTitle(id: number): string {
    const price = RechargeCfg.ins().getPrice(this.col(POINTS, id, 'recharge_id', 0));
    return SN.GS('consumerank_score_title').replace('PARAM1', String(price));
  }
  getScore = (id: number): number => this.col(POINTS, id, 'points', 0);
  getShopCnfs = (): number[] => this.ids('haolijifen_shangcheng');
}
