/*
 * Fills in the shared rank pages for the xiantong: the hub, its five pages and the panel with the
 * whole ranking. As with mingge, most classes only set fields for their bases, and the figures
 * come from the goal lines and tables. What sets this family apart is the summed level: it moves
 * targets, daily tasks and shop locks, so those pages also listen to the messages in levelChanges.
 * Only the level page, the shop rows and the ranking panel add steps of their own to the base
 * behaviour.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import * as Activity from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Panel_XiantongRankDetailedUI } from '../../../ids/panels';
import { RankType_Xiantong } from '../../../ids/rankTypes';
import { Shop_XiantongRank } from '../../../ids/shops';
import { Skip_XiantongUp } from '../../../ids/skips';
import type { Label } from '../../../platform/ui/controls';
import { RankMgr } from '../../../social/rank/RankMgr';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';
import { LimitPage, RechargePage, RechargeRow_IR, UpPage, UpRow_IR } from '../rank/GoalPages';
import { RankFamilyUI } from '../rank/RankFamilyUI';
import { ShenqiRankDetailedItem_IR, ShenqiRankDetailedUI } from '../rank/ShenqiRankDetailedUI';
import { ShopPage, ShopPageItem_IR } from '../rank/ShopPage';
import { PlaceItem_IR, RacePage } from '../rank/SubRankBaseUI';
import { XiantongConfig } from './XiantongConfig';
import { xianjunTasks, xiantongLv, xiantongRecharge, xiantongUp } from './xiantongLines';
import { XiantongShopCfg } from './xiantongShop';
import { XianjunCfg, XiantongRankCfg } from './xiantongTables';

const CLAIM = Net.NetMsg_KAIFUACTIVITY_XiantongActivityGet;
const STATE = Net.NetMsg_XIANTONGACTIVITY_onXiantongActivityGiftNty;
/** What changes the levels of the xiantong. */
const levelChanges = [Net.NetMsg_AUX2_Upgrade, Net.NetMsg_AUX2_Active, Net.NetMsg_AUX2_onAux2InstanceInfoNty];

export class XiantongRankTitleItem_IR extends RankBaseTitleItem_IR {}
export class XiantongRankUI extends RankFamilyUI {
  protected readonly family = XiantongConfig;
  protected override readonly titleItem = XiantongRankTitleItem_IR;
}

export class XiantongUpItem_IR extends UpRow_IR {
  protected override readonly opensPacks = true;
}
export class SubXiantongUpUI extends UpPage {
  /**
   * `declare` gives the type without creating a field; a real field could be reset to undefined
   * after the base constructor and lose a label already put there.
   */
  declare curGradeLabel: Label;
  protected override readonly skin = 'subXiantongUpUISkin';
  protected override readonly row = XiantongUpItem_IR;
  /**
   * The rows for targets, recharge and shop use skins whose names begin with shenqi. The strings
   * name the skins, so they cannot be changed to match the classes alone.
   */
  protected override readonly rowSkin = 'shenqiup_item';
  protected readonly line = xiantongUp;
  protected readonly skip = Skip_XiantongUp;
  protected override readonly redrawsOn = [CLAIM, STATE, ...levelChanges];

  protected override initCommon(): void {
    super.initCommon();
    // Asks the server once the common set-up of the base is done; the request carries no data.
    this.requestMsg(Net.NetMsg_KAIFUACTIVITY_KaifuUniversalUpgrade, undefined);
  }
  protected override refresh(): void {
    super.refresh();
    // Written on each refresh, and levelChanges is in redrawsOn, so the figure follows every
    // upgrade. Levels 4 and 1 give 5, followed by the text for `jie`.
    this.curGradeLabel.text = xiantongLv() + SN.GS('jie');
  }
}

export class XiantongRechargeItem_IR extends RechargeRow_IR {
  protected override readonly opensPacks = true;
}
export class SubXiantongRechargeUI extends RechargePage {
  protected override readonly skin = 'subXiantongRechargeUISkin';
  protected override readonly row = XiantongRechargeItem_IR;
  protected override readonly rowSkin = 'shenqirecharge_item';
  protected readonly line = xiantongRecharge;
  /**
   * The recharge message has to be listed beside claim and state, since a payment alone changes
   * the sum.
   */
  protected override readonly redrawsOn = [CLAIM, STATE, Net.NetMsg_KAIFUACTIVITY_onKaifuXiantongRechargeNty];
  protected getRmb(): number {
    // The source that xiantongRecharge uses for `have`, so page and rows agree on the amount.
    return KaifuActivityMgr.ins().getXiantongRechargeRmb();
  }
}

