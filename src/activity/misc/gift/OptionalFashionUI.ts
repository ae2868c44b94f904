/*
 * Lets the player pick a look from a list of cards and then take it or recharge for it. The
 * selected place lives in the panel and is copied into the cards, while what was taken, the money
 * and the end time come from OptionalFashionMgr. A tap on a card, the server's push and the end of
 * the countdown all lead to refresh(), which rebuilds the cards, the reward strip and the buttons.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { McCompGrp } from '../../../common/McCompGrp';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { revealRow } from '../../../common/uiScroll';
import { figureWith } from '../../../growth/aux1/figure';
import { Badge } from '../../../ids/badges';
import { NetMsg_OPTIONALFASHION_onFashionOptionalInfoNty, NetMsg_OPTIONALFASHION_RecFashionOptional } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { RoleMgr } from '../../../role/RoleMgr';
import { payRecharge } from '../../../shop/pay';
import { OptionalFashionCfg } from './OptionalFashionCfg';
import { OptionalFashionMgr } from './OptionalFashionMgr';

interface Card {
  /**
   * The place of the reward, counted from 1; the same number is sent as giftId.
   */
  id: number;
  isSel: boolean;
}
/** Where the figure stands on a card: left on odd ones, right on even ones. */
const FIGURE_X = { odd: 68, even: 360 };

/** A reward, worn by the player's figure. */
export class OptionalFashionItem_IR extends PanelRow<Card> {
  declare selImg: Image;
  declare bgImg: Image;
  declare mcGrp: Group;
  declare dotImg: Image;
  declare gotImg: Image;
  private figure!: McCompGrp;

  protected override onUIComplete(): void {
    // The figure is made once for a row and then only cleared and dressed again, as a row can be
    // given other data.
    this.figure = new McCompGrp(RoleMgr.ins().getOldProfession());
    this.figure.standIn(this.mcGrp);
  }
  override dataChanged(): void {
    const { id, isSel } = this.data;
    const mgr = OptionalFashionMgr.ins();
    this.selImg.visible = isSel;
    this.bgImg.source = OptionalFashionCfg.ins().getBg(id);
    this.mcGrp.x = id % 2 ? FIGURE_X.odd : FIGURE_X.even;
    this.refreshFigure();
    this.gotImg.visible = mgr.isGot(id);
    // With place 2 taken and too little recharged, no card has a dot; once enough is recharged,
    // all cards but 2 have one. Before the first choice all of them have it.
    this.dotImg.visible = !mgr.isGot(id) && (mgr.isRechFull() || mgr.isCanFreeGot());
  }
  private refreshFigure(): void {
    // Only the first item of the reward is worn; an empty reward gives the item id 0.
    const [[itemId] = [0]] = OptionalFashionCfg.ins().getReward(this.data.id);
    // Must come before the check below, or a row would keep the look of its former card when the
    // new item cannot be worn.
    this.figure.clear();
    if (!BagCfg.ins().isAuxActItem(itemId)) return;
    // A single entry, from the item's type to its id, so only the part that the reward belongs to
    // is named.
    const look = { [BagCfg.ins().getAuxActItemFirstType(itemId)]: BagCfg.ins().getAuxActItemAuxId(itemId) };
    this.figure.refresh(figureWith(['role', 'mount', 'wing'], look));
  }
}

/** The player chooses from some looks: one for free, and the others after recharging. */
export class OptionalFashionUI extends PanelUILayer {
  readonly pskinName = 'optionalFashionUISkin';
  protected override readonly redrawsOn = [NetMsg_OPTIONALFASHION_onFashionOptionalInfoNty];
  declare bgComp?: BgComp;
  declare timeTickLabel: Label;
  declare rmbLabel: Label;
  declare fashionScroller: Scroller;
  declare rewardScroller: Scroller;
  declare getBtn: Button;
  declare rechargeBtn: Button;
  declare hasGetImg: Image;
  private readonly cards = new ArrayCollection<Card>();
  /**
   * 0 stands for no place, as places start at 1.
   */
  private selected = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 8 });
    const picked = ({ id }: Card): void => {
      this.selected = id;
      this.refresh();
    };
    this.bindList(this.fashionScroller, { dp: this.cards, ir: OptionalFashionItem_IR, irsn: 'optionalfashion_item', layout, picked });
    this.fashionScroller.scrollPolicyH = 'off';
    this.bindTap(this.getBtn, () => this.take());
    this.bindTap(this.rechargeBtn, () => payRecharge(OptionalFashionCfg.ins().getRechargeId()));
    const ids = OptionalFashionCfg.ins().getAllIds();
    // Starts on the first look not yet taken: with 1 taken of three it is 2. When all are taken it
    // is the first, and with an empty table 0.
    this.selected = ids.find((id) => !OptionalFashionMgr.ins().isGot(id)) ?? ids[0] ?? 0;
    // The cards have to be in the list before one of them can be scrolled into view.
    this.refreshCards();
    revealRow(this.fashionScroller, ids.indexOf(this.selected), ids.length);
  }
  protected override regDots(): void {
    this.regDot(Badge.OptionalFashionDraw, this.getBtn);
  }
  /** Takes the chosen fashion. One request at a time: the first is free, and one of two quick taps would be refused. */
  private take(): void {
    this.requestOnce(NetMsg_OPTIONALFASHION_RecFashionOptional, { giftId: this.selected }, undefined, 'look');
  }

  private refreshCards(): void {
    // Each card carries its own selection flag, so a new choice changes two cards; the list is
    // built anew from the table and the selected place.
    this.cards.replaceAll(
      OptionalFashionCfg.ins()
        .getAllIds()
        .map((id) => ({ id, isSel: id === this.selected })),
    );
  }
  protected override refresh(): void {
    const cfg = OptionalFashionCfg.ins();
    const mgr = OptionalFashionMgr.ins();
    const { selected } = this;
    this.refreshCards();
    // Shows the whole reward of the selected place, not only the item that the figure wears.
    rewardStrip(this.rewardScroller, cfg.getReward(selected), { irsn: 'reward_auxitem08', gap: 8 });
    this.rmbLabel.text = `${mgr.getRmb()}/${cfg.getRmb() ?? 0}${SN.GS('yuan')}`;
    const isGot = mgr.isGot(selected);
    const isOpen = mgr.isOpen();
    show(isGot, this.hasGetImg);
    // At most one of the two buttons shows, and neither for a look already taken or a closed
    // offer. With one look taken and 30 of 100 recharged the recharge button shows; at 100 the
    // take button replaces it.
    show(!isGot && isOpen && mgr.isCanDraw(), this.getBtn);
    show(!isGot && isOpen && !mgr.isCanDraw(), this.rechargeBtn);
    // The end can close the offer without a push, so the countdown refreshes the panel itself.
    // Whoever has recharged enough keeps the take button, as isOpen() then ignores the time.
    this.countdown(
      this.timeTickLabel,
      () => mgr.getActivityEndTime(),
      toCountDownTimeStr_Long,
      () => this.refresh(),
    );
  }
}
