import { SceneNode } from '../../platform/SceneNode';

/** The pictures of a map. pending: all but what scene changes need */
export class MapTileLayer extends SceneNode {
  /** New pieces fade in: on every map but the first of the run. */
  static FADE_IN = false;
  /** Adds the paths of a map that the start loads ahead. */
  static getMapRes(_mapId: number, _files: string[]): void {}
  /** Adds the paths of a map's small overview. */
  static getMiniMapRes(_mapId: number, _files: string[]): void {}
}
