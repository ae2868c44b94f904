/*
 * Shows the level, attributes and capacity of the one kage whose id the panel was opened with.
 * Both the attribute list and the capacity come from `MagicPowerMgr`, through two different
 * getters for the same kage.
 */
import { SN } from '../../../boot/SN';
import { setFcComp } from '../../../common/uiFormat';
import type { Label } from '../../../platform/ui/controls';
import { calculateFcByAttrList } from '../../../role/fightingCapacity';
import { pairsOf } from './attrTexts';
import { kageName } from './kageLooks';
import { MagicPowerMgr } from './MagicPowerMgr';
import { RoleDetailPanel } from './RoleDetailPanel';

/** What one kage gives by its points and its skill. */
export class MagicPowerKageAttrDetailUI extends RoleDetailPanel<{ kageId: number }> {
  readonly pskinName = 'magicPowerKageAttrDetailUISkin';
  declare titleLabel: Label;

  protected override refresh(): void {
    const mgr = MagicPowerMgr.ins();
    // The id is read on each refresh and not stored, so the panel follows its data; without a
    // `kageId` there is nothing to show.
    const { kageId } = this.data;
    this.titleLabel.text = kageName(kageId) + SN.GS('attr_text');
    this.lvLabel.text = String(mgr.getKageLv(kageId));
    this.fill(this.attrLabelList, pairsOf(mgr.getKageAttrList(kageId)));
    setFcComp(this.fcComp, calculateFcByAttrList(mgr.getKageAttrKvs(kageId)));
  }
}
