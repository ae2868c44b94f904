/*
 * Lists the kinds of units in the order of `LINEUP_GROUPS`. The row data holds only the kind; each
 * row reads its units from the manager when it is drawn. Subclasses supply the climb and the row
 * class.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { LINEUP_GROUPS } from './groups';
import type { LineupRun } from './LineupRun';
import type { LineupTeamItem_IR } from './LineupTeamItem_IR';

/** The saved line-up of a climb, a row for each kind of units. */
export abstract class LineupTeamUI extends PanelUILayer {
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  protected abstract readonly run: LineupRun;
  protected abstract readonly row: new () => LineupTeamItem_IR;
  private readonly rows = new ArrayCollection<{ typeId: number; isSelf: boolean }>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.teamScroller, { dp: this.rows, ir: this.row, irsn: 'tslx_teamitem01' });
  }
  protected override refresh(): void {
    // New objects on each call, though their content never changes: what has changed is the units
    // in the manager.
    this.rows.source = LINEUP_GROUPS.map((typeId) => ({ typeId, isSelf: true }));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(this.run.teamPush, () => this.refresh());
    // The id of the save request is listened to as well, besides the push.
    this.addNetMsgHdlr(this.run.saveRequest, () => this.refresh());
  }
}
