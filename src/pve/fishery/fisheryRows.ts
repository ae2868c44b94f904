/*
 * Draws the rows of the fishery's lists: rooms, fish, robberies, places and rewards. A panel hands
 * a row its data, `dataChanged` paints it, and taps are bound once in `onUIComplete`. The tap
 * handlers therefore read `this.data` when the tap comes, not when they are bound. Rows act
 * through requests, the fight helper or a callback in their data, and change nothing in
 * `KuafuFisheryMgr` themselves.
 */
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { PanelRow } from '../../app/PanelRow';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import { timestampStr } from '../../common/dateTexts';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { rewardStrip } from '../../common/item/rewardStrip';
import { initBagItem2 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { initColourItemName } from '../../common/item/uiNameColor';
import { serverOf } from '../../common/rank/person';
import { ordinal, paintPlace, REWARD_COLORS } from '../../common/rank/place';
import { FightType_KuafuFishery35 } from '../../ids/fightTypes';
import { Map_KuafuFishery } from '../../ids/maps';
import type { Messages } from '../../ids/messages';
import { NetMsg_BAG_UseItem, NetMsg_MAP_EnterScene } from '../../ids/netMessages';
import { Panel_KuafuFisheryRecordUI } from '../../ids/panels';
import { type Button, type Image, ItemRenderer, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { RewardCellsRow } from '../RewardCellsRow';
import { KuafuFisheryCfg } from './KuafuFisheryCfg';
import { KuafuFisheryUtil } from './KuafuFisheryUtil';

/** A room of the fishery; a tap leads there. */
export class KuafuFisheryRoomItem_IR extends PanelRow<{ id: number; roleNum: number }> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;

  protected override onUIComplete(): void {
    this.iconImg.source = '160diaoyufangtu';
    this.bindTap(this.iconImg, () => this.enter());
  }
  override dataChanged(): void {
    const { id, roleNum } = this.data;
    this.nameLabel.text = `${SN.GS('kuafu_fishery_room')} ${id}`;
    this.cntLabel.text = `${roleNum}/${GlobalUtil.ins().getValue('kuafu_fishery_room_max_cnt')}`;
  }
  private enter(): void {
    // The room where the role already is gets a tip in place of a request. `id` is the layer
    // number, which is what the server is sent.
    if (this.data.id === RoleMgr.ins().getAoiLayer()) SN.AMTK('kuafu_fishery_same_room_tip');
    else requestOnce(NetMsg_MAP_EnterScene, { sceneId: Map_KuafuFishery, layer: this.data.id });
  }
}

/** A fish, by its item, with a button. */
abstract class FishRow<T> extends PanelRow<T> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  /**
   * The two kinds of row carry different data, a bare id or an object, so each says where its item
   * id is. The shared code here asks for it anew on each use.
   */
  protected abstract get itemId(): number;

  protected override onUIComplete(): void {
    // Asks for the id at the tap, so the tip fits the fish that the row shows then.
    this.iconImg.aett(() => loadCommonItemTip(this.itemId));
  }
  override dataChanged(): void {
    const cfg = BagCfg.ins();
    const itemId = this.itemId;
    tapMeans(this, itemId);
    initBagItem2(this, itemId, cfg.getItemQuality(itemId));
    this.nameLabel.text = cfg.getItemName(itemId);
    initColourItemName(this.nameLabel, cfg.getItemQuality(itemId));
  }
}
/** One of the role's own. */
export class KuafuFisheryBagItem_IR extends FishRow<number> {
  declare useBtn: Button;

  protected get itemId(): number {
    return this.data;
  }
  protected override onUIComplete(): void {
    // Binds the tip on the icon; without this call the row would have just its button.
    super.onUIComplete();
    // Uses one piece per tap, since a row stands for one fish even when the bag holds a stack.
    this.bindTap(this.useBtn, () => this.requestOnce(NetMsg_BAG_UseItem, { itemId: this.data, itemCount: 1 }));
  }
}
/** In somebody else's creel. */
export class KuafuFisheryLookItem_IR extends FishRow<{ itemId: number; take: () => void }> {
  declare takeBtn: Button;

  protected get itemId(): number {
    return this.data.itemId;
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    // Must go through `this.data` at the tap: a redraw brings a new `take` with a new place, and
    // one kept from the binding would ask for an old place.
    this.bindTap(this.takeBtn, () => this.data.take());
  }
}

/** How a robbery ended. */
const Log_CanRevenge = 0;
/**
 * Between this and 0 lies type 1, which has no name here and falls to the status label.
 */
const Log_Lost = 2;

