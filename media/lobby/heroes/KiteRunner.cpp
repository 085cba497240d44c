#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

// The kite's string ends in her raised hand, at 92,-330.
void kiteRunner(Figure& p) {
    constexpr Hue shirt{0xff9a8a, 0xe82c48, 0x7a0c34}, trousers{0x6ab0ff, 0x2458c0, 0x10246a};
    constexpr Colour skin = 0xe8ac78;
    Actor who{.face = {.centre = {14, -262}, .size = 31, .skin = skin, .iris = 0x5a3418, .eyeSize = .86, .skull = Skull::slender,
                       .nose = Nose::straight, .chin = .12, .mood = Mood::laughing,
                       .turn = .2, .nod = -.25},
              .hair = {hairHue::black, Cut::bun, .2}, .tilt = .16, .hips = {-.9, 3.7}, .shoulders = -.25, .belly = .25, .build = 1.08};
    const Hue& black = hairHue::black;
    // What the wind carries behind her.
    p.mark(drawn(curve({{-4, -218}, {-36, -228}, {-66, -262}}), 0xff5a4a, 3));
    p.add(matter::cloth, oval({-84, -286}, 42, 22, -.62), along({-100, -320}, {-60, -260}, {0xfff4c0, 0xf0c460, 0xa86c24}), [](cairo_t* c) {
        for (double r : {10., 18., 26., 34.}) drawn(oval({-84, -286}, r, r * .52, -.62), {0x8a5418, .5}, 1.2)(c);
    });
    p.add(matter::cloth, blob("-108,-276 | -104,-306 -92,-318 -72,-316 -64,-302 |"), along({-104, -316}, {-70, -290}, {0xfff8d0, 0xe8b450}));
    tail(p, {{-2, -290}, {-34, -300}, {-62, -282}, {-94, -292}, {-112, -270}}, 34, 3, black);
    tail(p, {{-6, -276}, {-34, -274}, {-60, -250}, {-90, -252}, {-104, -230}}, 30, 3, black);
    tail(p, {{-4, -262}, {-26, -250}, {-46, -222}, {-74, -220}}, 26, 2, black);
    reach(p, who, {.side = -1, .hand = {-3.5, 1.5}, .bow = -1, .sleeve = .42, .cloth = shirt, .cuff = 0xfff0d8});
    // One foot on the bank, the other thrown up behind.
    const Point hip = who.at(0, 1.02);
    p.add(matter::skin, all({painted(leg(hip + Point{-12, 6}, {-56, -74}, {-112, -92}, 38), across({-40, -120}, {-90, -60}, {mix(skin, white, .2), skin,
            skin * .8})),
                             painted(blob("-106,-100 -120,-104 | -134,-84 -140,-64 | -128,-60 -116,-72 -104,-84"), skin * .94)}));
    for (const double toe : {0., 3.4, 6.8}) p.mark(drawn(curve({{-137 + toe, -62 + toe * .3}, {-133 + toe, -70 + toe * .3}}), skin * .6, 1.3));
    p.add(matter::cloth, leg(hip + Point{-10, 2}, {-52, -82}, {-84, -88}, 50), glazed(-150, -60, trousers), drawn(curve("-60,-104 -44,-88 -52,-66"),
            alpha(trousers.deep, .6), 3));
    p.add(matter::skin, all({painted(leg(hip + Point{14, 4}, {52, -74}, {40, -16}, 40), across({20, -100}, {70, -40}, {mix(skin, white, .2), skin,
            skin * .82})),
                             painted(blob("30,-22 | 48,-22 56,-12 80,-6 84,2 60,6 32,4 26,-6 |"), mix(skin, white, .1))}));
    for (const double toe : {0., 3.4, 6.8}) p.mark(drawn(curve({{83 - toe * .3, 1 - toe}, {75 - toe * .3, -toe}}), skin * .6, 1.3));
    p.add(matter::cloth, leg(hip + Point{12, 0}, {54, -80}, {48, -44}, 54), glazed(-150, -50, trousers),
          all({drawn(curve("20,-110 44,-96 66,-98"), alpha(trousers.deep, .6), 3), drawn(curve("30,-70 46,-62 62,-66"), alpha(trousers.deep, .5), 2.4)}));
    p.add(matter::cloth, strand("30,-48 46,-40 64,-46", 9, 9), 0x8ac4ff);
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.2, 1.06),
          along(who.at(-1, 0), who.at(1, .8), {{0, mix(shirt.body, shirt.light, .7)}, {.5, shirt.body}, {1, shirt.deep}}),
          folds(who.at(.3, -.5), 1, 200, 9, alpha(shirt.deep, .45), alpha(shirt.light, .3)));
    ribbon(p, {who.at(-1.02, .86), who.at(0, .92), who.at(1.02, .84)}, 13, 0xffc83a);
    reach(p, who, {.side = 1, .hand = {2.7, -3.3}, .grasp = Grasp::closed, .sleeve = .4, .cloth = shirt, .cuff = 0xfff0d8});
    head(p, who);
}

}  // namespace art::greeter
