/*
 * Shows a ranking one page at a time, together with the player's own place and a countdown.
 * Subclasses supply the request, the getters that read the stored answer, and the page size and
 * row class; the paging itself lives here. A page is asked for by its first and last place, and
 * only when the answer holds entries do the page number, the rows and the label change. The
 * player's place and the countdown are drawn apart from that, in refresh().
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { ordinal } from '../../../common/rank/place';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { ArrayCollection, type Button, type ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import type { TabData } from '../../base/activityTabs';
import type { RankEntry, RankRow } from './crossServerRows';

/**
 * A fixed upper bound, not a count from the server: the label reads "1/12" even when fewer places
 * are filled, and an empty answer marks the real end.
 */
const MAX_PAGE = 12;

/** A race of several servers, page by page. */
export abstract class CrossServerRankTab<Entry extends RankEntry> extends PanelUILayer<TabData | void> {
  declare rankScroller: Scroller;
  declare tabLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare selfRankLabel: Label;
  declare timeTickLabel: Label;
  tabIndex = 1;
  /** The number of pages; 1 until the first page has come. */
  maxPageIdx = 1;
  private readonly rows = new ArrayCollection<RankRow<Entry>>();

  protected abstract readonly pageSize: number;
  protected abstract readonly row: new () => ItemRenderer<RankRow<Entry>>;
  protected abstract readonly rowSkin: string;
  /** Asks for the places from the first to the last, which the manager then keeps. */
  protected abstract ask(startIndex: number, endIndex: number, done: () => void): void;
  protected abstract get entries(): readonly Entry[];
  /** The player's place; 0 for none. */
  protected abstract get ownPlace(): number;
  /** How many places win something. */
  protected abstract get rewarded(): number;
  /** Server seconds. */
  protected abstract endTime(): number;

  protected override initCommon(): void {
    this.bindList(this.rankScroller, { dp: this.rows, ir: this.row, irsn: this.rowSkin, layout: new VerticalLayout({ gap: 0 }) });
    // Both buttons do nothing at the ends of the range. Before the first page has come maxPageIdx
    // is 1, so the next button is idle too.
    this.bindTap(this.preBtn, () => this.tabIndex > 1 && this.showPage(this.tabIndex - 1));
    this.bindTap(this.nextBtn, () => this.tabIndex < this.maxPageIdx && this.showPage(this.tabIndex + 1));
    this.refreshPageLabel();
    this.showPage(1);
  }
  private refreshPageLabel(): void {
    this.tabLabel.text = `${this.tabIndex}/${this.maxPageIdx}`;
  }
  private showPage(page: number): void {
    // Places count from 1 and both ends are included: with 8 rows, page 2 asks for 9 to 16.
    this.ask((page - 1) * this.pageSize + 1, page * this.pageSize, () => {
      if (this.entries.length === 0) return SN.AMTK('rank_have_not_infos');
      // The page number moves only here, after the check for entries, so a page without any leaves
      // number, rows and label as they were.
      this.tabIndex = page;
      this.maxPageIdx = MAX_PAGE;
      this.rows.replaceAll(this.entries.map((metadata) => ({ metadata })));
      if (this.rankScroller.viewport) this.rankScroller.viewport.scrollV = 0;
      this.refreshPageLabel();
    });
  }
  protected override refresh(): void {
    const { ownPlace } = this;
    // A place beyond the last rewarded one reads like no place at all: with 20 rewarded places, 21
    // gives the out-of-rank text.
    this.selfRankLabel.text = ownPlace < 1 || ownPlace > this.rewarded ? SN.GS('rank_out_of_rank') : ordinal(ownPlace);
    this.countdown(
      this.timeTickLabel,
      () => this.endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
}
