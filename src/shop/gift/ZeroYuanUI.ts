import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { CommonRewardItem1_IR_PARTICLE } from '../../common/item/rewardCells';
import { rewardStrip, type StripLook } from '../../common/item/rewardStrip';
import { IconStrip } from '../../common/lists/IconStrip';
import { setImageAndAnchor } from '../../common/uiLayout';
import type { BitmapLabel, Button, Group, Image, ItemRenderer, Label, Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { payGold } from '../pay';
import type { RefundState } from './refund';

export interface ZeroYuanReward {
  info: [itemId: number, count: number];
  /** The number of a particle system. */
  eff: number;
}
export interface ZeroYuanTab {
  id: number;
  sel: boolean;
}
/** Packs for gold that comes back, some each day, until they have cost nothing. */
export interface ZeroYuanPacks {
  /** A badge that only asks for a first look. */
  visitDot: number;
  /** The packs in the order of their tabs. */
  ids(): readonly number[];
  /** The level that a pack waits for; `undefined` for one that waits for a day. */
  level(id: number): number | undefined;
  day(id: number): number;
  today(): number;
  /** Gold; `undefined` without the row. */
  price(id: number): number | undefined;
  rewards(id: number): readonly ZeroYuanReward[];
  /** The gold that comes back on one day; 0 for a pack that pays nothing back. */
  gold(id: number): number;
  refund(id: number): RefundState;
  /** The gold comes back over five days. */
  isLong(id: number): boolean;
  /** Two pictures: of the pack's price, and of what it holds. */
  slogan(id: number): string;
  contents(id: number): string;
}
const TAB = { width: 112, gap: 6 };

export abstract class ZeroYuanUI extends PanelUILayer {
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
  /** The slogan of a pack that waits for a level, and of the others. */
  declare biaoyuImg1: Image;
  declare biaoyuImg2: Image;
  declare priceNumLabel: BitmapLabel;
  declare rewardImg: Image;
  declare goldNumLabel: BitmapLabel;
  declare fiveDaysImg: Image;
  declare tomorrowImg: Image;
  protected abstract readonly packs: ZeroYuanPacks;
  protected abstract readonly tab: new () => ItemRenderer<ZeroYuanTab>;
  /** The cells of what a pack holds. */
  protected readonly contents: StripLook = { irsn: 'reward_item04', gap: 6, centre: [6, 84, 6] };
  /** Replies and pushes after which a pack may look otherwise. */
  protected abstract override readonly redrawsOn: readonly number[];
  private strip!: IconStrip<ZeroYuanTab>;
  /** A request for what exists once has no answer yet. */
  private waits = false;

  /** The figure or picture of a pack. */
  protected abstract refreshMcGrp(id: number): void;
  protected abstract buy(giftId: number, answered: () => void): void;
  /** Takes the gold that comes back today. */
  protected abstract draw(giftId: number, answered: () => void): void;
  /** The tabs that stand up to a pack. */
  protected abstract placeOf(id: number): number;

  private get giftIdSel(): number {
    return this.strip.selected;
  }
  protected override initCommon(): void {
    this.bindTap(this.drawBtn, () => this.ask(true));
    this.bindTap(this.purchaseBtn, () => this.onPurchaseBtnTab());
    if (this.isDotActive(this.packs.visitDot)) this.closeDotForever(this.packs.visitDot);
    this.bindTap(this.closeBtn, () => this.close());
    this.closesOnTap(this.bkImg, true);
    const { titleScroller: scroller, preBtn, nextBtn } = this;
    const rows = { ir: this.tab, irsn: 'zeroYuanGift_titleitem', gap: TAB.gap, item: (id: number, sel: boolean) => ({ id, sel }) };
    this.strip = new IconStrip(this, { ...rows, scroller, preBtn, nextBtn, picked: (id) => this.select(id) });
    const ids = this.packs.ids();
    this.strip.show(ids, ids[0] ?? 0);
    this.selectDue();
  }
  protected override onDotsChanged(): void {
    this.strip.show(this.strip.ids);
  }

  /** The first pack whose gold waits, else one that can be bought, else one with days left. */
  private selectDue(): void {
    const states = this.strip.ids.map((id) => this.packs.refund(id));
    const state = (['due', 'offered', 'waiting'] as const).find((one) => states.includes(one));
    if (!state) return;
    const due = this.strip.ids[states.indexOf(state)]!;
    const edge = (this.placeOf(due) + 1) * TAB.width + this.placeOf(due) * TAB.gap;
    const { width, viewport } = this.titleScroller;
    if (edge > width && viewport) viewport.scrollH = Math.max(Math.min(viewport.contentWidth, edge) - width, 0);
    this.strip.selected = due;
  }
  private select(id: number): void {
    this.strip.selected = id;
    this.refreshGift();
  }
  protected override refresh(): void {
    const ids = this.packs.ids();
    this.strip.show(ids, ids.includes(this.giftIdSel) ? this.giftIdSel : (ids[0] ?? 0));
    this.refreshGift();
  }
  private refreshGift(): void {
    const id = this.giftIdSel;
    const rewards = this.packs.rewards(id).filter(({ info }) => info[0] > 0);
    const cells = rewards.map(({ info, eff }) => ({ data: info, reward_effect: eff, reward_effect_scale: 0.85 }));
    rewardStrip(this.rewardScroller, cells, { ir: CommonRewardItem1_IR_PARTICLE, ...this.contents });
    this.refreshMcGrp(id);
    this.refreshDetailGrp();
    this.refreshBiaoyuGrp(id);
  }

  private refreshDetailGrp(): void {
    const id = this.giftIdSel;
    const { packs } = this;
    show(false, this.drawBtn, this.dotImg, this.purchaseBtn, this.hasDrawImg, this.dayLabel, this.goldLabel, this.priceLabel);
    this.drawBtn.touchEnabled = this.purchaseBtn.touchEnabled = !this.waits;
    if (!id) return;
    const state = packs.refund(id);
    if (state === 'offered') this.refreshOffer(id);
    else if (state === 'over' || !packs.gold(id)) show(true, this.hasDrawImg);
    else if (state === 'due') show(true, this.drawBtn, this.dotImg);
    else this.say(this.goldLabel, 'zeroyuan_gift_gold_draw', 'GOLD', packs.gold(id));
  }
  private refreshOffer(id: number): void {
    const { packs } = this;
    const level = packs.level(id);
    if (level !== undefined) {
      if (this.isTooLow(id)) return this.say(this.dayLabel, 'zeroyuan_gift_lv_draw', 'LV', level);
      return show(true, this.purchaseBtn);
    }
    const wait = packs.day(id) - packs.today();
    if (wait > 0) return this.say(this.dayLabel, 'zeroyuan_gift_day_buy', 'DAY', wait);
    show(true, this.purchaseBtn, this.priceLabel);
    this.priceLabel.text = (packs.price(id) ?? 0) + SN.GS('gold');
  }
  private say(label: Label, key: string, place: string, value: number): void {
    label.text = SN.GS(key).replace(place, String(value));
    show(true, label);
  }
  private isTooLow(id: number): boolean {
    return (this.packs.level(id) ?? 0) > RoleMgr.ins().getLv();
  }

  protected refreshBiaoyuGrp(id: number): void {
    const { packs } = this;
    const waitsForLevel = packs.level(id) !== undefined;
    show(waitsForLevel, this.biaoyuImg1);
    show(!waitsForLevel, this.biaoyuImg2, this.priceNumLabel);
    (waitsForLevel ? this.biaoyuImg1 : this.biaoyuImg2).source = packs.slogan(id);
    this.priceNumLabel.text = String(packs.price(id) ?? '');
    const paysBack = packs.gold(id) > 0;
    show(packs.isLong(id), this.fiveDaysImg);
    show(paysBack && !packs.isLong(id), this.tomorrowImg);
    show(paysBack, this.goldNumLabel);
    setImageAndAnchor(this.rewardImg, packs.contents(id), waitsForLevel ? 0 : 1, 0);
    this.goldNumLabel.text = String(packs.gold(id));
  }

  private onPurchaseBtnTab(): void {
    const id = this.giftIdSel;
    if (this.isTooLow(id)) SN.AMT(SN.GS('zeroyuan_gift_lv_draw').replace('LV', String(this.packs.level(id))));
    else payGold(this.packs.price(id), () => this.ask(false));
  }
  /** Buys the selected pack, or takes its gold of the day. */
  private ask(forRefund: boolean): void {
    if (this.waits) return;
    const answered = (): void => {
      this.waits = false;
      if (forRefund) this.selectDue();
      this.refresh();
    };
    this.waits = true;
    this.refreshDetailGrp();
    if (forRefund) this.draw(this.giftIdSel, answered);
    else this.buy(this.giftIdSel, answered);
  }
}
