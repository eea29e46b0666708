/*
 * Runs a level in which ten queued students get past the keeper, one for each useful thing dropped
 * on the head of the queue or, for the parcel, on her. A drop that lands goes to BtnClick, which
 * swaps the head for a scene in mask, awaits the matching entry of scenes, lights a window and
 * moves the queue up; a miss goes to refuse. plan counts the students served and picks their
 * pictures, so it must keep step with the children of playerparent. trick and speaker must be set
 * before a scene speaks, since ShowDialog and speak read them.
 */
import { Clips, contains, Label, type Node, type Picture, type Point, Sprite, stopTweens, TOUCH_END, tween } from '../../engine';
import { showDrag } from '../../script/common/lv501_gudie_move';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, drag } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { flyAlong, playanim, swing, talk } from '../toolkit/motion';
import { opening, refusals, stu_dialoglist, tea_dialoglist } from './lines';

/**
 * Each drop that succeeds raises plan by one, and the level ends when plan reaches this.
 */
const allplan = 10;
/** The head's place in the queue, and the way from each place to the next. */
const stuinitpos: Point = { x: 100, y: -105 };
/**
 * One place back is 80 to the right and 50 lower, so student 3 starts at (340, -255). MoveStuPos
 * takes back exactly one such step.
 */
const dicx = 80;
const dicy = 50;
/** The gate, and inside it. */
const initpos: Point = { x: -210, y: 160 };
const endpos: Point = { x: -240, y: 200 };
/** Where the keeper stands, also while she lets somebody by. */
export const peopleinitpos: Point = { x: -105, y: 130 };
const peoplemovepos: Point = { x: -60, y: 165 };
const catendpos: Point = { x: -410, y: -70 };
/**
 * The usual places of the two bubbles; a scene that leaves the student elsewhere passes its own.
 */
const studiapos: Point = { x: 155, y: 75 };
const teadiapos: Point = { x: -215, y: 250 };

const student = 0;
const keeper = 1;
/** What only the keeper takes: it is hers. */
const PARCEL = 7;
/** Thrown by whoever stands first. */
const FISH = 5;
/** The trick that needs music. */
const DANCE = 9;

const { BUTTON } = AudioManager.audioName;

/** Ten students are late, and the keeper of their dormitory lets nobody in. */
export class Level_77_63 extends LevelCtrl {
  playerparent!: Node;
  people!: Node;
  /** The scenes in which somebody gets in. */
  mask!: Node;
  /** The bubbles of the keeper and of the students. */
  dialog!: Node;
  /** The locker, shut and open, and what is in it. */
  clicknode!: Node;
  opennode!: Node;
  /**
   * The same node as props[7]. It is inactive until the locker is opened, so the parcel cannot be
   * picked up sooner.
   */
  node_7!: Node;
  /** All that can help, by its number. */
  props!: readonly Node[];
  /** How each student looks in each of the scenes. */
  looks: readonly (readonly Picture[])[] = [];
  /** Their open mouths. */
  speaking: readonly Picture[] = [];
  /** A window for each of them, and what becomes of the keeper in the end. */
  windows!: Node;
  lockedOut!: Node;

  /**
   * Students let in so far. Until BtnClick raises it, this is also the index of the student at the
   * head; after that, plan - 1 is his window.
   */
  private plan = 0;
  /** The number of the thing that helps now. */
  private trick = 0;
  /** The student who speaks, as such or in a scene. */
  private speaker!: Node;
  /**
   * Kept so that hush can shut the right mouth even if speaker has changed meanwhile.
   */
  private mouth: Node | null = null;

  protected override onLoad(): void {
    super.onLoad();
    // Runs at once up to its first await, so the places and the drag handlers are set before
    // onLoad ends.
    void this.init();
    this.BtnOnClick();
  }

