import { CanvasSource, ExtensionType, extensions, type GlTexture, type GLTextureUploader } from 'pixi.js';
import { withProps } from '../withProps';

/** Edges in pixels. */
interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
const both = (a: Area, b: Area): Area => ({
  left: Math.min(a.left, b.left),
  top: Math.min(a.top, b.top),
  right: Math.max(a.right, b.right),
  bottom: Math.max(a.bottom, b.bottom),
});

/** A canvas that is filled bit by bit. The graphics card gets only the part that has changed. */
export class GlyphPage extends CanvasSource {
  #all: Area | null = null;
  #news: Area | null = null;

  constructor(readonly pen: CanvasRenderingContext2D) {
    super({ resource: pen.canvas });
    this.uploadMethodId = uploader.id;
  }
  drawn(left: number, top: number, width: number, height: number): void {
    const area = { left, top, right: left + width, bottom: top + height };
    this.#all = both(this.#all ?? area, area);
    this.#news = both(this.#news ?? area, area);
  }
  /** Sends what is new, if anything is. */
  send(): void {
    if (this.#news) this.update();
    this.#news = null;
  }
  /** As bytes, which every host takes. `isNew`: the graphics card has nothing of the page, or has lost it. */
  sendPart(gl: WebGLRenderingContext, { target, format, type }: GlTexture, isNew: boolean): void {
    const area = isNew ? this.#all : this.#news;
    if (!area) return;
    const { left, top, right, bottom } = area;
    const { width, height, data } = this.pen.getImageData(left, top, right - left, bottom - top);
    gl.texSubImage2D(target, 0, left, top, width, height, format, type, data);
  }
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'glyphs' },
  id: 'glyphs',
  upload(page, onCard, gl) {
    const { pixelWidth: width, pixelHeight: height } = page;
    const isNew = onCard.width !== width || onCard.height !== height;
    const { target, internalFormat, format, type } = onCard;
    if (isNew) gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
    (page as GlyphPage).sendPart(gl, onCard, isNew);
    withProps(onCard, { width, height });
  },
};
extensions.add(uploader as never);
