import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { AuxType_mount } from '../../ids/auxTypes';
import { single } from '../../platform/single';

const INVITE_NUM = 'h5_attend_gift_number_reward';
const INVITE_LV = 'h5_attend_gift_lv_reward';
const WEIDUAN = 'h5_weiduan_reward';
const FIRST_SHARE = 'h5_first_share_reward';

/** The gifts for what players do outside the game. Those that come once stand in the first rows of their tables. */
export class MarketingActivityCfg extends TableCfg {
  static ins = single(() => new MarketingActivityCfg());

  getAttendReward = (id: number): RewardList => this.reward('h5_attend_gift_reward', id);
  getShareReward = (id: number): RewardList => this.reward('h5_daily_share_reward', id);
  getCollectionReward = (id: number): RewardList => this.reward('h5_click_collection_reward', id);
  getActivationReward = (id: number): RewardList => this.reward('h5_activation_code_reward', id);
  getBangPhoneReward = (id: number): RewardList => this.reward('h5_bang_phone_reward', id);
  private reward(table: string, id: number): RewardList {
    return this.col(table, id, 'reward', []);
  }

  /** Rewards for the number of invited friends; the next ones are for the level that they reach. */
  getInviteNumRewardIds = (): number[] => this.ids(INVITE_NUM);
  getInviteNumRequire = (id: number): number | undefined => this.col(INVITE_NUM, id, 'people_cnt');
  getInviteNumReward = (id: number): RewardList => this.reward(INVITE_NUM, id);
  getInviteLvRewardIds = (): number[] => this.ids(INVITE_LV);
  getInviteLvRequire = (id: number): number | undefined => this.col(INVITE_LV, id, 'people_lv');
  getInviteLvReward = (id: number): RewardList => this.reward(INVITE_LV, id);

  getWeiduanReward = (id: number): RewardList => this.reward(WEIDUAN, id);
  /** Marks of an item on the panel: it sparkles, it suits the level, it is precious. */
  weiduanRewardHasEffect = (id: number, itemId: number): boolean => this.names(id, 'reward_effect', itemId);
  weiduanRewardHasLevelTip = (id: number, itemId: number): boolean => this.names(id, 'level_tip', itemId);
  weiduanRewardHasPreciousTip = (id: number, itemId: number): boolean => this.names(id, 'precious_tip', itemId);
  private names(id: number, column: string, itemId: number): boolean {
    return this.col<readonly number[]>(WEIDUAN, id, column, []).includes(itemId);
  }
  /** Looks that the micro client's gift is shown with. */
  getWeiduanTitle = (id: number): number => this.col(WEIDUAN, id, 'title', 0);
  getWeiduanMount = (id: number): number => this.col(WEIDUAN, id, 'mount', 0);
  getWeiduanWing = (id: number): number => this.col(WEIDUAN, id, 'wing', 0);
  getWeiduanShenbing = (id: number): number => this.col(WEIDUAN, id, 'shenbing', 0);
  getWeiduanFashion = (id: number): number => this.col(WEIDUAN, id, 'fashion', 0);

  getFirstShareReward = (id: number): RewardList => this.reward(FIRST_SHARE, id);
  getFirstShareModel = (id: number): string => this.col(FIRST_SHARE, id, 'model', '');
  getFirstShareYOffset = (id: number): number => this.col(FIRST_SHARE, id, 'y_offset', 0);
  /** The growth line of the model, 0 for any but a mount. */
  getFirstShareModelFirstType = (id: number): number => (this.getFirstShareModel(id).includes('mount') ? AuxType_mount : 0);
}
