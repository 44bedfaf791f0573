/*
 * Lays out the arena lobby: the weekly champion at the left, today's ranking in the middle, and
 * the player's own figures with the entry button at the right. ArenaLayerScript receives paths to
 * the labels it fills and the names of the ranking rows, and handles the clicks of all buttons. A
 * ranking row carries its own ArenaFirstViewRankItem, which looks up the labels within that row.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  RIGHT,
  SignButton,
  TextButton,
} from '@game/assets/theme';
import { ArenaFirstViewRankItem } from '@game/client/handle/layerScript/arena/ArenaFirstViewRankItem';
import { ArenaLayerScript } from '@game/client/handle/layerScript/arena/ArenaLayerScript';
import { PropId } from '@game/common/data/props';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { ArenaPanel, Strip, Gold } from './parts/pieces';

/**
 * One list yields both the row nodes and the names in p_rankList, so the two can't drift apart. A
 * further place would also need its own icon picture and room in the panel.
 */
const PLACES = range(1, 5);
/**
 * Keys are node names that ArenaLayerScript reaches as "best/value" and so on, so renaming one
 * breaks its path. The order sets the rows from top to bottom.
 */
const OWN_FIGURES = { best: '今日最高', last: '上局得分', myRank: '我的排名', attempts: '剩余次数' };

/**
 * Rows are 58 high and 66 apart, which leaves 8 between them: place 1 lands at 144 and place 2 at
 * 78. The medal, vip icon and unit text start inactive, so a row without data shows none of them.
 * The component hands over its own row as the background with ".".
 */
const DayRow = ({ place }: { place: number }) => (
  <Strip name={`place${place}`} size={[366, 58]} at={[0, 210 - 66 * place]}>
    <ArenaFirstViewRankItem p_nickName="nick" p_score="score" p_level="medal" p_vip="vip" p_bg="." />
    <sprite name="medal" spriteFrame={`fish/arena/indexRes/icon_${place}`} at={[-150, 0]} active={false} />
    <Icon name="vip" size={[58, 30]} at={[-92, 0]} active={false} />
    <Outlined name="nick" anchor={LEFT} size={[130, 30]} at={[-58, 0]} />
    <Gold name="score" fontSize={26} anchor={RIGHT} at={[146, 0]} />
    <Gold name="wz_jf_Copy" text="分" fontSize={18} at={[160, -2]} active={false} />
  </Strip>
);

/**
 * The names nick, score and vip occur in the champion's band and in the ranking rows too, so the
 * champion's paths need their prefix. In the record panel the figures step down by 53 from 146 to
 * -13, and the cost line at -66 takes the next step. The start and continue buttons occupy the
 * same spot, so just one of them should be active at a time; continue starts inactive. The rank
 * button and the small gold one run the same rankClick.
 */
export default (
  <node name="arenaViewMain">
    <ArenaLayerScript
      p_firstName="champion/nick"
      p_firstScore="champion/score"
      p_firstVip="champion/vip"
      p_firstImg="champion/crest"
      p_toDayMaxScore="best/value"
      p_lastScore="last/value"
      p_myRank="myRank/value"
      p_toDayLastPlayer="attempts/value"
      p_playerNeedProp="cost"
      p_startGame="start"
      p_continueGame="continue"
      p_rankList={PLACES.map(place => `place${place}`)}
    />
    <blocker name="backdrop" spriteFrame="fish/arena/look/backdrop" size={BACKDROP_SIZE} />
    <Icon name="title" picture="fish/arena/look/title" size={[400, 100]} at={[0, 262]} />
    <Figure look="fish/arena" at={[-412, 50]} />
    <sprite name="champion" spriteFrame="fish/arena/look/band" size={[270, 126]} at={[-412, -204]}>
      <Icon name="crest" picture="fish/arena/look/token" side={58} at={[-112, 50]} />
      <Gold text="本周冠军" fontSize={28} at={[0, 38]} />
      <Icon name="vip" size={[58, 30]} at={[-74, 2]} active={false} />
      <Outlined name="nick" text="虚位以待" size={[150, 30]} at={[24, 2]} />
      <Gold name="score" fontSize={32} at={[0, -34]} />
    </sprite>
    <ArenaPanel title="今日榜" size={[430, 440]} at={[-36, -46]}>
      <node at={[0, -12]}>
        {PLACES.map(place => (
          <DayRow place={place} />
        ))}
      </node>
    </ArenaPanel>
    <ArenaPanel title="我的战绩" size={[330, 440]} at={[376, -46]}>
      {Object.entries(OWN_FIGURES).map(([name, text], index) => (
        <Strip name={name} size={[266, 46]} at={[0, 146 - 53 * index]}>
          <Outlined text={text} anchor={LEFT} at={[-118, 0]} />
          <Gold name="value" text="-" fontSize={26} anchor={RIGHT} at={[118, 0]} />
        </Strip>
      ))}
      <Gold name="cost" size={[260, 30]} at={[0, -66]} />
      <TextButton name="start" size={[240, 76]} at={[0, -128]} onClick={call(ArenaLayerScript, 'startGame')} autoGrey>
        <sprite name="wz_bmcs" spriteFrame="fish/arena/indexRes/wz_bmcs" at={[0, 4]} />
      </TextButton>
      <TextButton
        name="continue"
        tone="gold"
        text="继续挑战"
        size={[240, 76]}
        at={[0, -128]}
        active={false}
        onClick={call(ArenaLayerScript, 'continueGame')}
      />
    </ArenaPanel>
    <IconButton
      name="ranks"
      icon="theme/rank-1"
      text="排行"
      at={[270, 266]}
      onClick={call(ArenaLayerScript, 'rankClick')}
    />
    <IconButton
      name="awards"
      icon={`fish/bag/icon/${PropId.LUCKY_CHEST}`}
      text="奖励"
      at={[352, 266]}
      onClick={call(ArenaLayerScript, 'awardClick')}
    />
    <TextButton
      name="Button_2"
      tone="gold"
      text="更多"
      size={[84, 38]}
      fontSize={20}
      at={[116, 146]}
      onClick={call(ArenaLayerScript, 'rankClick')}
    />
    <SignButton sign="help" at={[436, 272]} onClick={call(ArenaLayerScript, 'ruleClick')} />
    <CloseButton at={[520, 272]} onClick={call(ArenaLayerScript, 'close')} />
  </node>
);
