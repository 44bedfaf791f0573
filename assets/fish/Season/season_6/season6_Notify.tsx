/*
 * Announces that a camp has taken up a city, as a banner line with the camp above a news line with
 * camp and city. The labels for camp and city are empty here and are handed to the Notify
 * component by path.
 */
import { Outlined, Rays, Title, Toast } from '@game/assets/theme';
import { season6Notify as Notify } from '@game/client/handle/Season/season_6/season6Notify';

/**
 * Both lines have a node called camp, so the paths need their parent's name to tell them apart.
 * The rays and the dark strip come first, to lie behind the text.
 */
export default (
  <node name="season6Notify">
    <Notify campNames={['banner/camp', 'news/camp']} cityName="news/city" />
    <Rays size={[420, 420]} at={[0, 20]} opacity={150} />
    <Toast size={[620, 150]} at={[0, 20]} />
    <node name="banner" at={[0, 56]}>
      <Outlined name="camp" fontSize={36} outline="#fff6dc" outlineWidth={4} at={[-56, 0]} />
      <Title text="捷报" fontSize={36} at={[56, 0]} />
    </node>
    <node name="news" at={[0, -6]}>
      <Outlined name="camp" fontSize={26} outline="#fff6dc" outlineWidth={3} at={[-140, 0]} />
      <Outlined text="已进驻" fontSize={26} at={[-40, 0]} />
      <Title name="city" fontSize={44} at={[76, 0]} />
    </node>
  </node>
);
