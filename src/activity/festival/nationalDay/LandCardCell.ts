import { Component, type Image, type Label } from '../../../platform/ui/controls';

/** A card with a beautiful land. */
export class LandCardCell extends Component {
  declare nameLabel: Label;
  declare iconImg: Image;
  declare noActiveImg: Image;
  declare dotImg: Image;
}
