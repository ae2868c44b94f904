/*
 * Shows a scrolling list of goals, each with its progress beside it. The abstract panel fetches
 * the lines from its subclass while it is set up and gives them to the list together with a row
 * class and a skin, both of which a subclass may replace. The concrete panel simply passes on the
 * lines it was opened with.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { GREEN_COLOR1 } from '../../common/uiColors';
import type { SceneNode } from '../../platform/SceneNode';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';

export interface DescLine {
  contentText: string;
  progressText: string;
  /** The player has reached the line. */
  isGot: boolean;
}
const OPEN_COLOR = 0xffffff;

export class CustomDescScroller_IR extends PanelRow<DescLine> {
  declare contentLabel: Label;
  declare countLabel: Label;

  override dataChanged(): void {
    const { contentText, progressText, isGot } = this.data;
    this.contentLabel.text = contentText;
    this.countLabel.text = progressText;
    // Sets the colour in both cases, so a row that goes from a reached line to an open one turns
    // white again.
    this.contentLabel.textColor = this.countLabel.textColor = isGot ? GREEN_COLOR1 : OPEN_COLOR;
  }
}

/** What there is to reach, and how far the player is. */
export abstract class DescLinesUI<Data> extends PanelUILayer<Data> {
  declare bkImg: SceneNode;
  declare labelScr: Scroller;
  /**
   * Called during setup only; nothing here reads the lines again on a redraw.
   */
  protected abstract getLines(): readonly DescLine[];
  protected getItemIR(): new () => CustomDescScroller_IR {
    return CustomDescScroller_IR;
  }
  /**
   * A skin named by a subclass needs contentLabel and countLabel, which the row writes to.
   */
  protected getItemSkinName(): string {
    return 'custonDescScroller_item';
  }

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.labelScr, { dp: new ArrayCollection([...this.getLines()]), ir: this.getItemIR(), irsn: this.getItemSkinName(), layout });
  }
}
/** The same for lines that whoever opens it has at hand. */
export class CustomDescScrollerUI extends DescLinesUI<{ data: readonly DescLine[] }> {
  readonly pskinName = 'customDescScrollerUISkin';
  protected getLines(): readonly DescLine[] {
    return this.data.data;
  }
}
