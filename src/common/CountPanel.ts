import { PanelUILayer } from '../app/PanelUILayer';
import type { Button } from '../platform/ui/controls';

/** A panel in which the player chooses how many, from one up. */
export abstract class CountPanel<Data = void> extends PanelUILayer<Data> {
  declare addBtn: Button;
  declare delBtn: Button;
  declare minBtn?: Button;
  declare maxBtn?: Button;
  protected count = 1;

  protected abstract get maxCount(): number;

  protected override initCommon(): void {
    this.bindTap(this.addBtn, () => this.setCount(this.count + 1));
    this.bindTap(this.delBtn, () => this.setCount(this.count - 1));
    this.bindTap(this.minBtn, () => this.setCount(1));
    this.bindTap(this.maxBtn, () => this.setCount(this.maxCount));
  }
  protected setCount(count: number): void {
    this.count = Math.max(Math.min(count, this.maxCount), 1);
    this.countChanged();
  }
  protected countChanged(): void {
    this.refresh();
  }
}
