import { outside } from '../../platform/outside';
import { BitmapData, Texture } from '../../platform/res/Texture';

/** Loads a picture beside the resource manager, which then never frees it. Nothing when there is none. */
export async function loadPicture(url: string): Promise<Texture | null> {
  try {
    const { source, width, height } = await outside.decodeImage(await outside.loadFile(url));
    return new Texture(new BitmapData(source, width, height));
  } catch (error) {
    console.warn('loadPicture', url, error);
    return null;
  }
}
