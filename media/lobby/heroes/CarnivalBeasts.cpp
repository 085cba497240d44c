// The llama and the capybara that lead the carnival.
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cheering.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/parts/Wool.h"

namespace art::greeter {

namespace carnival {

constexpr Hue wool{0xffffff, 0xfff4e8, 0xd8b8c0}, muzzle{0xfff0e0, 0xf0c8a8, 0xa87060}, fur{0xffd8a4, 0xcc8c50, 0x6a3818}, vest{0x6affe8, 0x10a8a0, 0x064a5a};
// Feathers take their colours modulo 3 and pom-poms modulo 4, so those numbers must change with
// the lengths of this array and the next.
constexpr std::uint32_t plumes[][2] = {{0x8a0c6a, 0xff5ac0}, {0x0c6a9a, 0x4af0ff}, {0xa84a0c, 0xffd84a}};
constexpr Hue pompoms[] = {hue::pink, hue::amber, hue::teal, hue::violet};

// Places are relative to the brow, 326 above the ground, and paired features are painted for side
// -1 and 1, which keeps the face symmetric. The ears come before the skull, so that it covers
// their roots.
void llamasHead(Figure& p) {
    const Point brow{0, -326};
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(brow + Point{x, y}, sharp); };
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, leaf(at(side * 24, -22), at(side * 50, -84), 13, side * -9), lit(at(side * 38, -50), 34, wool));
        p.add(matter::fur, leaf(at(side * 28, -30), at(side * 47, -74), 7, side * -6), 0xffa8b8);
    }
    Clay(p).mass(oval(at(0, 0), 50, 44), .8).mass(oval(at(0, 28), 33, 27), .9).finish(matter::fur, all({filled(lit(at(-6, -4), 62, wool)), painted(oval(at(0, 31), 31, 25), muzzle.body)}));
    for (const double side : {-1., 1.}) {
        p.smudge(oval(at(side * 36, 16), 10, 7), {0xff6a8a, .5}, 3);
        merryEye(p, {.at = at(side * 28, -4), .size = 13, .iris = 0x5a3014, .lid = wool.deep, .gaze = {side * -.1, .04}, .hooded = .12, .lean = side * -.06});
        for (const double angle : {.5, .9, 1.3}) p.mark(drawn(curve({at(side * 28, -4) + dial(side * angle, 12), at(side * 28, -4) + dial(side * angle, 20)}), 0x3a1c18, 3));
    }
    p.add(matter::wax, blob({at(-11, 15, corner), at(0, 11), at(11, 15, corner), at(4, 25), at(-4, 25)}), 0x7a3c40);
    laugh(p, {.lip = {at(-17, 32), at(-8, 37), at(0, 32), at(8, 37), at(17, 32)}, .depth = 15, .teeth = .3});
    fleece(p, at(0, -40), 30, 12, 11, wool);
    p.add(matter::cast(metal::gold), strand({at(-48, -26), at(-24, -38), at(0, -42), at(24, -38), at(48, -26)}, 11, 11));
    // The square lets the gems follow the sinking ends of the band: y is -41 in the middle and
    // -30.6 at i = 2. For i = -1 the remainder is -1, which also counts as true, so both sides get
    // the same colours.
    for (const int i : {-2, -1, 0, 1, 2}) p.add(matter::gem, disc(at(i * 17, -41 + i * i * 2.6), i ? 5 : 8), i % 2 ? 0x14d0e0 : 0xff2a8a);
}

void stick(Figure& p, Point from, Point to) {
    p.add(matter::wood, wire({from, to}, 7), 0xf0c080);
    p.add(matter::cloth, disc(to, 13), 0xffffff);
}

