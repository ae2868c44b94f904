/*
 * Offers one draw or ten for prizes of the types that the player has chosen, and shows those
 * prizes in a strip or on a tree. The choice is made in another panel and comes back through the
 * server's push, which OptionalTreasureMgr holds and refresh reads. The activity's id decides the
 * skin, the price and whether vouchers count, so most methods work for both looks and skip the
 * controls that a skin lacks. A draw needs a choice first, then goes through payDraw to the
 * request.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { confirm } from '../../../common/tip/confirm';
import { Activity_FestivalOptionalTreasure_5017, Activity_FestivalOptionalTreasure_5043 } from '../../../ids/activities';
import { DrawCost_Gold, DrawCost_Voucher } from '../../../ids/drawCosts';
import {
  NetMsg_ACTIVITY_onTreasureAward,
  NetMsg_BAG_onItemChange,
  NetMsg_FESTIVALSCHOOLOPEN_onKaixueZixuanLottryNty,
} from '../../../ids/netMessages';
import { Panel_OptionalTreasureChooseUI, Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { type DrawButton, hasTickets, payDraw, showDrawPrice } from '../../base/draw/DrawButton';
import { OptionalTreasureCfg } from './OptionalTreasureCfg';
import { OptionalTreasureMgr } from './OptionalTreasureMgr';
import { showPrize } from './showPrize';

/** The strip's cells: how many are in sight, their width, and the gap between them. */
const CENTRE = [5, 92, 8] as const;

/** Draws for prizes that the player chooses: from a strip, or in one activity from a tree. */
export class SubFestivalOptionalTreasureUI extends PanelUILayer<TabData | void> {
  declare chooseTreaBtn: Button;
  declare treasureOneBtn: Button;
  declare treasureTenBtn: Button;
  declare costOneImg: Image;
  declare costOneNumLabel: Label;
  declare costTenImg: Image;
  declare costTenNumLabel: Label;
  /** The gift that the first ten draws bring besides. */
  declare firstRewardGrp: Group;
  declare firstRewardItem: ItemCell;
  declare showLab?: Label;
  declare leftTimeLab?: Label;
  /** The strip. */
  declare rewardScroller?: Scroller;
  declare preBtn?: Button;
  declare nextBtn?: Button;
  /** The places of the tree, each with its cell. */
  declare rewardGrpList: Parts<Group, 0, 0>;
  declare itemList: Parts<ItemCell, 0, 0>;
  private readonly activityId = this.data?.activityId ?? Activity_FestivalOptionalTreasure_5017;
  private readonly isTree = this.activityId === Activity_FestivalOptionalTreasure_5043;

  get pskinName(): string {
    // The tree's skin depends on the activity's plan, so the plan has to be known when the skin is
    // asked for.
    return this.isTree ? OptionalTreasureCfg.ins().getPskinNameByPlanId(act(this.activityId).plan()) : 'subFestivalOptionalTreasureUISkin';
  }
  /**
   * Read from the manager each time, so a new choice shows without a copy here to update. It is
   * empty until the player has chosen.
   */
  private get types(): readonly number[] {
    return OptionalTreasureMgr.ins().getTypes(this.activityId);
  }
  /**
   * This getter and the next build a new description at each use, so the price and voucher id are
   * looked up again rather than kept.
   */
  private get one(): DrawButton {
    return this.drawButton(this.treasureOneBtn, this.costOneImg, this.costOneNumLabel, 1, 'one');
  }
  private get ten(): DrawButton {
    return this.drawButton(this.treasureTenBtn, this.costTenImg, this.costTenNumLabel, 10, 'ten');
  }
  private drawButton(btn: Button, img: Image, label: Label, count: number, word: string): DrawButton {
    // The key joins both cases: ten draws on the tree read wishtree_xunbao_ten_gold_cost, and one
    // from the strip reads zixuan_xunbao_one_gold_cost.
    const price = GlobalUtil.ins().getPrice(`${this.isTree ? 'wishtree' : 'zixuan'}_xunbao_${word}_gold_cost`);
    if (this.isTree) return { btn, label, count, price }; // takes no vouchers, and its skin has the right pictures
    // One voucher for each draw, so ten draws ask for ten.
    return { btn, img, label, count, price, ticket: [OptionalTreasureCfg.ins().getTreasureVoucherId(), count] };
  }

