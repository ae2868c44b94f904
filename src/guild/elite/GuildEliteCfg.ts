import { SN } from '../../boot/SN';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const DISPLAY = 'guildelite_reward_display';
/** What the preview shows: of the guild, for taking part, and in the shop. */
export const [Display_Guild, Display_Match, Display_Shop] = [1, 2, 3];
type DisplayRow = readonly [type: number, reward: RewardList, desc: string];

/** pending: all but the preview of the rewards */
export class GuildEliteCfg extends TableCfg {
  static ins = single(() => new GuildEliteCfg());

  getGuildDisplayRewardIds(type: number): number[] {
    return this.ids(DISPLAY).filter((id) => this.display(id)?.[0] === type);
  }
  getGuildDisplayReward(id: number): RewardList {
    return this.display(id)?.[1] ?? [];
  }
  getGuildDisplayDesc(id: number): string {
    return this.display(id)?.[2] ?? '';
  }
  /** Its rows have no column names. */
  private display(id: number): DisplayRow | undefined {
    return SN.CNF(DISPLAY)?.[id];
  }
}
