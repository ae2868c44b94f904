/*
 * Runs the main avatar panel: a strip to choose from, and for the chosen avatar its figure,
 * attributes, activation, look and levels. The strip holds the selection, and the methods read it
 * through `id`. Raising goes through `steps`, which asks `nextBill` for the price and `send` for
 * the request; the reply redraws the panel before the run is told whether to go on. Server
 * messages redraw the details at once and the list after a short delay. Whether a break is due is
 * decided in one function, so buttons, dots, price and payment agree.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { FuncUtil } from '../../../app/FuncUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { isBelowTop } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { StepRun } from '../../../common/growth/StepRun';
import { fillWords } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { Cost_ItemOnly } from '../../../ids/costs';
import { Func_FlyHuashenFuti } from '../../../ids/functions';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, Parts, ProgressBar, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { Aux2Util } from '../../aux2/Aux2Util';
import { Dot_HuashenActive, Dot_HuashenAll, Dot_HuashenFaqi, Dot_HuashenUp } from './dotKinds';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenMgr } from './FlyHuashenMgr';
import { HuashenItem_IR } from './HuashenItem_IR';
import { canReachHuashen, huashenLine } from './lines';
import { showHuashenName, standHuashen } from './showHuashen';

/** Milliseconds in which changes gather before the list is drawn anew. */
const LIST_DELAY = 300;
/**
 * After any of these the whole panel is redrawn, as each can change levels, stars, activation or
 * what can be reached.
 */
const STATE_CHANGES = [Net.NetMsg_FLY_onHuashenInfoNty, Net.NetMsg_FLY_FeishengLvUp, Net.NetMsg_FLY_XianqiLvUp, Net.NetMsg_FLY_HuashenActiveUp];

/** The avatars (huashen): the player activates them, raises them and wears their looks. */
export class SubFlyHuashenUI extends PanelUILayer {
  readonly pskinName = 'subFlyHuashenUISkin';
  declare huashenScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare nameLabel: Label;
  declare nameBgImg?: Image;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare detailBtn: Button;
  declare composeBtn: Button;
  declare pillBtn: Button;
  declare faqiBtn: Button;
  declare skillIconImg: Image;
  declare skillBgImg: Image;
  declare attrLabelList: Parts<Label, 4>;
  /** The capacity of the attributes above. */
  declare fcLabel: Label;
  declare activeBtn: Button;
  declare dressBtn: Button;
  declare undressBtn: Button;
  /** Shown once the avatar can be raised. */
  declare upgradeGrp: Group;
  declare expBar: ProgressBar;
  /** Hidden at the top. */
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare upBtn: Button;
  declare autoUpBtn: Button;
  declare cancelUpBtn: Button;
  declare breakBtn: Button;
  /** What activating the avatar takes; shown until that is done. */
  declare actGrp: Group;
  declare actNeedLabel: Label;
  declare actItemLabel: Label;
  private strip!: IconStrip<{ id: number; sel: boolean }>;
  private showModel!: (id: number) => void;
  /**
   * True while a delayed redraw of the list is waiting, so that a second one is not planned.
   */
  private listDue = false;
  private readonly steps = new StepRun({
    panel: this,
    // The callbacks read `this.id` when they are called, not when the run is made, so they need
    // the strip to exist by then.
    bill: () => this.nextBill(),
    send: (costType, replied) => this.send(costType, replied),
    changed: () => {
      this.refreshUpBtns();
      this.refreshUpDots();
    },
  });

