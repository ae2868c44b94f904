import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { isMagicRingItem } from '../../../common/item/itemTypes';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { getQualityColorDCBG } from '../../../common/uiQuality';
import { LocalMsg_OPTIONALTREASURE_SelChange } from '../../../ids/localMessages';
import { Ev_Change } from '../../../platform/events';
import { type Image, ItemRenderer, type Parts, type RadioButton, RadioButtonGroup, type Scroller } from '../../../platform/ui/controls';
import { OptionalTreasureCfg } from './OptionalTreasureCfg';

const CHANCE_Y = 90;
const RING_QUALITY = 3;
/** Up to so many types have their names in one line; more need two. */
const TYPES_IN_LINE = 3;
const SKIN = 'resource/custom_skins/item/festival_optional_treasure_item';

/** A prize with its chance. */
export class OptionTreasureRewardAuxItem_IR extends RewardAuxItem_IR {
  override dataChanged(): void {
    super.dataChanged();
    const [itemId, , chance = 0] = this.data;
    const { nameLabel } = this;
    nameLabel.text = `${(chance / 100).toFixed(2)}%`;
    nameLabel.visible = true;
    nameLabel.y = CHANCE_Y;
    const quality = isMagicRingItem(BagCfg.ins().getItemType(itemId!)) ? RING_QUALITY : BagCfg.ins().getItemQuality(itemId!);
    nameLabel.textColor = getQualityColorDCBG(quality);
  }
}

interface Grade {
  /** The quality that the row is about. */
  id: number;
  /** The types of prizes to choose from. */
  actIds: readonly number[];
  activityId: number;
  /** The chosen type of each quality, as the panel will send it. */
  choice: ReadonlyMap<number, number>;
}
/** The types of one quality, and the prizes of the chosen one. */
export class OptionTreasureItem_IR extends ItemRenderer<Grade> {
  declare titleImg: Image;
  declare choseRadioList: Parts<RadioButton>;
  declare itemScroller: Scroller;

  override dataChanged(): void {
    const { id, actIds, activityId, choice } = this.data;
    this.skinName = `${SKIN}${actIds.length > TYPES_IN_LINE ? 2 : ''}.exml`;
    this.titleImg.source = OptionalTreasureCfg.ins().getTitleImg(id);
    const group = new RadioButtonGroup();
    this.choseRadioList.forEach((radio, place) => {
      show(place < actIds.length, radio);
      radio.value = place;
      radio.group = group;
      radio.label = OptionalTreasureCfg.ins().getName(actIds[place] ?? 0, activityId);
    });
    const chosen = choice.get(id) ?? 0;
    group.selectedValue = actIds.indexOf(chosen);
    group.on(Ev_Change, () => this.pick(actIds[Number(group.selectedValue)]!));
    this.pick(chosen);
  }
  private pick(type: number): void {
    const rewards = OptionalTreasureCfg.ins().getReward(type, this.data.activityId);
    rewardStrip(this.itemScroller, rewards, { irsn: 'reward_auxitem06', ir: OptionTreasureRewardAuxItem_IR, gap: 8 });
    SN.DLM(LocalMsg_OPTIONALTREASURE_SelChange, { quality: this.data.id, id: type });
  }
}
