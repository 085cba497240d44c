// Guests of the ball.
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// A half mask around `at`, with plumes over one end.
static void halfMask(Figure& p, Point at, double size, double lean, const Hue& enamel, double plumed) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    const auto on = [&](double x, double y) { return at + polar({0, 0}, lean, x * size) + polar({0, 0}, lean + pi / 2, y * size); };
    for (int i = 0; i < 5; ++i)
        feather(p, {on(plumed * .8, -.3), on(plumed * (.4 + i * .5), -2.4 + i * .3), size * .24, enamel.deep, i % 2 ? white : enamel.light, plumed * 4});
    p.add(matter::enamel, laid(blob("-1.2,-.5 | -.6,-.5 0,-.24 .6,-.5 1.2,-.5 | 1.1,.2 .6,.48 .2,.3 0,.1 -.2,.3 -.6,.48 -1.1,.2")),
          across(on(-1, -.5), on(1, .5), enamel));
    p.add(matter::cast(metal::gold), drawn(laid(blob("-1.2,-.5 | -.6,-.5 0,-.24 .6,-.5 1.2,-.5 | 1.1,.2 .6,.48 .2,.3 0,.1 -.2,.3 -.6,.48 -1.1,.2")), white,
                                           size * .12));
    for (const double side : {-1., 1.}) p.mark(laid(oval({side * .56, -.02}, .28, .15, side * .2)), 0x180a28);
    p.add(matter::gem, laid(facet("0,-.5 .12,-.3 0,-.08 -.12,-.3")), 0xff3a6a);
}

// A ball gown from the throat to the floor: a narrow waist with a sash, and a skirt that ends on `skirt`.
static void ballGown(Figure& p, const Actor& her, const Hue& silk, const Line& skirt, Point swing) {
    p.add(matter::silk, her.covering(toTheThroat, 1.1, 1.04, skirt), across(her.at(-1, .2), skirt[skirt.size() / 2] + Point{30, 0}, silk), [&](cairo_t* c) {
        for (const Node& hem : skirt) {  // folds fan out from the waist
            const Point waist = her.at((hem.x - her.at(0, .7).x) / 90, .72), middle = between(waist, hem, .5) + swing;
            drawn(curve({waist, middle, hem}), alpha(silk.deep, .6), 7)(c);
            drawn(curve({waist + Point{4, 0}, middle + Point{8, 0}, hem + Point{10, 0}}), alpha(silk.light, .6), 4)(c);
        }
    });
    ruffle(p, {her.at(-1.1, .2), her.at(-.4, .2), her.at(0, .27), her.at(.4, .2), her.at(1.1, .2)}, 8, silk.light);
    p.add(matter::cast(metal::gold), strand({her.at(-1.04, .66), her.at(0, .72), her.at(1.04, .66)}, 6, 6));
}

constexpr Hue emerald{0xb0ffd8, 0x14b080, 0x054a3c};

// She whirls, her mask held aside.
void maskedLady(Figure& p) {
    constexpr Hue gown{0xffc8e0, 0xf0458c, 0x7a0c48}, enamel{0x8ad0ff, 0x1c5ad8, 0x0c1c6a};
    constexpr Colour glove = 0x3a58e0;
    const Actor who{.face = {.centre = {8, -344}, .size = 28, .skin = 0xffcfae, .lips = 0xe01c48, .iris = 0x2a8ae0, .lidColour = 0x4a5ad0, .eyeSize = .9,
                             .skull = Skull::slender, .nose = Nose::straight, .mood = Mood::sly, .turn = .25, .wing = 1.7},
                    .hair = {hairHue::blonde, Cut::bun, .3}, .tilt = .2, .hips = {-1.1, 4.1}, .shoulders = .4, .belly = -.4, .build = 1.08};
    const Line skirt{{46, -150}, {92, -104}, {126, -78, corner}, {104, -44}, {70, -52}, {36, -30}, {2, -42}, {-36, -26}, {-70, -46}, {-110, -60, corner}, {-92, -112}, {-76, -150}};
    shoe(p, {34, -16}, .2, 34, {0xb0c8ff, 0x3a58e0, 0x10145c});
    shoe(p, {-44, -14}, pi - .5, 34, {0xb0c8ff, 0x3a58e0, 0x10145c});
    ruffle(p, {{118, -76}, {100, -50}, {68, -58}, {36, -36}, {2, -48}, {-36, -32}, {-70, -52}, {-102, -60}}, 26, white);  // her petticoat
    for (const double side : {-1., 1.})  // the sash of her waist flies
        ribbon(p, {who.at(-.8, .7), who.at(-1, .7) + Point{-34, 6 + side * 9}, who.at(-1, .7) + Point{-62, -10 + side * 12}, who.at(-1, .7) + Point{-88, 8 + side * 14}}, 14, 0x3a58e0);
    body(p, who);
    ballGown(p, who, gown, skirt, {-14, 8});
    ribbon(p, {who.at(-1.03, .66), who.at(0, .74), who.at(1.03, .66)}, 14, 0x3a58e0);
    for (const Point at : placesAlong({who.at(-.44, -.04), who.at(0, .13), who.at(.44, -.04)}, 8)) pearl(p, at, 3.6);
    reach(p, who, {.side = 1, .hand = {3.1, .6}, .turn = -.4, .sleeve = .4, .cloth = gown, .thumb = -1, .glove = glove, .bones = 1.1});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
        for (const double side : {-1., 1.}) bead(p, at(side * 1.06, .7), 5, 0x2a8aff);
        for (int i = -1; i <= 1; ++i) rose(p, at(-.7 + i * .3, -1.2 - (1 - i * i) * .16), 8, 0xff5a8a, i);
    });
    // One eye winks beside the mask.
    const Reach hold{.side = -1, .hand = {-2.4, -1}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove};
    const Point grip = gripOf(who, hold), mask = grip + Point{8, -50};
    p.add(matter::cast(metal::gold), wire({grip + Point{0, 20}, mask + Point{-16, 6}}, 5));
    halfMask(p, mask, 27, -.3, enamel, -1);
    reach(p, who, hold);
}

