/*
 * Draws a row for a band of places in an activity's ranking: its rewards, the present holder of
 * the second or third place, and a tip on what the band asks for. A subclass maps the row id to
 * rewards and to a range of places. On new data the base class calls getBand first, then hands
 * that band to drawPlace and getTip. Holders travel with the row's own data, while the rank type
 * selects the name, value and unit in the tip.
 */
import { SN } from '../../boot/SN';
import type { RewardList } from '../../common/item/records';
import { REWARD_COLORS } from '../../common/rank/place';
import { RankBetterCfg } from '../../common/rank/RankBetterCfg';
import { RankUtil } from '../../common/rank/RankUtil';
import { RankType_Mingge } from '../../ids/rankTypes';
import { type RankBand, RankBand_IR, toldPlace } from './RankBand_IR';

interface Holder {
  rank: number;
  name: string;
  param1?: number;
}
interface RewardBand {
  /** A row of the activity's table. */
  id: number;
  /** The players who hold places now. */
  metadatas: readonly Holder[];
}
const numbered = (place: number | string): string => SN.GS('rank_num').replace('NUM', String(place));
/** What a place needs in words: "获得第1名，且命格战力达到5000". */
export const needOfPlace = (place: number, typeName: string, need: string): string =>
  SN.GS('aux_rank') + numbered(place) + SN.GS('aux_and') + typeName + SN.GS('aux_reach') + need;

/** What some places of an activity's ranking win, who holds the second and third now, and what those ask for. */
export abstract class RankRewardItem<T extends RewardBand = RewardBand> extends RankBand_IR<T> {
  protected readonly rankType: number = RankType_Mingge;
  protected abstract getReward(id: number): RewardList;
  protected abstract getRanking(id: number): readonly [from: number, to: number];
  /** The word for the holders' values. */
  protected getFcStr(): string {
    return SN.GS('fc');
  }
  protected getTypeName(rankType: number): string {
    return RankBetterCfg.ins().getTypeName(rankType);
  }
  protected getRankVal(rankType: number, place: number): number | string | undefined {
    return RankBetterCfg.ins().getRankFc(rankType, place);
  }
  protected getRankUnit(rankType: number): string {
    return RankBetterCfg.ins().getUnit(rankType);
  }

  protected override getBand(): RankBand {
    const { id } = this.data;
    const [from, to] = this.getRanking(id);
    // A band of 2 to 2 names the single place 2, while 4 to 10 goes into the NUM pattern as
    // "4~10".
    const desc = toldPlace(from, to) ? `${SN.GS('di')} ${from} ${SN.GS('ming')}` : numbered(`${from}~${to}`);
    return { from, to, desc, rewards: this.getReward(id) };
  }
  protected override getTip({ from, to, desc }: RankBand): string {
    const place = toldPlace(from, to);
    const { rankType } = this;
    // A band of 1 to 1 has no told place and gets an empty tip; one of 4 to 10 asks for the rank
    // alone.
    if (!place) return from > 1 ? SN.GS('aux_rank') + desc : '';
    const need = `${this.getRankVal(rankType, place) ?? ''}${this.getRankUnit(rankType)}`;
    return needOfPlace(place, this.getTypeName(rankType), need);
  }
  /**
   * Stays empty because drawPlace below looks up the holder in the row's data instead.
   */
  protected override getRanks(): readonly never[] {
    return [];
  }
  /** A place that nobody holds stays empty. */
  protected override drawPlace({ from, to, desc }: RankBand): void {
    const place = toldPlace(from, to);
    const holder = place && RankUtil.getRankMeta(this.data.metadatas, place);
    this.rankNumLabel.text = place ? desc : '';
    this.fourthLabel.visible = !place && from > 1;
    this.fourthLabel.text = desc;
    this.nameLabel.text = holder ? holder.name : '';
    this.fcLabel.text = holder ? `${this.getFcStr()}：${holder.param1 ?? 0}` : '';
    // Place 2 takes the colour at index 1. Without a told place both labels are empty, so a colour
    // kept from an earlier row does not show.
    if (place) this.rankNumLabel.textColor = this.nameLabel.textColor = REWARD_COLORS[place - 1]!;
  }
}