export class XiantongShopItem_IR extends ShopPageItem_IR {
  protected readonly shopId = Shop_XiantongRank;
  protected override readonly nameLength = Infinity;
  protected override getLockText(): string {
    // The data of a shop row is the id of its product, which is what the table is asked for.
    const need = XiantongShopCfg.ins().getCondCnt(this.data);
    // An empty text means unlocked. With a need of 5, a sum of 4 gives the lock text with 5 in
    // place of LV, and a sum of exactly 5 unlocks. `replace` with a string swaps only the first
    // LV, so the text may hold just one.
    return xiantongLv() < need ? SN.GS('xiantong_shop_deblocking').replace('LV', String(need)) : '';
  }
}
export class SubXiantongShopUI extends ShopPage {
  protected override readonly skin = 'subXiantongShopUISkin';
  protected readonly row = XiantongShopItem_IR;
  protected override readonly rowSkin = 'shenqishop_item';
  protected readonly shopId = Shop_XiantongRank;
  /**
   * The locks depend on the summed level alone, so the messages that change it are the ones that
   * can open a product.
   */
  protected override readonly unlockedBy = levelChanges;
  protected override getItemIds(): readonly number[] {
    // Taken from the table, so a product sent by the server for another plan gets no row.
    return XiantongShopCfg.ins().getIds();
  }
}

export class Xianjun_IR extends ClaimRow_IR {
  protected override readonly opensPacks = true;
}
/** Today's tasks about the xiantong. */
export class SubXianJunUI extends LimitPage {
  protected override readonly skin = 'subXianJunUISkin';
  protected override readonly row = Xianjun_IR;
  protected override readonly rowSkin = 'xianjundianhua_item';
  protected override readonly cfg = XianjunCfg.ins();
  protected readonly line = xianjunTasks;
  /**
   * Daily tasks count owned xiantong and their stars too, so progress can move without a message
   * of the activity.
   */
  protected override readonly redrawsOn = [CLAIM, STATE, ...levelChanges];
  protected override endsWithTargets(plan: number): boolean {
    // True for plan 2 alone; any other plan gets false without asking the base class.
    return plan === 2;
  }
}

export class XiantongRankItem_IR extends PlaceItem_IR {
  protected override readonly rankType = RankType_Xiantong;
  /**
   * Rows and page share this table and the rank type; a change to one of them has to be made in
   * both classes.
   */
  protected readonly cfg = XiantongRankCfg.ins();
}
export class SubXiantongRankUI extends RacePage {
  readonly rankType = RankType_Xiantong;
  readonly activityId = Activity.Activity_KaifuXiantongRank;
  protected readonly cfg = XiantongRankCfg.ins();
  protected readonly row = XiantongRankItem_IR;
  protected readonly skip = Skip_XiantongUp;
  protected override readonly infoKey = 'rank_xt_desc';
  /**
   * The id under which the feature registers XiantongRankDetailedUI. The mingge race sets no such
   * panel.
   */
  protected override readonly detailPanel = Panel_XiantongRankDetailedUI;
  /**
   * The table picks the first id, as in the mingge race.
   */
  protected override getFirstId(): number | undefined {
    return this.cfg.getIdBeforeOthers();
  }
}

export class XiantongRankDetailedItem_IR extends ShenqiRankDetailedItem_IR {}
/** The whole ranking, with the own place and value. */
export class XiantongRankDetailedUI extends ShenqiRankDetailedUI {
  override readonly pskinName: string = 'xiantongRankDetailedUISkin';
  declare myFcLabel: Label;
  protected override readonly row = XiantongRankDetailedItem_IR;

  protected override initSelfGrp(): void {
    super.initSelfGrp();
    // Holds the place until refreshSelfGrp writes the real value, so the label does not start with
    // the text of the skin.
    this.myFcLabel.text = '0';
  }
  protected override refreshSelfGrp(): void {
    super.refreshSelfGrp();
    // The own value comes from RankMgr by the rank type of this panel, and is turned into text for
    // the label. It runs after the base has refreshed its part of the group.
    this.myFcLabel.text = String(RankMgr.ins().getSelfParam1(this.rankType));
  }
}
