#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"

namespace art::greeter {

void orangePicker(Figure& p) {
    constexpr Hue blouse{0xffffff, 0xf4ecdc, 0xb89c8c}, skirt{0x6ac8ff, 0x1f6ad0, 0x103074};
    Actor who{.face = {.centre = {-14, -308}, .size = 27, .skin = 0xffcea4, .blush = 0xff9a80, .iris = 0x2a9a4a, .eyeSize = .84, .smile = .95,
                       .skull = Skull::slender, .nose = Nose::straight, .chin = .1, .mood = Mood::laughing, .turn = .2, .nod = -.1},
              .hair = {hairHue::auburn, Cut::waves, -.3}, .tilt = -.18, .hips = {.6, 4.7}, .shoulders = .3, .belly = -.3, .build = 1.08};
    p.add(matter::cloth, blob("-52,-128 -64,-60 -84,2 | 78,2 | 60,-60 42,-128 |"), glazed(-140, 40, skirt), all({folds({0, -260}, .62, 270, 12,
            alpha(skirt.deep, .7), alpha(skirt.light, .5)), drawn(together({curve("-90,-24 0,-16 90,-24"), curve("-90,-12 0,-4 90,-12")}), 0xffd060, 3)}));
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.04, 1.05),
          along(who.at(-1, 0), who.at(1, .8), {{0, white}, {.5, blouse.body}, {1, blouse.deep}}), folds(who.at(0, -.3), 1, 160, 9, alpha(blouse.deep, .5),
                  {0xffffff, .6}));
    p.add(matter::cloth, who.covering({{-1, .84, corner}, {0, .92}, {1, .84, corner}}, 1.06, 1.08), 0xc8342c);
    // A full basket on her hip, her arm around it.
    for (const auto& [x, y] : {std::pair{22., -190.}, {54., -198.}, {84., -188.}, {38., -176.}, {70., -174.}, {98., -172.}, {8., -172.}})
        p.add(matter::wax, disc({x, y}, 19),
            around({x - 6, y - 6}, 28, {0xffd05a, 0xff8a1a, 0xc84808}), [x = x, y = y](cairo_t* c) {
                for (int i = 0; i < 40; ++i) painted(disc(Point{x, y} + dial(i * 2.4, 17 * std::sqrt(i / 40.)), .7), {0xb84a08, .4})(c);
            });
    for (const auto& [x, y, way] : {std::tuple{40., -200., -.8}, {66., -206., .7}, {94., -188., 1.2}}) greenLeaf(p, {x, y}, Point{x, y} + dial(way, 26), 7);
    p.add(matter::wood, blob("-10,-168 | 52,-156 114,-168 | 104,-122 88,-104 | 52,-98 16,-104 | 0,-122 |"), down(-168, -98, {0xf0bc6a, 0xb8742c, 0x6a3814}),
          [](cairo_t* c) {
        for (int row = 0; row < 8; ++row)
            for (double x = -12 + row % 2 * 8; x < 118; x += 16) painted(plate(x, -164. + row * 9, 10, 6, 2), {0xffe0a0, .6})(c);
    });
    p.add(matter::wood, strand("-12,-168 52,-155 116,-168", 9, 9), 0xe0a050);
    reach(p, who, {.side = 1, .hand = {4.1, 3}, .turn = .3, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.2, .cloth = blouse, .cuff = 0xffffff});
    head(p, who, [&](cairo_t*) {
        const Point at = who.face.centre;
        const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, .87, .87), at); };
        p.add(matter::cloth, laid(blob("-74,-18 | -40,-34 0,-40 40,-34 74,-18 | 60,-8 30,-22 0,-26 -30,-22 -60,-8 |")),
              down(at.y - 40, at.y, {0xfff0b0, 0xe8b450, 0xa8682c}));
        p.add(matter::cloth, laid(blob("-33,-28 | -30,-62 0,-72 30,-62 | 33,-28 | 0,-36")), along(at + Point{-30, -70}, at + Point{30, -20},
                {0xfff8d0, 0xf0c060, 0xb07830}));
        p.add(matter::silk, laid(strand("-34,-30 0,-38 34,-30", 9, 9)), 0xe83a3a);
        blossom(p, at + Point{23, -33}, 10, 0xffffff);
    });
    // Before her hat's brim.
    const Reach shows{.side = -1, .hand = {-2.9, -2.6}, .sleeve = .4, .flare = 1.2, .cloth = blouse, .cuff = 0xffffff};
    const Hand hand = handOf(who, shows);
    const Point shown = polar(hand.wrist, hand.angle, hand.length * .84);  // her fingers close around it
    p.add(matter::wax, disc(shown, 22), around(shown - Point{6, 6}, 32, {0xffd05a, 0xff8a1a, 0xc84808}));
    greenLeaf(p, shown - Point{-2, 19}, shown + Point{22, -32}, 7);
    reach(p, who, shows);
}

}  // namespace art::greeter
