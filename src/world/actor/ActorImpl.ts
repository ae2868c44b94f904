import { Actor } from '../../engine/map/Actor';
import type { MapTile } from '../map/MapTile';
import type { ActorInitData } from './records';

/** Every figure of the game's maps. pending: decorations and marks */
export class ActorImpl extends Actor {
  static readonly DEF_SPEED = 200;
  static readonly DEF_MIN_FOLLOW_RANGE = 80;
  static readonly DEF_MAX_FOLLOW_RANGE = 120;
  /** Seconds. */
  static readonly DEF_FOLLOW_TICK = 0.3;
  static readonly DEF_TITLE_Y = 150;
  static readonly NAME_LABEL_COL_GREEN = 0x7ff26a;
  static readonly NAME_LABEL_COL_RED = 0xff5a4a;

  constructor(protected readonly _map_tile: MapTile) {
    super();
  }
  override init(data: ActorInitData): void {
    super.init(data);
  }
  pauseUpdate(): void {}
  resumeUpdate(): void {}
  getAoiState(): number {
    return 0;
  }
  setAoiState(_state: number): void {}
  die(): void {}
  revive(): void {}
  showTopInfo(_kind: number): void {}
  hideTopInfo(_kind: number): void {}
  /** Server seconds. */
  setStateEndTick(_tick: number): void {}
  resetStateEndTick(): void {}
  initFollowTarget(_target: ActorImpl | null): void {}
  setFollowRange(_min: number, _max: number): void {}
  /** Look ids; -1 ends a temporary title. */
  setTitle(_id: number): void {}
  setTmpTitle(_id: number): void {}
  setFazhen(_id: number): void {}
  setShouhun(_id: number): void {}
  setMagic(_id: number): void {}
  setHuakun(_id: number): void {}
  setLingjie(_id: number): void {}
  setFlyLv(_lv: number): void {}
  getGuildId(): number {
    return -1;
  }
  getName(): string {
    return this._name;
  }
  getProtoId(): number {
    return this.protoId;
  }
  getFlyLv(): number {
    return -1;
  }
  refreshNameLabelColor(_color: number, _flyLv: number): void {}
  refreshAuxVisible(): void {}
}
