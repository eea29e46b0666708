import { DialogSys } from '../../dialogue/DialogSys';

/** The speech bubbles of this kit: those that share an id do not hurry each other. */
export class DialogSys_316 extends DialogSys {
  override sharedTime = false;
}
