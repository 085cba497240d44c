/*
 * Draws nesting dolls, whole or opened, and builds larger pictures out of them; a bear with an
 * accordion is drawn here too. A doll is described in units of its own, and nestingDoll() makes
 * the functions that scale, lean and shift these shapes. It hands them to apronOf() and faceOf(),
 * whose drawings are then painted into the body and the face. dollTower() and motherCheers()
 * combine whole dolls with shells and lids. Nothing is shared but the figure, where later shapes
 * cover earlier ones, so the order of the calls decides what stands in front.
 */
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

// One berry sits at `turn` plus a quarter turn, the others a third of a circle apart. Their
// centres are .55 * sqrt(3) = .95 sizes from each other while two radii make 1.1, so the berries
// overlap and leave no gap in the middle. The leaves go first, and the berries cover their inner
// ends.
void paintedBerries(Figure& figure, Point at, double size, double turn) {
    for (const double side : {-1., 1.})
        figure.add(matter::enamel, leaf(at, polar(at, turn + pi / 2 + side * 1.5, size * 2.4), size * .55, side * size * .4), 0xffc838);
    for (int i = 0; i < 3; i++) bead(figure, polar(at, turn + pi / 2 + i * 2 * pi / 3, size * .55), size * .55, 0xf02030);
}

using Placer = std::function<Shape(const Shape&)>;

// The painting on a doll's apron, in a round field: a flower, a firebird, a village in the snow, or a sunflower.
static Drawing apronOf(DollKind kin, const Placer& placed, double size) {
    // The field spans y -48 to -2 in the doll's own units. It comes first in each list below, as
    // later drawings cover earlier ones.
    const Drawing ground = painted(placed(oval({0, -25}, 24, 23)), kin == DollKind::aunt ? 0x4c88e0 : 0xfff4d8);
    switch (kin) {
        case DollKind::mother:
            return all({ground, painted(placed(together({leaf({4, -20}, {-20, -38}, 4), leaf({4, -20}, {-22, -28}, 4), leaf({4, -20}, {-20, -17}, 4)})), 0xff9010),
                        painted(placed(together({leaf({4, -20}, {-14, -40}, 2.4), leaf({4, -20}, {-21, -22}, 2.4)})), 0xffd830),
                        painted(placed(oval({5, -18}, 9, 6, -.4)), 0xe82818),
                        painted(placed(strand("10,-22 14,-32 10,-37", 6, 3)), 0xe82818), painted(placed(disc({10, -37}, 3)), 0xf04020)});
        case DollKind::aunt:
            return all({ground, painted(placed(oval({0, -6}, 24, 9)), white), painted(placed(together({plate(-13, -24, 11, 12), plate(4, -21, 10, 10)})), 0xe04830),
                        painted(placed(together({facet("-16,-23 -7.5,-33 1,-23"), facet("1,-20 9,-29 17,-20")})), white),
                        painted(placed(together({plate(-9, -19, 4, 4), plate(7, -16, 4, 4)})), 0xffd850)});
        case DollKind::singer:
            return all({ground, painted(placed(star({0, -25}, 12, 16, 10)), 0xffc018), painted(placed(disc({0, -25}, 8)), 0x703410)});
        default:
            return all({ground, painted(placed(together({leaf({0, -20}, {-20, -12}, 4), leaf({0, -20}, {20, -12}, 4)})), 0x28a048),
                        painted(placed(star({0, -24}, 8, 13, 9)), 0xe82040),
                        painted(placed(disc({0, -24}, 6)), 0xff98b0), painted(placed(disc({0, -24}, 2.6)), 0xffd030),
                        drawn(placed(curve("-30,-3 30,-3")), 0xffd030, 3 * size)});
    }
}

