/*
 * Asks each player the same five questions in a week and pays for a finished set with turns of a
 * weighted wheel. Opening the main page marks the week's sheet as read, which an answer requires;
 * answers then move through the questions in order, and the last one grants the turns and, for a
 * perfect set, mails a gift. The sheet starts anew every week, while the wheel keeps its turns and
 * its list of wins.
 */
import { QUIZ_LETTERS, QuizState } from '@game/common/data/centre';
import { score } from '@game/common/data/props';
import { firstDayOfWeek, startOfDay } from '@game/common/days';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { colored } from '../../core/markup';
import { chests, diamonds, freezes, lamps, lasers, locks } from '../../families/goods';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/** Each question with its right answer first. */
export const QUESTIONS = [
  ['想让鱼群停下来，该用哪个道具？', '定屏', '锁定', '神灯', '加速'],
  ['想让炮弹只打一条鱼，该用哪个道具？', '锁定', '定屏', '神灯', '加速'],
  ['下面哪条鱼的倍数最高？', '金龙', '海豚', '灯笼鱼', '蓝鲨'],
  ['下面哪条鱼的倍数最低？', '小黄鱼', '河豚', '海龟', '龙虾'],
  ['哪个房间的炮倍最高？', '万炮房', '千炮房', '百炮房', '新手房'],
  ['章鱼有几条腕？', '八条', '六条', '十条', '十二条'],
  ['下面哪一位不是鱼类？', '海豚', '海马', '鲨鱼', '河豚'],
  ['小丑鱼喜欢住在哪里？', '海葵里', '贝壳里', '沙子里', '海带里'],
  ['世界上最大的动物是？', '蓝鲸', '鲸鲨', '大象', '大王乌贼'],
  ['河豚遇到危险时会怎样？', '鼓成圆球', '喷出墨汁', '发出亮光', '钻进壳里'],
  ['哪种动物由爸爸“生”宝宝？', '海马', '海龟', '海豹', '海星'],
  ['面积最大的海洋是？', '太平洋', '大西洋', '印度洋', '北冰洋'],
];
/**
 * Must not exceed the number of QUESTIONS, since questionAt takes its question from the shuffled
 * list by index.
 */
const QUESTIONS_A_WEEK = 5;
const PERFECT_GIFT = [score(20_000), diamonds(10)];
const RECORDS_KEPT = 10;

/**
 * The weights add up to 100, so each is the chance in percent. Ids follow the position, so moving
 * a lot changes the id that a client gets for it.
 */
const LOTS = [
  { name: `${markedBeans(2000)}豆`, weight: 24, awards: [score(2000)] },
  { name: '锁定x5', weight: 18, awards: [locks(5)] },
  { name: '绿钻x10', weight: 10, awards: [diamonds(10)] },
  { name: '技能礼包', weight: 10, awards: [lamps(1), lasers(1)] },
  { name: `${markedBeans(8000)}豆`, weight: 12, awards: [score(8000)] },
  { name: '定屏x5', weight: 18, awards: [freezes(5)] },
  { name: '幸运宝箱', weight: 6, awards: [chests(1)] },
  { name: `${markedBeans(50_000)}豆`, weight: 2, awards: [score(50_000)] },
].map((lot, index) => ({ ...lot, id: index + 1 }));

const RULES = [
  `1. 每周${colored('#ffe680', `${QUESTIONS_A_WEEK}道`)}题，每题只能回答一次。`,
  `2. 答完即可${colored('#ffe680', '抽奖1次')}。`,
  `3. 全部答对可${colored('#ffe680', '抽奖2次')}，再得幸运答题礼包。`,
  '4. 没用完的抽奖次数留到下期。',
].join('<br/>');