  private async init(): Promise<void> {
    this.playerparent.children.forEach((node, k) => {
      node.position = { x: stuinitpos.x + dicx * k, y: stuinitpos.y - dicy * k };
    });
    // Within mask the grass lies at 29 and a running scene gets 19, so the grass stays in front.
    this.mask.get('cao').z = 29;
    this.people.z = 10;
    this.playerparent.z = 99;
    this.props.forEach((prop, index) => {
      drag(this, prop, {
        // A function, because child(0) is another student after each success.
        onto: () => [index === PARCEL ? this.people : this.playerparent.child(0)],
        hit: 'anchor',
        grow: 1.2,
        silent: true,
        takenSound: BUTTON,
        miss: (hand) => {
          this.refuse(index, hand.toStage());
          return swing(hand);
        },
        take: () => void this.BtnClick(index),
      });
    });
    // The guide waits until the opening line has been read or cut short.
    await this.perform(async () => {
      this.speak(keeper, opening, '77_63_0_1');
      await this.read(3.5);
      this.hush();
    });
    const finger = this.gudie.get('gudiefinger');
    this.gudie.active = true;
    showDrag(finger, finger.position, this.gudie.get('endNode').position);
  }

  /** Lets somebody speak for so long, or until the player reaches for the next thing. */
  private read(seconds: number): Promise<void> {
    return this.unlessHurried(this.wait(seconds));
  }

  /**
   * The locker is two pictures in one place. A tap swaps the shut one for the open one and brings
   * out the parcel, whose drag handler init has already set.
   */
  private BtnOnClick(): void {
    this.clicknode.once(TOUCH_END, () => {
      void AudioManager.playEffect(BUTTON);
      void AudioManager.playEffect('77_63_locker');
      this.clicknode.active = false;
      this.opennode.active = true;
      this.node_7.active = true;
    });
  }

  protected override onDisable(): void {
    super.onDisable();
    // If the level is left during the dance, charm may not reach its own resumeMusic.
    AudioManager.resumeMusic();
  }

  /** Says why a thing is of no use there: to the keeper, to a student in the queue, or to the cat. */
  private refuse(index: number, at: Point): void {
    this.playsound('lv_106_err', true);
    const isOver = (who: Node) => contains(areaOf(who), at);
    const inQueue = this.playerparent.children.some(isOver);
    // Tested in the order keeper, queue, cat; the result is an index into refusals. A rose dropped
    // on the keeper gives 0, the parcel on a student 2. For -1 there is no line, so only the sound
    // above is heard.
    const k = isOver(this.people) ? 0 : inQueue ? (index === PARCEL ? 2 : 1) : index === FISH && isOver(this.mask.get('cat')) ? 3 : -1;
    const said = refusals[k];
    if (!said) return;
    this.gudie.get('gudiehint').active = false;
    this.speaker = this.playerparent.child(0);
    // Sound 1 is the opening line, hence k + 2: refusal 0 plays 77_63_0_2.
    this.speak(k === 0 ? keeper : student, said, `77_63_0_${k + 2}`);
    // speak has just called hush, which drops a timer left from an earlier refusal, so this bubble
    // gets its full 1.8 seconds.
    this.scheduleOnce(this.hush, 1.8);
  }

  private async BtnClick(index: number): Promise<void> {
    this.gudie.active = false;
    this.isCanCtrl = false;
    this.trick = index;
    this.hush();
    // Read before plan goes up, while it still points at the head. The second student with the
    // rose gets looks[1][2].
    const [look, mouth] = [this.looks[this.plan]?.[index], this.speaking[this.plan]];
    this.plan++;
    const head = this.playerparent.child(0);
    // Scenes are named from 1, so thing 7 plays in 8_Ani.
    const scene = this.mask.get(`${index + 1}_Ani`);
    const who = scene.getChildByName('who');
    // The tunnel scene has no who; there the head speaks for himself once he has come out.
    this.speaker = who ?? head;
    show(who, look);
    show(who?.get('mouth'), mouth);
    scene.z = 19;
    head.active = false;
    scene.active = true;
    // Awaited until the student is inside, so that neither the window nor the queue runs ahead of
    // him.
    await this.scenes[index]?.(scene, head);
    // Not awaited: the window lights at once, and only the ending after the tenth student takes
    // longer.
    void this.CheckSuccess();
    // Once he is gone, child(0) is the next student, on which the drag target and refuse rely.
    head.destroy();
    this.MoveStuPos();
  }

