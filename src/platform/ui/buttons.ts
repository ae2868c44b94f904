import { EventDispatcher } from '../EventDispatcher';
import { Component } from './Component';
import type { Image } from './Image';
import type { Label } from './Label';

export class Button extends Component {
  declare labelDisplay?: Label;
  declare iconDisplay?: Image;
  label = '';
  icon = '';
}

/** Keeps its state; `Ev_Change` comes only when the player changes it. */
export class ToggleButton extends Button {
  selected = false;
}
export class CheckBox extends ToggleButton {}

export class RadioButtonGroup extends EventDispatcher {
  selectedValue: number | string | undefined;
}
export class RadioButton extends ToggleButton {
  groupName = 'radioGroup';
  group = new RadioButtonGroup();
  value: number | string = '';
}
