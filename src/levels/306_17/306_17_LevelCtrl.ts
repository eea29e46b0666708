/*
 * Plays the level as one async script: a phone call, the corridor seen on a monitor, then the
 * visits. Scenes are swapped inside `throughBlack`, out of the player's sight. Each visitor has a
 * second look: one with a farewell shows it after being refused, one without is provoked into it
 * during the search and then searched again. Letting anybody in ends the script; otherwise the
 * door opens by itself at the end. `visits`, `visitors` and `crazy` are matched by index.
 */
import { type Node, stopTweens, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { AUDIOS } from '../toolkit/306/306_Config';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { KnockCtrl } from '../toolkit/families/knocking/KnockCtrl';
import { choose } from '../toolkit/taps';
import { call, changes, fangs, finds, nextDay, trembles, type Visit, visits, watching } from './lines';

/** A girl alone in a modern flat, with a camera in the corridor and strange people on it. */
export class LevelCtrl_306_17 extends KnockCtrl {
  protected readonly knockSound = 'lv306_knock';
  protected override readonly ringTime = 0.5;
  /** With "phone", which rings, and "handle", the same once it is answered. */
  phoneSceneNode!: Node;
  /** With "shadow", "scare", "noise" and "break". */
  monitorSceneNode!: Node;
  /** The visitors' second looks. */
  crazy!: readonly Node[];

  protected override async start(): Promise<void> {
    await this.answerPhone();
    await this.watch();
    for (const [i, visit] of visits.entries()) {
      const visitor = this.visitors[i] as Node;
      const crazy = this.crazy[i] as Node;
      await this.answerDoor(visit.knocks, 3);
      this.stopAudio();
      void this.heroTalk.next();
      await this.lookOut(visitor);
      // Runs beside the search, so the player need not hear the visitor out.
      void this.greet(visit);
      await this.search(visitor, ...visit.finds);
      if (!visit.farewell) await this.provoke(visitor, crazy);
      // Not awaited, so the plea is heard while the choice is already open.
      void this.say(this.visitorTalk, visit.plea, 3, true);
      if (!(await this.decide())) {
        await this.throughBlack(() => this.indoors());
        return this.letIn(visitor);
      }
      await this.optionsFade();
      await this.wait(0.5);
      // The second look has been used up and there is nothing to say goodbye with, so the script
      // moves straight on.
      if (!visit.farewell) continue;
      this.changeLook(visitor, crazy);
      await this.say(this.visitorTalk, visit.farewell, visit.leaves as number);
      await this.throughBlack(() => this.indoors(), 1, visit.later);
    }
    await this.opensByItself();
  }

  private async answerPhone(): Promise<void> {
    const phone = this.phoneSceneNode.get('phone');
    const handle = this.phoneSceneNode.get('handle');
    const ring = tween(phone)
      .wait(1)
      .call(() => this.playAudio('lv306_17_28'));
    // One round lasts 1.4 seconds: a second of rest, in which the phone keeps its last tilt of -1,
    // then the sound and four swings of 0.1.
    for (const angle of [1, -1, 1, -1]) ring.to(0.1, { angle });
    ring.forever().start();
    await choose([phone]);
    this.stopAudio();
    // The ringing repeats for ever and would go on turning the phone during the next tween.
    stopTweens(phone);
    this.playAudio(AUDIOS.button.name);
    // The tap can come in mid-swing, so the phone is straightened before it lifts and fades out.
    await tween(phone).to(0.1, { angle: 0 }).by(0.5, { opacity: -255, y: -10 }).wait(0.5).run();
    phone.active = false;
    // Listens before the handle has faded in and the call is spoken, so an early tap counts too.
    // It is awaited only further down.
    const watches = choose([handle.get('monitor')]);
    this.feel('doubtful');
    await tween(handle).to(1, { opacity: 255, y: -11.5 }).run();
    void this.say(this.heroTalk, call, 1, true);
    await watches;
    this.stopAudio();
    this.playAudio(AUDIOS.button.name);
    await this.heroTalk.next();
    await this.throughBlack(() => {
      this.phoneSceneNode.active = false;
      this.monitorSceneNode.active = true;
    });
  }

  /** Somebody sneaks along the corridor, and then sees the camera. */
  private async watch(): Promise<void> {
    const [shadow, scare, noise, broken] = ['shadow', 'scare', 'noise', 'break'].map((name) => this.monitorSceneNode.get(name)) as [
      Node,
      Node,
      Node,
      Node,
    ];
    await this.say(this.heroTalk, watching, 3);
    for (const other of shadow.children) other.active = true;
    this.feel('scared');
    await this.wait(1.5);
    shadow.active = false;
    scare.active = true;
    this.feel('shocked');
    this.playAudio(AUDIOS.jumpScare.name);
    await this.wait(1);
    scare.active = false;
    broken.active = true;
    noise.active = true;
    // `set` puts the noise back at 360 before each pass, so it sweeps one way only, with its sound
    // once a second.
    tween(noise)
      .set({ x: 360 })
      .call(() => void AudioManager.playEffect('lv306_17_29'))
      .to(1, { x: -360 })
      .forever()
      .start();
    await this.wait(2);
    this.stopAudio();
    await this.throughBlack(
      () => {
        this.monitorSceneNode.active = false;
        this.indoors();
      },
      2,
      nextDay,
    );
  }

  /** A find cuts it short. */
  private async greet({ request, begs, answer }: Visit): Promise<void> {
    await this.say(this.visitorTalk, request, begs);
    // Scheduled, not awaited: the girl answers 1.5 seconds after the request has ended.
    if (answer) this.scheduleOnce(() => void this.say(this.heroTalk, answer, 3), 1.5);
  }

  protected override find(number: number): Promise<void> {
    // Finds count from 1, the list from 0. The girl's comment is optional; the visitor's excuse is
    // not.
    const [excuse, comment] = finds[number - 1] as readonly [DialogLine, DialogLine?];
    if (comment) this.heroTalk.add(comment.str);
    // Half a second later than the excuse, which starts at once on the other talk.
    this.scheduleOnce(() => void this.heroTalk.next(2), 0.5);
    return this.excuse(this.visitorTalk, excuse, 3);
  }

  /** A tap on the visitor brings out his second look, with more to find on him. */
  private async provoke(visitor: Node, crazy: Node): Promise<void> {
    void this.say(this.heroTalk, trembles, 3, true);
    // Each tilt takes 0.06 seconds, and it goes on until the visitor is tapped.
    const trembling = tween(visitor).to(0.06, { angle: 1.2 }).to(0.06, { angle: -1.2 }).forever().start();
    await choose([visitor]);
    trembling.stop();
    // Stopping can leave him at any tilt up to 1.2, so he is set upright before his look changes.
    visitor.angle = 0;
    this.changeLook(visitor, crazy);
    void this.say(this.heroTalk, changes, 2);
    // A second search on the same visitor, now over the finds in the range `fangs`.
    await this.search(visitor, ...fangs);
  }
}
