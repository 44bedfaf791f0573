/*
 * Keeps the words, script and button of each poster page in one table and turns an entry into a
 * page. `posterOf` looks the type up, passes it to `Poster`, which finds the pictures by it, and
 * stacks slogan, box and button in the text column. The strings given to the scripts, such as
 * "time" or "amounts", are names of nodes on the same page, so both ends have to change together.
 */
import { buttonSizes, Digits, Outlined, TextButton, type TextProps, Title, Well } from '@game/assets/theme';
import { Activity203 } from '@game/client/handle/layerScript/Activity/203/Activity203';
import { Activity215 } from '@game/client/handle/layerScript/Activity/215/Activity215';
import { Activity216 } from '@game/client/handle/layerScript/Activity/216/Activity216';
import { Activity22 } from '@game/client/handle/layerScript/Activity/22/Activity22';
import { Activity222 } from '@game/client/handle/layerScript/Activity/222/Activity222';
import { Activity225 } from '@game/client/handle/layerScript/Activity/225/Activity225';
import { Activity226 } from '@game/client/handle/layerScript/Activity/226/Activity226';
import { Activity229 } from '@game/client/handle/layerScript/Activity/229/Activity229';
import { Activity23 } from '@game/client/handle/layerScript/Activity/23/Activity23';
import { Activity230 } from '@game/client/handle/layerScript/Activity/230/Activity230';
import { Activity238 } from '@game/client/handle/layerScript/Activity/238/Activity238';
import { Activity25 } from '@game/client/handle/layerScript/Activity/25/Activity25';
import { ActivityOnlyShowBGScript } from '@game/client/handle/layerScript/Activity/centre/ActivityOnlyShowBGScript';
import { call, type Children, type Element, type HandlerCall } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Slogan } from './pages';

/**
 * Leaves 16 free at either side of the box: 404 - 32 = 372.
 */
const TEXT_WIDTH = COLUMN_WIDTH - 32;

/**
 * What one entry of the table may hold. A field that is optional counts as false in `posterOf`
 * when it is left out.
 */
interface Telling {
  /**
   * Becomes a child of the page's root. In each entry with a button, the handler belongs to the
   * same class as this script.
   */
  script: Children;
  /** One line under the title. */
  slogan: string;
  /** What lies in the box below it. */
  body: Children;
  /**
   * Without it the column moves down to fill the room.
   */
  button?: [text: string, onClick: HandlerCall];
  /** It has no line for its dates. */
  isUndated?: boolean;
  /**
   * `Poster` then takes its hero from the type's `poster/host` layers and not from its `figure`
   * picture.
   */
  heroLives?: boolean;
}

/**
 * Defaults stand before the spread, so a caller can replace any of them. Two lines of 38 take 76
 * of the 120 in height.
 */
const Lines = (props: TextProps) => <Outlined fontSize={24} lineHeight={38} wrap size={[TEXT_WIDTH, 120]} {...props} />;

/**
 * The script finds it by its name. Type 203 puts a second one, "stage", on the same spot and keeps
 * it hidden at first, hence the name can be overridden.
 */
const Amounts = (props: TextProps) => (
  <Title name="amounts" fontSize={34} size={[TEXT_WIDTH, 48]} at={[0, 30]} {...props} />
);

/**
 * Its own defaults replace those of `Lines`, and the caller's props replace both. Centred on y -28
 * and 62 high, it ends at 3, just under `Amounts`, which starts at 6.
 */
const Below = (props: TextProps) => (
  <Lines lineHeight={30} fontSize={22} size={[TEXT_WIDTH, 62]} at={[0, -28]} {...props} />
);

/**
 * Joins name and place into "day1", "day2", "hour1" and so on up to "min2", the six names bound in
 * entry 25. `flatMap` flattens the groups, so the layout spaces nine children evenly: two cells
 * and a unit, three times.
 */
const CountDown = () => (
  <layout gap={5} align="center">
    {[
      ['day', '天'],
      ['hour', '时'],
      ['min', '分'],
    ].flatMap(([name, unit]) => [
      ...[1, 2].map(place => (
        <sprite spriteFrame="theme/cell-dark" size={[44, 68]}>
          <Digits name={`${name}${place}`} tone="gold" fontSize={46} />
        </sprite>
      )),
      <Outlined text={unit} fontSize={26} />,
    ])}
  </layout>
);

/**
 * The entry for an activity whose page needs no script of its own. It returns a plain object, so
 * an entry can spread it and add a field, as 214 does with `heroLives`.
 */
const leadingTo = (slogan: string, text: string): Telling => ({
  script: <ActivityOnlyShowBGScript timeLab="time" />,
  slogan,
  body: <Lines text={text} />,
  button: ['立即参加', call(ActivityOnlyShowBGScript, 'onClickBtn')],
});

/**
 * `satisfies` checks each entry against `Telling` yet keeps the exact keys, from which
 * `PosterType` is made. A type annotation would widen them to any number.
 */
