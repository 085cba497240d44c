// The moray in her hole, and the octopus who collects pearls.
#include "media/paint/Noise.h"
#include "media/parts/Carps.h"
#include "media/parts/Crowns.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/SaurianHead.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

// Models the eel as a solid, puts it on the figure and paints the rock over its lower end, which
// makes it seem to come out of a hole. The outline comes last, to run around eel, rock and anemone
// together.
void moray(Figure& figure, double phase) {
    constexpr Colour green = 0x28c468, lime = 0xd8f468;
    const double sway = 4 * swing(phase);
    // Noise below .6 leaves the skin as it was, and above .68 it is mixed with .8 of the dark
    // green. Halfway, at .64, the share is .4. Body and head use the same function, so their spots
    // match in size and colour.
    const auto spotted = [](Vec at, Colour before) { return mix(before, 0x0c6048,
                                                                .8 * smooth(.6, .68, noise(at.x * .13 + 7, at.y * .13 + at.z * .05, 3))); };
    Sculpture eel;
    fin(eel, {{98, 62, -14}, .95, 46, 8, 9, 2.5, 0xff8c18});  // it runs down her whole back
    Mass& body = eel.mass(finish::wet, 10);
    // The last bead alone sways, by the same amount as the joint of the head below, so the neck
    // bends and the head stays attached to it.
    body.chain({{{92, 150, -6}, 32}, {{108, 112, -6}, 29}, {{108, 74, -4}, 27}, {{88 + sway, 46, 0}, 26}}, green)
        .dye({76, 110, 10}, {18, 46, 50}, lime, .7).pattern(spotted);
    saurianHead(eel, {.joint = Joint({76 + sway, 43, 12}, {.turn = -.66, .nod = -.02, .tilt = .04}), .size = 33, .hide = green, .under = lime,
                      .iris = 0xffc818, .snout = 1.3, .broad = 1.05,
                      .gape = .4 + .24 * pulse(phase, 2), .teeth = .3, .eye = 1.2, .slit = .5, .stern = .3, .closed = moment(phase, .75, .2),
                              .skin = finish::wet})
        .pattern(spotted);
    eel.put(figure);
    figure.add(matter::stone, blob("30,140 | 34,122 52,112 68,120 84,116 98,123 112,114 130,110 146,122 150,140 |"),
               down(106, 136, {0xc8a0e0, 0x6c4c9c, 0x2c1c54}));
    anemone(figure, {44, 126}, 20, 0xff70b0, swing(phase, 2));
    figure.outline({0x042c30, .95});
}

void grinningShark(Figure& figure, double phase) {
    constexpr Colour blue = 0x2c88f0, pale = 0xe4f4ff;
    const double beat = swing(phase);
    Sculpture shark;
    Mass& body = shark.mass(finish::wet, 14);
    // The tail bead moves by 5 with the beat and the tips of the fin below by up to 16, so the
    // swing grows towards the end. From the second bead on the body keeps still.
    body.chain({{{44, 94 - 5 * beat, 0}, 9}, {{100, 90, 0}, 27}, {{170, 88, 4}, 44}, {{232, 90, 10}, 45}, {{282, 84, 14}, 25}}, blue);
    // Both halves of the tail fin start close to the tail bead and move by the same 5, which keeps
    // them joined to it through the beat.
    body.blend(10).chain({{{46, 92 - 5 * beat, 0}, 8}, {{24, 56 - 12 * beat, -4}, 7}, {{8, 30 - 16 * beat, -6}, 2}}, blue)
        .chain({{{46, 92 - 5 * beat, 0}, 8}, {{26, 116 - 8 * beat, -4}, 6}, {{10, 140 - 14 * beat, -6}, 2}}, blue);
    body.blend(12).chain({{{158, 56, 0}, 16}, {{146, 28, -2}, 10}, {{128, 6, -4}, 2}}, blue)
        .chain({{{176, 116, 34}, 15}, {{150, 140, 46}, 10}, {{118, 160, 50}, 2}}, blue);
    body.dye({180, 134, 20}, {130, 34, 80}, pale, .3);
    const Joint face({236, 88, 10}, {.turn = .5, .nod = .04});
    std::vector<Vec> roots;
    // The roots of the teeth are found on the surface before the mouth is hollowed out, as
    // afterwards the same points could lie at the back of the hole. They are set 5 deep, so that
    // no gap shows at the gum. Nine teeth run from x -30.4 to 30.4, and the outermost sit 4 higher
    // than the middle one.
    for (int i = -4; i <= 4; i++) roots.push_back(body.on(face).front({i * 7.6, 10 - std::abs(i) * 1.}) - Vec{0, 0, 5});
    // The upper edge and the corners have fixed places, while the lower points drop by up to 6, so
    // just the lower jaw moves.
    body.blend(1.5).hollow(blob({{-38, 4, corner}, {-18, 11}, {0, 12}, {18, 11}, {38, 4, corner}, {26, 24 + 6 * pulse(phase, 2)},
                                 {0, 33 + 6 * pulse(phase, 2)}, {-26, 24 + 6 * pulse(phase, 2)}}), 140, 18, 0x7c1434);
    for (const Vec root : roots) shark.mass({.gloss = .6, .focus = 50, .glow = .3}).on(face).limb(root, 4, root + Vec{0, 12, 2}, .6, white);
    // A full blink takes open from .8 to -.5. It passes zero on the way, so the eye is shut for a
    // while and not for a single instant.
    eyes(shark, body, face, {.at = {23, -16, 32}, .radius = 12, .iris = 0xffc020, .lid = 0x5ca8ff, .open = .8 - 1.3 * moment(phase, .5, .2),
                             .lower = .7, .stern = .34, .wide = 1.06, .size = .7});
    shark.put(figure);
    figure.outline({0x06143c, .95});
}

