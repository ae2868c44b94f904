/*
 * Draws one choice in a list of chain lengths, marking the selected one and lighting a dot where
 * `checkCanUpByLen` finds something to raise.
 */
import { ItemRenderer, type Image, type Label } from '../../../platform/ui/controls';
import { EleResoCfg } from './EleResoCfg';
import { EleResoMgr } from './EleResoMgr';

/** Chains of one length, to choose from. */
export class EleLockChose_IR extends ItemRenderer<{ id: number; sel: boolean }> {
  declare selImg: Image;
  declare infoLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    // The `id` of an item is the length itself.
    const { id: length, sel } = this.data;
    this.selImg.visible = sel;
    this.infoLabel.text = EleResoCfg.ins().getEleInfoName(length);
    this.dotImg.visible = EleResoMgr.ins().checkCanUpByLen(length);
  }
}
