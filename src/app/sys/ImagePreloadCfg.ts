import { TableCfg } from '../../common/TableCfg';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { single } from '../../platform/single';

/** The pictures that a role will soon see, by its level. */
export class ImagePreloadCfg extends TableCfg {
  static ins = single(() => new ImagePreloadCfg());

  /** Under their published names, as the panels will ask for them. */
  getSourceArr(level: number): string[] {
    return this.col<string[]>('image_preload', level, 'sources', []).map((source) => IntfcProxy.getRESHash().getResPath(source));
  }
}
