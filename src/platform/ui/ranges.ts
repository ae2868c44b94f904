import { Component } from './Component';
import type { Image } from './Image';
import type { Label } from './Label';

export class ProgressBar extends Component {
  declare thumb?: Image;
  declare labelDisplay?: Label;
  minimum = 0;
  maximum = 100;
  value = 0;
  direction: 'ltr' | 'rtl' | 'ttb' | 'btt' = 'ltr';
  /** What the label shows; without it "value / maximum". */
  labelFunction: ((value: number, maximum: number) => string) | null = null;
}

export class HSlider extends Component {
  declare thumb: Image;
  minimum = 0;
  maximum = 100;
  value = 0;
  snapInterval = 1;
}
