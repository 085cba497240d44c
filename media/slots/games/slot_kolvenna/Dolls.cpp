#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/sculpt/Sculpture.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

void paintedBerries(Figure& figure, Point at, double size, double turn) {
    for (const double side : {-1., 1.})
        figure.add(matter::enamel, leaf(at, polar(at, turn + pi / 2 + side * 1.5, size * 2.4), size * .55, side * size * .4), 0xffc838);
    for (int i = 0; i < 3; i++) bead(figure, polar(at, turn + pi / 2 + i * 2 * pi / 3, size * .55), size * .55, 0xf02030);
}

using Put = std::function<Shape(const Shape&)>;

// On a round ground: a flower, a firebird, a village in the snow, or sunflowers.
static Drawing apronOf(Kin kin, const Put& put, double size) {
    const Drawing ground = painted(put(oval({0, -25}, 24, 23)), kin == Kin::aunt ? 0x4c88e0 : 0xfff4d8);
    switch (kin) {
        case Kin::mother:
            return all({ground, painted(put(together({leaf({4, -20}, {-20, -38}, 4), leaf({4, -20}, {-22, -28}, 4), leaf({4, -20}, {-20, -17}, 4)})), 0xff9010),
                        painted(put(together({leaf({4, -20}, {-14, -40}, 2.4), leaf({4, -20}, {-21, -22}, 2.4)})), 0xffd830),
                            painted(put(oval({5, -18}, 9, 6, -.4)), 0xe82818),
                        painted(put(strand("10,-22 14,-32 10,-37", 6, 3)), 0xe82818), painted(put(disc({10, -37}, 3)), 0xf04020)});
        case Kin::aunt:
            return all({ground, painted(put(oval({0, -6}, 24, 9)), white), painted(put(together({plate(-13, -24, 11, 12), plate(4, -21, 10, 10)})), 0xe04830),
                        painted(put(together({facet("-16,-23 -7.5,-33 1,-23"), facet("1,-20 9,-29 17,-20")})), white),
                        painted(put(together({plate(-9, -19, 4, 4), plate(7, -16, 4, 4)})), 0xffd850)});
        case Kin::singer:
            return all({ground, painted(put(star({0, -25}, 12, 16, 10)), 0xffc018), painted(put(disc({0, -25}, 8)), 0x703410)});
        default:
            return all({ground, painted(put(together({leaf({0, -20}, {-20, -12}, 4), leaf({0, -20}, {20, -12}, 4)})), 0x28a048),
                        painted(put(star({0, -24}, 8, 13, 9)), 0xe82040),
                        painted(put(disc({0, -24}, 6)), 0xff98b0), painted(put(disc({0, -24}, 2.6)), 0xffd030),
                            drawn(put(curve("-30,-3 30,-3")), 0xffd030, 3 * size)});
    }
}

