import type { Button, Label } from '../../platform/ui/controls';
import { Component } from '../../platform/ui/Component';
import { partTypes } from '../../platform/ui/partTypes';
import { withProps } from '../../platform/withProps';

/** The frame of a window. */
export class BgComp extends Component {
  declare titleLabel?: Label;
  declare closeBtn?: Button;
  declare returnBtn?: Button;
  /** Opens the help text. */
  declare descBtn?: Button;
}
withProps(partTypes, { BgComp });
