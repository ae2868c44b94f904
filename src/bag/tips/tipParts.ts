/*
 * Fills the parts that item tips have in common: cell, name, description and source. Callers use
 * showItemInTip for the first two and describeItemInTip for the rest, which stretches the frame as
 * text is added. Positions are measured from the frame's current bottom, so the order of steps
 * matters.
 */
import { MagicUtil } from '../../growth/magic/magic/MagicUtil';
import type { SceneNode } from '../../platform/SceneNode';
import type { Image, Label } from '../../platform/ui/controls';
import { growTip } from '../../common/tip/growTip';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { isMagicRingItem } from '../../common/item/itemTypes';
import { initBagItem2 } from '../../common/item/uiItemCell';
import { initColourItemName } from '../../common/item/uiNameColor';

/** What every tip of an item shows. */
export interface TipParts {
  frmImg: Image;
  itemComp: ItemCell;
  nameLabel: Label;
  descLabel: Label;
}
/**
 * Asks for the cell and the name label alone, and leaves the frame and the description untouched.
 */
export function showItemInTip({ itemComp, nameLabel }: TipParts, itemId: number): void {
  const quality = BagCfg.ins().getItemQuality(itemId);
  const name = BagCfg.ins().getItemName(itemId);
  initBagItem2(itemComp, itemId, quality);
  if (isMagicRingItem(BagCfg.ins().getItemType(itemId))) {
    nameLabel.htmlText = MagicUtil.getNameTextFlow(name, quality, itemId, true); // in the colours of their frames
    return;
  }
  nameLabel.text = name;
  initColourItemName(nameLabel, quality, true);
}

/** Where an item comes from, below its description. */
interface SourceParts {
  lineImg: SceneNode;
  /** The caption. */
  descLabel2: Label;
  descLabel3: Label;
}
function showSourceInTip(tip: TipParts & SourceParts, itemId: number): void {
  const { frmImg, lineImg, descLabel2: caption, descLabel3: text } = tip;
  const source = BagCfg.ins().getSourceDesc1(itemId);
  // Without a source all three parts are hidden and the frame keeps its height.
  lineImg.visible = caption.visible = text.visible = !!source;
  if (!source) return;
  // Read before the frame grows. With a frame at 0 of height 200 and a caption of height 20, the
  // line lies at 200, the caption at 210 and the text at 240, and the frame grows to 260 before
  // the text is added.
  lineImg.y = frmImg.y + frmImg.height;
  caption.y = lineImg.y + caption.height / 2;
  text.y = lineImg.y + 2 * caption.height;
  frmImg.height += 3 * caption.height;
  text.htmlText = source;
  // The text must be set before its height is read, or the frame would grow by the height of the
  // old text.
  frmImg.height += text.textHeight;
}
/** The description first: it moves what is below. */
export function describeItemInTip(tip: TipParts & SourceParts, itemId: number): void {
  growTip(tip.frmImg, tip.descLabel, BagCfg.ins().getItemDesc(itemId));
  showSourceInTip(tip, itemId);
}
