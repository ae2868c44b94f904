/** One record for each activity, made when it is first asked for. */
export class PerActivity<T extends object> {
  private readonly records = new Map<number, T>();

  constructor(private readonly empty: () => T) {}

  get(activityId: number): T {
    const record = this.records.get(activityId) ?? this.empty();
    this.records.set(activityId, record);
    return record;
  }
  set(activityId: number, record: T): void {
    this.records.set(activityId, record);
  }
  clear(): void {
    this.records.clear();
  }
}
