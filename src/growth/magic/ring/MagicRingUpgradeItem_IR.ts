/*
 * Shows one bag entry as food for a ring and lets the player choose more or fewer of its units.
 * The row keeps no number of its own: it reads the choice from MagicMgr, changes it there one unit
 * at a time, sends a local message and redraws itself.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import type { BagItem } from '../../../common/item/records';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { LocalMsg_MAGICRING_SELCHANGE } from '../../../ids/localMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { MagicUtil } from '../magic/MagicUtil';
import { hasEnough } from './feeding';
import type { RingFoodCell } from './RingFoodCell';

/** A material, of which the player chooses some units for a ring. */
export class MagicRingUpgradeItem_IR extends PanelRow<{ item: BagItem; typeId: number }> {
  declare magicComp: RingFoodCell;
  declare nameLabel: Label;
  /** The exp that the chosen units give. */
  declare expLabel: Label;
  declare countLabel: Label;
  declare addBtn: Button;
  declare delBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.addBtn, () => this.add());
    this.bindTap(this.delBtn, () => this.del());
    this.magicComp.aett(() => loadCommonItemTip(this.data.item.itemId));
  }
  override dataChanged(): void {
    const { id, itemId } = this.data.item;
    const count = MagicMgr.ins().getUpgradeSelCnt(id);
    this.magicComp.showFood(itemId, '');
    this.nameLabel.htmlText = MagicUtil.getNameTextFlow(BagCfg.ins().getItemName(itemId), BagCfg.ins().getItemQuality(itemId));
    // One unit's exp times the chosen units: 3 units of 50 exp show 150, and none chosen shows 0.
    this.expLabel.text = String(MagicCfg.ins().getMagicRingProvideExp(itemId) * count);
    this.countLabel.text = String(count);
  }

  private add(): void {
    const { item, typeId } = this.data;
    // The stock limit comes first and ends the tap silently. The hint appears only when units are
    // left but the chosen exp already fills the ring.
    if (MagicMgr.ins().getUpgradeSelCnt(item.id) >= item.count) return;
    if (hasEnough(typeId)) SN.AMTK('xianotng_miji_select_max_tip');
    else this.change(1);
  }
  private del(): void {
    if (MagicMgr.ins().getUpgradeSelCnt(this.data.item.id) > 0) this.change(-1);
  }
  /**
   * MagicMgr is changed before the message goes out, so that a listener reads the new number.
   */
  private change(by: number): void {
    MagicMgr.ins().addUpgradeSelId(this.data.item.id, by);
    SN.DLM(LocalMsg_MAGICRING_SELCHANGE);
    this.dataChanged();
  }
}
