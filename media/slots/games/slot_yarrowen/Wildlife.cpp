// The heron, the carp and the cat of the garden, on the reels and beside what is won.
#include "media/parts/BeastBody.h"
#include "media/parts/Carps.h"
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fowl.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"

namespace art::slot_yarrowen {

static constexpr Colour plumes = 0xf4f8ff, slate = 0x3c5ca8, ink = 0x1c2c64;

// Joined to the neck at (0, .9) half widths below its middle.
static void heronHead(Sculpture& heron, const Joint& joint, double size, double open, double closed) {
    // All offsets below are multiplied by `size`, so the same head fits the reel at 24 and the
    // large picture at 33.
    Mass& head = fowlHead(heron, {.joint = joint, .size = size, .plumage = plumes, .beak = 0xffa818, .length = 2.7, .deep = .32, .open = open,
                                  .iris = 0xffc000, .eye = 1.1, .closed = closed, .stern = .16});
    for (const double side : {-1., 1.}) {
        head.dye(Vec{side * .7, -.62, .1} * size, Vec{.5, .36, .9} * size, ink, .2);
        // A crest plume on each side, running back from the head and tapering from .17 to .03 of
        // the size, which is about 4 to .7 at size 24.
        heron.mass(finish::feather).on(joint).chain({{Vec{side * .44, -.7, -.3} * size, .17 * size}, {Vec{side * .6, -1.1, -1.3} * size, .15 * size},
                                                     {Vec{side * .7, -.7, -2.6} * size, .03 * size}}, ink);
    }
}

// Before the evening sun, so near that only head, neck and folded wing fit in.
void heron(Figure& figure, double phase) {
    // `dip` moves both the last point of the neck and the joint of the head. The two must share
    // it, or the head would part from the neck.
    const double dip = 3 * swing(phase, 2), lift = pulse(phase, 2);
    figure.add(matter::enamel, disc({84, 54}, 50), around({74, 40}, 76, {0xffd070, 0xff6c40, 0xd02830}));
    Sculpture heron;
    Mass& body = heron.mass(finish::feather, 12);
    body.ball({104, 116, -6}, {42, 32, 26}, plumes)
        .chain({{{84, 116, 6}, 20}, {{66, 92, 12}, 16}, {{70, 72, 12}, 13}, {{86, 56, 8}, 13}, {{86, 40 + dip, 6}, 13}}, plumes);
    // Six feathers, each step of i lying 3 further right, 6 lower and 2 further back, so the upper
    // ones overlap the lower. Slate and a lighter tone take turns, and `lift` raises the wing by
    // up to 6 per unit while it flattens the angle.
    for (int i = 5; i >= 0; i--)
        heron.mass(finish::feather, 2).ball({112. + i * 3, 92. + i * 6 - lift * 6, 18. - i * 2}, {26, 7.5, 5}, i % 2 ? slate : mix(slate, white, .35),
                                            .28 + i * .1 - lift * .25);
    heronHead(heron, Joint({84, 37 + dip, 12}, {.turn = -.72, .nod = .1, .tilt = -.05}), 24, .1 * lift, moment(phase, .5, .2));
    // Puts the heron on top of the sun added before. The name plate comes after it so that it lies
    // across the body.
    heron.put(figure);
    nameplate(figure, "WILD", wildGreen, metal::seaSilver, {75, 118});
    figure.outline({0x141830, .95});
}

void carp(Figure& figure, double phase) {
    // Both ripples grow by the same amount and so stay 14 apart.
    for (const double radius : {50., 64.}) figure.mark(drawn(arc({72, 66}, radius + 4 * pulse(phase), 1.5, 3), {0xa8ecff, .9}, 2.6));
    Sculpture carp;
    leapingCarp(carp, {.coat = 0xfffaf4, .patch = 0xff4a0c, .fin = 0xff7838, .beat = swing(phase, 2), .closed = moment(phase, .5, .16)});
    carp.put(figure);
    figure.outline({0x3c1008, .95});
}

// A still picture, laid out for 300 by 340, the size that `dress` hands over when it pastes it.
// The umbrella goes in first and stands behind the bird.
void heronCheers(Figure& figure) {
    zoomed(figure, {75, 16}, {88, 12}, .84, [](Figure& it) { sideUmbrella(it, 0xe82c28, 1, 0); }, .05);
    Sculpture heron;
    // The far wing, 30 behind the middle of the body and widely spread with seven feathers. The
    // near one below is joined 44 in front of it and stays half folded.
    fowlWing(heron, {}, {.shoulder = {60, 226, -30}, .length = 130, .side = -1, .angle = 1.2, .spread = 1.5,
                         .near = 0xa8bcec, .middle = slate, .far = ink, .feathers = 7});
    Mass& body = heron.mass(finish::feather, 16);
    body.ball({84, 292, 0}, {54, 72, 42}, plumes)
        .chain({{{88, 240, 8}, 36}, {{62, 196, 14}, 21}, {{66, 160, 14}, 17}, {{84, 132, 10}, 16}, {{86, 104, 6}, 16}}, plumes);
    fowlWing(heron, Joint({62, 236, 44}, {.tilt = -.1}), {.shoulder = {}, .length = 100, .side = -1, .angle = -1.2, .spread = .5,
                                                          .near = 0xa8bcec, .middle = slate, .far = slate, .feathers = 5});
    // `body` is used again here after more masses have joined the heron, so the reference must
    // stay valid while the sculpture grows. The tips of the breast feathers alternate between y =
    // 270 and 284, since % and * are done before +.
    for (int i = 0; i < 5; i++) body.blend(4).limb({74. + i * 9, 216. + i * 6, 30}, 6, {88. + i * 9, 270. + i % 2 * 14, 46}, 1, white);
    heronHead(heron, Joint({88, 98, 12}, {.turn = .7, .nod = .02, .tilt = -.06}), 33, .6, 0);
    heron.put(figure);
}

void catCheers(Figure& figure) {
    constexpr Colour ginger = 0xff9a28, cream = 0xfff2dc, stripe = 0xc04c08;
    Sculpture cat;
    // The sine is above .5 for a third of its period, so the tail gets stripes about 7 high that
    // repeat every 21. The marks of the body use .28 in place of .3 and come out slightly wider.
    cat.mass(finish::fur, 8).chain({{{236, 322, -30}, 15}, {{282, 290, -30}, 15}, {{272, 236, -30}, 14}, {{286, 190, -26}, 11}}, ginger)
        .pattern([=](Vec at, Colour before) { return std::sin(at.y * .3) > .5 ? mix(before, stripe, .8) : before; });
    beastBody(cat, {.coat = ginger, .belly = cream, .foot = cream,
                    .marks = [=](Vec at, Colour before) { return std::sin(at.y * .28) > .5 ? mix(before, stripe, .8) : before; }});
    const Joint head({204, 130, 34}, {.turn = -.3, .nod = .02, .tilt = -.1});
    Mass& fur = beastHead(cat, {.joint = head, .size = 54, .coat = ginger, .mask = cream, .nose = 0xff6c88, .iris = 0x58c838, .muzzle = .18,
                                .broad = .95, .cheeks = .28, .ears = Ears::pointed, .ear = .84,
                                .eye = 1.2, .laugh = 1});
    fur.on(head).pattern([=](Vec at, Colour before) {
        // Turns the place into units of the head, so 54 must equal `.size` above. The absolute
        // value makes both halves of the face alike.
        const double x = std::abs(at.x) / 54, y = at.y / 54;
        // On the brow the cosine leaves three stripes: one in the middle up to .057 on either
        // side, and one on each side from about .20 to .32. The limit on z below keeps the back of
        // the head plain.
        const bool brow = y < -.42 && x < .34 && std::cos(x * 24) > .2, cheek = x > .72 && y > -.3 && std::sin(y * 15) > .4;
        return (brow || cheek) && at.z > -10 ? mix(before, stripe, .8) : before;
    });
    cat.mass(finish::silk).chain({{{168, 180, 20}, 6}, {{186, 190, 44}, 7}, {{206, 192, 48}, 7}, {{236, 184, 26}, 6}}, 0xe8281c);
    cat.mass(finish::metal, 1).ball({198, 202, 56}, 12, 0xffc030);
    cat.put(figure);
    // Whiskers are drawn on the flat figure and not in the sculpture, so they must follow `put`,
    // or the fur would cover them.
    whiskers(figure, {196, 146}, 62);
}

}  // namespace art::slot_yarrowen
