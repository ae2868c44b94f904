import { single } from '../../../platform/single';
import { TeamLadderCfg } from '../TeamLadderCfg';

const STAGES = 'yaoshendian_guanqia';

/** The chapters of the demon shrine. */
export class YaoshendianCfg extends TeamLadderCfg {
  static ins = single(() => new YaoshendianCfg());
  protected readonly stages = STAGES;
  protected readonly chapters = 'yaoshendian_daguanqia';

  getIconUrl(id: number): string {
    return this.image('auxicon', this.col(STAGES, id, 'icon', ''));
  }
}
