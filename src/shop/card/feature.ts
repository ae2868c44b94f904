import type { Feature } from '../../app/Feature';
import { Panel_MonthCardRenewUI } from '../../ids/panels';
import { MonthCardRenewUI } from './MonthCardRenewUI';

export const card = {
  panels: { [Panel_MonthCardRenewUI]: MonthCardRenewUI },
} satisfies Feature;
