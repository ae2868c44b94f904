/*
 * Moves enchantments from a spare device to the worn one selected in the strip. The player's
 * choices, the locked lines and the spare device, are kept in two fields and hold for one receiver
 * only, so they are dropped when the selection moves or a transfer is answered. The spare device
 * arrives by a local message. Each redraw fits the locks and the pill box to the receiver's
 * present lines before it paints locks and costs, and transfer sends the choices as they then
 * stand.
 */
import { SN } from '../../../boot/SN';
import { fcOfEach } from '../../../common/growth/fcSums';
import { showHeld } from '../../../common/growth/showHeld';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { held } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { setFcComp } from '../../../common/uiFormat';
import { LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_MagicDeviceCopyEquipListUI } from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import type { Button, CheckBox, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { paintOnParchment, showDeviceCell, showEmptyPart, showEnchants } from './deviceCells';
import { DeviceStripTab } from './DeviceStripTab';
import { type Enchant, flatOf, percentsOf, withPercents } from './enchants';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceEnchantItem_IR } from './MagicDeviceEnchantItem_IR';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { MagicDeviceUtil } from './MagicDeviceUtil';

/** However many enchantments the receiver has. */
const MOST_LOCKS = 5;
/** The colour of the count of an item that the bag lacks. */
const NONE_COLOUR = 0xf91616;
const CHOSEN_FRAME = '65huangkuang';

/**
 * Read at each call, so nothing is looked up while the module loads.
 */
const itemOf = (key: string): number => GlobalUtil.ins().getValue(key);
const charm = (): number => itemOf('magienchantcharm_item_id');
/** The pill with which a transfer may add a line. */
const pill = (): number => itemOf('magicdevice_attr_transfer_item_id');

/** A worn device takes over the enchantments of a spare one, which is used up. */
export class SubMagicDeviceEnchantUI extends DeviceStripTab {
  readonly pskinName = 'subMagicDeviceEnchantUISkin';
  declare mainEquipComp: ItemCell;
  declare copyEquipComp: ItemCell;
  declare fcComp: FcCell;
  /** What the locks cost. */
  declare goldLabel: Label;
  declare costLabel: Label;
  declare danLabel: Label;
  declare danBox: CheckBox;
  declare transferBtn: Button;
  declare mLockImgList: Parts<Image, 7>;
  declare mAttrLabelList: Parts<Label, 7>;
  declare cAttrLabelList: Parts<Label, 7>;
  /** Stands in place of the lines of the device that is used up, until one is chosen. */
  declare noneLabel?: Label;
  /** The lines of what is used up can't be locked. */
  declare cLockImg1?: Image;
  declare cLockImg2?: Image;
  declare cLockImg3?: Image;
  declare cLockImg4?: Image;
  declare cLockImg5?: Image;
  declare cLockImg6?: Image;
  declare cLockImg7?: Image;
  protected readonly row = { ir: MagicDeviceEnchantItem_IR, lit: (): boolean => false };
  /** Lines of the receiver that stay, counted from 0. */
  private lockIds: number[] = [];
  /**
   * 0 stands for no device chosen, and the checks below rely on it being falsy.
   */
  private copyEquipId = 0;

  /** The devices that can receive enchantments. */
  protected ids(): readonly number[] {
    return MagicDeviceMgr.ins().getWornIds();
  }
  private get receiver(): number {
    return this.strip.selected;
  }
  /**
   * This strip holds ids of devices, not of parts, so the part has to be found through the item id
   * of the receiver.
   */
  private get part(): number {
    return MagicDeviceCfg.ins().getMdSlotById(MagicDeviceMgr.ins().getItemIdById(this.receiver));
  }

