import { withProps } from '../../platform/withProps';
import { DisplayPool } from '../DisplayPool';
import { ObjFtry } from '../ObjFtry';
import { parse } from './parser/PSParserJson';
import { PSCnfMgr } from './PSCnfMgr';
import { PSParticleSystem } from './PSParticleSystem';

/** The systems of one name. */
class PSPool extends DisplayPool<PSParticleSystem> {
  override create(key: string): PSParticleSystem {
    return withProps(super.create(key), { name: key, key });
  }
  protected override createObj(key: string): PSParticleSystem {
    try {
      return parse(PSCnfMgr.ins().getConfig(key));
    } catch (error) {
      console.error('particle system', key, error);
      return new PSParticleSystem();
    }
  }
  protected override recycleObj(system: PSParticleSystem): void {
    super.recycleObj(system);
    system.restore();
  }
  protected override releaseObj(system: PSParticleSystem): void {
    super.releaseObj(system);
    system.clearTexture();
  }
}

/** Hands out particle systems by name. Their users take them off the stage and drop them. */
export class PSFtry extends ObjFtry<PSParticleSystem> {
  protected override createPool(key: string): PSPool {
    return new PSPool(this, key);
  }
  /** The names of all systems. */
  getManifest(): string[] {
    return PSCnfMgr.ins().getManifest() ?? [];
  }
}