  // --- how each of them gets in -----------------------------------------------------------------------------------------

  private readonly scenes: readonly ((scene: Node, head: Node) => Promise<void>)[] = [
    (scene, head) => this.float(scene, head),
    (scene) => this.passAs(scene),
    (scene, head) => this.charm(scene, head, 3),
    (scene, head) => this.leap(scene, head),
    (scene) => this.sneak(scene),
    (scene, head) => this.distract(scene, head),
    (scene, head) => this.skate(scene, head),
    (scene, head) => this.deliver(scene, head),
    (scene, head) => this.dig(scene, head),
    (scene, head) => this.charm(scene, head, 4.5),
  ];

  /** Over the wall, on balloons. */
  private async float(scene: Node, head: Node): Promise<void> {
    this.ShowDialog(student);
    this.NodeScaleForever(scene);
    await this.read(2);
    this.hush();
    // Must come before the flight, which is a tween on the same node and would be stopped with the
    // rest.
    this.NodeStopScale(scene);
    void AudioManager.playEffect('77_63_rise');
    // Up at x 100, across at height 300, then down to the gate: 3.5 seconds in all.
    await tween(scene)
      .to(1, { y: 300 })
      .to(2, { x: -210, y: 300 })
      .to(0.5, { ...initpos })
      .run();
    // The head was left in the queue, so he takes over the place where the scene ended.
    this.comeOut(scene, head, scene.position);
    await this.walkOff(head);
  }

  /** Through the gate, as a workman whom the keeper has been waiting for. */
  private async passAs(scene: Node): Promise<void> {
    this.ShowDialog(student);
    this.NodeScaleForever(scene);
    await this.read(3);
    this.ShowDialog(keeper);
    await this.read(2);
    this.hush();
    await this.stepAside();
    this.NodeStopScale(scene);
    play(scene);
    // Here the scene itself walks in. The head stays hidden until BtnClick destroys him.
    await this.slipIn(scene);
    await this.stepBack();
  }

  /**
   * Serves both the rose and the dance, which differ in how long the keeper is courted. After that
   * the student walks in as himself.
   */
  private async charm(scene: Node, head: Node, hold: number): Promise<void> {
    this.ShowDialog(student);
    play(this.people, 'people_shy');
    // The dance brings its own tune, so the music pauses until it has been watched or cut short.
    if (this.trick === DANCE) {
      AudioManager.pauseMusic();
      void AudioManager.playEffect('77_63_dance');
    }
    await this.read(hold);
    AudioManager.resumeMusic();
    this.comeOut(scene, head);
    this.ShowDialog(keeper);
    await this.read(3);
    this.hush();
    await this.stepAside();
    play(head, 'stu_walk');
    await this.slipIn(head);
    await this.stepBack();
  }

  private async leap(scene: Node, head: Node): Promise<void> {
    void AudioManager.playEffect('77_63_springs');
    await flyAlong(
      scene,
      [
        { x: 0, y: 600 },
        { x: -205, y: 155 },
      ],
      1.5,
    );
    this.comeOut(scene, head, scene.position);
    this.ShowDialog(student, { x: -150, y: 335 });
    await this.read(2);
    this.hush();
    await this.walkOff(head);
  }

  /** Nearly invisible. */
  private async sneak(scene: Node): Promise<void> {
    scene.opacity = 150;
    this.ShowDialog(student);
    this.NodeScaleForever(scene);
    await this.read(2.5);
    this.ShowDialog(keeper);
    play(this.people, 'people_doubt');
    await this.read(2);
    this.hush();
    // The clip of this scene moves scaleY, so the scale tween has to let go first.
    this.NodeStopScale(scene);
    play(scene);
    await this.slipIn(scene);
    // She has not stepped aside here, so no stepBack ends her doubt.
    play(this.people, 'people_idle');
  }

