import { ChatMode } from '../../component/chat';
import { Component, component, instantiate, type Prefab } from '../../engine';

/** All levels of the messenger play the same chat: their number tells with whom. */
@component('kvorm_qev_level-379')
export class Level_379 extends Component {
  chatModePrefab!: Prefab;
  levelID = -1;

  override onLoad(): void {
    const chat = this.node.add(instantiate(this.chatModePrefab));
    // In front of the ground, behind the question.
    chat.setSiblingIndex(1);
    chat.get(ChatMode).setLevelID(this.levelID);
  }
}
