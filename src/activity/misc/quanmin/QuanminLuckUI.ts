/*
 * Shows the wheel with its pot, prizes, count rewards and log, and makes draws of one or ten. A
 * tap first has to be covered by free draws or gold, then the mark runs over the cells, and only
 * after that does the request go out; the answer opens the list of prizes. One Playback carries
 * both steps and blocks further taps while it is busy. What is shown comes from QuanminLuckMgr and
 * QuanminLuckCfg, read anew by refreshAll.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout, VerticalLayout } from '../../../platform/ui/layouts';
import { withProps } from '../../../platform/withProps';
import { payGold } from '../../../shop/pay';
import { leaveWith } from '../../base/leaveWith';
import { act } from '../../base/act';
import { Playback } from '../../base/draw/Playback';
import { WheelSpin } from '../../base/draw/WheelSpin';
import { sparkle } from '../../base/treasure/TreasureUtil';
import { luckCounts } from './luckCounts';
import { type LuckPrize, QuanminLuckCfg } from './QuanminLuckCfg';
import { showLuck } from './QuanminLuckGetRewardUI';
import { QuanminLuckLogItem_IR } from './QuanminLuckLogItem_IR';
import { QuanminLuckMgr } from './QuanminLuckMgr';
import { QuanminRewardItem_IR } from './QuanminRewardItem_IR';

const MANY = 10;
/**
 * Full turns of the mark before a draw is sent, however many draws it is for.
 */
const ROUNDS = 2;
const SPARKLE = 114;
/** Row of the table: the special prize that wins most of the pot. */
const TOP_PRIZE = 1;
const CAPTION = { y: 86, height: 36, size: 18, textAlign: 'center', verticalAlign: 'top', touchEnabled: false } as const;

/** A wheel for gold. Its pot is filled by the whole server, and a few win a share of it. */
export class QuanminLuckUI extends PanelUILayer {
  readonly pskinName = 'quanminLuckUISkin';
  protected override readonly descKey = 'quanmin_choujiang_desc';
  protected override readonly descPanel = Panel_SysDescScrollerUI;
  declare bgComp: BgComp;
  declare timeTickLabel: Label;
  declare potLabel: Label;
  declare shareLabel: Label;
  declare rewardCompList: Parts<ItemCell>;
  declare selImg: Image;
  declare oneBtn: Button;
  declare tenBtn: Button;
  declare oneCostGrp: Group;
  declare tenCostGrp: Group;
  declare oneCostLabel: Label;
  declare tenCostLabel: Label;
  declare freeLabel: Label;
  declare rewardScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare logScroller: Scroller;
  /**
   * Read once, when the panel is made; 0 stands for no activity. Prices, prizes and requests of
   * this panel all stay with these two values.
   */
  readonly activityId = QuanminLuckMgr.ins().getActivityId() ?? 0;
  readonly planId = QuanminLuckMgr.ins().getPlan();
  /**
   * Uses planId, so it has to stay below that field: initialisers run from top to bottom.
   */
  private readonly rewardData: readonly LuckPrize[] = QuanminLuckCfg.ins().getReward(this.planId);
  private readonly counts = new ArrayCollection<ClaimEntry>();
  private readonly logs = new ArrayCollection<Messages['ViewQuanminLotteryLogRes']['logs'][number]>();
  private readonly playback = new Playback(this, () => this.refreshAll());
  private wheel!: WheelSpin;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Ties the panel to its activity. When another round begins, the panel closes instead of going
    // on with the plan it was opened with.
    leaveWith(this, act(this.activityId));
    // Creates the wheel that turn() uses, so it must have run before a button can be tapped.
    this.initReward();
    for (const [button, times] of [
      [this.oneBtn, 1],
      [this.tenBtn, MANY],
    ] as const) {
      this.bindTap(button, () => this.onTreasureBtnTab(times));
      this.addDotImg(button);
    }
    this.initLists();
    this.countdown(
      this.timeTickLabel,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
    // Fills the log for the first time; later it is asked for again after each answered draw.
    this.askLog();
  }
  private initReward(): void {
    const cells = this.rewardCompList;
    // The mark runs only over cells that hold a prize: with 8 cells and 6 prizes it gets the first
    // 6. Without prizes one cell is still passed, so the wheel never has an empty list.
    this.wheel = new WheelSpin({ panel: this, cells: cells.slice(0, Math.max(this.rewardData.length, 1)), frame: this.selImg });
    cells.forEach((cell, i) => {
      const prize = this.rewardData[i];
      // Cells beyond the end of the prizes are hidden and get neither an item nor a tap.
      show(!!prize, cell);
      if (prize) this.initPrize(cell, prize);
    });
  }
  private initPrize(cell: ItemCell, [itemId, count, desc, isMc]: LuckPrize): void {
    UIUtil.initRewardItem1(cell, itemId, count);
    cell.nameLabel.visible = false;
    this.bindTap(cell, () => UIUtil.loadCommonItemTip(itemId), false);
    if (isMc === 1) sparkle(cell, SPARKLE);
    // The caption takes the width of its cell, since centred text needs a width to be centred in.
    // Prizes without a text get no label.
    if (desc) cell.addChild(withProps(new Label(), { ...CAPTION, width: cell.width, text: desc }));
  }
  private initLists(): void {
    this.bindList(this.rewardScroller, {
      dp: this.counts,
      ir: QuanminRewardItem_IR,
      irsn: 'quanmin_reward_item',
      layout: new HorizontalLayout({ gap: 8 }),
    });
    bindArrows(this, this.preBtn, this.nextBtn, this.rewardScroller);
    this.bindList(this.logScroller, { dp: this.logs, ir: QuanminLuckLogItem_IR, irsn: 'quanmin_log_item', layout: new VerticalLayout({ gap: 2 }) });
  }
  private askLog(): void {
    // Replaces the whole list, so asking again leaves no entry twice.
    this.requestMsg(Net.NetMsg_QUANMINLUCK_ViewQuanminLotteryLog, { actId: this.activityId }, ({ logs }) => this.logs.replaceAll([...logs]));
  }
  protected override regNetMsgHdlrs(): void {
    // QuanminLuckMsgHdlr stores what these pushes bring; here they only cause a redraw, which
    // reads the manager.
    for (const id of [Net.NetMsg_QUANMINLUCK_onQuanminLotteryUserInfoNty, Net.NetMsg_QUANMINLUCK_onQuanminLotteryInfoNty])
      this.addNetMsgHdlr(id, () => this.playback.redraw());
    this.addNetMsgHdlr(Net.NetMsg_QUANMINLUCK_QuanminLottery, () => this.askLog());
  }
  protected override refresh(): void {
    this.playback.redraw();
  }

