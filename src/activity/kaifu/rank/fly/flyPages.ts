/*
 * Puts together the panel of the ascension: the frame with its tabs and five pages for targets,
 * growth steps, recharges, shop and race. The classes mostly just name what their bases work with.
 * Goal pages draw on the lines, which ask FlyRankMgr for progress; the race reads its rewards from
 * FlyRankCfg.
 */
import { Activity_KaifuFlyRank } from '../../../../ids/activities';
import { RankType_Fly } from '../../../../ids/rankTypes';
import { Shop_FlyRank } from '../../../../ids/shops';
import { Skip_FlyUp } from '../../../../ids/skips';
import { GreyClaimRow_IR, LimitPage, RechargePage, RechargeRow_IR, UpPage, UpRow_IR } from '../GoalPages';
import { RankFamilyUI } from '../RankFamilyUI';
import { ShopPage, ShopPageItem_IR } from '../ShopPage';
import { PlaceItem_IR, RacePage } from '../SubRankBaseUI';
import { FlyConfig } from './FlyConfig';
import { flyLimit, flyRecharge, flyUp } from './flyLines';
import { FlyRankMgr } from './FlyRankMgr';
import { FlyRankCfg } from './flyTables';

export class FlyRankUI extends RankFamilyUI {
  protected readonly family = FlyConfig;
}

/**
 * Empty subclasses like this one add no behaviour, but give the rows of a page a class of their
 * own.
 */
export class FlyLimitItem_IR extends GreyClaimRow_IR {}
export class SubFlyLimitUI extends LimitPage {
  protected override readonly skin = 'subFlyLimitUISkin';
  protected override readonly row = FlyLimitItem_IR;
  protected readonly line = flyLimit;
}

export class FlyUpItem_IR extends UpRow_IR {}
export class SubFlyUpUI extends UpPage {
  protected override readonly skin = 'subFlyUpUISkin';
  protected override readonly row = FlyUpItem_IR;
  protected readonly line = flyUp;
  /**
   * Growth page and race lead to the same place.
   */
  protected readonly skip = Skip_FlyUp;
}

export class FlyRechargeItem_IR extends RechargeRow_IR {}
export class SubFlyRechargeUI extends RechargePage {
  protected override readonly row = FlyRechargeItem_IR;
  protected readonly line = flyRecharge;
  /**
   * The number that flyRecharge compares with the price of each row.
   */
  protected getRmb(): number {
    return FlyRankMgr.ins().getRmb();
  }
}

export class FlyShopItem_IR extends ShopPageItem_IR {
  /**
   * Has to match the shop of the page that shows these rows.
   */
  protected readonly shopId = Shop_FlyRank;
}
export class SubFlyShopUI extends ShopPage {
  protected readonly row = FlyShopItem_IR;
  protected readonly shopId = Shop_FlyRank;
}

export class FlyRankItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_Fly;
  /**
   * Row and page share one table instance, since ins hands out the same one each time.
   */
  protected readonly cfg = FlyRankCfg.ins();
}
export class SubFlyRankUI extends RacePage {
  readonly rankType = RankType_Fly;
  readonly activityId = Activity_KaifuFlyRank;
  protected readonly cfg = FlyRankCfg.ins();
  protected readonly row = FlyRankItem_IR;
  protected readonly skip = Skip_FlyUp;
}
