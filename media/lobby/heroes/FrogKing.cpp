/*
 * Draws a crowned frog in mid-leap over a water lily. The far leg and arm go down before the body
 * and the near ones after it, so the body hides the far roots while the near limbs lie across it.
 * Face and crown come last, and are placed by fixed numbers that must follow the head if it moves.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Faces.h"
#include "media/parts/Scales.h"

namespace art::greeter {

// A frog with a crown, which leaps off a leaf to the left.
void frogKing(Figure& p) {
    constexpr Hue skin{0xe0ff90, 0x5cc83c, 0x145a28};
    constexpr Matter wet{.depth = .8, .ambient = .68, .gloss = .6, .focus = 14, .rim = 1};
    const auto limb = [&](const Line& path, double thick) {
        // A path needs at least two points: the second gets a disc that thickens the joint. The
        // light sits at the middle index, which is 2 for four points and 1 for three.
        p.add(wet, together({strand(path, thick, thick * .5), disc(path.front(), thick / 2), disc(path[1], thick * .44)}), lit(path[path.size() / 2], 44, skin), spots(10, path.back() - Point{30, 30}, path.front() + Point{30, 30},
              1.4, 3, {0x0c5a28, .6}));
    };
    const auto toes = [&](Point palm, double angle, double reach) {  // each toe ends in a round pad
        for (const double off : {-.8, -.27, .27, .8}) {
            // The four toes fan out about the given angle, so .2 gives -.6, -.07, .47 and 1.
            const Point tip = polar(palm, angle + off, reach);
            p.add(wet, together({strand({palm, between(palm, tip, .5), tip}, 6, 4), disc(tip, 4.4)}), lit(tip, 12, skin));
        }
    };
    motif::waterLily(p, {34, 0}, 72, false);
    toes({92, -8}, .2, 20);
    limb({{36, -62}, {78, -74}, {70, -42}, {94, -8}}, 30);
    limb({{-4, -62}, {-34, -44}, {-62, -50}}, 16);
    toes({-62, -50}, 3.2, 17);
    // The two small discs are the bulges for the eyes, which are set later within two units of
    // their centres.
    Clay(p).mass(blob("-40,-90 -8,-112 30,-92 56,-60 48,-34 20,-30 -14,-42 -38,-62"), .8).mass(oval({-18, -92}, 41, 27, -.12), .85).mass(disc({-36, -112}, 15), .9)
        .mass(disc({4, -116}, 15), .9)
        .finish(wet, all({filled(lit({-10, -90}, 70, skin)), dab({-12, -54}, 30, 13, 0xf8ffc8, .5), spots(26, {0, -104}, {60, -50}, 2, 4.6, {0x0c5a28, .6})}));
    toes({58, 2}, .3, 20);
    limb({{34, -48}, {58, -40}, {38, -20}, {58, 2}}, 27);
    limb({{-26, -66}, {-66, -84}, {-86, -118}}, 17);
    toes({-86, -118}, -1.9, 18);
    merryEye(p, {.at = {-37, -114}, .size = 12, .iris = 0xe08a10, .lid = skin.body, .gaze = {-.22, -.12}, .hooded = .04});
    merryEye(p, {.at = {3, -118}, .size = 12, .iris = 0xe08a10, .lid = skin.body, .gaze = {-.22, -.12}, .hooded = .04});
    for (const double x : {-46., 14.}) p.smudge(oval({x, -92}, 6.5, 4), {0xff7a5a, .6}, 2.4);
    for (const double x : {-24., -16.}) p.mark(oval({x, -100}, 1.8, 1.2), skin.deep);
    laugh(p, {.lip = "-46,-94 -34,-86 -14,-84 6,-88 16,-98", .depth = 18, .teeth = 0});
    // Scaling and turning are done about the origin, where the crown is written, and must come
    // before the move. The gems go through the same steps and so stay on the crown's points.
    const auto laid = [](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, 1.1, 1.1), {0, 0}, -.16), {-17, -119}); };
    p.add(matter::forged(metal::gold, 2), laid(blob("-14,2 | -18,-16 | -8,-7 | 0,-22 | 8,-7 | 18,-16 | 14,2 |")));
    for (const Point gem : Line{{-18, -17}, {0, -23}, {18, -17}}) p.add(matter::gem, laid(disc(gem, 3.4)), gem.x == 0 ? 0xff2a5au : 0x14c8f0u);
    for (const auto& [x, y] : {std::pair{112., -40.}, {120., -22.}, {84., -96.}, {26., -8.}}) p.add(matter::glass, leaf({x, y}, {x - 3, y - 9}, 3), 0xe0fcff);
}

}  // namespace art::greeter