/** Who has robbed the role; `index` is the place in the server's list. */
export class KuafuFisheryRecord_IR extends PanelRow<{ info: Messages['FishingLogNty']['logs'][number]; index: number }> {
  declare timeLabel: Label;
  declare logLabel: Label;
  declare revengeBtn: Button;
  declare statusLabel: Label;
  declare statusImg: Image;

  protected override onUIComplete(): void {
    this.statusImg.source = '160shibai';
    this.bindTap(this.revengeBtn, () => this.revenge());
  }
  override dataChanged(): void {
    const { type, name, itemId, tick } = this.data.info;
    this.timeLabel.text = timestampStr(tick);
    // Set as markup, because `logFormat` returns colour tags and has already escaped the name.
    this.logLabel.htmlText = KuafuFisheryUtil.logFormat(name, itemId);
    // One of the three parts is shown for any type: the button for 0, the picture for 2, the label
    // for the rest. All three are set each time, so nothing stays from the row's former data.
    this.revengeBtn.visible = type === Log_CanRevenge;
    this.statusImg.visible = type === Log_Lost;
    this.statusLabel.visible = type !== Log_CanRevenge && type !== Log_Lost;
  }
  private revenge(): void {
    // Both values are taken out before the panel, and this row with it, is released.
    const { info, index } = this.data;
    if (info.type !== Log_CanRevenge) return;
    UILayerMgr.ins().releaseUILayerById(Panel_KuafuFisheryRecordUI);
    // `index` is the place in the server's list, not that of the sorted row: the newest robbery
    // may well have index 1.
    BattleUtil.challengeByHand(FightType_KuafuFishery35, index);
  }
}

/** A place in the fight for the fish king. */
export class KuafuFisheryFishRankItem_IR extends ItemRenderer<{ rank: number; name: string; score: number }> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { rank, name, score } = this.data;
    paintPlace(this, rank);
    this.nameLabel.text = name;
    this.scoreLabel.text = String(score);
  }
}
/** What its places win. `rank` is the row's position. */
export class KuafuFisheryRankRewardItem_IR extends ItemRenderer<{ id: number; rank: number }> {
  declare bgImg: Image;
  declare descLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { id, rank } = this.data;
    // Odd rows get one background and even rows the other, beginning with '86baidi' for row 1.
    this.bgImg.source = rank % 2 ? '86baidi' : '86huangdi';
    // An id without a text or rewards in the config clears the row, so that nothing remains of
    // what it showed before.
    this.descLabel.text = KuafuFisheryCfg.ins().getFishKingRewardDescByRank(id) ?? '';
    rewardStrip(this.rewardScroller, KuafuFisheryCfg.ins().getFishKingRankRewardByRank(id) ?? [], { irsn: 'reward_item15', gap: 4 });
  }
}

/** From here on one row stands for all places. */
export const LAST_SINGLE_PLACE = 50;
/**
 * `rankdata` is missing while the ranking hasn't come, where nobody holds the place, and in the
 * shared last row.
 */
export interface ScoreRank {
  rank: number;
  /** The role that holds the place. */
  rankdata?: { name: string; roleId: number; score: number };
}
/** A place among the fishers of an event, and what it wins. */
export class KuafuFisheryRankItem_IR extends RewardCellsRow<ScoreRank> {
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;
  declare rewardItemList: Parts<ItemCell, 4>;

  protected get cells(): readonly ItemCell[] {
    return this.rewardItemList;
  }
  override dataChanged(): void {
    const { rank, rankdata } = this.data;
    // Places up to 50 get their ordinal. Row 51 stands for all the rest: with a last rank of 100
    // it reads 51-100 between the two texts.
    const text = (place: number): string =>
      place <= LAST_SINGLE_PLACE ? ordinal(place) : `${SN.GS('di')}${place}-${KuafuFisheryCfg.ins().getLastRank()}${SN.GS('ming')}`;
    paintPlace({ rankLabel: this.rankLabel, nameLabel: this.nameLabel }, rank, { colors: REWARD_COLORS, text });
    // Hides name and score together when nobody holds the place. The old texts stay in the labels,
    // unseen, until there is a holder again.
    this.nameLabel.visible = this.scoreLabel.visible = !!rankdata;
    if (rankdata) {
      this.nameLabel.text = rankdata.name + serverOf(rankdata.roleId);
      this.scoreLabel.text = `${SN.GS('jifen')} :${rankdata.score}`;
    }
    // The rewards are shown with or without a holder. For the shared row they are those of place
    // 51.
    this.showRewards(KuafuFisheryCfg.ins().getRankRewardByRank(rank) ?? []);
  }
}
