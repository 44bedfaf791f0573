/*
 * Builds the page on which the player challenges one of three bosses and sees the bonuses held.
 * The Page component gets the names of the boss nodes, the bonus block and the held item, and
 * finds its nodes by them. Its methods open the ranking and lead to the level-up.
 */
import { Outlined, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity442ChallengeMain as Page } from '@game/client/handle/layerScript/Activity/442/Activity442ChallengeMain';
import { call } from '@game/engine';
import { PageHead, PageScene } from '../../kit/parts/frames';
import { Bonuses } from './Bonuses';
import { look } from './look';

/**
 * The place in this list is the boss's index, which picks its picture, its node name and its
 * position.
 */
const BOSSES = ['深海人鱼', '广寒嫦娥', '凌霄玉帝'];
/**
 * A boss is 8 narrower than this, which leaves that gap to the next; the centres fall at -280, -94
 * and 92.
 */
const PITCH = 186;

const Boss = ({ index }: { index: number }) => (
  <sprite name={`boss${index}`} spriteFrame={`${look}/altar`} size={[PITCH - 8, 400]} at={[-280 + index * PITCH, -34]}>
    <sprite name="portrait" spriteFrame={`${look}/boss${index}`} at={[0, 28]} />
    <Outlined name="nameLb" text={BOSSES[index]} fontSize={26} color="#ffe680" at={[0, 170]} />
    <Outlined name="titleLb" fontSize={20} size={[166, 48]} align="center" at={[0, -112]} />
    <TextButton name="btn" text="挑战" size={[134, 50]} at={[0, -164]} />
  </sprite>
);

export const challengePage = (
  <node name="challenge">
    <Page p_nodeAry={BOSSES.map((_, index) => `boss${index}`)} p_infoNode="bonuses" p_useCount="held" />
    <PageScene picture={`${look}/scene`} />
    <PageHead look={look} text="每次攻击消耗1枚破阵令">
      <TextButton
        name="rank"
        tone="gold"
        text="伤害排行"
        size={[140, 46]}
        at={[292, 1]}
        onClick={call(Page, 'onRank')}
      />
    </PageHead>
    {BOSSES.map((_, index) => (
      <Boss index={index} />
    ))}
    <sprite spriteFrame={`${look}/altar`} size={[172, 400]} at={[286, -34]}>
      <AwardCell name="held" side={76} at={[0, 136]} />
      <Bonuses at={[0, 2]} width={152} />
      <TextButton text="提升加成" tone="gold" size={[140, 48]} at={[0, -164]} onClick={call(Page, 'gotoLevelUp')} />
    </sprite>
  </node>
);
