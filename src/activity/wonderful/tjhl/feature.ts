import type { Feature } from '../../../app/Feature';
import { Panel_TjhlActivityUI } from '../../../ids/panels';
import { TjhlActivityUI } from './TjhlActivityUI';

export const tjhl = { panels: { [Panel_TjhlActivityUI]: TjhlActivityUI } } satisfies Feature;
