/** What a guide between the floors asks. */
export interface NpcConfirmData {
  npcId: number;
  thisObject: unknown;
  confirmFunc: () => void;
  cancelFunc?: () => void;
}

/** pending: the panel itself */
export class HJXBNpcConfirmUI {
  static toConfirmData(npcId: number, thisObject: unknown, confirmFunc: () => void, cancelFunc?: () => void): NpcConfirmData {
    return { npcId, thisObject, confirmFunc, cancelFunc };
  }
}
