// The genie, who rises out of smoke.
#include "media/parts/Actor.h"
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

// Shared by the ears and the face, which are painted in different functions and have to match.
constexpr Colour lilac = 0xa070f8;

// Ears go behind the face; beard, moustache, turban, feather and stone follow on top of it in that
// order.
static void turbanedHead(Figure& figure, const Face& him) {
    const double u = him.size;
    // Places are multiples of the face size from its centre, so one drawing serves both the small
    // and the large genie. With centre y 51 and size 17.6, a y of -2 lands at 15.8.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.centre + Point{x, y} * u, sharp); };
    for (const double side : {-1., 1.}) {
        figure.add(matter::skin, blob({at(side * .9, -.2), at(side * 1.8, -.8, true), at(side * 1.56, .1), at(side * 1, .5)}), lilac,
                   painted(leaf(at(side * 1, .16), at(side * 1.6, -.54), u * .15), {0x5020a0, .6}));
        figure.add(matter::cast(metal::gold), ring(at(side * 1.18, .7), u * .25, u * .15));
    }
    face(figure, him);
    constexpr Colour beard = 0x1c1038;
    figure.add(matter::fur, strand({onHead(him, .02, 1.2), onHead(him, .04, 1.6), onHead(him, .34, 1.8), onHead(him, .44, 1.5)}, u * .44, u * .08), beard);
    for (const double side : {-1., 1.})
        figure.add(matter::fur, strand({onHead(him, side * .03, .54), onHead(him, side * .46, .54), onHead(him, side * .8, .26)}, u * .17, u * .05), beard);
    for (const double turn : {.26, -.26})
        figure.add(matter::silk, oval(at(.06, -1.2), u * 1.3, u * .64, turn), down(at(0, -2).y, at(0, -.5).y, {0xffe070, 0xf08c10}),
                   drawn(oval(at(.06, -1.45), u * 1.3, u * .5, turn), {0xa04808, .6}, u * .06));
    feather(figure, {at(.1, -1.2), at(.6, -2.8), u * .3, 0x18a8c8, 0xb8ffff, u * .15});
    cabochon(figure, at(.12, -1.14), u * .27, u * .3, 0xf02040, metal::gold);
}

// Draws robe, sash, head and arms for the symbol and the celebration alike; the callers add smoke
// and stars around it. The arms come last and may pass in front of robe and face.
static void risingGenie(Figure& figure, const Face& look, double phase, const std::array<ArmPose, 2>& arms) {
    constexpr Hue robe{0xffe480, 0xf09c18, 0x9c4408};
    const double u = look.size, breath = .05 * pulse(phase, 2);
    // The breath widens the build, and the robe and sash, which are placed through the actor,
    // follow it.
    const Actor him{.face = look, .hips = {0, 4.4}, .build = 1.3 + breath};
    figure.add(matter::silk, him.covering(toTheThroat, 1), across(him.at(-1.2, 0), him.at(1.2, 1), robe),
               all({drawn(curve({him.at(-.55, -.05), him.at(0, .4), him.at(.1, 1)}), 0x0c8898, u * .34), drawn(curve({him.at(.55, -.05), him.at(0, .4)}), 0x0c8898, u * .34)}));
    figure.add(matter::silk, wire({him.at(-.98, .86), him.at(0, .92), him.at(.98, .86)}, u * .8), 0xd01c48,
               drawn(curve({him.at(-1, .88), him.at(0, .94), him.at(1, .88)}), {0x580820, .6}, u * .08));
    {
        // The leaning ends with this block, so the arms are drawn after it. Whatever belongs to
        // the head has to stay inside.
        const Leaning leaning(figure, look, him.tilt);
        turbanedHead(figure, look);
    }
    // Each arm is a copy, so the poses of the caller stay as they are. Sleeve, flare, cloth and
    // cuff are overwritten here; a caller can choose only the rest.
    for (ArmPose arm : arms) {
        arm.sleeve = .82, arm.flare = 1.2, arm.cloth = robe, arm.cuff = 0x18b0c0;
        drawArm(figure, him, arm);
    }
}

// Size and turn differ between the two drawings, while every other feature is fixed here to keep
// him the same person.
static Face genieLook(Point centre, double size, double turn) {
    return {.centre = centre, .size = size, .skin = lilac, .blush = 0xe058e0, .lips = 0x6828b0, .iris = 0xffc828, .lashes = 0x281050, .eyeSize = .9, .smile = 1,
            .man = true, .skull = Skull::slender, .nose = Nose::hooked, .jaw = 1.06, .chin = .1, .mood = Mood::sly, .turn = turn, .frown = .4, .wry = .7};
}

void genie(Figure& figure, double phase) {
    const double curl = 3 * swing(phase, 2);
    // This smoke lies behind him and the second one, further down, in front, so that his lower end
    // is lost between the two.
    smoke(figure, {{40, 118}, {70, 134}, {112, 128}, {134 + curl, 112}}, 38, 0xb058f8);
    Face look = genieLook({75, 51}, 17.6, glance(.3, phase));
    // Set after the look is made, since the blink depends on the phase and the celebration has
    // none.
    look.closed = moment(phase, .5, .2);
    risingGenie(figure, look, phase, {{{.side = 1, .hand = {2.9, -.5 + .1 * swing(phase, 2)}, .turn = .2}, {.side = -1, .hand = {.4, 2.1}, .grasp = Grasp::closed}}});
    figure.add(matter::chased(metal::gold, 2), star({131, 26}, 5, 10 + 3 * pulse(phase, 2), 4.4, .2));
    smoke(figure, {{118, 130}, {88, 134 + curl * .4}, {52, 130 - curl * .4}, {22, 120}}, 34, 0xc078ff);
    figure.outline({0x1c0840, .95});
}

// The genie shoots up out of the lamp at his side, and stars leap from his hand.
void freedGenie(Figure& figure) {
    smoke(figure, {{188, 272}, {168, 246}, {144, 272}, {116, 292}, {90, 284}, {102, 246}}, 104, 0xb058f8);
    // The fixed phase 0 gives a still picture. One hand is low and closed, the other is flung up
    // on the side where the stars are added.
    risingGenie(figure, genieLook({106, 108}, 27, .3), 0, {{{.side = 1, .hand = {1.7, 3.5}, .turn = .6, .grasp = Grasp::closed},
                                                            {.side = -1, .hand = {-2.3, -3}, .turn = .1}}});
    for (const auto& [at, size] : {std::pair{Point{16, 26}, 14.}, {{76, 16}, 10.}, {{14, 62}, 8.}})
        figure.add(matter::chased(metal::gold, 3), star(at, 5, size, size * .46, size));
    pasted(figure, {150, 134}, {240, 276}, .84, [](Figure& lamp) { oilLamp(lamp, metal::gold, 0x18c8d8, 0); });
}

}  // namespace art::slot_elmaquin
