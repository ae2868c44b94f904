/*
 * Lists who has hurt a world boss most. The panel takes the ranking that WorldBossMgr holds, sorts
 * and numbers it, and hands the rows to a list whose renderer paints them. It sends no request
 * itself, so the reply has to be stored before the panel opens; without ranking data the list
 * stays empty.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { paintPlace } from '../../common/rank/place';
import { getValueStr } from '../../common/uiFormat';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { WorldBossMgr } from './WorldBossMgr';

interface HurtRank {
  playerName: string;
  rank: number;
  hurt: number;
}
export class WorldbosKillItem_IR extends ItemRenderer<HurtRank> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { playerName, rank, hurt } = this.data;
    paintPlace(this, rank);
    this.nameLabel.text = playerName;
    this.scoreLabel.text = getValueStr(hurt);
  }
}

/** Who has hurt a world boss most; the ranking was asked for before. */
export class WorldBossKillRecord extends PanelUILayer {
  readonly pskinName = 'worldbossrecordUISkin';
  declare bgComp?: BgComp;
  declare rankScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const ranks = sortBy(WorldBossMgr.ins().getPlayerRank(), ({ hurt }) => -hurt);
    // The rank is the place after sorting: damages of 50, 80 and 80 become 80, 80, 50 with ranks
    // 1, 2, 3.
    const dp = new ArrayCollection(ranks.map(({ name, hurt }, i) => ({ playerName: name, rank: i + 1, hurt })));
    this.bindList(this.rankScroller, { dp, ir: WorldbosKillItem_IR, irsn: 'worldbosskill_item01' });
  }
}
