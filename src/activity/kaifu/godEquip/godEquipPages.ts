/*
 * Supplies the race page and the shop page of the god equipment hub, with their rows. Ranking and
 * shop behaviour come from the base classes; the classes here fill in ids, tables and texts. The
 * race page and its rows read the same table object. The shop page finds its shop and its row
 * class by the activity it was opened with, and its goods unlock by the total level of the god
 * equipment.
 */
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { GodEquipMgr } from '../../../growth/god/equip/GodEquipMgr';
import { Activity_KaifuGodEquipRank } from '../../../ids/activities';
import { NetMsg_GODEQUIP_onGodEquipInfoNty } from '../../../ids/netMessages';
import { Panel_GodEquipRankUI, Panel_ShenqiRankDetailedUI } from '../../../ids/panels';
import { RankType_GodEquip } from '../../../ids/rankTypes';
import { Shop_GodEquipRank } from '../../../ids/shops';
import { Skip_GodTreasure } from '../../../ids/skips';
import { single } from '../../../platform/single';
import type { ItemRenderer } from '../../../platform/ui/controls';
import { ShopMgr } from '../../../shop/base/ShopMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { TabData } from '../../base/activityTabs';
import { PlaceTable } from '../rank/FamilyTable';
import { ShopPage, ShopPageItem_IR } from '../rank/ShopPage';
import { PlaceItem_IR, RacePage } from '../rank/SubRankBaseUI';

/**
 * One shared table, made at the first call of ins.
 */
export class GodEquipRankCfg extends PlaceTable {
  static ins = single(() => new GodEquipRankCfg('shenzhuang_rank', [Activity_KaifuGodEquipRank], { always: true }));
}
/**
 * Rows for the same rank type and table as SubGodEquipRankUI; the two have to agree, or a row
 * would describe another race than its page.
 */
export class GodEquipRankItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_GodEquip;
  protected readonly cfg = GodEquipRankCfg.ins();
}
/** The race for god equipment, which the dial of the gods brings. */
export class SubGodEquipRankUI extends RacePage {
  readonly rankType = RankType_GodEquip;
  readonly activityId = Activity_KaifuGodEquipRank;
  protected readonly cfg = GodEquipRankCfg.ins();
  protected readonly row = GodEquipRankItem_IR;
  protected readonly skip = Skip_GodTreasure;
  protected override readonly detailPanel = Panel_ShenqiRankDetailedUI;

  protected override initGoUpLabel(): void {
    this.goUpLabel.text = SN.GS('n_goto_goldequip_treasure');
  }
  /**
   * Closes the hub that holds this page before the base class leads the player on.
   */
  protected override goUp(): void {
    UILayerMgr.ins().releaseUILayerById(Panel_GodEquipRankUI);
    super.goUp();
  }
}

/** Goods that the levels of all god equipment together unlock. */
export class GodEquipAtListShopItem_IR extends ShopPageItem_IR {
  protected readonly shopId = Shop_GodEquipRank;
  /**
   * No name is too long for this limit, so names are never shortened.
   */
  protected override readonly nameLength = Infinity;
  /**
   * An empty text means unlocked. Reaching the needed level exactly is enough: with 300 needed,
   * 299 levels give the text with 300 in place of LV, and 300 levels give none.
   */
  protected override getLockText(): string {
    const need = this.cfg.getCondCount(this.data);
    return GodEquipMgr.ins().getGodEquipTotalLv() < need ? SN.GS('godequip_shop_deblocking').replace('LV', String(need)) : '';
  }
}
/** The shop of an activity, whichever it is: the feature that owns the shop names its rows. */
export class RankShopUI extends ShopPage<TabData> {
  /**
   * Has to stay above row, whose initializer reads it. Both need this.data, which the base
   * constructor must have set by then. An activity without a shop gets 0.
   */
  protected readonly shopId = ShopUtil.getShopIdByActivityId(this.data.activityId) ?? 0;
  /**
   * The god equipment message may bring new levels, and these decide which goods are still locked.
   */
  protected override readonly unlockedBy = [NetMsg_GODEQUIP_onGodEquipInfoNty];
  /**
   * The row class that the owning feature registered for the shop; without one the god equipment
   * rows stand in.
   */
  protected readonly row: new () => ItemRenderer<number> = ShopUtil.getItemRendererByShopId(this.shopId) ?? GodEquipAtListShopItem_IR;

  protected override get activityId(): number {
    return this.data.activityId;
  }
  protected override getItemIds(): readonly number[] {
    return ShopMgr.getCfg(this.shopId).getAllItemCnfIds();
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Long(seconds);
  }
}
