import { ComposeRow_IR } from '../../common/growth/ComposeRow_IR';
import { AuxType_tianxian } from '../../ids/auxTypes';
import { NetMsg_AUX2_compoundNty } from '../../ids/netMessages';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { chipsOf } from './composing';

/** A companion or a thing of it that chips can become. */
export class composeItem_IR extends ComposeRow_IR<{ id: number; auxType: number }> {
  private srcText = '';

  protected get source(): number {
    return Aux2Mgr.ins().getCfg(this.data.auxType).getComposeChipSrc(this.data.id);
  }
  protected get chips(): [itemId: number, need: number] {
    const { chipId, need } = chipsOf(this.data.auxType, this.data.id);
    return [chipId, need];
  }
  protected override onUIComplete(): void {
    this.srcText = this.srcLabel.text;
    super.onUIComplete();
  }
  /** Only the tianxian name the place; the link of the others keeps its words. */
  override dataChanged(): void {
    super.dataChanged();
    if (this.data.auxType === AuxType_tianxian) return;
    this.srcLabel.text = this.srcText;
    this.srcLabel.underline = true;
  }
  protected compose(): void {
    const { id: itemId, auxType } = this.data;
    this.requestOnce(NetMsg_AUX2_compoundNty, { auxType, itemId });
  }
}
