/*
 * Two shop pages, discount and bargain, whose goods are unlocked by stages of growth lines. The
 * abstract page picks the ids to list, and the abstract row decides on the discount text and on
 * the reason why a good is still locked. Both ask stageFor, so list and lock follow the same
 * stage. The concrete classes add just the shop id, the skin and the row class.
 */
import { SN } from '../../../boot/SN';
import { AuxMgr } from '../../../growth/aux1/AuxMgr';
import { getShopDiscountStr } from '../../../common/uiFormat';
import { NetMsg_AUX_onUpgrade } from '../../../ids/netMessages';
import { Shop_HappyBargain, Shop_HappyDiscount } from '../../../ids/shops';
import { ShopMgr } from '../../../shop/base/ShopMgr';
import type { TabData } from '../../base/activityTabs';
import { KaifuActivityUtil } from '../../kaifu/KaifuActivityUtil';
import { ShopPage, ShopPageItem_IR } from '../../kaifu/rank/ShopPage';
import type { HappyShopCfg } from './HappyShopCfg';

/** Up to this stage all goods that were unlocked before stay on sale. */
const LAST_LOW_STAGE = 3;
/**
 * The growth line is looked up for each good, so goods of one shop may depend on different lines.
 */
const stageFor = (cfg: HappyShopCfg, id: number): number => AuxMgr.ins().getMgr(cfg.getCondType(id)).getLv();

/** Goods that the stage of a growth line unlocks. */
abstract class HappyShopItem_IR extends ShopPageItem_IR {
  protected override readonly nameLength = Infinity;

  protected override getDiscountText(old: number, price: number): string {
    // Without an old price there is nothing to compare with, so the text stays empty.
    return old > 0 ? getShopDiscountStr(old, price) + SN.GS('zhe') : '';
  }
  protected override getLockText(): string {
    const cfg = this.cfg as HappyShopCfg;
    const auxType = cfg.getCondType(this.data);
    const stage = cfg.getCondCnt(this.data);
    // An empty text means unlocked; reaching the needed stage exactly is enough.
    if (stageFor(cfg, this.data) >= stage) return '';
    // The text holds "LV" as a placeholder, and its first occurrence becomes the needed stage.
    return SN.GS(KaifuActivityUtil.condType2Str(auxType) ?? '').replace('LV', String(stage));
  }
}
export class HappyDiscountShopItem_IR extends HappyShopItem_IR {
  protected readonly shopId = Shop_HappyDiscount;
}
export class HappyBargainShopItem_IR extends HappyShopItem_IR {
  protected readonly shopId = Shop_HappyBargain;
}

/** Sells what the player's stage has just unlocked, and shows what the next one brings. */
abstract class HappyShopUI extends ShopPage<TabData> {
  protected override readonly rowSkin = 'happydiscountshop_item';
  protected override readonly unlockedBy = [NetMsg_AUX_onUpgrade];

  protected override get activityId(): number {
    return this.data.activityId;
  }
  protected override getItemIds(): readonly number[] {
    const cfg = ShopMgr.getCfg(this.shopId) as HappyShopCfg;
    return cfg.getIds().filter((id) => {
      const stage = stageFor(cfg, id);
      const need = cfg.getCondCnt(id);
      // With goods for stages 1 to 6, stage 2 lists 1, 2 and 3. At stage 4 the lower bound applies
      // as well, which leaves 4 and 5.
      return need <= cfg.getNextCondCnt(stage) && (stage <= LAST_LOW_STAGE || need >= stage);
    });
  }
}
export class SubHappyDiscountShopUI extends HappyShopUI {
  protected readonly shopId = Shop_HappyDiscount;
  protected override readonly skin = 'subDiscountShopUISkin';
  protected readonly row = HappyDiscountShopItem_IR;
}
export class SubHappyBargainShopUI extends HappyShopUI {
  protected readonly shopId = Shop_HappyBargain;
  protected override readonly skin = 'subHappyBargainShopUISkin';
  protected readonly row = HappyBargainShopItem_IR;
}