  /**
   * The strip is the single place where the selection is kept. This getter fails before
   * `initStrip` has run.
   */
  private get id(): number {
    return this.strip.selected;
  }
  protected override initCommon(): void {
    // Comes first because `id`, and with it nearly everything else here, reads the strip.
    this.initStrip();
    this.showModel = standHuashen(this.mcGrp);
    this.steps.bind({ up: this.upBtn, auto: this.autoUpBtn, cancel: this.cancelUpBtn, autoBuy: this.autoBuyCheck });
    // A break is a step like any other; `nextBill` and `send` find out for themselves that one is
    // due.
    this.bindTap(this.breakBtn, () => this.steps.up());
    this.bindTap(this.activeBtn, () => this.openActivation());
    this.bindTap(this.dressBtn, () => this.wear(this.id, 'fly_huanshen_dress_tip'));
    // Type 0 stands for no avatar, so this takes the look off.
    this.bindTap(this.undressBtn, () => this.wear(0, 'fly_huanshen_cancel_dress_tip'));
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_HuashenDetailUI, { id: this.id }));
    this.bindTap(this.faqiBtn, () => openPanel(Panel.Panel_FlyFaqiUI, { id: this.id }));
    this.bindTap(this.skillIconImg, () => openPanel(Panel.Panel_HuashenSkillTipUI, { huashenId: this.id }));
    this.bindPanel(this.composeBtn, Panel.Panel_HuashenComposeUI);
    this.bindPanel(this.pillBtn, Panel.Panel_FlyHuashenPillUI);
    for (const button of [this.upBtn, this.autoUpBtn, this.breakBtn, this.activeBtn, this.faqiBtn]) this.addDotImg(button);
  }
  private initStrip(): void {
    this.strip = new IconStrip(this, {
      scroller: this.huashenScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: HuashenItem_IR,
      irsn: 'huashen_item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isHuashenDotActive(id, Dot_HuashenAll),
    });
    // The first id is selected at the start. Active avatars sort to the front, so that is an
    // active one if there is one.
    const ids = sortedHuashens();
    this.strip.show(ids, ids[0]);
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of STATE_CHANGES) this.addNetMsgHdlr(id, () => this.refreshAll());
    // Bag changes come often, so just the part that shows the item is redrawn. The activation item
    // counts for the selected avatar alone; other items change nothing here.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      const cfg = FlyHuashenCfg.ins();
      if (itemId === cfg.getUpgradeItemId() || itemId === cfg.getBreakItemId()) this.refreshUpgrade();
      else if (itemId === cfg.getHuashenActiveItemId(this.id)) this.refreshNeeds();
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.FlyHuashenCompose, this.composeBtn);
    this.regDot(Badge.FlyHuashenPill, this.pillBtn);
  }
  protected override onDotsChanged(): void {
    this.refreshDotImgs();
    this.refreshListSoon();
  }

  /** Chooses another avatar and ends a run, which was begun for the former one. */
  private select(id: number): void {
    if (id === this.id) return;
    // Must come before the selection changes: `nextBill` and `send` use the current id, so a run
    // still going would spend items on the newly chosen avatar.
    this.steps.auto.stop();
    this.strip.selected = id;
    this.refresh();
  }
  /**
   * The first change starts the wait and later ones join it without making it longer: changes at
   * 0, 100 and 250 ms lead to one redraw at about 300 ms.
   */
  private refreshListSoon(): void {
    if (this.listDue) return;
    this.listDue = true;
    this.after(LIST_DELAY, () => this.refreshList());
  }
  private refreshList(): void {
    // Cleared before drawing, so that a change from now on can plan the next redraw.
    this.listDue = false;
    this.strip.show(sortedHuashens());
  }
  private refreshAll(): void {
    this.refresh();
    this.refreshListSoon();
  }
  protected override refresh(): void {
    const active = FlyHuashenMgr.ins().isHuashenActive(this.id);
    // The upgrade group and the activation needs exclude each other, and just the visible one is
    // filled.
    show(active, this.upgradeGrp);
    show(!active, this.actGrp);
    if (active) this.refreshUpgrade();
    else this.refreshNeeds();
    this.refreshDetail();
    this.refreshDotImgs();
  }
  private refreshDotImgs(): void {
    this.refreshUpDots();
    this.switchDotImg(this.activeBtn, DotUtil.isHuashenDotActive(this.id, Dot_HuashenActive));
    this.switchDotImg(this.faqiBtn, DotUtil.isHuashenDotActive(this.id, Dot_HuashenFaqi));
  }

  private refreshDetail(): void {
    const cfg = FlyHuashenCfg.ins();
    const mgr = FlyHuashenMgr.ins();
    const { id } = this;
    const skillId = cfg.getHuashenSkillId(id);
    showHuashenName(this.nameLabel, this.nameBgImg, id);
    this.showModel(id);
    show(mgr.isHuashenActive(id), this.lvGrp);
    this.lvLabel.text = String(mgr.getHuashenLv(id));
    this.skillIconImg.source = cfg.getPassiveSkillIconUrl(skillId);
    this.skillBgImg.source = Aux2Util.getPassiveBg(cfg.getPassiveSkillLv(skillId));
    // Includes the faqi, unlike the smaller capacity beside the attributes, which counts the
    // activation alone.
    UIUtil.setFcComp(this.fcComp, mgr.getHuashenFc(id));
    this.refreshAttrs();
  }
  /**
   * Shows the plain activation values, in grey until they are gained. It goes by the activation
   * flag, not by the level as `refresh` does, so an avatar with levels can still offer the
   * activate button. Of activate, dress and undress exactly one is shown.
   */
  private refreshAttrs(): void {
    const { id } = this;
    const activated = FlyHuashenMgr.ins().isHuashenFutiActive(id);
    const dressed = FlyHuashenMgr.ins().hasHuashenFutiDress(id);
    const attrs = FlyHuashenCfg.ins().getHuashenAttrs(id);
    const labels = this.attrLabelList;
    fillAttrs(labels, attrs, { sep: '+' });
    for (const label of labels) label.textColor = activated ? UIUtil.GREEN_COLOR1 : UIUtil.GREY_COLOR1;
    this.fcLabel.text = `${SN.GS('fc')}+${fcOfEach(attrs)}`;
    this.fcLabel.textColor = activated ? UIUtil.ORANGE_COLOR : UIUtil.GREY_COLOR1;
    show(!activated, this.activeBtn);
    show(activated && !dressed, this.dressBtn);
    show(activated && dressed, this.undressBtn);
  }
  private refreshNeeds(): void {
    const cfg = FlyHuashenCfg.ins();
    const itemId = cfg.getHuashenActiveItemId(this.id);
    this.actNeedLabel.text = activationNeed(this.id);
    this.actNeedLabel.textColor = canReachHuashen(this.id) ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.actItemLabel.text = `${BagCfg.ins().getItemName(itemId)} ${BagMgr.ins().getItemCountByItemId(itemId)}/1`;
  }

  private refreshUpgrade(): void {
    const cfg = FlyHuashenCfg.ins();
    const mgr = FlyHuashenMgr.ins();
    const { id } = this;
    // The break item and its count while a break is due, otherwise the price of an ordinary step,
    // so icon, count and need below switch together.
    const [[itemId, need]] = nextPrice(id);
    this.expBar.maximum = cfg.getUpgradeExp(id, mgr.getHuashenLv(id));
    this.expBar.value = mgr.getHuashenExp(id);
    // Follows the two values above because at the top the level may have no exp to fill, and the
    // bar then needs its own way to show the end.
    UIUtil.maxProgress(this.expBar, !isBelowTop(huashenLine, id));
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    showEnd(!need, [this.costGrp, this.autoBuyCheck], [this.upBtn, this.autoUpBtn]);
    this.refreshUpBtns();
  }
  /**
   * While a break is due its button takes the place of both raise buttons. Otherwise an idle panel
   * shows raise and automatic raise, and a running one shows raise and cancel.
   */
  private refreshUpBtns(): void {
    const { running } = this.steps;
    const breaks = isBreakDue(this.id);
    show(!breaks, this.upBtn);
    show(breaks, this.breakBtn);
    show(!running && !breaks, this.autoUpBtn);
    show(running, this.cancelUpBtn);
  }
  private refreshUpDots(): void {
    // While dots are paused this is false, so the dots of all three buttons are switched off.
    // Otherwise the dot goes to the break button or the raise buttons, never to both.
    const lit = !this.isPauseRefreshDots() && DotUtil.isHuashenDotActive(this.id, Dot_HuashenUp);
    const breaks = isBreakDue(this.id);
    this.switchDotImg(this.breakBtn, lit && breaks);
    for (const button of [this.upBtn, this.autoUpBtn]) this.switchDotImg(button, lit && !breaks);
  }

  /**
   * What the next step costs, or undefined if none can be taken: the avatar is inactive, at its
   * top or has no price. Only the top is announced to the player. A break is marked so that
   * nothing is bought for it, whereas an ordinary step leaves `buy` unset.
   */
  private nextBill(): Bill | undefined {
    const { id } = this;
    const active = FlyHuashenMgr.ins().isHuashenActive(id);
    if (active && !isBelowTop(huashenLine, id)) SN.AMTK('aux_maxlv_tip');
    const [[itemId, need]] = nextPrice(id);
    if (!active || !need || !isBelowTop(huashenLine, id)) return undefined;
    return isBreakDue(id) ? { itemId, need, buy: 'nothing' } : { itemId, need };
  }
  private send(kind: number, replied: (goOn: boolean) => void): void {
    // A break is paid with items alone, whatever kind of payment the run passes in. This matches
    // the bill, which rules out buying for it.
    const costType = isBreakDue(this.id) ? Cost_ItemOnly : kind;
    const answered = ({ status }: { status?: unknown }): void => {
      this.refreshAll();
      // The run goes on just for a truthy status; a reply without one counts as false.
      replied(!!status);
    };
    this.requestMsg(Net.NetMsg_FLY_HuashenUp, { type: this.id, costType }, answered, () => replied(false));
  }

  /**
   * Two conditions precede the panel: the function must be open, and the player must have ascended
   * far enough. If the second fails, the message names the level needed.
   */
  private openActivation(): void {
    if (!FuncUtil.checkFuncOpen(Func_FlyHuashenFuti)) return;
    if (canReachHuashen(this.id)) openPanel(Panel.Panel_HuashenActiveUI, { id: this.id });
    else SN.AMT(activationNeed(this.id));
  }
  private wear(type: number, tip: string): void {
    // Read before the request, since the player may choose another avatar before the reply. It is
    // the shown avatar's name even for type 0, so the tip for taking a look off can name it too.
    const name = FlyHuashenCfg.ins().getHuashenName(this.id);
    this.requestMsg(Net.NetMsg_FLY_HuashenDress, { type }, () => {
      this.refreshDetail();
      // Drawn at once rather than after the delay, so the mark of the worn look moves together
      // with the buttons.
      this.refreshList();
      SN.AMT(fillWords(SN.GS(tip), { PARAM: name }));
    });
  }
}

