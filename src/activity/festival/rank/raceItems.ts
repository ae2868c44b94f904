/*
 * Gives the reward items of the three races their tables. Rewards and places are read the same way
 * in each, through the row id. The fireworks and wish items take their tip from the table's words,
 * while the treasure item hands a required value to its base class.
 */
import type { RewardList } from '../../../common/item/records';
import { RankType_XiyouXunbao } from '../../../ids/rankTypes';
import { RankRewardItem } from '../../base/RankRewardItem';
import type { Band } from '../../kaifu/rank/SubRankBaseUI';
import type { PlaceRow, RaceTable, ToldRaceTable } from './RaceTable';
import { CelebrateRankCfg, TreasureRankCfg, WishRankCfg } from './raceTables';

/** What some places of a festival's race win. */
abstract class RaceItem<Cfg extends RaceTable<PlaceRow>> extends RankRewardItem<Band> {
  protected abstract readonly cfg: Cfg;
  protected getReward(id: number): RewardList {
    return this.cfg.getReward(id);
  }
  protected getRanking(id: number): PlaceRow['ranking'] {
    return this.cfg.getRanking(id);
  }
}
abstract class ToldRaceItem extends RaceItem<ToldRaceTable> {
  /**
   * No rank type is needed for the tip, because getTip takes finished words from the table.
   */
  protected override readonly rankType = 0;
  protected override getTip(): string {
    // Row and activity are both passed on, as the table's description is asked for with the two
    // together.
    return this.cfg.getDesc(this.data.id, this.data.activityId);
  }
}
export class CelebrateRankItem_IR extends ToldRaceItem {
  protected readonly cfg = CelebrateRankCfg.ins();
}
export class WishRankItem_IR extends ToldRaceItem {
  protected readonly cfg = WishRankCfg.ins();
}
export class TreasureRankItem_IR extends RaceItem<TreasureRankCfg> {
  protected override readonly rankType = RankType_XiyouXunbao;
  protected readonly cfg = TreasureRankCfg.ins();
  /**
   * The rank type is ignored, since this table serves a single ranking and the place alone picks
   * the value.
   */
  protected override getRankVal(_rankType: number, place: number): number {
    return this.cfg.getRankFc(place);
  }
}
