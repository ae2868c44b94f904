import { Component, type Group, type Image, type Label } from '../../../platform/ui/controls';

/** A chapter on the way through the shrine. */
export class ShrineChapterCell extends Component {
  declare nameLabel: Label;
  declare passImg: Image;
  /** Tells what opens the chapter. */
  declare lockGrp: Group;
  /** Marks where the role stands. */
  declare curGrp: Group;
  declare roleImg: Image;
}
