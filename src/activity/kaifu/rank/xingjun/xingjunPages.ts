/*
 * Fills the shared pages of a rank family with what is particular to the xingjun: row classes,
 * tables, lines, shop and rank type. The base classes bring the behaviour and read the fields and
 * overrides set here. Tables and XingjunRankMgr are reached through their ins functions, so pages
 * and rows work on the same state.
 */
import { ClaimRow_IR } from '../../../../common/claim/ClaimRow_IR';
import { Activity_KaifuXingjunRank } from '../../../../ids/activities';
import { NetMsg_AUX2_Active, NetMsg_AUX2_onAux2InstanceInfoNty } from '../../../../ids/netMessages';
import { RankType_Xingjun } from '../../../../ids/rankTypes';
import { Shop_XingjunRank } from '../../../../ids/shops';
import { Skip_XingjunUp } from '../../../../ids/skips';
import { RankBaseTitleItem_IR } from '../../../base/RankBaseTitleItem_IR';
import { LimitPage, RechargePage, RechargeRow_IR, targetChanges, UpPage, UpRow_IR } from '../GoalPages';
import { RankFamilyUI } from '../RankFamilyUI';
import { ShopPage, ShopPageItem_IR } from '../ShopPage';
import { PlaceItem_IR, RacePage } from '../SubRankBaseUI';
import { XingjunConfig } from './XingjunConfig';
import { xingjunLimit, xingjunRecharge, xingjunUp } from './xingjunLines';
import { XingjunRankMgr } from './XingjunRankMgr';
import { XingjunLimitCfg, XingjunRankCfg } from './xingjunTables';

export class XingjunRankTitleItem_IR extends RankBaseTitleItem_IR {}
export class XingjunRankUI extends RankFamilyUI {
  protected readonly family = XingjunConfig;
  protected override readonly titleItem = XingjunRankTitleItem_IR;
}

export class XingjunLimitItem_IR extends ClaimRow_IR {}
export class SubXingjunLimitUI extends LimitPage {
  protected override readonly skin = 'subXingjunLimitUISkin';
  protected override readonly row = XingjunLimitItem_IR;
  protected override readonly cfg = XingjunLimitCfg.ins();
  /**
   * Progress on the quality targets comes from XingjunRankMgr.getLimitParam, which counts the
   * xingjun at or above a quality: qualities 4, 5 and 6 against a bound of 5 give 2. A newly
   * gained xingjun can change that number, hence the extra messages below.
   */
  protected readonly line = xingjunLimit;
  /** With the messages about the xingjun that the player has: some targets count these. */
  protected override readonly redrawsOn = [...targetChanges, NetMsg_AUX2_Active, NetMsg_AUX2_onAux2InstanceInfoNty];
}

export class XingjunUpItem_IR extends UpRow_IR {}
export class SubXingjunUpUI extends UpPage {
  protected override readonly skin = 'subXingjunUpUISkin';
  protected override readonly row = XingjunUpItem_IR;
  protected readonly line = xingjunUp;
  protected readonly skip = Skip_XingjunUp;
}

export class XingjunRechargeItem_IR extends RechargeRow_IR {}
export class SubXingjunRechargeUI extends RechargePage {
  protected override readonly row = XingjunRechargeItem_IR;
  protected readonly line = xingjunRecharge;
  /**
   * The sum is read from the same manager that xingjunRecharge is built on, so the page and its
   * line share one source.
   */
  protected getRmb(): number {
    return XingjunRankMgr.ins().getRmb();
  }
}

export class XingjunShopItem_IR extends ShopPageItem_IR {
  /**
   * Has to name the same shop as SubXingjunShopUI, because the row and the page each hold the id
   * on their own.
   */
  protected readonly shopId = Shop_XingjunRank;
}
export class SubXingjunShopUI extends ShopPage {
  protected readonly row = XingjunShopItem_IR;
  protected readonly shopId = Shop_XingjunRank;
  protected override readonly byPlan = true;
}

export class XingjunRankItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_Xingjun;
  protected readonly cfg = XingjunRankCfg.ins();
}
/**
 * The page and its row class name the rank type and the table separately; change them together.
 */
export class SubXingjunRankUI extends RacePage {
  readonly rankType = RankType_Xingjun;
  readonly activityId = Activity_KaifuXingjunRank;
  protected readonly cfg = XingjunRankCfg.ins();
  protected readonly row = XingjunRankItem_IR;
  protected readonly skip = Skip_XingjunUp;
  protected override readonly infoKey = 'rank_xj_desc';
  /**
   * The table chooses the id, and the result may be undefined.
   */
  protected override getFirstId(): number | undefined {
    return this.cfg.getIdBeforeOthers();
  }
}
