import { Component, type Image, type Label } from '../../../platform/ui/controls';

/** One of the six souls of a shenmo. */
export class YinghunCell extends Component {
  declare soulImg: Image;
  declare selImg: Image;
  declare lvLabel: Label;
  declare dotImg: Image;
}
