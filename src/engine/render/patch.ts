import { type Batch, type BatchableElement, type Batcher, type BLEND_MODES, type Matrix, Texture } from 'pixi.js';
import type { Component } from '../component';
import type { Rect } from '../geometry';
import type { NodeView } from './view';

/** A rectangle in a node's own space, but with y down, as PixiJS wants it. */
export interface Box {
  minX: number;
  minY: number;
  maxX: number;
  maxY: number;
}

/** The corners of a polygon that is drawn as a fan of triangles around the first of them. */
export interface Fan {
  readonly positions: Float32Array;
  /** Where each corner lies in the texture. */
  readonly uvs: Float32Array;
  readonly indices: Uint16Array;
}

export function fan(corners: number): Fan {
  const indices = new Uint16Array((corners - 2) * 3);
  for (let i = 0; i < corners - 2; i++) indices.set([0, i + 1, i + 2], i * 3);
  return { positions: new Float32Array(corners * 2), uvs: new Float32Array(corners * 2), indices };
}

/** What one part of a node shows, in the form in which PixiJS draws many at once: a texture on a rectangle or on a fan. */
export class Patch implements BatchableElement {
  readonly batcherName = 'default';
  readonly topology = 'triangle-list';
  readonly blendMode: BLEND_MODES = 'normal';
  readonly roundPixels = 0;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  texture: Texture = Texture.EMPTY;
  /** As PixiJS keeps colours: blue, green, red. */
  tint = 0xffffff;
  readonly bounds: Box = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  readonly transform: Matrix;

  packAsQuad = true;
  attributeSize = 4;
  indexSize = 6;
  positions: Float32Array | null = null;
  uvs: Float32Array | null = null;
  indices: Uint16Array | null = null;

  // Set by PixiJS: where the patch lies in its buffers.
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;

  constructor(
    readonly view: NodeView,
    readonly part: Component,
  ) {
    this.transform = view.groupTransform;
  }

  /** The tint with the opacity that the node has inherited. */
  get color(): number {
    return (this.view.groupColorAlpha & 0xff000000) | this.tint;
  }

  /** Brings the patch up to date with its part, drawn for that many pixels per unit. A `fresh` one was not on the screen in the last frame. */
  dress(_zoom: number, _fresh: boolean): void {}

  /** Whether the picture that it should show is still being drawn. */
  get isLate(): boolean {
    return false;
  }

  /** Takes over the node's colour alone. */
  recolor(): void {}

  /** Takes a finer or a coarser drawing if the node has come to rest at a size for which the present one was not made. */
  suit(_zoom: number): void {}

  /** Gives back what the patch holds on the graphics card. */
  release(): void {}

  /** Covers a rectangle of the node's space. */
  protected cover({ x, y, width, height }: Rect): void {
    const { bounds } = this;
    bounds.minX = x;
    bounds.maxX = x + width;
    bounds.minY = -y - height;
    bounds.maxY = -y;
  }

  /** Shows the texture on a polygon, or on the whole rectangle if there is none. */
  protected shape(polygon: Fan | null): void {
    if ((this.positions === null) === (polygon === null)) return;
    this.packAsQuad = polygon === null;
    this.positions = polygon?.positions ?? null;
    this.uvs = polygon?.uvs ?? null;
    this.indices = polygon?.indices ?? null;
    this.attributeSize = polygon ? polygon.positions.length / 2 : 4;
    this.indexSize = polygon?.indices.length ?? 6;
    this.view.rebuild = true;
  }
}

/** 0xRRGGBB as PixiJS keeps it. */
export const bgr = (color: number): number => ((color & 0xff) << 16) | (color & 0xff00) | (color >> 16);
