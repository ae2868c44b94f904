/*
 * Shows the points shop: the rule, the player's points, the gold spent, a countdown and a list of
 * goods in two columns. The panel asks the server for the shop list while it is set up and redraws
 * on the pushes in redrawsOn. Each refresh sorts the goods and hands their ids to the rows, which
 * look up price, limit and remaining count by themselves. A tap on a row opens the buying panel
 * and changes nothing here; the result comes back as a push.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import { Activity_BgIntegralHappy, Activity_KaifuIntegralHappy } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Panel_ShopItemBuyUI } from '../../../ids/panels';
import { Shop_HappyConsume } from '../../../ids/shops';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { priceText, showLimit } from '../../../shop/base/goods';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { IntegralHappyCfg } from './IntegralHappyCfg';
import { IntegralHappyMgr } from './IntegralHappyMgr';

/**
 * Added to the sort key of goods that are sold out. It puts them last as long as ids stay below
 * it: sold-out goods 7 sort as 100007, after goods 950.
 */
const SOLD_OUT = 100_000;

/** Goods for points. The record is their id. */
export class IntegralHappyItem_IR extends PanelRow<number> {
  declare rewardItem: ItemCell;
  declare nameLabel: Label;
  declare goldCostImg: Image;
  declare goldCostLabel: Label;
  declare limitLabel: Label;
  declare discountGrp?: Group;
  declare jifenCostLabel?: Label;
  declare touchGrp: Group;
  /** Buys the goods, as a tap anywhere on them does; not every skin has it. */
  declare buyBtn?: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.touchGrp, () => this.buy());
  }
  override dataChanged(): void {
    const { data: id } = this;
    const cfg = IntegralHappyCfg.ins();
    const itemId = cfg.getItemId(id);
    // Both parts are optional, as a skin may lack them; where they exist they stay hidden for
    // these goods.
    show(false, this.discountGrp, this.jifenCostLabel);
    // Without an item in the table, cell and currency icon are hidden and both texts emptied, so a
    // row that is drawn again keeps nothing of the goods it showed before. The limit is still
    // drawn, as it hangs on the id of the goods.
    show(!!itemId, this.rewardItem, this.goldCostImg);
    this.goldCostLabel.text = itemId ? priceText(cfg.getPrice(id)) : '';
    this.nameLabel.text = itemId ? BagCfg.ins().getItemName(itemId) : '';
    if (itemId) {
      this.goldCostImg.source = cfg.getAttrTypeImg(cfg.getAttrType(id));
      UIUtil.initBagItem2ById(this.rewardItem, itemId);
      this.rewardItem.cntLabel.text = String(cfg.getCount(id));
    }
    showLimit(this.limitLabel, this.buyBtn, cfg.getLimitCount(id), IntegralHappyMgr.ins().getLave(id));
  }
  /** The server may sell what no table tells of. */
  private buy(): void {
    const itemId = IntegralHappyCfg.ins().getItemId(this.data);
    if (itemId) openPanel(Panel_ShopItemBuyUI, { id: this.data, itemId, equipId: 0, shopId: Shop_HappyConsume });
  }
}

/** Gold that is spent brings points, and points buy goods. */
export class IntegralHappyUI extends PanelUILayer {
  readonly pskinName = 'integralHappyUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_INTEGRALHAPPY_Nty30037,
    Net.NetMsg_INTEGRALHAPPY_onHappyConsumptionNty,
    Net.NetMsg_SHOP_onShopBuying,
    Net.NetMsg_SHOP_onShopList,
    Net.NetMsg_PLAYER_onRoleAttrChangedNty, // the points themselves
  ];
  declare bgComp?: BgComp;
  declare rule: Label;
  declare integralLabel: Label;
  declare costGoldSumLabel: Label;
  declare timeTickLabel: Label;
  declare shopScr: Scroller;
  private readonly goods = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_BgIntegralHappy, Activity_KaifuIntegralHappy));
    this.rule.htmlText = IntegralHappyCfg.ins().getRule();
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 8 });
    this.bindList(this.shopScr, { dp: this.goods, ir: IntegralHappyItem_IR, irsn: 'shop_item', layout });
    this.shopScr.scrollPolicyH = 'off';
    // The answer has the same id as an entry of redrawsOn, so the goods appear with it; until then
    // the list shows what the manager already holds.
    this.requestMsg(Net.NetMsg_SHOP_onShopList, { shopId: Shop_HappyConsume });
  }
  protected override refresh(): void {
    const mgr = IntegralHappyMgr.ins();
    this.integralLabel.text = String(mgr.getAttrValByShopId());
    this.costGoldSumLabel.text = String(mgr.getHappyConsumption());
    // Only a remaining count of exactly 0 moves goods to the end; the others keep the order of
    // their ids.
    const ids = sortBy(mgr.getIds(), (id) => id + (mgr.getLave(id) === 0 ? SOLD_OUT : 0));
    this.goods.replaceAll(ids);
    // The end time is given as a function that looks up the activity id anew, so it follows
    // whichever of the two activities is picked at that moment.
    this.countdown(
      this.timeTickLabel,
      () => act(mgr.getActivityId()).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
}
