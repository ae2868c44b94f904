/*
 * Draws rewards in lists, in several styles that share one course. `dataChanged` resets the frame,
 * takes item id and count from `entry`, calls `drawReward` and then sets the sparkle. Subclasses
 * mostly replace `drawReward`, or `entry` where their data has another shape. A cell is drawn
 * again with other data, so whatever one reward shows or hides has to be set for the next one too.
 */
import { SN } from '../../boot/SN';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { getValueStr } from '../uiFormat';
import { getQualityColorLCBG } from '../uiQuality';
import { BagCfg } from './BagCfg';
import { draw, resetFrame, show, sparkle } from './cellParts';
import { itemSource } from './itemSources';
import { isMinggeItem, ItemType_AuxEquipPack } from './itemTypes';
import type { ItemParts } from './records';
import { initRewardAuxItem1 } from './uiAuxCell';
import { initBagItem2, initRewardItem1 } from './uiItemCell';
import { loadCommonItemTip } from './uiItemTip';
import { initRewardMinggeItem } from './uiMinggeCell';

/** [item id, count]; a third number marks a reward that was drawn already. */
export type RewardEntry = readonly number[];
/** A reward that sparkles. */
export interface RewardEffectEntry {
  data: RewardEntry;
  /** Of its particle system, the name behind "UI_". */
  reward_effect?: number | string;
  /**
   * An empty text or 0 means no scale is given, and the particles keep their own.
   */
  reward_effect_scale?: number | '';
  reward_effect_offset_x?: number;
  reward_effect_offset_y?: number;
}

/** A reward in a list; a tap on its icon opens its tip. */
class RewardCell<T = RewardEntry> extends ItemRenderer<T> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare stageLabel?: Label;
  declare gotImg?: Image;

  /**
   * A plain reward is an array and has no `data` key, which tells it from one that sparkles.
   */
  protected get entry(): RewardEntry {
    const data = this.data as RewardEntry | RewardEffectEntry;
    return 'data' in data ? data.data : data;
  }
  protected override onUIComplete(): void {
    // `entry` is read at the tap, not when the handler is added, so the tip fits the reward that
    // the cell shows by then.
    this.iconImg.aett(() => loadCommonItemTip(this.entry[0]));
  }

  override dataChanged(): void {
    // Has to come before `drawReward`, which may put in the colour animation that this call takes
    // out.
    resetFrame(this);
    const [itemId, count] = this.entry;
    this.drawReward(itemId, count);
    // A plain array has none of the effect fields. The key is then empty, and `sparkle` removes
    // the particles of the reward before.
    this.drawEffect(this.data as Partial<RewardEffectEntry>);
  }
  protected drawReward(itemId: number, count: number): void {
    initRewardItem1(this, itemId, count);
  }
  private drawEffect(effect: Partial<RewardEffectEntry>): void {
    const { reward_effect, reward_effect_scale, reward_effect_offset_x = 0, reward_effect_offset_y = 0 } = effect;
    const place = { dx: reward_effect_offset_x, dy: reward_effect_offset_y, scale: reward_effect_scale || undefined };
    // An effect of 12 becomes "UI_12".
    sparkle(this, reward_effect ? `UI_${reward_effect}` : '', place);
  }
}

/** With its name. */
export class CommonRewardItem2_IR extends RewardCell {}
/** For dark backgrounds. */
export class CommonRewardItem2_DCBG_IR extends RewardCell {
  protected override drawReward(itemId: number, count: number): void {
    initRewardItem1(this, itemId, count, true);
  }
}

class NamelessCell<T = RewardEntry> extends RewardCell<T> {
  protected override drawReward(itemId: number, count: number): void {
    super.drawReward(itemId, count);
    // Comes after the drawing, so the name ends up hidden whatever the filler did with it.
    show(false, this.nameLabel);
  }
}
/** Without its name, and marked once it was drawn. */
export class CommonRewardItem1_IR extends NamelessCell {
  override dataChanged(): void {
    super.dataChanged();
    // [1001, 5, 1] shows the mark; an entry of two numbers, or with 0 as the third, hides it.
    show(!!this.data[2], this.gotImg);
  }
}
export class CommonRewardItem1_IR_PARTICLE extends NamelessCell<RewardEffectEntry> {}

