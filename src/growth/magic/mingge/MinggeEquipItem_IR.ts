/*
 * Draws one mingge that could go on a part and sends the request to wear it there. Each row
 * carries its part and kind along with the item, so it can compare itself with the worn mingge and
 * pick the right message without asking the panel.
 */
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { NetMsg_MINGGE_EquipGoldenMingge, NetMsg_MINGGE_EquipMingge } from '../../../ids/netMessages';
import { Mingge_Ordinary, MinggeBagMgr } from './MinggeBagMgr';
import { MinggeCfg } from './MinggeCfg';
import { MinggeRow } from './MinggeRow';

export interface MinggeChoice {
  item: BagItem;
  partType: number;
  minggeType: number;
}

/** A mingge that fits a part. */
export class MinggeEquipItem_IR extends MinggeRow<MinggeChoice> {
  protected get mingge(): BagItem {
    return this.data.item;
  }
  protected choose(): void {
    const { item, partType, minggeType } = this.data;
    const wear = { typeAndId: { ck: partType, cv: item.id } };
    // The two kinds have separate messages with the same payload: ck is the part, cv the bag id.
    if (minggeType === Mingge_Ordinary) this.requestOnce(NetMsg_MINGGE_EquipMingge, wear);
    else this.requestOnce(NetMsg_MINGGE_EquipGoldenMingge, wear);
  }
  override dataChanged(): void {
    super.dataChanged();
    const { item, partType, minggeType } = this.data;
    const worn = MinggeBagMgr.ins().getEquipedByType(partType, minggeType);
    const cfg = MinggeCfg.ins();
    // An empty part counts as 0. A tie shows no dot: 500 against a worn 500 stays dark, 501 lights
    // it.
    show(cfg.getTotalFc(item) > (worn ? cfg.getTotalFc(worn) : 0), this.dotImg);
  }
}
