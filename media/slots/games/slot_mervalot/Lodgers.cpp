// What is kept in glass and clay; whoever wins sets it free.
#include "media/parts/Amphibians.h"
#include "media/parts/Cheering.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Mouths.h"
#include "media/parts/Plants.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

// Shared by the symbols and the cheering figures, so that a lodger keeps its colours when it is
// set free.
static constexpr Colour fire = 0xff5010, ember = 0xffc028, root = 0xe8b068, violet = 0x8c48e8;

// The same head serves in the flask and outside it. Only position, size, lids and laughter differ,
// so a change of its colours belongs here.
static AmphibianHead salamandersHead(const Joint& joint, double size, double closed, double laugh) {
    return {.joint = joint, .size = size, .skin = fire, .throat = 0xffc868, .spots = ember, .iris = 0xe0a010, .closed = closed, .laugh = laugh};
}

// The dye reaches twice as far in depth as across, so a spot still meets the skin when its z is
// only roughly right.
static void spotted(Mass& body, std::initializer_list<Vec> places, double radius) {
    for (const Vec at : places) body.dye(at, {radius, radius, radius * 2}, ember, .14);
}

// It hardly fits in any more.
void salamanderFlask(Figure& figure, double phase) {
    // The glass is painted under the animal, not over it. What makes the animal seem to be inside
    // are the rim, the shine and the bubbles, which are added after the sculpture has been put
    // into the figure.
    const Shape flask = together({oval({75, 74}, 54, 48), plate(61, 12, 28, 26)});
    const double wag = 3 * swing(phase, 2);
    figure.add(matter::wood, facet("62,2 88,2 85,18 65,18"), 0xc88848);
    figure.add(matter::glass, flask, around({75, 80}, 60, {0xd8ff78, 0x38d070, 0x087850}), painted(plate(0, 0, 150, 42), {0xc8fff0, .55}));
    Sculpture it;
    Mass& body = it.mass(finish::wet, 5);
    // The beads run from the neck around the curled body to the tip of the tail, and each holds a
    // place and a radius. Only the last two move with `wag`, so the tail beats while the body
    // stays still.
    body.chain({{{82, 68, 0}, 13}, {{54, 64, -2}, 13}, {{38, 82, 0}, 13}, {{54, 104, 4}, 12}, {{84, 108, 8}, 9}, {{110, 96 + wag, 10}, 5},
                {{114, 80 + wag, 10}, 1.5}}, fire);
    spotted(body, {{50, 60, 8}, {34, 78, 8}, {44, 98, 10}, {66, 106, 12}, {90, 105, 14}}, 5.5);
    webbedFoot(it, {{{62, 74, 12}, 6}, {{66, 88, 20}, 4.6}, {{76, 92, 24}, 3.6}}, {.7, .4, 0}, fire);
    webbedFoot(it, {{{48, 96, 12}, 6}, {{36, 100, 18}, 4.6}, {{32, 92, 22}, 3.6}}, {-.4, -.9, 0}, fire);
    // As the pulse goes from 0 to 1, the head turns from .2 through the middle to -.2, and the
    // laugh widens from .5 to .9 on a pulse of its own.
    amphibianHead(it, salamandersHead(Joint({86, 66, 18}, {.turn = .2 - .4 * pulse(phase), .tilt = .06}), .66, moment(phase, .5, .25),
                                      .5 + .4 * pulse(phase, 2)));
    it.put(figure);
    figure.add(matter::cast(metal::copper), wire("60,16 90,16", 7));
    figure.mark(drawn(arc({75, 75}, 46, 3.2, 3.9), {0xffffff, .7}, 3.4));
    // The bubbles rise in a zigzag and shrink: at rest they are at (72, 36), (79, 30) and (72,
    // 24), with radii 3.4, 2.9 and 2.4.
    for (int i = 0; i < 3; i++) bubble(figure, {72. + i % 2 * 7, 36 - i * 6 - 2 * pulse(phase, 2)}, 3.4 - i * .5, 0xe8ffb0);
}

// The flask by itself is also used in the background of the reels, so nameplate and outline are
// added here and not in `salamanderFlask`. The outline comes last to take in the nameplate too.
void salamander(Figure& figure, double phase) {
    salamanderFlask(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::copper, {75, 119});
    figure.outline({0x04281c, .95});
}