// A doll's painted face: long, with arched brows and a line over each eye.
static Drawing faceOf(DollKind kin, const Placer& placed, double size) {
    std::vector<Drawing> strokes;
    // `placed` scales the shape but not the width of a stroke, so the width is multiplied by the
    // size here; otherwise small dolls would get coarse lines.
    const auto line = [&](const Shape& shape, Colour colour, double width) { strokes.push_back(drawn(placed(shape), colour, width * size)); };
    const auto fill = [&](const Shape& shape, Colour colour) { strokes.push_back(painted(placed(shape), colour)); };
    constexpr Colour ink = 0x2c1010, red = 0xd01834;
    const Colour hair = kin == DollKind::aunt ? 0x702c14 : kin == DollKind::singer ? 0x3c2018 : 0xc07c28;
    for (const double side : {-1., 1.}) {
        fill(blob({{0, -96, corner}, {side * 9, -93}, {side * 17, -82}, {side * 15, -74, corner}, {side * 11, -84}}), hair);
        fill(oval({side * 10, -67}, 3.6, 2.6), {0xff5068, .5});
        const double eye = side * 6.6;
        // Shut eyes: the mother laughs, and the aunt winks.
        const bool shut = kin == DollKind::mother || (kin == DollKind::aunt && side > 0);
        fill(oval({eye, -78}, 4.6, 2.6), {0x4890d0, .45});
        if (!shut) {
            fill(blob({{eye - side * 4, -74.4, corner}, {eye, -77.6}, {eye + side * 4.4, -75.6, corner}, {eye, -73}}), white);
            fill(disc({eye, -75.3}, 2), kin == DollKind::singer ? 0x2c7048 : 0x2458a8);
            fill(disc({eye, -75.3}, 1), ink);
        }
        // Over an open eye the line peaks at -77.8, just above the white, which peaks at -77.6.
        // Shut, it is a low arch from -74.4 to -76.4 and back. At the outer end it passes the
        // white by 1 or more, like a lash.
        line(curve({{eye - side * 4, -74.4}, {eye, shut ? -76.4 : -77.8}, {eye + side * 5.6, shut ? -74.4 : -76.6}}), ink, 1.3);
        line(curve({{side * 2.8, -80}, {eye, -83.4}, {side * 12, -80.4}}), hair * .6, 1.2);
    }
    line(curve("-.6,-74 -1.6,-69.4 1,-69"), 0xc08060, .9);
    const Shape lips = blob("-5.6,-64.4 | -2,-66 0,-65 2,-66 5.6,-64.4 | 3,-61 0,-60.2 -3,-61");
    const Shape laugh = blob("-7,-65.6 | -2,-66 0,-65.4 2,-66 7,-65.6 | 4.6,-59.6 0,-57.6 -4.6,-59.6");
    // The inner drawing is laid into the red mouth: teeth for the laugh, a dark throat for the
    // song, and a line between closed lips for the others.
    if (kin == DollKind::mother) strokes.push_back(painted(placed(laugh), red, painted(placed(blob("-5.4,-64.4 | 0,-64 5.4,-64.4 | 3,-61.6 -3,-61.6")), white)));
    else if (kin == DollKind::singer) strokes.push_back(painted(placed(oval({0, -62.4}, 3.6, 4.4)), red, painted(placed(oval({0, -62.2}, 2, 2.8)), 0x500814)));
    else strokes.push_back(painted(placed(lips), red, drawn(placed(curve("-5.6,-64.4 0,-63 5.6,-64.4")), 0x780818, .8 * size)));
    return all(strokes);
}