void octopusWithPearls(Figure& figure) {
    constexpr Colour pink = 0xff4c98, rose = 0xffc0dc;
    constexpr Finish pearl{.gloss = 1, .focus = 40, .fuzz = .5, .flesh = .5};
    Sculpture octopus;
    const auto arm = [&](const std::vector<Mass::Bead>& way) {
        octopus.mass(finish::wet).chain(way, pink);
        // Written as i + 1 < size, because size() - 1 would wrap round to a huge number for an
        // empty arm.
        for (std::size_t i = 0; i + 1 < way.size(); i++)  // suckers
            for (const double t : {.3, .8}) {
                // The arm's thickness at this place, between two beads. From 19 to 16 at .3 it is
                // 18.1, so the sucker has a radius of about 7.6 and sits 14.5 in front of the
                // arm's middle, half sunk in the skin.
                const double r = way[i].radius + (way[i + 1].radius - way[i].radius) * t;
                octopus.mass(finish::wet).ball(between(way[i].at, way[i + 1].at, t) + Vec{0, 0, r * .8}, r * .42, rose);
            }
    };
    arm({{{246, 232, -10}, 19}, {{286, 232, 0}, 16}, {{292, 184, 8}, 12}, {{276, 146, 12}, 7}});
    arm({{{184, 232, -10}, 19}, {{140, 226, 0}, 16}, {{134, 182, 10}, 12}, {{150, 152, 16}, 7}});
    // The pearl's lower edge, 126 + 21, meets the tip of the first arm at y 146, so a change to
    // either end point has to be made to both.
    octopus.mass(pearl).ball({274, 126, 14}, 21, 0xfff4f0);
    octopus.mass(pearl).ball({152, 132, 18}, 21, 0xffe0a8);
    const Joint face({214, 138, 10}, {.turn = -.28, .nod = .02, .tilt = -.06});
    Mass& head = octopus.mass(finish::wet, 18).on(face);
    head.ball({0, -14, -6}, {62, 62, 54}, pink).ball({0, 44, 4}, {44, 40, 36}, pink);
    for (const Point at : Line("-44,-44 -28,-62 44,-40 30,-60 -52,-18 54,-10")) head.dye({at.x, at.y, 20}, {9, 8, 40}, rose, .3);
    head.blend(2).hollow(blob("-25,34 | -10,42 0,42 10,42 25,34 | 18,56 0,64 -18,56"), 120, 22, 0x6a0c30);
    // A mass of its own, added after the hollow, so it stays whole inside the mouth.
    octopus.mass(finish::wet).on(face).ball({0, 57, 30}, {13, 7, 10}, 0xff7890);
    eyes(octopus, head, face, {.at = {23, 2, 36}, .radius = 18, .iris = 0x18a8d0, .lid = 0xff80b8, .gaze = {-.1, .05}, .open = .84, .lower = .72,
                               .wide = 1.04, .size = .76, .wing = .6});
    arm({{{240, 240, 10}, 21}, {{266, 262, 24}, 18}, {{276, 298, 30}, 14}, {{254, 322, 34}, 7}});
    arm({{{192, 240, 10}, 21}, {{152, 262, 24}, 18}, {{122, 296, 30}, 14}, {{96, 296, 34}, 7}});
    arm({{{214, 244, 20}, 22}, {{206, 286, 36}, 18}, {{176, 318, 40}, 9}});
    octopus.mass(pearl).ball({90, 278, 36}, 15, 0xfff4f0);
    // The brim is placed through the joint of the face, so the crown follows the head's turn and
    // tilt, with a further nod of .2.
    crown(octopus, {.brim = face.at({0, -66, 0}, {.nod = .2}), .radius = 29, .height = 34});
    octopus.put(figure);
}

}  // namespace art::slot_quillomar2
