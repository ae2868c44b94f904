/*
 * Lists the whole ranking of the fireworks, wish and treasure races, including places that nobody
 * holds yet. The panels read places and own rank from the managers, draw what is there at once,
 * and draw again after the reply. Each place is joined with its rank type and activity id, from
 * which the row items work out the names and the conditions of vacant places.
 */
import { SN } from '../../../boot/SN';
import { type DetailedPlace, type DetailedRow, MinggeDetailedItem_IR } from '../../../common/rank/MinggeDetailedItem_IR';
import { MinggeRankDetailedUI } from '../../../common/rank/MinggeRankDetailedUI';
import { ordinal } from '../../../common/rank/place';
import { RankBetterCfg } from '../../../common/rank/RankBetterCfg';
import { withVacant } from '../../../common/rank/RankListUI';
import { RankUtil } from '../../../common/rank/RankUtil';
import { Activity_FestivalCelebrationRank, Activity_FestivalWishRank } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { RankType_XiyouXunbao } from '../../../ids/rankTypes';
import type { NationalRankMgr } from '../../base/NationalRankMgr';
import { CelebrateRankMgr } from './CelebrateRankMgr';
import type { ToldRaceTable } from './RaceTable';
import { CelebrateRankCfg, TreasureRankCfg, WishRankCfg } from './raceTables';
import { TreasureRankMgr } from './TreasureRankMgr';
import { WishRankMgr } from './WishRankMgr';

/**
 * Server and score are optional because a vacant place has neither.
 */
interface Place extends DetailedPlace {
  serverId?: number;
  score?: number;
}
interface Row extends DetailedRow {
  metadata: Place;
  activityId: number;
}
/**
 * The empty param1 marks a place as vacant. The row items test for exactly this value, so it must
 * not change here alone.
 */
const vacant = (rank: number): Place => ({ rank, name: '', param1: '' });
/** Places that are listed in any case. */
const OFFERED = 3;
/**
 * The treasure race passes this to withVacant in place of the usual 3.
 */
const TREASURE_OFFERED = 20;

/** A place, with the server of who holds it. */
abstract class RaceDetailedItem_IR extends MinggeDetailedItem_IR<Row> {
  protected abstract readonly cfg: ToldRaceTable;

  protected override refresh(): void {
    // The base class fills the labels first, and the lines below then overwrite some of them.
    super.refresh();
    const { rank, name, param1, serverId, score } = this.data.metadata;
    // Both are needed: a row with a value but no name counts as vacant.
    const isHeld = param1 !== '' && !!name;
    if (isHeld) this.nameLabel.text = `${name}.S${serverId}`;
    // A held place shows its score, a vacant one what it takes to win it.
    this.cntLabel.text = isHeld ? String(score) : this.cfg.getNeedStr(rank, this.data.activityId);
  }
}
export class CelebrateRankDetailedItem_IR extends RaceDetailedItem_IR {
  protected readonly cfg = CelebrateRankCfg.ins();
}
export class WishRankDetailedItem_IR extends RaceDetailedItem_IR {
  protected readonly cfg = WishRankCfg.ins();
}
export class TreasureRankDetailedItem_IR extends MinggeDetailedItem_IR<Row> {
  protected override refresh(): void {
    super.refresh();
    const { rank, name, param1, serverId } = this.data.metadata;
    // Only a truly empty param1 means vacant. A value of 0 or a missing name fits neither branch,
    // and the text from the base class stays.
    if (param1 === '') this.nameLabel.text = RankBetterCfg.ins().getName();
    else if (param1 && name) this.nameLabel.text = `${name}.S${serverId}`;
    // Looked up by place and not taken from the holder, so held and vacant places alike show the
    // table's value.
    this.cntLabel.text = TreasureRankCfg.ins().getFc(this.data.rankType, rank);
  }
}

