import { type Outside, outside } from '../outside';
import { withProps } from '../withProps';
import { BitmapData, Texture } from './Texture';
import type { ResItem } from './ResConfig';

/** A group is a large JSON file of texts by their names, which arrive as their bytes where they were read beside the main thread. */
export type ResType = 'image' | 'sheet' | 'json' | 'group' | 'bin' | 'text' | 'sound';
type Files = Pick<Outside, 'load' | 'loadFile'>;

/** A sheet's data file: its picture, named from where the file lies, and where each part is on it. */
export interface SheetFile {
  file: string;
  frames: Record<string, SheetFrame>;
}
interface SheetFrame {
  x: number;
  y: number;
  w: number;
  h: number;
  /** Set for a part whose clear edges were cut off: where it lies in its full size. */
  offX?: number;
  offY?: number;
  sourceW?: number;
  sourceH?: number;
  grid?: ResItem['grid'];
}
/** A picture with many small ones on it. */
export class Sheet {
  constructor(
    readonly bitmapData: BitmapData,
    readonly textures: ReadonlyMap<string, Texture>,
  ) {}
}

const readText = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);

/** How a file becomes what its users get. */
export const readers: Record<ResType, (item: ResItem, from: Files) => unknown> = {
  bin: ({ url }, { load }) => load(url),
  text: async ({ url }, { load }) => readText(await load(url)),
  json: async ({ url }, { load }) => JSON.parse(readText(await load(url))),
  group: async ({ url }, { loadFile }) => outside.readGroup(await loadFile(url), ''),
  sound: async ({ url }, { load }) => outside.makeSound(await load(url)),
  image: async ({ url, key, grid }, from) => withGrid(new Texture(await readPicture(url, key, from)), grid),
  sheet: async ({ url, key }, from) => {
    const { file, frames }: SheetFile = JSON.parse(readText(await from.load(url)));
    const bitmapData = await readPicture(url.slice(0, url.lastIndexOf('/') + 1) + file, key, from);
    return new Sheet(bitmapData, new Map(Object.entries(frames).map(([name, frame]) => [name, makePart(bitmapData, frame)])));
  },
};

async function readPicture(url: string, resKey: string, { loadFile }: Files): Promise<BitmapData> {
  const { source, width, height } = await outside.decodeImage(await loadFile(url));
  const data = withProps(new BitmapData(source, width, height), { resKey });
  BitmapData.onLoad(data);
  return data;
}

function makePart(data: BitmapData, { x, y, w, h, offX = 0, offY = 0, sourceW = w, sourceH = h, grid }: SheetFrame): Texture {
  const part = new Texture(data, x, y, w, h, sourceW, sourceH);
  part.offsetX = offX;
  part.offsetY = offY;
  return withGrid(part, grid);
}

function withGrid(texture: Texture, grid: ResItem['grid']): Texture {
  if (grid) texture.scale9Grid = { x: grid[0], y: grid[1], width: grid[2], height: grid[3] };
  return texture;
}
