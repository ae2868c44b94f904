import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import { show } from '../../../common/item/cellParts';
import type { RewardList } from '../../../common/item/records';
import { CommonRewardItem1_IR_PARTICLE } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import {
  ArrayCollection,
  type Button,
  type Group,
  type Image,
  type ItemRenderer,
  type Label,
  type RectShape,
  type Scroller,
} from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';

const STRIP = { irsn: 'reward_rareitem02', gap: 8, ir: CommonRewardItem1_IR_PARTICLE };

/** A pack of the weekend. */
export interface Pack {
  name: string;
  /** How often the pack can still be bought. */
  left: number;
  reward: RewardList;
  isFree: boolean;
  oldPrice: string;
  price: string;
}
export abstract class PackRow_IR<T> extends PanelRow<T> {
  declare tittle: Label;
  declare oldGrp: Group;
  declare oldPriceLabel: Label;
  declare newGrp: Group;
  declare newPriceLabel: Label;
  /** The line through the former price. */
  declare redLine: RectShape;
  declare buyBtn: Button;
  declare drawBtn: Button;
  declare gotImg: Image;
  declare dotImg: Image;
  declare buyCntLabel: Label;
  declare rewardScr: Scroller;
  /** Whether a pack that is sold out still tells how many are left. */
  protected readonly countsSoldOut: boolean = false;

  protected abstract pack(): Pack;
  protected abstract buy(): void;
  protected abstract lineWidth(): number;

  protected override onUIComplete(): void {
    this.rewardScr.scrollPolicyV = 'off';
    for (const button of [this.buyBtn, this.drawBtn]) this.bindTap(button, () => this.buy());
  }
  override dataChanged(): void {
    const { name, left, reward, isFree, oldPrice, price } = this.pack();
    const isSold = left > 0 && !isFree;
    tapMeans(this, name, price); // some cost gold, and the next one money
    this.tittle.text = name;
    this.oldPriceLabel.text = oldPrice;
    this.newPriceLabel.text = price;
    this.redLine.width = this.lineWidth();
    this.buyCntLabel.text = isSold || this.countsSoldOut ? `${SN.GS('common_buy_cnt')}：${left}` : '';
    show(isSold, this.oldGrp, this.newGrp, this.redLine, this.buyBtn);
    show(left > 0 && isFree, this.drawBtn, this.dotImg);
    show(left <= 0, this.gotImg);
    const cells = reward.map((data) => ({ data }));
    rewardStrip(this.rewardScr, cells, STRIP);
  }
}

/** Packs below each other, and how long they are sold. */
export abstract class PackPage<T, Data = void> extends PanelUILayer<Data> {
  readonly pskinName = 'subWeekendGiftUISkin';
  declare rewardScroller: Scroller;
  declare timeLabel: Label;
  private readonly rows = new ArrayCollection<T>();
  protected abstract readonly row: new () => ItemRenderer<T>;
  protected abstract readonly rowSkin: string;
  /** Pushes and replies that change what can be bought. */
  protected abstract override readonly redrawsOn: readonly number[];
  protected abstract packs(): readonly T[];
  /** Server seconds. */
  protected abstract endTime(): number;

  protected override initCommon(): void {
    this.bindList(this.rewardScroller, { dp: this.rows, ir: this.row, irsn: this.rowSkin, layout: new VerticalLayout({ gap: 6 }) });
    this.rewardScroller.scrollPolicyH = 'off';
  }
  protected override refresh(): void {
    this.rows.replaceAll([...this.packs()]);
    this.countdown(
      this.timeLabel,
      () => this.endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
}
