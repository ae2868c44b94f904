/*
 * Draws one candidate and marks it if the player has placed it. A tap adds it to the unsaved
 * line-up in the manager and sends `displayChange`, on which the panel redraws; the server hears
 * nothing yet.
 */
import { SN } from '../../../boot/SN';
import { groupSize } from './groups';
import type { LineupRun } from './LineupRun';
import { UnitRow } from './UnitRow';

/** Who could be placed: a tap does it. */
export abstract class LineupPrepareItem_IR extends UnitRow<{ typeId: number; gameObjectType: number }> {
  protected abstract readonly run: LineupRun;

  protected override onUIComplete(): void {
    this.bindTap(this, () => this.place());
  }
  protected drawUnit(): void {
    const { gameObjectType, typeId } = this.data;
    this.run.fillSlot(this, gameObjectType, typeId, false, null);
    this.selectImg.visible = this.run.mgr().isInDisplayUnitInfos(gameObjectType, typeId);
  }
  private place(): void {
    const { gameObjectType, typeId } = this.data;
    const mgr = this.run.mgr();
    // A full group gives the tip even for a unit already in it. With places left, adding such a
    // unit changes nothing.
    if (mgr.getDisplayUnitInfosByType(gameObjectType).length >= groupSize(gameObjectType)) return SN.AMTK('tslx_team_max_tip');
    mgr.addDisplayTeamId(gameObjectType, typeId);
    SN.DLM(this.run.displayChange);
  }
}
