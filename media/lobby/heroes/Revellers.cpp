// Who makes a night of it: on a roof, in a ballroom, at a pier, in a hall of gold.
#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// She leans back on a railing to her left, and half hides a laugh behind her fan.
void roofLady(Figure& p) {
    constexpr Hue gown{0xffc8ec, 0xf0389c, 0x6a0c5c}, hair{0xd89ab0, 0x5a2440, 0x200a1c};
    Actor who{.face = {.centre = {4, -314}, .size = 30, .skin = 0xffcca6, .lips = 0xe0204c, .iris = 0x3a9ad0, .lidColour = 0xb04890, .eyeSize = .9,
                       .smile = .9, .skull = Skull::slender, .nose = Nose::straight,
                       .turn = .2, .nod = -.1, .wing = 1.7},
              .hair = {hair, Cut::bun, -.3}, .tilt = .22, .hips = {-1, 4}, .shoulders = .5, .belly = .5};
    for (const Line& lock : {Line{{-6, -344}, {-40, -352}, {-70, -330}, {-98, -346}, {-118, -322}}, {{-8, -326}, {-40, -322}, {-66, -294}, {-96, -300},
            {-112, -272}}, {{-4, -306}, {-28, -290}, {-50, -252}, {-80, -250}, {-92, -220}}})
        tail(p, lock, 38, 2, hair);
    for (const double side : {-1., 1.}) shoe(p, {side * 20 - 22, -6}, side < 0 ? 2.7 : .4, 32, gown);
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.2, 1.04,
                                     {{14, -90}, {4, -50}, {50, -4, corner}, {-26, -12}, {-108, -2, corner}, {-60, -50}, {-64, -90}}),
          across(who.at(-1, .2), {40, -20}, gown), [&](cairo_t* c) {
              folds(who.at(0, .6), .5, 250, 9, alpha(gown.deep, .6), {0xffffff, .3})(c);
              for (int i = 0; i < 1500; ++i)
                  painted(disc({-110 + std::fmod(i * 61.8, 190), -260 + std::fmod(i * 97.3, 262)}, .7 + i % 3 * .3),
                          i % 3 ? Colour{0xffffff, .6} : alpha(gown.deep, .5))(c);
          });
    ribbon(p, {who.at(-1.02, .62), who.at(0, .68), who.at(1.02, .62)}, 13, 0xffe0a8);
    bow(p, who.at(.3, .66), 22, 0xffe0a8);
    for (const Point at : placesAlong({who.at(-.46, .0), who.at(0, .16), who.at(.46, .0)}, 8)) pearl(p, at, 3.6);
    reach(p, who, {.side = -1, .hand = {-3, 3.4}, .turn = -.5, .sleeve = .85, .cloth = gown, .cuff = 0xffe0a8, .thumb = 1});
    head(p, who, [&](cairo_t*) {
        bow(p, onHead(who.face, -.8, -1.2), 20, 0xff8ad0);
        bead(p, onHead(who.face, -1.06, .7), 6, 0x6af0ff);
    });
    const Reach hold{.side = 1, .hand = {1.7, 1.3}, .turn = -.2, .grasp = Grasp::closed, .sleeve = .85, .cloth = gown, .cuff = 0xffe0a8};
    const Point grip = handOf(who, hold).wrist + Point{-2, -16};
    for (const int i : {-4, 4, -3, 3, -2, 2, -1, 1, 0})
        feather(p, {grip, grip + dial(.35 + i * .2, 78 - std::abs(i) * 2.), 12, i % 2 ? 0xff8ac8u : 0xffd0a0u, white, i * .8});
    for (const int i : {-4, -2, 0, 2, 4}) p.mark(drawn(curve({grip, grip + dial(.35 + i * .2, 54)}), 0xffe0a0, 1.8));
    reach(p, who, hold);
}

