/*
 * Fills a bar over a given number of seconds and reports the end. A Start message sets the speed
 * and the time left, `update` moves the bar on with each call, and once the time is used up it
 * hides the panel and sends Complete itself. A Complete or Cancel that arrives during a run ends
 * it early, without a further message from here.
 */
import { SN } from '../boot/SN';
import * as Local from '../ids/localMessages';
import type { ProgressBar } from '../platform/ui/controls';
import type { Payload } from '../app/localPayloads';
import { PanelUILayer } from '../app/PanelUILayer';

type Start = Payload<typeof Local.LocalMsg_COLLECT_Start>;

/** Fills while the role collects something of the map; the overlay of a special map holds it. */
export class SubCollectingUI extends PanelUILayer {
  static readonly DEF_MAX_VAL = 100;
  readonly pskinName = 'subCollectingUISkin';
  declare collectingBar: ProgressBar;
  private collecting_flag = false;
  private collecting_cur_val = 0;
  /** Of the bar's value, a second. */
  private collecting_speed = SubCollectingUI.DEF_MAX_VAL;
  /** Seconds left. */
  private collecting_time = 1;
  private collecting_entity_id = -1;

  /** What starts it; the time in seconds. */
  static genData(entityId: number, collectTime: number): Start {
    return { entity_id: entityId, collect_time: collectTime };
  }

  protected override initCommon(): void {
    this.touchEnabled = this.touchChildren = this.visible = false;
    this.collectingBar.maximum = SubCollectingUI.DEF_MAX_VAL;
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_COLLECT_Start, (data) => this.start(data));
    this.addLocalMsgListener(Local.LocalMsg_COLLECT_Complete, () => this.stop());
    this.addLocalMsgListener(Local.LocalMsg_COLLECT_Cancel, () => this.stop());
  }

  /** The first one wins. */
  private start({ entity_id, collect_time }: Start): void {
    if (this.collecting_flag) return;
    this.collecting_flag = this.visible = true;
    this.collecting_cur_val = this.collectingBar.value = 0;
    this.collecting_time = collect_time;
    // Two seconds give 100 / 2 = 50 a second. Zero or less gives a speed of 0, with which the next
    // `update` completes at once.
    this.collecting_speed = collect_time > 0 ? SubCollectingUI.DEF_MAX_VAL / collect_time : 0;
    // An id of 0 is reported as -1.
    this.collecting_entity_id = entity_id || -1;
  }
  private stop(): void {
    this.collecting_flag = this.visible = false;
  }
  override update(dt: number): void {
    super.update(dt);
    if (!this.collecting_flag) return;
    this.collecting_cur_val += this.collecting_speed * dt;
    this.collectingBar.value = this.collecting_cur_val;
    this.collecting_time -= dt;
    const takesTime = this.collecting_speed > 0;
    if (takesTime && this.collecting_time >= 0) return;
    // Stopping comes first, so that a Start sent in answer to Complete is not turned away by the
    // flag.
    this.stop();
    SN.DLM(Local.LocalMsg_COLLECT_Complete, { entity_id: this.collecting_entity_id });
  }
}
