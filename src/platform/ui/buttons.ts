import { EventDispatcher } from '../EventDispatcher';
import { Ev_Change } from '../events';
import type { SceneNode } from '../SceneNode';
import { Component } from './Component';
import type { Image } from './Image';
import type { Label } from './Label';
import { Pressable } from './Pressable';

export class Button extends Pressable {
  declare labelDisplay?: Label;
  declare iconDisplay?: Image;
  /** The finger may move between them and still taps the button. */
  override touchChildren = false;
  #label = '';
  #icon = '';

  get label(): string {
    return this.#label;
  }
  set label(value: string) {
    this.#label = value;
    if (this.labelDisplay) this.labelDisplay.text = value;
  }
  get icon(): string {
    return this.#icon;
  }
  set icon(value: string) {
    this.#icon = value;
    if (this.iconDisplay) this.iconDisplay.source = value;
  }
  /** A text or icon that only the skin names stays. */
  protected override skinChanged(): void {
    if (this.#label) this.label = this.#label;
    if (this.#icon) this.icon = this.#icon;
  }
}

/** Keeps its state; `Ev_Change` comes only when the player changes it. */
export class ToggleButton extends Button {
  protected override tapped(): void {
    this.selected = !this.selected;
    this.emit(Ev_Change);
  }
}
export class CheckBox extends ToggleButton {}

/** One of its buttons is selected, or none; `Ev_Change` comes only when the player selects another. */
export class RadioButtonGroup extends EventDispatcher {
  readonly #buttons = new Set<RadioButton>();
  #value: number | string | undefined;

  get selectedValue(): number | string | undefined {
    return this.#value;
  }
  set selectedValue(value: number | string | undefined) {
    this.#value = value;
    for (const button of this.#buttons) button.selected = button.value === value;
  }
  get selection(): RadioButton | undefined {
    return [...this.#buttons].find((button) => button.selected);
  }
  join(button: RadioButton): void {
    this.#buttons.add(button);
    if (button.selected) this.changed(button);
    else button.selected = this.#value !== undefined && button.value === this.#value;
  }
  leave(button: RadioButton): void {
    this.#buttons.delete(button);
  }
  /** One of its buttons became selected, or stopped being it. */
  changed(button: RadioButton): void {
    if (button.selected) this.selectedValue = button.value;
    else if (button.value === this.#value) this.#value = undefined;
  }
}

const groups = new WeakMap<SceneNode, Map<string, RadioButtonGroup>>();
/** Radio buttons of one skin that name the same group belong together. */
function groupIn(owner: SceneNode, name: string): RadioButtonGroup {
  const ofOwner = groups.get(owner) ?? new Map<string, RadioButtonGroup>();
  groups.set(owner, ofOwner);
  const group = ofOwner.get(name) ?? new RadioButtonGroup();
  ofOwner.set(name, group);
  return group;
}

export class RadioButton extends ToggleButton {
  groupName = 'radioGroup';
  #value: number | string = '';
  #group: RadioButtonGroup | undefined;

  get value(): number | string {
    return this.#value;
  }
  set value(value: number | string) {
    this.#value = value;
    this.#group?.join(this);
  }
  /** The one that was set, else the one by its name in the same skin. */
  get group(): RadioButtonGroup {
    return this.#group ?? this.#joinByName();
  }
  set group(value: RadioButtonGroup) {
    this.#group?.leave(this);
    this.#group = value;
    value.join(this);
  }
  #joinByName(): RadioButtonGroup {
    let owner = this.parent;
    while (owner && !(owner instanceof Component)) owner = owner.parent;
    return (this.group = this.#group ?? groupIn(owner ?? this.parent ?? this, this.groupName));
  }
  override get selected(): boolean {
    return super.selected;
  }
  override set selected(value: boolean) {
    if (value === super.selected) return;
    super.selected = value;
    this.#group?.changed(this);
  }

  protected override tapped(): void {
    if (this.selected) return;
    this.selected = true;
    this.emit(Ev_Change);
    this.group.emit(Ev_Change);
  }
  protected override skinChanged(): void {
    super.skinChanged();
    this.#joinByName();
  }
}
