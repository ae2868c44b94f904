/*
 * Lists the robberies kept in `KuafuFisheryMgr`, and draws them again when a new log is pushed.
 * Opening the panel sends no request, and closing it puts the badge out.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { Badge } from '../../ids/badges';
import type { Messages } from '../../ids/messages';
import { NetMsg_KUAFUFISHERY_FishingLogNty } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { KuafuFisheryRecord_IR } from './fisheryRows';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';

/** Robberies of the role's creel, newest first. */
export class KuafuFisheryRecordUI extends PanelUILayer {
  readonly pskinName = 'kuafuFisheryRecordUISkin';
  protected override readonly redrawsOn = [NetMsg_KUAFUFISHERY_FishingLogNty];
  declare bgComp?: BgComp;
  declare recordScroller: Scroller;
  private readonly logs = new ArrayCollection<{ info: Messages['FishingLogNty']['logs'][number]; index: number }>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.onClose(() => this.closeDotForever(Badge.FisheryRecord)); // a log that comes meanwhile lights it after the list is drawn
    const layout = new VerticalLayout({ gap: 3 });
    this.bindList(this.recordScroller, { dp: this.logs, ir: KuafuFisheryRecord_IR, irsn: 'kuafufishery_record_item', layout });
  }
  protected override refresh(): void {
    // The index is taken before sorting, because revenge must name the place in the server's list
    // and not the row on the screen.
    const logs = KuafuFisheryMgr.ins()
      .getKFFisheryLogInfo()
      .map((info, index) => ({ info, index }));
    // Sorting by the negative tick puts the latest on top: ticks 100, 300, 200 become rows with
    // the indexes 1, 2, 0.
    this.logs.source = sortBy(logs, ({ info }) => -info.tick);
  }
}
