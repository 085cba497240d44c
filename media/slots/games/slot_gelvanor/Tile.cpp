// The game's tile in the lobby: a bronze-age ship under oars, with an eye painted on its bow.
#include "media/lobby/tiles/GameTile.h"

namespace art::slot_gelvanor {

namespace {

// The hull's wood from top to bottom. These names share a namespace with the ship symbol's; being
// local to their own source files, the two sets do not clash.
const Tones planks{0xe0904a, 0xa8521e, 0x5a220c};

void sail(Figure& p) {
    p.add(matter::wood, strand("82,96 82,6", 5, 3.4), down(6, 96, {0xd8a060, 0x7a4420}));
    Shape cloth = blob("40,16 | 82,12 126,16 | 136,40 128,66 | 84,74 38,66 | 48,40");
    p.add(matter::cloth, cloth, along({40, 14}, {134, 70}, {0xfffaec, 0xf4e2bc, 0xc89a6a}), [](cairo_t* c) {
        for (double x : {36., 70., 104.}) {  // stripes that bulge in the wind with the sail's cloth
            // The left edge runs down and the right one runs up, so joined gives an outline that
            // goes once round the stripe. If both ran down, the outline would cross itself. The
            // middle points lie about 9 further right, like those of the cloth.
            Line left{{x, 10}, {x + 9, 40}, {x - 2, 76}}, right{{x + 15, 76}, {x + 25, 40}, {x + 17, 10}};
            painted(blob(joined({left, right})), {0x2a9ac8, .85})(c);
        }
    });
    Point sun{88, 42};
    // The star's inner radius of 13 is larger than the enamel disc's 11, so a bronze ring stays
    // visible between the rays and the disc.
    p.add(matter::forged(metal::oldBronze, 2), star(sun, 12, 19, 13));
    p.add(matter::enamel, disc(sun, 11), around({85, 39}, 14, {0xffe08a, 0xf08a2a, 0xa83a10}));
    p.add(matter::wood, strand("34,16 84,11 132,16", 4.4, 4.4), down(10, 18, {0xd8a060, 0x7a4420}));
}

void hull(Figure& p) {
    // The bow, with its ram, is at the right. At the left the stern curls upwards.
    Line deck{"30,80 60,88 104,88 140,78"};
    Line stem{"140,78 150,64 152,48"};
    Line prow{"152,48 161,64 160,84 157,100"};
    Line keel{"157,100 136,108 100,110 50,106 24,92"};
    Line stern{"24,92 8,72 8,46 24,34"};
    Line curl{"24,34 20,48 22,64 30,80"};
    // The six lines form one closed loop: each starts at the point where the one before it ended,
    // and curl returns to the deck's first point at (30, 80). Whoever moves an end point has to
    // move its twin in the next line as well, or the outline gets a step.
    p.add(matter::wood, blob(joined({deck, stem, prow, keel, stern, curl})), down(46, 110, planks), [](cairo_t* c) {
        // One seam is repeated five times, 5.5 apart. It runs from 6 to 176, past the planking at
        // the bow, so that the seams do not stop short there.
        for (double y : {0., 5.5, 11., 16.5, 22.})
            drawn(moved(curve("6,74 50,92 110,92 176,80"), {0, y}), {0x3a1204, .55}, 1)(c);
        drawn(curve("8,76 50,95 110,96 160,82"), 0x18a0d0, 5)(c);
        drawn(curve("8,72 50,91.6 110,92.4 160,78"), 0xffe6b0, 1.4)(c);
    });
    p.add(matter::cast(metal::oldBronze),
          together({strand("24,36 30,24 42,24", 8, 2), strand("22,40 20,24 29,14", 8, 2)}));
    // The ram's blades.
    for (const char* blade : {"150,85 174,88 150,90", "150,91 176,92 150,96", "150,97 178,96 150,102"})
        p.add(matter::forged(metal::oldBronze, 1.6), facet(blade), 0xe8a860);
}

void eye(Figure& p) {
    Shape almond = blob("119,90 | 131,80 146,86 | 134,97");
    // The dark copy is larger by 22 percent and lies beneath, which leaves a rim of about 3 units
    // at the two corners. The layers then go from the white to the iris, the pupil and the small
    // light, each on top of the last.
    p.mark(scaled(almond, {132, 88}, 1.22, 1.22), 0x1c0a08);
    p.mark(almond, 0xfffaf0);
    p.add(matter::gem, disc({133, 88}, 5.2), around({132, 87}, 6, {0x8af0ff, 0x1488c8, 0x063a6a}));
    p.mark(disc({133, 88}, 2.2), 0x04101c);
    p.mark(disc({131.4, 86.2}, 1.2), 0xffffff);
}

void oars(Figure& p) {
    for (int i = 0; i < 7; i++) {
        // The sine makes the row sag like the deck: 97 at both ends and 100 in the middle. The
        // tips all lie at 122, so the middle oars are a little shorter.
        Point port{42. + i * 12, 97. + 3 * std::sin(i * pi / 6)};
        Point tip{port.x - 17, 122};
        p.add(matter::wood, strand({port, tip}, 2.6, 2.4), 0xf0c078);
        p.add(matter::wood, leaf({tip.x + 3.5, tip.y - 5}, {tip.x - 4.5, tip.y + 6.5}, 3.6), 0xffd890);
    }
    for (int i = 0; i < 7; i++) {
        Point at{43. + i * 12, 87. + 2.2 * std::sin(i * pi / 6)};
        // Shields 10 wide stand 12 apart, which leaves 2 units of hull between them.
        p.add(matter::forged(metal::oldBronze, 1.6), disc(at, 5));
        p.add(matter::enamel, disc(at, 3.1), i % 2 ? 0xe8442a : 0x18a0d0);
    }
}

void sea(Figure& p) {
    const Tones far{0x2a9ad8, 0x0c4a8c}, near{0x6ae0f4, 0x1478b8};
    // The far wave comes first and the near one, 7 units lower, covers its foot.
    for (double low : {0., 7.}) {
        Line crest;
        // Thirteen points run from 4 to 176.8, with crests and troughs in turn: 116, 109.4, 116
        // for the far wave. The floor then runs from right to left to close the shape.
        for (int i = 0; i <= 12; i++) crest.push_back({4 + i * 14.4, 113 + low + (i % 2 ? -3.6 : 3.)});
        Line floor{{172, 124 + low * .6}, {90, 130}, {8, 124 + low * .6}};
        p.add(matter::gem, blob(joined({crest, floor})), down(108, 130, low > 0 ? near : far));
        p.mark([&](cairo_t* c) { drawn(curve(crest), {0xf0ffff, .9}, 1.6)(c); });
    }
}

// Works from back to front. The eye needs the hull beneath it, and the sea comes last to cover the
// tips of the oars.
void tilePicture(Figure& p) {
    sail(p);
    hull(p);
    eye(p);
    oars(p);
    sea(p);
}

}  // namespace

TileLook tile() {
    // Hands over tilePicture itself; nothing is drawn here.
    return {"slot_gelvanor", "Bronze Oar Voyage", 0xa04a1a, 0x23b4e0, metal::oldBronze, tilePicture, typeface::history, "铜桨远航"};
}

}  // namespace art::slot_gelvanor
