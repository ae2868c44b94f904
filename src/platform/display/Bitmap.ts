import type { Rect } from '../SceneNode';
import type { Texture } from '../res/Texture';
import { Pictured } from './Pictured';

/** How a picture fills a size that is not its own. */
export type FillMode = 'scale' | 'repeat' | 'clip';

/** A picture: as it is, stretched, in nine parts or repeated. */
export class Bitmap extends Pictured {
  #texture: Texture | null = null;
  #scale9Grid: Rect | null = null;
  #fillMode: FillMode = 'scale';

  constructor(texture: Texture | null = null) {
    super();
    this.texture = texture;
  }

  get texture(): Texture | null {
    return this.#texture;
  }
  set texture(value: Texture | null) {
    if (value === this.#texture) return;
    this.#texture = value;
    this.hold(value?.bitmapData ?? null);
    this.sizeChanged();
    this.contentChanged();
  }
  /** The part that stretches; the picture's own grid when none was set. */
  get scale9Grid(): Rect | null {
    return this.#scale9Grid ?? this.#texture?.scale9Grid ?? null;
  }
  set scale9Grid(value: Rect | null) {
    this.#scale9Grid = value;
    this.contentChanged();
  }
  get fillMode(): FillMode {
    return this.#fillMode;
  }
  set fillMode(value: FillMode) {
    this.#fillMode = value;
    this.lookChanged(); // only some modes cut themselves to a clip
  }

  override loseBitmap(): void {
    this.texture = null;
  }

  override get measuredWidth(): number {
    return this.#texture?.sourceWidth ?? 0;
  }
  override get measuredHeight(): number {
    return this.#texture?.sourceHeight ?? 0;
  }
  protected override hitsSelf(x: number, y: number): boolean {
    return !!this.#texture && this.hasInside(x, y);
  }
}
