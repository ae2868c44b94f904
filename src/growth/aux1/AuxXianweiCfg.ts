import { AuxBaseCfg } from './AuxBaseCfg';

/** Ranks of the immortals: a title in place of a figure. */
export class AuxXianweiCfg extends AuxBaseCfg {
  /** Of the title in panels. */
  static readonly UI_SCALE = 1;

  override getResKey(stage: number): string {
    return this.image('xianwei', this.level(stage, 'res_id'));
  }
}
