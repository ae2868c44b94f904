/*
 * Fills a tip for one device id when the window is set up: first the looks, then the attributes,
 * then the height that fits its enchantments. What it shows is read from the manager and the
 * tables by that id. The button for wearing appears just if the opener asks for it, and its
 * request closes the tip through a callback.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { NetMsg_MAGICDEVICE_PutOnMagicEquip } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { paintOnParchment, showDeviceCell, showDeviceName, showEnchants } from './deviceCells';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { MagicDeviceUtil } from './MagicDeviceUtil';

/** Pixels of the tip above and below its attributes. */
const AROUND_ATTRS = 220;
/** The height of a line with an enchantment, in pixels. */
const LINE = 27;

/** Tells of one device, and can put it on. */
export class MagicDeviceEquipTipUI extends PanelUILayer<{ id: number; isShowBtn?: boolean }> {
  readonly pskinName = 'magicDeviceEquipTipUISkin';
  declare bkImg: SceneNode;
  declare baseImg: Image;
  declare equipComp: ItemCell;
  declare nameLabel: Label;
  declare qualityLabel: Label;
  declare starLabel: Label;
  declare fcLabel: Label;
  declare attrGrp: Group;
  declare baseAttrLabelList: Parts<Label, 3>;
  declare upAttrLabelList: Parts<Label, 3>;
  declare magicAttrGrp: Group;
  declare magicAttrLabelList: Parts<Label, 7>;
  declare btnGrp: Group;
  declare replaceBtn: Button;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg, true);
    this.bindTap(this.replaceBtn, () => this.putOn());
    show(!!this.data.isShowBtn, this.btnGrp);
    this.showLooks();
    this.showAttrs();
  }
  private showLooks(): void {
    const { id } = this.data;
    // An id that the manager doesn't know is shown with quality 1 and star 0.
    const { quality = 1, lv = 0 } = MagicDeviceMgr.ins().getItemById(id) ?? {};
    showDeviceCell(this.equipComp, id);
    showDeviceName(this.nameLabel, id);
    this.qualityLabel.text = MagicDeviceUtil.getEquipNameColorTextByQuality(quality);
    paintOnParchment(this.qualityLabel, MagicDeviceUtil.getEquipNameColorByQuality(quality));
    this.starLabel.text = String(lv);
    this.fcLabel.text = String(MagicDeviceMgr.ins().getTotalFcByBagId(id));
  }
  private showAttrs(): void {
    const cfg = MagicDeviceCfg.ins();
    const mgr = MagicDeviceMgr.ins();
    const { id } = this.data;
    const { itemId = 0, quality = 1, lv = 0 } = mgr.getItemById(id) ?? {};
    fillAttrs(this.baseAttrLabelList, cfg.getMdAttrsById(itemId), { sep: ':' });
    // The gain by stars rests on the part's own attributes, so the slot of the item is needed
    // besides quality and star.
    fillAttrs(this.upAttrLabelList, cfg.getAttrsByQualityLv(quality, lv, cfg.getMdSlotById(itemId)), { sep: ':' });
    showEnchants(this.magicAttrLabelList, mgr.getFumoAttrsById(id), (label, grade) => {
      label.textColor = MagicDeviceUtil.getEquipAttrColorByQuality(grade);
    });
    // Must run once per window: `shrink` subtracts from the heights as they stand, so a second
    // call would take the same pixels off again.
    this.shrink(mgr.getFumoAttrLen(id));
  }
  /** The tip is as high as what it says. */
  private shrink(enchants: number): void {
    const { magicAttrGrp, attrGrp, baseImg, btnGrp } = this;
    // Three enchantments on seven labels leave four lines unused, 4 * 27 = 108 pixels. The lower
    // bound of 0 keeps the group from growing if there are more enchantments than labels.
    const unused = Math.max(this.magicAttrLabelList.length - enchants, 0) * LINE;
    // Without enchantments the whole group is hidden, so its full height is saved and not just
    // that of its lines. It has to be read here, before the group's own height is lowered.
    const less = enchants ? unused : magicAttrGrp.height;
    show(enchants > 0, magicAttrGrp);
    magicAttrGrp.height -= unused;
    attrGrp.height -= less;
    // The buttons move up by what the attributes lost, which keeps their distance.
    btnGrp.y -= less;
    // Derived from the new height of the attributes, so this has to follow their change.
    baseImg.height = attrGrp.height + AROUND_ATTRS;
  }
  private putOn(): void {
    const { id } = this.data;
    // The request names the part as `index`, which is found from the device's item.
    const index = MagicDeviceCfg.ins().getMdSlotById(MagicDeviceMgr.ins().getItemIdById(id));
    this.requestOnce(NetMsg_MAGICDEVICE_PutOnMagicEquip, { index, id }, () => this.close());
  }
}
