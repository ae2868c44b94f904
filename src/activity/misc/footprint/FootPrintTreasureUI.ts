/*
 * Shows a grid of covered cells with two strips of possible rewards below, and lets the player
 * dig. A tap on a covered cell sends the dig through the playback, and the reply notes the cell's
 * index in FootPrintTreasureMgr. Once the cell is drawn with a treasure id, its row sees that
 * index, clears it and turns over. Redraws asked for by the push or by refresh() go through the
 * same playback, so that they do not cut into a turn.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillMarkup } from '../../../common/fillMarkup';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_KaifuQiguo } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Panel_BuyFootPrintUI } from '../../../ids/panels';
import type { Timer } from '../../../platform/Clock';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import { Playback } from '../../base/draw/Playback';
import { leaveWith } from '../../base/leaveWith';
import { FootPrintRWItem_IR } from './FootPrintRWItem_IR';
import { FootPrintTreasureCfg, type TreasureReward } from './FootPrintTreasureCfg';
import { type DigCell, FootPrintTreasureItem_IR } from './FootPrintTreasureItem_IR';
import { FootPrintTreasureMgr } from './FootPrintTreasureMgr';
import { HalfTurnTime } from './values';

const COLUMNS = 5;
const GAP = 10;

/** The ground hides each treasure of the plan once; the player digs where he likes. */
export class FootPrintTreasureUI extends PanelUILayer {
  readonly pskinName = 'footPrintTreasureUISkin';
  protected override readonly descKey = 'footprint_treasure_desc';
  declare bgComp: BgComp;
  declare timeLabel: Label;
  declare cellScroller: Scroller;
  /** Rare treasures, and the others. */
  declare specialScroller: Scroller;
  declare rewardScroller: Scroller;
  declare activeLabel: Label;
  declare leftLabel: Label;
  declare buyBtn: Button;
  private readonly cells = new ArrayCollection<DigCell>();
  private readonly playback = new Playback(this, () => this.redraw());
  /**
   * Kept so that stop() can end the wait; unset until the first dig is played.
   */
  private turning?: Timer;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindPanel(this.buyBtn, Panel_BuyFootPrintUI);
    const layout = new TileLayout({ requestedColumnCount: COLUMNS, horizontalGap: GAP, verticalGap: GAP });
    const rows = { dp: this.cells, ir: FootPrintTreasureItem_IR, irsn: 'footprint_treasure_item', layout };
    this.bindList(this.cellScroller, { ...rows, picked: (cell) => this.onCellTap(cell) });
    this.activeLabel.text = fillMarkup(SN.GS('footprint_active_tip'), [FootPrintTreasureCfg.ins().getActiveStr()]);
  }
  protected override regNetMsgHdlrs(): void {
    // Asks the playback instead of calling redraw(): new data makes each cell settle, which
    // removes its running tweens.
    this.addNetMsgHdlr(Net.NetMsg_FOOTPRINTTREASURE_onFootPrintTreasureNty, () => this.playback.redraw());
    leaveWith(this, act(Activity_KaifuQiguo));
  }
  protected override refresh(): void {
    this.countdown(
      this.timeLabel,
      () => act(Activity_KaifuQiguo).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
    this.playback.redraw();
  }
  private redraw(): void {
    const cfg = FootPrintTreasureCfg.ins();
    const mgr = FootPrintTreasureMgr.ins();
    // Only the number of ids matters here, not the ids: a cell is known by its position from 0. If
    // the server tells ck 3 and cv 5, the fourth cell becomes id 5, index 3; cells without an
    // entry get -1.
    this.cells.replaceAll(cfg.getAllIdsBayPlan().map((_id, index) => ({ id: mgr.getReward(index), index })));
    this.leftLabel.text = String(mgr.getLeftCount());
    const rewards = cfg.getAllRewards();
    const list = (scroller: Scroller, shown: TreasureReward[]): void =>
      rewardStrip(scroller, shown, { irsn: 'footprint_rwitem', ir: FootPrintRWItem_IR, gap: 8 });
    // A treasure is either rare or not, so all its rewards land in the same strip and none is
    // shown in both.
    list(
      this.specialScroller,
      rewards.filter(({ id }) => cfg.isSpecial(id)),
    );
    list(
      this.rewardScroller,
      rewards.filter(({ id }) => !cfg.isSpecial(id)),
    );
  }

  private onCellTap({ id, index }: DigCell): void {
    const mgr = FootPrintTreasureMgr.ins();
    // isAnimate() stays true from the reply until the cell is drawn with its treasure, because
    // only that drawing resets the index. Without this check a second tap in the gap would send
    // another dig for the same cell.
    if (id > 0 || this.playback.busy || mgr.isAnimate(index)) return; // in the end the push is still on its way
    if (mgr.getLeftCount() <= 0) return openPanel(Panel_BuyFootPrintUI);
    this.playback.send(
      Net.NetMsg_FOOTPRINTTREASURE_FootPrintExcavate,
      { index },
      {
        play: (_reply, done) => {
          this.redraw();
          // Both halves of the turn take 2 * 180 = 360 ms, and done is held back for that long.
          this.turning = this.after(2 * HalfTurnTime, done);
        },
        stop: () => this.turning?.stop(),
      },
    );
  }
}
