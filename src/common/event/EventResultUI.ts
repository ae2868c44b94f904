import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import type { Messages } from '../../ids/messages';
import type { Button, Image, Label, Scroller } from '../../platform/ui/controls';
import type { RewardList } from '../item/records';
import { fillRole, serverName } from '../rank/person';
import { placeText } from '../rank/place';
import { rewardStrip, type StripLook } from '../item/rewardStrip';

export interface EventResult {
  /** Who did most for it, and the best guild. */
  best?: { top1Info: { name: string; id: number; career: number } | null; top1GuildName: string };
  /** A place beyond `lastRank` is not listed. */
  own?: { rank: number; lastRank: number; score: number };
  /** What each of the strips shows. */
  rewards: readonly RewardList[];
}
/** A push tells rewards as pairs of item and count. */
export const toRewards = (pairs: readonly Messages['CommonKV1'][]): RewardList => pairs.map(({ ck, cv }) => [ck, cv]);

/** How an event ended that the player took part in: what the role won, and perhaps its place and score. */
export abstract class EventResultUI<Data> extends PanelUILayer<Data> {
  readonly pskinName: string = 'eventResultUISkin';
  declare bgComp?: BgComp;
  declare exitBtn: Button;
  declare headImg?: Image;
  declare nameLabel?: Label;
  declare guildLabel?: Label;
  declare selfRankLabel?: Label;
  declare selfScoreLabel?: Label;
  declare rewardScroller: Scroller;
  declare rewardScroller2?: Scroller;
  /** The cells of the strips. */
  protected readonly strip: StripLook = { irsn: 'reward_item19', gap: 16, centre: [5, 84, 16] };

  protected abstract result(): EventResult;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.exitBtn, true);
  }
  protected override refresh(): void {
    const { best, own, rewards } = this.result();
    if (best) this.showBest(best);
    if (own) this.showOwn(own);
    [this.rewardScroller, this.rewardScroller2].forEach((scroller, i) => {
      if (scroller) rewardStrip(scroller, rewards[i] ?? [], this.strip);
    });
  }
  private showBest({ top1Info, top1GuildName }: NonNullable<EventResult['best']>): void {
    if (this.headImg) this.headImg.source = '';
    fillRole(this, top1Info ? { name: serverName(top1Info.name, top1Info.id), career: top1Info.career } : { name: '' });
    if (this.guildLabel) this.guildLabel.text = top1GuildName;
  }
  private showOwn({ rank, lastRank, score }: NonNullable<EventResult['own']>): void {
    if (this.selfRankLabel) this.selfRankLabel.text = placeText(rank, { to: lastRank });
    if (this.selfScoreLabel) this.selfScoreLabel.text = score + SN.GS('fen');
  }
}
