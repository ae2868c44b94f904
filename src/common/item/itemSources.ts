import { SN } from '../../boot/SN';
import type { AuxBaseCfg } from '../../growth/aux1/AuxBaseCfg';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { ArmourGemCfg } from '../../growth/aux1/armour/ArmourGemCfg';
import { FmSystemCfg } from '../../growth/fly/fengmo/FmSystemCfg';
import { FmSystemUtil } from '../../growth/fly/fengmo/FmSystemUtil';
import { FlyEquipCfg } from '../../growth/fly/flyequip/FlyEquipCfg';
import { GodEquipCfg } from '../../growth/god/equip/GodEquipCfg';
import { MagicDeviceCfg } from '../../growth/magic/device/MagicDeviceCfg';
import { MagicDeviceUtil } from '../../growth/magic/device/MagicDeviceUtil';
import { MinggeCfg } from '../../growth/magic/mingge/MinggeCfg';
import { XiuchanCfg } from '../../growth/magic/xiuchan/XiuchanCfg';
import { TalismanCfg } from '../../growth/tianming/talisman/TalismanCfg';
import { XiantongMijiCfg } from '../../growth/xiantong/miji/XiantongMijiCfg';
import { XiantongYuhunCfg } from '../../growth/xiantong/yuhun/XiantongYuhunCfg';
import { PetExcNeidanCfg } from '../../pet/neidan/PetExcNeidanCfg';
import { PetNeidanCfg } from '../../pet/neidan/PetNeidanCfg';
import { EquipCfg } from '../../role/equip/EquipCfg';
import { AwakeGoldEquipCfg } from '../../role/profession/AwakeGoldEquipCfg';
import * as Quality from '../uiQuality';
import { BagCfg } from './BagCfg';
import * as Src from './equipSrc';
import type { ItemRecord } from './records';

/** Where icon, name and quality of one equipment source come from. */
export interface ItemSource {
  icon(itemId: number): string;
  name(itemId: number): string;
  /** Missing where the quality comes from the record. */
  quality?(itemId: number): number;
  /** What a cell writes in place of the name. */
  caption?(item: ItemRecord): string;
  /** Only pieces of growth lines have a stage. */
  stage?(itemId: number): number;
  palette?: Quality.Palette;
  /** The colour of its name in a floating tip, as six digits. */
  tipColor?(quality: number): string;
  /** A gain tip takes the quality that the server sent, not that of the tables. */
  gainHasQuality?: true;
  /** Icon and name in a gain tip, where they differ from those in a cell. */
  gain?: Pick<ItemSource, 'icon' | 'name'>;
}

const plain: ItemSource = {
  icon: (id) => BagCfg.ins().getItemIconUrl(id),
  name: (id) => BagCfg.ins().getItemName(id),
  quality: (id) => BagCfg.ins().getItemQuality(id),
};