/**
 * Turns the order number round, so that a lower one gives a larger sum. Order 3 and id 5 give
 * 10,000 × 17 + 5 = 170,005; the minus sign in the sort then puts larger sums first.
 */
const ORDERS = 20;
const ORDER = 10_000;
/**
 * Added for active avatars and far larger than the other parts, so activity outweighs the order:
 * the example above becomes 10,170,005. Order numbers must stay small enough not to reach this
 * weight.
 */
const RAISED = 10_000_000;
/** The avatars in the order of the list: active ones first, then by their order number, a later one before an equal one. */
const sortedHuashens = (): number[] =>
  sortBy(
    FlyHuashenCfg.ins().getHuashenIds(),
    (id) => -(ORDER * (ORDERS - FlyHuashenCfg.ins().getHuashenOrder(id)) + id + (FlyHuashenMgr.ins().isHuashenActive(id) ? RAISED : 0)),
  );
const activationNeed = (id: number): string => fillWords(SN.GS('fly_huashen_active'), { LV: FlyHuashenCfg.ins().getHuashenFlyLv(id) });
/**
 * False at the top, even with full exp, because no level follows there. Price, payment, buttons
 * and dots all ask this function.
 */
const isBreakDue = (id: number): boolean => isBelowTop(huashenLine, id) && huashenLine.full(id);
const nextPrice = (id: number): ReturnType<typeof huashenLine.price> => (isBreakDue(id) ? huashenLine.breakPrice(id) : huashenLine.price(id));
