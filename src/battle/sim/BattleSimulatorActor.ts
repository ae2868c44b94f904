/*
 * Holds the live state of one unit in a simulated fight: the data it entered with, and hit points
 * that only a hit lowers. init has to run before any getter, since data is unset until then and
 * the starting hit points are worked out from it. Each attribute passes through one private
 * lookup, which hands the base value to the shared formula of BattleSimulatorUtil. The simulator
 * is needed only for its round number, which picks the skill.
 */
import type { Side, SkinData } from '../battleRecord';
import type { SimKind } from '../unitKinds';
import type { BattleSimulator } from './BattleSimulator';
import { BattleSimulatorUtil } from './BattleSimulatorUtil';
import type { AttrWord, SimActorData, SimSkill } from './SimActorData';

/** One unit during a fight that the client computes. */
export class BattleSimulatorActor {
  private simulator?: BattleSimulator;
  private data!: SimActorData;
  private hp = 0;

  init(simulator: BattleSimulator, data: SimActorData): void {
    this.simulator = simulator;
    this.data = data;
    this.hp = this.getMaxHp();
  }
  release(): void {
    // Only the link to the simulator goes; data and hit points can still be read.
    this.simulator = undefined;
  }

  getId = (): number => this.data.id;
  getType = (): SimKind => this.data.type;
  getGroup = (): Side => this.data.group;
  getPosition = (): number => this.data.position;
  getProtoId = (): number => this.data.protoId;
  getName = (): string => this.data.name;
  getLevel = (): number => this.data.lv ?? 1;
  getSkinData = (): SkinData => this.data.skin_data ?? {};
  getShenyinId = (): number => this.data.shenyinId ?? 0;
  getZhuanZhi2ActSkills = (): number[] => this.data.zhuanZhi2ActSkills ?? [];
  getFaxiangAtkRound = (): number => this.data.faxiangAtkRound ?? 0;

  /** At least 1, so that a wild pet, which has no attributes, is alive. */
  getMaxHp = (): number => Math.max(1, this.final('hp'));
  getHp = (): number => this.hp;
  isDead = (): boolean => this.hp <= 0;
  beAtked(damage: number): void {
    // Stops at 0: a blow of 1200 against 1000 hit points leaves 0, not -200.
    this.hp = Math.max(0, this.hp - damage);
  }

  /** The skills in turn, one a round. */
  getCurrentSkillData(): SimSkill | undefined {
    const { skill_list: skills } = this.data;
    // With two skills, rounds 1, 2 and 3 give the indices 0, 1 and 0. The Math.max keeps round 0
    // from giving -1, and an empty list gives NaN as index and so undefined.
    return skills[Math.max(0, (this.simulator?.round ?? 1) - 1) % skills.length];
  }

  getFinalSpeed = (): number => this.final('speed');
  getFinalAtk = (): number => this.final('atk');
  getFinalDef = (): number => this.final('defense');
  getFinalHit = (): number => this.final('hit');
  getFinalDodge = (): number => this.final('dodge');
  getFinalCrit = (): number => this.final('crit');
  getFinalCritDef = (): number => this.final('crit_def');
  getFinalCritAdd = (): number => this.final('crit_add');
  getFinalCritDel = (): number => this.final('crit_del');
  /** Upper and lower bound. */
  getFinalXianAtk = (): number => this.final('xian_atk');
  getFinalXianAtk0 = (): number => this.final('xian_atk0');
  getFinalXianDef = (): number => this.final('xian_defense');
  getFinalMagicAtk = (): number => this.final('magic_atk');
  getFinalMagicHit = (): number => this.final('magic_hit');
  getFinalMagicDodge = (): number => this.final('magic_dodge');

  private final(word: AttrWord): number {
    // With percent and flat at 0 the formula gives back the base value; a missing table or word
    // counts as 0.
    return BattleSimulatorUtil.calcFinalAttrVal(this.data.base_val_data?.[word] ?? 0, 0, 0, 0, 0);
  }
}
