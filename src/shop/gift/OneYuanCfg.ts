import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'one_yuan_gift';
/** The single boxes come before the one that stands for all of them. */
const SINGLE_BOXES = 3;
const ALL_BOXES = 4;
/** The boxes' icons by their price in yuan. */
const boxIcons: Readonly<Record<number, string>> = {
  1: '236yiyuanlibao_yeqian',
  3: '236sanyuanlibao_yeqian',
  5: '236wuyuanlibao_yeqian',
  6: '236liuyuanlibao_yeqian',
};
const bigBoxes = ['236yiyuanlibaobaoxiang', '236sanyuanlibaobaoxiang', '236liuyuanlibaobaoxiang'];

/** Boxes for one yuan and a few more. */
export class OneYuanCfg extends TableCfg {
  static ins = single(() => new OneYuanCfg());

  getAllIds = (): number[] => this.ids(TABLE).slice(0, SINGLE_BOXES);
  /** The box that stands for the three. */
  getEightId = (): number => ALL_BOXES;
  getRechargeId = (id: number): number => this.col(TABLE, id, 'recharge_id', 0);
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  getBtnDesc = (id: number): string => this.col(TABLE, id, 'btn_desc', '');
  getOldPrice = (id: number): number => this.col(TABLE, id, 'old_price', 0);
  private getPrice = (id: number): number => this.col(TABLE, id, 'price', 0);

  getBoxIcon = (id: number): string | undefined => boxIcons[this.getPrice(id)];
  /** The icon of the big box at a place, from 1. */
  getBigBoxIcon = (place: number): string | undefined => bigBoxes[place - 1];
  getPriceImg = (id: number): string => `236meishuzi${this.getPrice(id)}`;
}
