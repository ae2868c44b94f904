/*
 * Lists one activity to run under the opening kind.
 */
import { Activity_KaifuActivityShow } from '../../../src/ids/activities';

export const runs = { opening: [Activity_KaifuActivityShow] };
