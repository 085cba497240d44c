/*
 * Draws two members of a band, a singing flamingo and a bulldog at the saxophone, as separate
 * figures that share one set of hues. bulldog is put together from bulldogsHead, saxophone and
 * desk, with arms and paws laid in between so that the instrument passes in front of his chest and
 * behind his paws. The parts do not measure one another: head, mouthpiece, paws and desk fit
 * because their fixed coordinates agree, so moving one means moving its neighbours.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace jazz {

constexpr Hue pink{0xffe0e4, 0xff7a9c, 0xb4245c}, fawn{0xffe4b8, 0xe0a05c, 0x7a4420}, suit{0xffffff, 0xf6ecdc, 0xb09880}, sleeve{0xfffaf0, 0xdccfc0, 0x7a6858}, black{0x8a7a68, 0x2a2118, 0x0b0908},
    paws{0xffd8a0, 0xc07c3c, 0x5a2c14};

void bulldogsHead(Figure& p) {
    const Point nose{0, -288};
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(nose + Point{x, y}, sharp); };
    // The ears come before the skull, which covers their inner ends.
    for (const double side : {-1., 1.})
        p.add(matter::fur, blob({at(side * 34, -64, corner), at(side * 62, -78), at(side * 84, -52), at(side * 78, -26, corner), at(side * 60, -34)}), lit(at(side * 60, -50), 36, {fawn.body, fawn.deep, fawn.deep}));
    // The bulldog blows his cheeks out.
    Clay(p).mass(oval(at(0, -26), 66, 50), .75).mass(oval(at(-40, 14), 36, 31), .9).mass(oval(at(40, 14), 36, 31), .9).mass(oval(at(0, 24), 34, 24), .8)
        .crease(drawn(curve({at(-18, -40), at(0, -34), at(18, -40)}), white, 4), 3).crease(drawn(curve({at(-13, -52), at(0, -47), at(13, -52)}), white, 4), 3)
        .finish(matter::fur, all({filled(lit(at(-6, -20), 84, fawn)), painted(blob({at(-9, -80), at(9, -80), at(12, -30), at(34, -8), at(78, 4), at(80, 50), at(0, 60), at(-80, 50), at(-78, 4), at(-34, -8), at(-12, -30)}), 0xfff6ea)}));
    for (const double side : {-1., 1.}) {
        p.smudge(oval(at(side * 50, 16), 13, 9), {0xff6a6a, .4}, 4);
        merryEye(p, {.at = at(side * 31, -27), .size = 14, .iris = 0x8a4a1c, .lid = fawn.body, .gaze = {-.1, .06}, .hooded = .16, .lean = side * .16});
    }
    p.add(matter::wax, blob({at(-20, -10, corner), at(0, -16), at(20, -10, corner), at(10, 6), at(-10, 6)}), lit(at(0, -8), 20, {0x9a7a8a, 0x3a1c28, 0x12060c}));
    p.mark(drawn(curve({at(0, 5), at(0, 18)}), 0x4a2420, 3));
    // The hat's parts are written about the origin and share this one turn and move, so brim,
    // crown and band tilt as one piece. The brim is added first, then the crown, and the band last
    // over the seam between them.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.08), at(-4, -62)); };
    p.add(matter::cloth, laid(oval({0, 0}, 74, 13)), across(at(-70, -70), at(70, -50), suit));
    p.add(matter::cloth, laid(blob("-46,0 | -44,-38 -20,-46 0,-38 20,-46 44,-38 | 46,0 | 0,8")), across(at(-50, -110), at(50, -60), suit));
    p.add(matter::silk, laid(blob("-46,1 | -46,-15 | 0,-8 46,-15 | 46,1 | 0,9")), 0xd81c40);
}

void saxophone(Figure& p) {
    // Runs from the mouthpiece to the bell while the strand widens from 11 to 52. The rim and the
    // dark opening are placed from the last point and follow it if it moves.
    const Line tube{{-10, -262}, {-36, -266}, {-52, -246}, {-46, -196}, {-50, -142}, {-76, -120}, {-106, -136}, {-116, -186}};
    // Drawn on the bulldog's chin, so the head must already be on the figure, and the mouthpiece
    // then goes over the lips.
    p.mark(oval({3, -260}, 13, 9), 0x4a1420);  // the bulldog's lips
    p.add(matter::lacquer(2), wire({{2, -260}, {-14, -263}}, 10), 0x1c1420);
    p.add(matter::cast(metal::gold), strand(tube, 11, 52));
    p.add(matter::cast(metal::gold), oval(tube.back() - Point{2, 6}, 34, 13, -.16));
    p.mark(oval(tube.back() - Point{2, 7}, 27, 9, -.16), 0x5a2c08);
    // The keys run from (-49, -228) to (-46, -153) along the straight stretch of the tube; they
    // are not derived from it and must be moved by hand.
    for (int i = 0; i < 6; ++i) p.add(matter::pearl, disc({-49. + i * .6, -228. + i * 15}, 5.4), 0xfff8e8);
}

// A music stand of a big band, black and gold.
void desk(Figure& p) {
    const Shape board = blob("-104,-118 | 104,-118 | 92,0 | -92,0 |");
    p.add(matter::forged(metal::gold, 4), board);
    // Scaling about the board's middle at y -59 leaves a gold frame. The two factors differ
    // because the board is wider than it is high: .07 of 104 and .12 of 59 both leave about 7
    // units.
    p.add(matter::lacquer(3), scaled(board, {0, -59}, .93, .88), across({-90, -110}, {90, 0}, black));
    // The fan is laid from the outside in, so the longest leaf lies on top: step 3 gives angles of
    // 1.26 to either side and a length of 57, step 0 points straight up with 78.
    for (const int step : {3, 2, 1, 0})
        for (const double side : {-1., 1.})
            p.add(matter::forged(metal::gold, 1.6), leaf({0, -20}, Point{0, -20} + dial(side * step * .42, 78 - step * 7), 9), step % 2 ? 0xfff0c0 : 0xffffff);
    p.add(matter::cast(metal::gold), disc({0, -20}, 12));
    p.add(matter::cast(metal::gold), strand({{-108, -119}, {0, -119}, {108, -119}}, 11, 11));
}

}  // namespace jazz

// A singer in pearls and a headband, who stands on one leg.
void flamingo(Figure& p) {
    using namespace jazz;
    // Both legs end near y -150, inside the body that is added later and hides their tops.
    p.add(matter::horn, strand({{2, -150}, {34, -100}, {2, -64}}, 14, 9), lit({20, -110}, 50, pink));
    for (const double toe : {-13., 0., 12.}) p.add(matter::horn, strand({{2, -66}, {-8 + toe * .5, -52}, {-16 + toe, -42}}, 7, 3), pink.body);
    p.add(matter::horn, strand({{-14, 0}, {-16, -76}, {-12, -152}}, 10, 15), lit({-14, -70}, 60, pink));
    p.add(matter::horn, oval({-16, -76}, 8, 14), pink.body);
    for (const double toe : {-28., 14., 36.}) p.add(matter::horn, strand({{-14, -3}, {-12 + toe * .6, 0}, {-12 + toe, 7}}, 9, 3), pink.body);
    // The tail feathers are also rooted within the body's outline, so they have to be drawn before
    // it.
    for (int i = 0; i < 6; ++i) feather(p, {{-54. + i * 4, -176. + i * 5}, {-122. + i * 8, -150. + i * 10}, 12, pink.deep, i % 2 ? pink.body : pink.light});
    const Line neck{{26, -190}, {66, -226}, {60, -280}, {18, -308}, {16, -350}, {44, -374}};
    // Body, neck and head form one clay, so the feathers run over them without a seam. The neck
    // starts inside the body and ends inside the head, and its ends must stay there.
    Clay(p).mass(blob("-92,-172 -64,-214 -10,-232 44,-214 62,-176 36,-138 -22,-126 -72,-138"), .85).mass(strand(neck, 66, 30), .85).mass(oval({54, -378}, 35, 27, .1), .9)
        .finish(matter::feather, all({filled(across({-60, -320}, {80, -160}, pink)), dab({30, -160}, 40, 26, {0xffffff, .35})}));
    raisedWing(p, {.root = {-2, -196}, .wrist = {-52, -248}, .from = -.1, .to = -2.3, .length = 116, .rows = {0x5a1434, 0xf0406c, 0xff8aa8, 0xffb8c8}, .arm = pink});
    // The middle of a string falls 1.7 times as fast as its ends, so the lower strings hang
    // deeper: the middles lie at y -240, -217.9 and -195.8.
    for (const double drop : {0., 13., 26.})
        for (const Point at : placesAlong({{32 - drop * .2, -258 + drop}, {58, -240 + drop * 1.7}, {92 + drop * .1, -246 + drop}}, 8.4)) pearl(p, at, 4.6);
    // The flamingo's beak is open, and has a black tip.
    p.add(matter::horn, blob("78,-364 | 102,-354 112,-332 | 96,-328 74,-346 |"), along({78, -364}, {108, -330}, {0xffe8d0, 0xf0a890, 0x2a1c20}));
    p.mark(blob("80,-370 | 110,-356 | 100,-350 78,-358 |"), 0xd82c50);
    // The upper beak covers the edges of the tongue and the lower half. The narrow step between .5
    // and .62 gives its black tip a fairly sharp border.
    p.add(matter::horn, blob("80,-396 | 112,-396 134,-376 132,-344 | 120,-360 98,-368 78,-368 |"), along({80, -394}, {134, -350}, {{0, 0xfff4e4}, {.5, 0xffc8b0}, {.62, 0x2a1c20}, {1, 0x0c080a}}));
    merryEye(p, {.at = {64, -384}, .size = 12, .iris = 0x14a898, .lid = 0xc83a70, .gaze = {.12, .04}, .hooded = .2, .lean = .1});
    for (const double angle : {-.3, .05, .4}) p.mark(drawn(curve({Point{70, -394} + dial(angle, 2), Point{70, -394} + dial(angle + .2, 13)}), 0x2a0c20, 3));
    feather(p, {{34, -396}, {-14, -452}, 13, 0x2a2118, 0xf2c14e, -8});
    feather(p, {{34, -396}, {14, -458}, 11, 0x8a4a10, 0xfff0b0, 6});
    // The headband and its gem cover the point (34, -396) where both feathers are rooted, so they
    // come after them.
    p.add(matter::cast(metal::gold), strand({{24, -372}, {38, -400}, {66, -407}}, 9, 9));
    p.add(matter::gem, oval({36, -397}, 8, 9), 0x14c8a0);
    for (const auto& [x, y, lean, zoom] : {std::tuple{116., -424., .14, 1.1}, {92., -456., -.1, 1.2}}) musicNote(p, {x, y}, lean, zoom);
}

// A saxophonist behind his desk.
void bulldog(Figure& p) {
    using namespace jazz;
    Clay(p).mass(blob("-46,-244 46,-244 84,-222 96,-160 92,-90 -92,-90 -96,-160 -84,-222"), .7).finish(matter::cloth, all({
        filled(across({-90, -230}, {100, -100}, suit)), painted(blob("-34,-250 | 34,-250 | 30,-180 0,-110 -30,-180"), across({-40, -240}, {40, -120}, {0x8a8ad0, 0x3a3a7a, 0x14143c}))}));
    for (const double side : {-1., 1.})
        p.add(matter::silk, blob({{side * 30, -248, corner}, {side * 60, -222}, {side * 66, -190, corner}, {side * 52, -184, corner}, {side * 54, -164}, {side * 12, -112, corner}, {side * 32, -180}}), across({side * 40 - 20, -230}, {side * 40 + 20, -130}, suit));
    // Palm::none leaves the hands off, because the paws are drawn separately on top of the
    // saxophone.
    raisedArm(p, {.joints = {{-74, -194}, {-110, -112}, {-66, -146}}, .width = 46, .cloth = sleeve, .skin = fawn.body, .cuff = 0xf2c14e, .palm = Palm::none, .sleeve = 1});
    bulldogsHead(p);
    bow(p, {8, -236}, 24, 0xd81c40);
    saxophone(p);
    laidPaw(p, {-54, -156}, 25, .2, paws);
    laidPaw(p, {-34, -198}, 25, pi, paws);
    // This arm waits until the saxophone and the paws are in place, since it reaches across them
    // to (-12, -190).
    raisedArm(p, {.joints = {{74, -196}, {84, -128}, {-12, -190}}, .width = 46, .cloth = sleeve, .skin = fawn.body, .cuff = 0xf2c14e, .palm = Palm::none, .sleeve = 1});
    // The desk's top at y -118 covers the lower edge of the suit at -90, which is why the bulldog
    // has no legs.
    desk(p);
    for (const auto& [x, y, lean, zoom] : {std::tuple{-112., -236., .2, 1.2}, {-86., -296., -.1, 1.1}, {-116., -340., .3, 1.3}}) musicNote(p, {x, y}, lean, zoom);
}

}  // namespace art::greeter
