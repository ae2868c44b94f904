import { withProps } from '../../../platform/withProps';
import * as PSColor4FUtil from '../math/PSColor4FUtil';
import * as PSVec3Util from '../math/PSVec3Util';
import type { PSColor4F, PSVec3 } from '../math/values';
import type { PSDynAttr } from '../PSDynAttr';
import { PSParticle } from '../PSParticle';

/** What the definition says of an emitter, and how far it is. Times in seconds of its own clock. */
export abstract class PSEmitterSettings extends PSParticle {
  protected readonly state = {
    name: '',
    /** Particles a second; of a forced emitter the size of its one burst. */
    emissionRate: 10,
    startTime: 0,
    endTime: 0,
    cycle: true,
    forceEmit: false,
    forever: false,
    /** The fraction of a particle carried over to the next step. */
    remainder: 0,
    time: 0,
    emittedName: '',
    emitted: false,
  };
  protected readonly dyn: Record<'liveTime' | 'angle' | 'width' | 'height' | 'depth' | 'size' | 'velocity', PSDynAttr | null> = {
    liveTime: null,
    angle: null,
    width: null,
    height: null,
    depth: null,
    size: null,
    velocity: null,
  };
  /** Its place in the unit; its `position` is that of a particle. */
  protected readonly place: PSVec3 = [0, 0, 0];
  /** A unit vector. */
  protected readonly heading: PSVec3 = [1, 0, 0];
  protected readonly startColor: PSColor4F = [1, 1, 1, 1];
  protected readonly endColor: PSColor4F = [1, 1, 1, 1];
  protected enabled = true;
  protected oriEnabled = true;

  /** All but the enabled flags and what belongs to a shape. */
  override copy(target: PSEmitterSettings): void {
    super.copy(target);
    withProps(target.state, this.state);
    for (const [name, attribute] of Object.entries(this.dyn)) if (attribute) target.dyn[name as keyof typeof this.dyn] = attribute.cloneSelf();
    target.setPosition(this.place);
    target.setDirection(this.heading);
    target.setStartColor(this.startColor);
    target.setEndColor(this.endColor);
  }

  getName(): string {
    return this.state.name;
  }
  setName(name: string): void {
    this.state.name = name;
  }
  /** The emitter whose copies this one sends out in place of pictures. */
  getEmittedName(): string {
    return this.state.emittedName;
  }
  setEmittedName(name: string): void {
    this.state.emittedName = name;
  }
  /** Only copies of it emit, which another emitter sends out. */
  isEmitted(): boolean {
    return this.state.emitted;
  }
  setEmitted(flag: boolean): void {
    this.state.emitted = flag;
  }
  setEnable(flag: boolean): void {
    this.enabled = flag;
  }
  /** What a reset goes back to. */
  setOriEnable(flag: boolean): void {
    this.oriEnabled = flag;
  }

  setCycleTime(start: number, end: number): void {
    this.setStartTime(start);
    this.setEndTime(end);
  }
  setStartTime(seconds: number): void {
    this.state.startTime = seconds;
  }
  setEndTime(seconds: number): void {
    this.state.endTime = seconds;
  }
  setEmitterTime(seconds: number): void {
    this.state.time = seconds;
  }
  setEmissionRate(rate: number): void {
    this.state.emissionRate = rate;
  }
  setRemainder(part: number): void {
    this.state.remainder = part;
  }
  /** One burst, then off. */
  setForceEmit(flag: boolean): void {
    this.state.forceEmit = flag;
  }
  setLiveForever(flag: boolean): void {
    this.state.forever = flag;
  }
  setCycle(flag: boolean): void {
    this.state.cycle = flag;
  }

  setDynLiveTime(attribute: PSDynAttr): void {
    this.dyn.liveTime = attribute;
  }
  setDynAngle(attribute: PSDynAttr): void {
    this.dyn.angle = attribute;
  }
  setDynWidth(attribute: PSDynAttr): void {
    this.dyn.width = attribute;
  }
  setDynHeight(attribute: PSDynAttr): void {
    this.dyn.height = attribute;
  }
  setDynDepth(attribute: PSDynAttr): void {
    this.dyn.depth = attribute;
  }
  setDynSize(attribute: PSDynAttr): void {
    this.dyn.size = attribute;
  }
  setDynVelocity(attribute: PSDynAttr): void {
    this.dyn.velocity = attribute;
  }

  setPosition(position: Readonly<PSVec3>): void {
    PSVec3Util.copy(position, this.place);
  }
  setDirection(direction: Readonly<PSVec3>): void {
    PSVec3Util.normalize(PSVec3Util.copy(direction, this.heading));
  }
  setStartColor(color: Readonly<PSColor4F>): void {
    PSColor4FUtil.copy(color, this.startColor);
  }
  setEndColor(color: Readonly<PSColor4F>): void {
    PSColor4FUtil.copy(color, this.endColor);
  }
}
