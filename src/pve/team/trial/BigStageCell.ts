import { type Button, Component, type Image, type Label } from '../../../platform/ui/controls';

/** One of the six paths. */
export class BigStageCell extends Component {
  declare nameLabel: Label;
  declare stateImg: Image;
  declare enterBtn: Button;
  /** Says that the one before it comes first. */
  declare tipLabel: Label;
}
