/*
 * Reads the ways to grow from their table and answers which of them a page may list and which are
 * recommended at the moment. The plain getters return one column each, while getIds also depends
 * on which functions are open and isInRecDays on the age of the server. Both are worked out at
 * each call, so their answers can change during play.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncMgr } from '../../app/FuncMgr';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'strengthen';

/** Ways to grow. */
export class StrengthenCfg extends TableCfg {
  static ins = single(() => new StrengthenCfg());

  /** The ways of a page that the role can go. */
  getIds(page: number): number[] {
    // An id of 0 or less stands for no condition, and 0 is also the fallback of getFuncId, so such
    // a way is listed from the start.
    const isOpen = (func: number): boolean => func <= 0 || FuncMgr.ins().isFuncOpen(func);
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'page_id') === page && isOpen(this.getFuncId(id)));
  }
  getName = (id: number): string => this.col(TABLE, id, 'name', '');
  getIconUrl = (id: number): string => this.image('stronger', this.col(TABLE, id, 'icon'));
  getStar = (id: number): number => this.col(TABLE, id, 'star', 0);
  getOrder = (id: number): number => this.col(TABLE, id, 'order', 0);
  getDesc = (id: number): string => this.col(TABLE, id, 'desc', '');
  getSkipId = (id: number): number => this.col(TABLE, id, 'skip_id', 0);
  getFuncId = (id: number): number => this.col(TABLE, id, 'func_id', 0);
  getRecDays = (id: number): readonly number[] => this.col(TABLE, id, 'rec_days', []);
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);

  /** The way pays most now, while the server is young. */
  isInRecDays(id: number): boolean {
    const [from, to] = this.getRecDays(id);
    const day = KaifuActivityMgr.ins().getOpenServerDays();
    // Both ends count: with [1, 7] day 7 is in and day 8 is out. An empty list leaves both ends
    // undefined and recommends nothing.
    return from !== undefined && to !== undefined && day >= from && day <= to;
  }
}
