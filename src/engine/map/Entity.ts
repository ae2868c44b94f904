import { SceneNode } from '../../platform/SceneNode';
import { single } from '../../platform/single';

const LAST_LOCAL_ID = 100000;
const localIds = single(() => ({ last: 0 }));
function nextLocalId(): number {
  const ids = localIds();
  ids.last = ids.last < LAST_LOCAL_ID ? ids.last + 1 : 1;
  return ids.last;
}

/** Whatever stands on the map. What is further down is drawn in front. */
export class Entity extends SceneNode {
  /** Of the draw order: so many steps lie between two rows of pixels. */
  static readonly BASE_ZORDER = 1000;
  readonly localId = nextLocalId();
  protected _entityId = 0;
  protected _staticId = 0;
  protected _protoId = 0;
  protected _data: unknown = null;

  /** The server's id, 0 for what only the client knows. */
  get entityId(): number {
    return this._entityId;
  }
  /** Of a fixed place on the map, 0 for none. */
  get staticId(): number {
    return this._staticId;
  }
  /** Its row: a monster, an NPC, a pet or a profession. */
  get protoId(): number {
    return this._protoId;
  }
  get entityType(): number {
    return 0;
  }
  get isServerEntity(): boolean {
    return this._entityId > 0;
  }
  get isLocalEntity(): boolean {
    return !this.isServerEntity;
  }
  get isStaticEntity(): boolean {
    return this._staticId > 0;
  }

  override get y(): number {
    return super.y;
  }
  override set y(value: number) {
    super.y = value;
    this.zorder = value * Entity.BASE_ZORDER + (this.localId % Entity.BASE_ZORDER);
  }

  /** Between `init` and `release`. */
  get isAlive(): boolean {
    return this._data !== null;
  }
  init(data: unknown): void {
    this._data = data;
  }
  release(): void {
    this._data = null;
  }
  /** `dt` in seconds. */
  update(_dt: number): void {}
}
