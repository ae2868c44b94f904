/*
 * Runs the dial of a draw game: a tap asks the server for stars, the pointer turns to each one in
 * the reply, and a newly lit star flies to the next box. The manager holds what the server has
 * told, while starArr holds what the player has seen; the two differ while a star is on its way.
 * Pushes and replies go through playback, which runs refreshAll to bring both in line again.
 * Within a draw, control goes from showNext through update and turn to treasureCallBack, and back
 * to showNext until the list is used up.
 */
import { DotMgr } from '../../../app/dot/DotMgr';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { tapMeans } from '../../../boot/tapMeans';
import { show } from '../../../common/item/cellParts';
import { BagCfg } from '../../../common/item/BagCfg';
import { openPanel } from '../../../common/openPanel';
import { lettering } from '../../../common/picture';
import { Badge } from '../../../ids/badges';
import { DotEvent_QiXingLZStarAnim } from '../../../ids/dotEvents';
import { Item_Gold } from '../../../ids/moneyItems';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { TweenOf } from '../../../platform/Tween';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { Playback } from '../../base/draw/Playback';
import type { QiXingStarBox } from './QiXingStarBox';
import { Cost_Gold, Cost_Voucher, SubQiXingLZCfg } from './SubQiXingLZCfg';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';
import * as V from './values';

const Pay_Voucher = 1;
const Pay_Gold = 2;
const RESET = '333chongzhizhuanpan';
const DRAW = '333choujiang';
const START = '333kaishiyouxi';
const MINIMUM_PLAN = 1;
/** The chance of a sure hit, in per cent. */
const CERTAIN = 100;

/** The dial with the seven stars, and the boxes that they open. */
export class SubQiXingLZUI extends PanelUILayer<TabData> {
  readonly pskinName = 'subQiXingLZUISkin';
  declare treaStarList: Parts<Image>;
  declare rewardItemList: Parts<QiXingStarBox>;
  declare pointerImg: Image;
  declare selImg: Image;
  declare selectStarImg: Image;
  declare mcGrp: Group;
  declare treaGrp: Group;
  declare treaImg: Image;
  declare costLabel: Label;
  declare costImg: Image;
  declare resetBtn: Button;
  declare rateLabel: Label;
  declare targetRwdLabel: Label;
  declare descLabel: Label;
  readonly activityId = this.data.activityId;
  private plan = MINIMUM_PLAN;
  /** Lit, as far as the player has seen it. */
  private starArr: number[] = [];
  /**
   * Stars of the running reply, in the order in which they are shown; starIndex points at the one
   * that the pointer goes to next.
   */
  private treaStarArr: readonly number[] = [];
  private starIndex = 0;
  /**
   * Both angles are in degrees. The pointer turns while cur_rotation is below tar_rotation, so
   * equal values mean that it rests.
   */
  private cur_rotation = 0;
  private tar_rotation = 0;
  private isStartTreasure = false;
  private flight?: TweenOf<Group>;
  /**
   * Holds the done callback of the running draw; showNext calls it when no star is left, which
   * hands control back to playback.
   */
  private shownAll: () => void = () => {};
  private readonly playback = new Playback(this, () => this.refreshAll());

  /**
   * Counts the stars seen, not those the manager knows of, so the dial does not offer the reset
   * before the last star has been shown.
   */
  private get isFull(): boolean {
    return this.starArr.length >= SubQiXingLZMgr.STARCNT;
  }

