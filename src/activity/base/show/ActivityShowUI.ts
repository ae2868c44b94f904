/*
 * Shows today's offers as a strip of tabs with one entry opened below it. Everything that changes
 * the entry goes through `select`, whether the first display, a tap on a tab or the automatic
 * turn, and it redraws title, rewards, model, forward button and countdown together. `update` adds
 * up time and moves on to the next entry, while `update_1s` keeps the countdown current. Both work
 * on `selectId`, and `goForward` ends the turning through `isNotAutoShow`.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SysSettingMgr } from '../../../app/sys/SysSettingMgr';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { CommonRewardItem1_IR, type RewardEntry } from '../../../common/item/rewardCells';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { LocalMsg_ACTIVITYSHOW_Closed } from '../../../ids/localMessages';
import { Panel_RechargeDirectlyUI } from '../../../ids/panels';
import { Skip_FirstRecharge } from '../../../ids/skips';
import { Ev_Change } from '../../../platform/events';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Button, type CheckBox, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { FirstRechargeMgr } from '../../../shop/firstRecharge/FirstRechargeMgr';
import { act } from '../act';
import { KaifuActivityMgr } from '../KaifuActivityMgr';
import { ActivityShowCfg } from './ActivityShowCfg';
import { ActivityShowItem_IR } from './ActivityShowItem_IR';
import { ActivityShowMgr } from './ActivityShowMgr';
import { Show_FirstRecharge, Show_FiveTimesRecharge, Show_LoginGift, Show_RechargeDirectly, Show_UpRank } from './entryIds';
import { EntryModel, type ModelParts } from './EntryModel';

/** Where the rewards lie: beside the model, or alone in the middle. */
const REWARDS_X = 47;
/**
 * Used when the entry has no model and the right half is hidden.
 */
const REWARDS_ALONE_X = 170;
const GRID = { requestedColumnCount: 2, horizontalGap: 12, verticalGap: 10 };
/**
 * For these no countdown is shown, even if their table row names an activity.
 */
const timeless: readonly number[] = [Show_FiveTimesRecharge, Show_LoginGift, Show_FirstRecharge];

/** Greets the player with the offers of a server's first days, one after the other. */
export class ActivityShowUI extends PanelUILayer implements ModelParts {
  readonly pskinName = 'activityShowUISkin';
  /**
   * `declare` gives the parts a type without creating fields, so no initializer can overwrite what
   * the skin has put there.
   */
  declare bkImg: SceneNode;
  declare closeBtn: Button;
  declare bigTitleImg: Image;
  declare rwGrp: Group;
  declare rewardScroller: Scroller;
  declare rightGrp: Group;
  declare mcGrp: Group;
  declare tujianItem: ModelParts['tujianItem'];
  declare shenyinImg: Image;
  declare shengyuLabel: Label;
  declare leftTimeLabel: Label;
  declare forwardBtn: Button;
  declare notShowCheck: CheckBox;
  declare activityTabScroller: Scroller;
  selectId = 0;
  /**
   * Seconds the current entry has been on show, compared with its switch time.
   */
  autoSelTick = 0;
  /** The player has turned to another entry, so they no longer change by themselves. */
  isNotAutoShow = false;
  /**
   * Taken once when the panel is made. An offer used up in the meantime keeps its tab, which is
   * why `goForward` asks again.
   */
  private readonly ids = ActivityShowMgr.ins().getAllIds();
  private tabs!: IconStrip<{ id: number; sel: boolean }>;
  private readonly rewards = new ArrayCollection<RewardEntry>();
  private model!: EntryModel;

