/** A time-out in seconds that is counted by frames. */
export class LoadTimeout {
  private _load_timeout_flag = false;
  private _load_timeout_tick = 0;

  constructor(private _load_timeout_time: number) {}

  get passed(): boolean {
    return this._load_timeout_flag;
  }
  /** What has been counted so far counts on. */
  shortenTo(seconds: number): void {
    this._load_timeout_time = seconds;
  }
  /** True once: when the time is over. */
  update(dt: number): boolean {
    if (this._load_timeout_flag) return false;
    this._load_timeout_tick += dt;
    this._load_timeout_flag = this._load_timeout_tick > this._load_timeout_time;
    return this._load_timeout_flag;
  }
}
