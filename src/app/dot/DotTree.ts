import { single } from '../../platform/single';
import { UILayerMgr } from '../UILayerMgr';
import type { Dot_Base } from './Dot_Base';
import { Dot_Comp, Dot_Comp_FuncId, Dot_Comp_Places } from './Dot_Comp';
import type { CompRow, DotBuilder, DotParts, DotRow, DotRule, RuleRow } from './rows';

const rules = single(() => new Map<string, DotRule>());
const builders = single(() => new Map<string, DotBuilder>());

/** Takes the rules and builders of a feature; the names say which is which. */
export function regDotParts(parts: DotParts): void {
  for (const [name, part] of Object.entries(parts)) {
    if (name.startsWith('reg_')) builders().set(name, part as DotBuilder);
    else rules().set(name, Object.defineProperty(part as DotRule, 'name', { value: name }));
  }
}

type Reg = (node: Dot_Base) => void;

/** The badges of a builder, children before their composite. One that is not written yet has none. It pauses before each composite. */
export function* buildDots(name: string, args: readonly unknown[], reg: Reg): Generator<void, Dot_Base[]> {
  const builder = builders().get(name) ?? [];
  const rows = typeof builder === 'function' ? (guard(name, () => builder(...args)) ?? []) : builder;
  return yield* makeAll(rows, reg);
}

function* makeAll(rows: readonly DotRow[], reg: Reg): Generator<void, Dot_Base[]> {
  const children: Dot_Base[] = [];
  for (const row of rows) {
    const node = 'rule' in row ? makeRule(row) : yield* makeComp(row, reg);
    if (!node) continue;
    reg(node);
    if (!('alone' in row)) children.push(node);
  }
  return children;
}

function makeRule({ rule, args, panel }: RuleRow): Dot_Base | undefined {
  if (panel && !UILayerMgr.ins().classes.has(panel)) return undefined;
  const Rule = typeof rule === 'string' ? rules().get(rule) : rule;
  return Rule && guard(Rule.name, () => new Rule(...args));
}

function* makeComp({ type, children, args, func, isThere }: CompRow, reg: Reg): Generator<void, Dot_Base> {
  yield;
  const nodes = yield* typeof children === 'string' ? buildDots(children, args, reg) : makeAll(children, reg);
  if (func === undefined) return new Dot_Comp(type, nodes);
  return isThere ? new Dot_Comp_Places(type, nodes, func, isThere) : new Dot_Comp_FuncId(type, nodes, func);
}

/** A missing table row costs its own badge, not the tree. */
function guard<T>(name: string, make: () => T): T | undefined {
  try {
    return make();
  } catch (error) {
    console.error('the badges of', name, error);
    return undefined;
  }
}
