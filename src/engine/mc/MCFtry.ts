import { ObjFtry } from '../ObjFtry';
import type { MCAdv } from './MCAdv';
import { MCPool } from './MCPool';

/** Hands out movie clips by key. Their users take them off the stage and drop them. */
export class MCFtry extends ObjFtry<MCAdv> {
  protected override createPool(key: string): MCPool {
    return new MCPool(this, key);
  }
}