  /** The keeper's cat likes fish, and the keeper likes her fish too. */
  private async distract(scene: Node, head: Node): Promise<void> {
    // Not awaited: the throw lasts 0.6 seconds and the fish leaves after 0.4, so the student comes
    // back while the fish is in the air.
    void playanim(scene).then(() => this.comeOut(scene, head));
    await this.wait(0.4);
    const [fish, cat] = [this.mask.get('6_Ani_fish'), this.mask.get('cat')];
    fish.z = 19;
    fish.active = true;
    await flyAlong(
      fish,
      [
        { x: -150, y: 300 },
        { x: -410, y: 65 },
      ],
      1,
    );
    cat.z = 19;
    void AudioManager.playEffect('77_63_cat');
    play(cat);
    await tween(cat)
      .to(1, { ...catendpos })
      .run();
    this.ShowDialog(keeper);
    await this.read(2.1);
    this.hush();
    play(this.people, 'people_walk2');
    // The student goes in only when she has reached the far end, and she turns back only when he
    // is inside.
    await tween(this.people).to(2, { x: -400, y: 0 }).run();
    play(head, 'stu_walk');
    await this.slipIn(head);
    play(this.people, 'people_walk1');
    await tween(this.people)
      .to(2, { ...peopleinitpos })
      .run();
    play(this.people, 'people_idle');
  }

  private async skate(scene: Node, head: Node): Promise<void> {
    play(scene);
    void AudioManager.playEffect('77_63_board');
    await flyAlong(
      scene,
      [
        { x: 100, y: 500 },
        { x: -120, y: 80 },
      ],
      2,
    );
    this.comeOut(scene, head, { x: -200, y: 135 });
    this.ShowDialog(student, { x: -135, y: 310 });
    await this.read(3.5);
    this.hush();
    // Not walkOff, which would start stu_walk: he slides in still looking glad.
    await tween(head)
      .to(0.5, { ...endpos, opacity: 0 })
      .run();
  }

  private async deliver(scene: Node, head: Node): Promise<void> {
    // The scene has a sitting keeper of its own. While people is inactive, speak moves the mouth
    // of that one.
    this.people.active = false;
    void AudioManager.playEffect('77_63_basin');
    this.ShowDialog(student, { x: -45, y: 175 });
    await this.read(4);
    this.ShowDialog(keeper);
    await this.read(4);
    this.hush();
    // Back in the same step in which comeOut hides the sitting keeper, so she is neither doubled
    // nor missing.
    this.people.active = true;
    this.comeOut(scene, head, { x: -130, y: 95 });
    await this.stepAside();
    play(head, 'stu_walk');
    // He starts beside the gate, at (-130, 95), so half a second will do.
    await this.slipIn(head, 0.5);
    await this.stepBack();
  }

  private async dig(scene: Node, head: Node): Promise<void> {
    void AudioManager.playEffect('77_63_tunnel');
    await playanim(scene);
    // The last keys of the clip, (-310, 250), added to the start at (100, -105) give (-210, 145),
    // just below this place.
    this.comeOut(scene, head, initpos);
    this.ShowDialog(student, { x: -150, y: 335 });
    await this.read(3);
    this.hush();
    await this.walkOff(head);
  }

  // --- steps that they share ----------------------------------------------------------------------------------------------

  /** The student shows again as such. */
  private comeOut(scene: Node, head: Node, place?: Point): void {
    scene.active = false;
    // From here on a bubble moves the mouth of the head, not the one in the hidden scene.
    this.speaker = head;
    // Without a place he shows where he stood in the queue.
    if (place) head.position = place;
    head.active = true;
    play(head, 'stu_glad');
  }

  private async walkOff(head: Node): Promise<void> {
    play(head, 'stu_walk');
    await tween(head)
      .to(0.5, { ...endpos, opacity: 0 })
      .run();
  }

  /**
   * Walks to the gate, then fades on the way in, and resolves after both. who may be a scene or a
   * head.
   */
  private async slipIn(who: Node, seconds = 2): Promise<void> {
    await tween(who)
      .to(seconds, { ...initpos })
      .to(0.5, { ...endpos, opacity: 0 })
      .run();
  }