// As a patient brush paints ladies: long faces, arched brows, a line over each eye.
static Drawing faceOf(Kin kin, const Put& put, double size) {
    std::vector<Drawing> strokes;
    const auto line = [&](const Shape& shape, Colour colour, double width) { strokes.push_back(drawn(put(shape), colour, width * size)); };
    const auto fill = [&](const Shape& shape, Colour colour) { strokes.push_back(painted(put(shape), colour)); };
    constexpr Colour ink = 0x2c1010, red = 0xd01834;
    const Colour hair = kin == Kin::aunt ? 0x702c14 : kin == Kin::singer ? 0x3c2018 : 0xc07c28;
    for (const double side : {-1., 1.}) {
        fill(blob({{0, -96, corner}, {side * 9, -93}, {side * 17, -82}, {side * 15, -74, corner}, {side * 11, -84}}), hair);
        fill(oval({side * 10, -67}, 3.6, 2.6), {0xff5068, .5});
        const double eye = side * 6.6;
        const bool shut = kin == Kin::mother || (kin == Kin::aunt && side > 0);  // she laughs; she winks
        fill(oval({eye, -78}, 4.6, 2.6), {0x4890d0, .45});
        if (!shut) {
            fill(blob({{eye - side * 4, -74.4, corner}, {eye, -77.6}, {eye + side * 4.4, -75.6, corner}, {eye, -73}}), white);
            fill(disc({eye, -75.3}, 2), kin == Kin::singer ? 0x2c7048 : 0x2458a8);
            fill(disc({eye, -75.3}, 1), ink);
        }
        line(curve({{eye - side * 4, -74.4}, {eye, shut ? -76.4 : -77.8}, {eye + side * 5.6, shut ? -74.4 : -76.6}}), ink, 1.3);
        line(curve({{side * 2.8, -80}, {eye, -83.4}, {side * 12, -80.4}}), hair * .6, 1.2);
    }
    line(curve("-.6,-74 -1.6,-69.4 1,-69"), 0xc08060, .9);
    const Shape lips = blob("-5.6,-64.4 | -2,-66 0,-65 2,-66 5.6,-64.4 | 3,-61 0,-60.2 -3,-61");
    const Shape laugh = blob("-7,-65.6 | -2,-66 0,-65.4 2,-66 7,-65.6 | 4.6,-59.6 0,-57.6 -4.6,-59.6");
    if (kin == Kin::mother) strokes.push_back(painted(put(laugh), red, painted(put(blob("-5.4,-64.4 | 0,-64 5.4,-64.4 | 3,-61.6 -3,-61.6")), white)));
    else if (kin == Kin::singer) strokes.push_back(painted(put(oval({0, -62.4}, 3.6, 4.4)), red, painted(put(oval({0, -62.2}, 2, 2.8)), 0x500814)));
    else strokes.push_back(painted(put(lips), red, drawn(put(curve("-5.6,-64.4 0,-63 5.6,-64.4")), 0x780818, .8 * size)));
    return all(strokes);
}

namespace {

constexpr Finish varnish{.gloss = 1, .focus = 60, .fuzz = .15, .flesh = .2};
constexpr Colour gold = 0xffc838;

struct Doll {  // 100 high at size 1
    double size;
    Colour gown, scarf;
    Kin kin = Kin::doll;
    double open = 0;  // so far its upper half is lifted
};

void turned(Sculpture& sculpture, const Joint& foot, const Doll& doll) {
    const double size = doll.size;
    const Put put = [size](const Shape& shape) { return scaled(shape, {0, 0}, size, size); };
    const Drawing lady = all({
        painted(put(plate(-50, -110, 100, 120)), doll.gown, apronOf(doll.kin, put, size)),
        painted(put(blob("-50,-110 | 50,-110 | 50,-44 33,-44 | 14,-44 0,-50 | -14,-44 -33,-44 -50,-44 |")), doll.scarf),
        [&](cairo_t* c) {
            for (const Point at : Line("-23,-52 23,-52 -12,-94 12,-94 0,-97 -23,-84 23,-84")) painted(put(star(at, 5, 3.4, 1.8)), white)(c);
        },
        painted(put(oval({0, -75}, 17, 20.5)), 0xffe4c8, faceOf(doll.kin, put, size)),
        drawn(put(oval({0, -75}, 17.6, 21)), gold, 1.4 * size)});
    const Area sheet{-50 * size, -110 * size, 100 * size, 120 * size};
    sculpture.mass(varnish, 0).on(foot).turnery(put(blob("0,-46 | 31,-46 | 35,-36 34,-14 24,0 | 0,0 |")), {}, doll.gown).picture(lady, sheet);
    const Joint upper = foot.at({0, -doll.open, 0});
    sculpture.mass(varnish, 0).on(upper).turnery(put(blob("0,-100 | 11,-98 20,-92 27,-74 26,-58 31,-46 | 0,-46 |")), {}, doll.scarf).picture(lady, sheet);
    Mass& knot = sculpture.mass(varnish, size).on(upper).ball(Vec{0, -51, 27} * size, Vec{4, 4, 3} * size, doll.scarf);
    for (const double side : {-1., 1.}) knot.limb(Vec{0, -51, 27} * size, 2 * size, Vec{side * 12, -43, 28} * size, 3.4 * size, mix(doll.scarf, white, .25));
}

// The lower half of a doll, out of which the next one steps; and the half that flew off.
void shell(Sculpture& sculpture, const Joint& foot, double size, Colour gown) {
    sculpture.mass(varnish, 0).on(foot).turnery(scaled(blob("36,-24 | 36,-12 25,0 | 0,0 | 0,-3 | 23,-3 32,-13 33,-24 |"), {0, 0}, size, size), {}, gown)
        .pattern([size](Vec at, Colour before) { return std::abs(at.y / size + 9 - 2 * std::cos(at.x / size * .7)) < 1.5 ? gold : before; });
    sculpture.mass(finish::metal, 0).on(foot.at({0, -24 * size, 0}, {.nod = pi / 2})).ring({}, 34.5 * size, 1.8 * size, gold);
}

void lid(Sculpture& sculpture, Point at, double size, double turn, Colour scarf) {
    const Joint joint({at.x, at.y, 0}, {.nod = -.3, .tilt = turn});
    const auto put = [size](const Shape& shape) { return scaled(shape, {0, 0}, size, size); };
    sculpture.mass(varnish, 0).on(joint).turnery(put(blob("0,-26 | 8,-25 17,-19 24,-4 26,16 | 23,16 | 21,-4 14,-17 0,-23 |")), {}, scarf).picture([&](cairo_t* c) {
        for (const Point dot : Line("-12,-8 0,-16 12,-8 -16,8 0,4 16,8")) painted(put(star(dot, 5, 4, 2)), white)(c);
    }, {-30 * size, -30 * size, 60 * size, 60 * size});
    sculpture.mass(finish::metal, 0).on(joint.at({0, 16 * size, 0}, {.nod = pi / 2})).ring({}, 25 * size, 1.6 * size, gold);
}

// Seen a little from above, so that one looks into what is open.
Joint standing(Point foot, double lean = 0, double nearer = 0) { return Joint({foot.x, foot.y, nearer}, {.nod = .16, .tilt = lean}); }

}  // namespace