// It stands in the neck of its bottle, and drinks to whoever has won.
void freeSalamander(Figure& figure) {
    figure.add(matter::cast(metal::copper), oval({92, 248}, 46, 13));
    figure.mark(oval({92, 247}, 39, 9), 0x084828);
    // The phial is in the figure before the sculpture is put there, so the webbed hand lies in
    // front of it.
    phial(figure, {160, 146}, 66, 0xff58c8, 1);
    Sculpture it;
    // The tail is a mass of its own and lies behind the trunk, at depths from -20 to -8.
    it.mass(finish::wet).chain({{{70, 250, -20}, 16}, {{26, 246, -16}, 14}, {{8, 208, -12}, 10}, {{24, 176, -8}, 6}, {{42, 184, -8}, 2}}, fire);
    Mass& body = it.mass(finish::wet, 14);
    body.chain({{{94, 262, -6}, 34}, {{94, 206, 0}, 40}, {{94, 160, 4}, 32}}, fire).dye({104, 210, 40}, {25, 80, 30}, 0xffd080, .2);
    spotted(body, {{62, 178, 22}, {58, 206, 24}, {64, 234, 22}, {132, 230, 20}}, 8);
    webbedFoot(it, {{{64, 172, 6}, 14}, {{32, 168, 14}, 12}, {{26, 124, 20}, 9}}, {0, -1, 0}, fire);
    webbedFoot(it, {{{124, 176, 10}, 14}, {{154, 192, 24}, 12}, {{160, 158, 34}, 9}}, {.1, -1, .2}, fire);
    amphibianHead(it, salamandersHead(Joint({92, 98, 24}, {.turn = .3, .nod = -.04, .tilt = .08}), 1.3, 0, .9));
    it.put(figure);
    // The bottle, green within; its rim runs around the guest.
    const Shape bottle = together({blob("48,246 | 92,258 136,246 | 134,288 | 50,288 |"), oval({92, 330}, 100, 56)});
    // The glass goes over the sculpture this time, with an opacity rising from .5 to .95. Together
    // with the near rim after it and the copper oval before it, this places the body in the neck.
    figure.add(matter::glass, bottle, down(240, 340, {{0, {0xb0ffc8, .5}}, {.4, {0x48e068, .82}}, {1, {0x0c8050, .95}}}));
    figure.add(matter::cast(metal::copper), wire("47,246 68,255 92,258 116,255 137,246", 11));
    figure.mark(drawn(arc({92, 330}, 82, 3.5, 4.2), {0xffffff, .8}, 7));
    for (const Point at : Line("160,226 14,130 170,50")) bubble(figure, at, 8, 0xe8ffb0);
}

// About the middle of his face; `size` is half his width.
static void mandrakesHead(Sculpture& him, const Joint& joint, double size, double sway, double closed, double laugh) {
    // Everything on the head is given in units of half its width. With size 28, an eye at .38 lies
    // 10.6 from the middle, so the same face fits the small symbol and the large cheering figure.
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    for (const double lean : {-1.3, 1.3, -.8, .8, -.35, .35}) {
        // The outer leaves sit a little farther out, 1.05 against .9 for the inner ones. `sway` is
        // added to the angle, so the whole crown swings together.
        const double a = lean + sway, far = .84 + .16 * std::abs(lean);
        him.mass(finish::silk).on(joint).ball(at(std::sin(a) * far, -.7 - std::cos(a) * far, -.1), at(.25, .58, .1),
                                              std::abs(lean) > 1 ? Colour(0x30b030) : Colour(0x68d830), a);
    }
    // The condition holds only for the lean of .1: the middle berry sits at -1.28, the two others
    // at -1.08.
    for (const double lean : {-.7, .1, .8}) him.mass(finish::lacquer).on(joint)
        .ball(at(lean, -1.08 - .2 * (lean < .5 && lean > 0), .3), .17 * size, 0xe048f8);
    Mass& head = him.mass(finish::wood, .3 * size).on(joint);
    // Two balls make the head, the lower one for the jaw. They belong to one mass, as do the brows
    // added next.
    head.ball({}, at(1, 1, .86), root).ball(at(0, .74, 0), at(.86, .7, .74), root);
    for (const double side : {-1., 1.}) head.blend(.14 * size).limb(at(side * .2, -.5, .8), .1 * size, at(side * .74, -.56, .56), .13 * size, root * .84);
    // The grain is dark where the sine passes .8, which gives narrow lines across the face; the
    // inner sine over x makes them wavy. `size` is captured by value, so it stays valid however
    // long the mass keeps this function.
    head.pattern([size](Vec place, Colour before) { return mix(before, Colour(0x8c5420),
                                                               .5 * smooth(.8, 1, std::sin(place.y / size * 11 + std::sin(place.x / size * 5)))); });
    // The opening falls faster than `closed` rises and reaches 0 at about .65, so the lids are
    // shut before the end of the blink.
    eyes(him, head, joint, {.at = at(.38, -.1, .62), .radius = .31 * size, .iris = 0x60c830, .lid = root * .92, .open = .84 - 1.3 * closed,
                            .lower = .72, .wide = 1.04, .size = .76});
    laughingMouth(him, head, joint, {0, .42 * size}, .42 * size, laugh);
}

