import { Component, gameEvents, STAGE_HEIGHT, STAGE_RESIZED, stage } from '../engine';

/**
 * Keeps a node, drawn at `scale`, as large as the frame of a level: on a long phone what stands at its edges moves half of
 * the way towards the screen's ends, the other half towards the scene.
 */
export class PlayFrame extends Component {
  scale = 1;

  protected override onPreload(): void {
    this.fit();
    gameEvents.on(STAGE_RESIZED, this.fit, this);
  }

  private fit(): void {
    this.node.setSize(stage.width / this.scale, (stage.height + STAGE_HEIGHT) / 2 / this.scale);
  }
}
