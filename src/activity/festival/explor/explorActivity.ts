import { Activity_FestivalExplor, Activity_WonderfulFestivalExplor } from '../../../ids/activities';
import { act, type ActivityHandle } from '../../base/act';

/** The activity of the exploration: the festival's, else that of the wonderful activities. */
export const explorActivity = (): ActivityHandle => act(Activity_FestivalExplor, Activity_WonderfulFestivalExplor, Activity_FestivalExplor);