// The last bead is the hand, so `arm` must not be empty. Three fingers grow from it, four times as
// long as its radius: a radius of 3.6 gives 14.4, tapering from 2.5 to .9. With `lean` 0 the
// middle one points up.
static void twig(Sculpture& him, const std::vector<Mass::Bead>& arm, double lean) {
    Mass& wood = him.mass(finish::wood, arm.back().radius * .5).chain(arm, root);
    const double r = arm.back().radius;
    for (const double spread : {-.7, 0., .7}) wood.limb(arm.back().at, r * .7, arm.back()
                                                        .at + Vec{std::sin(lean + spread), -std::cos(lean + spread), .1} * (r * 4), r * .26, root);
}

static void pot(Sculpture& him, Point rim, double size) {
    // The outline is only the right half of the pot, from the axis at x 0 outwards, and is turned
    // around that axis. It reaches from 6 above `rim` to 42 below it, times `size`.
    him.mass(finish::lacquer, 1).turnery(scaled(blob("0,-6 | 34,-6 37,-4 37,6 34,8 | 31,10 25,40 | 0,42 |"), {0, 0}, size, size), {rim.x, rim.y, 0},
                                         violet)
        .dye(Vec{rim.x, rim.y, 0} + Vec{0, 24, 30} * size, Vec{9, 9, 20} * size, 0xffe060, .1);
}

void mandrake(Figure& figure, double phase) {
    // `cry` lifts the hands and also widens the laugh, so both keep the same beat.
    const double cry = 4 * pulse(phase, 2), sway = .1 * swing(phase, 2);
    Sculpture him;
    for (const double side : {-1., 1.}) twig(him, {{{75 + side * 20, 84, 0}, 7}, {{75 + side * 42, 82, 8}, 5}, {{75 + side * 50, 64 - cry, 14}, 3.6}},
                                             side * .2);
    mandrakesHead(him, Joint({75, 60, 4}, {.turn = .24 - .46 * pulse(phase), .tilt = .05}), 28, sway, moment(phase, .5, .3), .7 + cry * .08);
    pot(him, {75, 96}, .94);
    him.put(figure);
    figure.outline({0x1c1408, .95});
}

// He was afraid of being pulled up; now he is out, and laughs.
void gladMandrake(Figure& figure) {
    Sculpture him;
    // Three overlapping beads form the trunk. The pot's rim is set at y 272, where it hides the
    // lower end.
    him.mass(finish::wood, 12).chain({{{212, 180, 0}, 36}, {{214, 236, 4}, 40}, {{214, 286, 0}, 34}}, root);
    twig(him, {{{242, 204, 4}, 13}, {{276, 196, 12}, 10}, {{280, 144, 18}, 7}}, .1);
    twig(him, {{{182, 206, 10}, 13}, {{148, 216, 26}, 10}, {{142, 166, 34}, 7}}, -.1);
    mandrakesHead(him, Joint({212, 150, 20}, {.turn = -.3, .nod = -.04, .tilt = -.08}), 51, 0, 0, 1);
    pot(him, {214, 272}, 1.66);
    him.put(figure);
}

void cheer(SlotLook& look) {
    look.winner = cheering(freeSalamander);
    // The mandrake is modelled around x 212 already, to the right of the salamander at about 92,
    // so he needs no mirroring here.
    look.companion = cheering(gladMandrake);
}

}  // namespace art::slot_mervalot
