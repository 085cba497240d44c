/*
 * Paints the two figures that cheer at a win, a diver with her pearl and an octopus hung with
 * pearls, and stores them in the game's look. The diver starts from an Actor that gives the
 * measures for limbs and clothes, and her helmet is drawn in its own larger measure and scaled
 * onto the body. The octopus is laid out in plain coordinates instead, with one skin paint shared
 * by its head and arms. In both, later calls cover earlier ones, so what lies behind has to be
 * painted first.
 */
#include "media/parts/Strides.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

void helmet(Figure& figure, const Face& her) {
    figure.add(matter::cast(metal::copper), disc(her.centre, 62));
    figure.mark(disc(her.centre, 47), around(her.centre, 47, {0x9ce8ff, 0x2878b8}));
    // Hair and face are drawn on a figure of their own and then placed through the clip, which
    // cuts off the locks that float past the window. The ring added later, at 52, hides the cut
    // edge.
    figure.mark(clipped(disc(her.centre, 46), [&](cairo_t* c) {
        Figure inside(c, Area{20, 60, 140, 150});
        for (int i = 0; i < 7; i++)  // the diver's hair floats
            lock(inside, {{86. + (i - 3) * 7, 104}, {86. + (i - 3) * 19, 78. + std::abs(i - 3) * 13}, 13, (i - 3) * -4., 0x9c3010, 0xffa050});
        face(inside, her);
        partedHair(inside, her, {0xffa050, 0xc04c18, 0x6c2008}, .3);
        place(c, inside.canvas);
    }));
    figure.mark(drawn(arc(her.centre, 38, 3.5, 4.4), {0xffffff, .75}, 7));
    ring(figure, her.centre, 52, 10, metal::gold);
    // Ten steps of pi / 5 make the full circle, so the bolts are evenly spaced. The .3 merely
    // turns the whole set.
    for (int i = 0; i < 10; i++) rivet(figure, her.centre + dial(i * pi / 5 + .3, 52), 4, metal::copper);
    for (const double side : {-1., 1.}) figure.add(matter::forged(metal::gold, 4), oval(her.centre + Point{side * 63, 0}, 9, 17));
    figure.add(matter::forged(metal::copper, 6), blob("30,196 | 58,184 86,180 114,184 142,196 | 134,222 86,230 38,222 |"));
    for (const double x : {48., 74., 98., 124.}) rivet(figure, {x, 206}, 6, metal::gold);
}

// The diver holds up the pearl that she has found.
void cheekyDiver(Figure& figure) {
    constexpr Hue suit{0xffd080, 0xd88830, 0x6c3408}, lead{0xe0b088, 0xa05c30, 0x48200c};
    const Face her{.centre = {86, 130}, .size = 41, .skin = 0xf8bc8c, .blush = 0xff6848, .lips = 0xd02840, .iris = 0x18a0b8, .lidColour = 0xd89070,
                   .eyeSize = .82, .smile = 1, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                   .chin = .1, .brows = 1.4, .mood = Mood::laughing, .turn = .3};
    constexpr double inside = .76;  // how much the helmet is scaled down to fit the body
    // No face is painted from this Actor. Its centre tells where the helmet goes, and the face
    // that is seen is her, behind the window.
    const Actor body{.face = {.centre = {84, 112}, .size = 24, .skin = 0xe84838, .man = true, .turn = 0}, .hips = {-.1, 4.5}, .build = 1.3};
    const double u = body.u();
    for (const double side : {1., -1.}) stride(figure, body, {.side = side, .ankle = {side * .95, 12.2}, .toes = side > 0 ? .2 : pi - .2, .width = 1.9}, suit, lead);
    // The paint and the folds are placed by body.at and u, so they stay on the suit if the build
    // or the hips change.
    figure.add(matter::cloth, body.covering(toTheThroat, 1.12, 1.04), across(body.at(-1, 0), body.at(1.3, 1), suit),
               folds(body.at(0, .2), 1, u * 6, 7, alpha(suit.deep, .4), alpha(suit.light, .4)));
    figure.add(matter::hide, wire({body.at(-1, .84), body.at(0, .9), body.at(1, .84)}, u * .4), 0x8c4820);
    for (const double x : {-.7, .7}) figure.add(matter::forged(metal::copper, 3), plate(body.at(x, .88).x - u * .36, body.at(x, .88).y - u * .3, u * .72, u * .8, 3));
    figure.add(matter::cast(metal::gold), ring(body.at(0, .89), u * .36, u * .2));
    drawArm(figure, body, {.side = -1, .hand = {-1.6, 3.7}, .sleeve = .9, .flare = 1.2, .cloth = suit, .cuff = 0xffd050, .thumb = -1});
    // Comes after the suit and the collar straps, so that the helmet's copper collar lies over
    // them. The raised arm follows later and may pass in front of the helmet.
    zoomed(figure, her.centre, body.face.centre - Point{0, 12}, inside, [&](Figure& figure) { helmet(figure, her); });
    const ArmPose lifts{.side = 1, .hand = {2.9, -.4}, .grasp = Grasp::closed, .sleeve = .9, .flare = 1.2, .cloth = suit, .cuff = 0xffd050};
    // The y axis points down, so this is 26 above the grip. With a radius of 19 the pearl's lower
    // edge stays 7 above that point, and the hand painted afterwards reaches up to it.
    const Point found = gripOf(body, lifts) - Point{0, 26};
    pearl(figure, found, 19, 0xfff0f4);
    figure.lamp(found, 38, {0xffffff, .7});
    drawArm(figure, body, lifts);
    for (const auto& [at, size] : {std::pair{Point{122, 62}, 8.}, {{134, 42}, 6.}, {{126, 26}, 4.}}) bubble(figure, at, size);
}

