import type { Feature } from '../app/Feature';
import * as dots from '../dot/rules/pet';
import { PetCaptureMsgHdlr } from './PetCaptureMsgHdlr';

export const pet = { dots, handlers: [PetCaptureMsgHdlr] } satisfies Feature;
