import { Tween } from '../../platform/Tween';
import { assets } from '../../platform/res/assets';
import type { Texture } from '../../platform/res/Texture';
import type { Image } from '../../platform/ui/controls';

const FADE_TIME = 300;

/** One piece of the map's picture. It is loaded only while it can be seen. */
export class MapTile {
  x = 0;
  y = 0;
  width = 0;
  height = 0;
  /** The path of the piece's picture. */
  source = '';
  /** How large the placeholder is shown. */
  map_width = 0;
  map_height = 0;
  /** It is wanted now. */
  loaded = false;
  /** Cut from the small picture of the whole map. */
  mini_texture: Texture | null = null;

  /** `image` shows the piece. */
  constructor(readonly image: Image) {}

  get wi(): number {
    return this.width;
  }
  set wi(value: number) {
    this.width = value;
  }
  get he(): number {
    return this.height;
  }
  set he(value: number) {
    this.height = value;
  }
  set visible(value: boolean) {
    this.image.visible = value;
  }
  set vi(value: boolean) {
    this.image.visible = value;
  }

  /** A piece that failed to load is asked for again. */
  reload(fadeIn = false): void {
    if (!this.image.texture && this.mini_texture) this.#show(this.mini_texture, this.map_width, this.map_height);
    if (fadeIn && !this.loaded) {
      this.image.alpha = 0;
      Tween.get(this.image).to({ alpha: 1 }, FADE_TIME);
    }
    this.loaded = true;
    assets.source.getAsset(this.source, (texture) => {
      if (this.loaded && texture) this.#show(texture, this.width, this.height);
    });
  }
  unload(): void {
    this.loaded = false;
    Tween.removeTweens(this.image);
    this.image.alpha = 1;
    this.image.texture = null;
  }

  #show(texture: Texture, width: number, height: number): void {
    this.image.texture = texture;
    this.image.width = width;
    this.image.height = height;
  }
}
