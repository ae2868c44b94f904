import { PanelRow } from '../../app/PanelRow';
import { DotMgr } from '../../app/dot/DotMgr';
import type { Image } from '../../platform/ui/controls';
import { ActivityListCfg } from './ActivityListCfg';

/** An activity in the row of icons of its hub. */
export interface TitleEntry {
  /** The number of the tab. */
  id: number;
  sel: boolean;
  activityId: number;
  dotType: number;
}
export class RankBaseTitleItem_IR extends PanelRow<TitleEntry> {
  /** The ground of the chosen icon. */
  declare bgImg: Image;
  declare iconImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { sel, activityId, dotType } = this.data;
    this.bgImg.visible = sel;
    this.iconImg.source = ActivityListCfg.ins().getIconUrl(activityId);
    this.dotImg.visible = DotMgr.ins().isDotActive(dotType);
  }
}
