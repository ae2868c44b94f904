/*
 * Defines the battle companion of kind Shenmo by its aux type and record kind; all else comes from
 * BattleObjCompanion.
 */
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { RecordKind } from '../../unitKinds';
import { BattleObjCompanion } from './BattleObjCompanion';

export class BattleObjShenmo extends BattleObjCompanion {
  protected readonly auxType = AuxType_yijieshenmo;

  override getType(): RecordKind {
    return RecordKind.Shenmo;
  }
}
