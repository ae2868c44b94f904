import { initGodEquipItem } from '../../../common/item/uiAuxCell';
import { addGodEquipParticleToGrp } from '../../../common/item/uiItemCell';
import { show } from '../../../common/item/cellParts';
import { hasParticleInGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import { GOD_EQUIP_PARTICLE } from '../../../common/uiQuality';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { emptySlotIcon } from '../../../role/equip/slots';
import { GodEquipUtil } from './GodEquipUtil';

export interface SlotMarks {
  /** The bag has a better piece. */
  better?: boolean;
  /** The part can be raised. */
  ready?: boolean;
}

/** A part with the god equipment that it wears, or with its empty place. */
export class GodSlotCell extends Component {
  declare baseImg: Image;
  declare baseImg2: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare upImg?: Image;
  declare selImg?: Image;
  declare dotImg?: Image;

  /** The level and the marks lie above the effect. */
  protected override onUIComplete(): void {
    this.$sortChildren = true;
  }

  /** Shows the part's piece at any level, also at one that the part has not reached. */
  showPiece(part: number, lv: number, awakeLv: number, caption = `Lv.${lv}`): void {
    initGodEquipItem(this, part, lv, awakeLv);
    if (!hasParticleInGrp(this, GOD_EQUIP_PARTICLE)) addGodEquipParticleToGrp(this);
    this.lvLabel.text = caption;
  }
  /** The page of awakening has pictures of its own. */
  showAwakenedIcon(part: number): void {
    const icon = GodEquipUtil.getGodEquipAwakeIconUrl(part);
    this.iconImg.source = IntfcProxy.getRESHash().getResPath(`resource/image/awakegodequip/${icon}.png`);
  }
  showEmpty(part: number): void {
    removeParticleFromGrp(this, GOD_EQUIP_PARTICLE);
    this.lvLabel.text = this.iconImg.source = '';
    this.bgImg.source = emptySlotIcon(part);
    show(true, this.bgImg);
    show(false, this.baseImg, this.baseImg2);
  }
  showMarks({ better = false, ready = false }: SlotMarks): void {
    show(better, this.upImg);
    show(ready, this.dotImg);
  }
}
