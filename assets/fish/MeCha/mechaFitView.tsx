/*
 * Lays out the view in which three mechas merge into one cannon, with a preview on the left and
 * effects and actions on the right. MeChaFit is handed the effect row as a template and the other
 * nodes by name. Its two click methods serve the two states of the right side: activation first,
 * raising stars afterwards.
 */
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { colors, Glow, Icon, Outlined, Text, TextButton, Toast } from '@game/assets/theme';
import { CostCell } from '@game/assets/widgets/parts/awards';
import { MeChaFit } from '@game/client/handle/MeCha/MeChaFit';
import { STAR_RISK } from '@game/common/data/cannons';
import { call } from '@game/engine';
import { EventPanel } from '../activity/kit/parts/frames';
import { image, look } from './parts/look';

/**
 * Starts as an unlocked row, with the tick showing and the lock hidden; whoever fills a row has to
 * switch both icons.
 */
const effect = (
  <Outlined name="effect" fontSize={22} align="left" size={[290, 30]}>
    <node name="state" at={[-134, 0]}>
      <Icon name="icon" picture="theme/tick" side={28} />
      <Icon name="suo" picture="theme/lock" side={28} active={false} />
    </node>
  </Outlined>
);

/**
 * The left band spans −366 to 34 and the right one 39 to 369, leaving 5 between them. The effects
 * column is empty here; five rows of 30 with gaps of 4 take 166 of its band's 190. The name upLv
 * belongs to both a state node and the button inside it, so the button's path is state1/upLv/upLv.
 */
export default (
  <node name="mechaFitView">
    <MeChaFit descItem={effect} itemLayout="effects" cannon="preview" costIcon="costs" stateNode="state1" />
    <EventPanel look={look} title="三核合体" onClose={call(MeChaFit, 'clickCloseCb')}>
      <sprite spriteFrame={`${look}/look/band`} size={[400, 450]} at={[-166, 0]} />
      <sprite spriteFrame={`${image}/union`} opacity={110} at={[-166, 60]} />
      <Glow color="#8ae8ff" size={[360, 360]} at={[-166, -20]} />
      <Preview at={[-166, -60]} scale={1.3} shows={{ isFire: true }} />
      <Toast size={[130, 42]} at={[-166, -186]}>
        <Outlined name="cannonLv" fontSize={26} color={colors.gold} />
      </Toast>
      <sprite spriteFrame={`${look}/look/band`} size={[330, 190]} at={[204, 124]} />
      <layout name="effects" type="column" gap={4} at={[204, 124]} />
      <node name="state1" at={[204, -96]}>
        <node name="act">
          <Text text="三台机甲已就绪" fontSize={24} at={[0, 46]} />
          <TextButton name="activate" text="激活合体" at={[0, -30]} onClick={call(MeChaFit, 'clickActCannon')} />
        </node>
        <node name="upLv" active={false}>
          <Text name="tips" text="已升至最大等级" fontSize={24} color={colors.good} at={[0, 46]} />
          <node name="cost">
            <layout name="costs" gap={14} at={[0, 80]}>
              {[0, 1, 2, 3].map(index => (
                <CostCell name={`material${index}`} side={66} />
              ))}
            </layout>
            <Text text={STAR_RISK} fontSize={20} color={colors.faded} at={[0, 8]} />
          </node>
          <TextButton
            name="upLv"
            tone="gold"
            text="升星"
            autoGrey
            at={[0, -40]}
            onClick={call(MeChaFit, 'clickUpCannon')}
          />
        </node>
      </node>
    </EventPanel>
  </node>
);