  protected override initCommon(): void {
    // The same group draws or resets, decided at the moment of the tap, so the handler need not be
    // bound again when the dial fills up.
    this.bindTap(this.treaGrp, () => (this.isFull ? this.onResetBtn() : this.onTreasureBtn()));
    this.bindTap(this.resetBtn, () => this.onResetBtn());
    this.bindLink(this.targetRwdLabel, () => openPanel(Panel.Panel_QiXingLZTargetUI, { activityId: this.activityId }));
    this.bindLink(this.descLabel, () => openPanel(Panel.Panel_SysDescScrollerUI, { key: 'qixinglz_desc' }));
    this.rewardItemList.forEach((box, i) => {
      // Boxes are counted from 0 but stand for 1 to 7 stars: the box at index 2 reads X3 and asks
      // for the reward of three stars.
      box.starCntLabel.text = `X${i + 1}`;
      this.bindTap(box.rewardTouchGrp, () => this.onBox(i + 1));
    });
    show(false, this.mcGrp);
  }
  protected override regDots(): void {
    this.regDot(Badge.QiXingLZTargetDraw, this.targetRwdLabel);
  }
  protected override regNetMsgHdlrs(): void {
    // A bag change matters too, since the vouchers held decide the currency of the next draw.
    // Going through playback keeps a push that lands in the middle of a draw from lighting a star
    // before it has flown.
    for (const id of [Net.NetMsg_KAIFUACTIVITY_onQiXingLZNty, Net.NetMsg_BAG_onItemChange]) this.addNetMsgHdlr(id, () => this.playback.redraw());
  }
  protected override refresh(): void {
    this.playback.redraw();
  }
  private refreshAll(): void {
    this.plan = act(this.activityId).plan() || MINIMUM_PLAN;
    // A copy, because treasureCallBack pushes stars into it ahead of the manager; without it that
    // push would change the manager's own list.
    this.starArr = [...SubQiXingLZMgr.ins().getTreaStar()];
    // A lit star has left the dial for a box, so its place shows the empty socket, and the stars
    // still to be won are the bright ones.
    this.treaStarList.forEach((img, i) => (img.source = this.starArr.includes(i + 1) ? V.SOCKET : V.LIT));
    this.rewardItemList.forEach((box, i) => {
      box.showRewards(SubQiXingLZCfg.ins().getRewardLib(i + 1, this.plan), this.plan);
      box.showState(i + 1);
    });
    this.refreshRate();
    this.refreshTreasureGrp();
    show(true, this.resetBtn);
  }
  private refreshRate(): void {
    // The chance is that of the star to come: with three lit, the row of the fourth is read. With
    // all seven lit this would be 8, but the label is hidden then.
    const next = this.starArr.length + 1;
    show(!this.isFull, this.rateLabel);
    const rate = SubQiXingLZCfg.ins().getStarRate(next, this.plan) + SubQiXingLZMgr.ins().getStarAdditionRate();
    // Base and addition may sum to more than a sure hit: 90 and 20 would make 110, and the label
    // says 100.
    this.rateLabel.text = StrUtil.ins().getParamStr('qixinglz_lottery_rate', Math.min(rate, CERTAIN));
  }
  private refreshTreasureGrp(): void {
    const hasBegun = SubQiXingLZMgr.ins().getLotteryCnt() > 0;
    const word = this.isFull ? RESET : hasBegun ? DRAW : START;
    this.treaImg.source = lettering(word);
    const [kind, price] = this.price;
    tapMeans(this.treaGrp, word, kind, price);
    // The price stays hidden before the first draw, when the button bears the start word, and
    // where there is no price, so that -1 is not seen.
    show(!this.isFull && hasBegun && price >= 0, this.costLabel, this.costImg);
    this.costLabel.text = String(price);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(kind === Pay_Voucher ? SubQiXingLZCfg.ins().getVoucherId() : Item_Gold);
  }
  /** The price of the next draw: vouchers go before gold. -1 where no row tells it. */
  private get price(): readonly [kind: number, price: number] {
    const cfg = SubQiXingLZCfg.ins();
    const next = SubQiXingLZMgr.ins().getLotteryCnt() + 1;
    const vouchers = cfg.getCostByTreaCnt(next, Cost_Voucher);
    // Vouchers must cover the whole price, as the two currencies are not mixed: with 2 held and 3
    // asked, the draw costs gold. A voucher price of 0 or -1 goes on to gold as well.
    if (vouchers > 0 && cfg.getVoucherCount() >= vouchers) return [Pay_Voucher, vouchers];
    return [Pay_Gold, cfg.getCostByTreaCnt(next, Cost_Gold)];
  }

  private onBox(starCnt: number): void {
    const isLit = starCnt <= this.starArr.length; // the manager knows of stars that are still to fly here
    if (isLit && SubQiXingLZMgr.ins().isCanDrawStarReward(starCnt))
      return this.requestOnce(Net.NetMsg_KAIFUACTIVITY_GetAward, { starCnt }, () => this.rewardItemList[starCnt - 1]!.showState(starCnt));
    const { plan } = this;
    const tipsTxt = StrUtil.ins().getParamStr('qixinglz_preview_tip', starCnt);
    openPanel(Panel.Panel_QiXingLZPreviewUI, { rewardId: SubQiXingLZCfg.ins().getRewardLib(starCnt, plan), plan, tipsTxt });
  }
  private onResetBtn(): void {
    if (!this.playback.busy) openPanel(Panel.Panel_QiXingLZResetTip, { tipKey1: 'qixinglz_reset_tip', tipKey2: 'qixinglz_reset_note' });
  }
  private onTreasureBtn(): void {
    const [isUse, price] = this.price;
    // The test for a missing price has to come before the one for gold: -1 is not more than any
    // purse, so the draw would otherwise be sent.
    if (this.playback.busy || price < 0) return;
    if (isUse === Pay_Gold && price > RoleMgr.ins().getGold()) return SN.AMTK('role_gold_not_enough');
    this.startGame();
    // Hidden for the length of the draw; refreshAll brings it back, be it after the last star or
    // after a refusal.
    show(false, this.resetBtn);
    this.playback.send(
      Net.NetMsg_KAIFUACTIVITY_ExtractStar,
      { isUse },
      {
        play: ({ starIdList }, done) => this.showStars(starIdList, done),
        stop: () => this.stopStars(),
        // The reply can come after the panel has been closed, and then there is nothing left to
        // redraw.
        gains: () => !this.closed && this.playback.redraw(),
        refused: () => !this.closed && this.playback.redraw(),
      },
    );
  }
  /** Told once, before the first draw. */
  private startGame(): void {
    if (SubQiXingLZMgr.ins().getStartGame()) return;
    SubQiXingLZMgr.ins().setStartGame();
    this.requestMsg(Net.NetMsg_KAIFUACTIVITY_QiXingStartGame, undefined);
  }

