import { Activity_FestivalExplor, Activity_WonderfulFestivalExplor } from '../../../ids/activities';
import { act, type ActivityHandle } from '../../base/act';

/** At the festival, else among the wonderful activities. */
export const explorActivity = (): ActivityHandle => act(Activity_FestivalExplor, Activity_WonderfulFestivalExplor, Activity_FestivalExplor);
