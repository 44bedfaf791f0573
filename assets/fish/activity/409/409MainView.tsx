/*
 * Lays out the event's hub: a blocking backdrop with the figure, title, time and a grid of six
 * cards leading to the other views. The card table drives names, positions, click arguments and
 * red dots alike. Reordering it therefore changes which number the controller receives for a card.
 */
import { BACKDROP_SIZE, CloseButton, Icon, Outlined, RedDot, SignButton, Toast } from '@game/assets/theme';
import { Activity409MainView } from '@game/client/handle/layerScript/Activity/409/Activity409MainView';
import { call } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { look } from './parts/look';

const CARDS = [
  { text: '天天来收获', picture: `${look}/harvest` },
  { text: '风调雨顺', picture: `${look}/weather` },
  { text: '一起来打果', picture: `${look}/mallet` },
  { text: '金秋助力礼包', picture: 'widgets/chest' },
  { text: '爱心助果农', picture: `${look}/farmers` },
  { text: '丰收榜', picture: 'theme/rank-1' },
];
/**
 * Each name is unique across the hub, so the dots are passed without a card prefix. They count
 * from 0, while cards count from 1.
 */
const dots = CARDS.map((_, index) => `dot${index}`);

/**
 * Three cards go to a row, 244 apart across and 214 down. Index 4 lands at x -70 + 244 = 174 and y
 * 88 - 214 = -126, is named card5, sends '5' and holds dot4.
 */
export default (
  <node name="409MainView">
    <Activity409MainView p_leftTime="time" p_redPointAry={dots} />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Figure look={look} at={[-380, -70]} scale={1.16} />
      <Icon name="title" picture={`${look}/look/title`} size={[520, 110]} at={[-250, 246]} />
      <Toast size={[360, 40]} at={[212, 246]}>
        <Outlined name="time" fontSize={20} size={[336, 32]} />
      </Toast>
      {CARDS.map(({ text, picture }, index) => (
        <button
          name={`card${index + 1}`}
          spriteFrame={`${look}/board`}
          size={[216, 176]}
          at={[-70 + (index % 3) * 244, 88 - Math.floor(index / 3) * 214]}
          onClick={call(Activity409MainView, 'onClickCard', `${index + 1}`)}
        >
          <Icon picture={picture} side={88} at={[0, 12]} />
          <Outlined text={text} outline="#5a2408" fontSize={27} size={[176, 36]} at={[0, -60]} />
          <RedDot name={dots[index]} at={[94, 66]} active={false} />
        </button>
      ))}
      <SignButton sign="help" at={[440, 272]} onClick={call(Activity409MainView, 'onClickRule')} />
      <CloseButton at={[520, 272]} onClick={call(Activity409MainView, 'onClickClose')} />
    </blocker>
  </node>
);
