/*
 * Shows the end of the fight: the picture, name and place of the role's camp, and one list of
 * rewards made from the personal ones and those of the camp. All of it comes from the end message
 * that the panel is opened with, so nothing is requested.
 */
import { SN } from '../../../boot/SN';
import { type EventResult, EventResultUI, toRewards } from '../../../common/event/EventResultUI';
import type { RewardList } from '../../../common/item/records';
import { ordinal } from '../../../common/rank/place';
import type { Messages } from '../../../ids/messages';
import type { Image, Label } from '../../../platform/ui/controls';
import { KuafuFightUtil } from './KuafuFightUtil';

/** How the cross-server fight ended for the role's camp, and what it brought. */
export class KuafuFightRewardUI extends EventResultUI<{ kuafufight_end_nty: Messages['KFHegemonyEndNty'] }> {
  override readonly pskinName = 'kuafuFightRewardUISkin';
  declare campImg: Image;
  declare campLabel: Label;
  declare campRankLabel: Label;

  protected override result(): EventResult {
    const { personalRewards, campRewards } = this.data.kuafufight_end_nty;
    // The personal rewards stay in front and the camp's are merged into them. With [1001, 10], [3,
    // 5] and then [3, 1], [1, 100], [1, 20], the merge starts at 2 and gives [1001, 10], [3, 6],
    // [1, 120].
    return { rewards: [merged([...toRewards(personalRewards), ...toRewards(campRewards)], personalRewards.length)] };
  }
  protected override refresh(): void {
    super.refresh();
    const { camp, rank } = this.data.kuafufight_end_nty;
    this.campImg.source = KuafuFightUtil.getBigCampImgStr(camp);
    this.campLabel.text = SN.GS(KuafuFightUtil.getCampNameStr(camp));
    this.campRankLabel.text = ordinal(rank);
  }
}

/** Merges rewards: from the place `from` on, an item that is listed already only raises the counts there. */
function merged(rewards: RewardList, from: number): RewardList {
  // Copies the pairs, because the counts are raised in place below and the given rewards must not
  // change.
  const list = rewards.slice(0, from).map(([itemId, count]) => [itemId, count] as [number, number]);
  for (const [itemId, count] of rewards.slice(from)) {
    const listed = list.filter(([id]) => id === itemId);
    for (const entry of listed) entry[1] += count;
    if (!listed.length) list.push([itemId, count]);
  }
  return list;
}
