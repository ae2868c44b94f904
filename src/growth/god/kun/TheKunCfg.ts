import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The kun. pending: all but its lists and figures */
export class TheKunCfg extends TableCfg {
  static ins = single(() => new TheKunCfg());
  /** The follower's place beside a figure in panels. */
  static readonly HUAKUN_OFFSET_X_UI = 120;
  static readonly HUAKUN_OFFSET_Y_UI = 200;
  /** The same beside a figure on the map, by the way that it faces. */
  static readonly HUAKUN_OFFSET_EastNorth_X = -80;
  static readonly HUAKUN_OFFSET_EastNorth_Y = -110;
  static readonly HUAKUN_OFFSET_EastSouth_X = -80;
  static readonly HUAKUN_OFFSET_EastSouth_Y = -150;
  static readonly HUAKUN_OFFSET_WestNorth_X = 80;
  static readonly HUAKUN_OFFSET_WestNorth_Y = -110;
  static readonly HUAKUN_OFFSET_WestSouth_X = 80;
  static readonly HUAKUN_OFFSET_WestSouth_Y = -150;
  /** The same beside a fighter of the own side, and of the other one. */
  static readonly HUAKUN_OFFSET_BOG_A_X = 80;
  static readonly HUAKUN_OFFSET_BOG_A_Y = -110;
  static readonly HUAKUN_OFFSET_BOG_B_X = -80;
  static readonly HUAKUN_OFFSET_BOG_B_Y = -150;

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
