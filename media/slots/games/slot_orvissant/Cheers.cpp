// The figures that cheer beside the amount won: a lion costume that rears up on its dancers' shoulders, and a masked
// dancer with a fan.
#include "media/paint/Text.h"
#include "media/parts/Strides.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

// The lion stands with both forelegs thrown up. Body and ruffs come first, then the head, the
// scroll and the paws, each over the last. Static keeps it apart from the function of the same
// name in Cheer.cpp.
static void rearingLion(Figure& figure) {
    const auto paw = [&](const Line& leg) {
        figure.add(matter::silk, strand(leg, 42, 34), 0xf84020, drawn(rungs(leg, 50, 40, 6, .3), 0xffd040, 6));
        std::vector<Shape> tuft{star(leg.back(), 14, 27, 20)};
        figure.add(matter::fur, together(tuft), 0xfffaf0);
        for (const double x : {-10., 0., 10.}) figure.add(matter::fur, oval(leg.back() + Point{x, -10 - std::abs(x) * -.3}, 7, 9), 0xffd860);
    };
    figure.add(matter::silk, blob("46,180 122,180 156,252 166,340 | 8,340 | 14,252"), along({10, 0}, {160, 0}, {0xff7038, 0xe01c20, 0x88081c}), [](cairo_t* c) {
        for (int row = 0; row < 5; row++)
            for (double x = row % 2 * 13.; x < 190; x += 26)
                painted(together({leaf({x, 210. + row * 27}, {x, 244. + row * 27}, 10)}), row % 2 ? 0xffd040 : 0x18b080)(c);
    });
    figure.add(matter::fur, together({star({50, 222}, 12, 20, 14), star({74, 232}, 12, 20, 14), star({98, 232}, 12, 20, 14), star({122, 222}, 12, 20, 14)}),
               0xfffaf0);
    // Head and scroll belong together. The scroll's cloth runs from 152 to 256 and its rods lie 2
    // beyond either end, so a change of the head's height has to be carried into all of these
    // numbers.
    pasted(figure, {150, 134}, {88, 100}, 1.26, [](Figure& head) { lionHead(head, .25); }, -.1);
    // A scroll with a good wish hangs from the lion's mouth.
    figure.add(matter::silk, plate(54, 152, 68, 104, 3), down(152, 256, {0xff5040, 0xd01028}), drawn(plate(60, 156, 56, 96, 2), 0xffd860, 3));
    figure.add(matter::forged(metal::gold, 3), lettering("福", {"Noto Serif CJK SC Bold", 54}, {88, 204}));
    for (const double y : {150., 258.}) figure.add(matter::cast(metal::gold), wire({{46, y}, {130, y}}, 9));
    // The last point of the leg lies above the first, 186 against 256, so the paw is held up.
    paw({{40, 256}, {12, 236}, {24, 186}});
    paw({{136, 256}, {166, 236}, {154, 186}});
}

// The dancer is built on an Actor, which gives the neck, the shoulders and the unit u. Most parts
// are measured in u, so they grow with the face's size and the build; the fan and the mask have
// fixed sizes and must be fitted by hand.
static void maskedDancer(Figure& figure) {
    constexpr Hue robe{0x90ffc8, 0x18a878, 0x06503c};
    const Actor dancer{.face = {.centre = {212, 126}, .size = 27, .skin = 0xf0bc8c, .man = true, .turn = 0}, .hips = {.1, 4.2}, .build = 1.42};
    const double u = dancer.u();
    // Gives a point of the robe in units of u from the neck; sharp makes it a corner, as at the
    // hem.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(dancer.neck() + Point{x, y} * u, sharp); };
    const ArmPose fans{.side = -1, .hand = {-3, -.2}, .grasp = Grasp::closed, .sleeve = .9, .flare = 1.7, .cloth = robe, .cuff = 0xffd050};
    // The grip is worked out from the pose alone, before the arm is drawn, because the fan must
    // lie behind the hand.
    const Point pin = gripOf(dancer, fans);
    for (int i = 0; i < 9; i++) {  // a folding fan
        // Nine pleats start .2 apart and are .21 wide, so they overlap slightly. The fan runs from
        // -1.16 to .65, and its ribs lie in the middle of the pleats.
        const double from = -1.16 + i * .2;
        const Colour paper = i % 2 ? 0xf03c30 : 0xc41c24;
        figure.mark(facet({pin, pin + dial(from, 70), pin + dial(from + .21, 70)}),
                    around(pin, 70, {{0, 0x5c2010}, {.4, 0x5c2010}, {.42, paper}, {.86, paper}, {.88, 0xffd858}, {1, 0xffe890}}));
        figure.mark(drawn(curve({pin, pin + dial(from + .1, 63)}), 0xffd080, 2.2));
    }
    // This arm goes in before the robe, which covers its shoulder. The other arm follows the robe
    // and lies in front of it.
    drawArm(figure, dancer, fans);
    neck(figure, dancer.face, dancer.at(0, .1).y, u);
    figure.add(matter::silk, dancer.covering(toTheThroat, 1, 1.06, {at(2.2, 7), at(2.4, 10, true), at(-2.4, 10, true), at(-2.2, 7)}),
               across(dancer.at(-1, 0), at(1.6, 7), robe), [&](cairo_t* c) {
        drawn(together({curve({dancer.at(-.5, -.08), dancer.at(.1, .4), at(.4, 10)}), curve({dancer.at(.5, -.08), dancer.at(.05, .36)})}), 0xffd050, u * .3)(c);
        // Pairs of circles, at .32 and .14 of u, make round coins on the silk. As part of the
        // robe's drawing they take their places from the neck, like its outline.
        for (const auto& [x, y] : {std::pair{-1.3, 1.6}, {1.2, 2.2}, {-1., 3.}, {1.4, 5.6}, {-1.2, 5.4}, {-.6, 6.6}})
            drawn(together({disc(at(x, y), u * .32), disc(at(x, y), u * .14)}), {0xffe890, .8}, 2)(c);
    });
    figure.add(matter::silk, wire({dancer.at(-1.02, .86), dancer.at(0, .93), dancer.at(1.02, .86)}, u * .66), 0xe02838);
    drawArm(figure, dancer, {.side = 1, .hand = {1, 3.2}, .sleeve = .9, .flare = 1.6, .cloth = robe, .cuff = 0xffd050, .thumb = 1});
    // The mask is pasted last, close to the face's centre at {212, 126}, so that it hides the
    // neck's upper end.
    pasted(figure, {150, 134}, {211, 116}, 1.04, [](Figure& head) { maskHead(head, .25); }, -.08);
}

// Both figures go in as they were drawn. The dancer already stands to the right, around x = 212,
// and needs no mirroring.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(rearingLion, 0x380804);
    look.companion = cheering(maskedDancer, 0x380c08);
}

}  // namespace art::slot_orvissant
