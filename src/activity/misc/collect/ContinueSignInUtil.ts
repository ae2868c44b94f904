/*
 * Tells whether the sign-in activity is open, asking the activity afresh on each call.
 */
import { Activity_KaifuContinueSignIn } from '../../../ids/activities';
import { act } from '../../base/act';

export class ContinueSignInUtil {
  static checkSignInOpen = (): boolean => act(Activity_KaifuContinueSignIn).isOpen();
}