/** The whole ranking of a festival's race. */
abstract class RaceDetailUI extends MinggeRankDetailedUI {
  protected abstract readonly activityId: number;
  protected abstract readonly row: new () => MinggeDetailedItem_IR<Row>;
  /** The key of the word for the values. */
  protected readonly valueKey: string = 'cishu';
  protected readonly offered: number = OFFERED;
  protected abstract places(): readonly Place[];
  protected abstract ownPlace(): number;

  protected override initSelfGrp(): void {
    this.paramLabel.text = SN.GS(this.valueKey);
    // The label is optional, so it is tested before it is hidden.
    if (this.changeProLabel) this.changeProLabel.visible = false;
  }
  protected override initRankScroller(): void {
    // The cast is needed because these items expect an activity id in their rows, which the base
    // row type lacks.
    this.bindList(this.rankScroller, { dp: this.rows, ir: this.row as new () => MinggeDetailedItem_IR, irsn: 'uprankrank_item02' });
    // Shows what the manager already holds, so the list need not stay blank until the reply.
    this.showPlaces();
  }
  protected showPlaces(): void {
    const { rankType, activityId } = this;
    // A new source on each call, so places that are gone from the ranking leave the list too.
    // Items see only their own row, hence the copies of rankType and activityId.
    this.rows.source = withVacant(this.places(), this.offered, vacant).map((metadata) => ({ rankType, metadata, activityId }));
    // The own rank changes with the same reply and has no request of its own, so it is redrawn
    // here.
    this.refreshSelfGrp();
  }
  /** The places come with the own one. */
  protected override reqSelfRankInfo(): void {}
  protected override refreshSelfGrp(): void {
    const place = this.ownPlace();
    this.selfRankLabel.text = RankUtil.isOutOfRank(place) ? SN.GS('rank_out_of_rank') : ordinal(place);
  }
}
abstract class NationalDetailUI extends RaceDetailUI {
  protected abstract readonly mgr: NationalRankMgr;
  protected places(): readonly Place[] {
    return this.mgr.getRankMetadata();
  }
  protected ownPlace(): number {
    return this.mgr.getSelfRank();
  }
}
export class CelebrateRankDetailUI extends NationalDetailUI {
  /**
   * A missing or 0 id falls back to the festival's activity. The initializer reads this.data, so
   * the base constructor must have set it.
   */
  protected readonly activityId = this.data.activityId || Activity_FestivalCelebrationRank;
  protected readonly row = CelebrateRankDetailedItem_IR;
  protected readonly mgr = CelebrateRankMgr.ins();
  protected override readonly valueKey = 'celebraterank_gold_cost';
  protected override reqRankInfo(): void {
    // The callback takes no reply, since showPlaces reads the manager, which has to hold the new
    // ranking by then.
    this.requestMsg(Net.NetMsg_FESTIVALRANK_ViewCelebrationRank, undefined, () => this.showPlaces());
  }
}
export class WishRankDetailUI extends NationalDetailUI {
  protected readonly activityId = this.data.activityId || Activity_FestivalWishRank;
  protected readonly row = WishRankDetailedItem_IR;
  protected readonly mgr = WishRankMgr.ins();
  protected override reqRankInfo(): void {
    this.requestMsg(Net.NetMsg_FESTIVALRANK_ViewWishRank, undefined, () => this.showPlaces());
  }
}
export class TreasureRankDetailUI extends RaceDetailUI {
  /**
   * Taken from the manager and not from the panel's data, as the race can run at the festival or
   * among the wonderful activities.
   */
  protected readonly activityId = TreasureRankMgr.ins().getActivityId();
  protected readonly row = TreasureRankDetailedItem_IR;
  protected override readonly offered = TREASURE_OFFERED;
  protected override readonly rankType = this.data.rankType || RankType_XiyouXunbao;
  protected places(): readonly Place[] {
    return TreasureRankMgr.ins().getRankMetadata();
  }
  protected ownPlace(): number {
    return TreasureRankMgr.ins().getSelfRank();
  }
  protected override reqRankInfo(): void {
    this.requestMsg(Net.NetMsg_WONDERFULACTIVITY_WonderfulViewTreasureRank, undefined, () => this.showPlaces());
  }
}
