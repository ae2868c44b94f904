import { SN } from '../../boot/SN';
import { fillAttrs } from '../../common/growth/attrLines';
import { type AttrPair, type AttrPairs, fcOfEach } from '../../common/growth/fcSums';
import { toAttrValStr } from '../../common/uiFormat';
import { WxlbUtil } from '../../growth/fly/fiveElements/WxlbUtil';
import type { Label } from '../../platform/ui/controls';

/** Attributes above this type are hundredths of a per cent, and always shown with two decimals. */
const LAST_PLAIN_ATTR = 200;
const VALUE_COLOUR = '0b9f00';

interface AttrsForm {
  /** There is no next level: the first label says so. */
  isTop?: boolean;
  sep?: string;
  /** The values are green. */
  rich?: boolean;
}

/** What the four systems of the pets' destiny have in common. */
export class PetDestinyUtil {
  /** An attribute without a type or value leaves its label empty. */
  static refreshAttrsLabels(attrs: readonly AttrPair[], labels: readonly Label[], { isTop, sep = '+', rich }: AttrsForm = {}): void {
    const shown = isTop ? [] : attrs.map((pair): AttrPair => (pair[1] ? pair : [0, 0]));
    const none = isTop ? SN.GS('aux_skill_maxlv') : '';
    fillAttrs(labels, shown, { keepPlace: true, none, sep, colour: rich ? VALUE_COLOUR : undefined, valueText });
  }
  /** The capacity of the attributes: each alone is rounded down, then they are added. */
  static calFc(attrs: AttrPairs): number {
    return fcOfEach(attrs);
  }
  /** One entry for each type, in the order of the types. */
  static merge(attrs: AttrPairs): AttrPair[] {
    return WxlbUtil.merge([attrs]);
  }
}

const valueText = (attrType: number, value: number): string =>
  attrType > LAST_PLAIN_ATTR ? `${(value / 100).toFixed(2)}%` : toAttrValStr(attrType, value);
