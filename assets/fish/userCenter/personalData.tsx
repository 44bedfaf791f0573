/*
 * Lays out the page where a player views and edits a profile: portrait and save button at the
 * left, entries at the right, faces to pick below. The face lists are computed once from the
 * number of faces per gender, and the same ids yield button names, pictures and click arguments.
 * Handlers go to one script, which is also given the names of the nodes it works on.
 */
import {
  AgreementLink,
  Entries,
  Entry,
  EntryButton,
  LevelEntry,
  PhoneEntry,
  Portrait,
  RealNameEntry,
  Value,
} from '@game/assets/fish/userCenter/parts/profile';
import { Card, Icon, Panel, Tab, Text, TextButton, Title } from '@game/assets/theme';
import { PersonalDataLayerScript } from '@game/client/handle/layerScript/userCenter/PersonalDataLayerScript';
import { FACES_PER_GENDER } from '@game/common/data/profile';
import { type NodeProps, call } from '@game/engine';

/**
 * Ids are consecutive and include `first`.
 */
const facesFrom = (first: number) => Array.from({ length: FACES_PER_GENDER }, (_, index) => first + index);
/**
 * Women's ids carry on where the men's end, so no id occurs twice: with 4 faces per gender, men
 * would have 1 to 4 and women 5 to 8.
 */
const [MEN, WOMEN] = [facesFrom(1), facesFrom(FACES_PER_GENDER + 1)];
/**
 * Used both for the buttons' icons and for the list given to the script, so the two cannot drift
 * apart.
 */
const pictureOf = (id: number) => `fish/personal_data/res/touxiang_${id}`;
/**
 * The script's button lists are built with this too, so they match the nodes that `Faces` makes.
 */
const buttonOf = (id: number) => `face${id}`;

/**
 * Both genders' rows take the same default place, so one must be hidden while the other shows; the
 * women's starts hidden. A click hands over the id as text. A disabled button takes the chosen
 * look, so disabling a face is what marks it as picked.
 */
const Faces = ({ ids, ...props }: NodeProps & { ids: number[] }) => (
  <layout type="row" gap={4} at={[150, -200]} {...props}>
    {ids.map(id => (
      <button
        name={buttonOf(id)}
        spriteFrame="theme/cell"
        disabledSprite="theme/tab-side-chosen"
        size={[78, 78]}
        onClick={call(PersonalDataLayerScript, 'onClickFace', `${id}`)}
      >
        <Icon picture={pictureOf(id)} side={62} />
      </button>
    ))}
  </layout>
);

/**
 * `faceArray` puts men before women, so the picture of an id sits at index id - 1. With its five
 * entries showing, the column is 5 × 66 + 4 × 4 = 346 high and ends at -144, just above the faces,
 * whose top is at -161. The notice comes last so that it covers the page when shown, and it starts
 * hidden.
 */
export default (
  <node name="personalData">
    <PersonalDataLayerScript
      selfPhoto="photo"
      headBorder="border"
      selfName="nickname"
      title="rank"
      phoneNum="phone"
      proTxt="progressBar/label"
      levelPro="progressBar"
      realNameBtn="verify"
      yrzBtn="verified"
      bindPhoneBtn="bind"
      lookBtn="look"
      menBtn="man"
      womenBtn="woman"
      menFaceBtnArray={MEN.map(buttonOf)}
      womenFaceBtnArray={WOMEN.map(buttonOf)}
      faceArray={[...MEN, ...WOMEN].map(pictureOf)}
      menFaceNode="men"
      womenFaceNode="women"
      songdouTip="award"
      songdouTipLabel="awardText"
      realNameNode="realNameEntry"
      bindPhoneNode="phoneEntry"
      changeNameTipNode="notice"
    />
    <Panel title="个人资料" onClose={call(PersonalDataLayerScript, 'onClickCloseBtn')} />
    <Card size={[280, 450]} at={[-270, -18]}>
      <Portrait scale={1.4} at={[0, 110]} />
      <Title name="rank" size={[220, 40]} at={[0, -10]} />
      <TextButton name="save" text="保存" at={[0, -100]} onClick={call(PersonalDataLayerScript, 'onClickChangeBtn')} />
      <AgreementLink at={[0, -180]} onClick={call(PersonalDataLayerScript, 'onClickXieYi')} />
    </Card>
    <Entries at={[150, 202]}>
      <Entry heading="昵称">
        <Value name="nickname" />
        <EntryButton name="rename" text="修改" onClick={call(PersonalDataLayerScript, 'onClickChangeName')} />
      </Entry>
      <LevelEntry onRule={call(PersonalDataLayerScript, 'onClickLevelAndVipIntBtn')} />
      <PhoneEntry
        onBind={call(PersonalDataLayerScript, 'onClickBindingPhoneBtn')}
        onLook={call(PersonalDataLayerScript, 'onClickLookBtn')}
      />
      <RealNameEntry onVerify={call(PersonalDataLayerScript, 'onClickRealNameBtn')} />
      <Entry heading="性别">
        <Tab
          name="man"
          text="男"
          size={[110, 50]}
          at={[-96, 0]}
          onClick={call(PersonalDataLayerScript, 'onClickMenBtn')}
        />
        <Tab
          name="woman"
          text="女"
          size={[110, 50]}
          at={[26, 0]}
          onClick={call(PersonalDataLayerScript, 'onClickWomenBtn')}
        />
      </Entry>
    </Entries>
    <Faces name="men" ids={MEN} />
    <Faces name="women" ids={WOMEN} active={false} />
    <Panel name="notice" title="提示" size={[560, 320]} active={false}>
      <Text text="修改昵称需先绑定手机" fontSize={28} at={[0, 24]} />
      <TextButton
        name="toBinding"
        text="去绑定"
        at={[0, -76]}
        onClick={call(PersonalDataLayerScript, 'onClickChangeNameTipNodeSure')}
      />
    </Panel>
  </node>
);
