/** Plays the clips of the game on the browser's audio graph. */
import type { Holder } from '../library/core';
import type { SoundId } from '../library/core/sounds';
import loops from '../www/sounds/loops.json';

interface Playing {
  id: SoundId;
  loop: boolean;
  gain: GainNode;
  source?: AudioBufferSourceNode;
}

/** Looped clips carry the end of the loop in front and its beginning at the end, so that nothing breaks at the seam. */
const RUN_IN = 0.1;
/** Clips that last longer are only unpacked while they play. */
const LONG = 20;
const COPIES = 4;
/** So many milliseconds long a clip has only just begun. Begun again sooner, over and over, it would be heard as a tone. */
const JUST_BEGUN = 100;
/** So many milliseconds may pass until a tap has woken the sound. */
const WAKING = 500;
const FADE = 0.015;

const periods: { [id: string]: number | undefined } = loops;

export class SoundPlayer {
  private readonly context = new AudioContext();
  private readonly master = this.context.createGain();
  private readonly files = new Map<SoundId, ArrayBuffer>();
  private readonly buffers = new Map<SoundId, AudioBuffer | undefined>();
  private readonly held = new Map<Holder, Playing>();
  /** When each clip last began, unless it has been stopped since. */
  private readonly begun = new Map<SoundId, number>();
  private playing: Playing[] = [];

  constructor() {
    const limiter = this.context.createDynamicsCompressor();
    this.master.connect(limiter).connect(this.context.destination);
    this.context.onstatechange = () => {
      for (const playing of this.playing) if (!playing.loop && !playing.source) this.begin(playing);
    };
  }

  /** Takes a clip's file. Short clips are ready to play at once from then on; a loop that waits for it begins. */
  async add(id: SoundId, file: ArrayBuffer) {
    this.files.set(id, file);
    if ((periods[id] ?? 0) < LONG) this.buffers.set(id, await this.unpack(id));
    for (const playing of this.playing) if (playing.id === id && !playing.source) this.begin(playing);
  }

  /** A clip that the browser can't decode is silent. */
  private unpack(id: SoundId): Promise<AudioBuffer | undefined> {
    return this.context.decodeAudioData(this.files.get(id)!.slice(0)).catch(() => undefined);
  }

  /** 0.0001 is silence in which everything plays on. */
  set volume(volume: number) {
    this.master.gain.value = volume;
  }

  get volume() {
    return this.master.gain.value;
  }

  /** Browsers let sound begin with a touch only, and stop it for calls and locked screens. */
  wake() {
    this.context.resume().catch(() => {});
  }

  /** Everything holds its breath until it is woken, so that a device that was put away can sleep. */
  rest() {
    this.context.suspend().catch(() => {});
  }

  /**
   * A holder keeps one sound at a time: what still plays in it stops, but a loop that is asked for again runs on.
   * A clip that has only just begun is not begun again.
   * A clip that is not there plays nothing, a loop begins when it comes.
   */
  play(id: SoundId, how: { in?: Holder; loop?: boolean; volume?: number } = {}) {
    const before = how.in && this.held.get(how.in);
    if (how.loop && before?.loop && before.id === id) return;
    const now = performance.now(); // the context's own clock stands still while the browser holds the sound
    if (!how.loop && now - (this.begun.get(id) ?? -Infinity) < JUST_BEGUN) return;
    if (how.in) this.stop(how.in);
    if (!this.files.has(id) && !how.loop) return;
    const gain = this.context.createGain();
    gain.gain.value = Math.min(how.volume ?? 1, 1);
    gain.connect(this.master);
    const playing: Playing = { id, loop: how.loop ?? false, gain };
    const copies = this.playing.filter((other) => other.id === id);
    if (copies.length >= COPIES) this.end(copies[0]!);
    this.playing.push(playing);
    this.begun.set(id, now);
    if (how.in) this.held.set(how.in, playing);
    if (this.files.has(id)) this.begin(playing);
  }

  /** Not so while the browser holds the sound. */
  private get isRunning() {
    return this.context.state === 'running';
  }

  private async begin(playing: Playing) {
    const buffer = this.buffers.get(playing.id) ?? (await this.unpack(playing.id));
    if (!buffer || !this.playing.includes(playing) || playing.source) return;
    if (!playing.loop && !this.isRunning) {
      // What was missed would all begin at once. Only the click of the tap that wakes the sound is still heard.
      setTimeout(() => playing.source ?? this.end(playing), WAKING);
      return;
    }
    const source = new AudioBufferSourceNode(this.context, { buffer });
    const period = periods[playing.id];
    source.connect(playing.gain);
    source.onended = () => {
      this.playing = this.playing.filter((other) => other !== playing);
    };
    playing.source = source;
    if (playing.loop) {
      source.loop = true;
      source.loopStart = period ? RUN_IN : 0;
      source.loopEnd = period ? RUN_IN + period : buffer.duration;
    }
    if (period) source.start(0, RUN_IN, playing.loop ? undefined : period);
    else source.start();
  }

  private end(playing: Playing) {
    this.begun.delete(playing.id);
    this.playing = this.playing.filter((other) => other !== playing);
    playing.gain.gain.setTargetAtTime(0, this.context.currentTime, FADE / 3);
    playing.source?.stop(this.context.currentTime + (this.isRunning ? FADE : 0));
  }

  stop(...holders: Holder[]) {
    for (const holder of holders) {
      const playing = this.held.get(holder);
      this.held.delete(holder);
      if (playing) this.end(playing);
    }
  }

  stopEffects() {
    this.stop(...[...this.held.keys()].filter((holder) => holder.endsWith('SND')));
  }

  /** The loops that sound at present. */
  get loops(): SoundId[] {
    return this.playing.filter(({ loop }) => loop).map(({ id }) => id);
  }
}
