/*
 * Draws a tiannv in battle by the look it wears. getFashionId reads that look, and both hasFashion
 * and the model key go by it, so what is reported and what is drawn agree. Skill names of other
 * types come out as an empty address.
 */
import { isStageLook } from '../../../common/model/fighters';
import { lookKey } from '../../../common/model/lookKeys';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import { skillId2FirstType } from '../../skillOwners';
import { RecordKind } from '../../unitKinds';
import { BattleObjCompanion } from './BattleObjCompanion';

export class BattleObjTiannv extends BattleObjCompanion {
  protected readonly auxType = AuxType_tiannv;

  override getType(): RecordKind {
    return RecordKind.Tiannv;
  }
  hasFashion(): boolean {
    return this.getFashionId() > 0;
  }
  getFashionId(): number {
    return this.lookOf(AuxType_tiannv);
  }
  /**
   * A stage look is keyed by protoId, another look by its own number, such as 100001.
   */
  private getFashionResKey(look: number): string {
    return lookKey(AuxType_tiannv, isStageLook(look) ? this.protoId : look, { profession: 0 });
  }
  protected override getModelResKey(): string {
    return this.getFashionResKey(this.getFashionId());
  }
  /** It shows the names of its own skills only. */
  protected override getActSkillBattleNameUrl(skillId: number): string {
    return skillId2FirstType(skillId) === AuxType_tiannv ? super.getActSkillBattleNameUrl(skillId) : '';
  }
}
