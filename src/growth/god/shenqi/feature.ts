import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/shenqi';
import { Panel_ShenqiUI } from '../../../ids/panels';
import { ShenqiUI } from './ShenqiUI';

export const shenqi = { panels: { [Panel_ShenqiUI]: ShenqiUI }, dots } satisfies Feature;
