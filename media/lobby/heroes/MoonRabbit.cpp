/*
 * Paints a white rabbit in a red and gold robe who leaps over a mortar and pounds the rice in it
 * with a tall pestle. The parts paint into one shared figure, where y falls as things rise, and
 * moonRabbit sets their order from back to front, since what is added later covers what came
 * before. Ears and face go through one common pose, so that they stay together although robe,
 * mortar, pestle and the far arm are painted between them. The paws are not tied to the pestle:
 * their places are plain numbers chosen to fit its pole.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"

namespace art::greeter {

namespace rabbit {

constexpr Hue coat{0xffffff, 0xf4f0fc, 0xa8a4d8}, inner{0xffe0e4, 0xffa4b8, 0xc86a90}, robe{0xf8604c, 0xcc2436, 0x5c0828},
    gold{0xfff4b0, 0xffc030, 0x9a5a10}, deepBlue{0x9ab8ff, 0x2c48b8, 0x121a5c};

// The ears stream back from the leap.
void ears(Figure& p) {
    // The first entry names std::pair because the list's type is deduced from it; the bare braces
    // after it are converted to that type. The ears go on before the face, which hides their
    // roots.
    for (const auto& [root, tip] : {std::pair{Point{-16, -280}, Point{-114, -396}}, {{0, -284}, {-68, -446}}}) {
        p.add(matter::fur, leaf(root, tip, 32, -26), lit(between(root, tip, .6), 80, coat));
        p.add(matter::fur, leaf(between(root, tip, .2), between(root, tip, .9), 17, -17), lit(between(root, tip, .6), 60, inner));
    }
}

// Foot and pads are laid out from the ankle along angle, so one number turns the whole foot. The
// golden cuff comes after trouser and fur to cover the seam between them. The hip end is left bare
// and has to lie under the robe.
void hindLeg(Figure& p, Point hip, Point knee, Point ankle, double angle) {
    const Point toes = ankle + dial(angle, 46);
    p.add(matter::silk, strand({hip, knee, ankle}, 62, 34), across(knee - Point{30, 30}, knee + Point{30, 30}, deepBlue),
          folds(hip, 1.4, 110, 6, alpha(deepBlue.deep, .6), alpha(deepBlue.light, .45)));
    Clay(p).mass(strand({ankle, toes}, 30, 38), .85).mass(disc(toes, 21), .9).finish(matter::fur, filled(lit(ankle, 60, coat)));
    p.add(matter::silk, strand({ankle + dial(angle - pi / 2, 18), ankle + dial(angle + pi / 2, 18)}, 10, 10), gold.body);
    const auto pad = [&](double along, double aside, double size) { p.add(matter::wax, disc(ankle + dial(angle, along) + dial(angle + pi / 2, aside), size), inner.body); };
    pad(34, 0, 9);
    // The outer toe pads sit a little nearer the ankle than the middle one, 54 - 12 * .3 = 50.4
    // against 54, which bends the row into an arc.
    for (const double aside : {-12., 0., 12.}) pad(54 - std::abs(aside) * .3, aside, 4.6);
}

// The rabbit's robe, blown back by the leap.
void gown(Figure& p) {
    const auto clouds = [](const Line& places) {
        return Drawing([places](cairo_t* c) { for (const Point at : places) motif::cloudCurls(at, 17, {0xffd870, .95})(c); });
    };
    // The outline runs out along upper, down the hem and back along lower, with corners at its
    // start and at both ends of the hem. The last point of upper is dropped because hem begins at
    // the same point, which would otherwise stand there twice. Both need at least two points, or
    // begin() + 1 would pass end() - 1. The first call gives 1 + 2 + 1 + 2 + 1 + 2 = 9 points.
    const auto wing = [&](const Line& upper, const Line& lower, const Line& hem, const Line& stitched) {
        Line edge{{upper.front(), corner}};
        edge.insert(edge.end(), upper.begin() + 1, upper.end() - 1);
        edge.push_back({hem.front(), corner});
        edge.insert(edge.end(), hem.begin() + 1, hem.end() - 1);
        edge.push_back({hem.back(), corner});
        edge.insert(edge.end(), lower.begin(), lower.end());
        p.add(matter::silk, blob(edge), across(upper.back(), lower.front(), robe),
              all({folds(upper.front() + Point{20, 0}, 1, 150, 8, alpha(robe.deep, .7), alpha(robe.light, .45)), clouds(stitched)}));
        p.add(matter::silk, strand(hem, 9, 9), gold.body);
    };
    wing("-72,-170 -98,-186 -120,-178 -138,-192", "-108,-126 -84,-124", "-138,-192 -130,-160 -140,-134 -126,-114", "-110,-152");
    p.add(matter::fur, disc({-102, -122}, 20), lit({-108, -130}, 24, coat));
    hindLeg(p, {-44, -122}, {2, -88}, {-26, -48}, -2.2);
    hindLeg(p, {-68, -122}, {-58, -68}, {-96, -50}, -1.1);
    wing("-64,-160 -88,-150 -110,-118 -128,-116", "-48,-84 -20,-118", "-128,-116 -112,-96 -110,-72 -86,-62", "-84,-104");
    p.add(matter::silk, blob("-44,-222 | -84,-190 -98,-140 | -66,-112 -22,-110 | 4,-146 18,-190 12,-220 |"), across({-90, -210}, {20, -120}, robe),
          folds({-16, -260}, 1, 190, 8, alpha(robe.deep, .55), alpha(robe.light, .4)));
    p.add(matter::silk, facet("-30,-222 12,-222 0,-176"), 0xf6f0ff);
    p.add(matter::silk, strand("18,-224 4,-186 -22,-150", 13, 12), gold.body);
    p.add(matter::silk, strand("-38,-224 -10,-186 6,-160", 13, 12), gold.light);
    p.add(matter::silk, strand("-98,-144 -58,-126 -8,-132", 22, 22), across({-90, -150}, {0, -110}, deepBlue));
    ribbon(p, {{-80, -138}, {-104, -150}, {-122, -134}, {-146, -148}}, 12, deepBlue.light);
    p.add(matter::porcelain, ring({-78, -136}, 12, 5), across({-90, -148}, {-66, -124}, {0xe0fff0, 0x6ad8a8, 0x1c7a5a}));
}

// The sleeve hangs wide from the wrist; the paw closes around a pestle.
void sleevedPaw(Figure& p, const Line& sleeve, const Line& hem, Point paw) {
    // The hem's second point serves as the wrist, so a hem needs at least two points, in the right
    // order. The forearm starts 14 to the left of it, where the sleeve painted next covers its
    // end.
    const Point wrist = hem[1];
    p.add(matter::fur, strand({wrist - Point{14, 0}, paw}, 26, 24), coat.body);
    p.add(matter::silk, blob(sleeve), across(sleeve.front(), hem.back(), robe),
          folds(hem.front() + Point{4, -14}, 1.3, 120, 7, alpha(robe.deep, .6), alpha(robe.light, .45)));
    p.add(matter::silk, strand(hem, 9, 9), gold.body);
    p.add(matter::fur, oval(paw, 21, 17), lit(paw - Point{5, 5}, 24, coat));
    for (const double y : {-7., 1., 9.}) p.mark(drawn(curve({paw + Point{4, y}, paw + Point{18, y + 1}}), {0x7c78b4, .8}, 1.8));
}

void mortar(Figure& p) {
    constexpr Hue stone{0xe4ecff, 0x8c9ac8, 0x343e78};
    p.lamp({76, -80}, 84, {0xffe8a0, .8});
    p.add(matter::stone, blob("14,-62 | 22,-28 40,-4 | 76,4 112,-4 | 130,-28 138,-62 |"), across({20, -62}, {130, 0}, stone), all({
              drawn(curve("18,-40 76,-28 134,-40"), stone.deep, 2.5), drawn(curve("28,-18 76,-8 124,-18"), stone.deep, 2.5), [](cairo_t* c) {
        for (const Point at : Line{"38,-25 64,-19 90,-19 116,-25"}) motif::cloudCurls(at, 12, {0x343e78, .9})(c);
    }}));
    p.add(matter::stone, oval({76, -62}, 66, 17), across({14, -76}, {130, -48}, stone));
    p.mark(oval({76, -62}, 52, 11), down(-74, -50, {0x2a2c5c, 0x5a5c94}));
    p.add(matter::wax, blob("34,-60 46,-72 76,-76 108,-72 120,-60 76,-50"), lit({66, -68}, 46, {0xffffff, 0xfff0d0, 0xd8a868}));
}

void pestle(Figure& p) {
    constexpr Hue wood{0xffe0a8, 0xc8803c, 0x5a2c10};
    // Pieces that meet share their end point and their width there, 15, so the pole has no step,
    // and as one shape it takes one gradient. The disc of radius 14 rounds off the end that is 28
    // wide.
    const Shape pole = together({strand("79,-66 84,-120 88,-150", 30, 15), strand("88,-150 94,-226", 15, 15),
          strand("94,-226 99,-270 103,-318", 15, 28), disc({103, -318}, 14)});
    p.add(matter::wood, pole, across({76, -200}, {108, -192}, wood));
    for (const auto& [x, y, w] : {std::tuple{85., -126., 13.}, {97.5, -256., 13.}}) p.add(matter::cast(metal::gold),
          wire({{x - w, y - 2}, {x + w, y + 2}}, 7));
}

void face(Figure& p) {
    Clay(p).mass(blob("-8,-326 32,-312 48,-276 38,-240 -8,-218 -54,-240 -64,-276 -48,-312"), .8).mass(oval({-30, -246}, 30, 23),
          .75).mass(oval({22, -246}, 30, 23), .75)
        .finish(matter::fur, all({filled(lit({-14, -276}, 70, coat)), dab({-46, -250}, 14, 9, {0xff7a9c, .55}), dab({38, -250}, 14, 9, {0xff7a9c, .55})}));
    for (const auto& [tip, width] : {std::pair{Point{-44, -340}, 9.}, {{-6, -346}, 9.}, {{-28, -352}, 11.}}) p.add(matter::fur,
          leaf({-4, -306}, tip, width), lit(tip, 40, coat));
    merryEye(p, {.at = {-27, -278}, .size = 17, .iris = 0x8a3a5c, .lid = mix(coat.body, coat.deep, .3), .gaze = {.1, .02}, .hooded = .06, .lean = -.08});
    merryEye(p, {.at = {21, -278}, .size = 16, .iris = 0x8a3a5c, .lid = coat.body, .hooded = 1});
    for (const Line& brow : {Line{"-44,-302 -30,-311 -14,-304"}, {"8,-302 24,-308 38,-298"}}) p.mark(drawn(curve(brow), {0x7c78b4, .9}, 3.4));
    // No teeth are asked of laugh, because the rabbit's own two follow: one block of horn from x
    // -11 to 7, split by a line at x -2, the middle of the face.
    laugh(p, {.lip = {"-26,-244 -14,-239 -2,-243 10,-239 22,-244"}, .depth = 24, .teeth = 0});
    p.add(matter::horn, blob("-11,-242 | 7,-242 | 6,-228 -2,-227 -10,-228 |"), 0xfffdf4);
    p.mark(drawn(curve("-2,-242 -2,-229"), {0x8a7a9c, .8}, 1.4));
    p.add(matter::petal, blob("-11,-257 | -2,-261 7,-257 | -2,-247"), 0xf06a8c);
    for (const double side : {-1., 1.})
        for (const double y : {-4., 4.}) p.mark(drawn(curve({{-2 + side * 30, -249 + y * .5}, {-2 + side * 66, -253 + y * 2}}), {0xffffff, .8}, 1.4));
}

}  // namespace rabbit

// A rabbit who pounds the moon's rice: it leaps off its cloud with all its weight on the pestle.
void moonRabbit(Figure& p) {
    constexpr Point nape{-8, -222};
    const auto inHead = [&](void (&part)(Figure&)) { posed(p, part, nape, nape - Point{8, 0}, -.1); };
    fleece(p, {-66, -12}, 58, 12, 15, {white, 0xdce0ff, 0x7c88d0});
    inHead(rabbit::ears);
    rabbit::gown(p);
    rabbit::mortar(p);
    rabbit::pestle(p);
    rabbit::sleevedPaw(p, "6,-214 30,-222 56,-236 | 62,-262 | 84,-240 86,-206 | 62,-186 30,-176 6,-186", "62,-262 82,-240 86,-206", {95, -246});
    inHead(rabbit::face);
    // This arm comes after the face and so passes before it. At the paw's height, y -176, the
    // pole's axis lies at 88 + 6 * 26 / 76, about x 90, close to the paw's centre at 88. If the
    // pestle moves, both paws must follow.
    rabbit::sleevedPaw(p, "-46,-212 -20,-206 4,-186 46,-194 | 54,-168 46,-136 | 26,-98 -10,-84 | -8,-116 -34,-134 -60,-164 -62,-196",
          "46,-194 54,-168 46,-136 26,-98 -10,-84", {88, -176});
    // The sparks climb by 11 a step, from y -92 to -191, and may swing wider as they rise, from 20
    // up to 56. Steps of 2.4 radians, near the golden angle, keep them from falling into a
    // pattern.
    for (int i = 0; i < 10; ++i) {
        const Point at{76 + std::sin(i * 2.4) * (20 + i * 4.), -92 - i * 11.};
        p.lamp(at, 8, {0xffe08a, .7});
        p.mark(star(at, 4, 3 + i % 4 * 1.6, 1.2, i), 0xfffbe0);
    }
}

}  // namespace art::greeter