// A doll, 100 units high at size 1. Its upper half lifts by `open`.
void nestingDoll(Figure& figure, Point foot, double size, Colour gown, Colour scarf, double lean, double open, DollKind kin) {
    // The origin is the doll's foot, so scaling and leaning leave her standing on `foot`. `up` is
    // taken off last, in the figure's units, and lifts straight up even if she leans. With size
    // 1.12, the foot at 128 and `open` 10, the crown comes to 128 - 112 - 10 = 6.
    const auto placed = [&](const Shape& shape, double up = 0) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), foot + Point{0, -up}); };
    // The apron stays with the lower half, while scarf, face and knot rise with the upper one.
    const Placer still = [&](const Shape& shape) { return placed(shape); }, lifted = [&](const Shape& shape) { return placed(shape, open); };
    const Shape body = blob("0,-100 20,-93 27,-74 26,-58 35,-38 34,-14 24,0 | -24,0 | -34,-14 -35,-38 -26,-58 -27,-74 -20,-93");
    // On a closed doll the plate reaches from -110 to 10 and keeps the whole body. On an open one
    // it starts at -44, where the scarf ends at the sides, and cuts off the part of the body that
    // would show in the gap.
    figure.add(matter::lacquered, clipped(placed(plate(-50, open > 0 ? -44 : -110, 100, 120)), painted(placed(body), gown, apronOf(kin, still, size))));
    figure.add(matter::lacquered, lifted(blob("0,-100 20,-93 27,-74 26,-58 33,-44 | 14,-44 0,-50 | -14,-44 -33,-44 | -26,-58 -27,-74 -20,-93")), scarf,
               [&](cairo_t* c) {
        for (const Point at : Line("-23,-52 23,-52 -12,-94 12,-94 0,-97 -23,-84 23,-84")) painted(lifted(star(at, 5, 3.4, 1.8)), white)(c);
    });
    figure.add(matter::porcelain, lifted(oval({0, -75}, 17, 20.5)), 0xffe4c8, faceOf(kin, lifted, size));
    figure.add(matter::enamel, lifted(together({leaf({0, -52}, {-14, -43}, 3.6), leaf({0, -52}, {14, -43}, 3.6), disc({0, -52}, 3.4)})),
               mix(scarf, white, .35));
}

// The lower half of an open doll, out of which the next doll steps. `lid` draws the upper half, which flew off.
static void shell(Figure& figure, Point foot, double size, Colour gown) {
    // The rim is at -24 on the sides and dips to -16 in front. A doll drawn before the shell seems
    // to stand in it, because the front wall hides her foot.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::lacquered, placed(blob("-35,-24 | -35,-12 -24,0 | 24,0 | 35,-12 35,-24 | 0,-16")), gown,
               drawn(placed(curve("-34,-9 0,0 34,-9")), 0xffd030, 4 * size));
    figure.add(matter::cast(metal::gold), drawn(placed(curve("-35,-24 0,-16 35,-24")), white, 3.4 * size));
}

static void lid(Figure& figure, Point at, double size, double turn, Colour scarf) {
    // Here the origin is the middle of the lid and not a foot, so it tumbles about itself.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), at); };
    figure.add(matter::lacquered, placed(blob("0,-26 16,-20 24,-4 26,16 | 0,24 | -26,16 | -24,-4 -16,-20")), scarf, [&](cairo_t* c) {
        for (const Point dot : Line("-12,-8 0,-16 12,-8 -16,8 0,4 16,8")) painted(placed(star(dot, 5, 4, 2)), white)(c);
    });
    figure.mark(placed(oval({0, 17}, 25, 7)), 0x381018);
    figure.add(matter::cast(metal::gold), drawn(placed(oval({0, 17}, 25, 7)), white, 2.6 * size));
}

// Dolls that step out of each other, while their upper halves fly off.
void dollTower(Figure& figure, double phase) {
    const double hop = pulse(phase, 2);
    for (const auto& [at, turn, colour] : {std::tuple{Point{30, 60}, -.7, 0x28c0d8u}, {{121, 46}, .6, 0xa040d0u}, {{25, 168}, -.5, 0xffb820u}})
        lid(figure, at - Point{0, 9 * hop}, .62, turn + .2 * swing(phase), colour);
    nestingDoll(figure, {75, 370}, 1.62, 0x1858c8, 0xffb820, 0, 0, DollKind::mother);
    nestingDoll(figure, {75, 210 - 4 * hop}, 1.2, 0x189048, 0xa040d0, .07 * swing(phase), 0, DollKind::aunt);
    // The shell must follow the doll inside it. With hop at 1 the aunt's foot is at 206, and the
    // front of the shell begins at 224 - 16 * 1.3 = 203.2, so her foot stays hidden even at the
    // top of the hop.
    shell(figure, {75, 224}, 1.3, 0xd83050);
    nestingDoll(figure, {75, 94 - 8 * hop}, .88, 0xe82030, 0x28c0d8, -.14 * swing(phase), 0, DollKind::singer);
    // This shell rises by 4 * hop, just as the aunt does, and so keeps resting on her head:
    // without the hop, her crown is at 210 - 120 = 90 and its base at 104.
    shell(figure, {75, 104 - 4 * hop}, .98, 0xffb820);
}

