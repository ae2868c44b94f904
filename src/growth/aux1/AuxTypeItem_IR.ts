/*
 * Draws one tab for a growth line from its id and selection, with a dot when a stage reward is
 * ready to claim.
 */
import { anyReady } from '../../common/claim/GoalLine';
import { firstType2Str } from '../../common/CommonUtil';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { stageRewards } from './stageRewards';

/** A growth line as a tab, with room for two signs. */
export class AuxTypeItem_IR extends ItemRenderer<{ id: number; sel: boolean }> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    // Splits by code point and keeps two signs with a space between, so "abc" becomes "a b".
    this.nameLabel.text = Array.from(firstType2Str(id)).slice(0, 2).join(' ');
    this.tabImg.source = sel ? '72yeqian1' : '72yeqian2';
    this.dotImg.visible = anyReady(stageRewards(id));
  }
}
