/*
 * Sells the packs of the gift activity: a row of buttons for the types, a list of the packs of one
 * type, and the details of the chosen pack. Control runs downwards: refresh rebuilds the buttons
 * and calls selType, which fills the list and calls selGrade, which draws rewards, picture, price
 * and button. The drawing methods take no argument but read gradeIdSel, so it has to be set before
 * they run. A purchase changes nothing here by itself; the button follows when the server reports
 * what was bought.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { showcase } from '../../../common/model/showcase';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { followLabel, setImageAndAnchor } from '../../../common/uiLayout';
import { Activity_LimitGift } from '../../../ids/activities';
import {
  NetMsg_LIMITACTIVITY_ActivityLimitGet,
  NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty,
  NetMsg_LIMITACTIVITY_onActivityLimitTimeNty,
  NetMsg_LIMITACTIVITY_onLimitActivityGiftNty,
} from '../../../ids/netMessages';
import { ArrayCollection, Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { withProps } from '../../../platform/withProps';
import { payGold, payRecharge } from '../../../shop/pay';
import type { TabData } from '../../base/activityTabs';
import { CommonGiftItem_IR, type GradeEntry } from '../../base/CommonGiftItem_IR';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';
import { LimitActivityCfg } from './LimitActivityCfg';
import { resize } from './resize';

export class LimitGiftItem_IR extends CommonGiftItem_IR {
  protected override getName(): string {
    return LimitActivityCfg.ins().getLimitGiftBtnDesc(this.data.activityId, this.data.id);
  }
  protected override isRecommended(): boolean {
    return LimitActivityCfg.ins().getLimitGiftRecommendImgVisible(this.data.activityId, this.data.id);
  }
}

/** Pixels between the price and its currency. */
const GAP = 6;

/** Packs of several kinds, one of them shown at a time. */
export class SubLimitGiftUI extends PanelUILayer<TabData> {
  static readonly TYPE_BTN_WIDTH = 146;
  static readonly TYPE_BTN_HEIGHT = 62;
  readonly pskinName = 'subLimitGiftUISkin';
  declare typeGrp: Group;
  declare rewardTabList: Scroller;
  declare rewardScroller: Scroller;
  declare showImg: Image;
  declare mcGrp: Group;
  declare particleGrp: Group;
  declare biaoyuImg: Image;
  declare priceLabel: Label;
  declare oldPriceLabel: Label;
  declare costImg: Image;
  declare purchaseBtn: Button;
  declare hasBuyImg: Image;
  declare timeTickLabel: Label;
  protected override readonly redrawsOn = [NetMsg_LIMITACTIVITY_onActivityLimitTimeNty, NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty];
  private readonly activityId = Activity_LimitGift;
  private readonly grades = new ArrayCollection<GradeEntry>();
  /**
   * Runs parallel to typeIds: the button at an index stands for the type at that index. The
   * disabled button is the only record of which type is chosen.
   */
  private readonly typeBtns: Button[] = [];
  private typeIds: readonly number[] = [];
  /** The chosen pack; 0 while nothing is sold. */
  private gradeIdSel = 0;

  protected override initCommon(): void {
    this.bindTap(this.purchaseBtn, () => this.onPurchaseBtnTab());
    const layout = new HorizontalLayout({ gap: 6, paddingTop: 18 });
    this.bindList(this.rewardTabList, {
      dp: this.grades,
      ir: LimitGiftItem_IR,
      irsn: 'festival_giftitem',
      layout,
      picked: ({ id }) => this.selGrade(id),
    });
    // The end is given as a function, so a change of the end during the countdown can still be
    // seen.
    this.countdown(this.timeTickLabel, () => LimitActivityMgr.ins().getActivityEndTime(this.activityId), toCountDownTimeStr_Long);
  }
  /** The rows come with the activity, and the server may change them while it runs. */
  protected override refresh(): void {
    // Read before the buttons are thrown away. On the first run there are none, findIndex gives
    // -1, the lookup gives undefined, and the type becomes 0.
    const type = this.typeIds[this.typeBtns.findIndex(({ enabled }) => !enabled)] ?? 0;
    // Kept aside because selType below resets the choice and picks the first pack.
    const grade = this.gradeIdSel;
    this.typeIds = LimitActivityCfg.ins().getLimitGiftTypeIds(this.activityId);
    // splice(0) empties the array while handing out the old buttons, so the new ones are pushed
    // from index 0 and match typeIds again.
    for (const button of this.typeBtns.splice(0)) button.removeSelf();
    this.typeIds.forEach((id, i) => this.addTypeBtn(id, i));
    // A type that is gone gives -1, which becomes 0, the first type. The same index is used when
    // there are no types at all; selType copes with that.
    this.selType(Math.max(this.typeIds.indexOf(type), 0));
    // The earlier pack is chosen again only if its type still lists it; otherwise the first pack
    // from selType stays.
    if (this.grades.source.some(({ id }) => id === grade)) this.selGrade(grade);
  }
  private addTypeBtn(type: number, i: number): void {
    const { TYPE_BTN_WIDTH: width, TYPE_BTN_HEIGHT: height } = SubLimitGiftUI;
    const label = LimitActivityCfg.ins().getLimitGiftTypeName(this.activityId, type);
    // Buttons stand side by side without a gap: with a width of 146 the third one, index 2, starts
    // at 292.
    const button = withProps(new Button(), { skinName: 'btnSkin02x24', label, width, height, x: i * width });
    this.typeBtns.push(this.typeGrp.addChild(button));
    // The index stays valid because refresh replaces the buttons whenever it reads the types anew.
    this.bindTap(button, () => this.selType(i));
  }
  protected override regNetMsgHdlrs(): void {
    // Bought gifts affect only whether the pack can still be bought, so the list and the choice
    // are left alone.
    this.addNetMsgHdlr(NetMsg_LIMITACTIVITY_onLimitActivityGiftNty, () => this.refreshPurchaseBtn());
  }

