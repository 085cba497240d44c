/*
 * Draws four treasures and the large phoenix in the materials of a given Finish, so that one
 * drawing can appear in jade or in gold. treasure() picks a drawing by its code and returns a
 * function that runs it for a phase and then outlines the result. The phoenix serves twice:
 * reduced as one of the treasures, and at full size for callers from outside. Movement comes from
 * the phase alone, and nothing is kept between two drawings. Parts are painted from back to front,
 * so the order of the calls decides what covers what.
 */
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

// Finish holds its metal by reference. These tones therefore need to live as long as inJade, and a
// temporary in their place would leave it dangling.
static const Tones jade = metalCurve(0x044830, 0x48d898, 0xf0fff8);
// Constants at namespace scope are private to their file by default. The extern declaration in
// Symbols.h, included above, is what lets other files link to these two.
const Finish inJade{{0xf0fff4, 0x68e8b0, 0x149468}, jade, 0xfff4c8}, inGold{{0xfffac0, 0xffc428, 0xd06c08}, metal::gold, 0xe82020};

// A plume: feathers in pairs along its quill, and an eye at the end.
static void plume(Figure& figure, const Line& spine, const Finish& finish) {
    // Places are taken along the spine 15 units apart. The loop leaves out the first and the last
    // two, as it looks ahead to places[i + 1] and the eye fills the end. The test adds 2 to `i`
    // because subtracting from the unsigned size would wrap round on a very short spine.
    const auto [light, body, deep] = finish.hue;
    const Line places = placesAlong(spine, 15);
    for (std::size_t i = 1; i + 2 < places.size(); i++)
        for (const double side : {-.6, .6})
            figure.add(matter::feather, leaf(places[i], polar(places[i], angleOf(places[i], places[i + 1]) + side, 25), 7.5), i % 2 ? body : light);
    // Painted after the feathers, the eye covers the tips of the last pair.
    const Point eye = spine.back();
    figure.add(matter::feather, oval(eye, 22, 19), mix(body, light, .4));
    figure.add(matter::gem, oval(eye, 14, 11), finish.inlay, painted(oval(eye, 6, 5), deep * .7));
}

// The order is tail, far wing, body, crest, beak, eye and near wing, each over the one before.
// `beat` is added to one wing's spread and taken from the other's, and `sway` moves the middle
// plume against the outer two, so the bird does not move as one stiff piece.
void phoenix(Figure& figure, double phase, const Finish& finish) {
    const auto [light, body, deep] = finish.hue;
    const double beat = .16 * pulse(phase, 2), sway = 6 * swing(phase, 2), call = .3 + .3 * pulse(phase, 2);
    plume(figure, {{92, 250}, {130, 300}, {200, 300}, {252, 250 + sway}}, finish);
    plume(figure, {{88, 254}, {112, 316}, {190, 334}, {264, 306 - sway}}, finish);
    plume(figure, {{84, 250}, {60, 300}, {34, 310}, {16, 276 + sway}}, finish);
    const std::array<Hue, 3> wing{{{light, body, deep}, {mix(finish.inlay, white, .5), finish.inlay, finish.inlay * .5}, {light, mix(body, light, .4), body}}};
    raisedWing(figure, {150, 206}, 1, 118, wing, 1.1 + beat);
    // The neck, the rump, the breast and the head are gathered as masses of one Clay and finished
    // together, so they share a single shading and show no seams where they meet.
    Clay(figure).mass(together({strand({{84, 262}, {112, 214}, {154, 182}, {166, 128}}, 60, 34), oval({86, 258}, 30, 22, -.9)}), .9)
        .mass(oval({122, 212}, 40, 50, .7), .9).mass(oval({170, 116}, 25, 22), .9)
        .finish(matter::feather, all({filled(along({90, 110}, {180, 260}, {{0, light}, {.5, body}, {1, deep}})),
                                      clipped(strand({{92, 254}, {118, 214}, {152, 180}}, 60, 34),
                                              plumage({50, 150}, {190, 290}, 15, 12, [light = light, body = body](Point at) {
                                                  // Feathers have the light colour at y 160 and the
                                                  // body colour at y 260; at y 210 they are an even
                                                  // mix. The capture names its copies explicitly
                                                  // because C++17 does not let a lambda capture
                                                  // structured bindings directly.
                                                  return mix(light, body, (at.y - 160) / 100);
                                              }))}));
    for (const double angle : {-1., -.55, -.1})
        figure.add(matter::enamel, together({strand({{166, 100}, Point{166, 100} + dial(angle, 21)}, 6, 3.5), disc(Point{166, 100} + dial(angle, 23), 6.4)}),
                   finish.inlay);
    // The two halves of the beak turn in opposite directions. When `call` is .3 the lower one
    // turns by .3 and the upper by -.12, so the beak is already open where the pulse is 0.
    figure.add(matter::horn, turned(blob("187,119 | 215,126 | 187,133 |"), {189, 124}, call), 0xd87808);
    figure.add(matter::horn, turned(blob("187,102 | 212,105 228,126 | 191,123 |"), {191, 118}, -call * .4), 0xffb020);
    eyeIn(figure, {.centre = {179, 112}, .radius = 8, .bright = 0xff6028, .dark = 0x600808, .lid = body, .pupil = .5}, almond({190, 117}, {165, 107}, 9, 8));
    figure.mark(drawn(curve("163,102 177,100 193,109"), deep * .5, 5));
    raisedWing(figure, {104, 214}, -1, 168, wing, 1.3 - beat);
}

