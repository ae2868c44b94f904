/*
 * Works through a queue of buff stages, of which the first is the one on show. Its offers come
 * from TSLXMgr, their prices from TSLXCfg. A purchase is checked against the role's stars and
 * sent, and its callback drops the stage from the queue, then draws the next one or closes the
 * panel when none is left.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { ActivityBuffCfg } from '../../../battle/ActivityBuffCfg';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { NetMsg_TSLX_onTslxBuffNty, NetMsg_TSLX_onTslxUserInfoNty, NetMsg_TSLX_TslxBuyBuff } from '../../../ids/netMessages';
import type { Label, Parts } from '../../../platform/ui/controls';
import type { BuffOfferCell } from './BuffOfferCell';
import { TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';
import { TSLXUtil } from './TSLXUtil';

/** The buff stages that a sweep has passed. */
export interface BuffData {
  curGuanqiaId: number;
  buffGuanqiaIds: readonly number[];
  buffGuanqiaCount: number;
}

/** Sells one of three buffs for stars: on the stage that the role has reached, or one after the other on those that a sweep has passed. */
export class TSLXBuffUI extends PanelUILayer<{ buffData?: BuffData | null } | void> {
  readonly pskinName = 'TSLXBuffUISkin';
  protected override readonly redrawsOn = [NetMsg_TSLX_onTslxBuffNty, NetMsg_TSLX_onTslxUserInfoNty];
  declare bgComp: BgComp;
  declare guanqiaLabel: Label;
  declare starLabel: Label;
  declare buffCompList: Parts<BuffOfferCell>;
  /**
   * Copied because `goOn` removes stages from it, while the list handed in is shared with whoever
   * opened the panel. Without such a list the queue holds just the current stage.
   */
  private readonly stages = [...(this.data?.buffData?.buffGuanqiaIds ?? [TSLXMgr.ins().getCurGuanqiaId()])];

  static genTipData(curGuanqiaId: number, buffGuanqiaIds: readonly number[], buffGuanqiaCount: number): BuffData {
    return { curGuanqiaId, buffGuanqiaIds, buffGuanqiaCount };
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.buffCompList.forEach((cell, place) => this.bindTap(cell.selectBtn, () => this.buy(place)));
  }
  private get stage(): number {
    return this.stages[0] ?? 0;
  }
  private get offers(): readonly number[] {
    return TSLXMgr.ins().getBuyBuffs(this.stage);
  }
  protected override refresh(): void {
    this.guanqiaLabel.text = SN.GS('di') + this.stage + SN.GS('guan');
    this.starLabel.text = String(TSLXMgr.ins().getCurStar());
    this.buffCompList.forEach((cell, place) => {
      // Places count from 0 here, but from 1 for the cell. A stage with fewer offers than cells
      // hides the rest.
      const buffId = this.offers[place];
      cell.visible = buffId !== undefined;
      if (buffId === undefined) return;
      cell.show(place + 1, ActivityBuffCfg.ins().getPlayerHurtBuffType(buffId), TSLXUtil.getActivityBuffAttrVal(buffId));
      cell.showChosen(false, false);
      if (cell.costLabel) cell.costLabel.text = String(TSLXCfg.ins().getBuffCost(buffId) ?? '');
    });
  }

  private buy(place: number): void {
    const buffId = this.offers[place];
    const cost = TSLXCfg.ins().getBuffCost(buffId);
    // Covers both a buff without a price and a place without an offer; neither sends anything.
    if (cost === undefined) return;
    // A price equal to the stars in hand is accepted: 6 stars buy a buff for 6.
    if (cost > TSLXMgr.ins().getCurStar()) return SN.AMTK('tslx_star_not_enough');
    this.requestOnce(NetMsg_TSLX_TslxBuyBuff, { buffId, guanqiaId: this.stage }, () => this.goOn(), 'offer');
  }
  /**
   * With stages 3 and 6 queued, a purchase on 3 leaves 6 to be drawn in the same cells, and one on
   * 6 empties the queue and closes the panel.
   */
  private goOn(): void {
    this.stages.shift();
    if (this.stages.length) this.refresh();
    else this.close();
  }
}
