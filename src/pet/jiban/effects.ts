import { SN } from '../../boot/SN';
import * as UIUtil from '../../common/UIUtil';
import { Label } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { JibanFamily } from './families';
import { PartnerJibanCfg } from './PartnerJibanCfg';

/** How the words of a bond stand in its row. */
const SIZE = 20;
const WIDTH = 420;

/** The attributes that a bond gives and what else it does, as markup. */
export function effectText({ cfg }: JibanFamily, jibanId: number): string {
  const reader = cfg();
  const ofPartners = reader instanceof PartnerJibanCfg ? reader.getPartnerAttrList(jibanId) : [];
  const lines = [
    UIUtil.attrList2Str(reader.getRoleAttrList(jibanId), ' '),
    ofPartners.length ? `${SN.GS('partner')}：${UIUtil.attrList2Str(ofPartners, ' ')}` : '',
    reader.getPSSkillDesc(jibanId),
  ];
  return lines.filter(Boolean).join('\n');
}
/** How many lines the text takes, at least one. */
export function effectLines(family: JibanFamily, jibanId: number): number {
  const label = withProps(new Label(), { size: SIZE, width: WIDTH });
  label.htmlText = effectText(family, jibanId);
  return Math.max(label.numLines, 1);
}
