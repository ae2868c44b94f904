/*
 * Runs the fly-up fight page: own stage and score, up to five opponents, the challenges left, and
 * the paid or free renewal of opponents. Server pushes update FlyUpFightMgr and trigger refresh,
 * which redraws everything from the manager. Two countdowns run beside that, and the one for the
 * renewal also sets isPaid, which decides what a tap on the refresh button costs. Taps send
 * requests or start a battle and never change the manager's data directly.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { fillWords } from '../../../common/fillMarkup';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { placeText } from '../../../common/rank/place';
import { toCountDownTimeStr } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import { FightType_FlyUpFight } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start, LocalMsg_FLYUPFIGHT_refreshAvaiableCnt } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_FlyUpFightRankUI, Panel_FlyUpFightRecordUI, Panel_Shop } from '../../../ids/panels';
import { Privilege_FlyUpFightBuy } from '../../../ids/privileges';
import { Shop_Fly } from '../../../ids/shops';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopTab_Fly } from '../../../shop/base/playShopTabs';
import { type Sale, sellWhile } from '../../../shop/pay';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { buyChallenges, type Purchase } from '../buyChallenges';
import type { FlyUpFightOpponentCell } from '../opponents';
import { FlyUpFightCfg } from './FlyUpFightCfg';
import { FlyUpFightMgr } from './FlyUpFightMgr';

const global = (key: string): number => GlobalUtil.ins().getValue(key);
const clock = (seconds: number): string => toCountDownTimeStr(seconds, true);

/** The fly-up fight: wins bring points, and points and place a stage with a reward for each week. */
export class SubFlyUpFightUI extends PanelUILayer {
  readonly pskinName = 'subFlyUpFightUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_FLYUPFIGHT_onFlyHegemonyUserInfoNty, Net.NetMsg_FLYUPFIGHT_onFlyHegemonyInfoNty];
  declare lvImg: Image;
  declare lvNameImg: Image;
  declare starComp: Group;
  declare scoreLabel: Label;
  declare rankLabel: Label;
  declare challengeGrp: Group;
  declare cntLabel: Label;
  declare addBtn: Button;
  declare recoverGrp: Group;
  declare recoverTickLabel: Label;
  declare opponentGrp: Group;
  declare opponentCompList: Parts<FlyUpFightOpponentCell, 5>;
  declare refreshBtn: Button;
  declare refreshGrp: Group;
  declare refreshTickLabel: Label;
  declare closedGrp: Group;
  declare recordBtn: Button;
  declare shopBtn: Button;
  declare rankBtn: Button;
  private readonly mgr = FlyUpFightMgr.ins();
  /** The next renewal of the opponents costs gold. */
  private isPaid = false;

