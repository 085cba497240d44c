#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Flames.h"
#include "media/parts/Strides.h"

namespace art::greeter {

namespace kitchen {

constexpr Hue jacket{0xffffff, 0xf0ecf4, 0x9a8cb0}, apron{0xff8a6a, 0xd8242c, 0x6a0820}, trousers{0x6a6a90, 0x2c2c4a, 0x10101f},
    clogs{0x8a8aa0, 0x28283c, 0x0c0c18};

// Noodles leap out of it in a bow, through flames.
void burningWok(Figure& p, Point pan) {
    for (const auto& [x, high] : {std::pair{-30., 74.}, {-12., 108.}, {12., 124.}, {30., 82.}}) flame(p, pan + Point{x, 8}, high, x * .012);
    p.lamp(pan - Point{0, 30}, 100, {0xff9a3a, .6});
    for (int i = 0; i < 12; ++i) {
        const double from = i * .3, high = 34 + i % 6 * 9;
        Line noodle;
        for (double t = 0; t <= 1; t += .2) noodle.push_back(pan + Point{-34 + 68 * t, -high * std::sin(pi * t) - 5 * std::sin(t * 14 + from * 20)});
        p.mark(drawn(curve(noodle), 0x9a4a10, 5.4));
        p.mark(drawn(curve(noodle), i % 2 ? 0xfff0a8u : 0xffd060u, 3.6));
    }
    for (const auto& [x, y, colour] : {std::tuple{-28., -52., 0x5ac83au}, {8., -86., 0xff5a3au}, {30., -54., 0x5ac83au}, {-6., -66., 0xffa06au}, {22., -82., 0x5ac83au}})
        p.add(matter::wax, oval(pan + Point{x, y}, 7, 4.4, x), colour);
    p.add(matter::cast(metal::steel), moved(blob("-48,-8 | 0,4 48,-8 | 40,14 20,27 0,30 -20,27 -40,14"), pan), 0x8088a8);
    p.add(matter::cast(metal::steel), strand({pan - Point{48, 8}, pan + Point{0, 5}, pan + Point{48, -8}}, 6, 6));
}

}  // namespace kitchen

// On one leg he tosses noodles through the fire; the wok reaches 140 to the right, its flames to -430.
void wokCook(Figure& p) {
    using namespace kitchen;
    const Actor who{.face = {.centre = {-26, -350}, .size = 26, .skin = 0xe8ac7c, .iris = 0x4a2c14, .eyeSize = .95, .man = true, .skull = Skull::square,
                             .nose = Nose::broad, .mood = Mood::laughing, .turn = .3, .nod = -.1},
                    .hair = {hairHue::black, Cut::cropped, -.3}, .tilt = .14, .hips = {.5, 4.5}, .shoulders = -.34, .belly = -.4, .build = 1.34};
    for (const double fall : {0., 18.})  // the ends of his headband
        ribbon(p, {who.face.centre + Point{-22, -18}, who.face.centre + Point{-44, -26 + fall}, who.face.centre + Point{-62, -12 + fall}, who.face.centre + Point{-88, -22 + fall}}, 9, 0xffffff);
    stride(p, who, {-1, {-2.9, 9.4}, 2.1, 1, 1.8}, trousers, clogs);
    stride(p, who, {1, {1.5, 11.8}, .1, 1, 1.8}, trousers, clogs);
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.14, 1.06), across(who.at(-1, 0), who.at(1, .9), jacket),
          all({folds(who.at(.2, -.4), 1, 240, 8, alpha(jacket.deep, .45), {0xffffff, .6}), drawn(curve({who.at(.12, .02), who.at(.1, .5)}), alpha(jacket.deep, .7), 2)}));
    p.add(matter::cloth, blob({{who.at(-.56, .36), corner}, who.at(0, .4), {who.at(.56, .36), corner}, who.at(.7, .6), who.at(1.02, .84), who.at(1.12, 1.1), {44, -138, corner},
                               {6, -126}, {-34, -134}, {-74, -116}, {-94, -134, corner}, {-70, -160}, who.at(-1.1, 1), who.at(-1.02, .84), who.at(-.7, .6)}),
          along(who.at(-1, .3), {40, -110}, {{0, apron.light}, {.4, apron.body}, {1, apron.deep}}),
          folds(who.at(0, .7), .9, 150, 7, alpha(apron.deep, .6), alpha(apron.light, .4)));
    for (const double side : {-1., 1.}) p.add(matter::cloth, strand({who.at(side * .5, .38), who.at(side * .42, .02)}, 8, 8), apron.body);
    p.add(matter::cloth, strand({who.at(-1.04, .84), who.at(0, .88), who.at(1.04, .84)}, 7, 7), apron.deep);
    ribbon(p, {who.at(-.44, -.01), who.at(0, .1), who.at(.44, -.01)}, 12, 0xffc83a);
    const Reach ladles{.side = -1, .hand = {-2.1, .5}, .grasp = Grasp::closed, .sleeve = .9, .cloth = jacket, .cuff = 0xd8d0e8, .bones = 1.06},
        tosses{.side = 1, .hand = {2.6, .8}, .grasp = Grasp::closed, .sleeve = .9, .cloth = jacket, .cuff = 0xd8d0e8, .bones = 1.04};
    const Point spoon = gripOf(who, ladles), handle = gripOf(who, tosses), pan = handle + Point{64, -52};
    p.add(matter::cast(metal::steel), wire({spoon + Point{5, 24}, spoon + Point{-14, -50}}, 6));
    p.add(matter::cast(metal::steel), oval(spoon + Point{-18, -60}, 19, 15, -.3), 0xb0b8d0);
    reach(p, who, ladles);
    p.add(matter::wood, strand({handle - Point{20, -30}, pan + Point{-40, 0}}, 14, 11), 0xa8602c);
    burningWok(p, pan);
    reach(p, who, tosses);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        trimmedBeard(p, who.face, hairHue::black);
        p.add(matter::cloth, blob({at(-1.1, -.5), at(-.5, -.78), at(.5, -.78), {at(1.1, -.5), corner}, {at(1.12, -.86), corner}, at(.5, -1.14),
                                   at(-.5, -1.14), {at(-1.12, -.86), corner}}), 0xffffff,
              painted(disc(at(.1, -.96), who.u() * .2), 0xe8202c));
        ribbon(p, {at(-1.1, -.66), at(-1.5, -.8), at(-1.8, -.5)}, 7, 0xffffff);
        p.shine(at(.9, .1), 40, {0xff9a4a, .4});
    });
}

}  // namespace art::greeter
