import { EntityType_Monster } from '../../ids/entityTypes';
import { FightType_KuafuMarry } from '../../ids/fightTypes';
import { KuafuMarryMgr } from '../../social/kuafuMarry/KuafuMarryMgr';
import { FightMapLayer } from './FightMapLayer';

/** The procession and the hall of a wedding, numbered from 1: the guests keep monsters away from it. */
export class KuafuMarryMapLayer extends FightMapLayer {
  protected readonly fights = { [EntityType_Monster]: FightType_KuafuMarry };

  constructor(readonly place: { layer: number }) {
    super();
  }
  protected override getChallengeTime(): number {
    return KuafuMarryMgr.ins().getChallengeTime();
  }
  protected override challenge(entityType: number, entityId: number): void {
    if (!this.tellCooldown()) super.challenge(entityType, entityId);
  }
}
