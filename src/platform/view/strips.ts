import { ExtensionType, extensions, type GLTextureUploader, glUploadImageResource, type ImageSource } from 'pixi.js';
import { outside } from '../outside';
import { withProps } from '../withProps';

/** Bytes for which the browser has memory at hand. For a larger piece it takes new memory, which on a virtual machine costs ten times as much as copying it. */
const AT_HAND = 256 * 1024;

let hasCard: boolean | undefined;
/** As Chromium does on virtual desktops, by its SwiftShader. Other browsers aren't asked, since some log a warning for it; `userAgentData` is Chromium's alone. */
function drawsWithoutCard(gl: WebGLRenderingContext): boolean {
  if (hasCard === undefined) {
    const names = 'userAgentData' in (outside.page.navigator ?? {}) && gl.getExtension('WEBGL_debug_renderer_info');
    hasCard = !names || !String(gl.getParameter(names.UNMASKED_RENDERER_WEBGL)).includes('SwiftShader');
  }
  return !hasCard;
}

/** Of a picture that is sent to be drawn. A graphics card gets all at once: for strips, the browser may have to blank the whole picture there first. */
export const rowsAtOnce = (gl: WebGLRenderingContext, width: number): number =>
  drawsWithoutCard(gl) ? Math.max(Math.floor(AT_HAND / 4 / width), 1) : Infinity;

/** Takes the place of the renderer's own, which sends each picture whole. */
const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'image' },
  id: 'image',
  upload(picture, onCard, gl, version, ...others) {
    const { pixelWidth: width, pixelHeight: height, resource, resourceWidth, resourceHeight } = picture as ImageSource;
    const rows = rowsAtOnce(gl, width);
    const isWhole = resourceWidth === width && resourceHeight === height; // a closed one has no size
    if (version < 2 || rows >= height || !isWhole || !('close' in resource) || others.length)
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
