/*
 * Runs the expedition page: a strip of tasks, the details of the selected one, and two lists
 * between which beasts are moved. A push or a changed task state leads to `refresh`, which settles
 * the selection, redraws the strip and passes on to `refreshSelected`; that one fills the part
 * which fits the task's status. Picking a task or a beast redraws just the part below it. The
 * chosen beasts live in `chosen`, and `team` and `beasts` are derived from it, so changes have to
 * go through `chosen` and then `refreshBeasts`.
 */
import { PanelUILayer } from '../../../../app/PanelUILayer';
import { SN } from '../../../../boot/SN';
import { tapMeans } from '../../../../boot/tapMeans';
import { show } from '../../../../common/item/cellParts';
import { rewardStrip } from '../../../../common/item/rewardStrip';
import { IconStrip } from '../../../../common/lists/IconStrip';
import { Selection } from '../../../../common/lists/Selection';
import { toTimeHMS } from '../../../../common/timeTexts';
import * as Net from '../../../../ids/netMessages';
import { Sound_BtnTap } from '../../../../ids/sounds';
import { ArrayCollection, type Button, type Group, type Image, type Label, type ProgressBar, type Scroller } from '../../../../platform/ui/controls';
import { HorizontalLayout } from '../../../../platform/ui/layouts';
import { payGold } from '../../../../shop/pay';
import { SyzygyMgr } from '../../../tianming/syzygy/SyzygyMgr';
import { Task_Finished, Task_New, Task_Running } from '../lists';
import { XiuchanCfg } from '../XiuchanCfg';
import { XiuchanMgr } from '../XiuchanMgr';
import { XiuchanUtil } from '../XiuchanUtil';
import * as tasks from './tasks';
import { NO_BEAST, XcChuzhengChooseHeadItem_IR } from './XcChuzhengChooseHeadItem_IR';
import { type TaskEntry, XcChuzhengItem_IR } from './XcChuzhengItem_IR';

const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();
const HEADS = { ir: XcChuzhengChooseHeadItem_IR, irsn: 'xcChuzhengHead_item' };
/**
 * Stands for no task, both as the selection and as the task with proposed beasts.
 */
const NONE = -1;

/** Sends awakened beasts on expeditions and collects what they bring. */
export class SubXcChuzhengUI extends PanelUILayer {
  readonly pskinName = 'subXcChuzhengUISkin';
  /**
   * The second push is there because newly awakened beasts change who can go, though the tasks
   * stay the same.
   */
  protected override readonly redrawsOn = [Net.NetMsg_XIUCHAN_onXiuchanChuzhengNty, Net.NetMsg_SYZYGY_onHetiNty];
  declare taskScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare chuzhengBtn: Button;
  declare refreshBtn: Button;
  declare getRewardBtn: Button;
  declare finishBtn: Button;
  declare doGrp: Group;
  declare doingGrp: Group;
  declare gotImg: Image;
  declare costGrp: Group;
  declare priceLabel: Label;
  declare freeTimeLabel: Label;
  declare difficultyImg: Image;
  declare taskTimeLabel: Label;
  declare timesLabel: Label;
  declare timesCdLabel: Label;
  declare titleLabel: Label;
  declare expBar: ProgressBar;
  declare rewardScroller: Scroller;
  /** The beasts that go, and those that are still at home. */
  declare teamScroller: Scroller;
  declare beastScroller: Scroller;
  declare noBeastLabel: Label;
  declare needLabel: Label;
  private taskIdSel = NONE;
  private strip!: IconStrip<TaskEntry>;
  private readonly team = new ArrayCollection<number>();
  private readonly beasts = new ArrayCollection<number>();
  private readonly chosen = new Selection();
  /** The task for which the first beasts have been proposed. */
  private offered = NONE;
  /** The states of the tasks when they were last drawn. */
  private drawn = '';

