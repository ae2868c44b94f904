/*
 * Keeps in one state object what the server has told about achievements and the two small gifts.
 * Whole messages come in through init and initSmallGifts and replace the lists, while change
 * merges a single difference into them. The getters only read that state, and the lists are
 * replaced by new arrays instead of being altered in place.
 */
import { isInGifts } from '../../common/idSets';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

type Pair = Messages['CommonKV1'];
/**
 * A function, so that each clear starts from a fresh object and not from one that has been written
 * to.
 */
const empty = () => ({
  _achievementInfos: [] as readonly Pair[],
  _achievementGifts: [] as readonly number[],
  _achievementShareIds: [] as readonly number[],
  _isCollect: false,
  _collectionGifts: [] as readonly number[],
  _isQuick: false,
  _quickGifts: [] as readonly number[],
});

/** How far the role is with its achievements, what it has drawn and shared, and two small gifts for keeping the game at hand. */
export class AchievementMgr {
  static ins = singleState(() => new AchievementMgr());
  private state = empty();

  clear(): void {
    this.state = empty();
  }
  init({ infos, gifts, shareIds }: Messages['AchievementNty']): void {
    this.initAchievementInfos(infos);
    this.initAchievementGifts(gifts);
    this.initAchievementShareIds(shareIds);
  }
  change({ infos, giftId, shareId }: Messages['SingleAchievementNty']): void {
    this.setAchievementInfos(infos);
    // An absent or zero id means that nothing was drawn, and the same holds for the share below.
    // The progress is merged in either case.
    if (giftId) this.setAchievementGifts(giftId);
    if (shareId) this.setAchievementShareIds(shareId);
  }
  initSmallGifts({ isCollect, collectionGifts, isQuick, quickGifts }: Messages['ColProgramInfoNty']): void {
    this.setIsCollect(isCollect);
    this.setCollectionGifts(collectionGifts);
    this.setIsQuick(isQuick);
    this.setQuickGifts(quickGifts);
  }

  /**
   * The array is copied, here and in the list setters below, so later changes to the message's own
   * array do not reach the state.
   */
  initAchievementInfos = (infos: readonly Pair[]): void => void (this.state._achievementInfos = [...infos]);
  initAchievementGifts = (ids: readonly number[]): void => void (this.state._achievementGifts = [...ids]);
  initAchievementShareIds = (ids: readonly number[]): void => void (this.state._achievementShareIds = [...ids]);
  setCollectionGifts = (ids: readonly number[]): void => void (this.state._collectionGifts = [...ids]);
  setQuickGifts = (ids: readonly number[]): void => void (this.state._quickGifts = [...ids]);
  setIsCollect = (flag: boolean): void => void (this.state._isCollect = flag);
  setIsQuick = (flag: boolean): void => void (this.state._isQuick = flag);

  setAchievementInfos(changed: readonly Pair[]): void {
    // Later pairs win under the same key, so the changes must stand after the old ones. Counts
    // 102: 7 and 103: 12 with a change of 103 to 40 give 102: 7 and 103: 40; an unknown key is
    // added at the end.
    const values = new Map([...this.state._achievementInfos, ...changed].map(({ ck, cv }) => [ck, cv]));
    this.state._achievementInfos = Array.from(values, ([ck, cv]) => ({ ck, cv }));
  }
  setAchievementGifts(id: number): void {
    this.initAchievementGifts([...this.state._achievementGifts, id]);
  }
  setAchievementShareIds(id: number): void {
    this.initAchievementShareIds([...this.state._achievementShareIds, id]);
  }

  /**
   * An achievement the server has not mentioned counts as 0.
   */
  getAchievementCount = (id: number): number => this.state._achievementInfos.find(({ ck }) => ck === id)?.cv ?? 0;
  hasDrawAchievementReward = (id: number): boolean => isInGifts(id, this.state._achievementGifts);
  hasAchievementShare = (id: number): boolean => isInGifts(id, this.state._achievementShareIds);
  isCollect = (): boolean => this.state._isCollect;
  hasDrawCollectionReward = (id: number): boolean => isInGifts(id, this.state._collectionGifts);
  isQuick = (): boolean => this.state._isQuick;
  hasDrawQuickReward = (id: number): boolean => isInGifts(id, this.state._quickGifts);
}
