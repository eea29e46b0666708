import { Component, Label } from '../../../engine';

/** Fading in, showing its line, fading out, and hidden. */
export enum BubbleState {
  Show,
  Stay,
  Hide,
  Disable,
}

/** A speech bubble. It only says what it is like; the `DialogSys` above it shows and hides it. */
export class DialogCom extends Component {
  /** Tells the system above of a bubble. */
  static readonly REGISTER_DIALOG = 'register_dialog_com_e_300';

  /** What lines call it by. */
  id = 0;
  /** The first label below the bubble, if none is named. */
  text: Label | null = null;
  textStr = '';
  /** Seconds of fading in, of staying for each character, and of fading out. */
  showTime = 0.1;
  stayTime = 0.2;
  hideTime = 0.5;
  /** Off: it stays up after its line, until it is told to go. */
  autoHide = true;
  state = BubbleState.Show;

  protected override onLoad(): void {
    this.text ??= this.node.getComponentInChildren(Label);
    this.node.dispatch(DialogCom.REGISTER_DIALOG, this);
  }
}