void accordionBear(Figure& figure, double squeeze) {
    const Hue fur{0xd89858, 0x985428, 0x481c0c};
    // The gradient runs across the whole bear and not across each part, so that legs, ears, head
    // and paws are shaded by where they lie, as if under one light.
    const auto coat = [&](const Shape& shape) { figure.add(matter::fur, shape, along({20, 0}, {110, 200}, {{0, fur.light}, {.5, fur.body}, {1, fur.deep}})); };
    for (const double side : {-1., 1.}) coat(together({wire({{65 + side * 24, 150}, {65 + side * 26, 184}}, 34), oval({65 + side * 30, 190}, 23, 11)}));
    figure.add(matter::cloth, blob("36,84 94,84 112,120 108,166 65,176 22,166 18,120"), along({20, 80}, {110, 170}, {0xff6850, 0xc01c28}), [](cairo_t* c) {
        drawn(curve("65,84 65,176"), 0xffe8b0, 9)(c);
    });
    for (const double side : {-1., 1.}) coat(disc({65 + side * 30, 20}, 13));
    coat(blob("65,10 92,18 102,48 94,76 65,88 36,76 28,48 38,18"));
    for (const double side : {-1., 1.}) {
        figure.mark(drawn(curve({{65 + side * 16 - 7, 46}, {65 + side * 16, 39}, {65 + side * 16 + 7, 46}}), 0x200c08, 3.6));
        figure.mark(disc({65 + side * 27, 58}, 6), {0xff6050, .5});
    }
    figure.add(matter::fur, oval({65, 62}, 18, 14), 0xf8d8a8);
    figure.mark(blob("54,66 | 65,69 76,66 | 71,80 59,80"), 0x801828);
    figure.add(matter::gem, oval({65, 54}, 7, 5), 0x201010);
    figure.add(matter::cloth, blob("34,22 | 40,2 65,-4 90,2 96,22 | 65,14"), 0x2058b0, drawn(curve("34,20 65,12 96,20"), 0xffc838, 5));
    rose(figure, {90, 8}, 8, 0xf03050);
    // The bellows of the accordion fan out between the bear's paws.
    const double wide = 34 + 12 * squeeze;
    figure.add(matter::silk, blob({{65 - wide, 108, corner}, {65, 96 - 6 * squeeze}, {65 + wide, 108, corner}, {65 + wide, 150, corner}, {65, 142},
                                   {65 - wide, 150, corner}}), 0xf8e8d0, [&](cairo_t* c) {
        for (int i = -5; i <= 5; i++) drawn(curve({{65 + i * wide / 5.4, 90}, {65 + i * wide / 5.4, 156}}), i % 2 ? 0xd82030 : 0xb89068, 4)(c);
    });
    for (const double side : {-1., 1.}) {
        const double x = 65 + side * (wide + 9);
        figure.add(matter::lacquered, turned(plate(x - 11, 100, 22, 56, 5), {x, 128}, side * .12), 0x2058b0);
        for (int i = 0; i < 4; i++) figure.mark(disc({x, 109. + i * 12}, 3), 0xfff4e0);
        coat(oval({x + side * 6, 130}, 12, 14));
    }
}

void motherCheers(Figure& figure) {
    for (const auto& [at, turn, colour] : {std::tuple{Point{26, 62}, -.6, 0x28c0d8u}, {{152, 128}, .7, 0xa040d0u}}) lid(figure, at, .9, turn, colour);
    nestingDoll(figure, {90, 112}, .84, 0xe82030, 0x28c0d8, .12, 0, DollKind::singer);
    shell(figure, {90, 122}, .94, 0xffb820);
    // The mother comes last here: her crown, at 334 - 216 = 118, laps over the base of the shell
    // at 122.
    nestingDoll(figure, {90, 334}, 2.16, 0x1858c8, 0xffb820, -.03, 0, DollKind::mother);
}

void bearCheers(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) {
        Figure bear(c, Area{-20, -20, 180, 230});
        accordionBear(bear, 1);
        bear.canvas.put(c);
    }, {118, 58}, 1.36));
}

}  // namespace art::slot_kolvenna
