import { SN } from '../../boot/SN';
import type { RewardList } from '../../common/item/records';
import { Shop_GuildElite } from '../../ids/shops';
import { single } from '../../platform/single';
import { ShopBaseCfg } from '../../shop/base/ShopBaseCfg';
import { Member_Alternate } from './GuildEliteUtil';

const DISPLAY = 'guildelite_reward_display';
const DESC = 'guildelite_desc';
/** The kinds of rewards in the preview: of the guild, for taking part, and in the shop. */
export const Display_Guild = 1;
export const Display_Match = 2;
export const Display_Shop = 3;
type DisplayRow = readonly [type: number, reward: RewardList, desc: string];

/** What the contest of the guilds' elites says and brings; as a shop, what it sells. */
export class GuildEliteCfg extends ShopBaseCfg {
  static ins = single(() => {
    const cfg = new GuildEliteCfg();
    cfg.init(Shop_GuildElite);
    return cfg;
  });
  static readonly MEMBER_MAX_NUM = 3;
  static readonly ALTERNATE_MEMBER_MAX_NUM = 2;
  static placesOf(memberType: number): number {
    return memberType === Member_Alternate ? GuildEliteCfg.ALTERNATE_MEMBER_MAX_NUM : GuildEliteCfg.MEMBER_MAX_NUM;
  }

  /** Markup: row 1 between the contests, row 2 during one. */
  getStateStr = (row: number): string => this.col(DESC, row, 'state', '');
  getDescStr = (row: number): string => this.col(DESC, row, 'desc', '');
  getCheerReward = (): RewardList => this.col<RewardList>('guildelite_reward_cheer', 1, 'reward_display', []);

  getCondCnt(id: number): number {
    return this.of(id, 'cond_cnt', 0);
  }
  override getCondCount(id: number): number {
    return this.getCondCnt(id);
  }

  getGuildDisplayRewardIds(type: number): number[] {
    return this.ids(DISPLAY).filter((id) => this.display(id)?.[0] === type);
  }
  getGuildDisplayReward(id: number): RewardList {
    return this.display(id)?.[1] ?? [];
  }
  getGuildDisplayDesc(id: number): string {
    return this.display(id)?.[2] ?? '';
  }
  /** A row of the preview, whose columns have no names. */
  private display(id: number): DisplayRow | undefined {
    return SN.CNF(DISPLAY)?.[id];
  }
}
