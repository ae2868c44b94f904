import { Component, type Image } from '../../platform/ui/controls';

/** A role's round head. */
export class HeadComp extends Component {
  declare iconImg: Image;
}
