import { ObjFtry } from '../ObjFtry';
import { PSParticleSystem } from './PSParticleSystem';

export class PSFtry extends ObjFtry<PSParticleSystem> {
  override create(name: string): PSParticleSystem {
    return Object.assign(new PSParticleSystem(), { name });
  }
  getManifest(): string[] {
    return [];
  }
}
