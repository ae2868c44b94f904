/*
 * Supplies the hub panel, the five activity pages and their rows. The classes mostly fill in
 * values for shared bases: goal lines for the limit, upgrade and recharge pages, a shop id for the
 * shop, and a table with a rank type for the ranking. Progress and the recharge amount come from
 * TianxianRankMgr.
 */
import { Activity_KaifuTianxianRank } from '../../../../ids/activities';
import { RankType_Tianxian } from '../../../../ids/rankTypes';
import { Shop_TianxianRank } from '../../../../ids/shops';
import { Skip_TianxianUp } from '../../../../ids/skips';
import { GreyClaimRow_IR, LimitPage, RechargePage, RechargeRow_IR, UpPage, UpRow_IR } from '../GoalPages';
import { RankFamilyUI } from '../RankFamilyUI';
import { ShopPage, ShopPageItem_IR } from '../ShopPage';
import { PlaceItem_IR, RacePage } from '../SubRankBaseUI';
import { TianxianConfig } from './TianxianConfig';
import { tianxianLimit, tianxianRecharge, tianxianUp } from './tianxianLines';
import { TianxianRankMgr } from './TianxianRankMgr';
import { TianxianRankCfg } from './tianxianTables';

export class TianxianRankUI extends RankFamilyUI {
  protected readonly family = TianxianConfig;
}

export class TianxianLimitItem_IR extends GreyClaimRow_IR {}
export class SubTianxianLimitUI extends LimitPage {
  protected override readonly skin = 'subTianxianLimitUISkin';
  protected override readonly row = TianxianLimitItem_IR;
  protected readonly line = tianxianLimit;
}

export class TianxianUpItem_IR extends UpRow_IR {}
export class SubTianxianUpUI extends UpPage {
  protected override readonly skin = 'subTianxianUpUISkin';
  protected override readonly row = TianxianUpItem_IR;
  protected readonly line = tianxianUp;
  protected readonly skip = Skip_TianxianUp;
}

export class TianxianRechargeItem_IR extends RechargeRow_IR {}
export class SubTianxianRechargeUI extends RechargePage {
  protected override readonly row = TianxianRechargeItem_IR;
  protected readonly line = tianxianRecharge;
  /**
   * Asks the same manager that tianxianRecharge is built on, so the page and its goals draw on one
   * state.
   */
  protected getRmb(): number {
    return TianxianRankMgr.ins().getRmb();
  }
}

export class TianxianShopItem_IR extends ShopPageItem_IR {
  /**
   * SubTianxianShopUI holds this id as well, and the two must name the same shop.
   */
  protected readonly shopId = Shop_TianxianRank;
}
export class SubTianxianShopUI extends ShopPage {
  protected readonly row = TianxianShopItem_IR;
  protected readonly shopId = Shop_TianxianRank;
}

export class TianxianRankItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_Tianxian;
  /**
   * Fetched when a row is created, not when the module loads, so the table singleton isn't needed
   * before then.
   */
  protected readonly cfg = TianxianRankCfg.ins();
}
export class SubTianxianRankUI extends RacePage {
  readonly rankType = RankType_Tianxian;
  readonly activityId = Activity_KaifuTianxianRank;
  protected readonly cfg = TianxianRankCfg.ins();
  protected readonly row = TianxianRankItem_IR;
  /**
   * The upgrade page uses the same skip target, so a change of destination has to be made in both
   * classes.
   */
  protected readonly skip = Skip_TianxianUp;
  protected override readonly infoKey = 'rank_ts_desc';
}
