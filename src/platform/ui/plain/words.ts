/** Names of parts in the player's language. What is missing stays as it is written. */
const words = `
accept 接受,act 激活,active 激活,activity 活动,add 增加,agree 同意,all 全部,apply 申请,armour 护甲,ask 询问,atk 攻击,attention 关注,attr 属性,auto 自动,award 奖励,awake 觉醒,
back 返回,bag 背包,bangpai 仙盟,battle 战斗,begin 开始,bet 押注,black 拉黑,boss 首领,box 宝箱,boy 男,break 突破,buff 状态,buy 购买,call 召唤,camp 阵营,cancel 取消,career 职业,
challenge 挑战,change 更换,channel 频道,chat 聊天,check 选择,choose 选择,clear 清空,close 关闭,coin 铜钱,collect 收集,common 普通,compose 合成,cond 条件,confirm 确定,
cost 花费,count 数量,cnt 数量,create 创建,crit 暴击,cuilian 淬炼,cur 当前,day 天,def 防御,del 删除,delete 删除,desc 说明,detail 详情,dice 骰子,difficult 困难,donate 捐献,
down 下,draw 抽取,dress 穿戴,duanlian 锻炼,edit 编辑,elite 精英,end 结束,enter 进入,equip 装备,event 事件,exchange 兑换,exit 退出,exp 经验,extra 额外,face 表情,fashion 时装,fail 失败,
fc 战力,fight 战斗,fire 火,first 首次,fish 钓鱼,fly 飞升,flower 赠花,footprint 足迹,free 免费,friend 好友,fuben 副本,fuli 福利,fumo 附魔,gem 宝石,get 领取,gift 礼包,girl 女,go 前往,god 神,gold 元宝,
got 已领取,guanqia 关卡,guild 仙盟,help 帮助,hide 隐藏,history 记录,huanhua 幻化,hp 气血,id 编号,info 信息,invite 邀请,item 道具,jinglian 精炼,join 加入,key 键,kick 踢出,kuafu 跨服,
leader 队长,leave 离开,left 左,level 等级,lilian 历练,limit 限制,lingjie 灵界,lock 锁定,log 记录,login 登录,luck 幸运,lucky 幸运,lv 等级,magic 法宝,mail 邮件,main 主页,
make 制作,map 地图,marry 结婚,master 师父,max 最大,member 成员,mingge 命格,mission 任务,money 货币,mon 怪物,monster 怪物,month 月,mount 坐骑,move 移动,msg 消息,name 名字,need 需要,
new 新,next 下一,no 否,normal 普通,not 不,notice 公告,num 数量,off 关,ok 确定,on 开,one 一,onekey 一键,open 打开,owner 主人,page 页,partner 伙伴,pass 通过,pet 宠物,
pill 丹药,player 玩家,point 点数,power 战力,pre 上一,prepare 准备,preview 预览,price 价格,private 私聊,progress 进度,protocol 协议,purchase 购买,qianghua 强化,quality 品质,
quick 快速,quit 退出,rank 排行,read 阅读,receive 领取,recharge 充值,record 记录,recv 领取,refresh 刷新,refuse 拒绝,register 注册,remain 剩余,remove 移除,rename 改名,
replace 替换,req 请求,reset 重置,result 结果,return 返回,revive 复活,reward 奖励,right 右,role 角色,room 房间,rule 规则,save 保存,score 积分,search 搜索,sel 选择,select 选择,
sell 出售,send 发送,server 服务器,set 设置,setting 设置,sex 性别,shengjie 升阶,shengpin 升品,shenqi 神器,shield 护盾,shop 商店,show 展示,sign 签到,silver 银两,skill 技能,
skin 外观,skip 跳过,sort 整理,source 来源,speed 速度,src 来源,stage 阶,star 星,start 开始,state 状态,status 状态,step 步,stop 停止,suit 套装,switch 切换,sys 系统,tab 页,
take 领取,talisman 法宝,target 目标,task 任务,team 队伍,teacher 师徒,ten 十,tick 倒计时,tianming 天命,time 时间,times 次数,tip 提示,tips 提示,title 标题,today 今日,top 顶部,total 总计,town 城镇,treasure 宝藏,
tunshi 吞噬,tupo 突破,turn 转,type 类型,unlock 解锁,up 提升,upgrade 升级,upstage 升阶,upstar 升星,use 使用,val 数值,value 数值,view 查看,vip VIP,wait 等待,week 周,win 胜利,wing 羽翼,
world 世界,xiantong 仙童,xilian 洗练,xingjun 星君,yes 是`;
/** Compounds that are translated as a whole. */
const phrases: Record<string, string> = { notip: '不再提示', onekey: '一键', autoup: '自动升级', uplevel: '升级', gotop: '置顶' };
const known = new Map(
  words
    .trim()
    .split(/,\s*/)
    .map((pair) => pair.split(' ') as [string, string]),
);

const kinds = /(Btn|Button|Label|Lab|Txt|Text|Img|Image|Icon|Grp|Group|Scroller|Scr|List|Bar|Comp|CheckBox|Check|Box|Edit|Input|UI|Skin)+(?=\d*$)/;

/** "upgradeBtn2" is "升级2". */
export function spell(name: string): string {
  const short = name.replace(kinds, '');
  const phrase = phrases[short.toLowerCase()];
  if (phrase) return phrase;
  const parts = short.match(/[A-Z]?[a-z]+|[A-Z]+(?![a-z])|\d+/g) ?? [name];
  const spelt = parts.map((part) => known.get(part.toLowerCase()) ?? part);
  return spelt.join(spelt.some((part) => /^[a-z]{2}/i.test(part)) ? ' ' : '');
}
/** The same, or nothing when a word of it is unknown. */
export const spellAll = (name: string): string => (/[a-z]/i.test(spell(name)) ? '' : spell(name));
