import { singleState } from '../../../platform/single';

const nothing = () => ({ skinIds: new Set<number>(), skinId: 0 });

/** pending: all but its skins */
export class MagicMgr {
  static ins = singleState(() => new MagicMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  addMagicSkinId(skinId: number): void {
    this.fromServer.skinIds.add(skinId);
  }
  isMagicSkinActive(skinId: number): boolean {
    return this.fromServer.skinIds.has(skinId);
  }
  /** The one that is worn, 0 for none. */
  setMagicSkinId(skinId: number): void {
    this.fromServer.skinId = skinId;
  }
  getMagicSkinId(): number {
    return this.fromServer.skinId;
  }
}
