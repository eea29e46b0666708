import {
  clock,
  type Node,
  type Point,
  stopTweens,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_LOST,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tween,
} from '../../../../engine';
import { hop, InHand, isTap, stirs } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';

/** Hears a gesture; `stop` ends it for good. */
type Heard = (touch: Touch, stop: () => void) => void;

const click = (): void => {
  if (ActionTool_316.clickAudio) void AudioManager.playEffect(ActionTool_316.clickAudio);
};

type Handlers = Readonly<Partial<Record<string, (touch: Touch) => void>>>;

/** Binds the handlers of a gesture, and gives back what ends it. */
function listen(node: Node, handlers: Handlers): () => void {
  const bound = Object.entries(handlers) as [string, (touch: Touch) => void][];
  for (const [type, handler] of bound) node.on(type, handler);
  return () => {
    for (const [type, handler] of bound) node.off(type, handler);
  };
}

export interface Slide {
  /** From the finger to the node. */
  readonly offset?: Point;
  readonly onStart?: Heard;
  /** Moves the node in its own way. */
  readonly onMove?: Heard;
}

/** Makes nodes answer to gestures, each with a click. */
export const ActionTool_316 = {
  /** The clip of the click; none if it is empty. */
  clickAudio: AudioManager.audioName.BUTTON as string,

  /** The node goes with the finger. Unless `onEnd` stops the gesture, it shakes and goes home. */
  regSlideEvent(node: Node, onEnd: Heard, { offset = { x: 0, y: 0 }, onStart, onMove }: Slide = {}): void {
    const parent = node.parent as Node;
    const { scale } = node;
    let home = node.position;
    const hand = node.addComponent(new InHand());
    let moved = false;
    let stopped = false;
    let returning = false;

    const goHome = () => {
      if (node.parent !== parent) parent.addChild(node);
      Object.assign(node, { position: home, scale, angle: 0 });
      returning = false;
    };
    const release = async (touch: Touch) => {
      if (touch.finger !== hand.finger) return;
      hand.finger = null;
      if (moved) onEnd(touch, stop);
      if (stopped) return;
      stopTweens(node);
      if (!moved || isTap(touch)) {
        goHome();
        return hop(node);
      }
      void AudioManager.playEffect('lv_106_err');
      returning = true;
      await tween(node).by(0.1, { angle: 5 }).by(0.2, { angle: -10 }).by(0.1, { angle: 5 }).to(0.1, { scale }).run();
      goHome();
    };
    const unbind = listen(node, {
      [TOUCH_START]: (touch) => {
        if (hand.finger !== null || returning) return;
        hand.finger = touch.finger;
        moved = false;
        if (!stirs(node)) home = node.position;
        onStart?.(touch, stop);
        if (!onMove)
          tween(node)
            .to(0.1, { scale: scale * 1.2 })
            .start();
      },
      [TOUCH_MOVE]: (touch) => {
        if (touch.finger !== hand.finger) return;
        // A view that the node lies in stands still meanwhile.
        touch.stop();
        if (!moved) click();
        moved = true;
        if (onMove) return onMove(touch, stop);
        const { x, y } = (node.parent as Node).fromStage(touch.location);
        node.position = { x: x + offset.x, y: y + offset.y };
      },
      [TOUCH_END]: release,
      [TOUCH_CANCEL]: release,
    });
    const lost = () => {
      if (hand.finger !== null) goHome();
      hand.finger = null;
    };
    node.on(TOUCH_LOST, lost);
    const stop = () => {
      hand.finger = null;
      stopped = true;
      unbind();
      node.off(TOUCH_LOST, lost);
    };
  },

  regTapEvent(node: Node, callback: Heard): void {
    const stop = listen(node, {
      [TOUCH_END]: (touch) => {
        click();
        callback(touch, stop);
      },
    });
  },

  /** `onRepeat` is called every `interval` seconds while a finger lies on the node. */
  regLongPressEvent(node: Node, onStart: Heard, onEnd: Heard, onRepeat: (seconds: number, stop: () => void) => void, interval = 0.1): void {
    let press = 0;
    const release = (touch: Touch) => {
      press++;
      onEnd(touch, stop);
    };
    const unbind = listen(node, {
      [TOUCH_START]: (touch) => {
        const own = ++press;
        const repeat = () => {
          if (own !== press) return;
          node.after(interval, repeat);
          onRepeat(interval, stop);
        };
        click();
        node.after(interval, repeat);
        onStart(touch, stop);
      },
      [TOUCH_END]: release,
      [TOUCH_CANCEL]: release,
    });
    const stop = () => {
      press++;
      unbind();
    };
  },

  regDoubleClickEvent(node: Node, callback: Heard, window = 0.3): void {
    let last = Number.NEGATIVE_INFINITY;
    const stop = listen(node, {
      [TOUCH_START]: (touch) => {
        click();
        const twice = clock.time - last <= window;
        last = twice ? Number.NEGATIVE_INFINITY : clock.time;
        if (twice) callback(touch, stop);
      },
    });
  },
};
