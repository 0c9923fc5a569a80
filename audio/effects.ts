// Every effect of the game, each a recipe for the small synthesiser. What is heard often is short and soft; what must be
// heard from a tablet lies between 400 and 4000 Hz.
import { fade, Sound, swell } from './fx.js';

const C6 = 1046.5;
const E6 = 1318.5;
const G6 = 1568;
const C7 = 2093;
const E7 = 2637;
const G7 = 3136;

/** Bodies that are struck in several recipes: "hz:level:ms". */
const WOOD = '420:0.5:35 870:0.6:30 1380:0.45:22 2150:0.25:15';
const DOOR = '205:0.6:90 430:0.8:80 790:0.6:60 1180:0.4:45 1730:0.2:30';
const LATCH = '1850:0.5:50 2930:0.4:40 4210:0.25:30 310:0.7:60';
const TIN = '610:0.5:160 1130:0.6:190 1790:0.5:170 2510:0.35:130 3640:0.2:90';
const GLASS = '1240:0.5:90 2480:0.4:70 3910:0.3:50';

/** A hinge or a lid sticks and slips `rate` times a second; every slip strikes the wood. */
function creak(s: Sound, from: number, to: number, rate: (x: number) => number, level: number): Sound {
  for (let t = from; t < to; ) {
    const x = (t - from) / (to - from);
    s.strike(t, WOOD, level * Math.sin(Math.PI * x), 1 + (rate(x) - 55) / 500);
    t += (1 + (s.random() - 0.5) * 0.08) / rate(x);
  }
  return s;
}

/** One kernel: the crack of the hull, the hop against the box. */
function pop(s: Sound, t: number, level: number): void {
  const f = 700 + s.random() * 900;
  s.noise(t, 0.03, 1800 + s.random() * 2500, 0.8, `${level * 1.6} 4:${level} 30:0`)
    .tone(t, 0.05, `${f * 1.7} 12:${f} 50:${f * 0.8}`, `0 1:${level * 0.9} 50:0`)
    .strike(t + 0.03 + s.random() * 0.03, '320:0.25:50 740:0.15:30', level, 0.8 + s.random() * 0.4);
}

/** Popping that grows from one gap between kernels to another, in seconds. */
function popping(s: Sound, seconds: number, gap: number, last: number, faster: number): Sound {
  for (let t = 0.02; t < seconds; t += Math.max(last, gap) * (0.6 + 0.8 * s.random()), gap *= faster)
    pop(s, t, 0.3 + s.random() * 0.45);
  return s;
}

/** A clap of hands: the palms meet over a few thousandths of a second, the hollow between them rings. */
function clap(s: Sound, t: number, hz: number, level: number): void {
  for (const late of [0, 0.004 + s.random() * 0.004, 0.011])
    s.noise(t + late, 0.02, hz * 1.6, 0.7, fade(level * 0.7, 0.02));
  s.noise(t + 0.011, 0.08, hz, 2.2, fade(level * 2, 0.08));
}

/** Something soft lands in water or in a box. */
const plop = (s: Sound, t: number, hz: number, level: number) =>
  s.tone(t, 0.1, `${hz * 1.2} 15:${hz * 0.75} 100:${hz * 1.7}`, fade(level, 0.1)).noise(t, 0.02, 900, 0.7, fade(level * 0.5, 0.02));

const gift = (hz: number) => () => plop(new Sound(0.55, 3), 0, 480, 0.8).bell(0.04, hz, 0.7, 0.5).bell(0.04, hz * 2, 0.12, 0.25).room(0.15, 0.02);

const star = (hz: number) => () => new Sound(0.4).bell(0, hz, 0.8, 0.38).bell(0.05, hz * 1.5, 0.5, 0.34).room(0.12, 0.017);

/** Prize wheel: 14 pegs pass the tongue in one turn, a little unevenly. */
function ratchet(): Sound {
  const s = new Sound(14 / 24, 9, true);
  for (let i = 0; i < 14; i++) {
    const t = (i + 0.12 * s.random()) / 24;
    const level = 0.6 + 0.35 * s.random();
    s.strike(t, '760:0.6:28 1420:0.8:22 2350:0.5:16 3600:0.25:10', level, 0.96 + 0.08 * s.random());
    s.noise(t, 0.008, 2600, 0.7, fade(level * 0.7, 0.008));
  }
  return s.room(0.18, 0.011);
}

