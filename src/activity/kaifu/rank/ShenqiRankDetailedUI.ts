/*
 * Lists a whole ranking by reusing the mingge ranking's panel and row under another skin. The
 * panel binds its rows to the scroller; each row lets the base class fill it in and then adjusts
 * the count label to whether the place is vacant. What a place asks for is worded by the base
 * class, except in the QiXing ranking, which goes by draws.
 */
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { type DetailedRow, MinggeDetailedItem_IR } from '../../../common/rank/MinggeDetailedItem_IR';
import { MinggeRankDetailedUI } from '../../../common/rank/MinggeRankDetailedUI';
import { RankType_QiXing } from '../../../ids/rankTypes';
import type { Label } from '../../../platform/ui/controls';
import { SubQiXingRankCfg } from '../../misc/qixing/SubQiXingRankCfg';

/** Text sizes of a value, and of what a vacant place asks for. */
const VALUE_SIZE = 22;
const NEED_SIZE = 20;
/** Where the condition stands in skins that don't centre it. */
const NEED_Y = 18;

export class ShenqiRankDetailedItem_IR extends MinggeDetailedItem_IR<DetailedRow> {
  protected override refresh(): void {
    super.refresh();
    // Only an empty string marks a vacant place; a '0' counts as a value.
    const isVacant = this.data.metadata.param1 === '';
    this.cntLabel.lineSpacing = 4;
    this.cntLabel.size = isVacant ? NEED_SIZE : VALUE_SIZE;
    // Size and height are set in both cases, so a row refreshed with another record keeps nothing
    // of the vacant look.
    this.cntLabel.y = isVacant ? NEED_Y : this.nameLabel.y;
  }
  protected override getNeed(place: number): string {
    if (this.data.rankType !== RankType_QiXing) return super.getNeed(place);
    const draws = SubQiXingRankCfg.ins().getRankLimit(place);
    return StrUtil.ins().getParamStr('rank_needfc_show', SN.GS('qixinglz_rank_typename'), draws, SN.GS('ci'));
  }
}

/** A whole ranking; whoever opens it may say what its values are. */
export class ShenqiRankDetailedUI extends MinggeRankDetailedUI {
  override readonly pskinName: string = 'shenqiRankDetailedUISkin';
  declare rankUnitLabel: Label;
  declare paramLabel: never;
  protected readonly row: new () => ShenqiRankDetailedItem_IR = ShenqiRankDetailedItem_IR;

  /**
   * Doesn't call the base version: the own place stays empty, and the unit label keeps the skin's
   * text unless the opener passes `typeDesc`.
   */
  protected override initSelfGrp(): void {
    this.selfRankLabel.text = '';
    if (this.data.typeDesc) this.rankUnitLabel.text = this.data.typeDesc;
  }
  protected override initRankScroller(): void {
    this.bindList(this.rankScroller, { dp: this.rows, ir: this.row, irsn: 'uprankrank_item01' });
  }
}
