#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"

namespace art::greeter {

namespace circus {

constexpr Hue coat{0xffe0a0, 0xf0a838, 0x9a4c14}, muzzle{0xfffaf0, 0xffe8c8, 0xc89868}, jacket{0xff8a74, 0xdc1c30, 0x6a0822}, gold{0xfff0a0, 0xffc030, 0x9a5a10},
    silk{0x8a90c8, 0x2a2a5a, 0x0c0c28}, mane{0xffb860, 0xd8661c, 0x6a200c}, sash{0x8ab8ff, 0x2a58d8, 0x0c1c6a};

void drum(Figure& p) {
    p.add(matter::lacquer(4), blob("-84,-74 | 84,-74 | 104,-4 | 0,14 -104,-4 |"), along({-100, 0}, {100, 0}, {0x8ab0ff, 0x2a58d8, 0x1438a0, 0x0a1c68}),
          [](cairo_t* c) {
        for (const double x : {-78., -26., 26., 78.})
            painted(facet({{x - 15, -58}, {x, -70}, {x + 15, -58}, {x + 17, -14}, {x, 2}, {x - 17, -14}}), {0xffffff, .14})(c);
        for (const double x : {-52., 0., 52.}) painted(star({x * 1.1, -30}, 5, 17, 7.4), 0xffd84a)(c);
    });
    for (const auto& [y, half, low] : {std::tuple{-74., 88., 10.}, {-6., 105., 17.}})
        p.add(matter::cast(metal::gold), strand({{-half, y}, {0, y + low}, {half, y}}, 12, 12));
    p.add(matter::cloth, oval({0, -77}, 84, 12), 0xe8304a);
}

void body(Figure& p) {
    p.add(matter::fur, strand({{60, -92}, {100, -88}, {112, -126}, {96, -152}}, 15, 11), lit({90, -110}, 50, coat));
    p.add(matter::fur, blob("86,-146 | 84,-172 104,-192 | 116,-168 106,-144 |"), lit({98, -168}, 26, {0xd87a3c, 0x9a3c14, 0x4a1408}));
    for (const double side : {-1., 1.}) Clay(p).mass(oval({side * 52, -106}, 36, 34), .8).finish(matter::fur, filled(lit({side * 52 - 10, -118}, 50, coat)));
    Clay(p).mass(blob("-50,-244 50,-244 | 66,-190 58,-120 | 0,-96 -58,-120 | -66,-190"), .7)
        .finish(matter::silk, all({filled(lit({-10, -180}, 100, {0xffffff, 0xf8f4ff, 0xb0a8d0})), drawn(curve("0,-220 2,-110"), {0x8a80b0, .6}, 2)}));
    p.add(matter::silk, blob("-40,-160 | 0,-142 40,-160 | 44,-112 | 0,-94 -44,-112 |"), lit({-10, -130}, 60, sash));
    for (const double side : {-1., 1.}) {
        const Shape lapel = blob({{side * 22, -240, corner}, {side * 60, -240}, {side * 78, -190}, {side * 74, -130}, {side * 84, -90, corner},
                                  {side * 54, -92, corner}, {side * 34, -140}, {side * 26, -180, corner}});
        p.add(matter::cloth, lapel, lit({side * 50 - 14, -180}, 90, jacket),
              drawn(curve({{side * 20, -236}, {side * 27, -180}, {side * 35, -140}, {side * 55, -92}}), gold.body, 7));
        for (const double y : {-176., -156., -136.}) {
            p.mark(drawn(curve({{side * 38, y}, {side * 66, y - 2}}), gold.body, 5));
            p.add(matter::cast(metal::gold), disc({side * 40, y}, 5));
        }
    }
}

void head(Figure& p) {
    const auto at = [](double x, double y) { return Point{x, y - 296}; };
    for (const auto& [tufts, reach, dark] : {std::tuple{17, 1., .45}, {15, .82, 0.}})  // his mane
        for (int i = 0; i < tufts; ++i) {
            const double way = pi + (i % 2 ? 1 : -1) * ((i + 1) / 2) * 2 * pi / tufts;
            const Point tip = at(0, 6) + Point{std::sin(way) * 98 * reach, -std::cos(way) * 88 * reach};
            p.add(matter::fur, leaf(between(at(0, 6), tip, .2), tip, 25 * reach, std::sin(way) * 9),
                  lit(between(at(0, 6), tip, .6) - Point{8, 8}, 56, {mix(mane.light, mane.body, dark), mix(mane.body, mane.deep, dark), mane.deep}));
        }
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, disc(at(side * 48, -42), 19), lit(at(side * 46, -46), 22, coat));
        p.mark(disc(at(side * 49, -40), 10), 0xe08a70);
    }
    Clay(p).mass(blob({at(-52, -12), at(-40, -48), at(0, -58), at(40, -48), at(52, -12), at(46, 28), at(0, 52), at(-46, 28)}),
          .75).mass(oval(at(0, 10), 20, 30), .5)
        .finish(matter::fur, all({filled(lit(at(-10, -14), 70, coat)), dab(at(-38, 14), 12, 8, {0xff7a5a, .4}), dab(at(38, 14), 12, 8, {0xff7a5a, .4})}));
    laugh(p, {.lip = {at(-28, 32), at(0, 38), at(28, 32)}, .depth = 26, .teeth = .16, .fangs = true});
    Clay(p).mass(oval(at(-17, 24), 21, 16, .1), .85).mass(oval(at(17, 24), 21, 16, -.1), .85).finish(matter::fur, filled(lit(at(-4, 14), 40, muzzle)));
    p.add(matter::wax, blob({{at(-15, 3), corner}, at(0, -2), {at(15, 3), corner}, at(0, 19)}), lit(at(-4, 4), 16, {0xd88a8a, 0x8a3440, 0x3a1018}));
    for (const double side : {-1., 1.}) {
        for (const double y : {20., 28.}) p.mark(disc(at(side * (y - 6), y), 1.8), 0x9a6a48);
        merryEye(p, {.at = at(side * 24, -15), .size = 14, .iris = 0x3aa85a, .lid = coat.body, .gaze = {.12, .08}, .hooded = .14, .lean = side * -.1});
        p.add(matter::fur, strand({at(side * 10, -35), at(side * 25, -41), at(side * 40, -33)}, 8, 5), 0x8a3410);
    }
    bow(p, at(0, 70), 26, 0x2a58d8);
    // His hat sits at an angle.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .12), at(4, -50)); };
    p.add(matter::silk, laid(oval({0, 0}, 56, 13)), lit(at(-10, -54), 60, silk));
    p.add(matter::silk, laid(blob("-34,0 | -40,-66 | 0,-74 40,-66 | 34,0 | 0,7")), across(at(-36, -80), at(44, -70), silk));
    p.add(matter::silk, laid(blob("-34.5,-1 | -36,-20 | 0,-13 36,-20 | 34.5,-1 | 0,6")), 0xe8304a);
    p.add(matter::silk, laid(oval({0, -68}, 39, 7)), silk.light);
    p.add(matter::chased(metal::gold, 3), laid(star({0, -10}, 5, 12, 5)));
}

}  // namespace circus

// The lion has taken over the ring.
void ringmaster(Figure& p) {
    using namespace circus;
    drum(p);
    body(p);
    for (const double side : {-1., 1.}) frontPaw(p, {side * 38, -84}, 24, coat);
    // He leans on his cane, and greets with his other paw.
    p.add(matter::wood, wire("-98,4 -92,-172", 8), 0x3a1c20);
    p.add(matter::cast(metal::gold), disc({-92, -182}, 12));
    holdingArm(p, {.shoulder = {-56, -218}, .elbow = {-96, -190}, .paw = {-93, -160}, .width = 40, .coat = coat, .sleeve = jacket, .cuff = 0xffffff,
          .upright = .04});
    openArm(p, {.shoulder = {56, -218}, .elbow = {92, -188}, .paw = {104, -236}, .width = 40, .coat = coat, .sleeve = jacket, .cuff = 0xffffff});
    head(p);
}

}  // namespace art::greeter
