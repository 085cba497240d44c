/*
 * Paints a bear in evening dress who sings, with three notes beside him. The face is a function of
 * its own, drawn upright around the nose, and the main function hands it to posed to be set on the
 * neck with a slight tilt. Everything else is placed directly in the figure's coordinates. The
 * order of calls decides what covers what: body and lapels, the arm on the left, the face, the
 * bow, and last the arm that crosses in front.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"

namespace art::greeter {

namespace tenor {

constexpr Hue coat{0xffdc9c, 0xd88c44, 0x6a3414}, pale{0xfffaec, 0xffe6c0, 0xc8986c}, tails{0x8a90e0, 0x2c3280, 0x0c0e34},
    red{0xff8a90, 0xe01c40, 0x5a0418}, shirt{white, 0xf6f2ff, 0xa8a0c8};

void face(Figure& p) {
    const Point nose{0, -272};
    // All features are offsets from the nose, so the face moves as a whole with that one point.
    // The third argument makes a point a sharp one instead of a smooth one.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(nose + Point{x, y}, sharp); };
    // The ears come before the head because their centres lie just inside its edge; the head then
    // hides the inner part of each disc.
    for (const double side : {-1., 1.})
        p.add(matter::fur, disc(at(side * 54, -50), 24), lit(at(side * 54, -50), 26, coat), painted(disc(at(side * 51, -45), 14), 0xf0a088));
    Clay(p).mass(oval(at(0, -16), 70, 60), .75).mass(oval(at(0, 34), 46, 40), .8).mass(oval(at(-50, 18), 26, 26), .7).mass(oval(at(50, 18), 26, 26), .7)
        .mass(oval(at(0, 6), 33, 22), .9)
        .finish(matter::fur, all({filled(lit(at(-6, -10), 88, coat)), painted(oval(at(0, 34), 45, 43), pale.body), dab(at(0, 8), 36, 24, pale.light)}));
    for (const double side : {-1., 1.}) {
        p.smudge(oval(at(side * 52, 16), 13, 9), {0xff5a5a, .5}, 4);
        merryEye(p, {.at = at(side * 30, -26), .size = 14.5, .iris = 0x8a4a1c, .lid = coat.body, .gaze = {-.16, .06}, .hooded = .08, .lean = side * -.1});
        p.mark(strand({at(side * 16, -51), at(side * 32, -58), at(side * 47, -49)}, 7, 4), coat.deep);
    }
    laugh(p, {.lip = {at(-29, 25), at(-15, 30), at(0, 24), at(15, 30), at(29, 25)}, .depth = 46, .teeth = .14});
    // Drawn after the muzzle and mouth so that it lies on top. Only the two upper outer points are
    // sharp.
    p.add(matter::wax, blob({at(-18, -6, corner), at(0, -12), at(18, -6, corner), at(8, 9), at(-8, 9)}), lit(at(0, -4), 18, {0x9a7a8a, 0x3a1c28, 0x12060c}));
}

}  // namespace tenor

// A bear from the waist up. One paw lies on the rail, and the other is stretched out to the audience.
void singingBear(Figure& p) {
    using namespace tenor;
    // Shirt, waistcoat and seam are painted into the finish of the body and not added as parts.
    // Their order matters, since the red has to cover the lower shirt.
    Clay(p).mass(blob("-46,-216 46,-216 80,-190 88,-120 86,-50 82,20 -82,20 -86,-50 -88,-120 -80,-190"), .7).finish(matter::cloth, all({
        filled(across({-90, -200}, {100, -20}, tails)),
        painted(blob("-44,-220 | 44,-220 | 50,-140 34,-60 0,-28 -34,-60 -50,-140"), across({-40, -200}, {44, -60}, shirt)),
        painted(blob("-52,-104 | 0,-66 52,-104 | 66,20 | -66,20"), across({-50, -100}, {60, 10}, red)),
        drawn(curve("0,-66 0,20"), alpha(red.deep, .8), 2.4)}));
    for (const double side : {-1., 1.})
        p.add(matter::silk, blob({{side * 38, -220, corner}, {side * 66, -196}, {side * 78, -160, corner}, {side * 62, -150, corner}, {side * 66, -126}, {side * 44, -74, corner}, {side * 48, -150}}),
              across({side * 50 - 16, -200}, {side * 50 + 20, -90}, {0xa8b0ff, 0x4a54b8, 0x1a2060}));
    for (const double y : {-150., -122.}) p.add(matter::gem, disc({0, y}, 5), 0x14a0ff);
    for (const double y : {-44., -14.}) p.add(matter::cast(metal::gold), disc({10, y}, 5));
    // The paw precedes its arm so that the white cuff closes over the wrist. It is drawn by
    // itself, which is why the arm asks for Palm::none.
    raisedPaw(p, {{-112, -104}, {-116, -108}, {-124, -114}}, 42, lit({-134, -122}, 48, coat), 0xff9a90);
    raisedArm(p, {.joints = {{-76, -168}, {-100, -70}, {-118, -108}}, .width = 52, .cloth = tails, .skin = coat.body, .cuff = white, .palm = Palm::none, .sleeve = 1});
    posed(p, face, {0, -216}, {-4, -220}, -.1);
    bow(p, {-2, -206}, 30, 0xffffff);
    // Its cloth is lighter than the tails, which sets the sleeve off from the body it crosses.
    raisedArm(p, {.joints = {{76, -168}, {112, -96}, {70, -44}}, .width = 52, .cloth = {0xa8b0ff, 0x3c44a0, 0x12164c}, .skin = coat.body, .cuff = white, .palm = Palm::none, .sleeve = 1});
    for (const auto& [x, y, lean, zoom] : {std::tuple{-104., -330., -.2, 1.2}, {-76., -376., .14, 1.4}, {-120., -396., -.1, 1.2}}) musicNote(p, {x, y}, lean, zoom);
}

}  // namespace art::greeter
