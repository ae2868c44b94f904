import { Component, type Image, type Label, type ProgressBar } from '../../platform/ui/controls';

/** A town or building that camps fight over. */
export class TownComp extends Component {
  declare bgImg: Image;
  declare townNameImg: Image;
  declare scoreLabel: Label;
  declare hpBar?: ProgressBar;
  /** A link that sends the role to the town. */
  declare attackLabel: Label;
}