/** A few questions each week, and turns of a wheel for answering them. */
export const weekQuiz = feature('weekQuiz', ({ onPlayer, state, scenario, world }) => {
  // This state is kept per week, so a new week brings back zeros and isRead false. The wheel below
  // has no period, which is how unused turns last into the next week.
  const sheetOf = state(() => ({ answered: 0, bingo: 0, isRead: false }), { key: 'sheet', per: 'week' });
  const wheelOf = state(() => ({ count: 0, won: [] as string[] }), { key: 'wheel' });

  /** Everybody gets the same questions, with their answers in the same order. */
  function questionAt(index: number) {
    // The dice depend on the first day of the week, so each call builds the same paper and nothing
    // about it needs to be stored.
    const dice = world.company.dice('weekQuiz', firstDayOfWeek(world.today()));
    // All questions are shuffled and mapped before one is picked, because the answers draw from
    // the same dice. Shuffling only the wanted question's answers would make their order depend on
    // the index.
    const paper = dice
      .shuffled(QUESTIONS)
      .map(([desc, ...answers]) => ({ desc, right: answers[0], answers: dice.shuffled(answers) }));
    const { desc, right, answers } = paper[index];
    const [a1, a2, a3, a4] = answers;
    return { index: index + 1, desc, a1, a2, a3, a4, letter: QUIZ_LETTERS[answers.indexOf(right)] };
  }

  // The bingo count is compared only after the last answer, so a player who is still answering is
  // OPEN even with a mistake.
  function stateOf(player: Player): number {
    const { answered, bingo } = sheetOf(player);
    if (answered < QUESTIONS_A_WEEK) return QuizState.OPEN;
    return bingo === answered ? QuizState.PASSED : QuizState.FAILED;
  }

  // Must run once a week per player, right after the last answer has been counted. It adds turns
  // each time it is called.
  function finish(player: Player): void {
    const isPerfect = stateOf(player) === QuizState.PASSED;
    wheelOf(player).count += isPerfect ? 2 : 1;
    if (isPerfect)
      world.post.send(player, { title: '幸运答题礼包', content: ['本期试炼您全部答对了！'], awards: PERFECT_GIFT });
  }

  onPlayer(CmdCode.WEEK_QUIZ_MAIN_PAGE, { reply: buildProto.WeekQuizMainPageResp }, ({ player, reply }) => {
    const sheet = sheetOf(player);
    sheet.isRead = true;
    // After the last question answered is 5, so the index is held at 4 and the page goes on
    // showing the fifth question.
    reply({
      rule: RULES,
      leftSeconds: Math.ceil((startOfDay(firstDayOfWeek(world.today()) + 7) - world.clock.now()) / 1000),
      state: stateOf(player),
      que: questionAt(Math.min(sheet.answered, QUESTIONS_A_WEEK - 1)),
      bingo: sheet.bingo,
      total: QUESTIONS_A_WEEK,
    });
  });

  onPlayer(
    CmdCode.WEEK_QUIZ_ANSWER,
    { request: buildProto.WeekQuizAnswerReq, reply: buildProto.WeekQuizAnswerResp },
    ({ player, request, reply }) => {
      if (stateOf(player) !== QuizState.OPEN) throw new Refusal('本期已参与');
      const sheet = sheetOf(player);
      // When the week has just ended, the player has answered a question of last week.
      if (!sheet.isRead) throw new Refusal('题目已更新，请重新作答');
      // The old count is the index of the question being answered, and the increment moves on at
      // once. With two answered, this judges index 2, the third question, and leaves 3.
      const { letter } = questionAt(sheet.answered++);
      const rf = Number(request.ra === letter);
      sheet.bingo += rf;
      // Read after both counters have changed, so it is true for exactly the answer that completes
      // the set; later answers are refused above.
      const over = stateOf(player) !== QuizState.OPEN;
      if (over) finish(player);
      reply({ ra: letter, rf, over });
    },
  );

  onPlayer(CmdCode.WEEK_QUIZ_LOTTERY_PAGE, { reply: buildProto.WeekQuizLotteryPageResp }, ({ player, reply }) =>
    reply({ count: wheelOf(player).count, lots: LOTS.map(({ id, name, awards }) => ({ id, name, show: awards })) }),
  );

  onPlayer(CmdCode.WEEK_QUIZ_LOTTERY, { reply: buildProto.WeekQuizLotteryResp }, ({ player, reply }) => {
    const wheel = wheelOf(player);
    if (wheel.count === 0) throw new Refusal('抽奖次数不足');
    const { id, name, awards } = world.dice.weighted(LOTS);
    wheel.count--;
    // The newest win comes first and the oldest falls off after ten. Names are stored, so renaming
    // a lot leaves old records as they are.
    wheel.won = [name, ...wheel.won].slice(0, RECORDS_KEPT);
    player.wallet.give(...awards);
    reply({ id, awards });
  });

  onPlayer(CmdCode.WEEK_QUIZ_RECORD, { reply: buildProto.WeekQuizLotRecordResp }, ({ player, reply }) =>
    reply({ lots: wheelOf(player).won }),
  );

  scenario('weekQuiz', { ...VETERAN, about: 'The quiz is in the corner menu, as 捕鱼试炼' });
});
