/*
 * Draws one slot of a pet: the worn neidan, an empty slot or a closed one. Whether the slot is
 * open is settled first, and icon, texts and dot follow from that.
 */
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { canFillSlot, canRaiseLv, canRaiseStage, isSlotOpen, wornNeidan } from './neidanSteps';
import { neidanName } from './neidanTexts';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanUtil } from './PetNeidanUtil';
import { CLOSED_COLOUR } from './values';

/** A slot that is closed tells at which level it opens. */
export const unlockText = (type: number): string => SN.GS('pet_neidan_unlock_lv').replace('LV', String(PetNeidanCfg.ins().getNeidanOpenLv(type)));

/** A slot of a pet, with the neidan in it. */
export class NeidanSlotCell extends Component {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare focusImg: Image;
  declare dotImg: Image;

  /**
   * Sets each part on each call, so a cell can be drawn again for another pet or slot without
   * leftovers.
   */
  draw(petId: number, type: number, sel: boolean): void {
    const cfg = PetNeidanCfg.ins();
    const isOpen = isSlotOpen(petId, type);
    // A closed slot counts as empty, whatever is recorded for it.
    const worn = isOpen ? wornNeidan(petId, type) : undefined;
    this.iconImg.source = worn ? cfg.getNeidanIconUrl(worn.itemId) : PetNeidanUtil.getPetNeidanDefImgStr(type);
    this.lvLabel.text = isOpen ? '' : unlockText(type);
    this.lvLabel.textColor = CLOSED_COLOUR;
    // The quality colours the name, while the level keeps a fixed green; an empty slot clears the
    // text.
    this.nameLabel.htmlText = worn
      ? UIUtil.fontTag(UIUtil.getQualityColorLCBGStr(cfg.getNeidanQuality(worn.itemId)), neidanName(cfg, worn)) +
        UIUtil.fontTag(UIUtil.GREEN_COLOR1_STR, ` Lv${worn.lv}`)
      : '';
    show(sel, this.focusImg);
    // The dot means that something can be done: a worn neidan can rise in level or stage, or an
    // open empty slot can be filled.
    show(isOpen && (worn ? canRaiseLv(cfg, worn) || canRaiseStage(cfg, worn) : canFillSlot(petId, type)), this.dotImg);
  }
}
