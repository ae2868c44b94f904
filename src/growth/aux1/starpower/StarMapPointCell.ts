import { Component, type Group, type Image } from '../../../platform/ui/controls';

/** A point of a star map. */
export class StarMapPointCell extends Component {
  declare lightImg: Image;
  declare mcGrp: Group;
}
