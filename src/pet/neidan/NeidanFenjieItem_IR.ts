/*
 * Draws one spare neidan in the list for taking apart and passes the player's taps on. The row
 * owns no state: its item and choice come from the panel through `FenjieChoice`, and the lock is
 * read from the manager. A tick goes back through `choose`, a tap on the lock goes to the server.
 */
import { PanelRow } from '../../app/PanelRow';
import { Lock_Off, Lock_On } from '../../common/growth/locks';
import type { BagItem, ItemParts } from '../../common/item/records';
import { getQualityColorDCBG } from '../../common/uiQuality';
import { NetMsg_PETNEIDAN_LockNeidan } from '../../ids/netMessages';
import { Ev_Change } from '../../platform/events';
import type { CheckBox, Image, Label } from '../../platform/ui/controls';
import type { NeidanBaseCfg } from './NeidanBaseCfg';
import { neidanName, showNeidan } from './neidanTexts';
import { PetNeidanMgr } from './PetNeidanMgr';

/**
 * `chosen` is the state at the time the list was built; the panel's selection is what counts, and
 * `choose` changes it.
 */
export interface FenjieChoice {
  item: BagItem;
  chosen: boolean;
  choose: (on: boolean) => void;
}

/** A spare neidan. While it is locked it can't be chosen. */
export abstract class NeidanFenjieItem_IR extends PanelRow<FenjieChoice> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare lockImg: Image;
  declare selBtn: CheckBox;
  protected abstract readonly cfg: NeidanBaseCfg;

  protected abstract openTip(): void;
  /**
   * Read afresh at each use, so a tap on the lock asks for the opposite of the present state, even
   * if the row was drawn earlier.
   */
  private get isLocked(): boolean {
    return PetNeidanMgr.ins().isInLockIds(this.data.item.id);
  }

  protected override onUIComplete(): void {
    this.iconImg.aett(() => this.openTip());
    this.bindTap(this.lockImg, () =>
      this.requestOnce(NetMsg_PETNEIDAN_LockNeidan, { type: this.isLocked ? Lock_Off : Lock_On, id: this.data.item.id }),
    );
    this.selBtn.on(Ev_Change, () => this.data.choose(this.selBtn.selected));
  }
  override dataChanged(): void {
    const { item, chosen } = this.data;
    showNeidan(this, this.cfg, item.itemId);
    this.nameLabel.text = neidanName(this.cfg, item);
    this.nameLabel.textColor = getQualityColorDCBG(this.cfg.getNeidanQuality(item.itemId));
    this.lvLabel.text = `Lv.${item.lv}`;
    this.lockImg.source = this.isLocked ? '15suoding' : '15weisuoding';
    this.selBtn.selected = chosen;
    // A locked row can't be ticked. The panel also drops locked ids from its selection, so a tick
    // made before the lock doesn't last.
    this.selBtn.enabled = !this.isLocked;
  }
}
