/*
 * Holds what the server has told about the weekend monopoly and answers the questions of the
 * panels. Messages come in through the init, after and set methods, which replace parts of one
 * state object; the getters join that state with the rows of WeekendMonopolyCfg. Nothing is
 * counted on locally: position, steps, rounds and free throws are taken as the server sends them.
 * The ranking stays empty until afterRank has run.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PbUtil } from '../../../boot/PbUtil';
import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';
import type { UserInfo } from '../../../role/UserInfo';
import { doubleStepsLeft, nextTarget } from './doubleSteps';
import { type BoardItem, type MonopolyRank, WeekendMonopolyCfg } from './WeekendMonopolyCfg';

type Place = Messages['WeekendZilRankRes']['ranks'][number];
/** What a throw and a jump change. */
type Walked = Pick<Messages['WeekendZilNty'], 'site' | 'step' | 'loop' | 'freeCount'>;

/**
 * Builds new maps and a new TakenList on each call, so clear leaves nothing of the old state
 * behind.
 */
const makeState = () => ({
  walked: { site: 0, step: 0, loop: 0, freeCount: 0 } as Walked,
  cfgIds: [] as readonly number[],
  specials: new Map<number, number>(),
  /** Server seconds. */
  time: { startTime: 0, endTime: 0 },
  taken: new TakenList(),
  giftsLeft: new Map<number, number>(),
  ranks: [] as readonly Place[],
  myRank: 0,
  first: undefined as UserInfo | undefined,
});
const doubleTargets = (): number[] =>
  WeekendMonopolyCfg.ins()
    .getDoubleAwardCnfs()
    .map(({ id }) => id);

/** The monopoly game of the weekend: the player's board, rounds and packs, and who has made the most rounds. */
export class WeekendMonopolyMgr {
  static ins = singleState(() => new WeekendMonopolyMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initData(info: Messages['WeekendZilNty']): void {
    this.state.cfgIds = info.cfgIds;
    this.state.specials = PbUtil.KvArray2Map(info.specials);
    this.setWalked(info);
  }
  afterThrow(reply: Walked): void {
    this.setWalked(reply);
  }
  afterJump(reply: Walked): void {
    this.setWalked(reply);
  }
  private setWalked({ site, step, loop, freeCount }: Walked): void {
    // Copies just the four fields, since initData passes a whole message that also carries the
    // cells and specials.
    this.state.walked = { site, step, loop, freeCount };
  }
  setActivityStatus({ startTime, endTime }: Messages['WeekendZilActivityInfoNty']): void {
    this.state.time = { startTime, endTime };
  }
  initAwardData({ rewardIds, gifts }: Messages['WeekendZilGiftRewardNty']): void {
    this.state.taken.init(rewardIds);
    this.state.giftsLeft = PbUtil.KvArray2Map(gifts);
  }
  afterRank({ ranks, myRank, first }: Messages['WeekendZilRankRes']): void {
    // A leader without an id counts as no leader, so getFirstRankInfo gives undefined and callers
    // need a single test.
    withProps(this.state, { ranks, myRank, first: first?.id ? first : undefined });
  }

  isActivityOpen(): boolean {
    const now = NetTimer.ins().getServerTime();
    // The start belongs to the span and the end does not: with 100 to 200, second 100 is open and
    // 200 is closed. Before any times arrive both are 0, which reads as closed.
    return this.state.time.startTime <= now && now < this.state.time.endTime;
  }
  getActivityEndTime = (): number => this.state.time.endTime;

  getPos = (): number => this.state.walked.site;
  /** All steps since the activity began. */
  getStep = (): number => this.state.walked.step;
  getNextStepNum = (step: number): number => nextTarget(doubleTargets(), step);
  isInDoubleAward = (step: number): boolean => this.getLeftDoubleStep(step) > 0;
  getLeftDoubleStep = (step: number): number => doubleStepsLeft(doubleTargets(), WeekendMonopolyCfg.ins().getDoubleAwardSteps(), step);
  getFreeTimes = (): number => this.state.walked.freeCount;
  /** What lies on each cell; on some there is nothing. */
  getItems = (): (BoardItem | undefined)[] => this.state.cfgIds.map((id) => WeekendMonopolyCfg.ins().getItem(id));
  getCfgIds = (): readonly number[] => this.state.cfgIds;
  /** The special finds that lie on some cells besides, by cell. */
  getPos2SpecialId = (): ReadonlyMap<number, number> => this.state.specials;
  setSpecialIdDisappear(cell: number): void {
    // Changes the very map that getPos2SpecialId hands out, so holders of it see the find vanish
    // at once. The next initData puts a new map in its place.
    this.state.specials.delete(cell);
  }

  /** Rounds that the piece has made. */
  getLoop = (): number => this.state.walked.loop;
  isReceived = (loops: number): boolean => this.state.taken.has(loops);
  /**
   * A pack that the server did not list has 0 purchases left.
   */
  getLeftBuyTimes = (giftId: number): number => this.state.giftsLeft.get(giftId) ?? 0;

  getRankInfo(rank: number): { name: string; loop: number } | undefined {
    return this.state.ranks.find((place) => place.rank === rank);
  }
  /** The ranking, in the form that other activities' rankings have. */
  getRankRows(): Messages['ActivityRankRow'][] {
    // Rounds serve as the score. The fields that this ranking has no values for are filled with 0.
    return this.state.ranks.map(({ rank, name, loop, roleId }) => ({ rank, name, roleId, score: loop, serverId: 0, fc: 0, param1: 0 }));
  }
  /** The first place of a band of several, else who holds the place. */
  getRankInfoForList(rowId: number): { preRank?: number; name?: string; loop?: number } {
    // Finds the nearest lower row, which relies on getRankCnfs being sorted by ascending id.
    const before = WeekendMonopolyCfg.ins()
      .getRankCnfs()
      .findLast(({ id }) => id < rowId);
    // A band starts right after the row before it. With ids 1, 2, 3 and 10, row 10 gives 4, which
    // is below 10 and so a band; row 3 gives 3 and is a single place. Row 1 has none before it and
    // gives 1.
    const preRank = (before?.id ?? 0) + 1;
    // Spreading an undefined holder yields an empty object, so a vacant place has neither preRank
    // nor name.
    return preRank < rowId ? { preRank } : { ...this.getRankInfo(rowId) };
  }
  get2stLaterCnfs(): MonopolyRank[] {
    // Drops the first row by position, not by id, so the lowest row must be the first place.
    return WeekendMonopolyCfg.ins().getRankCnfs().slice(1);
  }
  getMyRankInfo(): { myRank: number | ''; myLoop: number } {
    // Rank 0 means unranked and is turned into an empty string. The rounds come from the walk, not
    // from the ranking, so they are current even before a rank reply.
    return { myRank: this.state.myRank || '', myLoop: this.getLoop() };
  }
  getFirstRankInfo = (): UserInfo | undefined => this.state.first;
}
