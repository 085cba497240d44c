/*
 * Paints a lion on a circus drum by laying shapes on one Figure from back to front, so the order
 * of calls decides what hides what. Drum, legs and trunk are drawn where they stand. The head is
 * tilted by posed(), and the hat, drawn round its own origin, is turned, shrunk and carried to its
 * place by it. The coins follow the hat, and the arm that holds it comes last.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Faces.h"
#include "media/parts/Shades.h"
#include "media/paint/Noise.h"

namespace art::greeter {

namespace circus {

constexpr Hue coat{0xffe0a0, 0xf0a838, 0x9a4c14}, muzzle{0xfffaf0, 0xffe8c8, 0xc89868}, jacket{0xff8a74, 0xdc1c30, 0x6a0822}, gold{0xfff0a0, 0xffc030, 0x9a5a10},
    silk{0x8a90c8, 0x2a2a5a, 0x0c0c28}, mane{0xffb860, 0xd8661c, 0x6a200c}, sash{0x8ab8ff, 0x2a58d8, 0x0c1c6a};

void drum(Figure& p) {
    p.add(matter::lacquer(4), blob("-84,-74 | 84,-74 | 104,-4 | 0,14 -104,-4 |"), along({-100, 0}, {100, 0}, {0x8ab0ff, 0x2a58d8, 0x1438a0, 0x0a1c68}),
          [](cairo_t* c) {
        for (const double x : {-78., -26., 26., 78.})
            painted(facet({{x - 15, -58}, {x, -70}, {x + 15, -58}, {x + 17, -14}, {x, 2}, {x - 17, -14}}), {0xffffff, .14})(c);
        // The stars spread by a tenth, from 52 to 57.2, because the drum widens from 84 at its top
        // to 104 near its foot.
        for (const double x : {-52., 0., 52.}) painted(star({x * 1.1, -30}, 5, 17, 7.4), 0xffd84a)(c);
    });
    // Both hoops sag in the middle to make the drum look round: the upper runs from -74 down to
    // -64, the lower from -6 to 11. The red top is laid on afterwards and laps over the upper
    // hoop.
    for (const auto& [y, half, low] : {std::tuple{-74., 88., 10.}, {-6., 105., 17.}})
        p.add(matter::cast(metal::gold), strand({{-half, y}, {0, y + low}, {half, y}}, 12, 12));
    p.add(matter::cloth, oval({0, -77}, 84, 12), 0xe8304a);
}

void legs(Figure& p) {
    // The tail starts at (-30,-130), a spot the trousers cover further down, so it seems to come
    // from behind him.
    p.add(matter::fur, strand({{-30, -130}, {-78, -92}, {-118, -112}, {-116, -150}}, 15, 11), lit({-90, -110}, 50, coat));
    p.add(matter::fur, blob("-104,-142 | -96,-172 -118,-194 | -132,-166 -126,-142 |"), lit({-118, -168}, 26, {0xd87a3c, 0x9a3c14, 0x4a1408}));
    // Multiplying x by side gives both halves from one list of points. The light is not mirrored:
    // side * 32 - 12 puts it at -44 for one leg and 20 for the other, left of the middle of each,
    // so both are lit from the same direction.
    for (const double side : {-1., 1.}) {
        // Tails of the coat.
        p.add(matter::cloth, blob({{side * 30, -180}, {side * 70, -176}, {side * 84, -104, corner}, {side * 58, -96, corner}}),
              lit({side * 60, -150}, 60, {jacket.body, jacket.deep, jacket.deep}));
        const auto at = [side](double x, double y, bool sharp = false) { return LinePoint({side * x, y}, sharp); };
        p.add(matter::cloth, blob({at(0, -172, corner), at(52, -176), at(60, -146), at(55, -104, corner), at(26, -102, corner), at(18, -132), at(0, -142, corner)}),
              lit({side * 32 - 12, -152}, 56, {white, 0xf4f0ff, 0x9a92c0}));
        p.add(matter::wax, blob({at(25, -112, corner), at(57, -114, corner), at(60, -96), at(78, -84), at(72, -74), at(26, -74), at(22, -88)}),
              lit({side * 44 - 8, -100}, 36, silk));
        p.add(matter::cast(metal::gold), strand({{side * 25, -111}, {side * 41, -107}, {side * 57, -113}}, 6, 6));
    }
}

void trunk(Figure& p) {
    Clay(p).mass(blob("-50,-244 50,-244 | 62,-200 56,-160 | -56,-160 | -62,-200"), .7)
        .finish(matter::silk, filled(lit({-10, -200}, 80, {white, 0xf8f4ff, 0xb0a8d0})));
    // The waistcoat leaves the top of the white shirt bare between its two upper points. The
    // jacket fronts then overlap its sides.
    p.add(matter::silk, blob("-50,-232 | -24,-206 0,-190 | 24,-206 50,-232 | 60,-190 55,-158 | 24,-142 | 0,-156 | -24,-142 | -55,-158 -60,-190"),
          lit({-12, -190}, 62, sash), drawn(curve("0,-190 1,-156"), alpha(sash.deep, .8), 2.4));
    for (const double y : {-180., -167.}) p.add(matter::cast(metal::gold), disc({7, y}, 3.6));
    for (const double side : {-1., 1.}) {
        p.add(matter::cloth, blob({{side * 24, -242, corner}, {side * 62, -240}, {side * 76, -196}, {side * 68, -148, corner}, {side * 46, -152, corner}, {side * 36, -190}}),
              lit({side * 50 - 14, -200}, 76, jacket),
              drawn(curve({{side * 22, -240}, {side * 35, -190}, {side * 46, -152}}), gold.body, 7));
        for (const double y : {-196., -180., -164.}) p.mark(drawn(curve({{side * 42, y}, {side * 64, y - 3}}), gold.body, 4.5));
    }
}

// A hat. The middle of its brim lies at 0,0.
void hat(Figure& p) {
    p.add(matter::silk, blob("-34,0 | -40,-66 | 0,-74 40,-66 | 34,0 | 0,7"), across({-36, -30}, {44, -20}, silk));
    p.add(matter::silk, blob("-34.5,-1 | -36,-20 | 0,-13 36,-20 | 34.5,-1 | 0,6"), 0xe8304a);
    p.add(matter::chased(metal::gold, 3), star({0, -34}, 5, 12, 5));
    // The brim covers the lower end of the crown, and the smaller red oval on top of it leaves a
    // dark rim all round. That makes the hat look open towards us, which the falling coins depend
    // on.
    p.add(matter::silk, oval({0, 4}, 58, 22), lit({-10, -2}, 60, silk));
    p.add(matter::silk, oval({0, 5}, 39, 14), down(-9, 19, {0x3a0c20, 0xc02c48}));
}

void shower(Figure& p, Point from) {
    // The fixed seed gives the same coins at every painting. All coins draw from this one
    // sequence, so another random call, or a changed order, shifts every coin after it. The braces
    // below help: they evaluate their values from left to right.
    SeededRandom random(7);
    const auto drop = [&](Point at) {
        const double radius = random.between(11, 14);
        const CoinPose pose{random.between(0, 1), random.between(0, 6), random.between(0, 6)};
        p.mark([&](cairo_t* c) { starCoin(c, at, radius, pose); });
    };
    // Coins that have come down already.
    for (int i = 0; i < 15; ++i) drop({random.between(108, 166), 14 - random.between(0, 18)});
    // Coins are spaced as if they gather speed. Halfway through, fall is .5, the factor is .5 * .7
    // = .35 and the drop is -2 + 264 * .35 = 90.4, well short of half the way. The sideways drift
    // does the opposite, quick at first and then slower, while the scatter widens from 16 to 24.
    for (int i = 0; i < 20; ++i) {
        const double fall = i / 20.;
        drop(from + Point{lerp(0, 10, std::sqrt(fall)) + random.between(-1, 1) * lerp(16, 24, fall), lerp(-2, 262, fall * (.4 + .6 * fall))});
    }
}

void head(Figure& p) {
    const auto at = [](double x, double y) { return Point{x, y - 296}; };
    // Two rings of fur: a darker one at full reach, then a lighter one at .82 on top, so the dark
    // tips show all round.
    for (const auto& [tufts, reach, dark] : {std::tuple{17, 1., .45}, {15, .82, 0.}})  // the lion's mane
        for (int i = 0; i < tufts; ++i) {
            // Tufts start straight down and climb by turns on both sides. With 17 of them, i = 0
            // points down, 1 goes one seventeenth of a circle to the left, 2 as far to the right,
            // and 15 and 16 end beside the top. The halving must stay in whole numbers, since it
            // gives both tufts of a pair the same step.
            const double side = pi + (i % 2 ? 1 : -1) * ((i + 1) / 2) * 2 * pi / tufts;
            const Point tip = at(0, 6) + Point{std::sin(side) * 98 * reach, -std::cos(side) * 88 * reach};
            p.add(matter::fur, leaf(between(at(0, 6), tip, .2), tip, 25 * reach, std::sin(side) * 9),
                  lit(between(at(0, 6), tip, .6) - Point{8, 8}, 56, {mix(mane.light, mane.body, dark), mix(mane.body, mane.deep, dark), mane.deep}));
        }
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, disc(at(side * 48, -42), 19), lit(at(side * 46, -46), 22, coat));
        p.mark(disc(at(side * 49, -40), 10), 0xe08a70);
    }
    Clay(p).mass(blob({at(-52, -12), at(-40, -48), at(0, -58), at(40, -48), at(52, -12), at(50, 28), at(30, 62), at(0, 74), at(-30, 62), at(-50, 28)}),
                 .75).mass(oval(at(0, 10), 20, 30), .5)
        .finish(matter::fur, all({filled(lit(at(-10, -14), 70, coat)), dab(at(-38, 14), 12, 8, {0xff7a5a, .4}), dab(at(38, 14), 12, 8, {0xff7a5a, .4})}));
    // The mouth goes in before the muzzle, whose two mounds then hang over the upper lip. The nose
    // closes the gap between them.
    laugh(p, {.lip = {at(-42, 14), at(-22, 32), at(0, 30), at(22, 32), at(42, 14)}, .depth = 36, .teeth = .14, .fangs = true});
    Clay(p).mass(oval(at(-17, 19), 22, 14, .14), .85).mass(oval(at(17, 19), 22, 14, -.14), .85).finish(matter::fur, filled(lit(at(-4, 14), 40, muzzle)));
    p.add(matter::wax, blob({{at(-15, 3), corner}, at(0, -2), {at(15, 3), corner}, at(0, 19)}), lit(at(-4, 4), 16, {0xd88a8a, 0x8a3440, 0x3a1018}));
    for (const double side : {-1., 1.}) {
        for (const double y : {20., 28.}) p.mark(disc(at(side * (y - 6), y), 1.8), 0x9a6a48);
        // The gaze is the same for both eyes, so they look at one thing; only the lean is
        // mirrored.
        merryEye(p, {.at = at(side * 24, -15), .size = 14, .iris = 0x3aa85a, .lid = coat.body, .gaze = {.12, .08}, .hooded = .06, .lean = side * .1});
        p.add(matter::fur, strand({at(side * 12, -38), at(side * 27, -47), at(side * 42, -35)}, 8, 5), 0x8a3410);
    }
    // Outer locks first, the nearly upright one last. It is also the longest, with its tip at -82
    // against -68 and -70.
    for (const double lean : {-16., 14., -2.})  // a forelock
        p.add(matter::fur, leaf(at(lean * .7, -44), at(lean * 2, -84 + std::abs(lean)), 17, lean * .3), lit(at(lean, -66), 32, mane));
}

}  // namespace circus

// A lion as the ringmaster of a circus. Coins fall out of his hat.
void ringmaster(Figure& p) {
    using namespace circus;
    drum(p);
    legs(p);
    trunk(p);
    // At the height of the paw the cane passes x = -92.4, and the paw is set at -93. The arm
    // follows the cane so that the fingers close over it.
    p.add(matter::wood, wire("-98,4 -92,-172", 8), 0x3a1c20);
    p.add(matter::cast(metal::gold), disc({-92, -182}, 12));
    holdingArm(p, {.shoulder = {-56, -218}, .elbow = {-96, -190}, .paw = {-93, -160}, .width = 40, .coat = coat, .sleeve = jacket, .cuff = 0xffffff,
                   .upright = .04});
    posed(p, head, {0, -246}, {0, -250}, -.08);
    bow(p, {0, -222}, 24, 0x2a58d8);
    // The middle of the brim lands on (136,-286), and the coins start just below it at (138,-278).
    // Move one and the other has to follow, as does the paw below.
    posed(p, hat, {0, 0}, {136, -286}, -.44, .9);
    shower(p, {138, -278});
    holdingArm(p, {.shoulder = {54, -214}, .elbow = {94, -188}, .paw = {104, -252}, .width = 40, .coat = coat, .sleeve = jacket, .cuff = 0xffffff,
                   .upright = -.3});
}

}  // namespace art::greeter
