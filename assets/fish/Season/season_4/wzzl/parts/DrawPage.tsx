/*
 * Lays out the page where heroes are recruited: a fan of the obtainable heroes, two draw buttons
 * and three gift packs. The Draw component is handed the names of the nodes it works on, and the
 * buttons call back into it with the number of draws or the index of a pack as a string. Names
 * built here from a prop or an index therefore have to agree with those given to Draw.
 */
import { Purse } from '@game/assets/fish/activity/kit/parts/frames';
import { Caption, colors, Glow, Icon, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { AwardRow, ButtonPrice } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { Season4CallWuJiang as Draw } from '@game/client/handle/Season/season_4/Season4CallWuJiang';
import { Season4Utils } from '@game/client/handle/Season/season_4/Season4Data';
import { OWN_HEROES } from '@game/common/data/kingRoad';
import { call } from '@game/engine';
import { res } from '../../parts/look';

const PACKS = ['招贤礼包', '纳士礼包', '求贤礼包'];

/**
 * The name serves twice: once for the button and, with Price added, for its cost, so once gives
 * the oncePrice that Draw receives as onceProp. The count goes to the handler as text, 1 or 10.
 */
const DrawButton = ({ name, times, x }: { name: string; times: number; x: number }) => {
  const tone = times > 1 ? 'gold' : 'go';
  return (
    <TextButton
      name={name}
      tone={tone}
      autoGrey
      size={[264, 72]}
      at={[x, 0]}
      onClick={call(Draw, 'clickCallWuJiangCb', String(times))}
    >
      <Caption tone={tone} text={`招募${times}次`} fontSize={30} at={[-48, 4]} />
      <ButtonPrice name={`${name}Price`} at={[76, 4]} />
    </TextButton>
  );
};

/**
 * The index reaches clickBuyGift as text, from 0 to 2 in the order of PACKS. The sold-out text
 * shares the state node with the buy button and starts inactive, so a pack opens as buyable until
 * its state is set.
 */
const Pack = ({ title, index }: { title: string; index: number }) => (
  <Row name={`pack${index}`} size={[304, 206]}>
    <Text text={title} fontSize={26} at={[0, 78]} />
    <AwardRow count={3} side={72} at={[0, 18]} />
    <node name="times" at={[-84, -66]}>
      <Text name="time" fontSize={22} color={colors.good} angle={-5} />
    </node>
    <node name="state" at={[52, -66]}>
      <CostButton name="buy" icon="theme/ticket" size={[172, 58]} onClick={call(Draw, 'clickBuyGift', String(index))} />
      <Text name="end" text="今日已售罄" color={colors.faded} at={[-52, 0]} active={false} />
    </node>
  </Row>
);

export const DrawPage = () => (
  <node name="heroDraw">
    <Draw myProp="held" onceProp="oncePrice" tenProp="tenTimePrice" gifts="packs" />
    <sprite name="hall" spriteFrame={`${res}/hall`} at={[0, 112]} />
    {OWN_HEROES.map((id, index) => {
      // Index 2 is the middle of the fan, which makes it even for five heroes. The first stands at
      // x -284, 16 lower than the middle one and turned by 8 degrees; the last mirrors it at 284
      // and -8.
      const x = (index - 2) * 142;
      const hero = Season4Utils.getSelectHeroInfoByID(id);
      return (
        <node name={`hero${id}`} at={[x, 150 - Math.abs(index - 2) * 8]} angle={(2 - index) * 4} scale={0.86}>
          <Glow size={[230, 270]} />
          <Icon picture={hero.maxIcon} size={[150, 196]} />
          <Icon picture={hero.name} size={[110, 46]} at={[0, -78]} />
        </node>
      );
    })}
    <Purse name="held" at={[-374, 234]} />
    <SignButton sign="help" at={[434, 226]} onClick={call(Draw, 'clickHelpCb')} />
    <node name="btns" at={[0, 10]}>
      <DrawButton name="once" times={1} x={-150} />
      <DrawButton name="tenTime" times={10} x={150} />
    </node>
    <layout name="packs" gap={10} at={[0, -152]}>
      {PACKS.map((title, index) => (
        <Pack title={title} index={index} />
      ))}
    </layout>
  </node>
);