  protected override initCommon(): void {
    this.bindTap(this.chuzhengBtn, () => this.send());
    this.bindTap(this.refreshBtn, () => this.refreshTasks());
    this.bindTap(this.getRewardBtn, () => this.requestOnce(Net.NetMsg_XIUCHAN_ChuzhengReward, { taskId: this.taskIdSel }));
    this.bindTap(this.finishBtn, () => this.finish());
    this.addDotImg(this.getRewardBtn);
    this.expBar.labelFunction = (left) => SN.GS('完成剩余时间：') + toTimeHMS(left);
    this.strip = new IconStrip<TaskEntry>(this, {
      scroller: this.taskScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: XcChuzhengItem_IR,
      irsn: 'xcChuzhengTask_item',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.selectTask(id),
      // A task is lit by the same two tests that light the dot in its cell.
      lit: (id) => tasks.canCollect(id) || tasks.canSend(id),
      gap: -6,
      badgesAt: [-10, -10],
    });
    const layout = (): HorizontalLayout => new HorizontalLayout({ gap: 10 });
    // Both lists use one handler and differ in the flag: a tap on the team takes a beast out, a
    // tap on the others puts it in.
    this.bindList(this.teamScroller, { ...HEADS, dp: this.team, layout: layout(), picked: (id) => this.choose(id, false) });
    this.bindList(this.beastScroller, { ...HEADS, dp: this.beasts, layout: layout(), picked: (id) => this.choose(id, true) });
  }
  /** Running expeditions end by themselves. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (!this.shown) return;
    // A changed state needs the whole page, as order, buttons and dots depend on it. Otherwise
    // just the countdown and the price of finishing move on, and these matter for a running task
    // alone.
    if (states() !== this.drawn) this.refresh();
    else if (mgr().getTaskStatusByTaskId(this.taskIdSel) === Task_Running) this.refreshRunning();
  }

  protected override refresh(): void {
    const ids = tasks.sortedTasks();
    // The selection survives a redraw as long as its task is still offered; otherwise the first of
    // the sorted list takes over, or `NONE` if the list is empty.
    if (!ids.includes(this.taskIdSel)) this.taskIdSel = ids[0] ?? NONE;
    this.drawn = states();
    // Ties a tap to the count of refreshes made so far, which changes with the push that brings
    // the new tasks.
    tapMeans(this.refreshBtn, mgr().getCzRefreshTimes()); // each time for other tasks
    this.strip.show(ids, this.taskIdSel);
    this.refreshSelected();
  }
  private selectTask(id: number): void {
    SN.playEffect(Sound_BtnTap);
    this.taskIdSel = this.strip.selected = id;
    // Beasts chosen for the former task are dropped, and clearing `offered` lets `refreshBeasts`
    // propose a fresh team, even when the same task is picked again.
    this.chosen.reset();
    this.offered = NONE;
    this.refreshSelected();
  }

  private refreshSelected(): void {
    const id = this.taskIdSel;
    const status = mgr().getTaskStatusByTaskId(id);
    const got = mgr().isTaskGotRewardByTaskId(id);
    const free = tasks.freeRefreshes() > 0;
    // With no task selected this is false for each status, which hides both groups, the reward
    // button and the picture of a taken reward.
    const is = (wanted: number): boolean => id !== NONE && status === wanted;
    show(is(Task_New), this.doGrp);
    show(is(Task_Running), this.doingGrp);
    show(is(Task_Finished) && !got, this.getRewardBtn);
    show(is(Task_Finished) && got, this.gotImg);
    this.switchDotImg(this.getRewardBtn, tasks.canCollect(id));
    show(free, this.freeTimeLabel);
    show(!free, this.costGrp);
    this.priceLabel.text = String(tasks.refreshPrice());
    this.difficultyImg.source = XiuchanUtil.getCzTaskMeishuziByQuality(cfg().getCzTaskLvById(id));
    this.taskTimeLabel.text = toTimeHMS(cfg().getCzTaskTimeById(id));
    this.timesLabel.text = this.timesCdLabel.text = SN.GS('出征次数：') + tasks.freeExpeditions();
    this.titleLabel.text = SN.GS(status === Task_New ? '可能获得' : '出征奖励');
    rewardStrip(this.rewardScroller, cfg().getCzTaskRewardsById(id), { irsn: 'reward_item04', gap: 10 });
    // These two run last and just for the fitting status, since their parts are hidden otherwise.
    if (is(Task_Running)) this.refreshRunning();
    if (is(Task_New)) this.refreshBeasts();
  }
  private refreshRunning(): void {
    this.finishBtn.label = String(tasks.finishPrice(this.taskIdSel));
    // A missing or zero duration becomes 1, so the bar does not end up with a maximum of 0.
    this.expBar.maximum = cfg().getCzTaskTimeById(this.taskIdSel) || 1;
    // The bar shows what is left and so runs empty: for a task of 900 seconds with 300 to go it
    // stands at 300 of 900.
    this.expBar.value = tasks.secondsLeft(this.taskIdSel);
  }

  private refreshBeasts(): void {
    const eligible = tasks.eligibleBeasts(this.taskIdSel);
    const need = cfg().getCzTaskUnitCountById(this.taskIdSel);
    // Proposes beasts once per selected task. Without the check against `offered`, a beast that
    // the player takes out would be put back by the next redraw.
    if (this.offered !== this.taskIdSel) for (const id of eligible.slice(0, need)) this.chosen.put(id, true);
    this.offered = this.taskIdSel;
    // Drops beasts that have meanwhile left or no longer qualify, before the lists are built from
    // the choice.
    this.chosen.keep((id) => eligible.includes(id));
    this.needLabel.text = needText(need, cfg().getCzTaskMinUnitQualityById(this.taskIdSel));
    // Open places are filled with `NO_BEAST`. If 2 are needed from the beasts 1, 2 and 3, the team
    // starts as 1, 2; with 1 taken out it is 2, 0, and 1 and 3 stand in the lower list.
    this.team.source = Array.from({ length: need }, (_, i) => this.chosen.ids[i] ?? NO_BEAST);
    const out = SyzygyMgr.ins()
      .getAwakeBeastIds()
      .filter((id) => mgr().isOutingByUnitId(id));
    // Beasts that are out come last, whatever their quality; they are shown but cannot be picked.
    this.beasts.source = [...eligible.filter((id) => !this.chosen.has(id)), ...out];
    show(!eligible.length && !out.length, this.noBeastLabel);
  }
  private choose(beastId: number, on: boolean): void {
    SN.playEffect(Sound_BtnTap);
    // Open places and beasts that are out are in the lists as well, so their taps arrive here and
    // must change nothing.
    if (beastId === NO_BEAST || mgr().isOutingByUnitId(beastId)) return;
    // A full team takes no further beast; one has to be taken out first. Taking out is not held
    // back by this.
    if (on && this.chosen.size >= cfg().getCzTaskUnitCountById(this.taskIdSel)) return;
    this.chosen.put(beastId, on);
    this.refreshBeasts();
  }

  private send(): void {
    const need = cfg().getCzTaskUnitCountById(this.taskIdSel);
    // The lack of free expeditions is reported first, as no choice of beasts could help there.
    if (!tasks.freeExpeditions()) return SN.AMTK('xiuchan_chuzheng_no_times');
    if (this.chosen.size < need) return SN.AMT(SN.GS('xiuchan_chuzheng_need_beasts').replace('COUNT', String(need)));
    // The ids are copied, so later taps do not alter the message that was handed over.
    this.requestOnce(Net.NetMsg_XIUCHAN_ChuzhengStart, { taskId: this.taskIdSel, unitIds: [...this.chosen.ids] }, undefined, 'expedition');
  }
  private refreshTasks(): void {
    const ask = (): void => this.requestOnce(Net.NetMsg_XIUCHAN_ChuzhengRefresh, undefined);
    if (tasks.freeRefreshes() > 0) ask();
    else payGold(tasks.refreshPrice() || undefined, ask);
  }
  private finish(): void {
    // Kept from the tap on, because the selection may change before the payment is confirmed.
    const taskId = this.taskIdSel;
    const price = tasks.finishPrice(taskId);
    // A price of 0 is passed on as such just when the time is over; with seconds left it becomes
    // `undefined`.
    payGold(price || !tasks.secondsLeft(taskId) ? price : undefined, () => this.requestOnce(Net.NetMsg_XIUCHAN_ChuzhengFinish, { taskId }));
  }
}

function needText(count: number, quality: number): string {
  const text = SN.GS('xiuchan_chuzheng_need').replace('COUNT', String(count));
  // A minimum quality of 0 adds no second sentence.
  return quality ? text + SN.GS('xiuchan_chuzheng_need_quality').replace('QUALITY', SN.GS(`xiuchan_chuzheng_quality${quality}`)) : text;
}
/**
 * Task states in list order, such as `1,2`. Comparing two such texts shows that a task has changed
 * its state between two ticks.
 */
const states = (): string =>
  mgr()
    .getTaskIds()
    .map((id) => mgr().getTaskStatusByTaskId(id))
    .join();