// He bends back under his saxophone.
void saxophonist(Figure& p) {
    constexpr Hue suit{0xffffff, 0xf0e4d0, 0x8a6a50}, shirt{0x6a6a9a, 0x1c1a34, 0x06060f}, grey{0xf4f4fa, 0xa8a8b8, 0x4a4858};
    Actor who{.face = {.centre = {30, -322}, .size = 25, .skin = 0x8a5634, .blush = 0xa83c28, .iris = 0x2a140a, .closed = 1, .smile = .1, .man = true,
                       .skull = Skull::square, .nose = Nose::broad, .chin = .1, .turn = -.2, .nod = -.1},
              .hair = {grey, Cut::cropped, .2}, .tilt = .2, .hips = {-1.2, 5}, .shoulders = -.3, .belly = .5, .build = 1.28};
    for (const auto& [x, knee, ankle] : {std::tuple{-17., Point{-62, -98}, Point{-74, -18}}, {15., {30, -92}, {34, -18}}}) {
        p.add(matter::cloth, leg(who.at(0, .98) + Point{x, 0}, knee, ankle, 56), across(knee - Point{36, 30}, knee + Point{36, 20}, suit),
              drawn(curve({who.at(0, 1.1) + Point{x, 0}, knee + Point{-4, 0}, ankle}), alpha(suit.deep, .5), 2.4));
        shoe(p, ankle, x < 0 ? pi - .25 : .1, 40, {0xffffff, 0x2a2438, 0x0a0810});
    }
    body(p, who);
    p.add(matter::silk, who.covering({{-.5, .0, corner}, {0, .16, corner}, {.5, .0, corner}, {.9, .06}}, 1.04, .96),
          across(who.at(-1, 0), who.at(1, 1), shirt));
    for (const double side : {-1., 1.})
        p.add(matter::cloth, blob({{who.at(side * .3, -.02), corner}, who.at(side * .8, .03), who.at(side * 1.06, .14), who.at(side * 1.1, .4),
                                   {who.at(side * 1.2, 1.16), corner}, {who.at(side * .3, 1.14), corner}, who.at(side * .2, .7), who.at(side * .46, .3)}),
              across(who.at(-1, 0), who.at(1.1, .8), suit), drawn(curve({who.at(side * .4, .04), who.at(side * .56, .3), who.at(side * .28, .66)}),
                                                                  alpha(suit.deep, .6), 3));
    p.add(matter::silk, who.covering({{-.98, .93, corner}, {0, .98}, {.98, .93, corner}}, 1.05, .5), 0xc8183c);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        trimmedBeard(p, who.face, grey);
        p.add(matter::cloth, blob({{at(-1.6, -.56), corner}, at(0, -.84), {at(1.5, -.5), corner}, at(1.04, -.94), at(.92, -1.56), at(.1, -1.5),
              at(-.8, -1.66),
                                   at(-1.04, -.98)}), across(at(-1, -1.6), at(1, -.6), suit));
        p.add(matter::silk, strand({at(-1.06, -.92), at(0, -1.08), at(1.04, -.88)}, 9, 9), 0xd81c3c);
    });
    // From his lips down before his chest, and up again to the bell.
    const Point lips = who.face.centre + Point{-.34, .7} * who.u();
    const auto along = [&](double x, double y) { return Node(lips + Point{x, y}); };
    p.add(matter::lacquer(2), wire({along(2, 0), along(-12, -3)}, 7), 0x1c1420);
    const Line tube{along(-10, -3), along(-30, -4), along(-38, 20), along(-34, 84), along(-40, 138), along(-62, 158), along(-88, 142), along(-96, 96)};
    p.add(matter::cast(metal::gold), strand(tube, 7, 38));
    p.add(matter::cast(metal::gold), oval(tube.back() + Point{-4, -8}, 31, 12, -.3));
    p.mark(oval(tube.back() + Point{-4, -9}, 25, 8, -.3), 0x5a2c08);
    p.add(matter::cast(metal::gold), drawn(curve({along(-26, 34), along(-22, 84), along(-28, 130)}), white, 3));
    for (int i = 0; i < 7; ++i) p.add(matter::pearl, disc(along(-36 + i * .4, 30. + i * 15), 4.6), 0xfff8e8);
    reach(p, who, {.side = 1, .hand = {-1.7, 3.4}, .turn = .1, .grasp = Grasp::closed, .sleeve = .92, .cloth = suit, .cuff = 0xffffff, .bones = 1.08});
    reach(p, who, {.side = -1, .hand = {-1.5, .95}, .turn = .2, .grasp = Grasp::closed, .sleeve = .92, .cloth = suit, .cuff = 0xffffff, .bones = 1});
    for (const auto& [x, y, lean] : {std::tuple{-64., -268., .2}, {-50., -326., -.1}, {-82., -362., .3}}) {  // what he plays
        const auto note = [x = x, y = y, lean = lean](const Shape& shape) { return moved(turned(shape, {0, 0}, lean), {x, y}); };
        p.add(matter::cast(metal::gold), note(together({oval({-6, 12}, 9, 6.6, -.3), plate(0, -22, 4, 34), blob("2,-22 | 16,-12 15,2 | 12,-6 2,-10 |")})));
    }
}

