import { rowByThreshold } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const PAGE = 'zhuanshu_libao';
const TIERS = 'zhuanshu_libao_open';
/** The one row of the page. */
const ROW = 1;
/** The titles of the privileges, from the first on. */
const TITLES = ['243zhuanshutongdao', '243youxianquan', '243zhizunlibao', '243wangzhelibao'];

/** What players get who have recharged a lot: somebody to talk to, and privileges. */
export class ExGiftCfg extends TableCfg {
  static ins = single(() => new ExGiftCfg());

  /** A number in a messenger, its digits alone. */
  getQQ(): string {
    return String(this.col(PAGE, ROW, 'qq', '')).replace(/\D/g, '');
  }
  getFaceImg(): string {
    return this.image('kefu', this.col<string>(PAGE, ROW, 'icon'));
  }
  getDesc(privilege: number): string {
    return this.col(PAGE, ROW, `gift${privilege}`, '');
  }
  getTitle(privilege: number): string {
    return TITLES[privilege - 1] ?? '';
  }
  /** The tier that so many yuan have reached, 0 for none. */
  getId(totalRecharge: number): number {
    return rowByThreshold(TIERS, 'recharge_num', totalRecharge)?.id ?? 0;
  }
  /** The privileges of a tier. */
  getShowGift(tier: number): readonly number[] {
    return this.col<number[]>(TIERS, tier, 'show_gift', []);
  }
}
