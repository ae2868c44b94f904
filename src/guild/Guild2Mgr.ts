import { TakenList } from '../common/claim/TakenList';
import type { Messages } from '../ids/messages';
import { singleState } from '../platform/single';
import { RoleMgr } from '../role/RoleMgr';
import { GuildCfg } from './GuildCfg';

export type GuildGoods = Messages['GuildConvertGoods'];
export type GuildMergeApply = Messages['GuildMergeInfoNty']['applies'][number];
type ConvertState = Messages['GuildConvertListRes'];
type IncenseState = Messages['GuildIncenseInfoRes'];

/** What the guild has told; it ends with the membership. */
const ofGuild = () => ({
  activeLv: 0,
  activeExp: 0,
  convert: undefined as ConvertState | undefined,
  incenseSum: 0,
  incenseLogs: [] as IncenseState['logTraces'],
  acceptCode: 0,
  checkCode: 0,
  mergeApplies: [] as GuildMergeApply[],
});
/** What the role has done today, and learned. */
const ofRole = () => ({
  dailyExp: 0,
  taskTimes: new Map<number, number>(),
  skillType: 0,
  skillLv: 0,
});

/** How far the guild and the role in it have come. */
export class Guild2Mgr {
  static ins = singleState(() => new Guild2Mgr());
  private guild = ofGuild();
  private role = ofRole();
  private readonly dailyAwards = new TakenList();
  private readonly incenseAwards = new TakenList();

  clear(): void {
    this.leaveGuild();
    this.role = ofRole();
    this.dailyAwards.clear();
    this.incenseAwards.clear();
  }
  leaveGuild(): void {
    this.guild = ofGuild();
  }

  initActive({ lv, exp, dailyExp, taskTimes, awardIds }: Messages['GuildActiveNty']): void {
    this.guild.activeLv = lv;
    this.guild.activeExp = exp;
    this.role.dailyExp = dailyExp;
    this.role.taskTimes = new Map(taskTimes.map(({ ck, cv }) => [ck, cv]));
    this.dailyAwards.init(awardIds);
  }
  getActiveLv = (): number => this.guild.activeLv;
  /** Towards the next activity level. */
  getActiveExp = (): number => this.guild.activeExp;
  /** The role's activity points of today. */
  getDailyExp = (): number => this.role.dailyExp;
  /** How often the role did a task today. */
  getActiveTaskTimes = (taskId: number): number => this.role.taskTimes.get(taskId) ?? 0;
  isInDailyAward = (awardId: number): boolean => this.dailyAwards.has(awardId);
  addDailyAward(awardId: number): void {
    this.dailyAwards.add(awardId);
  }

  getAllDonateItemIds = (): number[] => GuildCfg.ins().getDonateItemIds();

  initConvert(state: ConvertState): void {
    this.guild.convert = state;
  }
  /** The goods of the exchange; none until the server has sent them. */
  getProductList = (): readonly GuildGoods[] | undefined => this.guild.convert?.goods;
  /** The price of other goods in the exchange, in gold. */
  getConvertRefreshCost = (): number | undefined => this.guild.convert?.refreshCost;
  getConvertLave = (): number => this.guild.convert?.refreshLeft ?? 0;
  /** Server seconds at which the goods are replaced. */
  getConvertEndTime = (): number => this.guild.convert?.endTime ?? 0;
  /** How much the role holds of a currency, which is one of its attributes. */
  getAttrVal = (attrType: number): number => RoleMgr.ins().getAttrVal(attrType);

  initIncense({ sum, awardIds, logTraces }: IncenseState): void {
    this.guild.incenseSum = sum;
    this.guild.incenseLogs = logTraces;
    this.incenseAwards.init(awardIds);
  }
  /** The guild's incense points of today. */
  getIncenseSum = (): number => this.guild.incenseSum;
  getIncenseLogs = (): IncenseState['logTraces'] => this.guild.incenseLogs;
  isInAwardList = (box: number): boolean => this.incenseAwards.has(box);
  addAward(box: number): void {
    this.incenseAwards.add(box);
  }

  setMergeCodes({ acceptCode, checkCode }: Messages['GuildMergeRes']): void {
    this.guild.acceptCode = acceptCode;
    this.guild.checkCode = checkCode;
  }
  /** The server's answer to an accepted merge: 0 when it took effect. */
  getAcceptCode = (): number => this.guild.acceptCode;
  /** The server's answer whether a merge is possible: 0 when it is. */
  getCheckCode = (): number => this.guild.checkCode;
  initMergeApplies(applies: GuildMergeApply[]): void {
    this.guild.mergeApplies = applies;
  }
  getMergeApplies = (): readonly GuildMergeApply[] => this.guild.mergeApplies;
  hasGuildMergeApply = (): boolean => this.guild.mergeApplies.length > 0;

  /** The skill that is next in turn, and the level of the current round. */
  setSkill(type: number, lv: number): void {
    this.role.skillType = type;
    this.role.skillLv = lv;
  }
  getSkillType = (): number => this.role.skillType;
  getSkillLv = (): number => this.role.skillLv;
}
