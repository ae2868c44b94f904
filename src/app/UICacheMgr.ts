import { single } from '../platform/single';
import type { AnyPanel } from './PanelUILayer';

/** The keys of what is kept. */
export const Cache_MainBattleUI = 1;
export const Cache_MainTownUI = 2;

/** Keeps the large HUD panels from scene to scene, with all that they listen to. */
export class UICacheMgr {
  static ins = single(() => new UICacheMgr());
  private readonly _cahce_uis = new Map<number, AnyPanel>();

  cache(key: number, panel: AnyPanel): void {
    panel.uicache = true;
    this._cahce_uis.set(key, panel);
  }
  get<Panel extends AnyPanel>(key: number): Panel | undefined {
    return this._cahce_uis.get(key) as Panel | undefined;
  }
  has(key: number): boolean {
    return this._cahce_uis.has(key);
  }
  clear(): void {
    for (const panel of this._cahce_uis.values()) panel.clearBaseData();
    this._cahce_uis.clear();
  }
}
