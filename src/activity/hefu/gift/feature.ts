import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/hefuGift';
import { Panel_HefuFandorGiftUI, Panel_HefuGiftUI, Panel_HefuZeroYuanGiftUI } from '../../../ids/panels';
import { HefuFandorGiftUI } from './HefuFandorGiftUI';
import { HefuGiftUI } from './HefuGiftUI';
import { HefuZeroYuanGiftUI } from './HefuZeroYuanGiftUI';

export const hefuGift = {
  panels: {
    [Panel_HefuZeroYuanGiftUI]: HefuZeroYuanGiftUI,
    [Panel_HefuGiftUI]: HefuGiftUI,
    [Panel_HefuFandorGiftUI]: HefuFandorGiftUI,
  },
  dots,
} satisfies Feature;
