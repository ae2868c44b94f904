/*
 * Offers draws paid with tickets, bound gold or gold, or a free one, and shows their prices and
 * points and the companions on offer. initCommon wires the buttons and fills what stays the same;
 * refresh redoes prices, dots and the place of the free draw. A paid tap goes through treasure and
 * payDraw to send, a free tap straight to send. Both end in draw with the one shared playback,
 * which also takes the redraws that server messages ask for.
 */
import { act } from '../../../activity/base/act';
import { draw } from '../../../activity/base/draw/draw';
import { type DrawButton, payDraw, showDrawPrice } from '../../../activity/base/draw/DrawButton';
import { Playback } from '../../../activity/base/draw/Playback';
import { leaveWith } from '../../../activity/base/leaveWith';
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { show } from '../../../common/item/cellParts';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { sortBy } from '../../../common/lists/sortBy';
import { showcase } from '../../../common/model/showcase';
import { openPanel } from '../../../common/openPanel';
import { Activity_TreasureXunbaoTreasure } from '../../../ids/activities';
import { AttrType_GoldBind, AttrType_TianxianPoints } from '../../../ids/attrTypes';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { DrawCost_Chance, DrawCost_Gold, DrawCost_GoldBind } from '../../../ids/drawCosts';
import { NetMsg_ACTIVITY_onTreasureAward, NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { Panel_Shop, Panel_SysDescScrollerUI, Panel_TianxianTreasurePreviewUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { ShopTab_Tianxian } from '../../../shop/base/playShopTabs';
import { TianxianTShopCfg } from '../../../shop/base/TianxianTShopCfg';
import { Aux2Mgr } from '../Aux2Mgr';
import { TianxianTreasureItem_IR } from './TianxianTreasureItem_IR';
import { TianxianTreasureMgr } from './TianxianTreasureMgr';

const GAP = 12;
const constant = (key: string): number => GlobalUtil.ins().getValue(key);

/** Calls tianxian: an ordinary draw, or an advanced one, which is free at times. */
export class TianxianTreasureUI extends PanelUILayer {
  readonly pskinName = 'tianxianxiafanUISkin';
  declare bgComp?: BgComp;
  declare proViewLabel: Label;
  declare viewBtn: Button;
  declare shopBtn: Button;
  declare preBtn: Button;
  declare nextBtn: Button;
  /** The tianxian that can be drawn. */
  declare auxScroller: Scroller;
  /** The figure of the best tianxian. */
  declare mcGrp: Group;
  declare ordinaryCallBtn: Button;
  declare ordinaryCostImg: Image;
  declare ordinaryCostLabel: Label;
  declare goldCallOneBtn: Button;
  declare goldCostOneImg: Image;
  declare goldCostOneLabel: Label;
  declare goldCallTenBtn: Button;
  declare goldCostTenImg: Image;
  declare goldCostTenLabel: Label;
  declare freeGrp: Group;
  declare freeCallBtn: Button;
  /** The points that come with each draw. */
  declare ordinaryScoreGrp: Group;
  declare ordinaryScoreImg: Image;
  declare ordinaryScoreLabel: Label;
  declare oneScoreGrp: Group;
  declare oneScoreImg: Image;
  declare oneScoreLabel: Label;
  declare tenScoreGrp: Group;
  declare tenScoreImg: Image;
  declare tenScoreLabel: Label;
  declare freeScoreGrp: Group;
  declare freeScoreImg: Image;
  declare freeScoreLabel: Label;

  /**
   * Prices and ticket ids are read once, when the panel object is made; the getters below combine
   * them with the controls.
   */
  private readonly goldbindCost = constant('tianxianxunbao_one_times_cost');
  private readonly ordinaryItemId = constant('tianxianxunbao_itemId');
  private readonly advanceItemId = constant('tianxianxunbao_itemId_advanced');
  private readonly goldCostOne = constant('tianxianxunbao_one_times_cost_advanced');
  private readonly goldCostTen = constant('tianxianxunbao_ten_times_cost_advanced');
  /**
   * Draws and message handlers share this one playback, which is given refresh as the way to bring
   * the panel up to date.
   */
  private readonly playback = new Playback(this, () => this.refresh());

  /**
   * Built at each use, so it takes the controls as they are then. The ticket pair holds the item
   * id and how many the draw needs: one ordinary ticket pays for one draw, otherwise the price is
   * due in bound gold.
   */
  private get ordinary(): DrawButton {
    const { ordinaryCallBtn: btn, ordinaryCostImg: img, ordinaryCostLabel: label, goldbindCost: price } = this;
    return { btn, img, label, count: 1, price, ticket: [this.ordinaryItemId, 1], currency: AttrType_GoldBind };
  }
  /**
   * No currency is named here, unlike in the ordinary draw; the price is then due in gold.
   */
  private get advancedOne(): DrawButton {
    const { goldCallOneBtn: btn, goldCostOneImg: img, goldCostOneLabel: label, goldCostOne: price } = this;
    return { btn, img, label, count: 1, price, ticket: [this.advanceItemId, 1] };
  }
  /**
   * Ten tickets are needed to pay for this draw. With nine and no gold nothing is sent; with nine
   * and 540 gold, at a price of 540, the draw goes out.
   */
  private get advancedTen(): DrawButton {
    const { goldCallTenBtn: btn, goldCostTenImg: img, goldCostTenLabel: label, goldCostTen: price } = this;
    return { btn, img, label, count: 10, price, ticket: [this.advanceItemId, 10] };
  }

  /**
   * Runs the set-up that does not depend on the player's gold, tickets or free draws; what does
   * depend on them is left to refresh.
   */
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.proViewLabel, () => openPanel(Panel_SysDescScrollerUI, { key: 'tianxianxiafan_pro' }));
    this.bindPanel(this.viewBtn, Panel_TianxianTreasurePreviewUI);
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_Tianxian });
    // The DrawButton is built inside the handler, at the tap, and carries both the price to pay
    // and the count to send.
    this.bindTap(this.ordinaryCallBtn, () => this.treasure(DrawCost_GoldBind, this.ordinary));
    this.bindTap(this.goldCallOneBtn, () => this.treasure(DrawCost_Gold, this.advancedOne));
    this.bindTap(this.goldCallTenBtn, () => this.treasure(DrawCost_Gold, this.advancedTen));
    // A free draw has nothing to pay, so it skips payDraw and asks for one draw at once.
    this.bindTap(this.freeCallBtn, () => this.send(DrawCost_Chance, 1));
    // refresh switches a dot on each of these four buttons, so the dots have to be added to all of
    // them first.
    for (const button of [this.ordinaryCallBtn, this.goldCallOneBtn, this.goldCallTenBtn, this.freeCallBtn]) this.addDotImg(button);
    show(false, this.shopBtn, this.preBtn, this.nextBtn);
    this.initAuxScroller();
    this.initScoreGrp();
  }
  /** The best ones first. */
  private initAuxScroller(): void {
    // Sorting by the negated quality puts the highest first: qualities 3, 5 and 4 become -3, -5
    // and -4, which gives the order 5, 4, 3.
    const cfg = Aux2Mgr.ins().getCfg(AuxType_tianxian);
    const ids = sortBy(cfg.getAllBaseCnfIds(), (id) => -cfg.getQuality(id));
    const dp = new ArrayCollection(ids);
    // After the sort the first id has the highest quality, so its model is the one shown. With no
    // ids there is no model to look up, and the figure is left out while the list is simply empty.
    if (ids.length) showcase(this.mcGrp, { model: cfg.getResKey(ids[0]!) });
    this.bindList(this.auxScroller, { dp, ir: TianxianTreasureItem_IR, irsn: 'tianxianxiafan_item', layout: new HorizontalLayout({ gap: GAP }) });
  }
  /** Shows the points that a draw earns; a free one earns as many as one for gold. */
  private initScoreGrp(): void {
    // The points are looked up once for each size of draw, and the value for one gold draw fills
    // two labels. An ordinary draw that earns 0 points hides its group, and so does a free one.
    // Whether the group of the single gold draw is seen is decided in refresh, since it gives way
    // to the free draw.
    const cfg = TianxianTShopCfg.ins();
    const one = cfg.getGoldScore(1);
    const ten = cfg.getGoldScore(10);
    const ordinary = cfg.getBindGoldScore(1);
    for (const img of [this.ordinaryScoreImg, this.oneScoreImg, this.tenScoreImg, this.freeScoreImg])
      img.source = getAttrTypeImg(AttrType_TianxianPoints);
    this.ordinaryScoreLabel.text = String(ordinary);
    this.oneScoreLabel.text = this.freeScoreLabel.text = String(one);
    this.tenScoreLabel.text = String(ten);
    show(ordinary !== 0, this.ordinaryScoreGrp);
    show(one > 0, this.freeScoreGrp);
  }
  /**
   * An award, a change in the bag and a notice about free draws can each alter prices, dots or the
   * free button. They go through the playback and do not call refresh themselves, so that the
   * playback has a say in the redraw.
   */
  protected override regNetMsgHdlrs(): void {
    for (const id of [NetMsg_ACTIVITY_onTreasureAward, NetMsg_BAG_onItemChange, 'XunbaoNty'] as const)
      this.addNetMsgHdlr(id, () => this.playback.redraw());
    leaveWith(this, act(Activity_TreasureXunbaoTreasure));
  }

  /**
   * Can run any number of times: it works out everything from the current state and keeps nothing
   * between calls.
   */
  protected override refresh(): void {
    const isFree = TianxianTreasureMgr.ins().isFree();
    // showDrawPrice does two things here: it shows the price on the button, and its result decides
    // whether the button's dot is lit.
    for (const button of [this.ordinary, this.advancedOne, this.advancedTen]) this.switchDotImg(button.btn, showDrawPrice(button));
    show(isFree, this.freeGrp);
    // The free draw takes the place of the single advanced one. With one free draw left, freeGrp
    // is shown and the single button, its price and its points are hidden; the button for ten
    // draws stays as it is.
    show(!isFree, this.goldCallOneBtn, this.goldCostOneImg, this.goldCostOneLabel, this.oneScoreGrp);
    this.switchDotImg(this.freeCallBtn, isFree);
  }
  /**
   * payDraw gets the sending as a callback, so the request leaves only once payment is settled. At
   * a price of 50 with 49 bound gold and no ticket, the player is told of the shortage and nothing
   * is sent.
   */
  private treasure(costType: number, button: DrawButton): void {
    payDraw(button, () => this.send(costType, button.count));
  }
  /**
   * The request carries the cost type first and the number of draws second; swapping them would
   * still compile, as both are numbers.
   */
  private send(param1: number, param2: number): void {
    draw(this.playback, { activityId: Activity_TreasureXunbaoTreasure, param1, param2 });
  }
}
