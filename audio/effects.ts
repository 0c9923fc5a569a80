// Every effect of the game, each a recipe for the small synthesiser; all times are milliseconds. What is heard often is
// short and soft; what must be heard from a tablet lies between 400 and 4000 Hz.
import { fade, type Line, Sound, swell } from './fx.js';
import { slurp, smack } from './mouth.js';

const [C5, E5, G5, C6, E6, G6, C7, E7, G7, C8] = [523, 659, 784, 1046.5, 1318.5, 1568, 2093, 2637, 3136, 4186];

/** Milliseconds that an animation takes for so many pictures. */
const frames = (n: number) => (n * 1000) / 24;

/** Bodies that are struck in several recipes. */
const WOOD = '420:0.5:35 870:0.6:30 1380:0.45:22 2150:0.25:15';
const DOOR = '205:0.6:90 430:0.8:80 790:0.6:60 1180:0.4:45 1730:0.2:30';
const LATCH = '1850:0.5:50 2930:0.4:40 4210:0.25:30 310:0.7:60';
const TIN = '610:0.5:160 1130:0.6:190 1790:0.5:170 2510:0.35:130 3640:0.2:90';
const GLASS = '1240:0.5:90 2480:0.4:70 3910:0.3:50';
/** Overtones of rubber that squeaks. */
const SQUEAK = [1, 0.6, 0.45, 0.3, 0.2, 0.1];

/** A hinge or a lid sticks and slips; every slip strikes the wood, first `slow`, then `fast` times a second. */
function creak(s: Sound, start: number, length: number, slow: number, fast: number, level: number): Sound {
  for (let ms = 0; ms < length; ) {
    const swing = Math.sin((Math.PI * ms) / length);
    const rate = slow + (fast - slow) * swing;
    s.strike(start + ms, WOOD, level * swing, 1 + (rate - 55) / 500);
    ms += ((1 + (s.random() - 0.5) * 0.08) * 1000) / rate;
  }
  return s;
}

/** Kernels pop, the gaps between them shrinking: the crack of the hull, then the hop against the box. */
function popping(s: Sound, length: number, gap: number, shortest: number, faster: number): Sound {
  for (let ms = 20; ms < length; ms += Math.max(shortest, gap) * (0.6 + 0.8 * s.random())) {
    const level = 0.3 + s.random() * 0.45;
    const hz = 700 + s.random() * 900;
    s.noise(ms, 25, 1800 + s.random() * 2500, 0.8, fade(level * 2))
      .tone(ms, 35, `${hz * 1.5} 5:${hz}`, fade(level), [1, 0.2])
      .strike(ms + 30 + s.random() * 30, '320:0.25:50 740:0.15:30', level, 0.8 + s.random() * 0.4);
    gap *= faster;
  }
  return s;
}

/** Two hands: the palms meet over a few milliseconds, then the hollow between them rings. */
function clap(s: Sound, at: number, hz: number, level: number): void {
  for (const late of [0, 4 + 4 * s.random(), 11]) s.noise(at + late, 20, hz * 1.6, 0.7, fade(level * 0.7));
  s.noise(at + 11, 80, hz, 2.2, fade(level * 2));
}

/** Something soft lands. */
const plop = (s: Sound, hz: number, level: number) =>
  s.tone(0, 100, `${hz * 1.2} 15:${hz * 0.75} 100:${hz * 1.7}`, fade(level)).noise(0, 20, 900, 0.7, fade(level * 0.5));

/** High bells, here and there, ever softer. */
const sparkle = (s: Sound, start: number, length: number, n: number, level: number) =>
  s.scatter(start, length, n, (at, x) => {
    s.bells(at, 0, [[C7, E7, G7, C8][Math.floor(s.random() * 4)]], level * (1 - 0.8 * x), 170);
  });

/** A prize drops into the box and rings. */
const gift = (hz: number, length: number) => () =>
  plop(new Sound(length, 3), 480, 0.8)
    .bells(40, 0, [hz], 0.7, length - 50)
    .bells(40, 0, [hz * 2], 0.12, 250)
    .room();

const star = (hz: number) => () => new Sound(400).bells(0, 50, [hz, hz * 1.5], 0.7, 340).room(0.12, 17);

/** The prize wheel's pegs pass the tongue, a little unevenly: 14 in a turn, one a frame. */
function ratchet(): Sound {
  const s = Sound.loop(frames(14), 9);
  return s
    .scatter(0, 0, 14, (_, x) => {
      const at = frames(Math.floor(x * 14) + 0.12 * s.random());
      const level = 0.6 + 0.35 * s.random();
      s.strike(at, '760:0.6:28 1420:0.8:22 2350:0.5:16 3600:0.25:10', level, 0.96 + 0.08 * s.random());
      s.noise(at, 8, 2600, 0.7, fade(level * 0.7));
    })
    .room(0.18, 11);
}

