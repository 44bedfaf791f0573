import { bind, bindAll, Component, Node } from '@game/engine';

// These name the nodes of a picture at which its skill catches.

export class LingGuangJiJiaScript extends Component {
  BodyArray = bindAll(Node);
}

class SkillBody extends Component {
  BodyNode = bind(Node);
}

export class JuWuZhiLiScript extends SkillBody {}
export class HaiGuYouHunScript extends SkillBody {}
export class LeiShenZhiGuangScript extends SkillBody {}

export const bodyOf = (picture: Node): Node => picture.component(SkillBody).BodyNode;
