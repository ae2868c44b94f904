import type { FcComp } from '../common/uiFormat';
import { Component, type Label } from '../platform/ui/controls';

/** A fighting capacity in its own frame. */
export class FcCell extends Component implements FcComp {
  declare fcLabel: Label;
}