// In oilskin, on a wet pier, swinging his lantern.
void lightKeeper(Figure& p) {
    constexpr Hue oilskin{0xfff08a, 0xf8b414, 0x9a5008}, boots{0x6a8ab0, 0x24405c, 0x0a1828}, beard{0xffffff, 0xd8dce8, 0x7a84a0};
    Actor who{.face = {.centre = {0, -312}, .size = 33, .skin = 0xf0b088, .blush = 0xe0583c, .iris = 0x2a7ac0, .man = true, .skull = Skull::square,
                       .nose = Nose::broad, .mood = Mood::laughing, .turn = -.2},
              .hair = {beard, Cut::cropped, .2}, .tilt = -.1, .hips = {.2, 3.8}, .shoulders = -.25, .build = 1.1};
    for (const double side : {-1., 1.}) {
        p.add(matter::wax, leg(who.at(side * .5, 1), {side * 34 + 6, -80}, {side * 36 + 6, -16}, 58), across({-50, -100}, {60, 0}, boots));
        shoe(p, {side * 36 + 6, -16}, side < 0 ? pi : 0, 44, boots);
    }
    body(p, who);
    p.add(matter::wax, who.covering({{-.5, -.06, corner}, {0, 0}, {.5, -.06, corner}, {.9, .05}}, 1.2, 1.08, {{66, -96}, {78, -62, corner}, {4, -54},
            {-66, -62, corner}, {-56, -96}}), across(who.at(-1, 0), {70, -90}, oilskin), [&](cairo_t* c) {
        drawn(curve({who.at(0, 0), who.at(.04, .6), {8, -54}}), alpha(oilskin.deep, .8), 4)(c);
        folds(who.at(0, -.3), .9, 260, 8, alpha(oilskin.deep, .45), {0xffffff, .35})(c);
    });
    for (const double y : {.24, .5, .76, 1.}) p.add(matter::wood, wire({who.at(-.08, y), who.at(.16, y)}, 7), 0x8a4a1c);
    reach(p, who, {.side = 1, .hand = {2.6, 3.6}, .turn = .4, .sleeve = .9, .flare = 1.1, .cloth = oilskin, .thumb = 1});
    const Reach lights{.side = -1, .hand = {-4, .3}, .grasp = Grasp::closed, .sleeve = .9, .flare = 1.1, .cloth = oilskin};
    const Hand hand = handOf(who, lights);
    const Point lamp = polar(hand.wrist, hand.angle, hand.length * .45) + Point{0, 34};  // its ring goes through the fist
    p.lamp(lamp + Point{0, 20}, 120, {0xffc860, .4});
    p.add(matter::cast(metal::brass), ring(lamp + Point{0, -18}, 17, 13));
    p.add(matter::cast(metal::brass), blob({{lamp + Point{-18, 0}, corner}, lamp + Point{0, -14}, {lamp + Point{18, 0}, corner}}));
    p.add(matter::glass, plate(lamp.x - 15, lamp.y, 30, 38, 4), around(lamp + Point{0, 20}, 26, {0xffffff, 0xffe890, 0xff9a2a}));
    p.add(matter::cast(metal::brass), together({plate(lamp.x - 20, lamp.y + 36, 40, 9, 3), plate(lamp.x - 17, lamp.y, 4, 38), plate(lamp.x + 13, lamp.y, 4,
            38)}));
    reach(p, who, lights);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        art::beard(p, who.face, beard, .4);
        p.add(matter::wax, blob({{at(-1.7, -.2), corner}, at(-1, -.66), at(0, -.8), at(1, -.66), {at(1.6, -.3), corner}, at(1.06, -1), at(.8, -1.6),
                                 at(0, -1.8), at(-.8, -1.6), at(-1.1, -1)}), across(at(-1, -1.7), at(1.2, -.5), oilskin),
              drawn(curve({at(-1.1, -.9), at(0, -1.1), at(1.1, -.9)}), alpha(oilskin.deep, .8), 4));
        p.shine(at(-1.2, .3), 60, {0xffd080, .4});
    });
}

