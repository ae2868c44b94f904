import { Bitmap } from '../display/Bitmap';
import { middleOfGame } from '../middleOfGame';
import { outside } from '../outside';
import { BitmapData, Texture } from '../res/Texture';
import { Stage } from '../Stage';
import { withProps } from '../withProps';
import { host } from './host';

const ABOVE_ALL = 1e6;

/** A picture over all panels. A tap shows it in the host's own view, where a long press reads a code. */
export class HostPicture {
  private readonly bitmap = withProps(new Bitmap(), { zorder: ABOVE_ALL });
  private url = '';

  constructor() {
    this.bitmap.aett(() => host.previewImage({ urls: [this.url] }));
  }
  /** The offset counts from the middle of the game. */
  showCode(url: string, width: number, height: number, right: number, down: number): void {
    const { x, y } = middleOfGame();
    this.url = url;
    withProps(this.bitmap, { width, height, x: x + right - width / 2, y: y + down - height / 2 });
    Stage.ins().addChild(this.bitmap);
    this.load(url).catch((error) => console.warn('showCode', url, error));
  }
  hideCode(): void {
    this.bitmap.removeSelf();
  }
  private async load(url: string): Promise<void> {
    const { source, width, height } = await outside.decodeImage(await outside.loadFile(url));
    this.bitmap.texture = new Texture(new BitmapData(source, width, height));
  }
}
