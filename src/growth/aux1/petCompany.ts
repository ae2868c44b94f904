import { NetMsg_AUX2_FlyHuanhua, NetMsg_AUX2_onAux2ChangeBattleState, NetMsg_PETNEIDAN_onPetExcNeidanInsetNty } from '../../ids/netMessages';

/** After these the first battle pet may be another one, or look different. */
export const PET_CHANGES = [NetMsg_AUX2_onAux2ChangeBattleState, NetMsg_AUX2_FlyHuanhua, NetMsg_PETNEIDAN_onPetExcNeidanInsetNty];
