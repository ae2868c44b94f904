import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { GREEN_COLOR1 } from '../../common/uiColors';
import type { SceneNode } from '../../platform/SceneNode';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';

interface Line {
  contentText: string;
  progressText: string;
  /** It is reached. */
  isGot: boolean;
}
const OPEN_COLOR = 0xffffff;

export class CustomDescScroller_IR extends PanelRow<Line> {
  declare contentLabel: Label;
  declare countLabel: Label;

  override dataChanged(): void {
    const { contentText, progressText, isGot } = this.data;
    this.contentLabel.text = contentText;
    this.countLabel.text = progressText;
    this.contentLabel.textColor = this.countLabel.textColor = isGot ? GREEN_COLOR1 : OPEN_COLOR;
  }
}

/** What there is to reach, and how far the player is. */
export class CustomDescScrollerUI extends PanelUILayer<{ data: readonly Line[] }> {
  readonly pskinName = 'customDescScrollerUISkin';
  declare bkImg: SceneNode;
  declare labelScr: Scroller;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.labelScr, {
      dp: new ArrayCollection([...this.data.data]),
      ir: CustomDescScroller_IR,
      irsn: 'custonDescScroller_item',
      layout,
    });
  }
}
