import { KaifuActivityMgr } from '../../activity/kaifu/KaifuActivityMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { show } from '../../common/item/cellParts';
import { CommonRewardItem1_IR_PARTICLE } from '../../common/item/rewardCells';
import { rewardStrip } from '../../common/item/rewardStrip';
import { IconStrip } from '../../common/lists/IconStrip';
import { showcase } from '../../common/model/showcase';
import { wearing } from '../../common/model/wearing';
import type { Looks } from '../../common/roleLooks';
import { setImageAndAnchor } from '../../common/uiLayout';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_fashion, AuxType_mount } from '../../ids/auxTypes';
import * as Net from '../../ids/netMessages';
import type { BitmapLabel, Button, Group, Image, Label, Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { payGold } from '../pay';
import { ZeroYuanGiftCfg } from './ZeroYuanGiftCfg';
import { ZeroYuanGiftItem_IR, type ZeroYuanTab } from './ZeroYuanGiftItem_IR';
import { ZeroYuanGiftMgr } from './ZeroYuanGiftMgr';
import { ZeroYuanGiftUtil } from './ZeroYuanGiftUtil';

/** A badge that only asks for a first look. */
const VISIT_DOT = 640;
/** The pack that waits for the role's level; the others wait for the server's age. */
const LEVEL_PACK = 1;
/** Its gold comes back over five days. */
const LAST_PACK = 6;
const TAB = { width: 112, gap: 6 };

/** Packs for gold that comes back, some each day, until they have cost nothing. */
export class ZeroYuanGiftUI extends PanelUILayer {
  readonly pskinName = 'zeroYuanGiftUISkin';
  declare closeBtn: Button;
  declare bkImg: Image;
  declare titleScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare rewardScroller: Scroller;
  declare mcGrp: Group;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare purchaseBtn: Button;
  declare hasDrawImg: Image;
  declare dayLabel: Label;
  declare goldLabel: Label;
  declare priceLabel: Label;
  declare biaoyuImg1: Image;
  declare biaoyuImg2: Image;
  declare priceNumLabel: BitmapLabel;
  declare rewardImg: Image;
  declare goldNumLabel: BitmapLabel;
  declare fiveDaysImg: Image;
  declare tomorrowImg: Image;
  private strip!: IconStrip<ZeroYuanTab>;
  /** A request for what exists once has no answer yet. */
  private waits = false;

  private get giftIdSel(): number {
    return this.strip.selected;
  }
  protected override initCommon(): void {
    this.bindTap(this.drawBtn, () => this.ask(Net.NetMsg_ACTIVITY_ZeroYuanGiftRwd));
    this.bindTap(this.purchaseBtn, () => this.onPurchaseBtnTab());
    if (this.isDotActive(VISIT_DOT)) this.closeDotForever(VISIT_DOT);
    this.bindTap(this.closeBtn, () => this.close());
    this.closesOnTap(this.bkImg, true);
    const { titleScroller: scroller, preBtn, nextBtn } = this;
    const rows = { ir: ZeroYuanGiftItem_IR, irsn: 'zeroYuanGift_titleitem', gap: TAB.gap, item: (id: number, sel: boolean) => ({ id, sel }) };
    this.strip = new IconStrip(this, { ...rows, scroller, preBtn, nextBtn, picked: (id) => this.select(id) });
    const ids = ZeroYuanGiftCfg.ins().getAllIds();
    this.strip.show(ids, ids[0]);
    this.selectDue();
  }
  protected override regNetMsgHdlrs(): void {
    const changes = [Net.NetMsg_ACTIVITY_onZeroYuanGiftInfoNty, Net.NetMsg_KAIFUACTIVITY_onKaifuTimeNty, Net.NetMsg_PLAYER_onPlayerUpgrade];
    for (const id of changes) this.addNetMsgHdlr(id, () => this.refresh());
  }
  protected override onDotsChanged(): void {
    this.strip.show(this.strip.ids);
  }

  /** The first pack whose gold waits, else one that can be bought, else one with days left. */
  private selectDue(): void {
    const [mgr, ids] = [ZeroYuanGiftMgr.ins(), this.strip.ids];
    const due = ids.find((id) => mgr.canDraw(id)) ?? ids.find((id) => !mgr.isBought(id)) ?? ids.find((id) => mgr.hasDaysLeft(id));
    if (!due) return;
    const edge = (due + 1) * TAB.width + due * TAB.gap;
    const { width, viewport } = this.titleScroller;
    if (edge > width && viewport) viewport.scrollH = Math.max(Math.min(viewport.contentWidth, edge) - width, 0);
    this.strip.selected = due;
  }
  private select(id: number): void {
    this.strip.selected = id;
    this.refreshGift();
  }
  protected override refresh(): void {
    this.strip.show(this.strip.ids);
    this.refreshGift();
  }
  private refreshGift(): void {
    const id = this.giftIdSel;
    const rewards = ZeroYuanGiftCfg.ins()
      .getRewards(id)
      .filter(({ info }) => info[0] > 0);
    const cells = rewards.map(({ info, eff }) => ({ data: info, reward_effect: eff, reward_effect_scale: 0.85 }));
    rewardStrip(this.rewardScroller, cells, { ir: CommonRewardItem1_IR_PARTICLE, irsn: 'reward_item04', gap: 6, centre: [6, 84, 6] });
    this.refreshMcGrp(rewards[0]?.info[0] ?? 0);
    this.refreshDetailGrp();
    this.refreshBiaoyuGrp();
  }
  private refreshMcGrp(itemId: number): void {
    const cfg = BagCfg.ins();
    if (!cfg.isAuxActItem(itemId)) return void showcase(this.mcGrp, { image: cfg.getItemIconUrl(itemId) }, { y: -this.mcGrp.height / 2 });
    const rides = cfg.getAuxActItemFirstType(itemId) === AuxType_fashion;
    const also: Looks = rides ? { [AuxType_mount]: AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId() } : {};
    showcase(this.mcGrp, { figure: wearing(itemId, { also }) });
  }

  private refreshDetailGrp(): void {
    const [mgr, id] = [ZeroYuanGiftMgr.ins(), this.giftIdSel];
    show(false, this.drawBtn, this.dotImg, this.purchaseBtn, this.hasDrawImg, this.dayLabel, this.goldLabel, this.priceLabel);
    this.drawBtn.touchEnabled = this.purchaseBtn.touchEnabled = !this.waits;
    if (!mgr.isBought(id)) this.refreshOffer(id);
    else if (!mgr.hasDaysLeft(id)) show(true, this.hasDrawImg);
    else if (mgr.canDraw(id)) show(true, this.drawBtn, this.dotImg);
    else this.say(this.goldLabel, 'zeroyuan_gift_gold_draw', 'GOLD', ZeroYuanGiftCfg.ins().getGoldReward(id));
  }
  private refreshOffer(id: number): void {
    const [cfg, today] = [ZeroYuanGiftCfg.ins(), KaifuActivityMgr.ins().getOpenServerDays()];
    if (id === LEVEL_PACK) {
      if (this.isTooLow(id)) return this.say(this.dayLabel, 'zeroyuan_gift_lv_draw', 'LV', cfg.getLimitLv(id));
      return show(true, this.purchaseBtn);
    }
    if (today < cfg.getLimitDay(id)) return this.say(this.dayLabel, 'zeroyuan_gift_day_buy', 'DAY', cfg.getLimitDay(id) - today);
    show(true, this.purchaseBtn, this.priceLabel);
    this.priceLabel.text = (cfg.getGiftPrice(id) ?? 0) + SN.GS('gold');
  }
  private say(label: Label, key: string, place: string, value: number): void {
    label.text = SN.GS(key).replace(place, String(value));
    show(true, label);
  }
  private isTooLow(id: number): boolean {
    return id === LEVEL_PACK && ZeroYuanGiftCfg.ins().getLimitLv(id) > RoleMgr.ins().getLv();
  }

  private refreshBiaoyuGrp(): void {
    const [cfg, id] = [ZeroYuanGiftCfg.ins(), this.giftIdSel];
    const isFirst = id === LEVEL_PACK;
    show(isFirst, this.biaoyuImg1);
    show(!isFirst, this.biaoyuImg2, this.priceNumLabel);
    this.biaoyuImg2.source = ZeroYuanGiftUtil.getBiaoyu2ImgUrl(id);
    this.priceNumLabel.text = String(cfg.getGiftPrice(id) ?? 0);
    show(id === LAST_PACK, this.fiveDaysImg);
    show(id !== LAST_PACK, this.tomorrowImg);
    setImageAndAnchor(this.rewardImg, ZeroYuanGiftUtil.getRewardImgUrl(id), isFirst ? 0 : 1, 0);
    this.goldNumLabel.text = String(cfg.getGoldReward(id));
  }

  private onPurchaseBtnTab(): void {
    const [cfg, id] = [ZeroYuanGiftCfg.ins(), this.giftIdSel];
    if (this.isTooLow(id)) SN.AMT(SN.GS('zeroyuan_gift_lv_draw').replace('LV', String(cfg.getLimitLv(id))));
    else payGold(cfg.getGiftPrice(id), () => this.ask(Net.NetMsg_ACTIVITY_ZeroYuanGiftBuy));
  }
  /** Buys the selected pack, or takes its gold of the day. */
  private ask(request: typeof Net.NetMsg_ACTIVITY_ZeroYuanGiftBuy | typeof Net.NetMsg_ACTIVITY_ZeroYuanGiftRwd): void {
    const answered = (): void => {
      this.waits = false;
      if (request === Net.NetMsg_ACTIVITY_ZeroYuanGiftRwd) this.selectDue();
      this.refresh();
    };
    this.waits = true;
    this.refreshDetailGrp();
    this.requestMsg(request, { giftId: this.giftIdSel }, answered, answered);
  }
}
