import { PanelUILayer } from '../../app/PanelUILayer';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { ArrayCollection, type ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { type Layout, VerticalLayout } from '../../platform/ui/layouts';
import { act, type ActivityHandle } from './act';
import type { TabData } from './activityTabs';
import { leaveWith } from './leaveWith';

/** The page of an activity: a list, and how long the activity lasts. */
export abstract class ActivityListTab<Row = unknown, Data = TabData> extends PanelUILayer<Data> {
  declare timeTickLabel?: Label;
  declare rewardScroller: Scroller;
  private readonly rows = new ArrayCollection<Row>();

  get pskinName(): string {
    return this.getSkinName();
  }
  protected getSkinName(): string {
    return 'activityListSkin';
  }
  /** 0 for a list without an activity. */
  protected abstract get activityId(): number;
  /** When it ends, a list that is a panel of its own closes. */
  protected get activity(): ActivityHandle {
    return act(this.activityId);
  }
  protected abstract getItemIR(): new () => ItemRenderer<Row>;
  protected abstract getItemSkinName(): string;
  protected getLayout(): Layout {
    return new VerticalLayout({ gap: 6, paddingTop: 2 });
  }
  /** The label of the countdown; skins that call it otherwise override this. */
  protected get timeLabel(): Label | undefined {
    return this.timeTickLabel;
  }
  /** In the order of the list. */
  protected abstract getRows(): readonly Row[];
  /** Server seconds. */
  protected endTime(): number {
    return this.activity.endTime();
  }
  /** The words of the countdown. */
  protected getTimeText(seconds: number): string {
    return toCountDownTimeStr_Long(Math.floor(seconds));
  }

  protected override initCommon(): void {
    const layout = this.getLayout();
    this.bindList(this.rewardScroller, { dp: this.rows, ir: this.getItemIR(), irsn: this.getItemSkinName(), layout });
    this.rewardScroller.scrollPolicyH = 'off';
    if (this.activityId) leaveWith(this, this.activity);
  }
  protected override refresh(): void {
    this.refreshRewardScroller();
    this.refreshTimeTick();
  }
  protected refreshRewardScroller(): void {
    this.rows.replaceAll([...this.getRows()]);
  }
  protected refreshTimeTick(): void {
    this.countdown(
      this.timeLabel,
      () => this.endTime(),
      (seconds) => this.getTimeText(seconds),
    );
  }
}
