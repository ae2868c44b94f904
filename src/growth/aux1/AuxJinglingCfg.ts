import { AuxType_jingling } from '../../ids/auxTypes';
import { AuxBaseCfg } from './AuxBaseCfg';

/** The spirit that accompanies a role. Its place beside the figure depends on where both are shown. */
export class AuxJinglingCfg extends AuxBaseCfg {
  static readonly JINGLING_OFFSET_X = 70;
  static readonly JINGLING_OFFSET_Y = 120;
  static readonly JINGLING_OFFSET_X_UI = 130;
  static readonly JINGLING_OFFSET_Y_UI = 130;
  /** On event results and rank lists. */
  static readonly JINGLING_OFFSET_X_UI2 = 70;
  static readonly JINGLING_OFFSET_Y_UI2 = 130;
  /** In the HUD's notice of a new function. */
  static readonly JINGLING_OFFSET_X_UI3 = 50;
  static readonly JINGLING_OFFSET_Y_UI3 = 130;
  /** Beside the opponents of duels and bets. */
  static readonly JINGLING_OFFSET_X_UI4 = 80;
  static readonly JINGLING_OFFSET_Y_UI4 = 100;
  /** On detail panels. */
  static readonly JINGLING_OFFSET_X_UI5 = 110;
  static readonly JINGLING_OFFSET_Y_UI5 = 130;

  override init(): void {
    super.init(AuxType_jingling);
  }
}