  private showStars(stars: readonly number[], done: () => void): void {
    // Ids are counted from 1, so 0 and 99 find no picture and are dropped here; turn and
    // playStarAnim rely on that when they index the dial without a check. If nothing remains,
    // showNext ends the draw at once.
    this.treaStarArr = stars.filter((star) => this.treaStarList[star - 1]); // the dial has seven
    this.starIndex = 0;
    this.shownAll = done;
    this.showNext();
  }
  /**
   * Sets the pointer on its way to the next star, or ends the draw. Star 3 gives 2 * 51.43 + 720 =
   * 822.86 degrees: two full turns and then its place.
   */
  private showNext(): void {
    const star = this.treaStarArr[this.starIndex];
    this.isStartTreasure = star !== undefined;
    if (star === undefined) this.shownAll();
    else this.tar_rotation = (star - 1) * V.STAR_ROTATION + V.AHEAD;
  }
  private stopStars(): void {
    this.isStartTreasure = false;
    // The flag stops the pointer and this stops a star in the air; a draw can be broken off in
    // either phase.
    this.flight?.stop();
    show(false, this.mcGrp);
    for (const box of this.rewardItemList) box.endBurst();
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.isStartTreasure && this.cur_rotation < this.tar_rotation) this.turn(dt);
  }
  /**
   * Moves the pointer one frame on. The minimum keeps a long frame from carrying it past the star.
   */
  private turn(dt: number): void {
    this.cur_rotation = Math.min(this.cur_rotation + V.TURN * dt, this.tar_rotation);
    this.pointerImg.rotation = this.cur_rotation;
    // The light jumps from star to star while the pointer glides: at 120 degrees it stands at
    // 102.86, on star 3.
    this.selImg.rotation = Math.floor(this.cur_rotation / V.STAR_ROTATION) * V.STAR_ROTATION;
    if (this.cur_rotation < this.tar_rotation) return;
    const star = this.treaStarArr[this.starIndex++]!;
    // Set from the star itself, since rounding in the division above could leave the light one
    // star short.
    this.selImg.rotation = (star - 1) * V.STAR_ROTATION;
    // Folding both angles keeps the pointer where it is and makes room for the next target. Left
    // at 925.71 after star 5, it would already be past the 822.86 of star 3 and would not turn
    // again.
    this.cur_rotation = this.tar_rotation %= 360;
    this.treasureCallBack(star);
  }
  private treasureCallBack(star: number): void {
    // Judged by the stars seen: the push may have given this star to the manager already, and it
    // would then pass for an old one.
    if (SubQiXingLZMgr.ins().isTreasureStar(star, this.starArr)) {
      SN.AMTK('qixinglz_lottery_star_tip');
      // Pushed first, because the new length picks the box: the third star lit goes to the box at
      // index 2, whichever star it is.
      this.starArr.push(star);
      return this.playStarAnim(this.rewardItemList[this.starArr.length - 1]!, star);
    }
    const addition = SubQiXingLZCfg.ins().getStarAddition(this.starArr.length + 1, this.plan);
    SN.AMT(StrUtil.ins().getParamStr('qixinglz_lottert_not_star_tip', `${addition}%`));
    this.showNext();
  }
  /** The star leaves the dial for its box. */
  private playStarAnim(box: QiXingStarBox, star: number): void {
    const from = this.treaStarList[star - 1]!;
    const { mcGrp } = this;
    // The flying picture takes over the star's look before the socket replaces it on the dial; the
    // other way round a socket would fly.
    this.selectStarImg.source = from.source;
    from.source = V.SOCKET;
    mcGrp.x = from.x;
    mcGrp.y = from.y;
    show(true, mcGrp);
    const { rewardStarImg: to } = box;
    // Aims at the middle of the star inside the box: a box at x 100 whose star lies at 20 and is
    // 40 wide gives 140.
    this.flight = this.tween(mcGrp)
      .to({ x: box.x + to.x + to.width / 2, y: box.y + to.y + to.height / 2 }, V.FLIGHT)
      .call(() => {
        show(false, mcGrp);
        box.burst();
      })
      .wait(V.ARRIVAL)
      .call(() => this.arrive(box, star));
  }
  private arrive(box: QiXingStarBox, star: number): void {
    const mgr = SubQiXingLZMgr.ins();
    if (!mgr.getTreaStar().includes(star)) mgr.setTreaStar(star); // the push may still be on its way
    box.endBurst();
    this.refreshRate();
    box.showState(this.starArr.length);
    // Comes after the manager has been told of the star, as the answer depends on what it knows.
    if (mgr.isCanDrawStarReward(this.starArr.length)) DotMgr.ins().triggerDotEvent(DotEvent_QiXingLZStarAnim);
    this.showNext();
  }
}
