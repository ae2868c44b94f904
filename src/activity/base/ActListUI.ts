import { ActivityListTab } from './ActivityListTab';

/** A page that is made with just the number of its activity. */
export abstract class ActListUI<Row = unknown> extends ActivityListTab<Row, number> {
  protected get activityId(): number {
    return this.data;
  }
}
