/*
 * Carries the actions that the windows for one part share. The attributes are read from
 * XjSbFulingMgr at each use, and the locked sites are the only state that changes here. A tap on a
 * wake button leads to spiritActive; a tap on the reroll button passes the question of
 * isHasMaxAttrVal before spiritXilian checks the costs. Both end in a request that changes nothing
 * locally: the new attributes come with the pushes listed in redrawsOn. Subclasses draw the rows
 * and extend initCommon and refresh.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { MsgHdlr } from '../../../boot/MsgHdlr';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { heldOf } from '../../../common/item/heldOf';
import { Selection } from '../../../common/lists/Selection';
import { sortBy } from '../../../common/lists/sortBy';
import { askOnce } from '../../../common/tip/confirm';
import { Dot_aux2_fulingBtn } from '../../../dot/rules/xingjun';
import { DotEvent_XjSpirit } from '../../../ids/dotEvents';
import { Item_Gold, Item_GoldBind } from '../../../ids/moneyItems';
import * as Net from '../../../ids/netMessages';
import type { Button, CheckBox, Image, Label, Parts } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { XjSbFulingCostType } from './XingjunShenbingFulingMsgHdlr';
import { XjSbFulingCfg } from './XjSbFulingCfg';
import { type SpiritAttr, XjSbFulingMgr } from './XjSbFulingMgr';

/** Keys of the questions that the player can tick away. */
const NO_JIHUO_ATTR_TIP = 'NO_JIHUO_ATTR_TIP';
const NO_JIPIN_ATTR_TIP = 'NO_JIPIN_ATTR_TIP';

/** Wakes the attributes of one part of a shenbing, and rolls them again; those that the player locks stay. */
export abstract class SpiritRerollUI extends PanelUILayer<{ xingjunId: number; partType: number }> {
  protected override readonly redrawsOn = [
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_PLAYER_onGoldChange,
    Net.NetMsg_XINGJUNSHENBINGFULING_onXjSpiritNty,
    Net.NetMsg_XINGJUNSHENBINGFULING_onXjSpiritAttrChangeNty,
  ];
  declare bgComp?: BgComp;
  declare skillIconImg: Image;
  declare skillNameLabel: Label;
  declare activeBtnList: Parts<Button, 3>;
  declare xilianBtn: Button;
  declare costLabel: Label;
  declare autoBuyFlag: CheckBox;
  /** The gold that keeps the locked attributes. */
  declare lockCostLabel: Label;

  readonly xingjunId = this.data.xingjunId;
  readonly partType = this.data.partType;
  /**
   * Site numbers that a reroll keeps, counted from 1, not list positions or attribute types.
   */
  protected readonly lockIds = new Selection();

  protected get cfg(): XjSbFulingCfg {
    return XjSbFulingCfg.ins();
  }
  /** The part's attributes in the order of their sites. */
  protected get attrs(): SpiritAttr[] {
    return sortBy(XjSbFulingMgr.ins().getAttrInfosByParams(this.xingjunId, this.partType), ({ site }) => site);
  }
  protected isBest({ attrType, value }: SpiritAttr): boolean {
    return value >= this.cfg.getMaxValueByAttrType(attrType);
  }
  /** Whether the site can still be locked: a reroll needs at least one open attribute. */
  protected canLock(site: number): boolean {
    // A locked site passes the first test, so it can be released again. With three attributes and
    // two locked, 2 < 2 fails and the third stays open; a lone attribute can't be locked, since 0
    // < 0 fails.
    return this.lockIds.has(site) || this.lockIds.size < this.attrs.length - 1;
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.skillIconImg.source = `278fulingsuipian${this.partType}`;
    this.bindTap(this.xilianBtn, () => this.isHasMaxAttrVal());
    for (const button of this.activeBtnList) this.bindTap(button, () => this.spiritActive());
    // The first-time flag falls only if a reroll can be paid for, and it falls before the event,
    // so that dot rules run by the event find the new value.
    if (!XjSbFulingMgr.ins().isCanXilian(this.xingjunId)) return;
    Dot_aux2_fulingBtn.isFirst = false;
    MsgHdlr.raiseDots([[DotEvent_XjSpirit]]);
  }
  protected override refresh(): void {
    this.lockCostLabel.text = String(this.cfg.getUnlockCostItemNumByParams(this.lockIds.size));
  }
  protected spiritToggleLock(site: number): void {
    if (this.lockIds.has(site)) this.lockIds.del(site);
    else if (this.canLock(site)) this.lockIds.add(site);
    // A lock is local and brings no push, so the redraw is started here. It also runs after a
    // refused lock, which sets a ticked box back.
    this.refresh();
  }

  /** The best values are not rolled away without a question. */
  private isHasMaxAttrVal(): void {
    const confirmFunc = (): void => this.spiritXilian();
    const losesBest = this.attrs.some((attr) => this.isBest(attr) && !this.lockIds.has(attr.site));
    if (losesBest) askOnce(NO_JIPIN_ATTR_TIP, { msg: SN.GS('xjsb_fuling_xilian_tip'), confirmFunc });
    else confirmFunc();
  }
  private spiritXilian(): void {
    const { xingjunId, partType, cfg, lockIds } = this;
    const opened = this.attrs.length;
    const itemId = cfg.getXilianCostItemByParams(opened);
    const need = cfg.getXilianCostItemNumByParams(opened);
    // The config gives 0 for a number of attributes that has no cost, and then nothing is sent.
    if (!need) return;
    // The gold for the locks is checked before the items; holding exactly the price is enough.
    if (cfg.getUnlockCostItemNumByParams(lockIds.size) > RoleMgr.ins().getGold()) return VipUtil.openGoldNotEnougthTip();
    // With 5 needed and 3 held, 2 are missing. Without the auto-buy tick a window for those 2
    // opens and no request goes out; with it the reroll is sent as paid by Gold. Zero or less
    // means that the held items suffice.
    const missing = need - heldOf(itemId);
    if (missing > 0 && !this.autoBuyFlag.selected) return ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    const costType = missing > 0 ? XjSbFulingCostType.Gold : costTypeOf(itemId);
    const params = { xingjunId, partType, lockIds: lockIds.ids, costType };
    this.requestOnce(Net.NetMsg_XINGJUNSHENBINGFULING_SpiritAttrXilian, params, undefined, 'reroll');
  }

  /** Wakes the next attribute, whichever button was tapped. A second request before the answer would pay for the one after it. */
  private spiritActive(): void {
    const { xingjunId, partType, cfg } = this;
    const next = this.attrs.length + 1;
    const count = cfg.getActiveCostItemNumByParams(next);
    // Only undefined stops here. A count of 0 is a free attribute, which goes on and is requested
    // without a question.
    if (count === undefined) return;
    const confirmFunc = (): void => this.requestOnce(Net.NetMsg_XINGJUNSHENBINGFULING_XjSpiritAttrActive, { xingjunId, partType });
    if (!count) return confirmFunc();
    const name = BagCfg.ins().getItemName(cfg.getActiveCostItemByParams(next));
    askOnce(NO_JIHUO_ATTR_TIP, { msg: StrUtil.ins().getParamStr('is_cost_item_to_unlock_somethings', count, name, next), confirmFunc });
  }
}

/**
 * The two gold items have payment types of their own; every other item id goes out as Item.
 */
function costTypeOf(itemId: number): XjSbFulingCostType {
  if (itemId === Item_Gold) return XjSbFulingCostType.Gold;
  return itemId === Item_GoldBind ? XjSbFulingCostType.GoldBind : XjSbFulingCostType.Item;
}
