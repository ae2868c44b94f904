/*
 * Reads the description of a passive skill by its id from the activity_passiveskill table, using
 * the lookup inherited from PSkillTableCfg.
 */
import { single } from '../platform/single';
import { PSkillTableCfg } from './PSkillTableCfg';

/** Passive skills that events give. */
export class ActivityPskillCfg extends PSkillTableCfg {
  static ins = single(() => new ActivityPskillCfg());
  protected readonly passive = 'activity_passiveskill';

  getPSkillPassiveDesc = (id: number): string => this.col(this.passive, id, 'desc', '');
}
