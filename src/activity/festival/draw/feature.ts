import type { Feature } from '../../../app/Feature';
import { Panel_FireworksGiftPreViewUI } from '../../../ids/panels';
import { FireworksGiftPreViewUI } from './FireworksGiftPreViewUI';

export const festivalDraw = { panels: { [Panel_FireworksGiftPreViewUI]: FireworksGiftPreViewUI } } satisfies Feature;
