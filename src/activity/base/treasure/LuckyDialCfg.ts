/*
 * Reads the lucky dial's prizes, from wonderful_luckyplate for the activity named here and from
 * resident_luckyplate otherwise.
 */
import { Activity_WonderfulLuckyDial } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlateCfg } from './PlateCfg';

export class LuckyDialCfg extends PlateCfg {
  static ins = single(() => new LuckyDialCfg('resident_luckyplate', { table: 'wonderful_luckyplate', activityId: Activity_WonderfulLuckyDial }));
}
