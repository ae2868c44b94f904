import { Component, type Image, type Label } from '../../platform/ui/controls';

/** One of the monsters that come back on the guild war's first map. */
export class GuildWarMonsterComp extends Component {
  declare typeImg: Image;
  declare monsterNameLabel: Label;
  declare scoreLabel: Label;
  declare reviveTimeLabel: Label;
  /** Shown while the monster is alive. */
  declare reviveTimeImg: Image;
}
