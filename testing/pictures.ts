import { pictureSize } from '../sandbox/pictures/pictures';
import { makeSheet, sheetNames } from '../sandbox/pictures/sheets';
import { assets } from '../src/platform/res/assets';
import { BitmapData, Texture } from '../src/platform/res/Texture';

const blank = (width: number, height: number): Texture => new Texture(new BitmapData(null, width, height));
/** Those of the sheets by their names, the others by their paths. */
const blanks = new Map<string, Texture>();

function find(source: string): Texture {
  if (!blanks.size)
    for (const sheet of sheetNames) for (const [part, { w, h }] of Object.entries(makeSheet(sheet)!.data.frames)) blanks.set(part, blank(w, h));
  if (!blanks.has(source)) blanks.set(source, blank(...pictureSize(source.replace(/^resource\//, ''))));
  return blanks.get(source)!;
}
/** From now on every picture of the sample game is there at once, blank and in its own size. */
export function showPictures(): void {
  assets.source = { getAsset: (source, done) => done(find(source), source) };
}
