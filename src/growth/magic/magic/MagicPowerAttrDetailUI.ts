/*
 * Shows the attributes of the balls and those of the kages with their king in two separate lists,
 * under the power's level. The capacity is not added up from the two lists here: it comes from the
 * manager's `getPowerAttrKvs`.
 */
import { setFcComp } from '../../../common/uiFormat';
import type { Label, Parts } from '../../../platform/ui/controls';
import { calculateFcByAttrList } from '../../../role/fightingCapacity';
import { pairsOf } from './attrTexts';
import { MagicPowerMgr } from './MagicPowerMgr';
import { RoleDetailPanel } from './RoleDetailPanel';

/** What the balls of the magic power give, and the kages with their king. */
export class MagicPowerAttrDetailUI extends RoleDetailPanel {
  readonly pskinName = 'magicPowerAttrDetailUISkin';
  declare kageAttrLabelList: Parts<Label>;

  protected override refresh(): void {
    const mgr = MagicPowerMgr.ins();
    this.lvLabel.text = String(mgr.getLv());
    // `pairsOf` stands between the manager's list and `fill`, which takes pairs of type and value.
    this.fill(this.attrLabelList, pairsOf(mgr.getAllBallAttrList()));
    this.fill(this.kageAttrLabelList, pairsOf(mgr.getKagesAndKingAttrList()));
    setFcComp(this.fcComp, calculateFcByAttrList(mgr.getPowerAttrKvs()));
  }
}
