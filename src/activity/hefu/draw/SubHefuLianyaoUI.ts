/*
 * Runs the page of the refining pot, where draws are paid with tickets or money, raise a value
 * that unlocks goal rewards, and feed a luck counter shared by the players. Setup binds buttons,
 * lists and the countdown once; `refresh` then repaints five separate parts. Each server message
 * repaints just the part that it touches, with the state read from the manager and the prices and
 * goals from the table. A draw goes from a button through `payDraw` to the playback, which also
 * blocks a second draw while the first is under way. The activity id chosen at construction
 * selects the plan, the badges and the panels' data, so several hubs can share the page.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { SysDescCfg } from '../../../app/sys/SysDescCfg';
import { SysDescUI } from '../../../app/sys/SysDescUI';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { serverName } from '../../../common/rank/person';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { askWhile } from '../../../common/tip/confirm';
import { addMcToGrp } from '../../../common/uiEffect';
import * as Activity from '../../../ids/activities';
import { AttrType_GoldBind } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { DrawCost_Gold } from '../../../ids/drawCosts';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import {
  ArrayCollection,
  type Button,
  type Group,
  type Image,
  type Label,
  type Parts,
  type ProgressBar,
  type Scroller,
} from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { draw } from '../../base/draw/draw';
import { type DrawButton, payDraw, showDrawPrice } from '../../base/draw/DrawButton';
import { Playback } from '../../base/draw/Playback';
import { segmentValue } from '../../base/progress';
import { TreasureLogItem_IR } from '../../base/treasure/TreasureLogItem_IR';
import { HefuLianyaoCfg } from './HefuLianyaoCfg';
import { HefuLianyaoMgr } from './HefuLianyaoMgr';
import type { LianyaoGoalCell } from './LianyaoGoalCell';

/** The badges of the final reward and of the bag with the prizes, by activity. */
const dots: Readonly<Record<number, readonly [final: number, bag: number]>> = {
  [Activity.Activity_HefuLianyao]: [Badge.HefuLianyaoFinalReward, Badge.HefuLianyaoMyReward],
  [Activity.Activity_WonderfulHefuLianyao]: [Badge.WonderfulLianyaoFinalReward, Badge.WonderfulLianyaoMyReward],
  [Activity.Activity_FestivalHefuLianyao]: [Badge.FestivalLianyaoFinalReward, Badge.FestivalLianyaoMyReward],
};
/** The clip round the final reward. */
const SHINE = 'UI_161';
/** Pixels that each further line adds to the box of luck. */
const LINE_HEIGHT = 20;
const AUX_REWARDS = 5;

/** The refining pot: draws, rewards for the refining value that they bring, and a lucky prize for one of all players. */
export class SubHefuLianyaoUI extends PanelUILayer<{ activityId?: number } | void> {
  readonly pskinName = 'subHefuLianyaoUISkin';
  declare timeTickLabel: Label;
  declare descLabel: Label;
  declare luckyBar: ProgressBar;
  declare luckyLabel: Label;
  declare lastLuckyLabel: Label;
  declare luckyHelpImg: Image;
  /** Tells how to be lucky; a tap closes it. */
  declare luckyHelpGrp: Group;
  declare luckyHelpBgImg: Image;
  declare luckyHelpLabel: Label;
  declare kuafuBtn: Button;
  declare finalRewardBtn: Button;
  declare finalEffectGrp: Group;
  declare myRewardBtn: Button;
  declare auxScroller: Scroller;
  declare valueLabel: Label;
  declare resetCntLabel: Label;
  declare resetBtn: Button;
  declare targetBar: ProgressBar;
  declare targetCompList: Parts<LianyaoGoalCell, 8>;
  declare logScroller: Scroller;
  declare rareLogScroller: Scroller;
  declare drawBtnList: Parts<Button, 3>;
  declare costImgList: Parts<Image, 3>;
  declare costLabelList: Parts<Label, 3>;
  declare coinLabelList: Parts<Label, 3>;
  /**
   * Field initialisers run in order after the base constructor, so `data` must be set there, and
   * this line has to stay above `plan`, which reads the id. A page opened without data belongs to
   * the merged server's own activity.
   */
  private readonly activityId = this.data?.activityId ?? Activity.Activity_HefuLianyao;
  private readonly plan = act(this.activityId).plan();
  private readonly itemId = HefuLianyaoCfg.ins().getLianyaoItemId();
  private readonly playback = new Playback(this, () => this.refresh());
  private readonly log = new ArrayCollection<Messages['TreasureLogEntry']>();
  private readonly rareLog = new ArrayCollection<Messages['TreasureLogEntry']>();

