import { icon } from '../art/icon';
import {
  at,
  Button,
  Component,
  component,
  Label,
  type Node,
  node,
  Picture,
  Sprite,
  type Template,
  TOUCH_MOVE,
  type Touch,
  template,
  tween,
} from '../engine';

const drawn = (width: number, height: number, shapes: string) =>
  Picture.of(width, height, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${shapes}</svg>`);

const hills = drawn(
  1080,
  1100,
  '<path d="M0 260Q300 40 620 200T1080 150V1100H0z" fill="#a5df72"/><path d="M0 420Q420 220 1080 380V1100H0z" fill="#7ccb52"/>',
);
const plate = drawn(
  480,
  170,
  '<rect y="14" width="480" height="156" rx="78" fill="#c9591c"/><rect width="480" height="156" rx="78" fill="#ff8a3c"/>',
);
const sky = drawn(
  1080,
  40,
  '<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="#7fd0ff"/><stop offset="1" stop-color="#e4f6ff"/></linearGradient></defs><rect width="1080" height="40" fill="url(#s)"/>',
);

const picture = (of: Picture) => component(Sprite, { picture: of });

/** A meadow to try the engine on: things drift and hop, the bear follows the finger. */
class Meadow extends Component {
  clouds!: Node;
  sun!: Node;
  bear!: Node;
  counter!: Label;
  private hops = 0;

  protected override onLoad(): void {
    tween(this.sun).by(12, { angle: -360 }).forever().start();
    for (const [i, cloud] of this.clouds.children.entries()) {
      const way = i % 2 ? -120 : 120;
      tween(cloud)
        .by(5 + i, { x: way }, { easing: 'smooth' })
        .by(5 + i, { x: -way }, { easing: 'smooth' })
        .forever()
        .start();
    }
    this.bear.on(TOUCH_MOVE, (touch: Touch) => {
      this.bear.x += touch.delta.x;
      this.bear.y += touch.delta.y;
    });
  }

  /** Called by the button. */
  hop(): void {
    this.counter.text = `跳了 ${++this.hops} 次`;
    tween(this.bear).by(0.25, { y: 160 }, { easing: 'quadOut' }).by(0.45, { y: -160 }, { easing: 'bounceOut' }).start();
  }
}

function loading(): Template {
  const sun = node('sun', at(360, 720), picture(icon('sun', 220)));
  const clouds = node(
    'clouds',
    {},
    node('left', at(-340, 600), picture(icon('cloud', 260))),
    node('right', at(120, 470), picture(icon('cloud', 200))),
  );
  const counter = component(Label, { fontSize: 48, text: '拖一拖小熊' });
  const bear = node('bear', at(0, -120), picture(icon('teddy-bear', 320)));
  const meadow = component(Meadow, { clouds, sun, bear, counter });
  const button = node(
    'btn_hop',
    at(0, -560),
    picture(plate),
    component(Button, { clicked: [{ target: meadow, method: 'hop' }] }),
    node('text', at(0, 8, { color: 0xffffff }), component(Label, { fontSize: 72, outline: 6, outlineColor: 0xb8501a, text: '跳一下' })),
  );
  const title = node(
    'title',
    at(0, 250, { color: 0xffffff }),
    component(Label, { fontSize: 150, outline: 14, outlineColor: 0xe0662a, text: '歪点子剧场' }),
  );
  return template(
    'loading',
    node(
      'Canvas',
      { width: 1080, height: 1920 },
      meadow,
      node('sky', { width: 1080, height: 2600 }, picture(sky)),
      sun,
      clouds,
      node('hills', at(0, -810), picture(hills)),
      title,
      node('counter', at(0, 110, { color: 0x4a2b14 }), counter),
      bear,
      button,
    ),
  );
}

/** The scenes of the game, each fetched when it is first opened. */
export const scenes: Record<string, () => Promise<Template>> = { loading: async () => loading() };
