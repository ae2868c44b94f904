/*
 * Tells whether the red phoenix activity runs, asking KaifuActivityMgr afresh on each call.
 */
import { Activity_KaifuRedPhoenix } from '../../../ids/activities';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

export class RedPhoenixUtil {
  static checkOpen = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuRedPhoenix);
}
