/*
 * Shows the device on the selected part with its stars and attributes, and what the next star
 * brings and costs. Everything follows from the selected part: wornId finds its device, and 0
 * stands for an empty part, which changes the tap on the icon, the text of the button and what is
 * visible. Devices are chosen in a list panel opened from here, while upStar sends its request
 * itself. Messages about devices redraw the whole tab, and a change in the bag renews just the
 * price and its dot.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { flash } from '../../../common/growth/flash';
import { isBelowTop } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { BROWN_COLOR1 } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import { Badge } from '../../../ids/badges';
import { LocalMsg_MAGICDEVICE_EquipChange } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { openDeviceTip, paintOnParchment, showDeviceName, showPartCell } from './deviceCells';
import { DeviceStripTab } from './DeviceStripTab';
import { Dot_DeviceStar } from './dotKinds';
import { canUpStar, settle, starLine } from './lines';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { MagicDevicePartTypeList } from './MagicDevicePartTypeList';
import { MagicDeviceStarItem_IR } from './MagicDeviceSlotItem_IR';

/** Puts devices on and gives them stars. From here the player also makes new ones, and sees the resonance of all. */
export class SubMagicDeviceStarUI extends DeviceStripTab {
  readonly pskinName = 'subMagicDeviceStarUISkin';
  declare equipComp: ItemCell;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  /** What a part with a device shows. */
  declare starGrp: Group;
  declare starLabel: Label;
  declare attrLabelList: Parts<Label, 2>;
  declare nextGrp: Group;
  declare nextAttrLabelList: Parts<Label, 2>;
  declare costGrp: Group;
  declare costImgList: Parts<Image, 2>;
  declare costLabelList: Parts<Label, 2>;
  declare maxLvTipLabel: Label;
  /** Says that the part wears nothing. */
  declare noneLabel: Label;
  declare equipBtn: Button;
  declare upStarBtn: Button;
  declare buildBtn: Button;
  declare gongmingBtn: Button;
  protected readonly row = { ir: MagicDeviceStarItem_IR, lit: (part: number): boolean => DotUtil.isMagicDeviceDotActive(part, Dot_DeviceStar) };

  protected ids(): readonly number[] {
    return MagicDevicePartTypeList;
  }
  private get part(): number {
    return this.strip.selected;
  }
  /**
   * Gives 0 if the part wears nothing. It is looked up at each use, so it follows both the
   * selection and a change of device.
   */
  private get wornId(): number {
    return MagicDeviceMgr.ins().getLibsByPart(this.part)?.id ?? 0;
  }

  protected override initCommon(): void {
    super.initCommon();
    // Decided at the tap: a worn device opens its tip, an empty part the list to choose from.
    this.bindTap(this.equipComp.iconImg, () => (this.wornId ? openDeviceTip(this.wornId) : this.openList()));
    this.bindTap(this.equipBtn, () => this.openList());
    this.bindTap(this.upStarBtn, () => this.upStar());
    this.bindPanel(this.buildBtn, Panel.Panel_MagicDeviceBuildResolveUI);
    this.bindPanel(this.gongmingBtn, Panel.Panel_MagicDeviceResonanceUI);
    // The redraws switch the dots of these two buttons, so they have to be added first. The dot of
    // buildBtn follows a badge instead.
    for (const button of [this.equipBtn, this.upStarBtn]) this.addDotImg(button);
  }
  protected override regDots(): void {
    this.regDot(Badge.MagicDeviceForge, this.buildBtn);
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [Net.NetMsg_MAGICDEVICE_onMagicEquipInfoNty, Net.NetMsg_MD_PutOnMagicEquip]) this.addNetMsgHdlr(id, () => this.refreshAll());
    // The amounts held are used only in refreshCost, so the rest of the tab can stay as it is.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshCost());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MAGICDEVICE_EquipChange, () => this.refreshAll());
  }

  protected override refresh(): void {
    const { part, wornId } = this;
    show(!!wornId, this.starGrp, this.upStarBtn);
    show(!wornId, this.noneLabel);
    showPartCell(this.equipComp, part);
    this.refreshName();
    // No part is passed, so this number doesn't depend on the selection, unlike the rest of the
    // tab.
    setFcComp(this.fcComp, MagicDeviceMgr.ins().getTotalFc());
    this.equipBtn.label = SN.GS(wornId ? 'magic_device_replace' : 'magic_device_wear');
    this.switchDotImg(this.equipBtn, MagicDeviceMgr.ins().hasBetter(part));
    this.refreshStars();
    this.refreshCost();
  }
  /** The name of the part's device, or of the empty part. */
  private refreshName(): void {
    const { nameLabel, part, wornId } = this;
    // An empty part has no device to take a name from, so it gets the name of the part itself in
    // brown.
    if (wornId) return showDeviceName(nameLabel, wornId);
    nameLabel.text = MagicDeviceCfg.ins().getPartNameByPartId(part);
    paintOnParchment(nameLabel, BROWN_COLOR1);
  }
  private refreshStars(): void {
    const cfg = MagicDeviceCfg.ins();
    const { part } = this;
    // An empty part falls back to quality 0 with 0 stars, so the steps below need no case of their
    // own for it.
    const { quality = 0, lv = 0 } = MagicDeviceMgr.ins().getItemById(this.wornId) ?? {};
    const goesOn = isBelowTop(starLine, part);
    // The top belongs to the part's line: a device with 3 stars under a top of 10 reads 3/10.
    this.starLabel.text = `${lv}/${starLine.top(part)}`;
    const none = SN.GS('wu');
    fillAttrs(this.attrLabelList, cfg.getAttrsByQualityLv(quality, lv, part), { sep: '+', none });
    // With 4 stars this asks for the attributes of 5. It runs at the top as well, where showEnd is
    // then told that the line has ended for nextGrp and costGrp.
    fillAttrs(this.nextAttrLabelList, cfg.getAttrsByQualityLv(quality, lv + 1, part), { sep: '+' });
    showEnd(!goesOn, [this.nextGrp, this.costGrp], [this.upStarBtn]);
    show(!goesOn, this.maxLvTipLabel);
  }
  private refreshCost(): void {
    const images = this.costImgList;
    const labels = this.costLabelList;
    // Price entries, icons and labels match by position. The skin has two of each, so a third
    // entry would find no icon and throw.
    starLine.price(this.part).forEach(([itemId, need], i) => {
      images[i].source = BagCfg.ins().getMoneyIconUrl(itemId);
      showHeld(labels[i], BagMgr.ins().getItemCountByItemId(itemId), need);
    });
    // Whether a star can be given depends on the items held, so the dot is switched here, where a
    // change in the bag reaches it too.
    this.switchDotImg(this.upStarBtn, canUpStar(this.part));
  }

  /**
   * Passes the part and not the device, so it works for an empty part as well.
   */
  private openList(): void {
    openPanel(Panel.Panel_MagicDeviceEquipListUI, { partId: this.part });
  }
  private upStar(): void {
    const { wornId: id } = this;
    // The top is checked before the price, so a finished device gives its own message and settle
    // isn't reached.
    if (!isBelowTop(starLine, this.part)) return SN.AMTK('n_tiptxt_lv_max');
    // The cell flashes only once the reply is there. The new stars are not drawn by this callback
    // but by the redraw that the device messages cause.
    if (settle(starLine.price(this.part))) this.requestOnce(Net.NetMsg_MAGICDEVICE_ReqUpStarMagicEquip, { id }, () => flash(this.equipComp));
  }
}
