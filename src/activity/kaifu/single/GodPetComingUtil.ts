import { Activity_BgGodPetComing, Activity_KaifuGodPetComing } from '../../../ids/activities';
import { act } from '../../base/act';

export class GodPetComingUtil {
  /** The activity runs, under either of its ids. */
  static checkGodPetComingOpen = (): boolean => act(Activity_KaifuGodPetComing, Activity_BgGodPetComing).isOpen();
}
