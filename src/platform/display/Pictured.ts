import { BitmapData, type BitmapUser } from '../res/Texture';
import { Widget } from '../ui/Widget';

/** Draws from an image, and says so while it is on the stage: images that nobody shows are freed after a while. */
export abstract class Pictured extends Widget implements BitmapUser {
  #data: BitmapData | null = null;

  /** The image is gone from memory; whoever knows where it came from may load it again. */
  abstract loseBitmap(): void;

  protected hold(data: BitmapData | null): void {
    if (data === this.#data) return;
    if (this.onStage) this.#release();
    this.#data = data;
    if (this.onStage) this.#take();
  }
  protected override enterStage(): void {
    if (!this.onStage) this.#take();
    super.enterStage();
  }
  protected override leaveStage(): void {
    if (this.onStage) this.#release();
    super.leaveStage();
  }
  #take(): void {
    if (this.#data?.disposed) this.loseBitmap();
    else if (this.#data) BitmapData.attach(this, this.#data);
  }
  #release(): void {
    if (this.#data) BitmapData.detach(this, this.#data);
  }
}
