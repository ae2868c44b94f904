/** The gift for keeping the game among one’s favourites. pending: the panel */
export class CollectionGiftUI {
  /** The HUD is there; `first` after each log-in and change of scene. */
  static reqAfterCreateQuickByLaunchScene(_first: boolean): void {}
  static checkOpenByLv(): void {}
}
