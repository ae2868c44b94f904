/*
 * Shows a topic with its text and a closed or open look. It does not handle taps or remember the
 * selection; the owner listens for taps and calls showSelected.
 */
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { type StrategyRow, withBreaks } from './SubStrategyTreeCfg';

/** A topic of the advice. */
export class SubStrategyItem extends Component {
  declare bgImg: Image;
  declare toggleImg: Image;
  declare contentLabel: Label;

  constructor(readonly row: StrategyRow) {
    super();
    this.skinName = 'resource/custom_skins/item/strategyTree_item.exml';
  }
  protected override onUIComplete(): void {
    this.contentLabel.text = withBreaks(this.row.content);
    this.showSelected(false);
  }
  showSelected(selected: boolean): void {
    // The images come with the skin, so an earlier call is dropped and onUIComplete starts with
    // the closed look.
    if (!this.skinComplete) return;
    this.bgImg.source = selected ? 'dikuang_xuanzhong' : 'dikuang';
    this.toggleImg.source = selected ? 'yijiliebiao_jianhao' : 'yijiliebiao_jiahao';
  }
}
