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
  /** The price that the player reads. */
  private read: number | undefined;

  protected abstract get maxCount(): number;
  /** What the chosen number costs by now. */
  protected get total(): number | undefined {
    return undefined;
  }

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
  protected override refresh(): void {
    this.read = this.total;
  }
  /** Discounts end while the player chooses: a tap on a price that is none any more shows the new one. */
  protected bindBuy(button: Button, buy: () => void): void {
    this.bindTap(button, () => this.isRead() && buy());
  }
  private isRead(): boolean {
    if (this.read === this.total) return true;
    this.setCount(this.count);
    return false;
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.isRead();
  }
}