  private selType(index: number): void {
    this.typeBtns.forEach((button, i) => (button.enabled = i !== index));
    const type = this.typeIds[index];
    // With no types the index points past the end and type is undefined. The list is then empty
    // and selGrade gets 0, which draws the page without a pack.
    const ids = type === undefined ? [] : LimitActivityCfg.ins().getLimitGiftRewardIds(this.activityId, type);
    this.grades.source = ids.map((id) => ({ id, sel: 0, activityId: this.activityId }));
    // Clears the guard in selGrade. Without this, a refresh that ends on the same pack would
    // return early and leave an old price or picture on the page.
    this.gradeIdSel = 0;
    this.selGrade(ids[0] ?? 0);
  }
  private selGrade(id: number): void {
    // Picking the chosen pack again does nothing. 0 is let through, since the empty state has to
    // be drawn even when the choice was 0 before.
    if (id && id === this.gradeIdSel) return;
    this.gradeIdSel = id;
    // The entries are copied with a new sel and not changed in place. Choosing pack 2 of packs 1
    // and 2 gives them sel 0 and 1.
    this.grades.replaceAll(this.grades.source.map((grade) => ({ ...grade, sel: Number(grade.id === id) })));
    const rewards = LimitActivityCfg.ins().getLimitGiftReward(this.activityId, id);
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_auxitem08', ir: RewardAuxItem_IR, gap: 10, centre: [5, 84, 10] });
    this.refreshPurchaseBtn();
    this.refreshMcGrp();
    this.refreshDetailGrp();
  }

  private refreshMcGrp(): void {
    const cfg = LimitActivityCfg.ins();
    const id = this.gradeIdSel;
    const { activityId, showImg, mcGrp, particleGrp } = this;
    const exhibit = {
      image: cfg.getLimitGiftShowImageUrl(activityId, id),
      model: cfg.getLimitGiftModel(activityId, id),
      particle: cfg.getLimitGiftParticle(activityId, id),
    };
    // The size has to be set before showcase: a picture that is loaded already is centred at once,
    // by the width it has at that moment.
    resize(showImg, cfg.getLimitGiftShowImageW(activityId, id), cfg.getLimitGiftShowImageH(activityId, id));
    showcase({ image: showImg, model: mcGrp, particle: particleGrp }, exhibit, { y: cfg.getLimitGiftYOffset(activityId, id) });
    setImageAndAnchor(this.biaoyuImg, cfg.getLimitGiftBiaoyuImageUrl(activityId, id), 1, 0.5);
  }
  private refreshDetailGrp(): void {
    const cfg = LimitActivityCfg.ins();
    const id = this.gradeIdSel;
    // A pack with a recharge id is paid in money and shows the yuan sign; one without is paid in
    // gold and shows the currency image instead.
    const forMoney = cfg.getRechargeId(this.activityId, id) > 0;
    const unit = forMoney ? SN.GS('yuan') : '';
    // A price of 0 is written as 0, because ?? replaces only a missing one. The old price below
    // uses ||, so there 0 leaves no number, and its label is hidden.
    this.priceLabel.text = `${cfg.getPrice(this.activityId, id) ?? ''}${unit}`;
    this.oldPriceLabel.text = `${cfg.getOldPrice(this.activityId, id) || ''}${unit}`;
    show(id > 0, this.priceLabel);
    show(cfg.getOldPrice(this.activityId, id) > 0, this.oldPriceLabel);
    show(id > 0 && !forMoney, this.costImg);
    // Comes after the price has its text, because the image takes its place from the label.
    followLabel(this.priceLabel, this.costImg, GAP);
  }
  private refreshPurchaseBtn(): void {
    const id = this.gradeIdSel;
    const limit = LimitActivityCfg.ins().getLimitCount(this.activityId, id);
    // A limit of 0 means no limit. With a limit of 2, one purchase gives 1 >= 2 and the pack stays
    // on sale; the second gives 2 >= 2 and it is sold out.
    const soldOut = limit > 0 && LimitActivityMgr.ins().getLimitGiftCount(id) >= limit;
    // With no pack chosen both are hidden; otherwise exactly one of the two shows.
    show(id > 0 && !soldOut, this.purchaseBtn);
    show(id > 0 && soldOut, this.hasBuyImg);
  }

  private onPurchaseBtnTab(): void {
    const cfg = LimitActivityCfg.ins();
    const { activityId, gradeIdSel: cfgId } = this;
    const rechargeId = cfg.getRechargeId(activityId, cfgId);
    // The clock is asked at the tap, since the page may stay open past the end. The end second
    // itself is already too late. A gold request is sent from the callback of payGold, so too
    // little gold sends nothing.
    if (NetTimer.ins().getServerTime() >= LimitActivityMgr.ins().getActivityEndTime(activityId)) SN.AMTK('gift_time_end_tip');
    else if (rechargeId) payRecharge(rechargeId, { extra: [activityId, cfgId] });
    else payGold(cfg.getPrice(activityId, cfgId), () => this.requestOnce(NetMsg_LIMITACTIVITY_ActivityLimitGet, { activityId, cfgId }));
  }
}
