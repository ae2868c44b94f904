/*
 * Fills in the month card for the shared card page and its rows: both work on the same moonCard
 * object, and the rows get their titles, pictures and details from FuliUtil. The gift is the one
 * part that depends on the player's record.
 */
import { FuliUtil } from '../fuli/FuliUtil';
import { CardRow_IR, type RowLook } from './CardRow_IR';
import { type Card, moonCard } from './cards';
import { CardTabUI } from './CardTabUI';
import { FuliMoonCardMgr } from './FuliMoonCardMgr';

const FIRST_GIFT = 1;
const NEXT_GIFT = 2;

export class FuliMoonCardItem_IR extends CardRow_IR {
  protected readonly card: Card = moonCard;
  protected readonly look: RowLook = {
    title: FuliUtil.moonCardType2TitleImgStr,
    images: [
      FuliUtil.moonCardType2FuliImg1Str,
      FuliUtil.moonCardType2FuliImg2Str,
      FuliUtil.moonCardType2FuliImg3Str,
      FuliUtil.moonCardType2FuliImg4Str,
      FuliUtil.moonCardType2FuliImg5Str,
      FuliUtil.moonCardType2FuliImg6Str,
    ],
    icon: FuliUtil.moonCardType2Icon,
    detail: FuliUtil.moonCardType2Detail,
    image: FuliUtil.moonCardType2FuliImgStr,
  };
  /** The gift of the activation. Who has not drawn one yet gets the larger one. */
  protected get giftId(): number {
    // Equal counts mean that no gift was drawn so far: 1 bought and 1 left gives gift 1, 2 bought
    // and 1 left gives gift 2.
    const card = FuliMoonCardMgr.ins();
    return card.getBuyCount() === card.getLaveDrawCount() ? FIRST_GIFT : NEXT_GIFT;
  }
}

export class SubFuliMoonCardUI extends CardTabUI {
  readonly pskinName = 'subFuliMoonCardUISkin';
  protected readonly card: Card = moonCard;

  protected cardRows(): ReturnType<CardTabUI['cardRows']> {
    return { types: [4, 5, 1, 2, 3, 6], ir: FuliMoonCardItem_IR, irsn: 'fuli_mooncarditem01' };
  }
}
