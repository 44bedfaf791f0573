/*
 * Builds the identity form that both real-name views share: two fields with a complaint line below
 * each, a refusal text and a commit button. The view supplies the commit handler.
 */
import { colors, LEFT, Paragraph, Rich, Text, TextButton, TextField, typeSizes } from '@game/assets/theme';
import type { HandlerCall, NodeProps, TagProps } from '@game/engine';

const WIDTH = 460;
const PROMISE = '根据国家相关规定，请填写本人的真实身份信息。这些信息仅用于实名认证，不会保存在您的设备上。';

/**
 * Maps script properties to node names inside the form; rename both sides together. Two properties
 * point at the same refusal text.
 */
export const FORM_FIELDS = {
  nameEdit: 'name',
  IDEdit: 'idNumber',
  commitBtn: 'commit',
  errTipNode: 'refusal',
  leftErrTipCnt: 'refusal',
};

/** A field of the form. The label for its complaint has the field's name with "Tip" appended. */
const Entry = ({ name, caption, ...props }: TagProps<'editBox'> & { caption: string }) => (
  <TextField name={name} size={[340, 54]} {...props}>
    <Text text={caption} fontSize={24} anchor={LEFT} at={[-290, 0]} />
    <Paragraph name={`${name}Tip`} fontSize={typeSizes.small} color={colors.bad} anchor={LEFT} at={[-160, -40]} />
  </TextField>
);

/**
 * Return in the number field and the button run the same handler. The number stops at 18
 * characters, the length of a resident identity number.
 */
export const IdentityForm = ({ onCommit, ...props }: NodeProps & { onCommit: HandlerCall }) => (
  <node name="form" {...props}>
    <Paragraph text={PROMISE} align="left" size={[WIDTH, 92]} at={[0, 132]} />
    <Entry name="name" caption="真实姓名" placeholder="请输入姓名" maxLength={40} at={[60, 44]} />
    <Entry
      name="idNumber"
      caption="身份证号"
      placeholder="请输入身份证号码"
      maxLength={18}
      at={[60, -38]}
      onReturn={onCommit}
    />
    <Rich name="refusal" color={colors.bad} size={[WIDTH, 56]} at={[0, -112]} active={false} />
    <TextButton name="commit" text="提交认证" size={[220, 72]} at={[0, -180]} onClick={onCommit} />
  </node>
);
