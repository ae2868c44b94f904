/*
 * Lists the neidans that can go into one slot of a pet. The pet's quality and the slot's type
 * narrow the manager's unworn neidans, which are then sorted and wrapped with the pet's id, so
 * that each row can send its own request. The list is built once as the panel opens.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { StrUtil } from '../../boot/StrUtil';
import { show } from '../../common/item/cellParts';
import { sortBy } from '../../common/lists/sortBy';
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanMgr } from './PetNeidanMgr';
import { type NeidanChoice, PetNeidanSelItem_IR } from './PetNeidanSelItem_IR';
import { PetNeidanUtil } from './PetNeidanUtil';

/**
 * Fc decides the order and quality mostly breaks ties. An fc of 501 with quality 3 weighs
 * 5,013,000 and beats an fc of 500 with quality 4 at 5,004,000. One point of fc outweighs up to
 * nine steps of quality.
 */
const BY_FC = 10_000;
const BY_QUALITY = 1000;

/** The neidans that fit a slot of a pet, the strongest first. */
export class PetNeidanSelUI extends PanelUILayer<{ petIdSel: number; selIndex: number }> {
  readonly pskinName = 'petNeidanSelUISkin';
  declare bgComp?: BgComp;
  declare typeLabel: Label;
  declare tipLabel: Label;
  declare itemScroller: Scroller;
  declare noneLabel?: Label;

  protected override initCommon(): void {
    // `selIndex` serves as a neidan type, not as a position in a list: it picks the title here and
    // filters the neidans in `choices`.
    const { petIdSel, selIndex } = this.data;
    const quality = Aux2Mgr.ins().getCfg(AuxType_pet).getQuality(petIdSel);
    this.bindFrame(this.bgComp);
    this.typeLabel.text = PetNeidanCfg.ins().getNeidanTypeName(selIndex);
    this.showTip(quality);
    const dp = new ArrayCollection<NeidanChoice>(this.choices(quality));
    const layout = new VerticalLayout({ gap: -4, paddingLeft: 2, paddingTop: 2 });
    this.bindList(this.itemScroller, { dp, ir: PetNeidanSelItem_IR, irsn: 'pet_neidan_item03', layout });
    // The label for an empty list depends on the filtered choices, so it also shows when the
    // player has neidans but none fits.
    show(!dp.length, this.noneLabel);
  }
  private showTip(quality: number): void {
    const name = StrUtil.ins().getString(PetNeidanUtil.getQualityNameStr(quality));
    const coloured = UIUtil.fontTag(UIUtil.getPetQualityColorLCBGStr(quality), name);
    this.tipLabel.htmlText = StrUtil.ins().getParamStr('pet_neidan_equip_tip', coloured, coloured);
  }
  private choices(quality: number): NeidanChoice[] {
    const neidans = PetNeidanMgr.ins().getUnEquipedNeidansByType(quality, this.data.selIndex);
    const weight = ({ itemId, lv, stage }: NeidanChoice['item']): number =>
      BY_FC * PetNeidanUtil.calcPetNeidanFc(itemId, lv, stage) + BY_QUALITY * PetNeidanCfg.ins().getNeidanQuality(itemId);
    // The weight is negated to put the largest first.
    return sortBy(neidans, (item) => -weight(item)).map((item) => ({ petIdSel: this.data.petIdSel, item }));
  }
}
