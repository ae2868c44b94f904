/*
 * Tells the player that a daily event has begun and offers a look at it or the way straight in.
 * Name and hours come from the schedule, while the preview comes from the event's own entry in
 * `playActivities`.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import type { Button, Label } from '../../platform/ui/controls';
import { playActivities } from './playActivities';
import { PlayActivityCfg } from './PlayActivityCfg';
import { PlayActivityUtil } from './PlayActivityUtil';

/** A daily event has begun. */
export class PlayActivityOpenNoticeUI extends PanelUILayer<{ activity_id: number }> {
  readonly pskinName = 'playActivityOpenNoticeUISkin';
  declare bgComp?: BgComp;
  declare nameLabel: Label;
  declare timeLabel: Label;
  declare previewBtn: Button;
  declare goBtn: Button;

  protected override initCommon(): void {
    const { activity_id } = this.data;
    const { preview } = playActivities()[activity_id] ?? {};
    this.bindFrame(this.bgComp);
    this.nameLabel.text = PlayActivityCfg.ins().getName(activity_id);
    this.timeLabel.text = PlayActivityUtil.getHoursStr(activity_id);
    // An event without an entry, or whose entry has no preview, shows no button for it.
    this.previewBtn.visible = !!preview;
    this.bindTap(this.previewBtn, () => this.leaveTo(preview));
    this.bindTap(this.goBtn, () => this.leaveTo(() => PlayActivityUtil.enter(activity_id)));
  }
  /**
   * Closes the panel first, and does so even when there is nothing to go on to.
   */
  private leaveTo(next: (() => void) | undefined): void {
    this.close();
    next?.();
  }
}