/** A pack of aux equipment shows the piece that it holds. */
export class RewardAuxItem_IR_Particle<T = RewardEffectEntry> extends RewardCell<T> {
  /**
   * A pack shows the stage and no count, anything else the count and no stage. The name is
   * switched on for both, because `drawOther` hides it and a pack may come next in the same cell.
   */
  protected override drawReward(itemId: number, count: number): void {
    const isPack = BagCfg.ins().getItemType(itemId) === ItemType_AuxEquipPack;
    show(isPack, this.stageLabel);
    show(!isPack, this.cntLabel);
    show(true, this.nameLabel);
    if (!isPack) return this.drawOther(itemId, count);
    const piece = BagCfg.ins().getFirstReward(itemId);
    if (piece) this.drawPiece(piece);
    else this.drawNothing();
  }
  /**
   * Clears the icon and name of the reward before, and hides the stage label that `drawReward` has
   * just shown.
   */
  private drawNothing(): void {
    draw(this, { icon: '', name: '' });
    show(false, this.stageLabel);
  }
  protected drawPiece([auxType, equipId, quality]: readonly number[]): void {
    initRewardAuxItem1(this, auxType, equipId, quality);
  }
  protected drawOther(itemId: number, count: number): void {
    initRewardItem1(this, itemId, count);
    show(false, this.nameLabel);
  }
}
/** Mingge have frames of their own. */
export class RewardAuxItem_IR extends RewardAuxItem_IR_Particle<RewardEntry> {
  protected override drawOther(itemId: number, count: number): void {
    if (!isMinggeItem(BagCfg.ins().getItemType(itemId))) return super.drawOther(itemId, count);
    initRewardMinggeItem(this, itemId, count);
    show(false, this.nameLabel);
  }
}
/** The stage of a piece in place of its name. */
export class RewardAuxItem2_IR_Particle extends RewardAuxItem_IR_Particle {
  protected override drawPiece(piece: readonly number[]): void {
    super.drawPiece(piece);
    const [auxType, equipId, quality] = piece;
    // Runs after `super`, which writes the name that this replaces. A source that knows no stages
    // gives 0.
    draw(this, { name: (itemSource(auxType).stage?.(equipId) ?? 0) + SN.GS('jie'), nameColor: getQualityColorLCBG(quality) });
  }
  /**
   * Unlike in the parent class, the name stays visible for items that are no packs.
   */
  protected override drawOther(itemId: number, count: number): void {
    initRewardItem1(this, itemId, count);
  }
}

export class RewardMinggeItem_IR extends NamelessCell {
  protected override drawReward(itemId: number, count: number): void {
    if (!isMinggeItem(BagCfg.ins().getItemType(itemId))) return super.drawReward(itemId, count);
    initRewardMinggeItem(this, itemId, count);
    show(false, this.nameLabel);
  }
}

export interface ItemCountEntry {
  itemId: number;
  itemCount: number;
  hideName?: boolean;
}
/** With its name. */
export class ItemCountCell<Entry extends ItemCountEntry = ItemCountEntry> extends RewardCell<Entry> {
  /**
   * Brings the data into the shape of a plain reward, so that drawing and tap work without
   * changes.
   */
  protected override get entry(): RewardEntry {
    return [this.data.itemId, this.data.itemCount];
  }
}
/** Icon, frame and count. */
export class RewardItem_IR extends ItemCountCell {
  protected override drawReward(itemId: number, count: number): void {
    initBagItem2(this, itemId, BagCfg.ins().getItemQuality(itemId));
    // Written after `initBagItem2`, so the empty name wins; a count of 1 or less is left blank.
    draw(this, { name: '', count: count > 1 ? getValueStr(count) : '' });
  }
}
/** What a bag or a shop holds. */
export class CommomBagItem_IR extends ItemCountCell {
  protected override drawReward(itemId: number, count: number): void {
    if (isMinggeItem(BagCfg.ins().getItemType(itemId))) initRewardMinggeItem(this, itemId, count, true);
    else super.drawReward(itemId, count);
    // Set at every drawing, so an entry without `hideName` gets its name back in a cell that hid
    // it before.
    show(!this.data.hideName, this.nameLabel);
  }
}
