// Symbols made of things from the marsh, such as a drum of water lilies.
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

// Draws the marsh things: the lily pad and the bulrush, which are building blocks for the scenery
// too, and three reel symbols. The pad is a shape for the caller to paint, while the other
// functions add painted parts to a Figure. Of the symbols only the lantern moves with phase; drum
// and microphone accept it to fit the same table in Look.cpp and ignore it.
Shape lilyPad(Point centre, double rx, double ry) {
    Line edge{{0, 0, corner}};
    // Nine points run round the unit circle from angle 1.1 and stop .4 short of a full turn, about
    // .735 apart. Together with the corner at the centre this leaves the pad's notch. Points 0 and
    // 8 are flagged as corners, so the notch keeps sharp edges while the rest is round.
    for (int i = 0; i <= 8; i++) edge.push_back({polar({0, 0}, 1.1 + i * (fullTurn - .4) / 8, 1), i % 8 == 0});
    return moved(scaled(blob(edge), {0, 0}, rx, ry), centre);
}

void bulrush(Figure& figure, Point foot, Point tip, double width) {
    figure.add(matter::leaf, together({strand({foot, tip}, width * .4, width * .2),
                                       leaf(foot, between(foot, tip, .7) + Point{width * 2, 0}, width * .4, -width * .5)}), 0x68b838);
    // Dividing by the stem's length turns lengths into fractions of it, so the brown head keeps
    // its size on any stem. With width 12 and a stem of 200 it runs from .76 to .928. Foot and tip
    // must not coincide, and the stem should be longer than 4 widths.
    figure.add(matter::fur, wire({between(foot, tip, 1 - width * 4 / distance(foot, tip)),
                                  between(foot, tip, 1 - width * 1.2 / distance(foot, tip))}, width), 0xa85828);
}

// A large firefly in a golden lantern, which her light fills.
void fireflyLantern(Figure& figure, double phase) {
    const double lit = .6 + .4 * pulse(phase, 2), beat = 3 * swing(phase, 6);
    // The glass, the rays and the glowing body are all centred here, so the light seems to come
    // from the firefly.
    const Point tail{75, 76};
    figure.add(matter::cast(metal::gold), ring({75, 12}, 14, 9));
    figure.add(matter::glass, blob("46,36 | 104,36 | 116,58 112,88 100,106 | 50,106 | 38,88 34,58"),
               around(tail, 56, {0xffffd8, 0xf4f860, 0x9cd828, 0x2c8838}));
    // The star has 14 rays and turns by a fourteenth of a circle over one phase, so it looks the
    // same at phase 1 as at 0 and the loop shows no jump. Its opacity is .24 when pulse is 0 and
    // .4 when it is 1.
    figure.mark(star(tail, 14, 44, 20, phase * fullTurn / 14), {0xffffff, .4 * lit});
    for (const double side : {-1., 1.})
        figure.add(matter::glass, leaf({75 + side * 3, 55}, {75 + side * 31, 42 + beat}, 9, side * 4), {0xe8ffff, .9});
    figure.add(matter::lacquered, oval(tail, 15, 20), around(tail, 20, {0xffffff, 0xfffc90, 0xffc818}),
               drawn(rungs("75,58 75,96", 32, 26, 4, .2), {0xc87808, .6}, 2));
    figure.add(matter::lacquered, oval({75, 55}, 11, 9), 0x8c3418);
    figure.add(matter::lacquered, disc({75, 45}, 8.4), 0x40202c);
    for (const double side : {-1., 1.}) {
        figure.mark(painted(disc({75 + side * 4.4, 45}, 3.7), white, painted(disc({75 + side * 4, 45.6}, 1.8), 0x181020)));
        figure.mark(drawn(curve({{75 + side * 3, 38}, {75 + side * 8, 33}, {75 + side * 11, 35}}), 0x40202c, 1.8));
    }
    // Lid, base and bars come after the firefly, so that she sits inside the lantern.
    figure.add(matter::forged(metal::gold, 3), blob("40,40 | 52,25 75,18 98,25 110,40 |"));
    figure.add(matter::forged(metal::gold, 3), plate(42, 101, 66, 12, 4));
    figure.addPair(matter::cast(metal::gold), wire("45,40 35,58 39,88 49,102", 4.4));
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 119});
    figure.outline({0x102008, .95});
}

void lilyDrum(Figure& figure, double) {
    // The cord zigzags up to y 80 and 84. The drum's top, added next, reaches down to y 86 in the
    // middle and hides the upper turns, as if the cord were tied beneath the rim.
    figure.add(matter::lacquered, blob("24,60 | 126,60 | 124,108 | 75,127 26,108 |"), down(60, 126, {0xff88b8, 0xe03078}),
               drawn(curve("26,70 | 36,112 | 48,80 | 62,120 | 75,84 | 88,120 | 102,80 | 114,112 | 124,70"), 0xfff4d8, 2.6));
    figure.add(matter::cast(metal::gold), together({wire("25,107 46,119 75,123 104,119 125,107", 7), oval({75, 63}, 56, 23)}));
    // With an inner radius of 0 the star shrinks to 11 spokes, the veins of the leaf. Flattening
    // by .4 about its centre brings 60 down to 24, close to the pad's half-height of 22.
    figure.add(matter::leaf, lilyPad({75, 59}, 55, 22), around({75, 58}, 56, {0xb8f058, 0x38a038}),
               drawn(scaled(star({75, 59}, 11, 60, 0), {75, 59}, 1, .4), {0x186828, .6}, 1.3));
    for (const double side : {-1., 1.}) {
        const Point from{75 + side * 62, 8}, to{75 + side * 10, 48};
        figure.add(matter::leaf, wire({from, to}, 4), 0xe8e078);
        // The thick head covers the stick from .62 of its length to the end on the drum.
        figure.add(matter::fur, wire({between(from, to, .62), to}, 11), 0xb86028);
    }
    blossom(figure, {30, 72}, 17, 0xfff0f8, 8);
    figure.outline({0x20081c, .95});
}

void microphone(Figure& figure, double) {
    // The last value changes sign with the side, so the two leaves bend in opposite ways.
    for (const auto& [foot, tip] : {std::pair{Point{72, 120}, Point{26, 70}}, {{78, 120}, {126, 76}}})
        greenLeaf(figure, foot, tip, 7, summerGreen, tip.x < 75 ? 8 : -8);
    figure.add(matter::leaf, lilyPad({75, 120}, 36, 10), 0x58c040);
    figure.add(matter::leaf, together({wire("75,120 75,84", 7), strand("75,16 75,1", 5, 2)}), 0x98d848);
    figure.add(matter::fur, plate(54, 11, 42, 68, 21), down(10, 80, {0xf0a050, 0xa85020}), drawn(rungs("75,12 75,78", 46, 46, 9, .16), {0x481c08, .7}, 2));
    figure.add(matter::cast(metal::silver),
               together({wire("47,46 49,72 75,88 101,72 103,46", 5.4), wire("48,48 75,52 102,48", 7), wire("75,12 75,78", 3.6),
                         disc({46, 47}, 6), disc({104, 47}, 6)}));
    for (const Point at : Line("22,40 122,34"))
        figure.add(matter::enamel, moved(together({oval({0, 8}, 7.4, 5.6, -.4), wire("6,7 6,-16", 3), leaf({6, -17}, {18, -4}, 3.4)}), at),
                   at.x < 75 ? 0xc8f04a : 0x68e0ff);
    figure.outline({0x1c1008, .95});
}

}  // namespace art::slot_fennoric
