/*
 * Draws one skill in the list of the profession change and opens its details on a tap.
 */
import { PanelRow } from '../../../app/PanelRow';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { Panel_FmSystemActSkillTipUI } from '../../../ids/panels';
import type { Image, Label } from '../../../platform/ui/controls';
import { FmSystemCfg } from './FmSystemCfg';

/** A skill that the change of profession brings. */
export class FmChangeJobItem_IR extends PanelRow<number> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare dotImg?: Image;
  declare lvLabel?: Label;
  declare lvBgImg?: Image;
  declare selImg?: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // `data` is read at the tap, so a row that has been given another skill opens the right one.
    this.bindTap(this, () => openPanel(Panel_FmSystemActSkillTipUI, { skillId: this.data }));
    // This list shows neither level, badge nor selection, so those parts are hidden once;
    // `dataChanged` doesn't touch them.
    show(false, this.dotImg, this.lvLabel, this.lvBgImg, this.selImg);
  }
  override dataChanged(): void {
    this.nameLabel.text = FmSystemCfg.ins().getFmActSkillName(this.data);
    this.iconImg.source = FmSystemCfg.ins().getFmActSkillIcon(this.data);
  }
}