// A trader's daughter who has opened the right chest; she stands behind it.
void luckyTrader(Figure& p) {
    constexpr Hue silk{0xa8fff0, 0x10b0a8, 0x064a58}, wood{0xffb86a, 0xa8501c, 0x4a1c08}, gold{0xfff4b0, 0xffb828, 0x9a500c};
    Actor who{.face = {.centre = {-4, -296}, .size = 33, .skin = 0xd89a68, .lips = 0xd82440, .iris = 0x5a3014, .lidColour = 0x2a8a8a, .eyeSize = .9,
                       .skull = Skull::round, .nose = Nose::snub, .mood = Mood::laughing, .turn = .2, .nod = -.2, .wing = 1.4},
              .hair = {hairHue::black, Cut::waves, .2}, .tilt = -.14, .hips = {.2, 3.6}, .shoulders = .2};
    p.lamp({0, -130}, 150, {0xffc040, .3});
    body(p, who);
    p.add(matter::silk, who.covering({{-.6, .02, corner}, {0, .14, corner}, {.6, .02, corner}, {1.03, .14}}, 1.2, 1.06),
          across(who.at(-1, 0), who.at(1, 1), silk),
          folds(who.at(0, -.3), 1.1, 220, 10, alpha(silk.deep, .6), alpha(silk.light, .5)));
    p.add(matter::cast(metal::gold), strand({who.at(-.6, .02), who.at(0, .14), who.at(.6, .02)}, 7, 7));
    // One hand on her heart, one throws gold into the air.
    const Reach throws{.side = 1, .hand = {3.5, -1.5}, .turn = .5, .sleeve = .7, .flare = 1.5, .cloth = silk, .cuff = gold.body, .thumb = -1};
    reach(p, who, throws);
    reach(p, who, {.side = -1, .hand = {-.9, 1.1}, .turn = .2, .sleeve = .7, .flare = 1.5, .cloth = silk, .cuff = gold.body, .thumb = -1});
    const Point tossed = handOf(who, throws).wrist;
    for (const auto& [x, y, r] : {std::tuple{6., -56., 14.}, {-26., -76., 13.}, {24., -88., 15.}, {-8., -112., 12.}})
        p.stamp([=, x = x, y = y, r = r](cairo_t* c) { starCoin(c, tossed + Point{x, y}, r, {.5, x, y}); });
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        p.add(matter::silk, blob({{at(-1.1, -.46), corner}, at(-.5, -.78), at(.5, -.78), {at(1.1, -.46), corner}, at(1.1, -1.1), at(.5, -1.7), at(-.5, -1.7),
                                  at(-1.1, -1.1)}), across(at(-1, -1.6), at(1, -.6), {0xffa0c8, 0xe0246a, 0x6a0a3c}),
              all({drawn(curve({at(-1.1, -.9), at(0, -1.2), at(1.1, -1.5)}), {0x6a0a3c, .6}, 4), drawn(curve({at(-1, -1.3), at(0, -1.4), at(.9, -1.8)}),
                      {0xffd0e4, .6}, 3)}));
        p.add(matter::gem, oval(at(0, -.9), 9, 11), 0x14e0c8);
        for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), ring(at(side * 1.1, .62), 11, 7));
    });
    // The chest: its lid thrown back behind the gold.
    p.add(matter::wood, blob("-106,-128 | -98,-176 0,-192 98,-176 | 106,-128 | 0,-120"), down(-190, -120, {0x5a2408, 0x2a0c04}));
    p.add(matter::cast(metal::gold), strand("-106,-128 -98,-176 0,-193 98,-176 106,-128", 12, 12));
    Dice dice(9);
    for (int i = 0; i < 70; ++i) {
        const double x = dice.between(-94, 94), high = 60 * (1 - x * x / 9400);
        p.stamp([&](cairo_t* c) { starCoin(c, {x, -104 - high * (1 - i / 70.)}, 15, {dice.between(.3, 1.2), dice.between(0, 6), double(i)}); });
    }
    for (const auto& [x, y, colour] : {std::tuple{-56., -128., 0xff2a5au}, {4., -150., 0x14d8ffu}, {58., -126., 0x4af06au}, {-18., -118., 0xc85affu}})
        cutGem(p, {{x - 7, y - 16}, {x + 7, y - 16}, {x + 16, y - 6}, {x + 16, y + 6}, {x + 7, y + 15}, {x - 7, y + 15}, {x - 16, y + 6},
              {x - 16, y - 6}}, colour);
    p.add(matter::wood, blob("-112,-106 | 0,-96 112,-106 | 100,-2 | 0,8 -100,-2 |"), across({-100, -100}, {100, 0}, wood), [](cairo_t* c) {
        for (const double y : {-74., -40.}) drawn(curve({{-110, y}, {0, y + 9}, {110, y}}), {0x3a1408, .7}, 3)(c);
    });
    p.add(matter::cast(metal::gold), strand("-114,-104 0,-94 114,-104", 13, 13));
    for (const double x : {-76., 76.}) p.add(matter::cast(metal::gold), strand({{x, -102}, {x * .93, 2}}, 16, 16));
    p.add(matter::cast(metal::gold), blob("-20,-102 | 0,-100 20,-102 | 18,-64 0,-52 -18,-64 |"));
    p.mark(together({disc({0, -84}, 6), facet("-4,-82 4,-82 6,-66 -6,-66")}), 0x3a1408);
    for (const auto& [x, y] : {std::pair{-96., -214.}, {-70., -250.}, {92., -226.}, {112., -266.}, {60., -396.}, {-60., -392.}})
        p.stamp([x = x, y = y](cairo_t* c) { starCoin(c, {x, y}, 14, {.6, x, y}); });
}

}  // namespace art::greeter
