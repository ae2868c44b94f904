import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import type { RewardList } from '../../common/item/records';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { setRewardAuxItem } from '../../common/item/uiAuxCell';
import { REWARD_COLORS } from '../../common/rank/place';
import { getValueStr } from '../../common/uiFormat';
import type { Label, Parts } from '../../platform/ui/controls';

/** Places of a ranking that win the same. */
export interface RankBand {
  from: number;
  to: number;
  /** The places in words: "第4-10名". */
  desc: string;
  rewards: RewardList;
}
interface Holder {
  rank: number;
  name: string;
  fc: number;
}
/** Their rows tell who holds them now; the first has a figure of its own on most panels. */
const SECOND_NUM = 2;
const THIRD_NUM = 3;
export const toldPlace = (from: number, to: number): number | undefined => [SECOND_NUM, THIRD_NUM].find((one) => from <= one && one <= to);

/** What the places of an activity's ranking win. */
export abstract class RankBand_IR<T = unknown> extends PanelRow<T> {
  declare rankNumLabel: Label;
  /** Takes the place of the medal from the fourth place on. */
  declare fourthLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare tipLabel: Label;
  declare rewardCompList: Parts<ItemCell, 5>;
  private rewards: RewardList = [];

  protected abstract getBand(): RankBand;
  /** The condition that a place has besides the rank. */
  protected abstract getTip(band: RankBand): string;
  protected abstract getRanks(): readonly Holder[];
  /** What stands between the word and the holder's value. */
  protected readonly colon: string = '：';
  protected getFcText(fc: number, _place?: number): string {
    return getValueStr(fc);
  }

  protected override onUIComplete(): void {
    this.rewardCompList.forEach((cell, i) => {
      cell.nameLabel.visible = false;
      cell.iconImg.aett(() => RewardItemUtil.showItemDetail(this.rewards, i));
    });
  }
  override dataChanged(): void {
    const band = this.getBand();
    this.rewards = band.rewards;
    this.drawPlace(band);
    this.tipLabel.text = this.getTip(band);
    this.rewardCompList.forEach((cell, i) => {
      show(i < band.rewards.length, cell);
      if (band.rewards[i]) setRewardAuxItem(cell, band.rewards[i]);
    });
  }
  protected drawPlace({ from, to, desc }: RankBand): void {
    const place = toldPlace(from, to);
    this.rankNumLabel.text = from > THIRD_NUM ? '' : desc;
    this.rankNumLabel.textColor = REWARD_COLORS[(place ?? 1) - 1]!;
    this.fourthLabel.text = desc;
    this.fourthLabel.visible = from > THIRD_NUM;
    const holder = this.getRanks().find(({ rank, name }) => rank === place && name); // a vacant place has no name
    this.nameLabel.text = place ? (holder?.name ?? SN.GS('rank_xuweiyidai')) : '';
    this.fcLabel.text = holder ? `${SN.GS('fc')}${this.colon}${this.getFcText(holder.fc, place)}` : '';
  }
}
