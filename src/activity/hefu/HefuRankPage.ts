import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { placeText } from '../../common/rank/place';
import { Panel_ActivityRankUI } from '../../ids/panels';
import type { ItemRenderer, Label } from '../../platform/ui/controls';
import { ActivityListTab } from '../base/ActivityListTab';
import type { HefuRankTable } from './HefuRankTable';
import { PLACES, type Ranking, rankings } from './rankings';

/** A row of the ranking's table. */
interface Tier {
  id: number;
  activityId: number;
}
/** A ranking after a merge of servers: the own place, and what all places win. */
export abstract class HefuRankPage extends ActivityListTab<Tier> {
  declare rankLabel: Label;
  declare scoreLabel: Label;
  declare viewRankLabel: Label;
  protected abstract readonly cfg: HefuRankTable;
  protected abstract readonly row: new () => ItemRenderer<Tier>;
  /** The last place that the page tells the player. */
  protected get lastPlace(): number {
    return PLACES;
  }
  /** The word after the player's own value. */
  protected readonly unit: string = '';

  private get ranking(): Ranking {
    return rankings[this.activityId]!;
  }
  protected get activityId(): number {
    return this.data.activityId;
  }
  protected getItemIR(): new () => ItemRenderer<Tier> {
    return this.row;
  }
  protected getItemSkinName(): string {
    return 'rankBandSkin';
  }
  protected getRows(): Tier[] {
    return this.cfg.getAllIds().map((id) => ({ id, activityId: this.activityId }));
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.viewRankLabel, () => openPanel(Panel_ActivityRankUI, { activityId: this.activityId }));
  }
  /** Places change while the player reads another page. */
  override onSubTabIn(): void {
    this.requestMsg(this.ranking.ask, { activityId: this.activityId }, () => this.refresh());
  }
  protected override refresh(): void {
    super.refresh();
    const [place, value] = this.ranking.own(this.activityId);
    this.rankLabel.text = placeText(place, { to: this.lastPlace, ordinal: true });
    this.scoreLabel.text = value + (this.unit && SN.GS(this.unit));
  }
}