// The phoenix is drawn on 300 x 340 units; at .43 it takes about 129 x 146 and fits a symbol. The
// point (132, 190) of the bird lands on (74, 64).
static void smallPhoenix(Figure& figure, double phase, const Finish& finish) {
    zoomed(figure, {132, 190}, {74, 64}, .43, [&](Figure& bird) { phoenix(bird, phase, finish); });
}

// Each part of the ship goes through `laid`, which rocks it about (75, 104). A part added without
// it would stay still while the ship moves.
static void treasureJunk(Figure& figure, double phase, const Finish& finish) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 104}, .07 * swing(phase, 2)); };
    // The largest sail comes last and overlaps the other two. `set` works in the mast's own units,
    // with the foot at 0,0: it must scale first, then move to the foot, then rock with the ship,
    // or the size would also shift the mast.
    for (const auto& [foot, size] : {std::pair{Point{116, 84}, .6}, {{34, 88}, .7}, {{72, 90}, 1.06}}) {
        const auto set = [&](const Shape& shape) { return laid(moved(scaled(shape, {0, 0}, size, size), foot)); };
        figure.add(matter::cast(finish.metal), set(wire("0,6 0,-80", 4)));
        figure.add(matter::enamel, set(blob("-18,-8 | -16,-40 -8,-68 | 18,-78 | 30,-46 32,-10 |")),
                   glazed(foot.y - 80 * size, foot.y + 20, finish.hue), [&](cairo_t* c) {
            // Battens lie at -20, -33, -46 and -59. The factor 1.16 lifts their right ends more
            // the higher they are, -23.2 for the lowest and -68.4 for the highest, to follow the
            // slanting top of the sail.
            for (double y = -20; y > -70; y -= 13) drawn(set(curve({{-20, y}, {34, y * 1.16}})), finish.hue.deep * .7, 1.9)(c);
        });
        figure.add(matter::enamel, set(facet("0,-82 -18,-76 0,-72")), finish.inlay);
    }
    // The hull follows the masts and hides their feet.
    figure.add(matter::lacquered, laid(blob("6,78 | 34,91 84,93 112,84 | 114,72 | 144,68 | 136,98 112,118 | 40,118 | 18,102")), glazed(70, 130, finish.hue),
               drawn(laid(curve("10,87 36,100 84,102 140,84")), finish.inlay, 5));
    // The clouds are not passed through `laid`: they bob straight up and down while the ship
    // rocks.
    for (double x = 30; x < 130; x += 22) figure.add(matter::pearl, cloudScroll({x, 120 + 2 * swing(phase, 2)}, 17), 0xa8e4ff);
}

// `nod` is subtracted from the y of the neck's end, the head, the eye, the mouth and the coin. All
// of them need the same value, or the face would slide off the head.
static void tortoise(Figure& figure, double phase, const Finish& finish) {
    const double nod = 4 * pulse(phase, 2);
    const Paint hide = glazed(40, 140, finish.hue);
    figure.add(matter::lacquered, together({strand("130,92 146,86", 12, 2), wire("66,96 70,114", 17), wire("104,96 98,114", 17)}), finish.hue.deep);
    figure.add(matter::lacquered, together({strand({{56, 88}, {34, 78}, {28, 56 - nod}}, 26, 17), oval({23, 50 - nod}, 18, 14)}), hide);
    for (const double x : {50., 120.}) figure.add(matter::lacquered, together({wire({{x, 96}, {x - 2, 114}}, 22), oval({x - 6, 120}, 15, 7)}), hide);
    figure.add(matter::lacquered, blob("40,92 | 48,54 86,32 124,54 134,92 | 86,100"), finish.hue.deep);
    // Small gaps between the scutes let the dark shell below show through as seams.
    for (const char* scute : {"73,38 99,38 106,58 86,68 66,58", "69,39 62,59 48,63 55,49", "103,39 118,49 125,63 110,59",
                              "47,67 64,63 84,72 84,94 43,88", "88,72 108,63 127,67 131,88 88,94"})
        figure.add(matter::lacquer(5), facet(scute), glazed(30, 120, finish.hue));
    figure.add(matter::enamel, wire("38,91 86,99 136,91", 8), finish.inlay);
    holedCoin(figure, {86, 22 - nod}, 16, finish.metal);
    figure.mark(all({painted(disc({20, 46 - nod}, 4), 0x201010), painted(disc({19, 45 - nod}, 1.4), white),
                     drawn(curve({{7, 54 - nod}, {17, 58 - nod}, {27, 55 - nod}}), 0x201010, 1.6)}));
}

// The middle cloud is last in the list so that it overlaps both others. The bat repeats the
// ingot's `4 * pulse(phase, 2)` and so stays fixed to it as it rises.
static void greatIngot(Figure& figure, double phase, const Finish& finish) {
    for (const double x : {42., 108., 75.}) figure.add(matter::pearl, cloudScroll({x, 112}, 30), 0xffd8d0);
    ingot(figure, {75, 66 - 4 * pulse(phase, 2)}, 68, finish.metal);
    figure.add(matter::enamel, batShape({75, 87 - 4 * pulse(phase, 2)}, 24), finish.inlay);
}

SymbolArt treasure(std::string_view code, const Finish& finish) {
    // Any code other than A, B or C gives the great ingot, so a mistyped code shows up as a wrong
    // picture and not as an error.
    const auto draw = code == "A" ? smallPhoenix : code == "B" ? treasureJunk : code == "C" ? tortoise : greatIngot;
    // `finish` is captured by reference and `draw` by value. The Finish must outlive the returned
    // function, as the global inJade and inGold do; a local one would not.
    return [draw, &finish](Figure& figure, double phase) {
        draw(figure, phase, finish);
        figure.outline(alpha(finish.hue.deep * .2, .95));
    };
}

}  // namespace art::slot_calomir
