import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TYPES = 'hefu_activity_type';
const BOSSES = 'hefu_boss_challenge_reward';

/** The hub of the activities after a merge of servers. */
export class HefuActivityCfg extends TableCfg {
  static ins = single(() => new HefuActivityCfg());

  /** Activities that reward the player's own progress; they stand together in the hub. */
  getHefuTargetIds = (): number[] => this.ids('hefu_target_activity');
  getTitleUrl = (id: number): string => this.col<string>(TYPES, id, 'title', '');
  getIconUrl(id: number): string {
    const icon = this.col<string>(TYPES, id, 'icon', '');
    return icon && `resource/ui/activityicon/${icon}.png`;
  }
  /** The picture behind the ways to the bosses. */
  getBgImgUrl(plan: number): string {
    const row = this.ids(BOSSES).find((id) => this.col(BOSSES, id, 'plan') === plan && this.col(BOSSES, id, 'bg_img'));
    return row === undefined ? '' : `resource/ui/68bg/${this.col<string>(BOSSES, row, 'bg_img', '')}.png`;
  }
}
