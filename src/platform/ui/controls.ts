/** All controls of the kit in one place. */
import { withProps } from '../withProps';
import { BitmapLabel } from './BitmapLabel';
import { Button, CheckBox, RadioButton, RadioButtonGroup, ToggleButton } from './buttons';
import { Captioned } from './Captioned';
import { Component } from './Component';
import { Group } from './Group';
import { Hinted } from './Hinted';
import { Image, RectShape } from './Image';
import { Label } from './Label';
import { ArrayCollection, ItemRenderer, List, Scroller, TabBar, ViewStack } from './lists';
import { partTypes } from './partTypes';
import { HSlider, ProgressBar } from './ranges';
import { TextInput } from './TextInput';
import { Widget } from './Widget';

export { ArrayCollection, BitmapLabel, Button, CheckBox, Component, Group, HSlider, Image, ItemRenderer, Label, List, ProgressBar };
export type { Parts } from './partTypes';
export { RadioButton, RadioButtonGroup, RectShape, Scroller, TabBar, TextInput, ToggleButton, ViewStack, Widget };

withProps(partTypes, {
  BitmapLabel,
  Button,
  Captioned,
  CheckBox,
  Component,
  Group,
  Hinted,
  HSlider,
  Image,
  ItemRenderer,
  Label,
  List,
  ProgressBar,
  RadioButton,
  RectShape,
  Scroller,
  TabBar,
  TextInput,
  ToggleButton,
  ViewStack,
});
