#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"

namespace art::greeter {

static void topHat(Figure& p, Point at, double size, double lean, const Hue& silk) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    p.add(matter::silk, laid(oval({0, 0}, 1.9, .5)), across(at - Point{size, size}, at + Point{size, size}, silk));
    p.add(matter::silk, laid(blob("-1.05,0 | -1.2,-1.9 | 0,-2.2 1.2,-1.9 | 1.05,0 | 0,.2")), across(at - Point{size * 1.4, size}, at + Point{size * 1.2, 0},
                                                                                                    silk));
    p.add(matter::silk, laid(blob("-1.08,-.02 | -1.12,-.5 | 0,-.3 1.12,-.5 | 1.08,-.02 | 0,.2")), 0xffc83a);
    p.add(matter::silk, laid(oval({0, -1.98}, 1.16, .2)), silk.light);
}

// He leans on his cane, and pours gold out of his hat to the left.
void ringmaster(Figure& p) {
    constexpr Hue coat{0xff8a6a, 0xd81c2c, 0x6a0822}, gold{0xfff0a0, 0xffc030, 0x9a5a10}, leather{0x7a6a90, 0x241a30, 0x0c0814};
    Actor who{.face = {.centre = {-4, -344}, .size = 25, .skin = 0xffc8a0, .iris = 0x3a9a5a, .man = true, .skull = Skull::square,
                       .nose = Nose::broad, .mood = Mood::laughing, .turn = -.2, .nod = -.1},
              .hair = {hairHue::auburn, Cut::cropped, .3}, .tilt = -.1, .hips = {.6, 4.2}, .shoulders = .3, .belly = .34, .build = 1.2};
    // The tails hang behind his legs.
    const Point waist = who.at(0, .9);
    for (const auto& [inner, outer, tip] : {std::tuple{-2., -36., Point{-72, -98}}, {8., 38., {74, -80}}})
        p.add(matter::cloth, blob({{waist + Point{inner, 0}, corner}, {waist + Point{outer, 0}, corner}, between(waist + Point{outer * 1.3, 0}, tip, .5),
              {tip, corner},
                                   between(waist, tip, .8), between(waist, tip, .4)}),
              across(waist - Point{50, 0}, tip + Point{30, 0}, {coat.body, coat.body * .8, coat.deep}),
              drawn(curve({waist + Point{outer, 0}, between(waist + Point{outer * 1.3, 0}, tip, .5), tip}), gold.body, 6));
    struct Step {
        Point hip, knee, ankle;
        double way, shoe;
    };
    // His weight is on the right one.
    for (const auto& [hip, knee, ankle, way, length] : {Step{who.at(.46, .98), {30, -106}, {24, -20}, .35, 34},
          {who.at(-.42, .98), {-30, -112}, {-40, -24}, pi - .2, 40}}) {
        p.add(matter::cloth, leg(hip, knee, ankle, 45), across(knee - Point{30, 50}, knee + Point{30, 0}, {white, 0xf0ecff, 0x9c94c0}));
        shoe(p, ankle, way, length, leather);
        const double down = angleOf(knee, ankle);
        const auto at = [&](double x, double y) { return Node(polar(polar(knee, down, x), down - pi / 2, y)); };
        const double shin = distance(knee, ankle);
        p.add(matter::wax, blob({{at(-8, -18), corner}, at(2, 0), {at(-8, 18), corner}, at(shin * .36, 18), at(shin * .8, 11), {at(shin + 8, 11), corner},
                                 {at(shin + 8, -11), corner}, at(shin * .8, -11), at(shin * .36, -17)}), across(at(20, 20), at(30, -20), leather));
        p.add(matter::cast(metal::gold), strand({at(-7, -18), at(3, 0), at(-7, 18)}, 5, 5));
    }
    body(p, who);
    p.add(matter::silk, who.covering({{-.5, .02, corner}, {0, .14}, {.5, .02, corner}, {.9, .1}}, 1, .9), 0xffffff,
          dab(who.at(.3, .6), 30, 80, {0x8a8ab8, .35}));
    p.add(matter::silk, who.covering({{-.5, .34, corner}, {0, .56, corner}, {.5, .34, corner}}, 1.03, .9), along(who.at(-.8, .4), who.at(.8, .9),
            {0xfff0a0, 0xf0a820, 0x9a5a10}));
    for (const double side : {-1., 1.}) {
        p.add(matter::cloth, blob({{who.at(side * .34, -.02), corner}, who.at(side * .8, .03), who.at(side * 1.06, .14), who.at(side * 1.06, .4),
                                   who.at(side * 1.03, .8), {who.at(side * 1.12, 1.04), corner},
                                   {who.at(side * .56, .98), corner}, who.at(side * .46, .6), who.at(side * .52, .3)}),
              along(who.at(-1, 0), who.at(1.1, .8), {{0, coat.light}, {.35, coat.body}, {1, coat.deep}}));
        p.add(matter::silk, blob({{who.at(side * .3, 0), corner}, who.at(side * .66, .1), {who.at(side * .74, .28), corner},
                                  {who.at(side * .34, .56), corner}, who.at(side * .36, .3)}), coat.deep);
        for (const double y : {.46, .62, .78}) {
            p.mark(drawn(curve({who.at(side * .56, y), who.at(side * .92, y - .02)}), gold.body, 4.4));
            p.add(matter::cast(metal::gold), disc(who.at(side * .54, y), 4.4));
        }
    }
    bow(p, who.at(0, .03), 19, 0x2a3ab0);
    const Reach leans{.side = 1, .hand = {2.35, 4.25}, .turn = -.2, .grasp = Grasp::closed, .sleeve = .93, .cloth = coat, .cuff = white};
    const Hand onCane = handOf(who, leans);
    const Point knob = polar(onCane.wrist, onCane.angle, onCane.length * .45) - Point{0, 14}, end{knob.x + 12, 6};
    p.add(matter::lacquer(3), strand({knob, end}, 7, 5), across(knob - Point{4, 0}, knob + Point{4, 0}, leather));
    p.add(matter::cast(metal::gold), together({disc(knob, 8), strand({between(knob, end, .94), end}, 6, 5)}));
    reach(p, who, leans);
    // One hand round the crown of his hat, which is full of gold.
    const Reach pours{.side = -1, .hand = {-3.05, -2.1}, .grasp = Grasp::closed, .sleeve = .93, .cloth = coat, .cuff = white, .thumb = 1};
    const Hand hand = handOf(who, pours);
    const double lean = pi - .8;
    const Point mouth = polar(hand.wrist, hand.angle, hand.length * .5) - dial(lean, 26);
    const auto coin = [&](Point at, double size) { p.stamp([=](cairo_t* c) { starCoin(c, mouth + at, size, {.5, at.x, at.y}); }); };
    topHat(p, mouth, 24, lean, {0x8a90c8, 0x2a2a5a, 0x0c0c28});
    p.mark(oval(mouth, 27, 8, lean), 0x7a0c2c);
    for (const auto& [x, y, r] : {std::tuple{12., -16., 10.}, {-2., -2., 11.}, {-14., 12., 10.}, {4., -18., 10.}, {-14., -6., 11.}, {-24., 14., 11.},
          {-6., -22., 10.},
            {-30., 34., 10.}, {-26., 56., 11.}, {-38., 50., 9.}})
        coin({x, y}, r);
    reach(p, who, pours);
    for (const double side : {-1., 1.}) {
        const Point at = who.shoulder(side) - Point{0, 10};
        p.add(matter::cast(metal::gold), oval(at, 21, 8.6, side * .3));
        for (int i = -4; i <= 4; ++i) p.mark(drawn(curve({at + Point{i * 4.5, 5}, at + Point{i * 5., 17}}), i % 2 ? gold.body : gold.light, 3));
    }
    head(p, who, [&](cairo_t*) {
        for (const double side : {-1., 1.}) {
            const auto at = [&](double x, double y) { return onHead(who.face, side * x, y); };
            tail(p, {at(.02, .52), at(.34, .56), at(.66, .48), at(.86, .2), at(.72, .06)}, 9, 2, hairHue::auburn);
        }
    });
}

}  // namespace art::greeter