  protected override initCommon(): void {
    // Has to exist before the first `select` further down, which uses both the model and the tabs.
    this.model = new EntryModel(this);
    for (const part of [this.closeBtn, this.bkImg]) this.bindTap(part, () => this.leave());
    this.bindTap(this.forwardBtn, () => this.goForward());
    // Set before the listener is added, so restoring the saved choice does not write it back.
    this.notShowCheck.selected = SysSettingMgr.ins().isNotShowActivity();
    this.notShowCheck.on(Ev_Change, () => SysSettingMgr.ins().setNotShowActivity(this.notShowCheck.selected));
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: CommonRewardItem1_IR, irsn: 'reward_item19', layout: new TileLayout(GRID) });
    this.tabs = new IconStrip(this, {
      scroller: this.activityTabScroller,
      ir: ActivityShowItem_IR,
      irsn: 'activityShow_titleitem',
      gap: 6,
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
    });
    this.tabs.show(this.ids);
    this.select(this.ids[0] ?? 0);
  }
  private leave(): void {
    this.close();
    // Goes out after the panel has been told to close, for whoever waits for the greeting to end.
    SN.DLM(LocalMsg_ACTIVITYSHOW_Closed, {});
  }
  private select(id: number): void {
    const cfg = ActivityShowCfg.ins();
    this.selectId = id;
    // Each entry gets its full time, whether it was tapped or came up by itself.
    this.autoSelTick = 0;
    this.tabs.selected = id;
    this.tabs.reveal(id); // the next one may be out of sight
    this.bigTitleImg.source = cfg.getBitTitleImg(id);
    // Copied, so that the collection works on an array of its own and not on the one from the
    // config.
    this.rewards.replaceAll([...ActivityShowMgr.ins().getReward(id)]);
    const hasModel = this.model.show(id);
    this.rwGrp.x = hasModel ? REWARDS_X : REWARDS_ALONE_X;
    this.rightGrp.visible = hasModel;
    // Without a way to go the button would do nothing, as `goForward` returns early for it.
    this.forwardBtn.visible = !!cfg.getFunId(id);
    this.refreshTimeTick();
  }

  private goForward(): void {
    this.autoSelTick = 0;
    // From here on `update` returns early and the entry stays put.
    this.isNotAutoShow = true;
    const way = ActivityShowCfg.ins().getFunId(this.selectId);
    // The offer may have been used up since the panel opened.
    if (!way || !ActivityShowMgr.ins().isActive(this.selectId)) return;
    // Opens its panel directly; the type of its way is not looked at, though it still needs one to
    // get this far.
    if (this.selectId === Show_RechargeDirectly) return openPanel(Panel_RechargeDirectlyUI);
    const type = SysFuncSkipCfg.ins().getType(way);
    // Other entries may lead to the first recharge too, so the check goes by the way and not by
    // the entry. With all gifts taken there is only a message.
    if (type === Skip_FirstRecharge && FirstRechargeMgr.ins().isGetAllGift()) SN.AMTK('cqzd_all_reward_draw');
    else SysFuncSkipUtil.sysFuncSkipToUILayer(type);
  }

  /** Server time in seconds; nothing for an offer without an end. */
  private get endTime(): number | undefined {
    // The ranking that counts changes, so its activity is asked for here and not read from the
    // entry's row.
    if (this.selectId === Show_UpRank) return act(KaifuActivityMgr.ins().getUpRankId()).endTime();
    const activityId = timeless.includes(this.selectId) ? 0 : ActivityShowCfg.ins().getActivityId(this.selectId);
    return activityId ? act(activityId).endTime() : undefined;
  }
  private refreshTimeTick(): void {
    // Read once, so the test and the text go by the same value.
    const { endTime } = this;
    show(endTime !== undefined, this.shengyuLabel, this.leftTimeLabel);
    if (endTime !== undefined) this.leftTimeLabel.text = toCountDownTimeStr_Long(Math.floor(endTime - NetTimer.ins().getServerTime()));
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // `select` refreshes as well, so a new entry need not wait up to a second for its time.
    this.refreshTimeTick();
  }
  override update(dt: number): void {
    super.update(dt);
    const turn = ActivityShowCfg.ins().getSwitchTime(this.selectId);
    // A switch time of 0 keeps the entry in place, and a single entry has none to turn to.
    if (this.isNotAutoShow || !turn || this.ids.length < 2) return;
    this.autoSelTick += dt;
    // The remainder leads from the last entry back to the first: with three ids, index 2 gives (2
    // + 1) % 3 = 0. Time beyond the turn is dropped, since `select` starts again at 0.
    if (this.autoSelTick >= turn) this.select(this.ids[(this.ids.indexOf(this.selectId) + 1) % this.ids.length]!);
  }
}
