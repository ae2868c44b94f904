import { CanvasSource, ExtensionType, extensions, type GlTexture, type GLTextureUploader, glUploadImageResource } from 'pixi.js';

/** Edges in pixels. */
interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A canvas that is filled bit by bit. The graphics card gets the whole of it once, and then only the part that has changed. */
export class GlyphPage extends CanvasSource {
  #news: Area | null = null;

  constructor(readonly pen: CanvasRenderingContext2D) {
    super({ resource: pen.canvas });
    this.uploadMethodId = uploader.id;
  }
  drawn(x: number, y: number, width: number, height: number): void {
    const { left, top, right, bottom } = (this.#news ??= { left: x, top: y, right: x, bottom: y });
    this.#news = { left: Math.min(left, x), top: Math.min(top, y), right: Math.max(right, x + width), bottom: Math.max(bottom, y + height) };
  }
  /** Sends what is new, if anything is. */
  send(): void {
    if (this.#news) this.update();
    this.#news = null;
  }
  sendPart(gl: WebGLRenderingContext, { target, format, type }: GlTexture): void {
    if (!this.#news) return;
    const { left, top, right, bottom } = this.#news;
    const { width, height, data } = this.pen.getImageData(left, top, right - left, bottom - top);
    gl.texSubImage2D(target, 0, left, top, width, height, format, type, data); // as bytes, which every host takes
  }
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'glyphs' },
  id: 'glyphs',
  upload(page, onCard, gl, version, ...others) {
    const isThere = onCard.width === page.pixelWidth && onCard.height === page.pixelHeight;
    if (isThere) (page as GlyphPage).sendPart(gl, onCard);
    else glUploadImageResource.upload(page, onCard, gl, version, ...others);
  },
};
extensions.add(uploader as never);
