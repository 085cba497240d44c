// A galloping bull, and the matador who lets him pass.
#include "media/multiplayer/games/casino_groupbull_multiplayer/Duel.h"

#include "media/paint/Clay.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"
#include "media/parts/Garments.h"
#include "media/parts/Ground.h"
#include "media/parts/Smoke.h"
#include "media/parts/Strides.h"

namespace art::casino_groupbull_multiplayer {

// Paints one arena scene, back to front, in the page's own coordinates. duel lays ground shade and
// a first puff of dust, builds the bull and then the man on canvases of their own, and outlines
// each one before placing it. Puffs painted between the two figures lie over the bull's hooves and
// muzzle but under the man. Within a figure, parts added later cover earlier ones, so the order of
// the add and mark calls is the depth order. The shades sit at y 506, just under the feet, so
// moving a figure means moving its shade and dust too.
static void dust(cairo_t* c, Point at, double size, int seed) {
    // The area starts as a bare point and grows by 1.2 times the size on each side. For size 52
    // that is 62.4, against a half width of 52, which leaves the vapour a soft margin.
    Layer cloud(c, Area{at.x, at.y, 0, 0}.grown(size * 1.2));
    vapour(cloud, {.middle = at, .halfWidth = size, .halfHeight = size * .42, .lit = 0xfff0cc, .shaded = 0xc88c4c, .strength = .9, .seed = seed});
    cloud.put(c);
}

// A bull at full gallop with lowered horns.
static void chargingBull(Figure& figure) {
    const Colour light = 0xf09a50, body = 0xa84c1c, deep = 0x4c1c10;
    // The gradient runs from the back at y 400 to below the hooves at 506, so trunk and near legs
    // darken together towards the ground.
    const Paint hide = down(400, 506, {{0, light}, {.45, body}, {1, deep}});
    // Takes exactly four joints, from the top of the leg to the foot. A thickness of 32 narrows to
    // 16 at the second joint and to 9.6 at the foot. The discs fill the notches where two strands
    // meet at an angle.
    const auto leg = [](const Line& b, double thick) {
        return together({disc(b[0], thick * .5), strand({b[0], between(b[0], b[1], .5), b[1]}, thick, thick * .5), disc(b[1], thick * .25),
                         strand({b[1], b[2]}, thick * .5, thick * .3), strand({b[2], b[3]}, thick * .32, thick * .3), disc(b[3], thick * .16)});
    };
    const auto hoof = [&](Point fetlock, Point foot) {
        const double angle = angleOf(fetlock, foot);
        // Works in the hoof's own frame: out runs on from fetlock to foot, aside lies square to
        // it. The hoof therefore turns with the lower leg, from 1 before the foot to 9 beyond it.
        const auto at = [&](double out, double aside) { return polar(polar(foot, angle, out), angle + pi / 2, aside); };
        figure.add(matter::horn, blob({{at(-1, -4), corner}, {at(-1, 4), corner}, {at(8, 6), corner}, {at(9, 0)}, {at(8, -6), corner}}), 0x2c1a20);
    };
    // The tail comes before the trunk, which then covers its root at 266,434.
    figure.add(matter::hide, strand("266,434 246,426 236,410 248,398 240,388", 7, 3), body);
    for (const Point tip : Line{"228,384 232,376 242,374"}) lock(figure, {{242, 394}, tip, 5, 2, 0x2c1410, 0x6a3420});
    const Line farFore{"372,456 398,466 404,486 394,498"}, farHind{"300,456 286,474 266,482 252,500"}, fore{"380,452 412,460 432,480 446,496"},
        hind{"284,448 268,472 244,474 224,488"};
    // The far legs go in before the body, thinner than the near ones (28 against 32 and 38) and
    // darker, so that they recede behind it.
    for (const Line& far : {farFore, farHind}) {
        figure.add(matter::hide, leg(far, 28), mix(body, deep, .75));
        hoof(far[2], far[3]);
    }
    // This is the far horn. The head mass added next hides its root, while the near horn further
    // down is thicker, brighter and lies on top.
    figure.add(matter::horn, strand("402,420 408,402 424,396 440,400", 9, 1.4), down(394, 420, {0xd8c8a8, 0x8a7458}));
    // Trunk, near legs and head are masses of one clay body, so they share one surface and one
    // gradient without seams. Swellings and creases shape it before finish gives it the hide.
    Clay(figure).mass(blob("260,446 262,428 282,417 312,422 340,410 364,400 388,406 404,424 402,452 386,470 356,478 322,468 296,472 270,466"), .6)
        .mass(leg(fore, 32), .8).mass(leg(hind, 38), .8)
        .mass(blob("384,412 410,416 428,434 444,458 444,470 432,476 418,468 396,458"), .7)
        .swell(oval({364, 426}, 26, 22), 6).swell(oval({284, 440}, 20, 18), 5).swell(oval({382, 450}, 14, 16), 4)
        .crease(drawn(together({curve("346,424 352,446 346,466"), curve("328,432 332,448 328,462"), curve("312,434 314,448 308,462"), curve("400,424 394,442 402,456")}),
                      white, 2.4), 2.4, 1.4)
        .finish(matter::hide, filled(hide));
    // The hooves read the last two joints of the same lines that shaped the legs, so changing a
    // line moves both.
    hoof(fore[2], fore[3]);
    hoof(hind[2], hind[3]);
    figure.add(matter::fur, blob("372,402 | 392,398 408,410 | 404,420 408,430 | 394,424 380,420 |"), 0x3a1810);
    figure.add(matter::hide, leaf({396, 424}, {374, 418}, 6), body);
    figure.add(matter::horn, strand("406,424 418,408 438,406 456,414", 12, 1.6), down(404, 426, {0xfffaf0, 0xc8a070}));
    figure.add(matter::skin, blob("432,452 446,458 449,470 438,478 426,470"), 0xe8a888);
    figure.mark(oval({442, 464}, 2.6, 3.4, .5), 0x3a1010);
    // The arc sweeps pi + .8, about 3.94 of 6.28 radians, so the nose ring stays open where it
    // enters the muzzle.
    figure.add(matter::cast(metal::gold), arc({442, 476}, 6, -.6, pi + .2), white, drawn(arc({442, 476}, 6, -.6, pi + .2), white, 3));
    figure.mark(painted(blob("410,436 | 422,444 | 416,449 410,445"), white, painted(disc({417, 444}, 3), 0x6a0c08)));
    // The brow is marked after the eye, so it cuts across the upper edge and gives the bull his
    // glare.
    figure.mark(strand("406,431 415,435 425,444", 2, 4), 0x2c0c08);
}

// A matador on his toes, who lets the cape fly past his hip.
static void matador(Figure& figure) {
    constexpr Hue suit{0x8ac8ff, 0x2c58c8, 0x102c78}, leather{0x686880, 0x282838, 0x101018};
    // The unit for the whole man. Offsets from the neck are multiples of it: 15 units to the left
    // are 115.5. The face centre is absolute and stays put when u changes.
    const double u = 7.7;
    const Actor who{.face = {.centre = {628, 411}, .size = u, .skin = 0xf0b88c, .iris = 0x3a2414, .eyeSize = .8, .smile = .7, .man = true, .skull = Skull::square,
                             .nose = Nose::hooked, .chin = .14, .turn = -.4},
                    .hair = {hairHue::black, Haircut::cropped, -.4}, .tilt = -.1, .hips = {-.9, 4.4}, .shoulderDrop = .3, .spineBow = -.7, .build = 1.05};
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(who.neck() + Point{x, y} * u, sharp); };
    body(figure, who);
    for (const Stride& leg : {Stride{1, {2.9, 10.5}, .4, 1}, Stride{-1, {-2.3, 10.8}, 2.9, -1}}) {
        stride(figure, who, leg, suit, leather);
        // Asks for the joints of the very leg that stride has just drawn, so the stocking and the
        // gold stripe lie on it.
        const auto [hip, knee, ankle] = jointsOf(who, leg);
        figure.add(matter::silk, strand({between(knee, ankle, .12), ankle}, u * 1.2, u * .74), 0xff9ab8);
        figure.mark(drawn(curve({between(hip, knee, .1), knee}), 0xffd45c, u * .3));
    }
    const Sleeves sleeves{.covered = .92, .cloth = suit, .cuff = white};
    // This arm goes in before the jacket, which covers its shoulder. The other arm waits until the
    // cape is done.
    sleevedArm(figure, who, {.side = 1, .hand = {-1.6, 2.9}, .grasp = Grasp::closed}, sleeves);
    // Inside the jacket the shirt front comes first, then the tie, then two gold edges that run
    // just outside the shirt's sides and hide the seam.
    figure.add(matter::silk, who.covering(toTheThroat, 1.02), across(who.at(-1.2, 0), who.at(1.4, 1), suit),
               all({painted(facet({who.at(-.42, -.06), who.at(.32, -.06), who.at(.1, .9), who.at(-.3, .9)}), white),
                    drawn(curve({who.at(-.1, 0), who.at(-.1, .66)}), 0xd8242c, u * .26),
                    drawn(together({curve({who.at(-.46, -.06), who.at(-.36, .9)}), curve({who.at(.36, -.06), who.at(.16, .9)})}), 0xffd45c, u * .34)}));
    figure.add(matter::silk, wire({who.at(-1, .92), who.at(1, .92)}, u * .5), 0xd8242c);
    for (const double side : {-1., 1.}) figure.add(matter::forged(metal::gold, 2), oval(who.shoulder(side), u * .8, u * .5, side * .5));
    head(figure, who);
    moustache(figure, who.face, hairHue::black);
    // Maps points given relative to the face, so the hat follows the head's turn and tilt.
    const auto crown = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(who.face, x, y), sharp); };
    figure.add(matter::fur, blob({crown(-1.02, -.62, true), crown(-1.34, -1.1), crown(-.6, -1.5), crown(.6, -1.5), crown(1.34, -1.1), crown(1.02, -.62, true),
                                  crown(0, -.84)}), 0x2c2838);
    const Shape cape = blob({{at(-2.6, 1.1), corner}, at(-6, .6), {at(-10.4, 2), corner}, at(-12.4, 5), at(-15, 7.4), {at(-14, 10), corner}, at(-10.6, 9.4), at(-7.4, 10),
                             at(-4.4, 9), {at(-1.8, 9.8), corner}, at(-2.4, 5.4)});
    // The gold hem repeats the cape's lower points from -15, 7.4 to -1.8, 9.8. Change both
    // together, or the braid leaves the edge.
    figure.add(matter::silk, cape, along(at(-14, 10), at(-2, 1), {0xb0102c, 0xff4a54, 0xd0182c}),
               all({folds(at(-4.4, .2), 1.5, u * 14, 11, {0x5a0418, .5}, {0xffb0a0, .5}),
                    drawn(curve({at(-15, 7.4), {at(-14, 10), corner}, at(-10.6, 9.4), at(-7.4, 10), at(-4.4, 9), {at(-1.8, 9.8), corner}}), 0xffd45c, u * .8)}));
    // Added last, so that the closed hand lies over the cape it holds.
    sleevedArm(figure, who, {.side = -1, .hand = {-3.9, 1.4}, .grasp = Grasp::closed}, sleeves);
}

// The bull and the matador fill the place where the hands will lie. The client shows them until hands are dealt.
void duel(cairo_t* c) {
    // The first shade is broad and lies under the bull; the two narrow ones lie under the man's
    // feet.
    for (const auto& [x, wide] : {std::pair{336., 112.}, {622., 40.}, {552., 44.}}) contactShade({x, 506}, wide, 7, {0x4a2008, .6})(c);
    dust(c, {250, 488}, 52, 3);
    // The area bounds the canvas but doesn't shift the origin: chargingBull still draws at page
    // coordinates.
    Figure bull(c, Area{216, 366, 260, 154});
    chargingBull(bull);
    // The outline follows the finished silhouette, so it has to wait until the last part is in.
    bull.outline({0x200c08, .9}, 1.2);
    place(c, bull.canvas, 3);
    dust(c, {226, 502}, 36, 9);
    dust(c, {430, 506}, 28, 5);
    dust(c, {470, 474}, 16, 7);  // his breath
    Figure man(c, Area{486, 366, 210, 154});
    matador(man);
    man.outline({0x200c08, .9}, 1);
    place(c, man.canvas, 3);
}

}  // namespace art::casino_groupbull_multiplayer
