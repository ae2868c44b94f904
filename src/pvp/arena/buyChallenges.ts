import { SN } from '../../boot/SN';
import { fillWords } from '../../common/fillMarkup';
import type { SceneNode } from '../../platform/SceneNode';
import { RoleMgr } from '../../role/RoleMgr';
import { sellWhile } from '../../shop/pay';
import { VipUtil } from '../../shop/recharge/VipUtil';

export interface Purchase {
  /** How many purchases the role may make, and how many it has made. */
  allowed: number;
  bought: number;
  /** The VIP privilege that allows more of them. */
  privilege?: number;
  /** The price in gold; while no table tells it (`undefined` or 0) nothing is sold. */
  price: number | undefined;
  /** The key of the question. GOLD, REMAINDER, LV and NUM stand in it, and the words of `values`. */
  ask: string;
  values?: Readonly<Record<string, number>>;
}

/** Offers more challenges of a contest for gold, as `purchase` tells at each moment; nothing once the contest is closed. */
export function buyChallenges(asker: SceneNode, purchase: () => Purchase | undefined, send: () => void): void {
  sellWhile(asker, () => {
    const now = purchase();
    if (!now) return;
    const { allowed, bought, privilege = 0, price, ask, values } = now;
    const left = allowed - bought;
    if (left <= 0) return SN.AMTK(privilege && VipUtil.getNewPrivilegeAddCount(privilege) > 0 ? 'vip_upgrade_add_buy_cnt' : 'vip_no_buy_cnt');
    const words = { GOLD: price ?? '', REMAINDER: left, LV: RoleMgr.ins().getVip(), NUM: allowed, ...values };
    return { ask: fillWords(SN.GS(ask), words), price: price || undefined, send };
  });
}
