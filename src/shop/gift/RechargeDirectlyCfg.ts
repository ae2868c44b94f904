import { BagCfg } from '../../common/item/BagCfg';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'createrole_everydaybuy';

/** A gift for money on each of a role's first days; its row has the day's number. */
export class RechargeDirectlyCfg extends TableCfg {
  static ins = single(() => new RechargeDirectlyCfg());

  getAllIds = (): number[] => this.ids(TABLE);
  /** `undefined` on a day without one. */
  getId = (day: number): number | undefined => this.getAllIds().find((id) => this.col(TABLE, id, 'days') === day);
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  getRewardEffect = (id: number): readonly number[] => this.col(TABLE, id, 'reward_effect', []);
  /** Yuan. */
  getMoney = (id: number): number => this.col(TABLE, id, 'money', 0);
  getRechargeId = (id: number): number => this.col(TABLE, id, 'recharge_id', 0);
  getGiftWorth = (id: number): number | string => this.col(TABLE, id, 'gift_worth', '');
  /** Which of the recharge buttons sells it, from 1. */
  getRechargeBtnId = (id: number): number => this.col(TABLE, id, 'recharge_btn_id', 0);
  getTitleImgUrl = (id: number): string => this.lettering(TABLE, id, 'title_img');
  getGiftImgUrl = (id: number): string => this.lettering(TABLE, id, 'gift_img');
  getGiftDescImgUrl = (id: number): string => this.lettering(TABLE, id, 'gift_desc_img');
  getItemIconUrl = (itemId: number): string => BagCfg.ins().getItemIconUrl(itemId);
}
