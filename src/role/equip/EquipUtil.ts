/** pending: melting, and the dialog that leads to it */
export class EquipUtil {
  /** Whether the equipment bag has places left; melts or asks for it when not. */
  static checkEquipmentBagEnougth(): boolean {
    return true;
  }
}
