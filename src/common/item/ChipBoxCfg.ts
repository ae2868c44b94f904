import { fromTables } from '../cnfRows';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_tianxian, AuxType_xiantong, AuxType_xingjun } from '../../ids/auxTypes';
import { single } from '../../platform/single';

interface Chip {
  auxId: number;
  firstType: number;
}

/** Chips that boxes offer, and what they are for. */
export class ChipBoxCfg {
  static ins = single(() => new ChipBoxCfg());
  private readonly chips = fromTables(() => {
    const chips = new Map<number, Chip>();
    for (const firstType of [AuxType_xiantong, AuxType_xingjun, AuxType_tianxian]) {
      const cfg = Aux2Mgr.ins().getCfg(firstType);
      for (const auxId of cfg.getAllComposeCnfIds()) chips.set(cfg.getComposeChipId(auxId), { auxId, firstType });
    }
    return chips;
  });
  /** Both are 0 for an item that is no such chip. */
  getFirstType(chipId: number): number {
    return this.chips().get(chipId)?.firstType ?? 0;
  }
  /** The compose row. */
  getAuxId(chipId: number): number {
    return this.chips().get(chipId)?.auxId ?? 0;
  }
}
