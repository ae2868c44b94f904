/*
 * Shows the treasure leaders, each of which is either ready to be fought or has left a treasure
 * that is still opening. The row's `dataChanged` draws what depends on the state, and its `tick`
 * draws what depends on the clock: the countdown, then the button that opens the treasure.
 * Fighting and sweeping both pass through `pay`, which checks the VIP level, the price and the
 * month card before anything is sent. The same id names the leader, its treasure and its reward.
 */
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { BagCfg } from '../../common/item/BagCfg';
import { rewardStrip } from '../../common/item/rewardStrip';
import { openPanel } from '../../common/openPanel';
import { RewardType_TreasureLeader } from '../../common/reward/rewardKinds';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import { FightType_TreasureLeader } from '../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../ids/localMessages';
import { NetMsg_DUNGEON_onTreasureLeaderInfoNty, NetMsg_DUNGEON_OpenTreasure, NetMsg_WELFARE_onWelfareMonthCardNty } from '../../ids/netMessages';
import { Panel_CommonRewardUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliMoonCardMgr } from '../../shop/card/FuliMoonCardMgr';
import { payGold } from '../../shop/pay';
import { BossRow, tickRows } from '../BossRow';
import { TreasureLeaderCfg, TreasureLimit_MoonCard } from './TreasureLeaderCfg';
import { TreasureLeader_Opening, TreasureLeader_Ready, TreasureLeaderMgr } from './TreasureLeaderMgr';

/** Its data is the treasure. */
export class TreasureLeaderItem_IR extends BossRow<number> {
  declare rewardScroller: Scroller;
  declare costLabel: Label;
  declare challengeBtn: Button;
  declare sweepBtn: Button;
  /** The treasure that a beaten leader has left. */
  declare timeLabel: Label;
  declare treasureBtn: Button;
  declare openBtn: Button;

  protected override onUIComplete(): void {
    // Both buttons differ only in the call that they hand to `pay`, so the conditions of entry are
    // the same for a fight and a sweep.
    this.bindTap(this.challengeBtn, () => this.pay((id) => BattleUtil.challengeByHand(FightType_TreasureLeader, id)));
    this.bindTap(this.sweepBtn, () => this.pay((id) => BattleUtil.reqDungeonCleanout(FightType_TreasureLeader, id)));
    this.bindTap(this.treasureBtn, () => openPanel(Panel_CommonRewardUI, { rewardId: this.data, rewardType: RewardType_TreasureLeader }));
    this.bindTap(this.openBtn, () => this.requestOnce(NetMsg_DUNGEON_OpenTreasure, { treasureId: this.data, quick: false }));
  }
  override dataChanged(): void {
    const cfg = TreasureLeaderCfg.ins();
    const id = this.data;
    const isOpen = this.showBoss(cfg.getName(id), cfg.getMonsterId(id), cfg.getUnlockLv(id));
    // A leader that the server has not mentioned counts as ready, for that is the default of
    // `getState`.
    const isReady = isOpen && TreasureLeaderMgr.ins().getState(id) === TreasureLeader_Ready;
    rewardStrip(this.rewardScroller, cfg.getChallengeDisplayReward(id), { irsn: 'reward_item04', gap: 6 });
    this.costLabel.visible = this.challengeBtn.visible = isReady;
    this.costLabel.text = costText(id);
    // Sweeping needs a level of its own on top of the ready state: with a sweep level of 60, a
    // role of level 59 sees only the challenge button.
    this.sweepBtn.visible = isReady && cfg.getSweepLv(id) <= RoleMgr.ins().getLv();
    this.treasureBtn.visible = isOpen;
    this.tick();
  }
  /**
   * While the treasure is opening, either the countdown or the open button is visible. With an
   * open tick of 500 the label shows 1 second at 499, and at 500 the button takes its place.
   */
  override tick(): void {
    const mgr = TreasureLeaderMgr.ins();
    const isOpening = mgr.getState(this.data) === TreasureLeader_Opening;
    const left = mgr.getOpenTick(this.data) - NetTimer.ins().getServerTime();
    this.timeLabel.visible = isOpening && left > 0;
    this.timeLabel.text = SN.GS('treasureleader_opens_in').replace('TIME', toCountDownTimeStr(left));
    this.openBtn.visible = isOpening && left <= 0;
  }
  /** Says why the leader can't be fought yet, or what is missing. */
  private pay(go: (id: number) => void): void {
    // The order of the checks matters. Too low a VIP level stops everything; a price other than 0
    // is then paid without a look at the month card; only a leader without a price can ask for the
    // card. With a price of 50 the role pays, with 0 and a missing card it gets the tip, and
    // otherwise the fight starts at once.
    const cfg = TreasureLeaderCfg.ins();
    const id = this.data;
    const price = cfg.getChallengeCostVal(id);
    if (RoleMgr.ins().getVip() < cfg.getVipLv(id)) return SN.AMT(SN.GS('treasureleader_vip_tip').replace('LV', String(cfg.getVipLv(id))));
    if (price) payGold(price, () => go(id), { purse: purseOf(id) });
    else if (needsMoonCard(id)) SN.AMTK('treasureleader_mooncard_tip');
    else go(id);
  }
}
/**
 * Every currency other than bound gold, including the 0 of a leader without a cost entry, is
 * treated as gold.
 */
const purseOf = (id: number): typeof AttrType_Gold | typeof AttrType_GoldBind =>
  TreasureLeaderCfg.ins().getChallengeCostType(id) === AttrType_GoldBind ? AttrType_GoldBind : AttrType_Gold;
/**
 * False for leaders without this limit, whether the role holds a card or not.
 */
const needsMoonCard = (id: number): boolean =>
  TreasureLeaderCfg.ins().getLimitType(id) === TreasureLimit_MoonCard && !FuliMoonCardMgr.ins().hasMoonCard();
/**
 * Keeps the same order as `pay`, price before month card, so that the label agrees with what a tap
 * will do. Change the two together.
 */
function costText(id: number): string {
  const price = TreasureLeaderCfg.ins().getChallengeCostVal(id);
  if (price) return `${price}${BagCfg.ins().getItemNameByType(purseOf(id))}`;
  return SN.GS(needsMoonCard(id) ? 'treasureleader_mooncard' : 'mianfei');
}

/** The leaders whose treasure waits, and those who can be fought. */
export class SubTreasureLeaderUI extends PanelUILayer {
  readonly pskinName = 'subTreasureLeaderUISkin';
  /**
   * The month card belongs here because gaining one changes the cost text of the leaders that ask
   * for it.
   */
  protected override readonly redrawsOn = [NetMsg_DUNGEON_onTreasureLeaderInfoNty, NetMsg_WELFARE_onWelfareMonthCardNty];
  declare bossScroller: Scroller;
  private readonly bosses = new ArrayCollection<number>();
  private list?: List;

  protected override initCommon(): void {
    this.list = this.bindList(this.bossScroller, { dp: this.bosses, ir: TreasureLeaderItem_IR, irsn: 'treasureleader_item01' });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_TreasureLeader]));
  }
  protected override refresh(): void {
    this.bosses.replaceAll(TreasureLeaderCfg.ins().getDisplayBossIds());
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // Moves the countdowns on without replacing the entries; before `initCommon` there is no list
    // to tick.
    if (this.list) tickRows(this.list);
  }
}
