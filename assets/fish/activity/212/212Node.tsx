/*
 * Builds the page of activity 212 as a stage list whose rows come from one template. Activity212
 * looks after the page and Activity212Item after a row; both take shared node names from the
 * centre's constants and add the few that are particular to this activity.
 */
import { Badge, colors, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { Activity212 } from '@game/client/handle/layerScript/Activity/212/Activity212';
import { Activity212Item } from '@game/client/handle/layerScript/Activity/212/Activity212Item';
import { call } from '@game/engine';
import { CLAIM_SIZE } from '../centre/measures';
import { Board } from '../centre/parts/pages';
import { BUTTON_AT, ClaimButton, CLAIMED_STAMP, Goal, Goods, STAGE_PAGE_NODES } from '../centre/parts/stages';
import { STAGE_ROW_NODES, STAGE_SIZE, StageList } from '../centre/parts/stages';

/**
 * The children of status are alternatives laid over one another at the same spot, so the row
 * script has to decide which of them show. The two backgrounds coincide as well, and bg2 covers
 * bg1 while both are active. Props written after the STAGE_ROW_NODES spread win over shared ones
 * of the same name.
 */
const row = (
  <node size={STAGE_SIZE}>
    <Activity212Item {...STAGE_ROW_NODES} dayLab="goal" bgSp1="bg1" bgSp2="bg2" supplementCntLab="count" />
    <Row name="bg1" size={STAGE_SIZE} />
    <Row name="bg2" look="chosen" size={STAGE_SIZE} />
    <Goal fontSize={32} at={[-322, 0]} />
    <Goods />
    <node name="status" at={BUTTON_AT}>
      <ClaimButton at={[0, 0]} />
      <TextButton
        name="rechargeBtn"
        text="去充值"
        tone="gold"
        size={CLAIM_SIZE}
        onClick={call(Activity212Item, 'onClickRecharge')}
      />
      <TextButton
        name="supplementSignBtn"
        text="补签"
        tone="blue"
        size={CLAIM_SIZE}
        onClick={call(Activity212Item, 'onClickSupplement')}
      >
        <Badge at={[52, 24]} />
      </TextButton>
      <Text name="noActiveSp" text="未开启" fontSize={26} color={colors.faded} />
      <Text name="noArchiveSp" text="未达成" fontSize={26} color={colors.faded} />
      <Text name="supplementLab" text="可补签" fontSize={26} color="#1c6fc8" />
      <sprite name="hasGetLab" spriteFrame={CLAIMED_STAMP} />
    </node>
  </node>
);

export default (
  <Board type={212}>
    <Activity212 {...STAGE_PAGE_NODES} tipsLab="tips" />
    <StageList row={row} />
    <SignButton sign="help" side={48} at={[-50, 200]} onClick={call(Activity212, 'onClickRule')} />
  </Board>
);
