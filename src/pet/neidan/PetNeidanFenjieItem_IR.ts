/*
 * Ties the shared fenjie row to the config of the ordinary neidans. Its tip also gets level, stage
 * and id, since two neidans of one item can differ.
 */
import { openPanel } from '../../common/openPanel';
import { Panel_PetNeidanTipUI } from '../../ids/panels';
import { NeidanFenjieItem_IR } from './NeidanFenjieItem_IR';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanTipUI } from './PetNeidanTipUI';

export class PetNeidanFenjieItem_IR extends NeidanFenjieItem_IR {
  protected readonly cfg = PetNeidanCfg.ins();
  protected openTip(): void {
    const { itemId, lv, stage, id } = this.data.item;
    openPanel(Panel_PetNeidanTipUI, PetNeidanTipUI.genTipData(itemId, lv, stage, id));
  }
}
