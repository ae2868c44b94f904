import { AssetAdapter } from '../../boot/ui/AssetAdapter';
import { single } from '../../platform/single';
import { ImagePreloadCfg } from './ImagePreloadCfg';

/** New players rise fast: each level fetches the pictures of what it is about to open. */
export class ImagePreloadMgr {
  static ins = single(() => new ImagePreloadMgr());
  /** From this level on nothing is fetched ahead. */
  static readonly loadLv = 60;

  loadImage(level: number): void {
    if (level >= ImagePreloadMgr.loadLv) return;
    for (const source of ImagePreloadCfg.ins().getSourceArr(level)) this.loadImageRes(source);
  }
  loadImageRes(source: string): void {
    AssetAdapter.getAssetByUrl(source);
  }
}