  private refreshAll(): void {
    this.potLabel.text = String(QuanminLuckMgr.ins().getPotGold());
    const share = QuanminLuckCfg.ins().getSpPro(TOP_PRIZE);
    // Compared with undefined, so that a share of 0 would still be shown; only a missing row
    // leaves the label empty.
    this.shareLabel.text = share === undefined ? '' : StrUtil.ins().getParamStr('qluck_special_share', share);
    this.refreshBtnInfo();
    this.counts.replaceAll(claimRows(luckCounts));
  }
  private refreshBtnInfo(): void {
    const cfg = QuanminLuckCfg.ins();
    const free = QuanminLuckMgr.ins().getFreeTimes();
    // A price of 0 or below becomes an empty text: 480 gives "480", while 0 and -1 both give "".
    const price = (times: number): string => String(Math.max(cfg.getOneLuckCostNum(this.planId, times), 0) || '');
    // With 3 free draws the single draw hides its price and gets a dot, while the ten keeps its
    // price and has none. From 10 on, both prices are hidden and both buttons have dots.
    show(free <= 0, this.oneCostGrp);
    show(free < MANY, this.tenCostGrp);
    show(free > 0, this.freeLabel);
    this.freeLabel.text = SN.GS('qluck_free_count').replace('PARAM1', String(free));
    this.switchDotImg(this.oneBtn, free >= 1);
    this.switchDotImg(this.tenBtn, free >= MANY);
    this.oneCostLabel.text = price(1);
    this.tenCostLabel.text = price(MANY);
  }

  private onTreasureBtnTab(times: number): void {
    // Drops taps while a run or an unanswered request is under way, before any gold is asked for.
    if (this.playback.busy) return;
    const turn = (): void => this.turn(times);
    // Free draws must cover the whole batch. With 3 left, a ten goes to payGold at the full price
    // of ten, and turn() is handed over as the step to follow payment.
    if (QuanminLuckMgr.ins().getFreeTimes() >= times) turn();
    else payGold(QuanminLuckCfg.ins().getOneLuckCostNum(this.planId, times), turn);
  }
  /** The mark runs first; who leaves meanwhile has not drawn. */
  private turn(times: number): void {
    const { wheel, playback } = this;
    const stop = (): void => wheel.stop();
    // Passes on two rounds of the cells, such as 2 * 8 = 16 for 8 prizes. The mark is stopped
    // before done() lets the Playback go on to the request.
    const play = (_: void, done: () => void): void => wheel.run(ROUNDS * Math.max(this.rewardData.length, 1), () => (stop(), done()));
    playback.run({ play, stop }, () => this.treasure(times));
  }
  private treasure(times: number): void {
    const { activityId, planId } = this;
    // The mark has already run, so play finishes at once and the prizes are shown straight away.
    // The activity and plan go along to the list, which can draw again from there.
    this.playback.send(
      Net.NetMsg_QUANMINLUCK_QuanminLottery,
      { actId: activityId, times },
      { play: (_, done) => done(), gains: (drawn) => showLuck({ activityId, planId }, drawn) },
    );
  }
}
