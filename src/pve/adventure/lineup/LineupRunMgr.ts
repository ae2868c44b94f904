import type { Messages } from '../../../ids/messages';
import { candidatesOf, EDITABLE_GROUPS, groupSize } from './groups';

export type Unit = Messages['LineupUnit'];
/** Another player's line-up, against which a stage is fought. */
export type LineupImage = Messages['LineupImage'];

const nothing = () => ({
  units: [] as readonly Unit[],
  roleHp: 0,
  image: null as LineupImage | null,
  /** The line-up as the player arranges it: ids by the type of the unit. It is the saved one, except while he does so. */
  display: new Map<number, number[]>(),
});
const ofType = (units: readonly Unit[], objectType: number): Unit[] => units.filter(({ type }) => type === objectType);

/** A climb with a saved line-up, whose units keep their wounds from fight to fight. */
export abstract class LineupRunMgr {
  private lineup = nothing();

  clear(): void {
    this.lineup = nothing();
  }
  /** The client has looked in before: the server has made a first line-up then. */
  abstract getIsFirstOpen(): boolean;
  abstract getCurGuanqiaId(): number;

  initTeamInfo(units: readonly Unit[]): void {
    this.lineup.units = units;
    this.resetDisplayTeamIds();
  }
  /** Stores the full health of the role. */
  initRoleHp(hpLmt: number): void {
    this.lineup.roleHp = hpLmt;
  }
  getRoleHp(): number {
    return this.lineup.roleHp;
  }
  initImageInfo(image: LineupImage | null): void {
    this.lineup.image = image;
  }
  getImageInfo(): LineupImage | null {
    return this.lineup.image;
  }
  getImageUnitInfosByType(objectType: number): Unit[] {
    return ofType(this.lineup.image?.units ?? [], objectType);
  }

  getUnitInfosByType(objectType: number): Unit[] {
    return ofType(this.lineup.units, objectType);
  }
  /** How many can still fight, the role included. */
  getLiveCount(): number {
    return this.lineup.units.filter(({ hp }) => hp > 0).length;
  }

  getDisplayUnitInfosByType(objectType: number): readonly number[] {
    return this.lineup.display.get(objectType) ?? [];
  }
  isInDisplayUnitInfos(objectType: number, unitId: number): boolean {
    return this.getDisplayUnitInfosByType(objectType).includes(unitId);
  }
  resetDisplayTeamIds(): void {
    this.lineup.display = new Map(EDITABLE_GROUPS.map((type) => [type, this.getUnitInfosByType(type).map(({ id }) => id)]));
  }
  addDisplayTeamId(objectType: number, unitId: number): void {
    if (!this.isInDisplayUnitInfos(objectType, unitId)) this.lineup.display.set(objectType, [...this.getDisplayUnitInfosByType(objectType), unitId]);
  }
  delDisplayTeamId(objectType: number, unitId: number): void {
    this.lineup.display.set(
      objectType,
      this.getDisplayUnitInfosByType(objectType).filter((id) => id !== unitId),
    );
  }

  /** The group has a free place, and somebody to put there. */
  hasRoom(objectType: number): boolean {
    if (this.getUnitInfosByType(objectType).length >= groupSize(objectType)) return false;
    return candidatesOf(objectType).some((unitId) => !this.isInDisplayUnitInfos(objectType, unitId));
  }
  hasAnyRoom(): boolean {
    return EDITABLE_GROUPS.some((objectType) => this.hasRoom(objectType));
  }
}
