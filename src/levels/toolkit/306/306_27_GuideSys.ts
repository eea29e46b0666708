import { Component, type Point, tween } from '../../../engine';

export enum GuideType {
  Click = 1,
  Slide,
  LongPress,
  Drag,
}

/** A finger that shows a gesture for as long as its step of the level lasts. */
export class Guide_306_27 extends Component {
  /** Of the step; several may share it. */
  id = 0;
  guideType = GuideType.Click;
  /** Of a slide or a drag, in the space of the finger's parent. */
  startPoint: Point = { x: 0, y: 0 };
  endPoint: Point = { x: 0, y: 0 };

  protected override onLoad(): void {
    for (const system of GuideSys_306_27.running) system.register(this);
  }

  /** Shows the gesture again and again. */
  begin(): void {
    const { node, startPoint, endPoint } = this;
    const moves = tween(node);
    if (this.guideType === GuideType.Click) moves.set({ scale: 1 }).to(1, { scale: 1.2 }).to(1, { scale: 1 });
    else if (this.guideType === GuideType.LongPress) moves.set({ scale: 1 }).to(0.5, { scale: 1.2 }).wait(1).to(0.5, { scale: 1 });
    else if (this.guideType === GuideType.Slide) moves.set({ scale: 1 }).wait(0.2).to(1, endPoint).wait(0.2).to(1, startPoint);
    else {
      node.scale = 1.2;
      moves
        .to(0.2, { scale: 1 })
        .to(1, endPoint)
        .set({ ...startPoint, scale: 1.2 });
    }
    moves.forever().start();
  }
}

/** Knows all fingers of a level, and shows those of the current step. It has to load before them. */
export class GuideSys_306_27 extends Component {
  static readonly running = new Set<GuideSys_306_27>();

  private readonly guides: Guide_306_27[] = [];
  private _curGuideId = 0;

  protected override onLoad(): void {
    GuideSys_306_27.running.add(this);
  }

  protected override onDestroy(): void {
    GuideSys_306_27.running.delete(this);
  }

  register(guide: Guide_306_27): void {
    this.guides.push(guide);
    guide.begin();
    if (guide.id !== this._curGuideId) guide.node.active = false;
  }

  open(id: number): void {
    this._curGuideId = id;
    this.show(true, id);
  }

  close(id: number): void {
    this.show(false, id);
  }

  openCur(): void {
    this.open(this._curGuideId);
  }

  closeCur(): void {
    this.close(this._curGuideId);
  }

  openNext(): void {
    this.closeCur();
    this.open(this._curGuideId + 1);
  }

  openAll(): void {
    this.show(true);
  }

  closeAll(): void {
    this.show(false);
  }

  private show(on: boolean, id?: number): void {
    for (const guide of this.guides) if (id === undefined || guide.id === id) guide.node.active = on;
  }
}
