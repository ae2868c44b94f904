/*
 * Shows two lists of attributes, what the guard's level gives and what its skills give, with one
 * fc sum for both.
 */
import { fcOfEach } from '../../../common/growth/fcSums';
import { setFcComp } from '../../../common/uiFormat';
import type { Label, Parts } from '../../../platform/ui/controls';
import { DetailPanel } from './DetailPanel';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

const SHOWN = 6;

/** What the guard (huyou) gives by its level, and by its skills. */
export class TianmingHuyouDetailUI extends DetailPanel {
  readonly pskinName = 'tianmingHuyouDetailUISkin';
  declare skillAttrLabelList: Parts<Label>;

  protected override refresh(): void {
    const lv = TianmingMgr.ins().getHuyouLv();
    const ofLevel = TianmingCfg.ins().getHuyouUpAttrs(lv).slice(0, SHOWN);
    const ofSkills = TianmingMgr.ins().getHuyouSkillAttrs().slice(0, SHOWN);
    this.lvLabel.text = String(lv);
    this.fill(this.attrLabelList, ofLevel);
    this.fill(this.skillAttrLabelList, ofSkills);
    // The sum covers only what the two lists are given, at most six pairs each. Pairs with
    // attribute type 0 are left out of it.
    setFcComp(this.fcComp, fcOfEach([...ofLevel, ...ofSkills].filter(([attrType]) => attrType)));
  }
}
