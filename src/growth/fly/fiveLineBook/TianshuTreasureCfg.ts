/*
 * Gives the shared treasure hunt code the four configuration names of this hunt, and offers the
 * settings as a single instance.
 */
import { XunBaoBaseCfg } from '../../../activity/base/draw/XunBaoBaseCfg';
import { single } from '../../../platform/single';

/** The treasure hunt for five-line books (tianshu). */
export class TianshuTreasureCfg extends XunBaoBaseCfg {
  static ins = single(() => new TianshuTreasureCfg());

  protected override initCfgList(): void {
    this.cfg_name_list = ['tianshu_xunbao', 'tianshu_xunbao_consume', 'tianshuling_itemId', 'tianshu_xunbao_score_id'];
  }
}
