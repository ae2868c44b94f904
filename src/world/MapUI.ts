/** pending: the panel of the world map */
export class MapUI {
  /** Once per device: the panorama and the scrolls. */
  static preloadMapUIRes(): void {}
}
