/*
 * Shows the micro client's week card with four rows of its own kind, and offers a renewal soon
 * after the page opens if the card has ended. Agreeing to the offer runs the same buy() that the
 * page inherits.
 */
import { PanelRow } from '../../app/PanelRow';
import { show } from '../../common/item/cellParts';
import { openPanel } from '../../common/openPanel';
import { lettering } from '../../common/picture';
import { Panel_weiDuanWeekCardTipsUI } from '../../ids/panels';
import type { Group, Image } from '../../platform/ui/controls';
import { FuliUtil } from '../fuli/FuliUtil';
import { type Card, weiDuanWeekCard } from './cards';
import { type CardEntry, CardTabUI } from './CardTabUI';
import { weiDuanWeekCardTipsUI } from './weiDuanWeekCardTipsUI';

/** Milliseconds after which the page of a card that has ended offers to renew it. */
const TIP_DELAY = 100;
const ROW_GOLD = 1;

export class FuliWeiDuanWeekCardItem_IR extends PanelRow<CardEntry> {
  declare titleImg: Image;
  /** The gold of each day, as the skin tells it. */
  declare fuliGrp: Group;
  declare fuliImg: Image;

  override dataChanged(): void {
    const { type } = this.data;
    this.titleImg.source = lettering(FuliUtil.weiDuanWeekCardType2TitleImgStr(type));
    // Exactly one of the two is visible: the gold row has its content in the skin, the other kinds
    // need a picture. Setting both each time lets a row change its kind.
    show(type === ROW_GOLD, this.fuliGrp);
    show(type !== ROW_GOLD, this.fuliImg);
    this.fuliImg.source = lettering(FuliUtil.weiDuanWeekCardType2FuliImgStr(type));
  }
}

/** The week card for players of the micro client. */
export class SubFuliWeiDuanWeekCardUI extends CardTabUI {
  readonly pskinName = 'subFuliWeiDuanWeekCardUISkin';
  protected readonly card: Card = weiDuanWeekCard;

  protected cardRows(): ReturnType<CardTabUI['cardRows']> {
    return { types: [1, 2, 3, 4], ir: FuliWeiDuanWeekCardItem_IR, irsn: 'fuli_weiduanweekcarditem01' };
  }
  protected override initCommon(): void {
    super.initCommon();
    // An end of 0 means never bought, and such a player gets no offer. An end one second ago does
    // bring it. This is decided once per page, at setup.
    if (this.card.end() > 0 && !this.card.held()) this.after(TIP_DELAY, () => this.offerRenewal());
  }
  private offerRenewal(): void {
    openPanel(
      Panel_weiDuanWeekCardTipsUI,
      weiDuanWeekCardTipsUI.toConfirmData(null, () => this.buy()),
    );
  }
  protected override showsTime(): boolean {
    return this.card.held();
  }
}
