import { ExtensionType, extensions, type GLTextureUploader, glUploadImageResource, type ImageSource } from 'pixi.js';
import { outside } from '../outside';
import { withProps } from '../withProps';

/** Bytes for which browsers have memory at hand. For a larger piece they take new memory, which costs ten times as much as copying it. */
const AT_HAND = 256 * 1024;
/** Of a picture that is sent to the graphics card strip by strip. */
export const rowsAtOnce = (width: number): number => Math.max(Math.floor(AT_HAND / 4 / width), 1);

/** Only Chromium has this; other browsers may copy the whole picture for each of its strips. */
const cutsPictures = (): boolean => 'userAgentData' in (outside.page.navigator ?? {});

/** Takes the place of the renderer's own: a large picture travels to the graphics card in strips where that is cheaper. */
const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'image' },
  id: 'image',
  upload(picture, onCard, gl, version, ...others) {
    const { pixelWidth: width, pixelHeight: height, resource } = picture as ImageSource;
    const rows = rowsAtOnce(width);
    if (version < 2 || rows >= height || !('close' in resource) || !cutsPictures())
      return glUploadImageResource.upload(picture, onCard, gl, version, ...others);
    const { target, internalFormat, format, type } = onCard;
    const { UNPACK_SKIP_ROWS } = gl as WebGL2RenderingContext;
    gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
    for (let y = 0; y < height; y += rows) {
      gl.pixelStorei(UNPACK_SKIP_ROWS, y);
      (gl as WebGL2RenderingContext).texSubImage2D(target, 0, 0, y, width, Math.min(rows, height - y), format, type, resource);
    }
    gl.pixelStorei(UNPACK_SKIP_ROWS, 0);
    withProps(onCard, { width, height });
  },
};
extensions.add(uploader as never);
