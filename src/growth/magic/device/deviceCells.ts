import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { BROWN_COLOR1 } from '../../../common/uiColors';
import { getQualityBaseImg, getQualityImg } from '../../../common/uiQuality';
import { Panel_MagicDeviceEquipTipUI } from '../../../ids/panels';
import type { Label } from '../../../platform/ui/controls';
import { type Enchant, enchantGrade, enchantText } from './enchants';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';
import { MagicDeviceUtil } from './MagicDeviceUtil';

const WHITE = 0xffffff;
/** The weight of quality in the order of lists: more than any capacity. */
const BY_QUALITY = 100_000;

/** The parts of a skin that tell of one device in a list. */
export interface DeviceParts {
  equipComp: ItemCell;
  nameLabel: Label;
  fcLabel: Label;
  /** How many enchantments the device has. */
  attrLenLabel: Label;
}

export function showDeviceCell(cell: ItemCell, id: number): void {
  const { itemId = 0, quality = 1 } = MagicDeviceMgr.ins().getItemById(id) ?? {};
  MagicDeviceUtil.initEquipComp(cell, itemId, quality);
}
/** Shows the device that a part wears, or its empty place. */
export function showPartCell(cell: ItemCell, part: number): void {
  const worn = MagicDeviceMgr.ins().getLibsByPart(part);
  if (worn) showDeviceCell(cell, worn.id);
  else showEmptyPart(cell, part, getQualityImg(1));
}
export function showEmptyPart(cell: ItemCell, part: number, frame: string): void {
  cell.baseImg.source = getQualityBaseImg(1);
  cell.bgImg.source = frame;
  cell.iconImg.source = MagicDeviceUtil.getPartEquipIconByPart(part);
}

/** Colours a label on parchment, where white would not be seen. */
export function paintOnParchment(label: Label, colour: number): void {
  label.textColor = colour === WHITE ? BROWN_COLOR1 : colour;
}
export function showDeviceName(label: Label, id: number): void {
  const { itemId = 0, quality = 1 } = MagicDeviceMgr.ins().getItemById(id) ?? {};
  label.text = MagicDeviceCfg.ins().getMdNameById(itemId);
  paintOnParchment(label, MagicDeviceUtil.getEquipNameColorByQuality(quality));
}
export function showDevice({ equipComp, nameLabel, fcLabel, attrLenLabel }: DeviceParts, id: number): void {
  const mgr = MagicDeviceMgr.ins();
  showDeviceCell(equipComp, id);
  showDeviceName(nameLabel, id);
  fcLabel.text = SN.GS('minefight_zhanli_key') + mgr.getTotalFcByBagId(id);
  attrLenLabel.text = SN.GS('magic_device_fumoshuxingtiaoshu') + mgr.getFumoAttrLen(id) + SN.GS('tiao');
}
export const openDeviceTip = (id: number, isShowBtn = false): void => {
  if (MagicDeviceMgr.ins().getItemById(id)) openPanel(Panel_MagicDeviceEquipTipUI, { id, isShowBtn });
};

/** A label each, in the colour of its grade; labels that are left over are hidden. */
export function showEnchants(labels: readonly Label[], enchants: readonly Enchant[], paint: (label: Label, grade: number) => void): void {
  labels.forEach((label, i) => {
    const enchant = enchants[i];
    show(!!enchant, label);
    if (!enchant) return;
    label.text = enchantText(enchant);
    paint(label, enchantGrade(enchant));
  });
}

/** The spare devices for a part, the best ones first. */
export function sparesOf(part: number): number[] {
  const mgr = MagicDeviceMgr.ins();
  return sortBy(mgr.getBagIdsByPart(part), (id) => -(BY_QUALITY * (mgr.getItemById(id)?.quality ?? 0) + mgr.getTotalFcByBagId(id)));
}
