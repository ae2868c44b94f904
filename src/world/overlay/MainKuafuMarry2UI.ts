/*
 * Runs the overlay inside the wedding hall: a candy bar, a countdown to the next moment, and a
 * story that starts with the ceremony. Scene messages redraw only the bar; the time tick writes
 * the labels and also detects the start. Local messages hide the overlay while a story plays and
 * record which main screen is open, since the story is started only from the field.
 */
import { Main_Field } from '../../app/values';
import { SN } from '../../boot/SN';
import * as UIUtil from '../../common/UIUtil';
import { LocalMsg_MainUI_Switch, LocalMsg_RECHARGEREDPACKET_Clear, LocalMsg_StoryClosing, LocalMsg_StoryPlaying } from '../../ids/localMessages';
import { NetMsg_KUAFUMARRY_onMarrySceneInfoNty } from '../../ids/netMessages';
import { Panel_KuafuMarryBless } from '../../ids/panels';
import type { Button, Group, Label, ProgressBar } from '../../platform/ui/controls';
import { KuafuMarryCfg } from '../../social/kuafuMarry/KuafuMarryCfg';
import { KuafuMarryMgr, Marry_Ceremony, Marry_Hall } from '../../social/kuafuMarry/KuafuMarryMgr';
import { StoryMgr } from '../../task/story/StoryMgr';
import { askToLeaveWedding, countdownTo, isAhead, secondsUntil } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

const WEDDING_STORY = 1;
const LAST_CANDY_STAGE = 3;

/** The hall of the wedding: the guests wait for the ceremony, and their blessings fill the bar of the candies. */
export class MainKuafuMarry2UI extends SpecialMapOverlay {
  readonly pskinName = 'mainKuafuMarry2UISkin';
  declare rightSysGrp: Group;
  declare blessBtn: Button;
  declare returnBtn: Button;
  declare detailGrp: Group;
  declare timeLabel: Label;
  declare timeTickLabel: Label;
  declare expBar: ProgressBar;
  /** `Main_Field` or `Main_Town` */
  private mainuiid_sel: number = Main_Field;
  /** Whole seconds until the ceremony, at the tick before. */
  private lastWait = -1;
  /**
   * Set once and never reset, so one overlay asks for the story at most once.
   */
  private hasBegun = false;
  private readonly mgr = KuafuMarryMgr.ins();

  protected groups(): OverlayGroups {
    const { rightSysGrp, detailGrp } = this;
    return { right: [rightSysGrp], centre: [detailGrp], bottom: [detailGrp, rightSysGrp], hidden: [] };
  }
  protected override initCommon(): void {
    this.initSubCollectingUI();
    this.bindTap(this.returnBtn, askToLeaveWedding);
    this.bindPanel(this.blessBtn, Panel_KuafuMarryBless);
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_StoryPlaying, () => (this.visible = false));
    this.addLocalMsgListener(LocalMsg_StoryClosing, () => (this.visible = true));
    this.addLocalMsgListener(LocalMsg_MainUI_Switch, ({ id }) => (this.mainuiid_sel = id));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_KUAFUMARRY_onMarrySceneInfoNty, () => this.refreshDetailGrp());
  }

  /** Candies fall in the hall alone. */
  override onExit(): void {
    super.onExit();
    SN.DLM(LocalMsg_RECHARGEREDPACKET_Clear, { id: 0, deleteAll: true });
  }

  protected override refresh(): void {
    this.refreshDetailGrp();
  }
  refreshDetailGrp(): void {
    // The bar measures the way to the stage after the current one, capped at the last: state 0
    // asks for stage 1, state 2 for stage 3, and state 3 would give 4 but is held at 3.
    const total = KuafuMarryCfg.ins().getSugerTotalProgress(Math.min(this.mgr.getSugerState() + 1, LAST_CANDY_STAGE));
    this.expBar.maximum = total;
    this.expBar.value = this.mgr.getSugerExp();
    // The flag is also true when the experience has gone past the total, so an overfull bar counts
    // as full.
    UIUtil.maxProgress(this.expBar, this.mgr.getSugerExp() >= total);
  }

  protected override refreshTimeTick(): void {
    this.watchCeremonyStart();
    const next = this.nextMoment();
    this.timeLabel.text = next ? SN.GS(next.key) : '';
    this.timeTickLabel.text = next ? countdownTo(next.time) : '';
  }
  /**
   * Yields nothing between the start time and the change of state to Marry_Ceremony, and in every
   * other state; refreshTimeTick then shows neither a text nor a countdown.
   */
  private nextMoment(): { key: string; time: number } | undefined {
    const state = this.mgr.getState();
    const start = this.mgr.getMarryStartTime();
    if (state === Marry_Hall && isAhead(start)) return { key: 'kuafu_marry_start_time_tip', time: start };
    return state === Marry_Ceremony ? { key: 'kuafu_marry_close_time_tip', time: this.mgr.getHallCloseTime() } : undefined;
  }
  /** Ticks drift, so they may skip the last second or meet it twice. A player who enters after the start sees no story. */
  private watchCeremonyStart(): void {
    // Rounding down makes a start just missed negative. Ticks at 1.2 and -0.1 seconds give 1 and
    // -1, which begins through the second test; ticks at 0.9 and 0.1 both give 0, and hasBegun
    // stops the second. Entering 5 seconds late gives -5 with lastWait still -1, so nothing
    // begins.
    const wait = Math.floor(secondsUntil(this.mgr.getMarryStartTime()));
    const begins = wait === 0 || (wait < 0 && this.lastWait > 0);
    // Must be stored before the return below, or the next tick would compare with a stale value
    // and could miss the crossing from positive to negative.
    this.lastWait = wait;
    if (!begins || this.hasBegun) return;
    // Set before the screen is checked, so a player who is elsewhere at the start does not get the
    // story later on coming back to the field.
    this.hasBegun = true;
    if (this.mainuiid_sel === Main_Field) StoryMgr.ins().playStory(WEDDING_STORY);
  }
}
