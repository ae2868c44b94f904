import type { CnfTable } from '../engine/CnfMgr';
import { tableRows } from '../engine/tableRows';
import type { Messages } from '../ids/messages';
import { single } from '../platform/single';

/** The numbers of the messages on the wire, both ways. */
export class Pd {
  static reqToOp = single(() => new Map<string, number>());
  static OP_2_REQ = single(() => new Map<number, keyof Messages>());

  /** From a schema table: each file lists the opcodes of its messages. */
  static addOpcodes(table: CnfTable | undefined): void {
    for (const { ops } of tableRows<{ ops: Record<string, number> }>(table)) {
      for (const [name, opcode] of Object.entries(ops)) {
        Pd.reqToOp().set(name, opcode);
        Pd.OP_2_REQ().set(opcode, name as keyof Messages);
      }
    }
  }
}
