/*
 * Draws one ring as a cell that can be chosen, and writes its name, levels, dot and selection from
 * what the caller passes. Whether the ring is active is asked here and not passed in. It decides
 * the name, the colour and whether levels appear at all.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import { show, write } from '../../../common/item/cellParts';
import { getQualityColorDCBG } from '../../../common/uiQuality';
import { SN } from '../../../boot/SN';
import type { Image, Label } from '../../../platform/ui/controls';
import { LingjieCell } from '../../../role/equip/LingjieCell';
import { LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';

interface RingLook {
  /** The text to show in place of the ring's name. */
  name?: string;
  lv?: string;
  cuilianLv?: string;
  lit: boolean;
  sel: boolean;
}
/**
 * Quality whose colour an inactive ring's labels take; an active ring uses the quality of its
 * activation item.
 */
const MISSING = 1;

/** A ring to choose. */
export class LingjieSlotCell extends LingjieCell {
  declare nameLabel?: Label;
  /** The ring's name, perhaps with its stage. */
  declare stageLabel?: Label;
  declare lvLabel: Label;
  declare cuilianLvLabel?: Label;
  declare selImg: Image;

  showRing(id: number, { name, lv = '', cuilianLv = '', lit, sel }: RingLook): void {
    this.show(id);
    const active = LingjieMgr.ins().isLingjieActive(id);
    const quality = active ? BagCfg.ins().getItemQuality(LingjieCfg.ins().getActiveId(id)) : MISSING;
    for (const label of [this.nameLabel, this.stageLabel]) {
      write(label, active ? (name ?? LingjieCfg.ins().getName(id)) : SN.GS('lingjie_not_equiped'));
      if (label) label.textColor = getQualityColorDCBG(quality);
    }
    // Levels are blanked for an inactive ring even if the caller passes some, so '+3' becomes an
    // empty text.
    write(this.lvLabel, active ? lv : '');
    write(this.cuilianLvLabel, active ? cuilianLv : '');
    show(lit, this.dotImg);
    show(sel, this.selImg);
  }
}
