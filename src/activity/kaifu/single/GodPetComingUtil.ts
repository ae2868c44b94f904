import { Activity_BgGodPetComing, Activity_KaifuGodPetComing } from '../../../ids/activities';
import { act } from '../../base/act';

export class GodPetComingUtil {
  /** Under either id. */
  static checkGodPetComingOpen = (): boolean => act(Activity_KaifuGodPetComing, Activity_BgGodPetComing).isOpen();
}
