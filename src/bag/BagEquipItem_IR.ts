import { SN } from '../boot/SN';
import { AuxMgr } from '../growth/aux1/AuxMgr';
import { FlyEquipCfg } from '../growth/fly/flyEquip/FlyEquipCfg';
import * as Panel from '../ids/panels';
import { type Image, ItemRenderer, type Label } from '../platform/ui/controls';
import { AwakeGoldEquipCfg } from '../role/profession/AwakeGoldEquipCfg';
import { openPanel } from '../common/openPanel';
import { removeMcFromGrp, removeParticleFromGrp } from '../common/uiEffect';
import * as Quality from '../common/uiQuality';
import { draw, show, write } from '../common/item/cellParts';
import { EquipSrc_Awake, EquipSrc_Fly, EquipSrc_God, EquipSrc_Role } from '../common/item/equipSrc';
import type { BagItem, ItemParts } from '../common/item/records';
import { initBagEquipItem1, initBagGodEquipItem1 } from '../common/item/uiAuxCell';
import { addFlyEquipMcToGrp, addGodEquipParticleToGrp } from '../common/item/uiItemCell';

export interface EquipEntry {
  /** The equipment source. */
  type: number;
  equipment: BagItem;
}
type Row = BagEquipItem_IR;

const drawers: Readonly<Record<number, (row: Row, piece: BagItem) => void>> = {
  [EquipSrc_Role]: (row, { itemId, quality }) => initBagEquipItem1(row, itemId, quality),
  [EquipSrc_God]: (row, { itemId }) => {
    initBagGodEquipItem1(row, itemId);
    addGodEquipParticleToGrp(row);
  },
  [EquipSrc_Awake]: (row, { itemId }) => {
    write(row.lvLabel, `Lv.${AwakeGoldEquipCfg.ins().getEquipmentLv(itemId)}`);
    draw(row, { icon: AwakeGoldEquipCfg.ins().getEquipmentIconUrl(itemId) });
  },
  [EquipSrc_Fly]: (row, { itemId }) => {
    write(row.lvLabel, `Lv.${FlyEquipCfg.ins().getEquipmentLv(itemId)}`);
    draw(row, { icon: FlyEquipCfg.ins().getEquipmentIconUrl(itemId) });
    addFlyEquipMcToGrp(row);
  },
};
/** Pieces of growth lines have a stage and a level. */
function drawAuxPiece(row: Row, { itemId, equipSrc, quality, stage, lv }: BagItem): void {
  const cfg = AuxMgr.ins().getCfg(equipSrc);
  show(true, row.lvLabel2, row.lvLabel3, row.nameLabel);
  write(row.lvLabel, stage + SN.GS('jie'));
  write(row.lvLabel2, stage + SN.GS('jie'));
  write(row.lvLabel3, `+${lv}`);
  if (cfg) draw(row, { icon: cfg.getEquipmentIconUrl(itemId), frame: cfg.getQualityImg(quality), name: cfg.getEquipmentTypeName(itemId) });
}

type Tip = (piece: BagItem) => void;
const tips: Readonly<Record<number, Tip>> = {
  [EquipSrc_Role]: ({ itemId, quality }) => openPanel(Panel.Panel_EquipTipUI, { equipment: { itemId, quality } }),
  [EquipSrc_God]: ({ itemId, advAttrs, id }) => openPanel(Panel.Panel_GodEquipTipUI, { equipment: { itemId, advAttrs, equipId: id } }),
  [EquipSrc_Awake]: ({ itemId }) => openPanel(Panel.Panel_AwakeGoldEquipTipUI, { itemId }),
  [EquipSrc_Fly]: ({ itemId }) => openPanel(Panel.Panel_FlyEquipTipUI, { itemId }),
};
const auxTip: Tip = ({ itemId, quality, stage, lv, equipSrc, id, advAttrs }) =>
  openPanel(Panel.Panel_AuxEquipTipUI, { equipment: { itemId, quality, stage, lv, equipSrc, id, advAttrs } });

/** A piece of equipment that nobody wears. */
export class BagEquipItem_IR extends ItemRenderer<EquipEntry> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare lvLabel2: Label;
  declare lvLabel3: Label;
  declare nameLabel: Label;
  declare nameImg: Image;

  protected override onUIComplete(): void {
    for (const label of [this.lvLabel2, this.lvLabel3, this.nameLabel]) label.touchEnabled = false;
    this.iconImg.aett(() => this.openTip());
  }
  protected openTip(): void {
    const { type, equipment } = this.data;
    (tips[type] ?? auxTip)(equipment);
  }
  override dataChanged(): void {
    const { type, equipment } = this.data;
    show(false, this.lvLabel2, this.lvLabel3, this.nameLabel, this.nameImg);
    removeParticleFromGrp(this, Quality.GOD_EQUIP_PARTICLE);
    removeMcFromGrp(this, Quality.DEF_FLY_EQUIP_MC);
    const palette = type === EquipSrc_Awake ? Quality.awakePalette : Quality.itemPalette;
    draw(this, { base: palette.base(equipment.quality), frame: palette.frame(equipment.quality) });
    this.lvLabel.textColor = palette.light(equipment.quality);
    (drawers[type] ?? drawAuxPiece)(this, equipment);
  }
}