// He puts out a heel in the dance, without spilling a drop.
void maskedGentleman(Figure& p) {
    constexpr Hue coat{0x8af0d8, 0x0c9080, 0x033a3c}, enamel{0xffffff, 0xf0e0f0, 0xa07898}, waistcoat{0xfff0b0, 0xe8b040, 0x8a5414}, breeches{0xc8a0f0, 0x5c3090, 0x1e0a40},
        shoes{0x8a86a8, 0x24203c, 0x0a0814};
    const Actor who{.face = {.centre = {-14, -364}, .size = 27, .skin = 0xe8b088, .iris = 0x4a8a3a, .eyeSize = .8, .man = true, .skull = Skull::square, .nose = Nose::hooked,
                             .chin = .1, .mood = Mood::laughing, .turn = -.25, .wry = -.4},
                    .hair = {hairHue::grey, Cut::cropped, .3}, .tilt = -.16, .hips = {.9, 4.3}, .shoulders = -.3, .belly = .3, .build = 1.32};
    stride(p, who, {1, {4.2, 11.2}, -.5, 1, 1.8}, breeches, shoes);
    stride(p, who, {-1, {-.5, 11.8}, pi - .1, -1, 1.8}, breeches, shoes);
    for (const auto& [drop, shade] : {std::pair{0., 0.}, {30., .4}})  // the tails of his coat fly
        p.add(matter::silk, blob({{who.at(.3, .8), corner}, who.at(1, .8) + Point{30, -6 + drop * .4}, {who.at(1, .8) + Point{64 - drop * .4, -24 + drop}, corner},
                                  {who.at(1, .8) + Point{58 - drop * .4, 10 + drop}, corner}, who.at(1, .9) + Point{26, 24 + drop * .5}, {who.at(.3, 1.1), corner}}),
              across(who.at(1, .7), who.at(1, 1.2) + Point{60, 30}, {coat.light, mix(coat.body, coat.deep, shade), coat.deep}));
    body(p, who);
    p.add(matter::silk, who.covering({{-.5, .0, corner}, {0, .1, corner}, {.5, .0, corner}, {.9, .06}}, 1.1, .97), across(who.at(-1, 0), who.at(1, 1), waistcoat), [&](cairo_t* c) {
        for (int i = 0; i < 30; ++i) drawn(disc(who.at(std::fmod(i * .618, 2) - 1, i / 30.), 4), {0xb87820, .6}, 1.4)(c);
    });
    for (const double side : {-1., 1.})
        p.add(matter::silk, blob({{who.at(side * .34, -.02), corner}, who.at(side * .8, .03), who.at(side * 1.08, .14), who.at(side * 1.12, .4),
                                  {who.at(side * 1.16, .94), corner}, {who.at(side * .66, 1), corner}, who.at(side * .5, .6), who.at(side * .5, .3)}),
              across(who.at(-1, 0), who.at(1.1, .8), coat), drawn(curve({who.at(side * .4, .0), who.at(side * .58, .4), who.at(side * .72, 1)}), 0xffd870, 5));
    ribbon(p, {who.at(-1.04, .98), who.at(0, 1.04), who.at(1.04, .98)}, 17, 0xffc83a);
    for (int i = 3; i >= 0; --i) ruffle(p, {who.at(-.3 + i * .02, .04 + i * .1), who.at(0, .08 + i * .1), who.at(.3 - i * .02, .04 + i * .1)}, 13, white);
    reach(p, who, {.side = 1, .hand = {3.8, -.4}, .turn = -.2, .sleeve = .9, .flare = 1.1, .cloth = coat, .cuff = white, .thumb = -1, .bones = 1.06});
    const Reach toast{.side = -1, .hand = {-3.4, -1.2}, .grasp = Grasp::pinching, .sleeve = .88, .flare = 1.1, .cloth = coat, .cuff = white, .bones = 1.06};
    const Hand hand = handOf(who, toast);
    coupe(p, polar(hand.wrist, hand.angle, hand.length * .9) + Point{-8, 24});  // its stem between his fingers
    reach(p, who, toast);
    head(p, who, [&](cairo_t*) {
        trimmedBeard(p, who.face, hairHue::grey);
        const Point mask = onHead(who.face, 0, -.1);
        const double size = who.u() * .92;
        halfMask(p, mask, size, 0, enamel, 1);
        for (const double side : {-1., 1.}) {
            const Point eye = mask + Point{side * .56, -.02} * size;  // in the middle of its hole
            p.mark(oval(eye, 5.8, 4.2), 0xfffaf0);
            p.mark(disc(eye - Point{1.2, 0}, 3.6), 0x2a7a3a);
            p.mark(disc(eye - Point{2, 1.3}, 1.3), white);
        }
    });
}

