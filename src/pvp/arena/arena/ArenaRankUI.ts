import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { paintPlace, placeText } from '../../../common/rank/place';
import * as UIUtil from '../../../common/UIUtil';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ARENA_ArenaRank, NetMsg_ARENA_ArenaRankNty } from '../../../ids/netMessages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { ArenaCfg } from './ArenaCfg';
import { ArenaMgr } from './ArenaMgr';

interface RewardLabels {
  scoreLabel: Label;
  bindLabel: Label;
}
/** Shows what a place earns each day; both labels stay empty for one that earns nothing. */
function showDailyAward({ scoreLabel, bindLabel }: RewardLabels, rank: number): void {
  const [score, bind] = ArenaCfg.ins().getDailyAwardByRank(rank) ?? [];
  scoreLabel.text = score ? String(score[1]) : '';
  bindLabel.text = bind ? String(bind[1]) : '';
}

/** Who leads the arena, and what each place earns a day. */
export class ArenaRankUI extends PanelUILayer {
  readonly pskinName = 'arenaRankUISkin';
  protected override readonly redrawsOn = [NetMsg_ARENA_ArenaRankNty];
  declare bgComp?: BgComp;
  declare rankScroller: Scroller;
  declare rankLabel: Label;
  declare scoreLabel: Label;
  declare bindLabel: Label;
  private readonly ranks = new ArrayCollection<Messages['ArenaRankInfo']>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.rankScroller, { dp: this.ranks, ir: ArenaRankItem_IR, irsn: 'arenarank_item01' });
    this.requestMsg(NetMsg_ARENA_ArenaRank, undefined);
  }
  protected override refresh(): void {
    const rank = ArenaMgr.ins().getRank();
    this.ranks.source = [...ArenaMgr.ins().getArenaRanks()];
    this.rankLabel.text = placeText(rank);
    showDailyAward(this, rank);
  }
}

/** A place with its daily reward. */
export class ArenaRankItem_IR extends ItemRenderer<Messages['ArenaRankInfo']> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare scoreLabel: Label;
  declare bindLabel: Label;

  override dataChanged(): void {
    const { rank, name, fc } = this.data;
    paintPlace(this, rank);
    this.nameLabel.text = name;
    this.fcLabel.text = UIUtil.getFcValueStr(fc);
    showDailyAward(this, rank);
  }
}
