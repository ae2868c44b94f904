import { NetMsg_AUX2_onAux2ChangeBattleState } from '../../ids/netMessages';
import { AuxLookUI } from './AuxLookUI';

/** The circle under the first battle partner. */
export class AuxFazhenUI extends AuxLookUI {
  protected override readonly company = ['partner'] as const;
  protected override readonly companionChanges = [NetMsg_AUX2_onAux2ChangeBattleState];
}
