import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The kun. pending: all but its lists and figures */
export class TheKunCfg extends TableCfg {
  static ins = single(() => new TheKunCfg());
  /** The follower's place beside a figure in panels. */
  static readonly HUAKUN_OFFSET_X_UI = 120;
  static readonly HUAKUN_OFFSET_Y_UI = 200;

  getKunIds(): number[] {
    return [];
  }
  getSkinIds(_kunId: number): number[] {
    return [];
  }
  /** The follower of a look. */
  getYishouSkinResKeyBySkinId(skinId: number): string {
    const resId = this.col<number>('the_kun_skin', skinId, 'res_id', 0);
    return resId ? `kun_${resId}` : '';
  }
}
