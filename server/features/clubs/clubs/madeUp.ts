import { Project, TOP_CLUB_LEVEL } from '@game/common/data/clubs';
import { dateTimeText, MINUTE_MS } from '@game/common/days';
import type { World } from '../../../core/World';
import type { Club } from './Club';

const MEMBERS = 13;

const CLUBS: [name: string, level: number, notice: string][] = [
  ['深海远征军', TOP_CLUB_LEVEL, '圣兽每周必打，欢迎活跃的船员'],
  ['龙宫茶话会', 4, '每日签到，红利周周领'],
  ['黄金舰队', 4, '火力全开，只收高手'],
  ['珊瑚之家', 4, '新手老手都是一家人'],
  ['乘风破浪号', 3, '一起冲四级，开专属渔场'],
  ['灯塔守望者', 3, '夜猫子集合，晚上最热闹'],
  ['南海捕鱼队', 3, '互帮互助，天天有大鱼'],
  ['海盗联盟', 2, '有宝藏一起分'],
  ['快乐摸鱼社', 2, '不求排名，开心就好'],
  ['鲸歌水手会', 2, '喜欢聊天的快来'],
  ['满载而归', 1, '刚刚起航，虚位以待'],
  ['小虾米乐园', 1, '萌新抱团取暖'],
  ['蓝色港湾', 1, '累了就回港歇一歇'],
];

/** What made-up members say. A line may name the project that it speaks of. */
const SMALL_TALK: [text: string, project?: number][] = [
  ['大家好呀#1'],
  ['今天签到了吗？'],
  ['刚在千炮房打到一条大的#7'],
  ['晚上八点一起打世界BOSS', Project.WORLD_BOSS],
  ['贡献度攒够了，去换个神灯', Project.MALL],
  ['欢迎新朋友#21'],
  ['有人来专属渔场吗', Project.FISHERY],
  ['这周的红利稳了#4'],
  ['运气不错，再来一局'],
];

/** The lines for a club. None speaks of a project that the club hasn't opened yet. */
export const smallTalkIn = (club: Club): string[] =>
  SMALL_TALK.filter(([, project]) => !project || club.levelOf(project) > 0).map(([text]) => text);

/** Gives a club made-up members with a past: activity, donations and a little talk. */
export function fillWithCrew({ company, clock }: World, club: Club, userIds: readonly number[]): void {
  const [dice, talk] = [company.dice(club.record.name, 0), smallTalkIn(club)];
  userIds.forEach((userId, index) => {
    if (!club.memberWith(userId)) club.admit(userId);
    club.addActivity(userId, dice.integer(1, 12) * club.level ** 2);
    const member = club.memberWith(userId);
    if (member) member.week = Math.round(member.total * dice.between(0.1, 0.6));
    if (index % 4 === 0) club.receiveDonation(userId, 10_000 * club.level);
    if (index < talk.length) club.say(userId, talk[index], clock.now() - (30 - 3 * index) * MINUTE_MS);
  });
  club.record.log.forEach((entry, age) => {
    entry.time = dateTimeText(clock.now() - ((age + 1) * 540 - dice.integer(0, 500)) * MINUTE_MS);
  });
}

export function foundMadeUpClubs(world: World): void {
  CLUBS.forEach(([name, level, notice], index) => {
    const crew = world.company.all.slice(index * MEMBERS, (index + 1) * MEMBERS).map(({ userId }) => userId);
    const club = world.clubs.found(crew[0], name, notice);
    club.record.admitsAtOnce = index % 2 === 1;
    club.record.levels[Project.CLUB] = level;
    fillWithCrew(world, club, crew);
    club.record.activityYesterday = Math.round(club.record.activity * 0.9);
  });
}

/** An idle club keeps so many made-up members for players who join it or come back. */
const LEAST_CREW = 6;

/** The made-up members whom idle clubs can spare. They may move on to another club. */
export const restless = ({ company, clubs }: World): number[] =>
  clubs.all
    .filter(club => club.isIdle)
    .map(club => ({ club, crew: club.record.members.filter(({ userId }) => company.isMadeUp(userId)) }))
    .filter(({ crew }) => crew.length > LEAST_CREW)
    .flatMap(({ club, crew }) => crew.map(({ userId }) => userId).filter(userId => userId !== club.leaderId));

/** The made-up players who are in no club. */
export const freeAgents = ({ company, clubs }: World): number[] =>
  company.all.map(({ userId }) => userId).filter(userId => !clubs.of(userId));
