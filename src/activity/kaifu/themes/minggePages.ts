/*
 * Fills in the shared rank pages for mingge: the hub and its pages for targets, recharge, shop,
 * daily tasks and the race. The classes mostly set fields that their bases in ../rank read, and
 * keep no progress of their own. What the rows show comes from the goal lines and the tables,
 * while redrawsOn names the messages after which a page draws again. Subclass fields are set only
 * after the base constructor has run, so a base can use them no earlier than in its later hooks.
 */
import * as Activity from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { RankType_Mingge } from '../../../ids/rankTypes';
import { Shop_MinggeRank } from '../../../ids/shops';
import { Skip_MinggeUp } from '../../../ids/skips';
import { MinggeRankTitleItem_IR } from '../../../growth/magic/mingge/MinggeRankTitleItem_IR';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { LimitPage, RechargePage, RechargeRow_IR, UpPage, UpRow_IR } from '../rank/GoalPages';
import { RankFamilyUI } from '../rank/RankFamilyUI';
import { ShopPage, ShopPageItem_IR } from '../rank/ShopPage';
import { PlaceItem_IR, RacePage } from '../rank/SubRankBaseUI';
import { MinggeConfig } from './MinggeConfig';
import { minggeRecharge, minggeSevenStar, minggeUp } from './minggeLines';
import { MinggeShopCfg } from './minggeShop';
import { MinggeRankCfg, MinggeSevenStarCfg } from './minggeTables';

const CLAIM = Net.NetMsg_MINGGEACTIVITY_MinggeActivityGet;
const STATE = Net.NetMsg_MINGGEACTIVITY_onMinggeActivityGiftNty;

export class MinggeRankUI extends RankFamilyUI {
  protected readonly family = MinggeConfig;
  protected override readonly titleItem = MinggeRankTitleItem_IR;
  /**
   * Replaces the skin of the title buttons; it has to fit MinggeRankTitleItem_IR, which draws
   * them.
   */
  protected override getBtnListItemSkin(): string {
    return 'minggerank_titleitem';
  }
}

export class MinggeUpItem_IR extends UpRow_IR {
  protected override readonly opensPacks = true;
}
export class SubMinggeUpUI extends UpPage {
  protected override readonly skin = 'subMinggeUpUISkin';
  protected override readonly row = MinggeUpItem_IR;
  protected override readonly rowSkin = 'minggeup_item';
  protected readonly line = minggeUp;
  protected readonly skip = Skip_MinggeUp;
  /**
   * Both the answer to a claim and the pushed state redraw the page, since either may arrive
   * first.
   */
  protected override readonly redrawsOn = [CLAIM, STATE];
}

export class MinggeRechargeItem_IR extends RechargeRow_IR {
  protected override readonly opensPacks = true;
}
export class SubMinggeRechargeUI extends RechargePage {
  protected override readonly skin = 'subMinggeRechargeUISkin';
  protected override readonly row = MinggeRechargeItem_IR;
  protected readonly line = minggeRecharge;
  protected override readonly redrawsOn = [CLAIM, STATE, Net.NetMsg_MINGGEACTIVITY_onKaifuMinggeRechargeNty];
  /**
   * Reads the same sum as `have` in minggeRecharge, so the amount of the page and the progress of
   * its rows cannot drift apart.
   */
  protected getRmb(): number {
    return KaifuActivityMgr.ins().getMinggeRechargeRmb();
  }
}

export class MinggeShopItem_IR extends ShopPageItem_IR {
  protected readonly shopId = Shop_MinggeRank;
  /**
   * Infinity sets no limit on the length of the name.
   */
  protected override readonly nameLength = Infinity;
}
export class SubMinggeShopUI extends ShopPage {
  protected override readonly redrawsOn = [STATE];
  protected override readonly skin = 'subMinggeShopUISkin';
  protected readonly row = MinggeShopItem_IR;
  /**
   * Row and page each name the shop; the two must stay equal, or the rows would deal with another
   * shop than the page that lists them.
   */
  protected readonly shopId = Shop_MinggeRank;

  /**
   * The table decides what is listed, not the product list of the server: products of another plan
   * or day get no row even when the server sends them.
   */
  protected override getItemIds(): readonly number[] {
    return MinggeShopCfg.ins().getIds();
  }
}

export class MinggeSevenStar_IR extends ClaimRow_IR {
  protected override readonly opensPacks = true;
}
/** Today's tasks about mingge. */
export class SubMinggeSevenStarUI extends LimitPage {
  protected override readonly skin = 'subMinggeSevenStarUISkin';
  protected override readonly row = MinggeSevenStar_IR;
  protected override readonly cfg = MinggeSevenStarCfg.ins();
  protected readonly line = minggeSevenStar;
  /**
   * Some tasks count worn stones or stones in the bag, so a change of equipment or bag moves their
   * progress without any message of the activity.
   */
  protected override readonly redrawsOn = [CLAIM, STATE, Net.NetMsg_MINGGE_onMinggeEquipNty, Net.NetMsg_MINGGE_onMinggeBagNty];
}

export class MinggeRankItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_Mingge;
  protected readonly cfg = MinggeRankCfg.ins();
}
export class SubMinggeRankUI extends RacePage {
  readonly rankType = RankType_Mingge;
  readonly activityId = Activity.Activity_KaifuMinggeRank;
  /**
   * The same table instance as in MinggeRankItem_IR, so that page and rows read the same places.
   */
  protected readonly cfg = MinggeRankCfg.ins();
  protected readonly row = MinggeRankItem_IR;
  protected readonly skip = Skip_MinggeUp;
  protected override readonly infoKey = 'rank_mg_desc';
  protected override getFirstId(): number | undefined {
    return this.cfg.getIdBeforeOthers();
  }
}
