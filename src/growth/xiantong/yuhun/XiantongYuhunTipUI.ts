/*
 * Describes one soul jade in a tip that is filled once and closes on a tap. The data either names
 * a jade by its id, and then the manager supplies everything, or spells out item, level and
 * attributes. The getter described brings both forms into one shape, so initCommon need not know
 * which it was.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { ItemRecord } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import type { AttrVal } from '../../aux2/attrVals';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';
import { showYuhunCell, yuhunFc, yuhunName, yuhunValue } from './yuhunTexts';

/** One in the bag, or one that is only described. */
export interface YuhunTip {
  /**
   * When this is set and not 0, the other three fields are ignored.
   */
  yuhunUId?: number;
  itemId?: number;
  lv?: number;
  advAttrs?: ItemRecord['advAttrs'];
}
interface Described {
  itemId: number;
  lv: number;
  attrs: readonly AttrVal[];
}

/** Tells of one soul jade. */
export class XiantongYuhunTipUI extends PanelUILayer<YuhunTip> {
  readonly pskinName = 'xiantongYuhunTipUISkin';
  /** By which the ground grows for each attribute. */
  static readonly ATTR_TO_BGIMG_HEIGH = 30;
  declare baseImg: Image;
  declare yuhunComp: ItemCell;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare yuhunAttrLabelList: Parts<Label, 5>;

  /**
   * Leaves out yuhunUId, which is what makes described use the values given here.
   */
  static genYuhunTipData(itemId: number, lv: number, advAttrs: ItemRecord['advAttrs']): YuhunTip {
    return { itemId, lv, advAttrs };
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { itemId, lv, attrs } = this.described;
    const labels = this.yuhunAttrLabelList;
    showYuhunCell(this.yuhunComp, itemId);
    this.nameLabel.text = yuhunName(itemId, lv);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(XiantongYuhunCfg.ins().getYuhunQuality(itemId));
    // Labels without an attribute are emptied, so no text of the skin is left in them.
    labels.forEach(
      (label, i) => (label.text = attrs[i] ? `${UIUtil.attrName(attrs[i].attrType)} ${yuhunValue(attrs[i].attrType, attrs[i].attrVal)}` : ''),
    );
    // Counts just the attributes that have a label, so the capacity agrees with the lines shown.
    UIUtil.setFcComp(this.fcComp, yuhunFc(attrs.slice(0, labels.length)));
    // Adds to the height from the skin, 90 for three attributes. It is a sum and not a set value,
    // so running it twice would add it twice.
    this.baseImg.height += XiantongYuhunTipUI.ATTR_TO_BGIMG_HEIGH * attrs.length;
  }
  private get described(): Described {
    const { yuhunUId = 0, itemId = 0, lv = 0, advAttrs = [] } = this.data;
    const mgr = XiantongYuhunMgr.ins();
    if (yuhunUId) return { itemId: mgr.getItemId(yuhunUId), lv: mgr.getYuhunLv(yuhunUId), attrs: mgr.getYuhunAttrs(yuhunUId) };
    return { itemId, lv, attrs: advAttrs.map(({ ck, cv }) => ({ attrType: ck, attrVal: cv })) };
  }
}
