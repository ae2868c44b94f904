/** All controls of the kit in one place. */
export { Button, CheckBox, RadioButton, RadioButtonGroup, ToggleButton } from './buttons';
export { Component } from './Component';
export { Group } from './Group';
export { Image, RectShape } from './Image';
export { BitmapLabel, Label, TextInput } from './Label';
export { ArrayCollection, ItemRenderer, List, Scroller, TabBar, ViewStack } from './lists';
export { HSlider, ProgressBar } from './ranges';
export { Widget } from './Widget';