  protected override initCommon(): void {
    this.bindTap(this.chooseTreaBtn, () => this.choose());
    // Functions rather than finished buttons, so each tap works with a description made at that
    // moment.
    for (const make of [(): DrawButton => this.one, (): DrawButton => this.ten]) {
      this.bindTap(make().btn, () => this.draw(make()));
      this.addDotImg(make().btn);
    }
    this.bindLink(this.showLab, () => openPanel(Panel_SysDescScrollerUI, { key: 'wish_tree_optional_desc' }));
    this.initFirstReward();
    this.initPrizes();
    this.countdown(
      this.leftTimeLab,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  private initFirstReward(): void {
    const itemId = OptionalTreasureCfg.ins().getFirstItemId(this.activityId);
    // Without a gift the cell stays unfilled and has no tap; refresh hides its group by the same
    // test.
    if (!itemId) return;
    initRewardItem1(this.firstRewardItem, itemId, 1, true);
    this.bindTap(this.firstRewardItem, () => loadCommonItemTip(itemId), false);
  }
  private initPrizes(): void {
    // The prize is looked up at the tap, so the tip follows the present choice. Places count from
    // 0 here and from 1 in the config, hence the added 1. A place without a prize would throw,
    // which is why refresh has to keep its group hidden.
    this.itemList.forEach((cell, place) =>
      this.bindTap(cell, () => loadCommonItemTip(OptionalTreasureCfg.ins().getShowRewards(this.types)[place + 1]!.id), false),
    );
    // The strip and its arrows may be missing from the skin; then only the places are in use.
    if (!this.rewardScroller || !this.preBtn || !this.nextBtn) return;
    this.showStrip(this.rewardScroller);
    bindArrows(this, this.preBtn, this.nextBtn, this.rewardScroller);
  }

  protected override refresh(): void {
    const cfg = OptionalTreasureCfg.ins();
    this.refreshCost();
    // Shown only while there is such a gift and the player has not yet had it.
    this.firstRewardGrp.visible = cfg.getFirstItemId(this.activityId) > 0 && !OptionalTreasureMgr.ins().isFirstTreasure(this.activityId);
    if (this.rewardScroller) this.showStrip(this.rewardScroller);
    const prizes = cfg.getShowRewards(this.types);
    const groups = this.rewardGrpList;
    // With 4 prizes, places 0 to 3 are filled and shown, and the groups of the rest are hidden.
    // They come back once a larger choice arrives, since every place is gone through each time.
    this.itemList.forEach((cell, place) => {
      const prize = prizes[place + 1];
      show(!!prize, groups[place]);
      showPrize(cell, prize && { ...prize, pos: place + 1 });
    });
  }
  private showStrip(scroller: Scroller): void {
    const rewards = OptionalTreasureCfg.ins().getDisplayReward(this.types);
    rewardStrip(scroller, rewards, { irsn: 'reward_auxitem03', ir: RewardAuxItem_IR, gap: CENTRE[2], centre: CENTRE });
    // Without a choice there are no rewards, and the arrow turns transparent. It must be set back
    // to 1 too, as this runs again after the player has chosen.
    if (this.nextBtn) this.nextBtn.alpha = rewards.length ? 1 : 0;
  }
  private refreshCost(): void {
    // The dot lights up only when vouchers cover the draw, not when gold would have to pay. The
    // tree's buttons have neither picture nor ticket, so the check for a picture also guards the
    // ticket's use.
    for (const button of [this.one, this.ten]) {
      const byVoucher = showDrawPrice(button);
      this.switchDotImg(button.btn as Button, byVoucher);
      if (byVoucher && button.img) button.img.source = BagCfg.ins().getMoneyIconUrl(button.ticket![0]);
    }
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_FESTIVALSCHOOLOPEN_onKaixueZixuanLottryNty, ({ actId }) => {
      // The push names its activity, and one meant for another must not redraw this panel.
      if (actId === this.activityId) this.refresh();
    });
    // A change in the bag can alter only how a draw is paid, so the prizes are left as they are.
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.refreshCost());
  }

  private choose(): void {
    openPanel(Panel_OptionalTreasureChooseUI, { activityId: this.activityId });
  }
  private draw(button: DrawButton): void {
    // Stops before any payment when nothing has been chosen, and leads to the choice instead. The
    // defaults that the choosing panel suggests do not count here until they have been sent and
    // pushed back.
    if (!this.types.length) return confirm({ msg: SN.GS('option_treasure_not_select_baowu'), confirmFunc: () => this.choose() });
    // Vouchers come before gold, and only if they cover the whole draw. Ten draws with 9 vouchers
    // go out as gold with a count of 10, not as a mix.
    const param1 = hasTickets(button) ? DrawCost_Voucher : DrawCost_Gold;
    const ask = { activityId: this.activityId, param1, param2: button.count };
    // The request is handed to payDraw instead of being sent here, so payDraw decides whether it
    // goes out.
    payDraw(button, () => this.requestOnce(NetMsg_ACTIVITY_onTreasureAward, ask, undefined, 'draw'));
  }
}
