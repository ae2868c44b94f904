/*
 * Supplies the hub panel, a page for each of the four tabs and the row classes that those pages
 * list. Nearly all behaviour sits in shared base classes; the subclasses fill in the goal line,
 * table, shop id, rank type or skin that the bases work with. Stage and recharge amounts are read
 * from ShenqiMgr and KaifuActivityMgr on demand, not kept here. The redrawsOn and unlockedBy lists
 * name the messages after which the drawn values may be out of date.
 */
import { SN } from '../../../../boot/SN';
import { ShenqiMgr } from '../../../../growth/god/shenqi/ShenqiMgr';
import * as Activity from '../../../../ids/activities';
import * as Net from '../../../../ids/netMessages';
import { Panel_ShenqiRankDetailedUI } from '../../../../ids/panels';
import { RankType_Shenqi } from '../../../../ids/rankTypes';
import { Shop_ShenqiRank } from '../../../../ids/shops';
import { Skip_ShenqiUp } from '../../../../ids/skips';
import type { Label } from '../../../../platform/ui/controls';
import { KaifuActivityMgr } from '../../../base/KaifuActivityMgr';
import { RankBaseTitleItem_IR } from '../../../base/RankBaseTitleItem_IR';
import { RechargePage, RechargeRow_IR, UpPage, UpRow_IR } from '../GoalPages';
import { RankFamilyUI } from '../RankFamilyUI';
import { ShopPage, ShopPageItem_IR } from '../ShopPage';
import { PlaceItem_IR, RacePage } from '../SubRankBaseUI';
import { ShenqiConfig } from './ShenqiConfig';
import { shenqiRecharge, shenqiUp } from './shenqiLines';
import { ShenqiShopCfg } from './shenqiShop';
import { ShenqiRankCfg } from './shenqiTables';

/** Messages that tell of taken rewards. */
const claims = [Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet, Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty];

export class ShenqiRankTitleItem_IR extends RankBaseTitleItem_IR {}
export class ShenqiRankUI extends RankFamilyUI {
  protected readonly family = ShenqiConfig;
  protected override readonly titleItem = ShenqiRankTitleItem_IR;
}

export class ShenqiUpItem_IR extends UpRow_IR {
  protected override readonly opensPacks = true;
}
export class SubShenqiUpUI extends UpPage<number | void> {
  /**
   * With declare no field is emitted, so a label already set on the instance during base
   * construction isn't reset to undefined.
   */
  declare curGradeLabel: Label;
  protected override readonly skin = 'subShenqiUpUISkin';
  protected override readonly row = ShenqiUpItem_IR;
  protected override readonly rowSkin = 'shenqiup_item';
  protected readonly line = shenqiUp;
  protected readonly skip = Skip_ShenqiUp;
  /**
   * Besides taken rewards, an artifact upgrade or fresh artifact info can move the total stage,
   * which both the goal rows and curGradeLabel show.
   */
  protected override readonly redrawsOn = [...claims, Net.NetMsg_SHENQI_ShenQiUpgrade, Net.NetMsg_SHENQI_onShenQiInfoNty];

  protected override get activityId(): number {
    return Activity.Activity_KaifuShenqiUp;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.requestMsg(Net.NetMsg_KAIFUACTIVITY_KaifuUniversalUpgrade, undefined);
  }
  /**
   * The stage label isn't part of the shared page, so it is rewritten here on each refresh, after
   * the base has drawn; without this it would keep the old stage.
   */
  protected override refresh(): void {
    super.refresh();
    this.curGradeLabel.text = ShenqiMgr.ins().getShenqiTotalStage() + SN.GS('jie');
  }
}

export class ShenqiRechargeItem_IR extends RechargeRow_IR {
  protected override readonly opensPacks = true;
}
export class SubShenqiRechargeUI extends RechargePage<number | void> {
  protected override readonly skin = 'subShenqiRechargeUISkin';
  protected override readonly row = ShenqiRechargeItem_IR;
  protected override readonly rowSkin = 'shenqirecharge_item';
  protected readonly line = shenqiRecharge;
  protected override readonly redrawsOn = [...claims, Net.NetMsg_KAIFUACTIVITY_onKaifuShenqiRechargeNty];

  protected override get activityId(): number {
    return Activity.Activity_KaifuShenqiRecharge;
  }
  /**
   * Reads the same value as the have callback of shenqiRecharge, so the page's amount and the
   * progress of its goals agree.
   */
  protected getRmb(): number {
    return KaifuActivityMgr.ins().getShenqiRechargeRmb();
  }
}

export class ShenqiShopItem_IR extends ShopPageItem_IR {
  protected readonly shopId = Shop_ShenqiRank;
  /**
   * No name is longer than Infinity, so a length limit based on this field never takes effect.
   */
  protected override readonly nameLength = Infinity;
  /**
   * An empty string means that the stage condition is met. With a need of 30, a total stage of 29
   * gives the lock text with 30 in place of LV, while stage 30 gives ''. Only the first LV in the
   * text is replaced.
   */
  protected override getLockText(): string {
    const need = ShenqiShopCfg.ins().getCondCnt(this.data);
    return ShenqiMgr.ins().getShenqiTotalStage() < need ? SN.GS('shenqi_shop_deblocking').replace('LV', String(need)) : '';
  }
}
export class SubShenqiShopUI extends ShopPage<number | void> {
  protected override readonly skin = 'subShenqiShopUISkin';
  protected readonly row = ShenqiShopItem_IR;
  protected override readonly rowSkin = 'shenqishop_item';
  /**
   * Must stay the same shop as in ShenqiShopItem_IR, since page and row each hold the id
   * themselves.
   */
  protected readonly shopId = Shop_ShenqiRank;
  protected override readonly unlockedBy = [Net.NetMsg_SHENQI_onShenQiInfoNty];
  protected override get activityId(): number {
    return Activity.Activity_KaifuShenqiShop;
  }
}

export class ShenqiRankItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_Shenqi;
  protected readonly cfg = ShenqiRankCfg.ins();
}
export class SubShenqiRankUI extends RacePage {
  /**
   * The row class repeats this rank type and table; change them together, or rows would describe
   * another ranking than the page.
   */
  readonly rankType = RankType_Shenqi;
  readonly activityId = Activity.Activity_KaifuShenqiRank;
  protected readonly cfg = ShenqiRankCfg.ins();
  protected readonly row = ShenqiRankItem_IR;
  protected readonly skip = Skip_ShenqiUp;
  protected override readonly infoKey = 'rank_sq_desc';
  protected override readonly detailPanel = Panel_ShenqiRankDetailedUI;
}
