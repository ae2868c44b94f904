/*
 * Fills the zero-yuan panel with the packs of the server's opening. `packs` answers the base
 * class's questions from the table, the server's age and `ZeroYuanGiftMgr`; the class adds the
 * skin, the tab cell, the displayed figure and the two requests. The base class decides what to
 * show and when to ask.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { BagCfg } from '../../common/item/BagCfg';
import { showcase } from '../../common/model/showcase';
import { wearing } from '../../common/model/wearing';
import type { Looks } from '../../common/roleLooks';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_fashion, AuxType_mount } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { ZeroYuanGiftCfg } from './ZeroYuanGiftCfg';
import { ZeroYuanGiftItem_IR } from './ZeroYuanGiftItem_IR';
import { ZeroYuanGiftMgr } from './ZeroYuanGiftMgr';
import { ZeroYuanGiftUtil } from './ZeroYuanGiftUtil';
import { type ZeroYuanPacks, ZeroYuanUI } from './ZeroYuanUI';

/** The pack that waits for the role's level; the others wait for the server's age. */
const LEVEL_PACK = 1;
/** The last pack: its gold comes back over five days. */
const LAST_PACK = 6;

const cfg = (): ZeroYuanGiftCfg => ZeroYuanGiftCfg.ins();
const packs: ZeroYuanPacks = {
  visitDot: Badge.ZeroYuanGiftVisit,
  ids: () => cfg().getAllIds(),
  // Any answer but `undefined` makes the base class compare levels and skip the day. `getLimitLv`
  // falls back to 0, which would count as a level, so the other packs must not reach it.
  level: (id) => (id === LEVEL_PACK ? cfg().getLimitLv(id) : undefined),
  day: (id) => cfg().getLimitDay(id),
  today: () => KaifuActivityMgr.ins().getOpenServerDays(),
  price: (id) => cfg().getGiftPrice(id),
  rewards: (id) => cfg().getRewards(id),
  gold: (id) => cfg().getGoldReward(id),
  refund: (id) => ZeroYuanGiftMgr.ins().refundOf(id),
  isLong: (id) => id === LAST_PACK,
  slogan: (id) => (id === LEVEL_PACK ? 'resource/ui/meishuzi/gift_zero.png' : ZeroYuanGiftUtil.getBiaoyu2ImgUrl(id)),
  contents: (id) => ZeroYuanGiftUtil.getRewardImgUrl(id),
};

/** Packs of the server's opening whose price comes back. */
export class ZeroYuanGiftUI extends ZeroYuanUI {
  readonly pskinName = 'zeroYuanGiftUISkin';
  protected readonly packs = packs;
  protected readonly tab = ZeroYuanGiftItem_IR;
  /**
   * A new level can open the pack that waits for one, so it redraws the panel too.
   */
  protected override readonly redrawsOn = [Net.NetMsg_ACTIVITY_onZeroYuanGiftInfoNty, Net.NetMsg_PLAYER_onPlayerUpgrade];

  /** A tab is scrolled in with the next one. */
  protected placeOf(id: number): number {
    // With ids that count from 1 in tab order, pack 2 gives the edge 3 * 112 + 2 * 6 = 348, the
    // right end of the third tab.
    return id;
  }
  /** Shows what the first reward looks like. */
  protected refreshMcGrp(id: number): void {
    const itemId = cfg().getRewards(id)[0]?.info[0] ?? 0;
    if (!BagCfg.ins().isAuxActItem(itemId))
      return void showcase(this.mcGrp, { image: BagCfg.ins().getItemIconUrl(itemId) }, { y: -this.mcGrp.height / 2 });
    const rides = BagCfg.ins().getAuxActItemFirstType(itemId) === AuxType_fashion;
    const also: Looks = rides ? { [AuxType_mount]: AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId() } : {};
    showcase(this.mcGrp, { figure: wearing(itemId, { also }) });
  }
  protected buy(giftId: number, answered: () => void): void {
    // `answered` clears the base class's `waits`; until it runs, no further purchase or claim goes
    // out.
    this.requestMsg(Net.NetMsg_ACTIVITY_ZeroYuanGiftBuy, { giftId }, answered, answered);
  }
  protected draw(giftId: number, answered: () => void): void {
    this.requestMsg(Net.NetMsg_ACTIVITY_ZeroYuanGiftRwd, { giftId }, answered, answered);
  }
}