  protected override initCommon(): void {
    super.initCommon();
    show(false, this.cLockImg1, this.cLockImg2, this.cLockImg3, this.cLockImg4, this.cLockImg5, this.cLockImg6, this.cLockImg7);
    this.mLockImgList.forEach((img, line) => this.bindTap(img, () => this.toggleLock(line)));
    this.danBox.on(Ev_Change, () => this.checkPillBox());
    // Without a receiver nothing opens, because the list needs the part of the device that takes
    // over the lines.
    this.bindTap(this.copyEquipComp, () => this.receiver && openPanel(Panel_MagicDeviceCopyEquipListUI, { partId: this.part }));
    this.bindTap(this.transferBtn, () => this.transfer());
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [Net.NetMsg_MAGICDEVICE_onMagicEquipInfoNty, Net.NetMsg_MD_PutOnMagicEquip]) this.addNetMsgHdlr(id, () => this.devicesChanged());
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshCost());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP, ({ id }) => {
      this.copyEquipId = id;
      this.refresh();
    });
  }
  protected override select(id: number): void {
    // Compared before the base call, since receiver reads the strip's selection. Choosing the same
    // device again keeps the locks and the spare one.
    if (id !== this.receiver) this.forgetChoices();
    super.select(id);
  }
  private forgetChoices(): void {
    this.lockIds = [];
    this.copyEquipId = 0;
  }
  /**
   * showStrip can move the selection, for instance when the selected device was taken off, so the
   * ids before and after it are compared. Locks are mere line positions and would otherwise pass
   * to the lines of another device. The spare device is let go once the manager no longer finds
   * it, even if the receiver stays.
   */
  private devicesChanged(): void {
    const before = this.receiver;
    this.showStrip();
    if (before !== this.receiver) this.forgetChoices();
    if (!MagicDeviceMgr.ins().getItemById(this.copyEquipId)) this.copyEquipId = 0;
    this.refresh();
  }

  protected override refresh(): void {
    const { receiver, copyEquipId } = this;
    const enchants = this.linesOf(receiver);
    show(!!receiver, this.mainEquipComp, this.copyEquipComp);
    showDeviceCell(this.mainEquipComp, receiver);
    if (copyEquipId) showDeviceCell(this.copyEquipComp, copyEquipId);
    else showEmptyPart(this.copyEquipComp, this.part, CHOSEN_FRAME);
    const paint = (label: Label, grade: number): void => paintOnParchment(label, MagicDeviceUtil.getEquipNameColorByQuality(grade));
    showEnchants(this.mAttrLabelList, enchants, paint);
    showEnchants(this.cAttrLabelList, this.linesOf(copyEquipId), paint);
    show(!copyEquipId, this.noneLabel);
    // Only the receiver's lines count here, with its percent lines applied to its flat ones; the
    // spare device has no part in the sum.
    setFcComp(this.fcComp, fcOfEach(withPercents(flatOf(enchants), percentsOf(enchants))));
    // Positions past the end are dropped: locks [1, 4] on a device that now has 3 lines become
    // [1].
    this.lockIds = this.lockIds.filter((line) => line < enchants.length);
    if (this.isFull) this.danBox.selected = false; // a pill would be lost
    this.refreshLocks();
  }
  /** The enchantments of a device, as many as the panel has room for. */
  private linesOf(id: number): Enchant[] {
    // The skin has seven labels, so an eighth line would be cut off here. toggleLock and isFull
    // ask the manager for the number of lines instead.
    return MagicDeviceMgr.ins().getFumoAttrsById(id).slice(0, this.mAttrLabelList.length);
  }
  private refreshLocks(): void {
    const lines = this.linesOf(this.receiver).length;
    this.mLockImgList.forEach((img, line) => {
      // A row without a line hides its lock, so a position that doesn't exist can't be tapped.
      show(line < lines, img);
      img.source = this.lockIds.includes(line) ? '15suoding' : '15weisuoding';
    });
    this.refreshCost();
  }
  private refreshCost(): void {
    // The gold depends on the number of locks alone. The two items are shown against a need of 1,
    // whatever is locked.
    this.goldLabel.text = String(MagicDeviceCfg.ins().getLockCostByNum(this.lockIds.length));
    showHeld(this.costLabel, held(charm()), 1, NONE_COLOUR);
    showHeld(this.danLabel, held(pill()), 1, NONE_COLOUR);
  }

  private toggleLock(line: number): void {
    // At least one line has to stay unlocked: 3 lines allow 2 locks, and 7 lines allow min(6, 5) =
    // 5. Without lines the limit is -1 and a tap ends in the message. Taking a lock away skips the
    // limit.
    const most = Math.min(MagicDeviceMgr.ins().getFumoAttrLen(this.receiver) - 1, MOST_LOCKS);
    const isLocked = this.lockIds.includes(line);
    if (!isLocked && this.lockIds.length >= most) return SN.AMTK('magic_device_shuxing_max');
    // Makes a new array each time and never changes the old one, so a list already handed to a
    // request stays as it was.
    this.lockIds = isLocked ? this.lockIds.filter((one) => one !== line) : [...this.lockIds, line];
    this.refreshLocks();
  }
  /** The receiving device has no room for another line. */
  private get isFull(): boolean {
    const mgr = MagicDeviceMgr.ins();
    // A receiver that isn't found counts as quality 0.
    const most = MagicDeviceCfg.ins().getAttrLenMaxByNum(mgr.getItemById(this.receiver)?.quality ?? 0);
    return mgr.getFumoAttrLen(this.receiver) >= most;
  }
  private checkPillBox(): void {
    // Unticking is always allowed, while ticking is undone with a message if the device is full.
    // Setting the box back can't loop, as an unticked box returns here at once.
    if (!this.danBox.selected || !this.isFull) return;
    this.danBox.selected = false;
    SN.AMTK('magic_device_fumoshuxingshangxian');
  }
  private transfer(): void {
    const { receiver: id, copyEquipId: costId, lockIds: localIndex } = this;
    const usesPill = this.danBox.selected;
    if (!costId) return SN.AMTK('magic_device_qingxuanzefumoqi');
    // The charm is looked at before the pill, and the first one lacking opens its source or shop
    // panel in place of the request. The pill is checked only if the box is ticked.
    const missing = [charm(), ...(usesPill ? [pill()] : [])].find((itemId) => held(itemId) < 1);
    if (missing) return ShopUtil.openItemSrcOrBuyUI(missing, 1);
    this.requestOnce(
      Net.NetMsg_MAGICDEVICE_ReqMagicEquipEnchant,
      { id, costId, localIndex, useItemCnt: usesPill ? 1 : 0 },
      () => {
        // Both choices belong to the transfer just answered. If kept, the locks could point at
        // lines that have changed, and the id at a device that is used up.
        this.forgetChoices();
        this.refresh();
      },
      'transfer',
    );
  }
}