static void octopusWithPearls(Figure& figure) {
    // One gradient about a single centre serves head and arms alike, so the light falls across the
    // whole animal and no joint shows a break in colour.
    const Paint skin = around({60, 90}, 220, {0xffb0d0, 0xf04890, 0x881060});
    const auto arm = [&](const Line& path, double width) {
        figure.add(matter::wax, strand(path, width, 9), skin);
        for (const Point at : placesAlong(path, 17)) figure.mark(disc(at, 4.4), 0xffd8e4);
    };
    // These two arms are painted before the head and so pass behind it. The three after the head
    // lie in front.
    arm({{60, 230}, {16, 226}, {8, 176}, {26, 138}}, 34);
    arm({{112, 230}, {162, 230}, {170, 184}, {156, 150}}, 34);
    // The pearls rest on the tips of the raised arms: this one has its middle at y 118 and a
    // radius of 20, so it ends at 138, where the first arm stops.
    pearl(figure, {26, 118}, 20);
    pearl(figure, {152, 130}, 22, 0xffe8c0);
    figure.add(matter::wax, blob("86,48 134,64 150,112 134,166 118,198 124,252 | 48,252 | 54,198 38,166 22,112 38,64"), skin,
               spots(26, {30, 50}, {140, 110}, 3, 7, {0xffd0e4, .6}));
    arm({{70, 240}, {34, 264}, {22, 300}, {50, 322}}, 38);
    arm({{104, 240}, {150, 262}, {180, 300}, {214, 304}}, 38);
    arm({{88, 244}, {96, 290}, {130, 322}}, 40);
    for (const double side : {-1., 1.}) {
        livelyEye(figure, {86 + side * 24, 142}, 20, 0x18a0c0, 0xe83c84, {.2, 0}, .06);
        figure.smudge(oval({86 + side * 40, 172}, 10, 7), {0xffd060, .6}, 3);
    }
    laughingMouth(figure, {86, 180}, 24, .9);
    pearl(figure, {210, 292}, 15);
    // The crown tilts about (86, 50). The pearls on its brim are not turned with it, but 16 from
    // that point the tilt amounts to about 2, well within their radius of 5.
    const auto crown = [&](const Shape& shape) { return turned(shape, {86, 50}, .12); };
    figure.add(matter::cast(metal::gold), crown(facet("58,58 52,22 70,38 86,12 102,38 120,22 114,58")));
    for (const double x : {70., 86., 102.}) pearl(figure, {x, 50}, 5);
}

void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(cheekyDiver, 0x28100a);
    // The octopus is mirrored as a whole after it is drawn, so its coordinates above are those of
    // the unmirrored picture.
    look.companion = mirrored(cheering(octopusWithPearls, 0x38042c), 150);
}

}  // namespace art::slot_quillomar2
