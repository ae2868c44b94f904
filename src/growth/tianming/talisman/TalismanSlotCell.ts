/*
 * Draws one talisman slot in one of three looks: locked, with the unlock condition in red; empty,
 * in grey; or holding a talisman, in the colour of its quality. showSlot settles the place of the
 * frame and which parts are visible, then leaves pictures and name to the method for that look. It
 * may be called again for another slot or state, because each call also undoes what the locked
 * look has moved.
 */
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import { getQualityColorLCBG } from '../../../common/uiQuality';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { TalismanCfg } from './TalismanCfg';
import { TalismanMgr } from './TalismanMgr';
import { TalismanUtil } from './TalismanUtil';

const GREY = 0x6c6c6c;
const RED = 0xd10000;
/** A locked slot has another frame, which sits lower, and a long name. */
const LOCKED = { frame: '67weikaiqijineng', y: 14, nameWidth: 136 };

/** A slot for a talisman; the level is the slot's. */
export class TalismanSlotCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameImg: Image;
  declare nameLabel: Label;
  declare lvImg: Image;
  declare lvLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;
  /**
   * Where the frame sits and how wide the name is when the slot is open; unset until the first
   * showSlot.
   */
  private place?: { y: number; nameWidth: number };

  showSlot(slot: number): void {
    const locked = TalismanUtil.isBlock(slot);
    // Read once, before the locked look overwrites both values. Measured again after a locked
    // draw, it would take 14 and 136 for the normal ones.
    this.place ??= { y: this.bgImg.y, nameWidth: this.nameImg.width };
    const { y, nameWidth } = locked ? LOCKED : this.place;
    this.bgImg.y = y;
    this.nameImg.width = nameWidth;
    // A locked slot and an empty one both give 0, which hides the level; `locked` is therefore
    // tested first below to tell them apart.
    const itemId = locked ? 0 : TalismanMgr.ins().getWornItemId(slot);
    show(!locked, this.iconImg);
    show(itemId > 0, this.lvImg, this.lvLabel);
    if (locked) this.showLocked(slot);
    else if (itemId) this.showTalisman(itemId, slot);
    else this.showEmpty();
  }
  private showLocked(slot: number): void {
    const NUM1 = TalismanCfg.ins().getJiesuoLv(slot);
    const NUM2 = TalismanCfg.ins().getJiesuoVipLv(slot);
    this.bgImg.source = LOCKED.frame;
    // An infinite level means that there is no number to tell, so the name stays blank.
    this.write(NUM1 < Infinity ? fillWords(SN.GS('fabao_jiesuo_lv'), { NUM1, NUM2 }) : '', RED);
  }
  private showEmpty(): void {
    this.iconImg.source = '15weizhuangbei';
    // An empty slot has no quality of its own and borrows the frame of quality 1.
    this.bgImg.source = TalismanUtil.quality2StrImgName(1);
    this.write(SN.GS('fabao_not_equiped'), GREY);
  }
  private showTalisman(itemId: number, slot: number): void {
    const mgr = TalismanMgr.ins();
    const quality = TalismanCfg.ins().getFabaoQuality(itemId);
    this.iconImg.source = TalismanCfg.ins().getFabaoIconUrl(itemId);
    this.bgImg.source = TalismanUtil.quality2StrImgName(quality);
    // Two levels of the slot appear: the devouring level goes with the name, the slot's own level
    // into lvLabel.
    this.write(TalismanUtil.nameWithLv(itemId, mgr.getEngulfLv(slot)), getQualityColorLCBG(quality));
    this.lvLabel.text = String(mgr.getLibLv(slot));
  }
  private write(name: string, colour: number): void {
    this.nameLabel.text = name;
    this.nameLabel.textColor = colour;
  }
}