  protected override initCommon(): void {
    this.bindPanel(this.recordBtn, Panel_FlyUpFightRecordUI);
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_Fly });
    this.bindPanel(this.rankBtn, Panel_FlyUpFightRankUI);
    this.bindTap(this.refreshBtn, () => sellWhile(this, () => this.renewal()));
    this.bindTap(this.addBtn, () => this.buy());
    // Each cell is bound once, by its place. The opponent is looked up at the moment of the tap,
    // so a renewed list needs no new binding. Cells stay hidden until refreshOpponents finds
    // someone for them.
    this.opponentCompList.forEach((cell, place) => {
      cell.visible = false;
      this.bindTap(cell, () => this.challenge(place));
    });
    ShopUtil.reqDataAndCallback(Shop_Fly);
  }
  protected override regDots(): void {
    this.regDot(ShopUtil.shopId2DotType(Shop_Fly), this.shopBtn);
  }
  protected override regLocalMsgHdlrs(): void {
    // A regained challenge changes only the count, so the rest of the page is not redrawn.
    this.addLocalMsgListener(LocalMsg_FLYUPFIGHT_refreshAvaiableCnt, () => this.refreshChallengeGrp());
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_FlyUpFight]));
  }

  /**
   * Runs for both pushes, so opening or closing the contest swaps the groups while the page is up.
   * Opponents are filled only while it is open; the player's own stage and score show either way.
   */
  protected override refresh(): void {
    const isOpen = this.mgr.getIsOpen();
    this.challengeGrp.visible = this.opponentGrp.visible = isOpen;
    this.closedGrp.visible = !isOpen;
    this.refreshInfoGrp();
    if (isOpen) this.refreshOpponents();
    this.refreshChallengeGrp();
    this.refreshTicks();
  }
  private refreshInfoGrp(): void {
    const [stage, star] = FlyUpFightCfg.ins().getLvAndStarLv(this.mgr.getRank(), this.mgr.getScore());
    // The stage icon here ends in 0, where the ranking rows use the one ending in 1: stage 4 gives
    // '220icon040'.
    this.lvImg.source = `220icon0${stage}0`;
    this.lvNameImg.source = `resource/ui/meishuzi/220meishuzi0${stage}.png`;
    this.starComp.visible = FlyUpFightCfg.ins().getMaxStarNum(stage) > 0;
    UIUtil.refreshFlyUpFightStarComp(this.starComp, star, stage);
    this.scoreLabel.text = String(this.mgr.getScore());
    this.rankLabel.text = placeText(this.mgr.getRank());
  }
  /** A place that has no opponent any more keeps the last one. */
  private refreshOpponents(): void {
    this.opponentCompList.forEach((cell, place) => {
      const opponent = this.mgr.getOpponentInfoByIndex(place);
      if (!opponent) return;
      cell.visible = true;
      cell.show(opponent);
    });
  }
  private refreshChallengeGrp(): void {
    this.cntLabel.text = String(this.mgr.getCurrentAvaiableCount());
  }
  private refreshTicks(): void {
    // The end time is passed as a function, so it can follow a change in the pool. The group is
    // hidden once the count reaches the maximum, when there is nothing left to wait for.
    this.countdown(
      this.recoverTickLabel,
      () => this.mgr.getRecoveryTick(),
      (left) => {
        this.recoverGrp.visible = this.mgr.getCurrentAvaiableCount() < global('flyupfight_max_count');
        return clock(left);
      },
    );
    // The interval is in minutes and the tick in seconds. With ten minutes, a renewal 60 seconds
    // ago makes the next one free in 540 seconds.
    const free = (): number => this.mgr.getRefreshTick() + 60 * global('flyupfight_change_refresh_interval');
    this.countdown(this.refreshTickLabel, free, (left) => {
      // A tick of 0 means there was no renewal yet: the group stays hidden and isPaid keeps its
      // value, which starts as false.
      const waits = this.mgr.getRefreshTick() > 0;
      // Rounded down, so the last fraction of a second already counts as free.
      if (waits) this.isPaid = Math.floor(left) > 0;
      this.refreshGrp.visible = waits && this.isPaid;
      return clock(left);
    });
  }

  /**
   * An empty place does nothing, a beaten opponent brings only a tip, and anyone else is fought by
   * id and not by place.
   */
  private challenge(place: number): void {
    const opponent = this.mgr.getOpponentInfoByIndex(place);
    if (opponent?.isDefeat) SN.AMTK('n_battleSuccessed');
    else if (opponent) BattleUtil.challengeByHand(FightType_FlyUpFight, opponent.id);
  }
  /**
   * Gives no sale while the contest is closed. The free renewal has price 0 and no question; the
   * paid one carries a question that names the price, and only it shows a success tip.
   */
  private renewal(): Sale | void {
    if (!this.mgr.getIsOpen()) return;
    const ask = (useGold: boolean, done?: () => void): void =>
      this.requestOnce(Net.NetMsg_FLYUPFIGHT_RefreshFlyHegemonyOpponent, { useGold }, done, 'opponents');
    if (!this.isPaid) return { price: 0, send: () => ask(false) };
    const price = global('flyupfight_change_refresh_cost');
    const renewed = (): void => SN.AMT(fillWords(SN.GS('flyupfight_success_refresh_tip'), { GOLD: price }));
    // A configured cost of 0 is handed on as undefined, unlike the literal 0 of the free renewal.
    return { ask: fillWords(SN.GS('flyupfight_gold_refresh_tip'), { GOLD: price }), price: price || undefined, send: () => ask(true, renewed) };
  }
  private buy(): void {
    // Price and count are read once per tap, so the question and the success tip name the same
    // numbers.
    const price = global('flyupfight_buy_cost');
    const count = global('flyupfight_get_count');
    const privilege = Privilege_FlyUpFightBuy;
    // A function, so that the purchases already made and the privilege's limit are read afresh
    // each time it is called.
    const purchase = (): Purchase => ({
      allowed: VipUtil.getPrivilegeParam(privilege),
      bought: this.mgr.getChallengeBuy(),
      privilege,
      price,
      ask: 'flyupfight_buy_cnt_tip',
      values: { CNT: count },
    });
    // The second argument yields undefined while the contest is closed, so there is then no
    // purchase to offer. The third sends the request, and the tip and the new count wait for its
    // reply.
    buyChallenges(
      this,
      () => (this.mgr.getIsOpen() ? purchase() : undefined),
      () =>
        this.requestOnce(Net.NetMsg_FLYUPFIGHT_BuyFlyHegemonyChallengeCount, undefined, () => {
          SN.AMT(fillWords(SN.GS('flyupfight_buy_cnt_success'), { GOLD: price, CNT: count }));
          this.refreshChallengeGrp();
        }),
    );
  }
}
