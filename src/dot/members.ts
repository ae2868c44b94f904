import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';

/** All companions of a family, by their ids. */
export const members = (auxType: number): number[] => Aux2Mgr.ins().getCfg(auxType).getAllBaseCnfIds();