  /**
   * Leaves her standing at peoplemovepos in people_idle2, so a stepBack has to follow once the
   * student is in.
   */
  private async stepAside(): Promise<void> {
    play(this.people, 'people_walk1');
    await tween(this.people)
      .to(0.5, { ...peoplemovepos })
      .run();
    play(this.people, 'people_idle2');
  }

  private async stepBack(): Promise<void> {
    play(this.people, 'people_walk2');
    await tween(this.people)
      .to(0.5, { ...peopleinitpos })
      .run();
    play(this.people, 'people_idle');
  }

  private NodeScaleForever(node: Node): void {
    // Ends a loop that still runs, or two of them would pull at one scale.
    stopTweens(node);
    tween(node).to(0.5, { scale: 1.05 }).to(0.5, { scale: 1 }).forever().start();
  }

  private NodeStopScale(node: Node): void {
    stopTweens(node);
    // The loop can be cut anywhere between 1 and 1.05.
    node.scale = 1;
  }

  private async CheckSuccess(): Promise<void> {
    // plan has already gone up: the first student makes it 1 and lights window 0.
    this.windows.child(this.plan - 1).active = true;
    if (this.plan < allplan) return;
    // All students are in, and now the keeper is locked out.
    this.people.active = false;
    this.lockedOut.active = true;
    void AudioManager.playEffect('77_63_gate');
    await this.wait(1);
    this.onGameSucc();
  }

  /** The queue moves up. */
  private MoveStuPos(): void {
    for (const node of this.playerparent.children) {
      play(node, 'stu_walk');
      // Moves by a step and not to a place, so it needs no index: (180, -155) becomes (100, -105).
      tween(node)
        .by(0.5, { x: -dicx, y: dicy })
        .call(() => {
          play(node, 'stu_idle');
          // Control returns only after the half second of walking, when the new head stands where
          // things are dropped.
          this.isCanCtrl = true;
        })
        .start();
    }
  }

  // --- who says what --------------------------------------------------------------------------------------------------------

  private ShowDialog(kind: typeof student | typeof keeper, place?: Point): void {
    const k = this.trick;
    // Thing 1 gives 77_63_2 for the student and 77_63_2_1 for the keeper. The template registers
    // the sounds under the same names.
    const [said, clip] = kind === student ? [stu_dialoglist[k], `77_63_${k + 1}`] : [tea_dialoglist[k], `77_63_${k + 1}_1`];
    this.speak(kind, said ?? '', clip, place);
  }

  private speak(kind: typeof student | typeof keeper, said: string, clip: string, place = kind === student ? studiapos : teadiapos): void {
    // The order of the holders in the template's dialog: the keeper's first, the student's second.
    const bubble = this.dialog.children[kind === student ? 1 : 0];
    const label = bubble?.getComponentInChildren(Label);
    if (!bubble || !label) return;
    // Must come before mouth is overwritten, or the last speaker would go on talking.
    this.hush();
    bubble.active = true;
    // In the scene with the basin she sits.
    const her = this.people.active ? this.people : this.mask.get('8_Ani/keeper');
    this.mouth = (kind === keeper ? her : this.speaker).get('mouth');
    talk(this.mouth, true);
    bubble.position = place;
    label.text = said;
    this.playsound(clip);
  }

  private hush(): void {
    // hush is often called before its time is up, so it takes back the timer that refuse may have
    // set.
    this.unschedule(this.hush);
    this.shownode(this.dialog, -1);
    if (this.mouth) talk(this.mouth, false);
    this.mouth = null;
  }
}

function show(node: Node | null | undefined, picture: Picture | undefined): void {
  const sprite = node?.getComponent(Sprite);
  // Without a new picture the one from the template stays.
  if (sprite && picture) sprite.picture = picture;
}
const play = (node: Node, clip?: string): void => node.getComponent(Clips)?.play(clip);
