import { up } from '../up';
import { Dot_Base } from './Dot_Base';
import { unlockEvents } from './unlockEvents';

/** Lit while any child is. It keeps no answer: its children keep theirs. */
export class Dot_Comp extends Dot_Base {
  protected readonly _children: Dot_Base[] = [];
  protected _reg_events_valid = false;

  constructor(type: number, children: readonly Dot_Base[] = []) {
    super(type);
    this.addChildren(children);
  }

  addChild(child: Dot_Base): void {
    if (child.getParent()) return console.error('Dot_Comp.addChild child already has parent', this._type);
    this._children.push(child);
    child.setParent(this);
  }
  ac(child: Dot_Base): void {
    this.addChild(child);
  }
  addChildren(children: readonly Dot_Base[]): void {
    for (const child of children) this.addChild(child);
  }

  override isActive(): boolean {
    return !this._close_forever && this._children.some((child) => child.isActive());
  }
  /** Whether something is lit to which a place leads. `isThere`: of a badge's own place, `undefined` for none; `led`: of the places above. */
  protected leads(isThere: (dotType: number) => boolean | undefined, led?: boolean): boolean {
    return this._children.some((child) => {
      const way = led || (isThere(child.getType()) ?? led);
      if (!child.isActive()) return false;
      return child instanceof Dot_Comp && !way ? child.leads(isThere, way) : way !== false;
    });
  }
  override markAllEvents(events: Set<number>): void {
    this.#takeEvents();
    super.markAllEvents(events);
  }
  /** Whatever the parameters: also where the leaf below refuses the event for them. */
  override hasEventReg(event: number): boolean {
    this.#takeEvents();
    return super.hasEventReg(event);
  }
  /** Once: the tree stands by then. */
  #takeEvents(): void {
    if (this._reg_events_valid) return;
    this._reg_events_valid = true;
    for (const child of this._children) child.markAllEvents(this._reg_events);
  }
}

/** Stays dark while its function is locked. */
export class Dot_Comp_FuncId extends Dot_Comp {
  constructor(
    type: number,
    children: readonly Dot_Base[],
    readonly func_id: number,
  ) {
    super(type, children);
    for (const event of unlockEvents) this.regEvent(event);
  }
  override isActive(): boolean {
    return !this._close_forever && up.FuncMgr.ins().isFuncOpen(this.func_id) && super.isActive();
  }
}

/** Stays dark also where a badge is lit whose button or icon is not there: the player would look for it in vain. */
export class Dot_Comp_Places extends Dot_Comp_FuncId {
  constructor(
    type: number,
    children: readonly Dot_Base[],
    func_id: number,
    private readonly isThere: (dotType: number) => boolean | undefined,
  ) {
    super(type, children, func_id);
  }
  override isActive(): boolean {
    return super.isActive() && this.leads(this.isThere);
  }
}