const sources: Readonly<Record<number, ItemSource>> = {
  [Src.EquipSrc_Item]: plain,
  [Src.EquipSrc_OtherBag]: plain,
  [Src.EquipSrc_FiveLineBook]: plain,
  [Src.EquipSrc_StrangeFire]: { ...plain, tipColor: Quality.getStrangeFireQualityColorLCBG },
  [Src.EquipSrc_Role]: {
    icon: (id) => EquipCfg.ins().getEquipmentIconUrl(id),
    name: (id) => EquipCfg.ins().getEquipmentName(id),
    caption: ({ itemId }) => `Lv.${EquipCfg.ins().getEquipmentLv(itemId)}`,
  },
  [Src.EquipSrc_God]: {
    icon: (id) => GodEquipCfg.ins().getIconUrl(id),
    name: (id) => GodEquipCfg.ins().getName(id),
    quality: () => Quality.GODEQUIP_QUALITY,
    caption: ({ itemId }) => `Lv.${GodEquipCfg.ins().getLvByType(GodEquipCfg.ins().getType(itemId))}`,
  },
  [Src.EquipSrc_Talisman]: {
    icon: (id) => TalismanCfg.ins().getFabaoIconUrl(id),
    name: (id) => TalismanCfg.ins().getFabaoName(id),
    quality: (id) => TalismanCfg.ins().getFabaoQuality(id),
    gainHasQuality: true,
  },
  [Src.EquipSrc_Miji]: {
    ...plain,
    gain: { icon: (id) => XiantongMijiCfg.ins().getMijiIconUrl(id), name: (id) => XiantongMijiCfg.ins().getMijiName(id) },
    gainHasQuality: true,
  },
  [Src.EquipSrc_Yuhun]: {
    icon: (id) => XiantongYuhunCfg.ins().getYuhunIconUrl(id),
    name: (id) => XiantongYuhunCfg.ins().getYuhunName(id),
    quality: (id) => XiantongYuhunCfg.ins().getYuhunQuality(id),
    gainHasQuality: true,
  },
  [Src.EquipSrc_Mingge]: {
    icon: (id) => MinggeCfg.ins().getIconUrl(id),
    name: (id) => MinggeCfg.ins().getName(id),
    quality: (id) => MinggeCfg.ins().getQuality(id),
    palette: Quality.minggePalette,
    tipColor: Quality.getMinggeQualityColorLCBGStr,
    gainHasQuality: true,
  },
  [Src.EquipSrc_GoldenMingge]: {
    icon: (id) => MinggeCfg.ins().getGoldenIconUrl(id),
    name: (id) => MinggeCfg.ins().getGoldenName(id),
    quality: (id) => MinggeCfg.ins().getGoldenQuality(id),
    palette: Quality.minggePalette,
    tipColor: Quality.getMinggeQualityColorLCBGStr,
    gainHasQuality: true,
  },
  [Src.EquipSrc_PetNeidan]: {
    icon: (id) => PetNeidanCfg.ins().getNeidanIconUrl(id),
    name: (id) => PetNeidanCfg.ins().getNeidanName(id),
    quality: (id) => PetNeidanCfg.ins().getNeidanQuality(id),
  },
  [Src.EquipSrc_PetExcNeidan]: {
    icon: (id) => PetExcNeidanCfg.ins().getNeidanIconUrl(id),
    name: (id) => PetExcNeidanCfg.ins().getNeidanName(id),
    quality: (id) => PetExcNeidanCfg.ins().getNeidanQuality(id),
  },
  [Src.EquipSrc_Awake]: {
    icon: (id) => AwakeGoldEquipCfg.ins().getEquipmentIconUrl(id),
    name: (id) => AwakeGoldEquipCfg.ins().getEquipmentName(id),
    quality: () => Quality.AWAKEGOLDEQUIP_QUALITY,
    palette: Quality.awakePalette,
    tipColor: (quality) => Quality.getQualityTipColorStr(quality - 1),
  },
  [Src.EquipSrc_Fly]: {
    icon: (id) => FlyEquipCfg.ins().getEquipmentIconUrl(id),
    name: (id) => FlyEquipCfg.ins().getEquipmentName(id),
    quality: () => Quality.FLYEQUIP_QUALITY,
  },
  [Src.EquipSrc_ArmourGem]: {
    icon: (id) => ArmourGemCfg.ins().getIconUrl(id),
    name: (id) => ArmourGemCfg.ins().getName(id),
    quality: (id) => ArmourGemCfg.ins().getQuality(id),
  },
  [Src.EquipSrc_MagicDevice]: {
    icon: (id) => MagicDeviceCfg.ins().getItemIconUrl(id),
    name: (id) => MagicDeviceCfg.ins().getMdNameById(id),
    quality: (id) => MagicDeviceCfg.ins().getMdQualityById(id),
    tipColor: (quality) => MagicDeviceUtil.getEquipNameColorStrByQuality(quality),
  },
  [Src.EquipSrc_Hunyu]: {
    icon: (id) => FmSystemCfg.ins().getHunyuIconById(id),
    name: (id) => FmSystemCfg.ins().getHunyuNameById(id),
    tipColor: (quality) => FmSystemUtil.getHunyuNameColorStrByQuality(quality),
  },
  [Src.EquipSrc_Fuzhou]: {
    icon: (id) => XiuchanCfg.ins().getFuzhouIconUrl(id),
    name: (id) => XiuchanCfg.ins().getFuzhouName(id),
    quality: (id) => XiuchanCfg.ins().getFuzhouQuality(id),
    gainHasQuality: true,
  },
};

/** A piece of a growth line, which has its stage in place of a name. */
const piece = (cfg: AuxBaseCfg): ItemSource => ({
  icon: (id) => cfg.getEquipmentIconUrl(id),
  name: (id) => cfg.getEquipmentName(id),
  stage: (id) => cfg.getEquipmentStage(id),
  caption: ({ stage = 0 }) => stage + SN.GS('jie'),
});

/** Sources without a row are growth lines; what is none of them either is shown as a plain item. */
export function itemSource(equipSrc: number): ItemSource {
  if (equipSrc in sources) return sources[equipSrc];
  const auxCfg = AuxMgr.ins().getCfg(equipSrc);
  return auxCfg ? piece(auxCfg) : plain;
}

/** In a cell: the tables' quality, or the record's own. */
export const qualityOf = (item: ItemRecord): number => itemSource(item.equipSrc ?? 0).quality?.(item.itemId) ?? item.quality ?? 1;
