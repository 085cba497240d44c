// The jaguar, who rules the old steps.
#include "media/parts/BeastHead.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

static constexpr Colour gold = 0xffb428, cream = 0xfff6dc, ink = 0x28140c;

// Open rings, with a warm middle.
static std::function<Colour(Vec, Colour)> rosettes(double size) {
    // The size is copied into the returned function, which may be called long after this one has
    // ended. It looks only at x and y, so the rings are laid through the body from the front.
    return [size](Vec p, Colour before) {
        // Rows are 1.8 sizes high, and odd ones move by half a cell. With size 7.6, y = 20 gives
        // row 1 and so a shift. abs is needed for negative rows, where fmod would return -1 for an
        // odd one and the shift would be lost.
        const double row = std::floor(p.y / size / 1.8), shift = std::fmod(std::abs(row), 2) < 1 ? 0 : 1;
        // Within a cell x runs from -1 to 1 and y from -.9 to .9, both in sizes, so rings stay
        // round. They end at .7, and the wobble moves them by .16 at most, so the cell's edge does
        // not cut them.
        const double cell = std::floor(p.x / size / 2 + shift / 2), x = (p.x / size / 2 + shift / 2 - cell - .5) * 2, y = (p.y / size / 1.8 - row - .5) * 1.8;
        const double wobble = .16 * std::sin(cell * 5 + row * 3), off = std::hypot(x + wobble, y), way = std::atan2(y, x + wobble);
        if (before.b > .62) return before;  // none on the pale throat and belly
        if (off < .36) return mix(before, 0xc85c08, .7);
        // Times 3 opens three gaps, together about a third of the ring; cell and row turn them, so
        // that neighbours differ.
        return off < .7 && std::sin(way * 3 + cell * 2 + row) > -.55 ? ink : before;
    };
}

static void jaguarsHead(Sculpture& sculpture, const Joint& head, double u, double closed, double roar) {
    Mass& fur = beastHead(sculpture, {.joint = head, .size = u, .coat = gold, .mask = cream, .nose = 0xe86878, .iris = 0x38b838, .muzzle = .38, .broad = 1.25, .cheeks = .2, .ears = Ears::round, .ear = .86, .within = 0xffd0b0, .eye = 1.12,
                                      .closed = closed, .stern = .24, .laugh = .5 + .6 * roar, .fangs = 1.2}).on(head);
    for (const double side : {-1., 1.}) fur.dye(Vec{side * .42, -.44, .7} * u, Vec{.2, .12, .5} * u, cream, .3, side * .3);
    // The spots keep to the brow above -.42 u and the sides beyond .66 u, which leaves the face
    // clear. The rosettes are built once, in the capture, and not for every point.
    fur.pattern([u, spots = rosettes(.15 * u)](Vec p, Colour before) { return p.z < u * .9 && (p.y < -.42 * u || std::abs(p.x) > .66 * u) ? spots(p, before) : before; });
    Mass& whiskers = sculpture.mass(finish::horn, 0).on(head);
    for (const double side : {-1., 1.})
        for (const double low : {0., 1., 2.}) whiskers.limb(Vec{side * .42, .42 + low * .06, 1.1} * u, .022 * u, Vec{side * 1.36, .3 + low * .2, 1} * u, .01 * u, white);
}

static void necklace(Sculpture& sculpture, Vec middle, double half, double bead) {
    const Colour stones[] = {0x18d898, 0xffc830, 0x20a0f0};
    Mass& string = sculpture.mass(finish::lacquer, 0);
    // Beads stand about 1.8 radii apart, so they overlap a little. With half 33 and bead 5 this is
    // 11 steps, hence 12 beads. It must not come to 0, since angle divides by it.
    const int count = int(pi * half / bead / 1.8);
    for (int i = 0; i <= count; i++) {
        const double angle = pi * i / count;
        string.ball(middle + Vec{-std::cos(angle) * half, std::sin(angle) * half * .4, std::sin(angle) * half * .9}, bead, stones[i % 3]);
    }
    sculpture.mass(finish::metal, 0).ball(middle + Vec{0, half * .62, half * .94}, Vec{bead * 2.2, bead * 2.2, bead}, 0xffc838);
    sculpture.mass(finish::lacquer, 0).ball(middle + Vec{0, half * .62, half * .94 + bead * .6}, Vec{bead * 1.5, bead * 1.5, bead}, 0x10b888);
}

