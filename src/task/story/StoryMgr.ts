import { single } from '../../platform/single';
import type { MapLayerImpl } from '../../world/map/MapLayerImpl';

/** Stories that play on the map. pending: the stories */
export class StoryMgr {
  static ins = single(() => new StoryMgr());
  update(_dt: number): void {}
  enterScene(_mapLayer: MapLayerImpl): void {}
  exitScene(): void {}
  playStory(_id: number): void {}
}
