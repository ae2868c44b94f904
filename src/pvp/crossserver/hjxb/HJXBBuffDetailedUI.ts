/*
 * Shows two timed HJXB buffs, each with its bonus and the seconds left. The bonuses are written
 * once at the start, while the times are worked out anew every second from the end times in
 * HJXBMgr and the server clock, so a buff gained or renewed while the panel is open shows up by
 * itself.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { ActivityBuffCfg } from '../../../battle/ActivityBuffCfg';
import { SN } from '../../../boot/SN';
import type { Group, Label } from '../../../platform/ui/controls';
import { HJXBMgr } from './HJXBMgr';

/** Activity buffs that the event gives for a while. */
const BUFF_ID1 = 21;
const BUFF_ID2 = 22;

/** What makes the role stronger now, and for how long. */
export class HJXBBuffDetailedUI extends PanelUILayer {
  readonly pskinName = 'hjxbBuffDetailedUISkin';
  declare buffGrp1: Group;
  declare buffGrp2: Group;
  declare buffAddLabel1: Label;
  declare buffAddLabel2: Label;
  declare timeTickLabel1: Label;
  declare timeTickLabel2: Label;
  declare noBuffLabel?: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    // The table value is in hundredths of a percent: 2500 becomes +25%, and a missing one +0%.
    const added = (buffId: number): string => `+${(ActivityBuffCfg.ins().getPlayerHurtBuffVal(buffId) || 0) / 100}%`;
    this.buffAddLabel1.text = added(BUFF_ID1);
    this.buffAddLabel2.text = added(BUFF_ID2);
  }
  protected override refresh(): void {
    // Both calls run before the results are looked at, as each also updates its own group; joining
    // them with || would skip the second.
    const isOn = [this.showLeft(BUFF_ID1, this.buffGrp1, this.timeTickLabel1), this.showLeft(BUFF_ID2, this.buffGrp2, this.timeTickLabel2)];
    if (this.noBuffLabel) this.noBuffLabel.visible = !isOn.includes(true);
  }
  private showLeft(buffId: number, group: Group, label: Label): boolean {
    const ends =
      HJXBMgr.ins()
        .getBuffInfo()
        .find(({ ck }) => ck === buffId)?.cv ?? 0;
    // A buff that is not in the list counts as ended at 0, which hides its group.
    const left = ends - NetTimer.ins().getServerTime();
    // Rounded down: with 2.5 seconds left it shows 2, and in the last half second 0 while the
    // group is still visible.
    label.text = Math.max(Math.floor(left), 0) + SN.GS('second');
    return (group.visible = left > 0);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refresh();
  }
}
