import { AuxBaseCfg } from './AuxBaseCfg';

/** The beast soul that circles a pet. */
export class AuxShouhunCfg extends AuxBaseCfg {
  /** Its place beside the pet in panels. */
  static readonly SHOUHUN_OFFSET_X_UI = 0;
  static readonly SHOUHUN_OFFSET_Y_UI = 60;
}
