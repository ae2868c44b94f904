/*
 * Lists the spare devices of the ticked qualities and takes apart those that may go. The tick
 * boxes drive everything: the grid, the count and the request are each worked out from them anew.
 * If a device of a quality outside PLAIN_QUALITIES is among them, the player has to confirm before
 * the request goes out.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { confirm } from '../../../common/tip/confirm';
import { LocalMsg_MAGICDEVICE_DestroyEquip } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Ev_Change } from '../../../platform/events';
import { ArrayCollection, type Button, type CheckBox, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { resolvable } from './lines';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { MagicDeviceResolveItem_IR } from './MagicDeviceResolveItem_IR';
import { PLAIN_QUALITIES } from './values';

/** Takes all spare devices of the chosen qualities apart that are not locked. */
export class SubMagicDeviceResolveUI extends PanelUILayer {
  readonly pskinName = 'subMagicDeviceResolveUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MAGICDEVICE_onMagicEquipInfoNty, Net.NetMsg_MD_LockMagicEquip];
  protected override readonly redrawsOnLocal = [LocalMsg_MAGICDEVICE_DestroyEquip];
  declare itemScroller: Scroller;
  declare noneLabel: Label;
  declare qualityBoxList: Parts<CheckBox, 6>;
  /** How many devices are chosen to be taken apart. */
  declare countLabel: Label;
  declare fenjieBtn: Button;
  private readonly devices = new ArrayCollection<number>();

  private get qualities(): number[] {
    // The first box stands for quality 1, so ticks on the first and the third box give [1, 3].
    return this.qualityBoxList.flatMap(({ selected }, i) => (selected ? [i + 1] : []));
  }
  protected override initCommon(): void {
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 3, verticalGap: 12 });
    this.bindList(this.itemScroller, { dp: this.devices, ir: MagicDeviceResolveItem_IR, irsn: 'magicDeviceResolve_item', layout });
    this.qualityBoxList.forEach((box, i) => {
      // Set before the listener is added, so the starting ticks cause no redraws through it.
      box.selected = PLAIN_QUALITIES.includes(i + 1);
      box.on(Ev_Change, () => this.refresh());
    });
    this.bindTap(this.fenjieBtn, () => this.takeApart());
  }
  protected override refresh(): void {
    this.devices.replaceAll(this.qualities.flatMap((quality) => MagicDeviceMgr.ins().getBagIdsByQuality(quality)));
    show(!this.devices.length, this.noneLabel);
    // This can be lower than the number of cells, as the grid lists locked devices too and
    // resolvable leaves them out.
    this.countLabel.text = String(resolvable(this.qualities).length);
  }
  private takeApart(): void {
    const ids = resolvable(this.qualities);
    // ids is fixed at the tap, so a confirmation sends just the devices it was asked about, even
    // if the grid is redrawn in the meantime.
    const send = (): void => this.requestOnce(Net.NetMsg_MAGICDEVICE_ReqDestroyMagicEquip, { ids }, undefined, 'chosen');
    if (!ids.length) return SN.AMTK('magic_device_resolve_none');
    // A single device of another quality is enough to ask first. Each id must still be held,
    // because the result of the lookup is used without a check.
    const isPlain = ids.every((id) => PLAIN_QUALITIES.includes(MagicDeviceMgr.ins().getItemById(id)!.quality));
    if (isPlain) send();
    else confirm({ msg: SN.GS('magic_device_resolve_tip'), confirmFunc: send });
  }
}
