/*
 * Offers an ordinary call, a single gold call and ten gold calls, and sends the chosen one to the
 * server. A paid tap runs through pay, which looks for the item first and for money second, and
 * ends in call; the free button goes straight to call. No counts are kept here: refresh reads them
 * from the managers and tables again on the messages in redrawsOn. Meanwhile update moves the row
 * of xiantong, which initAuxList has to build first.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { hasTickets } from '../../../activity/base/draw/DrawButton';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { AuxType_xiantong } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import { NetMsg_BAG_onItemChange, NetMsg_XIANTONG_onXianTongTreasureNty, NetMsg_XIANTONG_XianTongTreasure } from '../../../ids/netMessages';
import { Panel_Shop, Panel_SysDescScrollerUI, Panel_XiantongZhaolingRewardUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type List, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { ShopTab_Xiantong } from '../../../shop/base/playShopTabs';
import { payGold } from '../../../shop/pay';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { XiantongZhaolingCfg } from './XiantongZhaolingCfg';
import { XiantongZhaolingItem_IR } from './XiantongZhaolingItem_IR';
import { XiantongZhaolingMgr } from './XiantongZhaolingMgr';
import { Tab_Gold, Tab_Ordinary } from './XiantongZhaolingRewardUI';

const Call_Ordinary = 1;
const Call_Gold = 2;
const Call_GoldTen = 3;
/** Pixels a frame by which the row of xiantong moves, and how many of them follow the last one again. */
const MOVES = 1.5;
const REPEATED = 5;

