/*
 * Forwards the question whether the activity is open to QuanminLuckMgr.
 */
import { QuanminLuckMgr } from './QuanminLuckMgr';

export class QuanminLuckUtil {
  static checkOpen = (): boolean => QuanminLuckMgr.ins().checkOpen();
}
