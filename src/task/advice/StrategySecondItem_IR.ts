/*
 * Draws one entry of the advice from its table row and an open flag. The third-level lines are
 * looked up in SubStrategyTreeCfg, and whether there are any decides between a heading with a
 * toggle image and a plain text. The flag belongs to the owner of the list, so a row opens or
 * closes by getting new data.
 */
import { Group, Image, ItemRenderer, Label } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { withProps } from '../../platform/withProps';
import { type StrategyRow, SubStrategyTreeCfg, withBreaks } from './SubStrategyTreeCfg';

export interface SecondEntry {
  row: StrategyRow;
  open: boolean;
}
/** How the lines below an entry are written. */
const LINE = { size: 20, lineSpacing: 6, textColor: 0x4a3018, x: 26, width: 490 };
const LINE_GAP = 8;
/**
 * The bullet ends at 4 + 12 = 16, which leaves 10 before the text at 26.
 */
const BULLET = { source: 'juxing', y: 4, width: 12, height: 12, x: 4 };

/** An entry of a topic. One with lines below it opens; another one is all text. */
export class StrategySecondItem_IR extends ItemRenderer<SecondEntry> {
  declare bgImg: Image;
  declare toggleImg: Image;
  declare contentLabel: Label;
  declare secondLabel: Label;
  declare thirdGrp: Group;

  protected override onUIComplete(): void {
    this.thirdGrp.layout = new VerticalLayout({ gap: LINE_GAP });
  }
  override dataChanged(): void {
    const { row, open } = this.data;
    const lines = SubStrategyTreeCfg.ins().getThirdData(row.id);
    const opens = lines.length > 0;
    this.contentLabel.visible = this.toggleImg.visible = opens;
    this.secondLabel.visible = !opens;
    // The label that is not in use is emptied, so a row used again keeps no text of its former
    // entry.
    this.contentLabel.text = opens ? row.content : '';
    this.secondLabel.text = opens ? '' : withBreaks(row.content);
    this.bgImg.source = open ? 'dikuang_xuanzhong' : 'dikuang';
    this.toggleImg.source = open ? 'erjiliebiao_jianhao' : 'erjiliebiao_jiahao';
    this.thirdGrp.visible = open;
    // The lines are built anew for each data change; without this they would pile up below the old
    // ones.
    this.thirdGrp.removeChildren();
    // Of three lines, the second and third get a bullet.
    if (open) lines.forEach(({ content }, i) => this.thirdGrp.addChild(lineOf(withBreaks(content), i > 0)));
  }
}

/** A line of the advice; the first one has no bullet. */
function lineOf(text: string, bullet: boolean): Group {
  const line = new Group();
  line.addChild(withProps(new Label(), { ...LINE, text }));
  if (bullet) line.addChild(withProps(new Image(), BULLET));
  return line;
}
