/*
 * Turns attribute pairs and keyed texts into rows and draws one such row. attrRows makes the plain
 * rows, a caller may append one with otherStr, and the renderer chooses its labels by the shape it
 * gets. rateText gives the same kind of filled-in text to code that has no list.
 */
import { SN } from '../../../boot/SN';
import type { AttrPair } from '../../../common/growth/fcSums';
import { show, write } from '../../../common/item/cellParts';
import { attrName, checkAttrTypeProportion } from '../../../common/uiFormat';
import { ItemRenderer } from '../../../platform/ui/ItemRenderer';
import type { Label } from '../../../platform/ui/controls';

interface AttrLine {
  attrType: number;
  attrVal: number;
}
/** `otherStr`: the key of a text with a value in it. */
export type XcAttr = AttrLine | { otherStr: string; otherVal: number };

export const attrRows = (attrs: readonly AttrPair[]): XcAttr[] => attrs.map(([attrType, attrVal]) => ({ attrType, attrVal }));
/** Daoheng that something adds to each period. */
export const rateText = (rate: number): string => SN.GS('xiuchan_xiulian_rate').replace('PARAM1', String(rate));

/** An attribute, or another effect. */
export class XcAttrItem_IR extends ItemRenderer<XcAttr> {
  declare attrTypeLabel: Label;
  declare atteValLabel: Label;
  declare otherLabel?: Label;

  override dataChanged(): void {
    // The presence of the key decides, not its value, so an attribute row must not carry otherStr
    // at all.
    const isOther = 'otherStr' in this.data;
    show(!isOther, this.attrTypeLabel, this.atteValLabel);
    show(isOther, this.otherLabel);
    if ('otherStr' in this.data) {
      const text = SN.GS(this.data.otherStr).replace('PARAM1', String(this.data.otherVal));
      if (this.otherLabel) this.otherLabel.htmlText = text;
    } else this.showAttr(this.data);
  }
  private showAttr({ attrType, attrVal }: AttrLine): void {
    write(this.attrTypeLabel, attrName(attrType));
    // Proportional attributes are held in hundredths of a per cent and rounded to whole ones: 1250
    // becomes +13%, while a plain 1250 stays +1250.
    write(this.atteValLabel, checkAttrTypeProportion(attrType) ? `+${Math.round(attrVal / 100)}%` : `+${attrVal}`);
  }
}
