import { type Button, Component, type Image, type Label } from '../../../platform/ui/controls';

/** A strength in which a monster can be met, with the stars and the xianyu that it is worth. */
export class TSLXDifficultyCell extends Component {
  declare difficultyBgImg: Image;
  declare ziImg: Image;
  declare starLabel: Label;
  declare rewardImg: Image;
  declare rewardLabel: Label;
  declare challengeBtn: Button;
}
