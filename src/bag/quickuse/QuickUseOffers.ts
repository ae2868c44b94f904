import { NetTimer } from '../../app/NetTimer';
import type { AnyPanel } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { type QuickUse, quickUseOf } from './quickKinds';
import { QuickUseUI } from './QuickUseUI';

/** Seconds without offers after a fight or a capture was asked for. */
const QUICK_USE_PAUSE_INTERVAL = 5;
/** The number of the popup among the HUD's sub-layers. */
const LAYER = 326;

/** Offers new items one after the other, on the HUD panel that hosts them. */
export class QuickUseOffers {
  /** Server seconds. */
  private _quickUsePauseTick = -Infinity;
  /** The newest that had to wait. */
  private _cacheQuickUseData?: QuickUse;

  constructor(private readonly host: AnyPanel) {}

  offer(gained: QuickUse): void {
    const use = quickUseOf(gained);
    if (!use) return;
    const isPaused = NetTimer.ins().getServerTime() - this._quickUsePauseTick < QUICK_USE_PAUSE_INTERVAL;
    const isUnseen = UILayerMgr.ins().getUILayerCount() > 0; // the few seconds would pass behind the panel
    if (isPaused || isUnseen || this.host.hasSubLayer(LAYER)) this._cacheQuickUseData = use;
    else this.openQuickUseUILayer(use);
  }
  private openQuickUseUILayer(use: QuickUse): void {
    this.host.regSubLayer(LAYER, new QuickUseUI(use));
  }
  /** What was used up elsewhere is no longer offered. */
  refresh(): void {
    const shown = this.host._subLayers.get(LAYER);
    if (shown instanceof QuickUseUI && !quickUseOf(shown.data)) this.close();
  }
  pause(): void {
    this._quickUsePauseTick = NetTimer.ins().getServerTime();
  }
  close(): void {
    this.host.unregSubLayer(LAYER);
    this.checkCache();
  }
  /** Offers the item that had to wait, if it is still of use. */
  checkCache(): void {
    const waiting = this._cacheQuickUseData;
    this._cacheQuickUseData = undefined;
    if (waiting) this.offer(waiting);
  }
}
