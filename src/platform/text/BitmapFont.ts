import type { Sheet } from '../res/readers';
import { Resources } from '../res/Resources';
import type { Texture } from '../res/Texture';

/** The signs of a font that is drawn from pictures. */
export interface BitmapFont {
  textures: ReadonlyMap<string, Texture>;
  height: number;
}

/** A font is a sheet whose pictures are named by their signs. At once when that is loaded; one that does not exist never comes. */
export function loadBitmapFont(name: string, done: (font: BitmapFont) => void): void {
  if (!name) return;
  Resources.ins().getResAsync(name, (sheet: Sheet | undefined) => {
    if (!sheet?.textures) return;
    done({ textures: sheet.textures, height: Math.max(...[...sheet.textures.values()].map((sign) => sign.sourceHeight)) });
  });
}
