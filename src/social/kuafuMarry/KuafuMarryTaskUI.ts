/*
 * Lists the tasks that earn score, split into two tabs, with a button that leads to where a task
 * is done. The chosen tab decides which ids come from KuafuMarryCfg, while the progress comes from
 * KuafuMarryMgr. A new tab or a push with the user's info rebuilds the list, and each row then
 * works out its own texts from the task id alone.
 */
import { PanelRow } from '../../app/PanelRow';
import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { sortBy } from '../../common/lists/sortBy';
import { GREEN_COLOR1, RED_COLOR1 } from '../../common/uiColors';
import { NetMsg_KUAFUMARRY_onCrossMarryUserInfoNty } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { KuafuMarryCfg } from './KuafuMarryCfg';
import { KuafuMarryMgr } from './KuafuMarryMgr';

const Tab_Daily = 1;
const Tab_Total = 2;
/** Sort weight that puts finished tasks last. */
const FINISHED = 100_000;

/** How couples gather score. */
export class KuafuMarryTaskUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'kuafuMarryTaskUISkin';
  protected override readonly redrawsOn = [NetMsg_KUAFUMARRY_onCrossMarryUserInfoNty];
  declare dailyBtn: Button;
  declare totalBtn: Button;
  declare taskScroller: Scroller;
  protected override readonly tabSound = false;
  private readonly tasks = new ArrayCollection<number>();

  protected override get firstTab(): number {
    // A tabType of 0 counts as none, so the daily tab opens then too.
    return this.data?.tabType || Tab_Daily;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Daily, button: this.dailyBtn },
      { id: Tab_Total, button: this.totalBtn },
    ];
  }
  protected override initCommon(): void {
    super.initCommon();
    const layout = new VerticalLayout({ gap: 2 });
    this.bindList(this.taskScroller, { dp: this.tasks, ir: KuafuMarryTaskItem_IR, irsn: 'kuafumarry_task_item', layout });
  }
  override selTab(tabType: number): void {
    // The base class goes first, as refresh picks the tasks by this.tabType.
    super.selTab(tabType);
    this.refresh();
  }
  protected override refresh(): void {
    // Within both groups the tasks keep the order of their ids: open task 7 weighs 7 and finished
    // task 3 weighs 100003, so 7 comes first. This holds only while the ids stay below FINISHED.
    const weight = (id: number): number => id + (KuafuMarryMgr.ins().isTaskFinish(id) ? FINISHED : 0);
    this.tasks.source = sortBy(KuafuMarryCfg.ins().getTaskIdsByType(this.tabType), weight);
  }
}

export class KuafuMarryTaskItem_IR extends PanelRow<number> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare progressLabel: Label;
  declare finishImg: Image;
  declare goBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.goBtn, () => {
      // The id is read at the tap and not when the handler is bound, so the button follows the
      // data that the row has by then. A task without a skip id leads nowhere.
      const skipId = KuafuMarryCfg.ins().getTaskSkipId(this.data);
      if (skipId) SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(skipId));
    });
  }
  override dataChanged(): void {
    const cfg = KuafuMarryCfg.ins();
    const mgr = KuafuMarryMgr.ins();
    const id = this.data;
    const condition = cfg.getTaskCondition(id);
    const isFinished = mgr.isTaskFinish(id);
    this.iconImg.source = cfg.getTaskIconUrl(id);
    this.nameLabel.text = cfg.getTaskName(id);
    this.descLabel.text = cfg.getTaskDesc(id);
    // A finished task shows no more than its condition: 8 times out of 5 reads 5/5, while 3 out of
    // 5 stays 3/5.
    this.progressLabel.text = `${isFinished ? condition : mgr.getTaskTimes(cfg.getTaskType(id))}/${condition}`;
    this.progressLabel.textColor = isFinished ? GREEN_COLOR1 : RED_COLOR1;
    this.finishImg.visible = isFinished;
    this.goBtn.visible = !isFinished;
  }
}
