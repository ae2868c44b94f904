/*
 * Fits the packs of HefuZeroYuanGiftCfg and their state in HefuActivityMgr into the shared
 * ZeroYuanUI. The object `packs` answers by id what the base class asks about a pack; the panel
 * adds the model, the gold icon and the two requests. It outlives the sale while a refund is open,
 * and then lists just the packs that are past being offered.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show } from '../../../common/item/cellParts';
import { showcase } from '../../../common/model/showcase';
import { Activity_HefuZeroYuanGift } from '../../../ids/activities';
import { AuxType_mount } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import type { Image } from '../../../platform/ui/controls';
import { ZeroYuanGiftItem_IR } from '../../../shop/gift/ZeroYuanGiftItem_IR';
import { type ZeroYuanPacks, ZeroYuanUI } from '../../../shop/gift/ZeroYuanUI';
import { act } from '../../base/act';
import { openChanges } from '../../base/CommonActivityHubUI';
import { HefuActivityMgr } from '../HefuActivityMgr';
import { HefuActivityUtil } from '../HefuActivityUtil';
import { isRefundOpen, refundOf } from './hefuRefund';
import { HefuZeroYuanGiftCfg } from './HefuZeroYuanGiftCfg';

const cfg = (): HefuZeroYuanGiftCfg => HefuZeroYuanGiftCfg.ins();
const mgr = (): HefuActivityMgr => HefuActivityMgr.ins();
/**
 * Counts in the manager's full list, not in the shown one, so places and badges stay put when
 * packs on offer drop out after the sale. An id that is not listed gives -1.
 */
const placeOf = (id: number): number => mgr().getZeroYuanGiftIds().indexOf(id);
const activity = act(Activity_HefuZeroYuanGift);
/** The packs to show; after the activity only those whose gold comes back. */
const shownIds = (): number[] =>
  mgr()
    .getZeroYuanGiftIds()
    .filter((id) => activity.isOpen() || refundOf(id) !== 'offered');

const packs: ZeroYuanPacks = {
  visitDot: Badge.HefuZeroYuanGiftVisit,
  ids: shownIds,
  // A level of 0 means that there is nothing to wait for and is passed on as undefined.
  level: (id) => cfg().getLimitLv(id) || undefined,
  day: (id) => cfg().getLimitDay(id),
  today: () => HefuActivityUtil.getCurActivityOpenDay(Activity_HefuZeroYuanGift),
  price: (id) => cfg().getGiftPrice(id),
  rewards: (id) => cfg().getRewards(id),
  gold: (id) => cfg().getGoldReward(id),
  refund: refundOf,
  // Exactly five draw days make a pack long; four or six do not.
  isLong: (id) => cfg().getDrawDays(id) === 5,
  // A pack with a limit level of 20 gets the first slogan, one with 0 the second.
  slogan: (id) => (cfg().getLimitLv(id) ? cfg().getBiaoyu1ImageUrl(id) : cfg().getBiaoyu2ImageUrl(id)),
  contents: (id) => cfg().getRewardImageUrl(id),
};

export class HefuZeroYuanGiftItem_IR extends ZeroYuanGiftItem_IR {
  protected override nameOf(id: number): string {
    return cfg().getGiftName(id);
  }
  /** The pack has a badge, which goes by its place from 1 on. */
  protected override isLit(id: number): boolean {
    return DotUtil.isHefuZeroYuanGiftDotActive(placeOf(id) + 1);
  }
}

/** Packs after a merge of servers whose price comes back. */
export class HefuZeroYuanGiftUI extends ZeroYuanUI {
  readonly pskinName = 'hefuZeroYuanGiftUISkin';
  /** The picture that is shown in place of a model. */
  declare showImg: Image;
  /** The icon before the gold that comes back. */
  declare goldImg: Image;
  protected readonly packs = packs;
  protected readonly tab = HefuZeroYuanGiftItem_IR;
  protected override readonly contents = { irsn: 'reward_rareitem02', gap: 6, columns: 3 };
  /**
   * News of the packs and changes of what is open both redraw the panel; the second kind matters
   * at the end of the sale.
   */
  protected override readonly redrawsOn = [Net.NetMsg_HEFUACTIVITY_onHefuZeroYuanGiftInfoNty, ...openChanges];
  protected readonly placeOf = placeOf;

  /**
   * Either reason is enough to stay. A pack that was not bought before the sale ended does not
   * count as a refund, so it cannot hold the panel open.
   */
  protected override refresh(): void {
    if (activity.isOpen() || isRefundOpen()) super.refresh();
    else this.after(0, () => this.close()); // it may be opening just now
  }
  protected refreshMcGrp(id: number): void {
    // The column holds tenths: 10 is the natural size, 8 becomes 0.8. A model counts as a mount
    // when its name contains 'mount'.
    const placing = { y: cfg().getYOffset(id), scale: cfg().getScale(id) / 10, mount: cfg().getModelFirstType(id) === AuxType_mount };
    showcase({ image: this.showImg, model: this.mcGrp }, { image: cfg().getShowImageUrl(id), model: cfg().getModel(id) }, placing);
  }
  /**
   * A pack that returns no gold must not show the gold icon either, so this follows the base
   * class's own drawing.
   */
  protected override refreshBiaoyuGrp(id: number): void {
    super.refreshBiaoyuGrp(id);
    show(cfg().getGoldReward(id) > 0, this.goldImg);
  }
  /**
   * `answered` is passed for both outcomes and nothing is redrawn here; the new state comes with
   * the info message in `redrawsOn`.
   */
  protected buy(giftId: number, answered: () => void): void {
    this.requestMsg(Net.NetMsg_HEFUACTIVITY_HefuZeroYuanGiftBuy, { giftId }, answered, answered);
  }
  /**
   * Gold is drawn through the general activity request, with the pack's id as `cfgId`, not through
   * a message of its own as the purchase is.
   */
  protected draw(giftId: number, answered: () => void): void {
    this.requestMsg(Net.NetMsg_ACTIVITY_ActivityGet, { activityId: Activity_HefuZeroYuanGift, cfgId: giftId }, answered, answered);
  }
}