/** Calls xiantong (zhaoling): ordinary calls, of which there are only so many, and those for gold, which are free at times. */
export class XiantongZhaolingUI extends PanelUILayer {
  readonly pskinName = 'xiantongZhaolingUISkin';
  /**
   * A bag change counts too, because the cost shown switches between item and money with what the
   * role holds.
   */
  protected override readonly redrawsOn = [NetMsg_XIANTONG_onXianTongTreasureNty, NetMsg_XIANTONG_XianTongTreasure, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare proViewLabel: Label;
  declare viewBtn1: Button;
  declare viewBtn2: Button;
  declare shopBtn: Button;
  /** The xiantong that can be called. */
  declare auxScroller: Scroller;
  declare remainTimesLabel: Label;
  declare ordinaryCostImg: Image;
  declare ordinaryCostLabel: Label;
  declare ordinaryCallBtn: Button;
  declare goldCostImg1: Image;
  declare goldCostLabel1: Label;
  declare goldCallOneBtn: Button;
  declare goldCostImg2: Image;
  declare goldCostLabel2: Label;
  declare goldCallTenBtn: Button;
  declare freeGrp: Group;
  declare freeBtn: Button;
  private auxList!: List<number>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.proViewLabel, () => openPanel(Panel_SysDescScrollerUI, { key: 'xiangtong_treasure_desc' }));
    this.bindPanel(this.viewBtn1, Panel_XiantongZhaolingRewardUI, { tabType: Tab_Ordinary });
    this.bindPanel(this.viewBtn2, Panel_XiantongZhaolingRewardUI, { tabType: Tab_Gold });
    this.bindTap(this.ordinaryCallBtn, () => this.callOrdinary());
    this.bindTap(this.goldCallOneBtn, () => this.pay(Call_Gold));
    this.bindTap(this.goldCallTenBtn, () => this.pay(Call_GoldTen));
    // This sends the same type as a single paid gold call but skips pay, so neither items nor gold
    // are tested.
    this.bindTap(this.freeBtn, () => this.call(Call_Gold));
    for (const button of [this.ordinaryCallBtn, this.goldCallOneBtn, this.goldCallTenBtn, this.freeBtn]) this.addDotImg(button);
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_Xiantong });
    show(false, this.shopBtn);
    this.initAuxList();
  }
  /** It runs round and round by itself: its end looks like its beginning. */
  private initAuxList(): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    const shown = cfg.getAllBaseCnfIds().filter((id) => cfg.isDisplay(id));
    // The array grows while it is read, so fewer than five ids still give five repeats: 1, 2, 3
    // becomes 1, 2, 3, 1, 2, 3, 1, 2, where the last two come from copies pushed in this loop. An
    // empty array stays empty.
    for (let i = 0; i < REPEATED && shown.length; i++) shown.push(shown[i]!);
    const layout = new HorizontalLayout({ gap: 0 });
    this.auxList = this.bindList(this.auxScroller, { dp: new ArrayCollection(shown), ir: XiantongZhaolingItem_IR, irsn: 'xiantong_item02', layout });
    this.auxScroller.scrollPolicyH = 'off';
  }
  override update(dt: number): void {
    super.update(dt);
    // This is the farthest the row can scroll. With 100 here and the row at 99, the next step
    // would be 100.5, so it jumps to 0. When the content is no wider than the scroller, the row
    // stays at 0.
    const far = this.auxList.contentWidth - this.auxScroller.width;
    const next = this.auxList.scrollH + MOVES;
    this.auxList.scrollH = next >= far ? 0 : next;
  }
  protected override regDots(): void {
    this.regDot(Badge.ShopXiantong, this.shopBtn);
  }

  protected override refresh(): void {
    const mgr = XiantongZhaolingMgr.ins();
    const isFree = mgr.getIsFree();
    // With 10 calls allowed and 3 made this shows 7; a count above the maximum shows 0.
    this.remainTimesLabel.text = String(Math.max(mgr.getMaxCount() - mgr.getCount(), 0));
    show(isFree, this.freeGrp);
    // The free call takes the place of the single gold call, while the button for ten stays in
    // both states.
    show(!isFree, this.goldCallOneBtn, this.goldCostImg1, this.goldCostLabel1);
    this.switchDotImg(this.freeBtn, isFree);
    this.showCost(Call_Ordinary, this.ordinaryCostImg, this.ordinaryCostLabel, this.ordinaryCallBtn);
    this.showCost(Call_Gold, this.goldCostImg1, this.goldCostLabel1, this.goldCallOneBtn);
    this.showCost(Call_GoldTen, this.goldCostImg2, this.goldCostLabel2, this.goldCallTenBtn);
  }
  private showCost(kind: number, img: Image, label: Label, button: Button): void {
    const cfg = XiantongZhaolingCfg.ins();
    const ticket = cfg.getZhaolingCostItem(kind);
    const byTicket = hasTickets({ ticket });
    // Without a price in money the currency is 0 and the label is blank, unless an item pays.
    const [currency, amount] = cfg.getZhaolingCostMoney(kind) ?? [0, ''];
    const [itemId, need] = ticket ?? [0, 0];
    // The icon is looked up by item id, so a currency, which is an attribute type, is first turned
    // into its item.
    img.source = BagCfg.ins().getMoneyIconUrl(byTicket ? itemId : BagCfg.ins().getItemIdByType(currency));
    // An item cost reads as held/needed, such as 12/10; a money cost shows the price alone.
    label.text = byTicket ? `${BagMgr.ins().getItemCountByItemId(itemId)}/${need}` : String(amount);
    this.switchDotImg(button, byTicket);
  }

  private callOrdinary(): void {
    const mgr = XiantongZhaolingMgr.ins();
    // The count is tested before the cost, so an item in the bag does not help once the calls are
    // used up.
    if (mgr.getCount() >= mgr.getMaxCount()) SN.AMTK('xiantong_zhaoling_free_times_not_enough');
    else this.pay(Call_Ordinary);
  }
  /** Only gold is tested here; the server knows of other currencies. */
  private pay(kind: number): void {
    const cfg = XiantongZhaolingCfg.ins();
    // Kept as a callback because payGold is the one to decide whether the request goes out.
    const send = (): void => this.call(kind);
    if (hasTickets({ ticket: cfg.getZhaolingCostItem(kind) })) return send();
    // Without a price the fallback is gold with amount 0, which the next line hands to payGold as
    // undefined. The purse keeps the two kinds of gold apart: a price of 50 bound gold is refused
    // to a role with 49, even if it has 999 of the other.
    const [currency, amount] = cfg.getZhaolingCostMoney(kind) ?? [AttrType_Gold, 0];
    if (currency === AttrType_Gold || currency === AttrType_GoldBind) payGold(amount || undefined, send, { purse: currency });
    else send();
  }
  private call(type: number): void {
    // The key 'call' is the same for the three types, and a second tap while the answer is out
    // sends nothing.
    this.requestOnce(NetMsg_XIANTONG_XianTongTreasure, { type }, undefined, 'call');
  }
}
