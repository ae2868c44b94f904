import { Clock } from '../Clock';
import { Bitmap } from '../display/Bitmap';
import { Ev_Complete } from '../events';
import { assets } from '../res/assets';
import { Retry } from '../res/Retry';
import { single } from '../single';

export { RectShape } from '../display/RectShape';

/** A picture by the name of a sheet image or by path. `Ev_Complete` comes with each picture that is there, perhaps at once. */
export class Image extends Bitmap {
  /** Images that are built while this is on load their picture only once they can be seen. */
  static LAZY_SOURCE = false;
  readonly #lazy = Image.LAZY_SOURCE;
  #source = '';
  #vacant = '';
  #outdated = false;
  #retry: Retry | undefined;

  get source(): string {
    return this.#source;
  }
  set source(value: string) {
    const source = value ?? '';
    if (source === this.#source) return;
    this.#source = source;
    this.#outdated = true;
    this.#retry?.stop();
    if (this.onStage) this.#update();
  }
  /** The picture that shows while there is no source, such as that of an empty place. It takes no taps. */
  get vacant(): string {
    return this.#vacant;
  }
  set vacant(value: string) {
    this.#vacant = value;
    if (this.#source) return;
    this.#outdated = true;
    if (this.onStage) this.#update();
  }
  get #wanted(): string {
    return this.#source || this.#vacant;
  }
  get so(): string {
    return this.source;
  }
  set so(value: string) {
    this.source = value;
  }

  /** The picture is loaded now if it may be, else when the image is seen. */
  loadIfSeen(): boolean {
    if (!this.#outdated || !this.onStage) return true;
    if (this.#lazy && !this.shown) return false;
    this.#outdated = false;
    this.#load(this.#wanted);
    return true;
  }
  #update(): void {
    if (!this.loadIfSeen()) Unseen.ins().add(this);
  }
  #load(source: string): void {
    if (!source) {
      this.texture = null;
      return;
    }
    assets.source.getAsset(source, (texture) => {
      if (source !== this.#wanted) return;
      this.texture = texture ?? null;
      if (texture) this.emit(Ev_Complete);
      else this.#failed();
    });
  }
  #failed(): void {
    this.#outdated = true;
    if (this.onStage) (this.#retry ??= new Retry()).later(() => this.#update());
  }
  /** An image with a size of its own takes taps while its picture is still on the way. */
  protected override hitsSelf(x: number, y: number): boolean {
    return (!!this.#source || (!this.#vacant && !!this.texture)) && this.hasInside(x, y);
  }
  /** Loaded again when the image is next put on the stage. */
  override loseBitmap(): void {
    super.loseBitmap();
    this.#outdated = true;
  }
  protected override enterStage(): void {
    if (this.texture?.bitmapData.disposed) this.loseBitmap();
    super.enterStage();
    this.#update();
  }
  protected override leaveStage(): void {
    super.leaveStage();
    this.#retry?.stop();
    if (this.#lazy) Unseen.ins().remove(this);
  }
}

/** Lazy images with a new source that nobody can see yet. */
class Unseen {
  static ins = single(() => new Unseen());
  readonly #images = new Set<Image>();
  #stop: (() => void) | null = null;

  add(image: Image): void {
    this.#images.add(image);
    this.#stop ??= Clock.ins().onFrame(() => this.#look());
  }
  remove(image: Image): void {
    if (!this.#images.delete(image) || this.#images.size) return;
    this.#stop?.();
    this.#stop = null;
  }
  #look(): void {
    for (const image of this.#images) if (image.loadIfSeen()) this.remove(image);
  }
}