void drum(Figure& p) {
    const Shape shell = blob("-94,-118 | 0,-96 94,-118 | 82,-12 | 0,6 -82,-12 |");
    p.add(matter::lacquer(8), shell, across({-96, 0}, {100, 0}, {0xffa0dc, 0xf0288a, 0x7a0850}), [&](cairo_t* c) {
        // Neighbouring cords share their upper point, so the lacing is unbroken. They stand 23
        // apart above but 21 below, since the drum narrows.
        for (int i = -4; i < 4; ++i) drawn(curve({{i * 23., -110}, {i * 21 + 10., -2, corner}, {i * 23 + 23., -110}}), 0xfff4c0, 4)(c);
    });
    p.add(matter::cast(metal::gold), strand({{-83, -14}, {0, 4}, {83, -14}}, 11, 11));
    // Painted after the cords, the skin and its hoop hide their upper ends.
    p.add(matter::paper, oval({0, -118}, 94, 24), 0xfff8e8);
    p.add(matter::cast(metal::gold), drawn(oval({0, -118}, 94, 24), white, 9));
}

}  // namespace carnival

// A llama in a crown of feathers, with a blanket of many colours on its wool.
void carnivalLlama(Figure& p) {
    using namespace carnival;
    // The feathers fan out to 1.33 on each side of upright, with tips from 132 above the root in
    // the middle to about 115 beside it at the ends. They come first, so that the head, painted
    // last, hides their common root.
    for (int i = 0; i < 15; ++i) {
        const double angle = (i - 7) * .19;
        feather(p, {Point{0, -318}, Point{0, -318} + Point{std::sin(angle) * 118, -std::cos(angle) * 132}, 17, plumes[i % 3][0], plumes[i % 3][1], (i - 7) * 2.});
    }
    for (const double x : {-46., 46.}) {
        p.add(matter::fur, strand({{x * .8, -100}, {x * .8, -20}}, 48, 36), lit({x * .8 - 6, -60}, 46, wool));
        p.add(matter::horn, blob({{x * .8 - 18, -14, corner}, {x * .8, -20}, {x * .8 + 18, -14, corner}, {x * .8 + 15, 2}, {x * .8 - 15, 2}}), 0x5a3448);
        // This wool hides the joint between leg and hoof at y -20.
        fleece(p, {x * .8, -34}, 20, 8, 10, wool);
    }
    fleece(p, {0, -142}, 84, 58, 19, wool);
    p.add(matter::fur, strand({{0, -160}, {0, -240}, {0, -310}}, 88, 66), lit({-8, -240}, 80, wool));
    // Five rings climb the neck from y -180 to -268, each laid over the one below, and narrow from
    // 47.9 to about 40.
    for (double y = -180; y > -290; y -= 22) fleece(p, {0, y}, 38 + (y + 290) * .09, 10, 12, wool);
    const Shape blanket = blob("-58,-206 | 0,-184 58,-206 | 90,-160 98,-96 | 50,-72 0,-64 -50,-72 | -98,-96 -90,-160 |");
    p.add(matter::cloth, blanket, 0xf0288a, [](cairo_t* c) {
        constexpr std::uint32_t bands[] = {0xffc81c, 0x14b8c8, 0xfff4e0, 0x8a3ae0, 0xff7a1c};
        for (int band = 0; band < 5; ++band) {
            Line zigzag;
            // The square raises the ends of each band, by 24.5 at i = 7, so that the stripes sag
            // in the middle as the blanket's hem does. The points run to 105, past the blanket's
            // 98, so no stripe stops short.
            for (int i = -7; i <= 7; ++i) zigzag.push_back({i * 15., -186 + band * 25. - i * i * .5 + (i % 2 ? 8 : 0), corner});
            drawn(curve(zigzag), bands[band], band % 2 ? 6 : 9)(c);
        }
    });
    // These follow the hem: y is -66 in the middle and -98 at the ends. Adding 4 keeps the index
    // from being negative. The 5 in the next row does the same and makes that row start with
    // another colour.
    for (int i = -4; i <= 4; ++i) pompom(p, {i * 24., -66 - i * i * 2.}, 11, pompoms[(i + 4) % 4], i + 5);
    for (int i = -2; i <= 2; ++i) pompom(p, {i * 21., -196 - i * i * 4.}, 13, pompoms[(i + 5) % 4], i + 5);
    llamasHead(p);
}

