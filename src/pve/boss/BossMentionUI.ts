import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { Ev_Change } from '../../platform/events';
import { ArrayCollection, type CheckBox, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';

/** A boss whose return the player may want to hear of. The server keeps the list of these bosses and gets it whole. */
export abstract class BossMentionItem_IR<T> extends ItemRenderer<T> {
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare mentionCheck: CheckBox;

  protected abstract boss(): { id: number; name: string; lv: number };
  protected abstract isOnList(bossId: number): boolean;
  protected abstract changeList(bossId: number, on: boolean): void;
  protected abstract sendList(refused: () => void): void;

  protected override onUIComplete(): void {
    this.mentionCheck.on(Ev_Change, () => this.mention(this.mentionCheck.selected));
  }
  override dataChanged(): void {
    const { id, name, lv } = this.boss();
    this.nameLabel.text = name;
    this.lvLabel.text = lv + SN.GS('ji');
    this.mentionCheck.selected = this.isOnList(id);
  }
  /** The list changes at once, so that the next tap builds on it. */
  private mention(on: boolean): void {
    const { id } = this.boss();
    this.changeList(id, on);
    this.sendList(() => {
      this.changeList(id, !on);
      this.dataChanged();
    });
  }
}

export abstract class BossMentionUI<T> extends PanelUILayer {
  readonly pskinName = 'worldbossmentionUISkin';
  declare bgComp?: BgComp;
  declare mentionScroller: Scroller;
  protected readonly bosses = new ArrayCollection<T>();
  protected abstract readonly row: new () => ItemRenderer<T>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.mentionScroller, { dp: this.bosses, ir: this.row, irsn: 'worldbossmention_item01' });
  }
}