/** Running water: a steady stream with bubbles in it. */
function water(hz: number, bubbles: number, low: number, high: number, seed: number): Sound {
  const s = new Sound(25 / 12, seed, true).stream(hz, 0.5, 0.5).stream(hz * 2.2, 0.6, 0.3);
  s.scatter(bubbles, (x) => (x * 25) / 12, (t, r) => s.drop(t, low * (high / low) ** r(), 0.05 + 0.3 * r() ** 3));
  return s.room(0.15, 0.012);
}

export const effects: Record<string, () => Sound> = {
  // Menus and rewards
  clickSound: () =>
    new Sound(0.09).tone(0, 0.09, '1250 12:720 90:560', '0 2:0.8 20:0.35 85:0', [1, 0.12]).noise(0, 0.008, 3500, 0.7, '0.25 8:0'),

  mouseOver: () => new Sound(0.05).tone(0, 0.04, '1900 40:1500', fade(0.6, 0.035)),

  selectionSound: () => new Sound(0.2).tone(0, 0.1, '620 25:1250 100:1400', fade(0.8, 0.1), [1, 0.15]).bell(0.03, E7, 0.25, 0.16),

  appearSound: () =>
    new Sound(0.58, 2)
      .noise(0, 0.5, '600 220:2100 500:1000', 1.1, swell(1, 0.2, 0.5))
      .bell(0.14, G6, 0.14, 0.3)
      .bell(0.2, C7, 0.14, 0.3)
      .bell(0.26, E7, 0.12, 0.3)
      .room(0.15, 0.019),

  swish: () => new Sound(0.4, 5).noise(0, 0.38, '500 200:2400 380:900', 1, swell(1, 0.2, 0.38)),

  giftAdd1: gift(C6),
  giftAdd2: gift(E6),
  giftAdd3: gift(G6),

  giftAppear: () => {
    const s = new Sound(1, 6).noise(0, 0.3, '1500 300:5200', 1, swell(0.18, 0.2, 0.3));
    [C6, E6, G6, C7].forEach((hz, i) => s.bell(0.045 * i, hz, 0.45, 0.5));
    s.bell(0.2, E7, 0.6, 0.75).bell(0.2, G6, 0.5, 0.75).bell(0.2, C7, 0.5, 0.75);
    s.scatter(14, (x) => 0.2 + 0.55 * x, (t, r) => s.bell(t, [C7, E7, G7, C7 * 2][Math.floor(r() * 4)], 0.16 * (1 - t), 0.16));
    return s.room(0.2, 0.023);
  },

  starSound1: star(G6 / 2),
  starSound2: star(C6),

  levelUp: () => {
    const s = new Sound(1);
    [C6, E6, G6, C7].forEach((hz, i) => s.bell(0.11 * i, hz, 0.6, i === 3 ? 0.65 : 0.35));
    return s.room(0.2, 0.023);
  },

  /** Two muted notes that sink; the second opens and closes like a mouth. */
  loseSound: () =>
    new Sound(1.2, 2)
      .tone(0, 0.42, '392 60:415 420:408', swell(0.5, 0.12, 0.42), [1, 0.4, 0.15])
      .tone(0.06, 0.3, '404 300:409', swell(0.3, 0.12, 0.3), [0, 0.4, 0.6, 0.5, 0.25])
      .tone(0.46, 0.7, '350 60:370 700:349', swell(0.55, 0.16, 0.7), [1, 0.4, 0.15], 0.25)
      .tone(0.52, 0.5, '365 500:356', swell(0.3, 0.16, 0.5), [0, 0.4, 0.6, 0.5, 0.25], 0.25)
      .room(0.2, 0.021),

  // Clocks and bells
  tick: () => new Sound(0.08).strike(0, '2100:0.8:22 3400:0.4:14 1150:0.4:30').noise(0, 0.003, 4000, 0.8, 0.5),

  clockSound: () => {
    const s = new Sound(2, 2, true);
    for (let i = 0; i < 4; i++)
      s.strike(i / 2, '1250:0.5:26 2150:0.6:18 3300:0.3:12 640:0.3:34', 0.8, i % 2 ? 0.84 : 1).strike(i / 2 + 0.02, '2900:0.15:10', 1);
    return s.room(0.15, 0.009);
  },

  clockTickinCompleted: () =>
    new Sound(0.6).bell(0, C7, 0.9, 0.58).bell(0, C7 * 1.5, 0.2, 0.4).strike(0, '5230:0.15:60').room(0.1, 0.017),

  ring: () =>
    new Sound(1.4, 3)
      .strike(0, '392:0.35:2600 784:0.8:2400 941:0.55:1700 1175:0.4:1300 1568:0.6:1500 2093:0.35:900 2637:0.25:600 3340:0.2:400')
      .strike(0, '786:0.4:2400 1571:0.3:1500')
      .noise(0, 0.02, 3000, 0.6, '0.8 20:0')
      .room(0.2, 0.029),

  // Doors, drawers, kitchen
  doorOpen: () => {
    const s = new Sound(0.95, 4).strike(0, LATCH, 0.35).strike(0.075, LATCH, 0.8).noise(0.075, 0.02, 2600, 0.8, '0.5 20:0');
    creak(s, 0.2, 0.8, (x) => 55 + 110 * Math.sin(Math.PI * x ** 0.8), 0.3);
    return s.noise(0.15, 0.75, '300 400:700 750:400', 0.7, '0 300:0.1 750:0').room(0.2, 0.017);
  },

  doorClose: () =>
    new Sound(0.5, 4)
      .noise(0, 0.1, '500 90:900', 1, swell(0.15, 0.08, 0.1))
      .strike(0.08, DOOR, 1)
      .strike(0.08, TIN, 0.16)
      .noise(0.08, 0.06, 500, 0.6, fade(1, 0.06))
      .strike(0.14, LATCH, 0.35)
      .room(0.2, 0.018),

  nockSound: () => {
    const s = new Sound(1.3, 8);
    for (const [t, level] of [[0, 0.9], [0.33, 0.8], [0.71, 1]])
      s.strike(t, DOOR, level, 1.1).noise(t, 0.025, 1300, 0.7, fade(level * 0.9, 0.025)).strike(t + 0.004, WOOD, level * 0.5);
    return s.room(0.22, 0.021);
  },

  drawerSound: () =>
    new Sound(0.5, 3)
      .noise(0, 0.36, '420 200:760 360:900', 1.2, swell(0.7, 0.16, 0.36))
      .grains(0, 0.34, 60, 500, 1800, swell(0.7, 0.2, 0.34), 0.009)
      .strike(0.35, DOOR, 0.6, 1.25)
      .strike(0.39, WOOD, 0.25)
      .room(0.15, 0.013),

  boxOpen: () => creak(new Sound(0.4, 6).strike(0, WOOD, 1, 1.3).noise(0, 0.008, 2500, 0.8, 0.5), 0.07, 0.34, (x) => 90 + 110 * x, 0.28).room(0.15, 0.01),

  glassUpAndDown: () =>
    new Sound(0.4, 4)
      .noise(0, 0.34, '1500 330:2300', 2, swell(0.5, 0.2, 0.34))
      .tone(0, 0.33, '900 330:1180', swell(0.05, 0.2, 0.33), [1, 0.5, 0.3])
      .strike(0.33, GLASS, 0.35)
      .strike(0.33, DOOR, 0.25, 1.4),

  liquidDrop: () => {
    const s = new Sound(0.6, 5).noise(0, 0.55, 900, 0.7, swell(0.12, 0.1, 0.55));
    for (const [t, hz] of [[0.01, 420], [0.1, 360], [0.19, 450], [0.29, 380], [0.38, 470], [0.47, 520]])
      s.tone(t, 0.085, `${hz} 85:${hz * 1.9}`, swell(0.8, 0.02, 0.085), [1, 0.2]);
    return s.room(0.15, 0.009);
  },

  saltDrop: () => new Sound(0.3, 2).grains(0, 0.16, 90, 3200, 7500, swell(1, 0.05, 0.16), 0.004).strike(0, WOOD, 0.12, 1.6),

  popcornComingOut1: () => popping(new Sound(1.4, 11), 1.3, 0.24, 0.045, 0.88).room(0.14, 0.012),
  popcornComingOut2: () => popping(new Sound(1.7, 12), 1.6, 0.045, 0.022, 0.97).room(0.14, 0.012),

  /** The paper box rustles as it shakes, 8 times a second. */
  popcornComingOut: () =>
    popping(new Sound(1.4, 3), 1.3, 0.17, 0.018, 0.88)
      .grains(0, 1.35, 240, 3000, 7000, (t) => (0.3 + 0.7 * Math.abs(Math.sin(Math.PI * 4 * t))) * (0.12 + t * 0.18), 0.006)
      .room(0.12, 0.008),

  eatSound: () => {
    const s = new Sound(5 / 3, 7, true)
      .grains(0, 0.14, 70, 1100, 4600, fade(1.6, 0.2), 0.007)
      .grains(0.01, 0.07, 20, 700, 1600, 1, 0.012)
      .noise(0, 0.05, 900, 0.8, fade(0.6, 0.05));
    for (const t of [0.46, 0.79, 1.13])
      s.grains(t, 0.13, 34, 650, 2300, swell(0.75, 0.04, 0.13), 0.01).noise(t + 0.02, 0.12, 520, 1, swell(0.28, 0.05, 0.12));
    return s;
  },

  // Water
  splash: () => {
    const s = new Sound(0.75, 7)
      .noise(0, 0.12, '900 120:350', 0.6, '0 4:1 120:0', 'low') // the slap
      .noise(0, 0.5, '3800 100:2600 500:1500', 0.5, '0 15:0.85 120:0.4 500:0'); // the spray
    s.scatter(46, (x) => 0.03 + 0.5 * x ** 1.4, (t, r) => s.drop(t, 380 + 2100 * r() ** 1.6, 0.38 * (1 - t) ** 2 * (0.4 + r())));
    return s.scatter(7, (x) => 0.42 + 0.26 * x, (t, r) => s.drop(t, 900 + 1500 * r(), 0.14)).room(0.15, 0.013);
  },

  splash1: () => new Sound(0.1).drop(0, 1300, 0.8, 0.9).drop(0.02, 1900, 0.3),

  splash2: () => {
    const s = new Sound(0.95, 8)
      .noise(0, 0.6, '700 150:1100 600:600', 0.5, swell(1, 0.1, 0.6))
      .noise(0, 0.55, '2600 150:3400 550:1800', 0.5, swell(0.7, 0.13, 0.55));
    s.scatter(60, (x) => 0.02 + 0.6 * x, (t, r) => s.drop(t, 350 + 1500 * r() ** 1.6, 0.4 * (1 - t) * (0.3 + r())));
    return s.scatter(9, (x) => 0.58 + 0.3 * x, (t, r) => s.drop(t, 800 + 1500 * r(), 0.22)).room(0.16, 0.014);
  },

  waterSound: () => water(1300, 70, 420, 1900, 3),
  waterSound1: () => water(900, 90, 330, 1300, 4),

  showerSound: () => {
    const s = new Sound(3, 5, true).stream(700, 0.5, 0.6).stream(2200, 0.5, 0.45).stream(5000, 0.8, 0.12);
    return s.scatter(260, (x) => 3 * x, (t, r) => s.drop(t, 900 + 2600 * r(), 0.16 * r() ** 2)).room(0.15, 0.015);
  },

  // Toys and rubber
  appear: () => {
    const s = new Sound(1.3, 4)
      .tone(0, 0.13, '430 60:760 130:700', swell(0.22, 0.07, 0.13), [1, 0.7, 0.5, 0.4, 0.3, 0.2, 0.15], 0.5)
      .tone(0.14, 0.15, '600 90:1080 150:980', swell(0.24, 0.09, 0.15), [1, 0.7, 0.5, 0.4, 0.3, 0.2], 0.5);
    [C6, E6, G6].forEach((hz, i) => s.bell(0.1 + 0.065 * i, hz, 0.35, 0.4));
    s.bell(0.3, G6, 0.6, 0.9).bell(0.3, C7, 0.7, 0.95).bell(0.3, E7, 0.45, 0.8);
    s.scatter(12, (x) => 0.34 + 0.6 * x, (t, r) => s.bell(t, [C7, E7, G7, C7 * 2][Math.floor(r() * 4)], 0.14 * (1.2 - t), 0.18));
    return s.room(0.2, 0.023);
  },

  ballFire1: () =>
    new Sound(0.4, 3)
      .tone(0, 0.09, '900 10:560 90:430', fade(1, 0.09), [1, 0.15, 0.35])
      .noise(0, 0.012, 1800, 0.6, fade(1, 0.012))
      .noise(0.01, 0.16, '1600 160:700', 0.9, fade(0.4, 0.16))
      .room(0.15, 0.012),

  ballFire2: () =>
    new Sound(0.3, 2)
      .tone(0, 0.16, '330 15:520 160:400', fade(0.9, 0.16), [1, 0.3, 0.12])
      .noise(0, 0.02, 800, 0.7, fade(0.8, 0.02))
      .strike(0, '1060:0.2:60'),

  ballonPop: () =>
    new Sound(0.18, 3)
      .noise(0, 0.03, 2100, 0.5, fade(1.6, 0.03))
      .tone(0, 0.04, '900 40:380', fade(0.8, 0.04))
      .drop(0.04, 900, 0.3)
      .drop(0.065, 1500, 0.25)
      .drop(0.09, 1150, 0.2)
      .noise(0.02, 0.14, 2600, 0.6, swell(0.2, 0.05, 0.14)),

  blastSound: () =>
    new Sound(0.35, 4)
      .noise(0, 0.045, 2300, 0.45, fade(2, 0.045))
      .tone(0, 0.05, '1100 50:420', fade(0.9, 0.05))
      .tone(0.05, 0.14, '240 140:150', fade(0.2, 0.14), [1, 0.8, 0.7, 0.6, 0.5, 0.4]) // the rubber flutters off
      .room(0.2, 0.016),

  bubbleMovement: () =>
    new Sound(0.4, 2)
      .tone(0, 0.19, '1050 90:760 190:690', swell(0.5, 0.06, 0.19), [1, 0.5, 0.35, 0.2, 0.1])
      .tone(0.19, 0.2, '700 100:1000 200:1180', swell(0.45, 0.1, 0.2), [1, 0.5, 0.35, 0.2, 0.1])
      .noise(0, 0.38, 2400, 1, swell(0.08, 0.1, 0.38)),

  teddySound: () =>
    new Sound(0.75, 3, true)
      .tone(0.03, 0.2, '880 60:1330 150:1400 200:1150', swell(0.6, 0.05, 0.2), [1, 0.6, 0.45, 0.3, 0.2, 0.1])
      .noise(0.03, 0.2, 2800, 1, swell(0.14, 0.05, 0.2))
      .tone(0.36, 0.22, '980 100:860 220:700', swell(0.3, 0.07, 0.22), [1, 0.5, 0.3, 0.15])
      .noise(0.34, 0.28, 1900, 0.9, swell(0.14, 0.1, 0.28)),

  rattleSound: () => {
    const s = new Sound(2 / 3, 6, true);
    for (const t of [0.02, 0.353]) s.grains(t, 0.13, 26, 2100, 5200, swell(1, 0.05, 0.13), 0.012).strike(t + 0.05, '640:0.3:40 1250:0.35:30', 0.5);
    return s;
  },

  stell: () => new Sound(0.4, 2).strike(0, '1720:0.4:260 2840:0.6:330 4310:0.4:240 6100:0.2:150', 0.8).strike(0.06, '2860:0.2:200'),

  // The fair
  hammerHit: () =>
    // starts 4 frames (0.17 s) before the hammer lands: swing first, then the blow
    new Sound(0.8, 5)
      .noise(0, 0.18, '350 150:1500 180:700', 1.3, '0 130:0.3 180:0')
      .tone(0.168, 0.35, '190 30:95 300:62', '0 2:0.7 80:0.35 350:0', [1, 0.5, 0.3])
      .noise(0.168, 0.06, 1300, 0.5, '1.6 12:0.7 60:0')
      .strike(0.168, '236:0.5:160 455:0.8:160 690:0.6:120 1090:0.45:100 1480:0.25:350 2230:0.15:400')
      .strike(0.3, '180:0.25:100 420:0.12:60', 0.6)
      .room(0.2, 0.019),

  meterUp: () =>
    new Sound(2.1, 3)
      .tone(0, 2.1, (t) => 520 * 3.4 ** (t / 2.1), '0 40:0.6 2000:0.6 2095:0', [1, 0.08, 0.12], 0.15)
      .noise(0, 2.1, (t) => 1040 * 3.4 ** (t / 2.1), 2, '0 40:0.1 2000:0.1 2095:0')
      .room(0.12, 0.019),

  /** A round plate on its rim: it tips from side to side ever faster and flatter. */
  shake: () => {
    const s = new Sound(0.5, 5);
    for (let t = 0, gap = 0.075; t < 0.4; t += gap, gap = Math.max(0.014, gap * 0.84)) s.strike(t, TIN, 0.85 * (1 - t / 0.45), 1 + 0.5 * t);
    return s.room(0.15, 0.012);
  },

  wheelRotate: ratchet,
  rotateWheel: ratchet,

  /** Three people clap together, each a little apart. */
  clapSound: () => {
    const s = new Sound(8 * (11 / 24), 4, true);
    for (let i = 0; i < 8; i++)
      for (const [late, hz, level] of [[0, 1150, 1], [0.018, 860, 0.75], [0.034, 1480, 0.6]])
        clap(s, (i * 11) / 24 + late + s.random() * 0.014, hz * (0.95 + 0.1 * s.random()), level * (0.8 + 0.3 * s.random()));
    return s.room(0.2, 0.021);
  },

  trainHorn: () => {
    const s = new Sound(0.62, 2);
    for (const [start, ms] of [[0, 150], [0.2, 360]])
      for (const [hz, a] of [[587, 0.5], [740, 0.42], [880, 0.3]]) // three pipes: a bright chord
        s.tone(start, ms / 1000, `${hz * 0.93} 35:${hz} ${ms - 50}:${hz} ${ms}:${hz * 0.95}`, `0 20:${a} ${ms - 60}:${a * 0.9} ${ms}:0`, [1, 0.35, 0.2, 0.08, 0.05], 0.12)
          .noise(start, ms / 1000, hz * 2, 2.5, `0.16 40:0.07 ${ms - 50}:0.06 ${ms}:0`);
    return s.room(0.2, 0.021);
  },

  trainAirRelease: () =>
    new Sound(0.8, 3).noise(0, 0.8, '2600 100:4200 800:2700', 0.5, '0 25:1 250:0.7 800:0').noise(0, 0.6, 1100, 0.8, '0 20:0.35 600:0').room(0.12, 0.015),

  /** Four puffs a turn, the first of them the strongest; the rails click now and then. */
  trainSound: () => {
    const s = new Sound(8, 5);
    for (let t = 0.02, i = 0; t < 7.85; i++) {
      const level = i % 4 ? 0.6 + 0.12 * s.random() : 1;
      s.noise(t, 0.15, '620 30:1150 150:800', 0.8, swell(level, 0.03, 0.15)).noise(t, 0.1, 2800, 0.7, swell(level * 0.3, 0.03, 0.1));
      if (i % 6 === 3) s.strike(t + 0.04, TIN, 0.09).strike(t + 0.13, TIN, 0.07);
      t += 0.17 + 0.16 * 0.82 ** i;
    }
    return s.noise(0, 7.95, 3600, 0.6, '0 300:0.04 7700:0.04 7950:0').room(0.15, 0.017);
  },

  /** A crowd far away, syllable by syllable, and a waltz on a barrel organ behind it. */
  feskoAmbience: () => {
    const s = new Sound(6, 7, true);
    const crowd = (t: number, r: () => number) => {
      const hz = 120 + 220 * r();
      const long = 0.1 + 0.15 * r();
      s.noise(t, long, 400 + 500 * r(), 3, swell(0.5 * r(), long / 3, long));
      s.tone(t, long, `${hz * 1.1} ${long * 1000}:${hz * 0.95}`, swell(0.07 * r(), long / 3, long), [0.4, 0.7, 1, 0.7, 0.3]);
    };
    s.scatter(220, (x) => 6 * x, crowd).stream(500, 0.5, 0.12);
    const tune = [784, 659, 784, 1047, 988, 880, 784, 698, 587, 659, 784, 523];
    tune.forEach((hz, i) => s.tone(i / 2, 0.42, hz, swell(0.035, 0.05, 0.42), [1, 0, 0.3, 0, 0.15], 0.2));
    return s.room(0.3, 0.037);
  },

  dropSound: () => plop(new Sound(0.25, 2), 0, 420, 0.9),
};
