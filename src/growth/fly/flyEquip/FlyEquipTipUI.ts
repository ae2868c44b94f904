/*
 * Shows the name, type, level, profession, attributes and score of one piece, all looked up by its
 * `itemId`. The optional `id` decides whether the display button appears, because the request to
 * show a piece to others needs it. A caller that only previews an item leaves it out.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_EQUIP_FlyEquipDisplay } from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { FlyEquipCfg } from './FlyEquipCfg';

/** What a piece of fly equipment is and gives; a worn one, which comes with its `id`, can be shown to others. */
export class FlyEquipTipUI extends PanelUILayer<{ itemId: number; id?: number }> {
  readonly pskinName = 'flyEquipTipUISkin';
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare lvLabel: Label;
  declare professionLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare attr3Label: Label;
  declare scoreLabel: Label;
  declare fcLabel: Label;
  declare displayBtn: Button;

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.bindTap(this.displayBtn, () => this.display());
    // Added once here, while `refresh` sets the item that the cell shows.
    UIUtil.addFlyEquipMcToGrp(this.itemComp);
  }
  protected override refresh(): void {
    const { itemId, id } = this.data;
    const cfg = FlyEquipCfg.ins();
    this.nameLabel.text = cfg.getEquipmentName(itemId);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(UIUtil.FLYEQUIP_QUALITY);
    // The key of the text is built from the slot number: type 1 reads `equip_type_1`.
    this.typeLabel.text = SN.GS(`equip_type_${cfg.getEquipmentType(itemId)}`);
    this.lvLabel.text = String(cfg.getEquipmentLv(itemId));
    this.professionLabel.text = SN.GS(`equip_prof_type_${cfg.getEquipmentProfession(itemId)}`);
    UIUtil.initFlyEquipItem(this.itemComp, itemId);
    fillAttrs([this.attr1Label, this.attr2Label, this.attr3Label], cfg.getEquipmentAttrs(itemId), { sep: ': ', keepPlace: true });
    this.scoreLabel.text = this.fcLabel.text = String(cfg.getEquipmentFc(itemId));
    // Without the id of a held piece there is nothing to send, so the button is hidden.
    show(isInstance(id), this.displayBtn);
  }
  /** The tap closes the tip, and the answer comes later. */
  private display(): void {
    const { id: equipId } = this.data;
    // This is the imported `requestOnce`, not the panel's own method, so the message still appears
    // when the answer finds the panel closed. The check also narrows the optional id to a number
    // for the request.
    if (isInstance(equipId)) requestOnce(NetMsg_EQUIP_FlyEquipDisplay, { equipId }, () => SN.AMTK('display_info_tip'));
  }
}
/**
 * A missing id becomes -1 and fails, as do 0 and negative numbers.
 */
const isInstance = (id = -1): id is number => Number(id) > 0;
