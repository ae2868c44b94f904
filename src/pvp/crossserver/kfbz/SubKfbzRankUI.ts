/*
 * Lists the ranking of the sea battle, a row per entry, in the order in which KfbzMgr holds the
 * entries.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { paintPlace } from '../../../common/rank/place';
import * as UIUtil from '../../../common/UIUtil';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { KfbzMgr, type KfbzRank } from './KfbzMgr';

/** Who has fought best at sea. */
export class SubKfbzRankUI extends PanelUILayer {
  readonly pskinName = 'subKfbzRankUISkin';
  declare rankScroller: Scroller;

  protected override initCommon(): void {
    // The rows are a copy taken when the panel is set up, so a later change to the manager's list
    // doesn't show in it.
    this.bindList(this.rankScroller, { dp: new ArrayCollection([...KfbzMgr.ins().getRankInfo()]), ir: SubKfbzRank_IR, irsn: 'kfbzRank_item' });
  }
}

export class SubKfbzRank_IR extends ItemRenderer<KfbzRank> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { rank, fc, score, name, serverId } = this.data;
    const { rankImg, rankLabel, nameLabel } = this;
    paintPlace({ rankImg, rankLabel, nameLabel }, rank);
    // The stripe goes by the rank and not by the row's position: 2, 4 and 6 have the background,
    // 1, 3 and 5 don't.
    this.bgImg.visible = rank % 2 === 0;
    this.nameLabel.text = `${name}.S${serverId}`;
    this.fcLabel.text = UIUtil.getValueStr(fc);
    this.scoreLabel.text = String(score);
  }
}
