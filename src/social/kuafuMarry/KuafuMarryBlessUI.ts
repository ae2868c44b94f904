import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { getAttrTypeImg } from '../../common/item/uiPrice';
import type { Messages } from '../../ids/messages';
import { NetMsg_KUAFUMARRY_BuyBlessingItem, NetMsg_KUAFUMARRY_VieBuyBlessingLog } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { payMoney } from '../../shop/pay';
import { KuafuMarryCfg } from './KuafuMarryCfg';
import { KuafuMarryUtil } from './KuafuMarryUtil';

interface Blessing {
  /** The row of a blessing that is on sale. */
  id: number;
  sel: boolean;
}

/** Guests bless the couple, which brings the candies nearer, and get something back. */
export class KuafuMarryBlessUI extends PanelUILayer {
  readonly pskinName = 'kuafuMarryBlessUISkin';
  declare bgComp: BgComp;
  declare itemScroller: Scroller;
  declare logScroller: Scroller;
  declare buyBtn: Button;
  private readonly ids = KuafuMarryCfg.ins().getItemIds();
  private selId = this.ids[0];
  private readonly items = new ArrayCollection<Blessing>();
  private readonly logs = new ArrayCollection<Messages['BlessingLog']>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const picked = ({ id }: Blessing): void => {
      this.selId = id;
      this.refresh();
    };
    this.bindList(this.itemScroller, { dp: this.items, ir: KuafuMarryCostItem_IR, irsn: 'kuafumarry_cost_item', picked });
    this.bindList(this.logScroller, { dp: this.logs, ir: KuafuMarryRecord_IR, irsn: 'kuafumarry_record_item' });
    this.bindTap(this.buyBtn, () => this.buy());
    this.askLogs();
  }
  protected override refresh(): void {
    this.items.source = this.ids.map((id) => ({ id, sel: id === this.selId }));
  }
  private askLogs(): void {
    this.requestMsg(NetMsg_KUAFUMARRY_VieBuyBlessingLog, undefined, ({ logs }) => (this.logs.source = logs));
  }
  private buy(): void {
    const cfg = KuafuMarryCfg.ins();
    const id = this.selId;
    if (!id) return;
    const bought = (): void => {
      SN.AMTK('kuafu_marry_bless_success');
      this.askLogs();
    };
    payMoney(cfg.getItemCostType(id), cfg.getItemCost(id), () =>
      this.requestOnce(NetMsg_KUAFUMARRY_BuyBlessingItem, { itemId: cfg.getItemId(id) }, bought),
    );
  }
}

export class KuafuMarryCostItem_IR extends ItemRenderer<Blessing> {
  declare selImg: Image;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;

  protected override onUIComplete(): void {
    this.itemComp.iconImg.aett(() => loadCommonItemTip(KuafuMarryCfg.ins().getItemId(this.data.id)));
  }
  override dataChanged(): void {
    const cfg = KuafuMarryCfg.ins();
    const { id, sel } = this.data;
    const itemId = cfg.getItemId(id);
    this.selImg.visible = sel;
    this.nameLabel.text = cfg.getItemName(id);
    this.nameLabel.textColor = BagCfg.ins().getItemQualityColorLCBG(itemId);
    this.descLabel.text = cfg.getItemDesc(id);
    this.costImg.source = getAttrTypeImg(cfg.getItemCostType(id));
    this.costLabel.text = String(cfg.getItemCost(id) ?? '');
    initRewardItem1(this.itemComp, itemId, 1);
    this.itemComp.nameLabel.visible = false;
  }
}

export class KuafuMarryRecord_IR extends ItemRenderer<Messages['BlessingLog']> {
  declare logLabel1: Label;
  declare logLabel2: Label;

  override dataChanged(): void {
    this.logLabel1.htmlText = KuafuMarryUtil.logFormat1(this.data);
    this.logLabel2.htmlText = KuafuMarryUtil.logFormat2(this.data);
  }
}