// On his pedestal, one paw ready to strike.
void jaguar(Figure& figure, double phase) {
    const double strike = pulse(phase, 2), tip = 6 * swing(phase);
    figure.add(matter::stone, together({plate(30, 268, 90, 110), plate(14, 248, 122, 24, 3), plate(18, 356, 114, 22, 3)}), down(248, 378, {0xc8d0b0, 0x68785c}),
               drawn(curve("42,344 | 42,286 | 108,286 | 108,344 | 58,344 | 58,302 | 92,302 | 92,328 | 75,328 | 75,316"), {0x283420, .7}, 4.4));
    sprig(figure, "24,366 20,320 28,274", 22, summerGreen, swing(phase));
    Sculpture sculpture;
    Mass& body = sculpture.mass(finish::fur, 12);
    body.ball({75, 206, -10}, {42, 46, 36}, gold).ball({75, 146, -4}, {38, 44, 32}, gold);
    for (const double side : {-1., 1.}) body.ball({75 + side * 36, 220, 4}, {25, 31, 26}, gold).ball({75 + side * 42, 246, 24}, {20, 10, 18}, gold);
    // Only the last two points of the tail take tip, so its end moves while the root stays on the
    // body.
    body.chain({{{108, 228, -16}, 9}, {{138, 226, -14}, 8}, {{140, 196, -10}, 7}, {{130, 174 - tip, -8}, 7}, {{137, 154 - tip, -6}, 6}}, gold);
    // The cream comes first: rosettes leaves points alone whose blue is above .62, which holds for
    // cream (.86) but not for gold (.16).
    body.dye({77, 170, 36}, {18, 62, 26}, cream, .3).pattern(rosettes(7.6));
    paw(sculpture, {}, {.from = {50, 142, 14}, .elbow = {44, 190, 26}, .to = {54, 236, 34}, .width = 30, .coat = gold, .foot = cream, .way = {0, .7, .7}, .claws = true});
    // Only this paw strikes: at a strike of 1 its end rises from 128 to 110 and its elbow from 166
    // to 158.
    paw(sculpture, {}, {.from = {106, 142, 14}, .elbow = {134, 166 - 8 * strike, 28}, .to = {124, 128 - 18 * strike, 46}, .width = 30, .coat = gold, .foot = cream, .claws = true});
    necklace(sculpture, {75, 104, 0}, 33, 5);
    jaguarsHead(sculpture, Joint({75, 60, 16}, {.turn = -.2, .nod = -.05 * strike, .tilt = .05 + .03 * swing(phase)}), 43, moment(phase, .5, .3), .4 + .5 * strike);
    sculpture.put(figure);
}

// Both paws out, claws and all.
void roaringJaguar(Figure& figure) {
    Sculpture sculpture;
    Mass& body = sculpture.mass(finish::fur, 16);
    body.ball({88, 290, -16}, {62, 72, 50}, gold).ball({88, 236, -10}, {54, 48, 42}, gold).chain({{{132, 326, -20}, 14}, {{178, 318, -18}, 12}, {{190, 276, -14}, 11}, {{178, 240, -10}, 9}}, gold);
    body.dye({90, 292, 36}, {36, 66, 40}, cream, .3).pattern(rosettes(12));
    paw(sculpture, {}, {.from = {46, 228, 10}, .elbow = {20, 204, 24}, .to = {28, 146, 40}, .width = 42, .coat = gold, .foot = cream, .claws = true});
    paw(sculpture, {}, {.from = {132, 232, 10}, .elbow = {166, 252, 30}, .to = {158, 206, 54}, .width = 42, .coat = gold, .foot = cream, .claws = true});
    necklace(sculpture, {88, 208, -8}, 46, 7);
    jaguarsHead(sculpture, Joint({92, 150, 24}, {.turn = .22, .nod = -.08, .tilt = -.06}), 52, 0, 1);
    sculpture.put(figure);
}

}  // namespace art::slot_esquavar
