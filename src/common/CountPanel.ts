import { PanelUILayer } from '../app/PanelUILayer';
import type { Button } from '../platform/ui/controls';
import { bindCountButtons, clampCount } from './countButtons';

/** A panel in which the player chooses how many, from one up. */
export abstract class CountPanel<Data = void> extends PanelUILayer<Data> {
  declare addBtn: Button;
  declare delBtn: Button;
  declare minBtn?: Button;
  declare maxBtn?: Button;
  declare add10Btn?: Button;
  declare del10Btn?: Button;
  declare add50Btn?: Button;
  declare del50Btn?: Button;
  protected count = 1;

  protected abstract get maxCount(): number;

  protected override initCommon(): void {
    bindCountButtons(this, { get: () => this.count, set: (count) => this.setCount(count), max: () => this.maxCount });
  }
  protected setCount(count: number): void {
    this.count = clampCount(count, this.maxCount);
    this.countChanged();
  }
  protected countChanged(): void {
    this.refresh();
  }
}
