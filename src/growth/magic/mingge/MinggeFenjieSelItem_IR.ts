import type { BagItem } from '../../../common/item/records';
import { NetMsg_MINGGE_DecomposeMingge } from '../../../ids/netMessages';
import type { Button } from '../../../platform/ui/controls';
import { MinggeCfg } from './MinggeCfg';
import { MinggeRow, showLines } from './MinggeRow';

/** A spare mingge that can be taken apart; its awakening is worth nothing then. */
export class MinggeFenjieSelItem_IR extends MinggeRow<BagItem> {
  declare equipBtn?: undefined;
  declare fenjieBtn: Button;

  protected get mingge(): BagItem {
    return this.data;
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.fenjieBtn, () => this.choose());
  }
  /** Takes the mingge apart. The row is locked until the answer. */
  protected choose(): void {
    this.requestOnce(NetMsg_MINGGE_DecomposeMingge, { ids: [this.data.id] });
  }
  override dataChanged(): void {
    showLines(this, this.data, MinggeCfg.ins().getLevelFc(this.data));
  }
}
