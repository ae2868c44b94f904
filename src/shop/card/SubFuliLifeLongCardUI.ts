/*
 * Fills in what the shared card page and card row leave open for the life-long card: the card
 * object, the kinds of row, their pictures and the gift. Page and rows read the same lifeLongCard,
 * so they agree on its state.
 */
import type { Label } from '../../platform/ui/controls';
import { FuliUtil } from '../fuli/FuliUtil';
import { CardRow_IR, type RowLook } from './CardRow_IR';
import { type Card, lifeLongCard } from './cards';
import { CardTabUI } from './CardTabUI';

export class FuliLifeLongCardItem_IR extends CardRow_IR {
  protected readonly card: Card = lifeLongCard;
  /**
   * The fifth of the six picture functions gives an empty text, which keeps the sixth at its
   * index.
   */
  protected readonly look: RowLook = {
    title: FuliUtil.lifeLongCardType2TitleStr,
    images: [
      FuliUtil.lifeLongCardType2FuliImg1Str,
      FuliUtil.lifeLongCardType2FuliImg2Str,
      FuliUtil.lifeLongCardType2FuliImg3Str,
      FuliUtil.lifeLongCardType2FuliImg4Str,
      () => '',
      FuliUtil.lifeLongCardType2FuliImg6Str,
    ],
    icon: FuliUtil.lifeLongCardType2Icon,
    detail: FuliUtil.lifeLongCardType2Detail,
  };
  protected readonly giftId = 3;
}

export class SubFuliLifeLongCardUI extends CardTabUI {
  readonly pskinName = 'subFuliLifeLongCardUISkin';
  /** Says that the card is active. */
  declare tipLabel: Label;
  protected readonly card: Card = lifeLongCard;

  protected cardRows(): ReturnType<CardTabUI['cardRows']> {
    return { types: [4, 5, 1, 2, 3], ir: FuliLifeLongCardItem_IR, irsn: 'fuli_lifelongcarditem01' };
  }
  protected override refresh(): void {
    super.refresh();
    // held() has to decide here, since end() of this card is 0 even while the player holds it.
    this.tipLabel.visible = this.card.held();
  }
}
