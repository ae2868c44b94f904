import { SN } from '../../boot/SN';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { auxType2Str } from '../../growth/aux1/auxTypes';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { LocalMsg_ALTERNATIVEGIFT_SelItem } from '../../ids/localMessages';
import { Sound_BtnTap } from '../../ids/sounds';
import { Ev_Change } from '../../platform/events';
import { type CheckBox, ItemRenderer, type Label } from '../../platform/ui/controls';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { SkinUtil } from '../../role/skin/SkinUtil';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { ChipBoxCfg } from '../../common/item/ChipBoxCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';

export type Choice = readonly [itemId: number, count: number, selected: boolean];
type Progress = readonly [held: number, target: number];

/** A short name stands a little lower above the progress. */
const SHORT_NAME = 6;
const NAME_Y = { short: 14, long: 10 };

/** What the player has towards an item: a look once is enough, chips are counted. */
function progressOf(itemId: number): Progress | undefined {
  const held = BagMgr.ins().getItemCountByItemId(itemId);
  if (BagCfg.ins().isAuxActItem(itemId)) return [ownsLook(itemId) ?? held, 1];
  const firstType = ChipBoxCfg.ins().getFirstType(itemId);
  return firstType ? [held, Aux2Mgr.ins().getCfg(firstType).getComposeChipNum(ChipBoxCfg.ins().getAuxId(itemId))] : undefined;
}
/** 1 when the player has the look, or its item; nothing for what is no look of a known line. */
function ownsLook(itemId: number): 0 | 1 | undefined {
  const firstType = BagCfg.ins().getAuxActItemFirstType(itemId);
  const registry = registryOf(firstType);
  const cfg = registry?.getCfg(firstType);
  const mgr = registry?.getMgr(firstType);
  if (!cfg || !mgr) return undefined;
  const skinId = cfg.getAllSkinCnfIds().find((id) => cfg.getSkinItemId(id) === itemId);
  return BagMgr.ins().getItemCountByItemId(itemId) > 0 || (skinId !== undefined && mgr.isSkinActive(skinId)) ? 1 : 0;
}
function registryOf(firstType: number): AuxMgr | SkinMgr | undefined {
  if (auxType2Str(firstType)) return AuxMgr.ins();
  return SkinUtil.skinType2Str(firstType) ? SkinMgr.ins() : undefined;
}

/** One of the things to choose from. */
export class AlternativeGiftItem_IR extends ItemRenderer<Choice> {
  declare rewardItem: ItemCell;
  declare nameLabel: Label;
  declare check: CheckBox;
  declare progressLabel: Label;

  protected override onUIComplete(): void {
    this.rewardItem.iconImg.aett(() => {
      SN.playEffect(Sound_BtnTap);
      loadCommonItemTip(this.data[0]);
    });
    this.check.on(Ev_Change, () => SN.DLM(LocalMsg_ALTERNATIVEGIFT_SelItem, { itemId: this.data[0] }));
  }
  override dataChanged(): void {
    const [itemId, count, selected] = this.data;
    initRewardItem1(this.rewardItem, itemId, count);
    this.rewardItem.nameLabel.visible = false;
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = BagCfg.ins().getItemQualityColorLCBG(itemId);
    this.check.selected = selected;
    this.showProgress(progressOf(itemId));
  }
  private showProgress(progress: Progress | undefined): void {
    this.progressLabel.visible = !!progress;
    if (!progress) return;
    showHeld(this.progressLabel, ...progress);
    this.nameLabel.y = this.nameLabel.text.length <= SHORT_NAME ? NAME_Y.short : NAME_Y.long;
  }
}
