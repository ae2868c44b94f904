import { keepStatics } from '../../platform/single';

/** The world's map with its camera. pending: all but its setting */
export class MapLayer {
  /** Areas out of sight are taken away. */
  static UNLOAD_MAPAREA = true;
}
keepStatics(MapLayer);