// She turns under his arm.
void waltz(Figure& p) {
    constexpr Hue coat{0xd0a0f0, 0x6a2c9a, 0x260a42}, breeches{0xffffff, 0xe8e0f0, 0x8a7aa8}, shoes{0x8a86a8, 0x24203c, 0x0a0814};
    Actor him{.face = {.centre = {-62, -346}, .size = 18.5, .skin = 0xd89c70, .iris = 0x4a2a14, .eyeSize = .7, .smile = .5, .man = true, .skull = Skull::square,
                       .nose = Nose::hooked, .chin = .1, .turn = .3, .nod = .1},
              .hair = {hairHue::grey, Cut::cropped, .3}, .tilt = .12, .hips = {-.6, 5.4}, .shoulders = -.3, .belly = .3, .build = 1.38};
    Actor her{.face = {.centre = {34, -326}, .size = 19, .skin = 0xffcca6, .lips = 0xd81c3c, .iris = 0x2a8a5a, .lidColour = 0x3a9a7a, .eyeSize = .9,
                       .smile = .9, .skull = Skull::slender, .nose = Nose::straight, .turn = -.3, .nod = -.1, .wing = 1.4},
              .hair = {hairHue::auburn, Cut::bun, .3}, .tilt = -.2, .hips = {.5, 4.6}, .shoulders = -.3, .belly = -.5, .build = 1.1};
    const Point joined{-6, -370};
    for (const auto& [side, knee, ankle] : {std::tuple{1., Point{-44, -104}, Point{-24, -18}}, {-1., {-96, -100}, {-88, -18}}}) {
        p.add(matter::silk, leg(him.at(side * .5, .98), knee, ankle, 40), across(knee - Point{24, 40}, knee + Point{24, 40}, breeches));
        shoe(p, ankle, side < 0 ? pi - .1 : .1, 32, shoes);
    }
    body(p, him);
    p.add(matter::silk, him.covering({{-.4, -.04, corner}, {0, .06, corner}, {.4, -.04, corner}, {.9, .04}}, 1.06, .97), 0xf8f0e0);
    for (const double side : {-1., 1.})  // his tail coat
        p.add(matter::silk, blob({{him.at(side * .3, -.03), corner}, him.at(side * .8, .02), him.at(side * 1.08, .14), him.at(side * 1.1, .4), him.at(side * 1.1, .8),
                                  {him.at(side * 1.6, 1.5), corner}, {him.at(side * 1.02, 1.56), corner}, him.at(side * .86, 1), him.at(side * .46, .74),
                                  him.at(side * .5, .3)}), across(him.at(-1, 0), him.at(1.2, 1), coat),
              drawn(curve({him.at(side * .34, 0), him.at(side * .5, .3), him.at(side * .46, .74), him.at(side * .86, 1)}), 0xffd870, 3.4));
    ruffle(p, {him.at(-.2, .05), him.at(0, .08), him.at(.2, .05)}, 12, white);
    reach(p, him, {.side = -1, .hand = {-3.4, 2.9}, .turn = -.2, .sleeve = .9, .cloth = coat, .cuff = white, .thumb = 1, .bones = 1.15});
    head(p, him, [&](cairo_t*) { trimmedBeard(p, him.face, hairHue::grey); });

    shoe(p, {58, -8}, .3, 26, emerald);
    body(p, her);
    ballGown(p, her, emerald, {{100, -110}, {146, -46}, {156, -18, corner}, {112, -4}, {66, -16}, {22, -2}, {-26, -14}, {-58, -34, corner}, {-28, -74},
                               {8, -130}}, {10, 12});
    reach(p, her, {.side = 1, .hand = {3.8, 1.7}, .turn = -.4, .sleeve = .4, .cloth = emerald, .thumb = -1, .glove = white, .bones = 1.1});
    head(p, her, [&](cairo_t*) {
        rose(p, onHead(her.face, .8, -1.1), 9, 0xff4a6a);
        bead(p, onHead(her.face, 1, .7), 4, 0xffe08a);
    });
    const auto towards = [&](const Actor& who, double aside) { return (joined + Point{aside, 0} - who.neck()) * (1 / who.u()); };
    reach(p, him, {.side = 1, .hand = towards(him, -6), .grasp = Grasp::closed, .sleeve = .9, .cloth = coat, .cuff = white, .bones = 1.2});
    reach(p, her, {.side = -1, .hand = towards(her, 6), .grasp = Grasp::closed, .sleeve = .4, .cloth = emerald, .glove = white, .bones = 1.2});
}

}  // namespace art::greeter