/** One blast of a whistle whose three pipes make a bright chord. */
function toot(s: Sound, at: number, ms: number): Sound {
  const blown = (level: number) => `0 20:${level} ${ms - 60}:${level * 0.9} ${ms}:0`;
  for (const hz of [587, 740, 880]) {
    const pitch = `${hz * 0.93} 35:${hz} ${ms - 50}:${hz} ${ms}:${hz * 0.95}`;
    s.tone(at, ms, pitch, blown(290 / hz), [1, 0.35, 0.2, 0.08], 0.12).noise(at, ms, hz * 2, 2.5, blown(0.08));
  }
  return s;
}

/** Running water: what the ear knows it by are the bubbles, hundreds a second. */
const water = (low: number, high: number, seed: number) =>
  Sound.loop(frames(50), seed)
    .stream(1800, 0.5, 0.12)
    .bubbles(0, frames(50), 900, low, high, 0.3)
    .bubbles(0, frames(50), 14, low * 0.8, low * 1.6, 0.4)
    .room(0.15, 12);

export const effects: Record<string, () => Sound> = {
  // Menus and rewards
  clickSound: () =>
    new Sound(90)
      .tone(0, 90, '1250 12:720 90:560', '0 2:0.8 20:0.35 85:0', [1, 0.12])
      .noise(0, 8, 3500, 0.7, '0.25 8:0'),

  mouseOver: () => new Sound(50).tone(0, 35, '1900 35:1500', fade(0.6)),

  selectionSound: () =>
    new Sound(200).tone(0, 100, '620 25:1250 100:1400', fade(0.8), [1, 0.15]).bells(30, 0, [E7], 0.25, 160),

  dropSound: () => plop(new Sound(250, 2), 420, 0.9).room(),

  appearSound: () =>
    new Sound(580, 2)
      .noise(0, 480, '600 200:2100 480:1000', 1.1, swell(1, 0.4))
      .bells(130, 55, [G6, C7, E7], 0.3, 320)
      .room(0.15, 19),

  swish: () => new Sound(400, 5).noise(0, 380, '500 200:2400 380:900', 1, swell(1)),

  giftAdd1: gift(C6, 550),
  giftAdd2: gift(E6, 550),
  giftAdd3: gift(G6, 500),

  giftAppear: () =>
    sparkle(new Sound(1000, 6), 200, 550, 14, 0.16)
      .noise(0, 300, '1500 300:5200', 1, swell(0.18, 0.7))
      .bells(0, 45, [C6, E6, G6, C7], 0.45, 500)
      .bells(200, 0, [G6, C7, E7], 0.5, 750)
      .room(0.2, 23),

  starSound1: star(G5),
  starSound2: star(C6),

  levelUp: () => new Sound(1000).bells(0, 110, [C6, E6, G6], 0.6, 350).bells(330, 0, [C7, G6], 0.5, 650).room(0.2, 23),

  /** Two muted notes that sink; each opens and closes like a mouth. */
  loseSound: () =>
    new Sound(1200, 2)
      .tone(0, 420, '392 60:415 420:408', swell(0.5, 0.3), [1, 0.4, 0.15])
      .tone(60, 300, '404 300:409', swell(0.3, 0.4), [0, 0.4, 0.6, 0.5, 0.25])
      .tone(460, 700, '350 60:370 700:349', swell(0.55, 0.2), [1, 0.4, 0.15], 0.25)
      .tone(520, 500, '365 500:356', swell(0.3, 0.3), [0, 0.4, 0.6, 0.5, 0.25], 0.25)
      .room(0.2, 21),

  // Clocks and bells
  tick: () => new Sound(80).strike(0, '2100:0.8:22 3400:0.4:14 1150:0.4:30').noise(0, 3, 4000, 0.8, 0.5),

  clockSound: () => {
    const s = Sound.loop(2000, 2);
    [1, 0.84, 1, 0.84].forEach((higher, i) => {
      s.strike(500 * i, '1250:0.5:26 2150:0.6:18 3300:0.3:12 640:0.3:34', 0.8, higher);
      s.strike(500 * i + 20, '2900:0.15:10');
    });
    return s.room(0.15, 9);
  },

  clockTickinCompleted: () =>
    new Sound(600).bells(0, 0, [C7], 0.9, 580).bells(0, 0, [G7], 0.2, 400).strike(0, '5230:0.15:60').room(0.1, 17),

  ring: () =>
    new Sound(1400, 3)
      .strike(0, '392:0.35:2600 784:0.8:2400 941:0.55:1700 1175:0.4:1300 1568:0.6:1500 2093:0.35:900 2637:0.25:600')
      .strike(0, '786:0.4:2400 1571:0.3:1500 3340:0.2:400') // a little out of tune with the first: the bell hums
      .noise(0, 20, 3000, 0.6, fade(0.8))
      .room(0.2, 29),

  // Doors, drawers, kitchen
  doorOpen: () =>
    creak(new Sound(900, 4), 200, 600, 55, 165, 0.3)
      .strike(0, LATCH, 0.35)
      .strike(75, LATCH, 0.8)
      .noise(75, 20, 2600, 0.8, '0.5 20:0')
      .noise(150, 720, '300 400:700 720:400', 0.7, swell(0.1, 0.4))
      .room(0.2, 17),

  doorClose: () =>
    new Sound(500, 4)
      .noise(0, 60, '500 50:900', 1, swell(0.15, 0.8))
      .strike(40, DOOR)
      .strike(40, TIN, 0.2)
      .noise(40, 60, 500, 0.6, fade(1))
      .strike(105, LATCH, 0.35)
      .room(0.2, 18),

  nockSound: () => {
    const s = new Sound(1300, 8);
    for (const at of [0, 330, 710])
      s.strike(at, DOOR, 1, 1.1)
        .strike(at + 4, WOOD, 0.5)
        .noise(at, 25, 1300, 0.7, fade(0.9));
    return s.room(0.22, 21);
  },

  drawerSound: () =>
    new Sound(500, 3)
      .noise(0, 360, '420 200:760 360:900', 1.2, swell(0.7))
      .grains(0, 340, 60, 500, 1800, swell(0.7, 0.6), 9)
      .strike(350, DOOR, 0.6, 1.25)
      .strike(390, WOOD, 0.25)
      .room(0.15, 13),

  boxOpen: () =>
    creak(new Sound(400, 6), 70, 270, 90, 190, 0.28).strike(0, WOOD, 1, 1.3).noise(0, 8, 2500, 0.8, 0.5).room(0.15, 10),

  glassUpAndDown: () =>
    new Sound(400, 4)
      .noise(0, 340, '1500 330:2300', 2, swell(0.5, 0.6))
      .tone(0, 330, '900 330:1180', swell(0.05, 0.6), [1, 0.5, 0.3])
      .strike(330, GLASS, 0.35)
      .strike(330, DOOR, 0.25, 1.4),

  liquidDrop: () => {
    const s = new Sound(600, 5).noise(0, 550, 900, 0.7, swell(0.12, 0.2));
    [420, 360, 450, 380, 470, 520].forEach((hz, i) => {
      s.tone(10 + 93 * i, 85, `${hz} 85:${hz * 1.9}`, swell(0.8, 0.25), [1, 0.2]);
    });
    return s.room(0.15, 9);
  },

  saltDrop: () => new Sound(300, 2).grains(0, 160, 90, 3200, 7500, swell(1, 0.3), 4),

  popcornComingOut1: () => popping(new Sound(1400, 11), 1300, 240, 45, 0.88).room(0.14, 12),
  popcornComingOut2: () => popping(new Sound(1700, 12), 1600, 45, 22, 0.97).room(0.14, 12),
  popcornComingOut: () => {
    const shaking: Line = (ms) => (0.3 + 0.7 * Math.abs(Math.sin(0.004 * Math.PI * ms))) * (0.12 + 0.00018 * ms);
    return popping(new Sound(1400, 3), 1300, 170, 18, 0.88).grains(0, 1350, 240, 3000, 7000, shaking, 6).room(0.12, 8);
  },

  /** A bite, then three soft chews. */
  eatSound: () => {
    const s = Sound.loop(frames(40), 7)
      .grains(0, 140, 70, 1100, 4600, fade(1.6), 7)
      .grains(10, 70, 20, 700, 1600, 1, 12)
      .noise(0, 50, 900, 0.8, fade(0.6));
    for (const at of [460, 790, 1130])
      s.grains(at, 130, 34, 650, 2300, swell(0.75, 0.3), 10).noise(at + 20, 120, 520, 1, swell(0.28));
    return s;
  },

  /** Licks and small smacks, of anybody's mouth. */
  lollipopSound: () => {
    const s = Sound.loop(2000, 6);
    for (const at of [30, 480, 1010, 1540]) smack(slurp(s, at, 200 + 60 * s.random(), 0.4), at + 275, 0.35);
    return s.room(0.1, 7);
  },

  // Water
  splash: () =>
    new Sound(700, 7)
      .noise(0, 120, '700 120:350', 0.5, '0 4:1 120:0') // the slap
      .noise(0, 500, '3800 100:2600 500:1500', 0.5, '0 15:0.85 120:0.4 500:0') // the spray
      .bubbles(30, 500, 120, 380, 2500, fade(0.6))
      .bubbles(420, 230, 7, 900, 2400, 0.2)
      .room(0.15, 13),

  splash1: () => new Sound(100).bubble(0, 1300, 0.8, 0.9).bubble(20, 1900, 0.3),

  splash2: () =>
    new Sound(950, 8)
      .noise(0, 600, '700 150:1100 600:600', 0.5, swell(0.8, 0.2))
      .noise(0, 550, '2600 150:3400 550:1800', 0.5, swell(0.6, 0.25))
      .bubbles(20, 600, 200, 350, 1900, swell(0.7, 0.3))
      .bubbles(580, 310, 9, 800, 2300, 0.4)
      .room(0.16, 14),

  waterSound: () => water(500, 2600, 3),
  waterSound1: () => water(350, 1700, 4),

  showerSound: () =>
    Sound.loop(3000, 5)
      .stream(700, 0.5, 0.5)
      .stream(2200, 0.5, 0.45)
      .stream(5000, 0.8, 0.1)
      .bubbles(0, 3000, 500, 900, 3500, 0.2)
      .room(0.15, 15),

  // Toys and rubber
  /** The balloon squeaks as it is twisted, and there is the dog. */
  appear: () =>
    sparkle(new Sound(1300, 4), 340, 600, 12, 0.16)
      .tone(0, 130, '430 60:760 130:700', swell(0.24), SQUEAK, 0.5)
      .tone(140, 150, '600 90:1080 150:980', swell(0.26, 0.6), SQUEAK, 0.5)
      .bells(100, 65, [C6, E6, G6], 0.35, 400)
      .bells(300, 0, [G6, C7, E7], 0.55, 900)
      .room(0.2, 23),

  ballFire1: () =>
    new Sound(400, 3)
      .tone(0, 90, '900 10:560 90:430', fade(1), [1, 0.15, 0.35])
      .noise(0, 12, 1800, 0.6, fade(1))
      .noise(10, 160, '1600 160:700', 0.9, fade(0.4))
      .room(0.15, 12),

  ballFire2: () =>
    new Sound(300, 2)
      .tone(0, 160, '330 15:520 160:400', fade(0.9), [1, 0.3, 0.12])
      .noise(0, 20, 800, 0.7, fade(0.8))
      .strike(0, '1060:0.2:60'),

  ballonPop: () =>
    new Sound(180, 3)
      .noise(0, 30, 2100, 0.5, fade(1.6))
      .tone(0, 40, '900 40:380', fade(0.8))
      .bubbles(30, 90, 10, 800, 2400, 0.5)
      .noise(20, 140, 2600, 0.6, swell(0.2, 0.35)),

  blastSound: () =>
    new Sound(350, 4)
      .noise(0, 45, 2300, 0.45, fade(2))
      .tone(0, 50, '1100 50:420', fade(0.9))
      .tone(50, 130, '420 130:260', fade(0.12), [0.3, 0.6, 0.8, 0.7, 0.6, 0.5]) // the rubber flutters off
      .room(0.2, 16),

  bubbleMovement: () =>
    new Sound(400, 2)
      .tone(0, 190, '1050 90:760 190:690', swell(0.5, 0.3), SQUEAK)
      .tone(190, 200, '700 100:1000 200:1180', swell(0.45), SQUEAK)
      .noise(0, 380, 2400, 1, swell(0.08, 0.3)),

  /** Squeezed, and breathing in again. */
  teddySound: () =>
    Sound.loop(750, 3)
      .tone(30, 200, '880 60:1330 150:1400 200:1150', swell(0.6, 0.25), SQUEAK)
      .noise(30, 200, 2800, 1, swell(0.14, 0.25))
      .tone(360, 220, '980 100:860 220:700', swell(0.3, 0.3), SQUEAK)
      .noise(340, 280, 1900, 0.9, swell(0.14, 0.35)),

  rattleSound: () => {
    const s = Sound.loop(frames(16), 6);
    for (const at of [20, 353])
      s.grains(at, 130, 26, 2100, 5200, swell(1, 0.4), 12).strike(at + 50, '640:0.3:40 1250:0.35:30', 0.5);
    return s;
  },

  stell: () =>
    new Sound(400, 2).strike(0, '1720:0.4:260 2840:0.6:330 4310:0.4:240 6100:0.2:150').strike(60, '2860:0.2:200'),

  // The fair
  /** Begins 4 frames before the hammer lands: the swing, then the blow at 168 ms. */
  hammerHit: () =>
    new Sound(600, 5)
      .noise(0, 180, '350 150:1500 180:700', 1.3, '0 130:0.3 180:0')
      .tone(168, 350, '190 30:95 300:62', '0 2:0.7 80:0.35 350:0', [1, 0.5, 0.3])
      .noise(168, 60, 1300, 0.5, '1.6 12:0.7 60:0')
      .strike(168, '236:0.5:160 455:0.8:160 690:0.6:120 1090:0.45:100 1480:0.25:350 2230:0.15:400')
      .strike(300, '180:0.25:100 420:0.12:60', 0.6)
      .room(0.2, 19),

  /** A slide whistle, an octave and three quarters up. */
  meterUp: () => {
    const rising =
      (hz: number): Line =>
      (ms, length) =>
        hz * 3.4 ** (ms / length);
    return new Sound(2100, 3)
      .tone(0, 2100, rising(520), '0 40:0.6 2000:0.6 2095:0', [1, 0.08, 0.12], 0.15)
      .noise(0, 2100, rising(1040), 2, '0 40:0.1 2000:0.1 2095:0')
      .room(0.12, 19);
  },

  /** A round plate on its rim: it tips from side to side, ever faster and flatter. */
  shake: () => {
    const s = new Sound(500, 5);
    for (let ms = 0, gap = 75; ms < 400; ms += gap, gap = Math.max(14, gap * 0.84))
      s.strike(ms, TIN, 0.85 * (1 - ms / 450), 1 + ms / 2000);
    return s.room(0.15, 12);
  },

  wheelRotate: ratchet,
  rotateWheel: ratchet,

  /** Three people, each a little apart, clap once in 11 frames. */
  clapSound: () => {
    const s = Sound.loop(frames(88), 4);
    const about = (x: number) => x * (0.9 + 0.2 * s.random());
    for (let i = 0; i < 8; i++) {
      const at = frames(11 * i);
      clap(s, at + about(7), about(1150), about(0.95));
      clap(s, at + about(26), about(860), about(0.75));
      clap(s, at + about(42), about(1480), about(0.6));
    }
    return s.room(0.2, 21);
  },

  trainHorn: () => toot(toot(new Sound(600, 2), 0, 150), 200, 360).room(0.2, 21),

  trainAirRelease: () =>
    new Sound(800, 3)
      .noise(0, 800, '2600 100:4200 800:2700', 0.5, '0 25:1 250:0.7 800:0')
      .noise(0, 600, 1100, 0.8, '0 20:0.35 600:0')
      .room(0.12, 15),

  /** Four puffs a turn, the first of them the strongest; the rails clink now and then. */
  trainSound: () => {
    const s = new Sound(8000, 5).noise(0, 7950, 3600, 0.6, '0 300:0.04 7700:0.04 7950:0');
    for (let ms = 20, i = 0; ms < 7850; ms += 170 + 160 * 0.82 ** i, i++) {
      const level = i % 4 ? 0.6 + 0.12 * s.random() : 1;
      s.noise(ms, 150, '620 30:1150 150:800', 0.8, swell(level, 0.2));
      s.noise(ms, 100, 2800, 0.7, swell(level * 0.3, 0.3));
      if (i % 6 === 3) s.strike(ms + 40, TIN, 0.09).strike(ms + 130, TIN, 0.07);
    }
    return s.room(0.15, 17);
  },

  /** A crowd far away, syllable by syllable, and a waltz on a barrel organ behind it. */
  feskoAmbience: () => {
    const s = Sound.loop(6000, 7).stream(500, 0.5, 0.1);
    s.scatter(0, 6000, 150, (at) => {
      const hz = 130 + 200 * s.random();
      const length = 100 + 150 * s.random();
      s.noise(at, length, 400 + 500 * s.random(), 3, swell(0.4 * s.random(), 0.3));
      s.tone(at, length, `${hz * 1.1} ${length}:${hz * 0.95}`, swell(0.07 * s.random(), 0.3), [0.4, 0.7, 1, 0.7, 0.3]);
    });
    [G5, E5, G5, C6, 988, 880, G5, 698, 587, E5, G5, C5].forEach((hz, i) => {
      s.tone(i * 500, 430, hz, swell(0.06, 0.1), [1, 0, 0.3, 0, 0.15], 0.2);
    });
    return s.room(0.3, 37);
  },
};
