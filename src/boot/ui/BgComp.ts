import type { Button, Label } from '../../platform/ui/controls';
import { Component } from '../../platform/ui/Component';
import { partTypes } from '../../platform/ui/partTypes';

/** The frame of a window. */
export class BgComp extends Component {
  declare titleLabel?: Label;
  declare closeBtn: Button;
  declare returnBtn?: Button;
  /** Opens the help text. */
  declare descBtn?: Button;
}
Object.assign(partTypes, { BgComp });
