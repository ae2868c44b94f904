import { PbUtil } from '../../../boot/PbUtil';
import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';

type Ranking = Messages['WeekendZilRankRes'];

const makeState = () => ({
  open: false,
  endTime: 0,
  pos: 0,
  step: 0,
  loop: 0,
  freeTimes: 0,
  cfgIds: [] as readonly number[],
  specials: new Map<number, number>(),
  /** Loops whose rewards are taken. */
  loops: new TakenList(),
  buyTimes: new Map<number, number>(),
  ranking: { ranks: [], myRank: 0, myLoop: 0, first: null } as Ranking,
});

/** The monopoly game of the weekend. pending: what its tables say of steps, gifts and places */
export class WeekendMonopolyMgr {
  static ins = singleState(() => new WeekendMonopolyMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }

  isActivityOpen = (): boolean => this.state.open;
  /** Server seconds. */
  getActivityEndTime = (): number => this.state.endTime;
  setActivityStatus({ open, endTime }: Messages['WeekendZilActivityInfoNty']): void {
    withProps(this.state, { open, endTime });
  }

  /** The cell of the player's piece; 0 is the start. */
  getPos = (): number => this.state.pos;
  /** Walked in all. */
  getStep = (): number => this.state.step;
  /** Completed. */
  getLoop = (): number => this.state.loop;
  /** Throws that are left. */
  getFreeTimes = (): number => this.state.freeTimes;
  /** What lies on each cell. */
  getCfgIds = (): readonly number[] => this.state.cfgIds;
  /** By cell, what lies there besides. */
  getPos2SpecialId = (): ReadonlyMap<number, number> => this.state.specials;
  setSpecialIdDisappear(cell: number): void {
    this.state.specials.delete(cell);
  }
  initData({ site, specials, ...board }: Messages['WeekendZilNty']): void {
    withProps(this.state, { ...board, pos: site, specials: PbUtil.KvArray2Map(specials) });
  }
  afterThrow({ site }: Messages['WeekendZilThrowRes']): void {
    this.state.pos = site;
  }
  afterJump({ site }: Messages['WeekendZilJumpRes']): void {
    this.state.pos = site;
  }

  /** The reward for so many loops is taken. */
  isReceived = (loops: number): boolean => this.state.loops.has(loops);
  getBuyTimes = (giftId: number): number => this.state.buyTimes.get(giftId) ?? 0;
  initAwardData({ loops, buyTimes }: Messages['WeekendZilGiftRewardNty']): void {
    this.state.loops.init(loops);
    this.state.buyTimes = PbUtil.KvArray2Map(buyTimes);
  }

  /** Nothing while nobody holds the place. */
  getRankInfo = (place: number): Ranking['ranks'][number] | undefined => this.state.ranking.ranks.find(({ rank }) => rank === place);
  /** Place 0 for who has none. */
  getMyRankInfo = (): Pick<Ranking, 'myRank' | 'myLoop'> => this.state.ranking;
  getFirstRankInfo = (): Ranking['first'] => this.state.ranking.first;
  afterRank(ranking: Ranking): void {
    this.state.ranking = ranking;
  }
}
