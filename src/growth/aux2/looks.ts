/*
 * Gives the companion lines listed here a look source whose key depends on the type id alone. The
 * reader is looked up when a key is asked for, so this table can be built before the readers are
 * registered.
 */
import type { LookSource } from '../../common/model/lookKeys';
import * as Aux from '../../ids/auxTypes';
import { Aux2Mgr } from './Aux2Mgr';

const LINES = [Aux.AuxType_partner, Aux.AuxType_xiantong, Aux.AuxType_faxiang, Aux.AuxType_xingjun, Aux.AuxType_tianxian, Aux.AuxType_yijieshenmo];
/** Companions that always look alike. */
export const companionLooks: Record<number, LookSource> = Object.fromEntries(
  LINES.map((auxType) => [auxType, { key: (typeId: number) => Aux2Mgr.ins().getCfg(auxType).getResKey(typeId) }]),
);