void nestingDoll(Figure& figure, Point foot, double size, Colour gown, Colour scarf, double lean, double open, Kin kin) {
    Sculpture sculpture;
    turned(sculpture, Joint({foot.x, foot.y, 0}, {.tilt = lean}), {size, gown, scarf, kin, open});
    sculpture.put(figure);
}

// Each steps out of the next larger one, and the lids fly off.
void dollTower(Figure& figure, double phase) {
    const double hop = pulse(phase, 2);
    Sculpture tower;
    for (const auto& [at, turn, colour] : {std::tuple{Point{30, 60}, -.7, 0x28c0d8u}, {{121, 46}, .6, 0xa040d0u}, {{25, 168}, -.5, 0xffb820u}})
        lid(tower, at - Point{0, 9 * hop}, .62, turn + .2 * swing(phase), colour);
    turned(tower, standing({75, 370}), {1.62, 0x1858c8, 0xffb820, Kin::mother});
    turned(tower, standing({75, 212 - 4 * hop}, .07 * swing(phase)), {1.2, 0x189048, 0xa040d0, Kin::aunt});
    shell(tower, standing({75, 226}), 1.3, 0xd83050);
    turned(tower, standing({75, 96 - 8 * hop}, -.14 * swing(phase)), {.88, 0xe82030, 0x28c0d8, Kin::singer});
    shell(tower, standing({75, 106 - 4 * hop}), .98, 0xffb820);
    tower.put(figure);
}

void motherCheers(Figure& figure) {
    Sculpture dolls;
    for (const auto& [at, turn, colour] : {std::tuple{Point{26, 62}, -.6, 0x28c0d8u}, {{152, 128}, .7, 0xa040d0u}}) lid(dolls, at, .9, turn, colour);
    turned(dolls, standing({90, 114}, .12), {.84, 0xe82030, 0x28c0d8, Kin::singer});
    shell(dolls, standing({90, 124}), .94, 0xffb820);
    turned(dolls, standing({90, 334}, -.03), {2.16, 0x1858c8, 0xffb820, Kin::mother});
    dolls.put(figure);
}

}  // namespace art::slot_kolvenna