// A capybara that beats a drum, with an orange on its head.
void capybara(Figure& p) {
    using namespace carnival;
    // The vest's outer points lie at 110, beyond the body's 88, so that no fur shows at its sides.
    // The yellow seams repeat the points of its front edges and must move with them.
    Clay(p).mass(blob("-50,-246 50,-246 80,-216 88,-160 84,-100 -84,-100 -88,-160 -80,-216"), .7).finish(matter::fur, all({
        filled(lit({-10, -190}, 110, fur)), painted(blob("-24,-250 | -30,-190 -22,-90 | -110,-90 -110,-260 |"), across({-90, -240}, {-20, -110}, vest)),
        painted(blob("24,-250 | 30,-190 22,-90 | 110,-90 110,-260 |"), across({20, -240}, {100, -110}, vest)),
        drawn(curve("-24,-250 -30,-190 -22,-90"), 0xffd84a, 7), drawn(curve("24,-250 30,-190 22,-90"), 0xffd84a, 7)}));
    // The drum comes before the head and the arms, so that paws and sticks lie over it.
    drum(p);
    const Point brow{0, -300};
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(brow + Point{x, y}, sharp); };
    for (const double side : {-1., 1.})
        p.add(matter::fur, oval(at(side * 54, -46), 15, 17, side * .4), lit(at(side * 54, -46), 18, fur), painted(oval(at(side * 53, -43), 8, 10, side * .4), 0x8a4a30));
    Clay(p).mass(blob({at(-46, -56), at(46, -56), at(62, -24), at(64, 24), at(54, 58), at(-54, 58), at(-64, 24), at(-62, -24)}), .7)
        .mass(blob({at(-36, -8), at(36, -8), at(48, 26), at(38, 56), at(-38, 56), at(-48, 26)}), .8)
        .finish(matter::fur, all({filled(lit(at(-8, -8), 84, fur)), painted(blob({at(-34, -14), at(34, -14), at(50, 24), at(42, 62), at(-42, 62), at(-50, 24)}), mix(fur.light, fur.body, .35))}));
    for (const double side : {-1., 1.}) {
        p.smudge(oval(at(side * 52, 14), 11, 8), {0xff5a4a, .45}, 4);
        merryEye(p, {.at = at(side * 41, -18), .size = 16, .iris = 0x5a2c10, .lid = fur.body, .gaze = {side * -.1, .06}, .hooded = .06});
    }
    p.add(matter::wax, blob({at(-26, 0), at(0, -7), at(26, 0), at(20, 17), at(0, 21), at(-20, 17)}), lit(at(0, 4), 26, {0x9a6a5a, 0x4a2418, 0x1c0c08}));
    for (const double side : {-1., 1.}) p.mark(oval(at(side * 12, 8), 5, 3.4, side * .5), 0x1c0a08);
    laugh(p, {.lip = {at(-34, 28), at(-16, 38), at(0, 32), at(16, 38), at(34, 28)}, .depth = 27, .teeth = .2});
    p.add(matter::wax, disc(at(2, -78), 25), lit(at(-2, -82), 30, {0xffe08a, 0xff961a, 0xc04a08}));
    greenLeaf(p, at(2, -101), at(30, -116), 8);
    // The arm whose shoulder is on the left lifts its stick. The other one's stick ends at (-20,
    // -132), where its head touches the drum's skin.
    for (const Joints& arm : {Joints{{-72, -200}, {-96, -132}, {-92, -196}}, Joints{{72, -200}, {88, -134}, {52, -160}}}) {
        const bool raised = arm.shoulder.x < 0;
        const Point grip = raised ? Point{-92, -214} : Point{38, -164};
        if (raised) stick(p, grip + Point{-3, 24}, grip + Point{-6, -84});
        else stick(p, grip + Point{24, -12}, {-20, -132});
        // The order is stick, paw, arm: the toes close over the stick and the sleeve covers the
        // wrist. The arm gets no palm of its own, because the paw is already the hand.
        laidPaw(p, grip, 21, 3, fur);
        raisedArm(p, {.joints = arm, .width = 42, .cloth = vest, .skin = fur.body, .cuff = 0xffd84a, .palm = Palm::none, .sleeve = 1});
    }
}

}  // namespace art::greeter
