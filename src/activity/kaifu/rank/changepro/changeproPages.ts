/*
 * Puts together the panel of this family: the frame with its tabs and the eight pages behind them.
 * Nearly all behaviour is inherited; the classes here name the skin, row class, table, line, shop
 * or skip target that the base page works with. Goal pages take progress and claims from the
 * lines, while races name a rank type, an activity and a table of places. The few methods mark
 * where a page departs from its base.
 */
import { SN } from '../../../../boot/SN';
import { ClaimRow_IR } from '../../../../common/claim/ClaimRow_IR';
import { show } from '../../../../common/item/cellParts';
import { openPanel } from '../../../../common/openPanel';
import * as Activity from '../../../../ids/activities';
import { Panel_ChangeProRankTipUI } from '../../../../ids/panels';
import { RankType_ChangePro, RankType_Faxiang, RankType_FaxiangXunbao } from '../../../../ids/rankTypes';
import { Shop_ChangeProRank } from '../../../../ids/shops';
import { Skip_ChangeProRank, Skip_ChangeProUp, Skip_FaxiangUp, Skip_FaxiangXunbao } from '../../../../ids/skips';
import { RankBaseTitleItem_IR } from '../../../base/RankBaseTitleItem_IR';
import { GreyClaimRow_IR, LimitPage, RechargePage, RechargeRow_IR, UpPage, UpRow_IR } from '../GoalPages';
import { RankFamilyUI } from '../RankFamilyUI';
import { ShopPage, ShopPageItem_IR } from '../ShopPage';
import { PlaceItem_IR, RacePage } from '../SubRankBaseUI';
import { ChangeProConfig } from './ChangeProConfig';
import { changeproLimit, changeproRecharge, changeproUp, jindiHunt } from './changeproLines';
import { ChangeProRankMgr } from './ChangeProRankMgr';
import { ChangeProLimitCfg, ChangeProRankCfg, FaxiangRankCfg, XunbaoHuntCfg } from './changeproTables';

export class ChangeProRankTitleItem_IR extends RankBaseTitleItem_IR {}
export class ChangeProRankUI extends RankFamilyUI {
  protected readonly family = ChangeProConfig;
  protected override readonly titleItem = ChangeProRankTitleItem_IR;
}

export class ChangeProLimitItem_IR extends ClaimRow_IR {}
export class SubCommonLimitUI extends LimitPage {
  protected override readonly skin = 'subCommonLimitUISkin';
  protected override readonly row = ChangeProLimitItem_IR;
  /**
   * Fetched when a page is built, not on import. The line below reads the same single table, so
   * page and line can't disagree about the rows.
   */
  protected override readonly cfg = ChangeProLimitCfg.ins();
  protected readonly line = changeproLimit;
}

export class JindiHuntItem_IR extends GreyClaimRow_IR {}
export class SubJindiHuntUI extends LimitPage {
  protected override readonly skin = 'subJindiHuntUISkin';
  protected override readonly row = JindiHuntItem_IR;
  protected readonly line = jindiHunt;
  /** The activity of the page, however the page was opened. */
  protected override get activityId(): number {
    // A getter on the prototype answers even while the base constructor runs, when the fields of
    // this class are not set yet.
    return Activity.Activity_KaifuJindiHunt;
  }
}

export class ChangeProUpItem_IR extends UpRow_IR {}
export class SubChangeProUpUI extends UpPage {
  protected override readonly skin = 'subCommonUpUISkin';
  protected override readonly row = ChangeProUpItem_IR;
  protected readonly line = changeproUp;
  protected readonly skip = Skip_ChangeProUp;
}

export class ChangeProRechargeItem_IR extends RechargeRow_IR {}
export class SubChangeProRechargeUI extends RechargePage {
  protected override readonly row = ChangeProRechargeItem_IR;
  protected readonly line = changeproRecharge;
  /**
   * The same manager feeds the line above, so the sum shown and the state of the rows rest on one
   * number.
   */
  protected getRmb(): number {
    return ChangeProRankMgr.ins().getRmb();
  }
}

export class ChangeProShopItem_IR extends ShopPageItem_IR {
  /**
   * Row and page each name the shop on their own; the two have to stay equal.
   */
  protected readonly shopId = Shop_ChangeProRank;
}
export class SubChangeProShopUI extends ShopPage {
  protected readonly row = ChangeProShopItem_IR;
  protected readonly shopId = Shop_ChangeProRank;
  protected override readonly byPlan = true;
}

export class ChangeProRankItem_IR extends PlaceItem_IR {
  /**
   * Named here for the rows and again in the page for the race; a change has to reach both, and
   * the table with them.
   */
  protected override readonly rankType = RankType_ChangePro;
  protected readonly cfg = ChangeProRankCfg.ins();
}
export class SubChangeProRankUI extends RacePage {
  readonly rankType = RankType_ChangePro;
  readonly activityId = Activity.Activity_KaifuChangeProRank;
  protected readonly cfg = ChangeProRankCfg.ins();
  protected readonly row = ChangeProRankItem_IR;
  protected readonly skip = Skip_ChangeProRank;
  /** Tells what the score is made of. */
  protected override initInfoLabel(): void {
    // There is no call of the base method: the label becomes a link to the tip panel instead of
    // getting its inherited set-up.
    show(true, this.showInfoLabel);
    this.bindLink(this.showInfoLabel, () => openPanel(Panel_ChangeProRankTipUI));
  }
}

/** A race by the number of draws. */
export class XunbaoHuntItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_FaxiangXunbao;
  protected readonly cfg = XunbaoHuntCfg.ins();
  /**
   * This race goes by draws, so its rows word their value differently from the inherited text.
   */
  protected override getFcStr(): string {
    return SN.GS('cishu');
  }
}
export class SubXunbaoHuntUI extends RacePage {
  readonly rankType = RankType_FaxiangXunbao;
  readonly activityId = Activity.Activity_KaifuXunbaoHunt;
  protected readonly cfg = XunbaoHuntCfg.ins();
  protected readonly row = XunbaoHuntItem_IR;
  protected readonly skip = Skip_FaxiangXunbao;
  protected override readonly infoKey = 'rank_xblr_desc';
  protected override initCommon(): void {
    // The skin is changed before the base sets the page up, so that the set-up already meets the
    // part in its new look. A page without the part skips this.
    if (this.fcComp) this.fcComp.skinName = 'fc_item09';
    super.initCommon();
  }
  protected override getFirstId(): number | undefined {
    // The row of the first place is found by its position, before the others, instead of in the
    // inherited way.
    return this.cfg.getIdBeforeOthers();
  }
}

export class FaxiangRankItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_Faxiang;
  protected readonly cfg = FaxiangRankCfg.ins();
}
export class SubFaxiangRankUI extends RacePage {
  readonly rankType = RankType_Faxiang;
  readonly activityId = Activity.Activity_KaifuFaxiangRank;
  protected readonly cfg = FaxiangRankCfg.ins();
  protected readonly row = FaxiangRankItem_IR;
  protected readonly skip = Skip_FaxiangUp;
  protected override initGoUpLabel(): void {
    // Changes the wording alone; where the label leads is still told by skip.
    this.goUpLabel.text = SN.GS('rk_forward_faxiang');
  }
}
