/*
 * Shows the world bosses with their revival countdowns, and the role's challenges with the time
 * until the next one. The list holds only boss ids; each row looks up its state in `WorldBossMgr`,
 * so a tick every second can bring countdowns up to date without rebuilding the list. A fight
 * starts either directly on a living boss or through a paid revival of a dead one, and both ways
 * first check that a challenge is left. Buying a challenge and regaining one refresh the counter
 * alone.
 */
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { rewardStrip } from '../../common/item/rewardStrip';
import { openPanel } from '../../common/openPanel';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { askWhile, type Question } from '../../common/tip/confirm';
import { AttrType_Gold } from '../../ids/attrTypes';
import { Badge } from '../../ids/badges';
import { FightType_HurtRankBoss } from '../../ids/fightTypes';
import { LocalMsg_Battle_Start, LocalMsg_WORLDBOSS_CntRecover } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_Shop, Panel_WorldBossKillRecord, Panel_WorldBossMentionUI } from '../../ids/panels';
import { Shop_PublicBoss } from '../../ids/shops';
import { ArrayCollection, type Button, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { ShopTab_PublicBoss } from '../../shop/base/playShopTabs';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { payGold, type Sale, sellWhile } from '../../shop/pay';
import { BossRow, tickRows } from '../BossRow';
import { WorldBossCfg } from './WorldBossCfg';
import { WorldBossMgr } from './WorldBossMgr';

/** Its data is the boss. */
export class QuanMinBossItem_IR extends BossRow<number> {
  declare rewardScroller: Scroller;
  declare stateLabel: Label;
  declare rankBtn: Button;
  declare challengeBtn: Button;
  /** A dead boss comes back at once for an item or gold. */
  declare reviveBtn: Button;

  protected override onUIComplete(): void {
    // The record panel opens in the callback of the request, not at the tap itself.
    this.bindTap(this.rankBtn, () => this.requestMsg(Net.NetMsg_WORLDBOSS_BossHurt, this.data, () => openPanel(Panel_WorldBossKillRecord)));
    // With no challenge left the tap ends in the message that `hasChallenge` shows.
    this.bindTap(this.challengeBtn, () => hasChallenge() && this.challenge(this.data));
    this.bindTap(this.reviveBtn, () => this.revive(this.data));
  }
  override dataChanged(): void {
    const cfg = WorldBossCfg.ins();
    const bossId = this.data;
    const isOpen = this.showBoss(
      `${cfg.getName(bossId)} ${cfg.getUnlockLv(bossId)}${SN.GS('ji')}`,
      cfg.getMonsterId(bossId),
      cfg.getUnlockLv(bossId),
    );
    rewardStrip(this.rewardScroller, cfg.getDisplayReward(bossId), { irsn: 'reward_item04', gap: 6 });
    // Must come before `tick`, which takes the visibility of `stateLabel` as the sign that the
    // boss is unlocked.
    this.rankBtn.visible = this.stateLabel.visible = isOpen;
    this.tick();
  }
  /**
   * Runs on each redraw of the row and once a second. An unlocked boss shows one of the two
   * buttons: with 90 seconds to go the revive button, at 0 the challenge button. A locked boss
   * shows neither.
   */
  override tick(): void {
    const deadFor = WorldBossMgr.ins().getReviveCountdown(this.data);
    this.stateLabel.text = deadFor ? SN.GS('boss_revive_in').replace('TIME', toCountDownTimeStr(deadFor)) : SN.GS('wildboss_refreshed');
    this.challengeBtn.visible = this.stateLabel.visible && !deadFor;
    this.reviveBtn.visible = this.stateLabel.visible && !!deadFor;
  }
  private revive(bossId: number): void {
    // The question is passed as a function, so each call of it reads the countdown, the bag and
    // the price anew.
    askWhile(this, () => this.revivalOf(bossId));
  }
  /** The fight brings a boss back, and the server takes the item before the gold. */
  private revivalOf(bossId: number): Question | void {
    // Returns no question once the boss is back, since there is nothing left to pay for.
    // `hasChallenge` stands first and shows its own message when it fails.
    if (!hasChallenge() || !WorldBossMgr.ins().getReviveCountdown(bossId)) return;
    const cfg = WorldBossCfg.ins();
    const itemId = cfg.getItemCostId(bossId);
    const gold = cfg.getGoldCost(bossId);
    // An item id of 0 means that no item can pay for this boss, so the bag is asked only for a
    // real id.
    const hasItem = itemId > 0 && BagMgr.ins().getItemCountByItemId(itemId) > 0;
    const cost = hasItem ? `${BagCfg.ins().getItemName(itemId)}*1` : `${gold ?? ''}${BagCfg.ins().getItemNameByType(AttrType_Gold)}`;
    const fight = (): void => this.challenge(bossId);
    // With the item in the bag the fight is requested straight away and no gold is involved;
    // otherwise `payGold` gets the fight as its follow-up.
    return { msg: SN.GS('worldboss_revive_tip').replace('COST', cost), confirmFunc: hasItem ? fight : () => payGold(gold, fight) };
  }
  private challenge(bossId: number): void {
    BattleUtil.challengeByHand(FightType_HurtRankBoss, bossId);
  }
}
/**
 * Not a mere test: it also tells the player when the answer is no, so call it only in answer to a
 * tap and never while drawing.
 */
function hasChallenge(): boolean {
  if (WorldBossMgr.ins().getCurChanglle() > 0) return true;
  SN.AMTK('worldboss_no_challenge');
  return false;
}

/** The world bosses: who is there, and how often the role may fight them. */
export class SubQuanMinBossUI extends PanelUILayer {
  readonly pskinName = 'subQuanMinBossUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_WORLDBOSS_onBossInfoNty];
  declare bossScroller: Scroller;
  declare cntLabel: Label;
  /** Counts down until the next challenge comes back. */
  declare recoverLabel: Label;
  declare buyBtn: Button;
  declare mentionBtn: Button;
  declare shopBtn: Button;
  private readonly bosses = new ArrayCollection<number>();
  private list?: List;
  private readonly mgr = WorldBossMgr.ins();

  protected override initCommon(): void {
    this.list = this.bindList(this.bossScroller, { dp: this.bosses, ir: QuanMinBossItem_IR, irsn: 'quanminboss_item01' });
    this.bindPanel(this.mentionBtn, Panel_WorldBossMentionUI);
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_PublicBoss });
    this.bindTap(this.buyBtn, () => sellWhile(this, () => this.nextChallenge()));
    ShopUtil.reqDataAndCallback(Shop_PublicBoss);
  }
  /**
   * Asks for the boss data again whenever the tab is entered.
   */
  override onSubTabIn(): void {
    this.requestMsg(Net.NetMsg_WORLDBOSS_BossInfo, undefined);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_WORLDBOSS_BuyChanglle, () => this.refreshCount());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_WORLDBOSS_CntRecover, () => this.refreshCount());
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_HurtRankBoss]));
  }
  protected override regDots(): void {
    this.regDot(Badge.ShopPublicBoss, this.shopBtn);
  }
  protected override refresh(): void {
    // Only ids go into the list; the rows fetch the rest themselves.
    this.bosses.replaceAll(this.mgr.getDisplayBossInfo().map(({ bossId }) => bossId));
    this.refreshCount();
  }
  private refreshCount(): void {
    const max = GlobalUtil.ins().getValue('universal_boss_max_challenge_cout');
    this.cntLabel.text = `${this.mgr.getCurChanglle()}/${max}`;
    // At full count nothing is recovering, so the time counts as 0. With 3 of 5 left, a tick of
    // 1000 and a server time of 940, the label tells 60 seconds; with 5 of 5, or once the tick has
    // passed, it is empty.
    const left = this.mgr.getCurChanglle() < max ? this.mgr.getPersonalTick() - NetTimer.ins().getServerTime() : 0;
    this.recoverLabel.text = left > 0 ? SN.GS('worldboss_recover_in').replace('TIME', toCountDownTimeStr(left)) : '';
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshCount();
    // The list exists only after `initCommon` has bound it.
    if (this.list) tickRows(this.list);
  }
  /**
   * Built anew on each call, so the text and the price that is charged come from the same reading.
   * An unknown price leaves a gap in the text.
   */
  private nextChallenge(): Sale {
    const price = GlobalUtil.ins().getPrice('universal_boss_buy_gold');
    const ask = SN.GS('worldboss_buy_challenge').replace('GOLD', String(price ?? ''));
    return { ask, price, send: () => this.requestOnce(Net.NetMsg_WORLDBOSS_BuyChanglle, undefined) };
  }
}
