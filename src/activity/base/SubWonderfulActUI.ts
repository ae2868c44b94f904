import { ActivityListTab } from './ActivityListTab';

/** A page among the wonderful activities. */
export abstract class SubWonderfulActUI<Row = unknown> extends ActivityListTab<Row> {
  protected override getSkinName(): string {
    return 'subWonderfulActUISkin';
  }
  protected getItemSkinName(): string {
    return 'wonderful_act_item';
  }
  /** Tabs that serve twins say which of them runs. */
  protected get activityId(): number {
    return this.data.activityId;
  }
}
