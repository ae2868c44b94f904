import { ActorImpl } from './ActorImpl';
import { EntityType_Player } from '../../ids/entityTypes';
import type { PlayerInitData } from './records';

/** A role on the map. pending: nearly all */
export class Player extends ActorImpl {
  mainPlayer = false;
  override get entityType(): number {
    return EntityType_Player;
  }
  override init(data: PlayerInitData): void {
    super.init(data);
  }
  /** Ordered by a tap: around what stands in the way. */
  manualMoveTo(x: number, y: number): void {
    this.moveTo(x, y);
  }
  autoMove(): void {}
  setAutoMoveFlag(_flag: boolean): void {}
  canAutoMove(): boolean {
    return false;
  }
  setMount(_id: number): void {}
  setWing(_id: number): void {}
  setShenbing(_id: number): void {}
  setFashion(_id: number): void {}
  setFootprint(_id: number): void {}
  /** -1: a figure of its own, 58: a change skin, 0: none. */
  setSpModel(_type: number, _id: number): void {}
  setSpTopInfo(_id: number): void {}
  releaseSpTopInfo(_id: number): void {}
  setSceneTitle(_id: number): void {}
  refreshCampImg(_camp: number): void {}
  refreshGuildEliteImg(_memberType: number): void {}
  refreshDanImg(_dan: number): void {}
  setDanImgVisible(_visible: boolean): void {}
  fishAct(): void {}
  isInTeam(): boolean {
    return false;
  }
  isTeamLeader(): boolean {
    return false;
  }
}
