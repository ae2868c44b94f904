/*
 * Shows the master level of an EquipGrowth and the way to the next goal.
 */
import { setGrey } from '../../common/uiTouch';
import { Component, type Group, type Image, type Label } from '../../platform/ui/controls';
import type { EquipGrowth } from './EquipGrowth';

/** What all slots together have reached. */
export class MasterCell extends Component {
  declare iconImg: Image;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare progressLabel: Label;

  refreshMaster(growth: EquipGrowth, icon: string): void {
    const { masterLv } = growth;
    this.iconImg.source = icon;
    // At master level 0 the icon is grey and the level hidden, while the progress stays readable,
    // for example (12/20).
    setGrey(this.iconImg, masterLv < 1);
    this.lvGrp.visible = masterLv > 0;
    this.lvLabel.text = String(masterLv);
    this.progressLabel.text = `(${growth.getOverallLv()}/${growth.getMasterGoal()})`;
  }
}
