/*
 * Builds one tall stack of pet groups when the panel is set up and makes it the viewport of the
 * scroller. Each group is placed by adding up the heights of the groups with smaller ids.
 */
import { PanelUILayer } from '../app/PanelUILayer';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import { Group, type Scroller } from '../platform/ui/controls';
import { petGroupHeight, PetGroupUI } from './PetGroupUI';

/** The pets of the game in groups, one below the other. */
export class SubTujianUI extends PanelUILayer {
  readonly pskinName = 'subTujianUISkin';
  declare groupScroller: Scroller;

  /** Pixels from the top of the stack to the group. */
  static calcLastPetGroupY(tujianId: number): number {
    // Compares ids, not places in the list: with ids 1, 2 and 3 of heights 200, 0 and 300, group 3
    // starts at 200.
    const former = Aux2Mgr.ins()
      .getCfg(AuxType_pet)
      .getTujianIds()
      .filter((id) => id < tujianId);
    return former.reduce((y, id) => y + petGroupHeight(id), 0);
  }

  protected override initCommon(): void {
    const stack = new Group();
    for (const tujianId of Aux2Mgr.ins().getCfg(AuxType_pet).getTujianIds()) {
      // A group without height adds 0 to the sums, so skipping it leaves no gap.
      if (!petGroupHeight(tujianId)) continue;
      const group = new PetGroupUI({ tujianId });
      group.y = SubTujianUI.calcLastPetGroupY(tujianId);
      stack.addChild(group);
    }
    this.groupScroller.viewport = stack;
    this.groupScroller.scrollPolicyH = 'off';
  }
}
