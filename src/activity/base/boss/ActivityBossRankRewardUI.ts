import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { RewardList } from '../../../common/item/records';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { RankUtil } from '../../../common/rank/RankUtil';
import { getValueStr } from '../../../common/uiFormat';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import type { BossEvent } from './BossEvent';

interface Place {
  reward: RewardList;
  desc: string;
  /** The place, from 1. */
  rank: number;
}
export class ActivityBossRankRewardItem_IR extends ItemRenderer<Place> {
  declare bgImg: Image;
  declare rewardDesLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { reward, desc, rank } = this.data;
    this.rewardDesLabel.text = desc;
    this.bgImg.source = rank % 2 ? '86baidi' : '86huangdi';
    rewardStrip(this.rewardScroller, reward, { irsn: 'reward_item21', gap: 8 });
  }
}

/** What the places in the ranking by damage to a boss win, and the own one. */
export abstract class ActivityBossRankRewardUI extends PanelUILayer<{ bossId: number } | void> {
  readonly pskinName = 'festivalBossRankRewardUISkin';
  declare bgComp: BgComp;
  declare rankRewardScroller: Scroller;
  declare selfRankLabel: Label;
  declare selfHurtLabel: Label;
  protected abstract readonly event: BossEvent;
  protected abstract readonly rowIR: new () => ActivityBossRankRewardItem_IR;

  /** Asks for the player's own place, which `showSelf` then shows. */
  protected abstract reqSelfRankInfo(bossId: number): void;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const dp = new ArrayCollection(this.event.prizes().map((prize, i) => ({ ...prize, rank: i + 1 })));
    this.bindList(this.rankRewardScroller, { dp, ir: this.rowIR, irsn: 'festivalboss_rankreward_item01' });
    this.selfRankLabel.text = this.selfHurtLabel.text = '';
    this.reqSelfRankInfo(this.data?.bossId ?? 1);
  }
  protected showSelf(place: number, hurt: number): void {
    this.selfRankLabel.text = RankUtil.isOutOfRank(place) ? SN.GS('rank_out_of_rank') : String(place);
    this.selfHurtLabel.text = getValueStr(hurt);
  }
}
