// A bull in full gallop, and the matador who lets him pass.
#include "media/multiplayer/games/casino_groupbull_multiplayer/Duel.h"

#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Garments.h"
#include "media/parts/Ground.h"
#include "media/parts/Oxen.h"
#include "media/parts/Smoke.h"
#include "media/parts/Strides.h"

namespace art::casino_groupbull_multiplayer {

static void dust(cairo_t* c, Point at, double size, int seed) {
    Layer cloud(c, Area{at.x, at.y, 0, 0}.grown(size * 1.2));
    vapour(cloud, {.middle = at, .halfWidth = size, .halfHeight = size * .42, .lit = 0xfff0cc, .shaded = 0xc88c4c, .strength = .9, .seed = seed});
    cloud.put(c);
}

// In full gallop, his horns already lowered.
static void chargingBull(Figure& figure) {
    constexpr Colour coat = 0xd8581c, far = 0x98381c, dark = 0x3c1812;
    constexpr Finish hide{.gloss = .3, .focus = 14, .fuzz = .35, .flesh = .25};
    Sculpture bull;
    const auto leg = [&](Mass& mass, Vec hip, Vec knee, Vec foot, double thick, Colour colour) {
        const Vec fetlock = between(knee, foot, .82);
        mass.limb(hip, thick, knee, thick * .52, colour).limb(knee, thick * .5, fetlock, thick * .32, colour);
        bull.mass(finish::horn, 1).limb(fetlock, thick * .4, foot, thick * .5, 0x2c1c20);
    };
    Mass& behind = bull.mass(hide, 5);
    leg(behind, {374, 446, -18}, {404, 474, -20}, {390, 500, -20}, 13, far);
    leg(behind, {292, 450, -18}, {278, 482, -20}, {250, 500, -20}, 15, far);
    Mass& body = bull.mass(hide, 9);
    body.ball({288, 440, 0}, {31, 28, 26}, coat).ball({332, 442, 0}, {48, 28, 26}, coat).ball({372, 432, 0}, {38, 36, 30}, coat).limb({380, 428, 0}, 26, {410, 436, 4}, 20, coat).dye({372, 396, 0}, {34, 14, 40}, dark, .6);
    leg(body.blend(5), {382, 452, 18}, {424, 470, 20}, {444, 498, 20}, 15, coat);
    leg(body, {284, 450, 18}, {264, 478, 20}, {226, 494, 20}, 18, coat);
    bull.mass(hide, 2).chain({{{262, 430, 0}, 4}, {{240, 420, 0}, 3}, {{238, 396, 0}, 2.4}}, coat).ball({241, 386, 0}, {6, 11, 6}, dark, .3);
    oxHead(bull, {.joint = Joint({420, 430, 16}, {.turn = .72, .nod = .2, .tilt = -.12}), .size = 21, .coat = coat, .muzzle = 0xffc8a0, .tuft = dark, .iris = 0xd02010, .stern = .55, .laugh = 0, .ring = true});
    bull.put(figure);
}

// A matador on his toes, who lets the cape fly past his hip.
static void matador(Figure& figure) {
    constexpr Hue suit{0x8ac8ff, 0x2c58c8, 0x102c78}, leather{0x686880, 0x282838, 0x101018};
    const double u = 7.7;
    const Actor who{.face = {.centre = {628, 411}, .size = u, .skin = 0xf0b88c, .iris = 0x3a2414, .eyeSize = .8, .smile = .7, .man = true, .skull = Skull::square,
                             .nose = Nose::hooked, .chin = .14, .turn = -.4},
                    .hair = {hairHue::black, Cut::cropped, -.4}, .tilt = -.1, .hips = {-.9, 4.4}, .shoulders = .3, .belly = -.7, .build = 1.05};
    const auto at = [&](double x, double y, bool sharp = false) { return Node(who.neck() + Point{x, y} * u, sharp); };
    body(figure, who);
    for (const Stride& leg : {Stride{1, {2.9, 10.5}, .4, 1}, Stride{-1, {-2.3, 10.8}, 2.9, -1}}) {
        stride(figure, who, leg, suit, leather);
        const auto [hip, knee, ankle] = bones(who, leg);
        figure.add(matter::silk, strand({between(knee, ankle, .12), ankle}, u * 1.2, u * .74), 0xff9ab8);
        figure.mark(drawn(curve({between(hip, knee, .1), knee}), 0xffd45c, u * .3));
    }
    const Sleeves sleeves{.covered = .92, .cloth = suit, .cuff = white};
    sleevedArm(figure, who, {.side = 1, .hand = {-1.6, 2.9}, .grasp = Grasp::closed}, sleeves);
    clothe(figure, who.torso(), matter::silk, who.covering(toTheThroat, 1.02), suit.body,
               all({painted(facet({who.at(-.42, -.06), who.at(.32, -.06), who.at(.1, .9), who.at(-.3, .9)}), white),
                    drawn(curve({who.at(-.1, 0), who.at(-.1, .66)}), 0xd8242c, u * .26),
                    drawn(together({curve({who.at(-.46, -.06), who.at(-.36, .9)}), curve({who.at(.36, -.06), who.at(.16, .9)})}), 0xffd45c, u * .34)}));
    figure.add(matter::silk, wire({who.at(-1, .92), who.at(1, .92)}, u * .5), 0xd8242c);
    for (const double side : {-1., 1.}) figure.add(matter::forged(metal::gold, 2), oval(who.shoulder(side), u * .8, u * .5, side * .5));
    head(figure, who);
    moustache(figure, who.face, hairHue::black);
    const auto crown = [&](double x, double y, bool sharp = false) { return Node(onHead(who.face, x, y), sharp); };
    figure.add(matter::fur, blob({crown(-1.02, -.62, true), crown(-1.34, -1.1), crown(-.6, -1.5), crown(.6, -1.5), crown(1.34, -1.1), crown(1.02, -.62, true),
                                  crown(0, -.84)}), 0x2c2838);
    const Shape cape = blob({{at(-2.6, 1.1), corner}, at(-6, .6), {at(-10.4, 2), corner}, at(-12.4, 5), at(-15, 7.4), {at(-14, 10), corner}, at(-10.6, 9.4), at(-7.4, 10),
                             at(-4.4, 9), {at(-1.8, 9.8), corner}, at(-2.4, 5.4)});
    figure.add(matter::silk, cape, along(at(-14, 10), at(-2, 1), {0xb0102c, 0xff4a54, 0xd0182c}),
               all({folds(at(-4.4, .2), 1.5, u * 14, 11, {0x5a0418, .5}, {0xffb0a0, .5}),
                    drawn(curve({at(-15, 7.4), {at(-14, 10), corner}, at(-10.6, 9.4), at(-7.4, 10), at(-4.4, 9), {at(-1.8, 9.8), corner}}), 0xffd45c, u * .8)}));
    sleevedArm(figure, who, {.side = -1, .hand = {-3.9, 1.4}, .grasp = Grasp::closed}, sleeves);
}

// Where the hands will lie, these two play until then.
void duel(cairo_t* c) {
    for (const auto& [x, wide] : {std::pair{336., 112.}, {622., 40.}, {552., 44.}}) contactShade({x, 506}, wide, 7, {0x4a2008, .6})(c);
    dust(c, {250, 488}, 52, 3);
    Figure bull(c, Area{216, 366, 260, 154});
    chargingBull(bull);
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
