import { SN } from '../../boot/SN';
import { attrLine } from '../../common/growth/attrLines';
import type { AttrPair } from '../../common/growth/fcSums';
import { GREEN_COLOR1_STR } from '../../common/uiColors';
import { fontTag } from '../../common/uiRichText';
import type { Label } from '../../platform/ui/controls';

export const GREEN_PLUS = { sep: '+', colour: GREEN_COLOR1_STR };

export class GuildSkillAdvanceUtil {
  /** Writes an attribute. Without one the top is reached; one without a type or below 0 changes nothing. */
  static refreshAttrsLabels(attr: AttrPair | undefined, label: Label): void {
    if (!attr) label.htmlText = fontTag(GREEN_COLOR1_STR, SN.GS('aux_skill_maxlv'));
    else if (attr[0] && attr[1] >= 0) label.htmlText = attrLine(attr, GREEN_PLUS);
  }
}