const POSTERS = {
  22: {
    script: <Activity22 timeLab="time" scoreLab="amounts" tipsLab="tips" />,
    slogan: '这些档位，第一次买更划算',
    body: [<Amounts />, <Below name="tips" />],
    button: ['前往商城', call(Activity22, 'onClick')],
  },
  23: {
    script: <Activity23 timeLab="time" scoreLab="amounts" />,
    slogan: '在商城单笔买豆达到',
    body: [<Amounts fontSize={44} />, <Below text="每笔都送一张多倍券" />],
    button: ['前往商城', call(Activity23, 'onClickGo')],
  },
  25: {
    script: (
      <Activity25 dayLab1="day1" dayLab2="day2" hourLab1="hour1" hourLab2="hour2" minLab1="min1" minLab2="min2" />
    ),
    slogan: '商城买豆多送一成，还剩',
    body: <CountDown />,
    button: ['前往商城', call(Activity25, 'onClickGo')],
    isUndated: true,
  },
  203: {
    script: <Activity203 timeLab="time" scoreLab="amounts" fangzhengLab="stage" />,
    slogan: '购买这些档位的幸运豆',
    body: [<Amounts />, <Amounts name="stage" active={false} />, <Below text="任选一档，都加送锁定和定屏" />],
  },
  211: leadingTo('一分耕耘，一分收获', '播下种子，等它成熟\n收获道具和幸运豆'),
  214: { ...leadingTo('你的想法，我们想听', '花一分钟填写问卷\n让渔场变得更好玩'), heroLives: true },
  215: {
    script: <Activity215 timeLab="time" />,
    slogan: '开个房间，只和好友玩',
    body: <Lines text={'用房卡创建私人房间\n把房号告诉好友即可同桌'} />,
    heroLives: true,
  },
  216: {
    script: <Activity216 />,
    slogan: '许下心愿，捕鱼实现',
    body: <Lines text={'在树下许一个愿望\n捕到指定的鱼就能领奖'} />,
    button: ['去许愿', call(Activity216, 'onClickGo')],
    isUndated: true,
  },
  222: {
    script: <Activity222 timeLab="time" />,
    slogan: '海底下起了绿钻雨',
    body: <Lines text={'任意渔场捕鱼都可能掉落绿钻\n鱼越大，几率越高'} />,
    heroLives: true,
  },
  225: {
    script: <Activity225 timeLab="time" />,
    slogan: '技能道具，捕鱼就掉',
    body: <Lines text={'锁定、定屏、加速额外掉落\n鱼越大，几率越高'} />,
    heroLives: true,
  },
  226: {
    script: <Activity226 timeLab="time" />,
    slogan: '捕大鱼，得多倍券',
    body: <Lines text={'捕鱼有机会掉落多倍券\n买幸运豆时使用，多得一份'} />,
  },
  229: {
    script: <Activity229 timeLab="time" />,
    slogan: '做任务，天天有派送',
    body: <Lines text={'捕鱼、分享都能完成任务\n提交就得幸运豆和绿钻'} />,
    button: ['立即前往', call(Activity229, 'onClickGo')],
  },
  230: {
    script: <Activity230 timeLab="time" />,
    slogan: '转动奖圈，赢取弹头',
    body: <Lines text={'每一格都有奖励\n试试今天的运气'} />,
    button: ['立即前往', call(Activity230, 'onClickGo')],
  },
  233: leadingTo('集齐材料，合成大奖', '到各个渔场收集材料\n凑齐就能合成道具'),
  238: {
    script: <Activity238 timeLab="time" />,
    slogan: '摇一摇，幸运豆落满地',
    body: <Lines text={'树上结满了幸运豆\n记得常回来收获'} />,
    button: ['立即前往', call(Activity238, 'onClickGo')],
  },
  240: leadingTo('掷出骰子，步步有奖', '绕着海岛走一圈\n停在哪里，奖励就在哪里'),
  300: leadingTo('捕鱼攒红包，兑换话费卡', '红包越攒越多\n攒够就能兑换'),
  305: leadingTo('通过试炼，夺得宝藏', '接受深海的考验\n宝藏等着勇敢的人'),
} satisfies Record<number, Telling>;

export type PosterType = keyof typeof POSTERS;

/** A page of the centre that tells what its activity is, with at most one button. */
export function posterOf(type: PosterType): Element {
  // The annotation is needed: the entries keep their own narrower types, and some of those lack
  // `button` or `isUndated`, so they couldn't be destructured without it.
  const { script, slogan, body, button, isUndated, heroLives }: Telling = POSTERS[type];
  // With no button the box sinks by 30 and the slogan by half of that: -18 becomes -48, and 86
  // becomes 71.
  const drop = button ? 0 : -30;
  return (
    <Poster type={type} isUndated={isUndated} heroLives={heroLives}>
      {script}
      <Slogan text={slogan} at={[COLUMN_X, 86 + drop / 2]} />
      <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -18 + drop]}>
        {body}
      </Well>
      {button && (
        <TextButton name="go" text={button[0]} size={buttonSizes.large} at={[COLUMN_X, -142]} onClick={button[1]} />
      )}
    </Poster>
  );
}