  /**
   * Builds the draw buttons anew at each read, by pairing the counts of the table with the skin's
   * parts by position. A button without a count is left out. Since `initDraws` matches the coin
   * labels by position in this list, counts may run out only at the end.
   */
  private get draws(): DrawButton[] {
    const cfg = HefuLianyaoCfg.ins();
    const labels = this.costLabelList;
    const imgs = this.costImgList;
    const counts = cfg.getLianyaoCountIds();
    return this.drawBtnList.flatMap((btn, i) => {
      const [currency, price] = cfg.getLianyaoCost(counts[i] ?? 0) ?? [];
      // Only bound gold is named as a currency. For any other cost this is false, and spreading
      // false adds no property, so the price display and the payment keep their default.
      const byBound = currency === AttrType_GoldBind && { currency };
      return counts[i] ? { btn, img: imgs[i], label: labels[i], count: counts[i], ticket: [this.itemId, counts[i]], price, ...byBound } : [];
    });
  }

  protected override initCommon(): void {
    const { activityId, plan } = this;
    this.bindLink(this.descLabel, () => openPanel(Panel.Panel_SysDescScrollerUI, { key: `lianyao_desc${plan}` }));
    this.bindPanel(this.kuafuBtn, Panel.Panel_HefuLianyaoKuafuUI, { activityId });
    this.bindPanel(this.finalRewardBtn, Panel.Panel_HefuLianyaoFinalRewardUI, { activityId });
    this.bindPanel(this.myRewardBtn, Panel.Panel_HefuLianyaoMyRewardUI);
    this.bindTap(this.resetBtn, () => this.reset());
    this.bindList(this.logScroller, { dp: this.log, ir: TreasureLogItem_IR, irsn: 'treasurelog_item' });
    this.bindList(this.rareLogScroller, { dp: this.rareLog, ir: TreasureLogItem_IR, irsn: 'treasurelog_item' });
    this.initDraws();
    this.initLuckyHelp();
    this.countdown(
      this.timeTickLabel,
      () => act(activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
    // The logs are not at hand when the page opens. The answer comes later as a message, and the
    // handler for the treasure info fills the lists.
    HefuLianyaoMgr.ins().reqLogListAndRefresh();
    addMcToGrp(this.finalEffectGrp, SHINE);
  }
  private initDraws(): void {
    const cfg = HefuLianyaoCfg.ins();
    const coins = this.coinLabelList;
    // Sets what stays the same for a button; the price and the dot's state change with the bag and
    // are left to `refreshDraws`. The tap looks its entry up again instead of keeping the one from
    // setup.
    this.draws.forEach(({ btn, count }, i) => {
      (btn as Button).label = SN.GS('hefu_lianyao_count').replace('NUM', String(count));
      if (coins[i]) coins[i].text = String(cfg.getLianyaoCoin(count));
      this.addDotImg(btn);
      this.bindTap(btn, () => this.draw(this.draws[i]!));
    });
  }
  /** Shows some of the prizes for which everybody draws. */
  private refreshAuxRewards(): void {
    const cfg = HefuLianyaoCfg.ins();
    // The best prizes come first and the others fill the places left: with 2 best and 6 others the
    // strip shows 2 and 3. Both kinds of id are looked up through the same item getters.
    const ids = [...cfg.getBestDisplayIds(this.plan, this.activityId), ...cfg.getJipinDisplayIds(this.plan, this.activityId)];
    const rewards = ids.slice(0, AUX_REWARDS).map((id) => [cfg.getBestItemId(id), cfg.getBestItemCount(id)]);
    rewardStrip(this.auxScroller, rewards, { irsn: 'reward_item04', gap: 14 });
    this.auxScroller.scrollPolicyH = this.auxScroller.scrollPolicyV = 'off';
  }
  private initLuckyHelp(): void {
    const { luckyHelpGrp: box, luckyHelpLabel: label } = this;
    label.htmlText = SysDescCfg.ins().getLines(`lianyao_tanhao_desc${this.plan}`, SysDescUI.MAX_DESC_COUNT).join('\n');
    // The label must have its text before its lines are counted. Four lines make the background 60
    // pixels taller, one or none leaves it as it is. The height is added to, so a second call
    // would make the box grow again.
    this.luckyHelpBgImg.height += LINE_HEIGHT * Math.max(label.numLines - 1, 0);
    box.visible = false;
    this.bindTap(this.luckyHelpImg, () => (box.visible = !box.visible));
    this.bindTap(box, () => (box.visible = false));
  }

  protected override refresh(): void {
    this.refreshAuxRewards();
    this.refreshDraws();
    this.refreshTargets();
    this.refreshLucky();
    this.refreshLogs();
  }
  protected override regNetMsgHdlrs(): void {
    // Tickets lie in the bag, and a change in their number can turn a price from gold to tickets
    // or back.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshDraws());
    this.addNetMsgHdlr(Net.NetMsg_UPDATE_LianYaoHuPersonalNty, () => this.refreshTargets());
    this.addNetMsgHdlr(Net.NetMsg_UPDATE_LianYaoHuLotteryNty, () => this.refreshLucky());
    this.addNetMsgHdlr(Net.NetMsg_ACTIVITY_TreasureInfo, () => this.refreshLogs());
    // A draw can add lines to the logs, so they are asked for again, but a page that is not shown
    // sends no request.
    this.addNetMsgHdlr(Net.NetMsg_ACTIVITY_onTreasureAward, () => this.shown && HefuLianyaoMgr.ins().reqLogListAndRefresh());
  }
  protected override regDots(): void {
    // An activity without an entry in the table gets no badges, as the empty list leaves both
    // names undefined.
    const [final, bag] = dots[this.activityId] ?? [];
    if (final) this.regDot(final, this.finalRewardBtn);
    if (bag) this.regDot(bag, this.myRewardBtn);
  }
  private refreshDraws(): void {
    // `showDrawPrice` does two things here: it writes the price, and its result decides whether
    // the button's dot is lit. The dot image itself was added in `initDraws`.
    for (const button of this.draws) this.switchDotImg(button.btn, showDrawPrice(button));
  }
  private refreshTargets(): void {
    const cfg = HefuLianyaoCfg.ins();
    const mgr = HefuLianyaoMgr.ins();
    const cells = this.targetCompList;
    // The skin has a fixed number of cells, so further goals are cut off. With fewer goals than
    // cells, the cells left over get an undefined id and hide themselves.
    const ids = cfg.getTargetRewardIds(this.plan, this.activityId).slice(0, cells.length);
    // The getter is handed over bare, so it has to work without its `this` and must not mind the
    // index that `map` passes as a second argument.
    const needs = ids.map(cfg.getTargetCount);
    const { targetBar: bar } = this;
    // The last goal fills the bar. Without goals the maximum is 1, which keeps it above zero.
    bar.maximum = needs.at(-1) ?? 1;
    // The cells stand at equal distances however uneven their needs are, so the value is converted
    // by segments instead of being put on the bar as it is.
    bar.value = segmentValue(mgr.getLianyaoValue(), needs, bar.maximum);
    if (bar.labelDisplay) bar.labelDisplay.visible = false;
    cells.forEach((cell, i) => {
      cell.showGoal(ids[i]);
      // Centres each cell on the end of its segment: with 4 goals on a bar 400 wide, the centres
      // lie 100, 200, 300 and 400 from its left edge.
      cell.x = bar.x + (bar.width * (i + 1)) / ids.length - cell.width / 2;
    });
    this.valueLabel.text = String(mgr.getLianyaoValue());
    this.resetCntLabel.text = String(mgr.getResetCount());
  }
  private refreshLucky(): void {
    const mgr = HefuLianyaoMgr.ins();
    const most = HefuLianyaoCfg.ins().getMaxLuckyValue();
    const { luckyBar: bar } = this;
    bar.maximum = most;
    bar.value = mgr.getTotalCount();
    if (bar.labelDisplay) bar.labelDisplay.visible = false;
    this.luckyLabel.text = `${mgr.getTotalCount()}/${most}`;
    // Until somebody has won there is no role id, and the line stays empty instead of showing a
    // label without a name.
    const winner = mgr.getLuckyRoleId();
    this.lastLuckyLabel.text = winner ? `${SN.GS('hefu_lianyao_last_lucky')}：${serverName(mgr.getLuckyRoleName(), winner)}` : '';
  }
  private refreshLogs(): void {
    // The lists get copies, so changing a collection leaves the manager's own logs alone.
    this.log.replaceAll([...HefuLianyaoMgr.ins().getLog()]);
    this.rareLog.replaceAll([...HefuLianyaoMgr.ins().getRareLog()]);
  }

  private draw(button: DrawButton): void {
    const { activityId, playback } = this;
    // While a draw is under way further taps do nothing, which keeps a quick double tap from
    // paying twice. The request names `DrawCost_Gold` even when tickets pay; the number of draws
    // goes in `param2`.
    if (!playback.busy) payDraw(button, () => draw(playback, { activityId, param1: DrawCost_Gold, param2: button.count }));
  }
  /**
   * Rewards that are still to be collected lead to a question first; with all of them collected
   * the request goes out at once. In both cases `canReset` has the last word, and in the first it
   * runs inside the callback, where undefined means that there is nothing to ask. The success tip
   * waits for the server's reply.
   */
  private reset(): void {
    const send = (): void =>
      this.requestOnce(Net.NetMsg_HEFUACTIVITY_LianYaoHuLotteryReset, undefined, () => SN.AMTK('hefu_lianyao_reset_success_tip'));
    if (!HefuLianyaoMgr.ins().hasDrawAllGoalReward(this.plan, this.activityId))
      askWhile(this, () => (this.canReset() ? { msg: SN.GS('hefu_lianyao_reset_tip'), confirmFunc: send } : undefined));
    else if (this.canReset()) send();
  }
  /**
   * More than a check: a refusal shows its own tip, so call it only in answer to the player. The
   * number of resets left is looked at first, so with no resets and a value of 0 just the first
   * tip appears.
   */
  private canReset(): boolean {
    const mgr = HefuLianyaoMgr.ins();
    if (mgr.getResetCount() <= 0) SN.AMTK('hefu_lianyao_reset_count_0');
    else if (mgr.getLianyaoValue() <= 0) SN.AMTK('hefu_lianyao_can_not_reset');
    else return true;
    return false;
  }
}
