import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { Boss_Taken, type BossEvent, bossIcon } from './BossEvent';

export interface BossEntry {
  id: number;
  sel: boolean;
}
/** A boss in the column beside the chosen one. */
export abstract class ActivityBossItem_IR extends ItemRenderer<BossEntry> {
  declare nameLabel: Label;
  declare selImg: Image;
  declare iconImg: Image;
  declare deadImg: Image;
  protected abstract readonly event: BossEvent;

  override dataChanged(): void {
    const { id, sel } = this.data;
    const { name, icon } = this.event.look(id);
    this.nameLabel.text = name;
    this.selImg.visible = sel;
    this.iconImg.source = bossIcon(icon);
    this.deadImg.visible = this.event.state(id) === Boss_Taken;
  }
}
