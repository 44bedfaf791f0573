/*
 * Builds the fruit slot scene: the machine and jackpot on a beach, with a desk below that holds
 * the player's details, the bets and the controls. One scene script binds the labels and buttons
 * by name or by a path such as "diamonds/value", and it handles the clicks. The empty "content"
 * node comes last, above all the rest.
 */
import { colors, Digits, LEFT, Outlined, Pill, RoundButton, SignButton, TextButton } from '@game/assets/theme';
import { SGJMainSceneScript as Slot } from '@game/client/handle/fruitSlot/SGJMainSceneScript';
import { SlotMusic } from '@game/client/handle/fruitSlot/SlotMusic';
import { FixMaxBg } from '@game/client/util/screen/FixMaxBg';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { PAY_LINES } from '@game/common/data/fruitSlot';
import { call } from '@game/engine';
import { Company, Jackpot, Machine } from '../fish/ShuiGuoJi/parts/machine';
import { RES } from '../fish/ShuiGuoJi/parts/measures';
import { Board, Hollow } from '../fish/ShuiGuoJi/parts/pieces';

/**
 * A sunken field with its caption above. The digits get 16 units less than the field, so a width
 * of 104 leaves them 88 and a margin of 8 on each side. The name goes to the digits, since the
 * scene script binds them as a label.
 */
const Reading = ({
  name,
  caption,
  text,
  width,
  x,
}: {
  name: string;
  caption: string;
  text?: string;
  width: number;
  x: number;
}) => (
  <Hollow size={[width, 44]} at={[x, -12]}>
    <Outlined text={caption} fontSize={18} color={colors.gold} at={[0, 36]} />
    <Digits name={name} text={text} fontSize={28} size={[width - 16, 36]} />
  </Hollow>
);

/**
 * Shared by the auto and hand buttons, which lie in the same place. Only one should be active at a
 * time; the scene starts with auto.
 */
const MODE = { size: [116, 60], at: [282, -2], silent: true } as const;
/**
 * Shared by start and stop in the same way, with stop hidden at first.
 */
const SPIN = { size: [190, 80], at: [448, -2] } as const;

/**
 * The minus and plus buttons call the same handler with the texts 'false' and 'true'. Both texts
 * are truthy in JavaScript, so the handler has to compare the text rather than test it. The line
 * count comes from the pay line table, so it follows a change there. SlotMusic sits on the same
 * node as the scene script, which is why the path "." binds it.
 */
export default (
  <node name="FruitSlot">
    <node name="Canvas">
      <Slot
        nameLab="nickname"
        iDLab="userId"
        greenDiaLab="diamonds/value"
        scoreLab="score"
        betLab="bet"
        betLineLab="lineCount"
        totalBetLab="totalBet"
        startBtn="start"
        stopBtn="stop"
        autoBtn="auto"
        handBtn="hand"
        addBtn="add"
        reduceBtn="reduce"
        reels="window"
        music="."
      />
      <PopViewMessageList />
      <SlotMusic bgSound={`${RES}/sound/music-tiger-bg`} startSound={`${RES}/sound/sound-tiger-rool-start`} />
      <sprite spriteFrame={`${RES}/beach`}>
        <FixMaxBg />
      </sprite>
      <Machine at={[0, -6]} />
      <sprite spriteFrame={`${RES}/awning`} at={[0, 232]} />
      <Jackpot at={[0, 268]} />
      <Board name="desk" size={[1130, 112]} at={[0, -266]}>
        <Outlined name="nickname" fontSize={20} anchor={LEFT} size={[140, 26]} at={[-540, 24]} />
        <Outlined name="userId" fontSize={18} color={colors.gold} anchor={LEFT} at={[-540, -14]} />
        <Pill name="diamonds" icon="theme/gem" width={210} at={[-305, 27]} />
        <Pill text="" width={210} at={[-305, -20]} onAdd={call(Slot, 'onClickRecharge')}>
          <Digits name="score" tone="gold" size={[136, 30]} at={[4, 0]} />
        </Pill>
        <Reading name="bet" caption="单线用豆" width={104} x={-74} />
        <SignButton
          name="reduce"
          sign="minus"
          side={54}
          at={[-150, -12]}
          silent
          autoGrey
          onClick={call(Slot, 'onClickAdd', 'false')}
        />
        <SignButton
          name="add"
          sign="plus"
          side={54}
          at={[2, -12]}
          silent
          autoGrey
          onClick={call(Slot, 'onClickAdd', 'true')}
        />
        <Reading name="lineCount" caption="线数" text={`${PAY_LINES.length}`} width={56} x={66} />
        <Reading name="totalBet" caption="合计用豆" width={112} x={158} />
        <TextButton name="auto" text="自动" tone="blue" {...MODE} onClick={call(Slot, 'onClickAuto')} />
        <TextButton
          name="hand"
          text="手动"
          tone="purple"
          {...MODE}
          active={false}
          onClick={call(Slot, 'onClickHand')}
        />
        <TextButton name="start" text="开始" {...SPIN} onClick={call(Slot, 'onClickStart')} />
        <TextButton
          name="stop"
          text="停止"
          tone="gold"
          {...SPIN}
          autoGrey
          active={false}
          onClick={call(Slot, 'onClickStop')}
        />
      </Board>
      <Company />
      <RoundButton
        name="back"
        icon={`${RES}/back`}
        tone="purple"
        at={[-516, 272]}
        onClick={call(Slot, 'onClickBack')}
      />
      <SignButton sign="help" side={72} at={[516, 272]} onClick={call(Slot, 'onClickDesc')} />
      <node name="content" />
    </node>
  </node>
);
