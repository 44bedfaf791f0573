/*
 * A form for reporting a player: choose one type, add an optional description of up to 100
 * characters, and send. Each choice passes its type code to the script, which also handles sending
 * and closing.
 */
import { CheckBox, colors, LEFT, Panel, panelSizes, Text, TextButton, TextField } from '@game/assets/theme';
import { ReportPeopleView } from '@game/client/handle/layerScript/userCenter/ReportPeopleView';
import { call } from '@game/engine';

/**
 * The second value is the code passed to `selectClick`. It does not follow the order on screen, so
 * lines can be moved without changing what is reported.
 */
const TYPES = [
  ['言语不当', '1'],
  ['使用外挂', '2'],
  ['其他问题', '0'],
];

/**
 * The choice with code 2, the middle one, starts checked.
 */
export default (
  <node name="reportPeopleView">
    <ReportPeopleView p_edInput="field" p_lbTips="tips" />
    <Panel title="举报" size={panelSizes.medium} onClose={call(ReportPeopleView, 'closeClick')} />
    <Text name="tips" text="*请选择举报类型" color={colors.bad} anchor={LEFT} at={[-320, 156]} />
    <toggleGroup at={[-300, 102]}>
      {TYPES.map(([text, type], index) => (
        <CheckBox
          round
          text={text}
          isChecked={type === '2'}
          at={[220 * index, 0]}
          onToggle={call(ReportPeopleView, 'selectClick', type)}
        />
      ))}
    </toggleGroup>
    <Text text="详细信息：" anchor={LEFT} at={[-320, 44]} />
    <TextField
      multiline
      maxLength={100}
      placeholder="可补充说明详细内容，限100字以内(非必填项)"
      size={[640, 140]}
      at={[0, -52]}
    />
    <TextButton name="send" text="提交" at={[0, -176]} onClick={call(ReportPeopleView, 'sendClick')} />
  </node>
);
