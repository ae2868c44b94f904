/*
 * Defines the battle companion of kind Xiantong by its aux type and record kind; all else comes
 * from BattleObjCompanion.
 */
import { AuxType_xiantong } from '../../../ids/auxTypes';
import { RecordKind } from '../../unitKinds';
import { BattleObjCompanion } from './BattleObjCompanion';

export class BattleObjXiantong extends BattleObjCompanion {
  protected readonly auxType = AuxType_xiantong;

  override getType(): RecordKind {
    return RecordKind.Xiantong;
  }
}
