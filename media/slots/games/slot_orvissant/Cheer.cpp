// The lion rears on its dancers' shoulders; Big Head fans it on.
#include "media/paint/Text.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

static void rearingLion(Figure& figure) {
    // Draws a leg and its paw; the last point of the line is where the paw sits. The two outer
    // toes are 7 above it and the middle one 10, which gives a slight arch.
    const auto paw = [&](const Line& leg) {
        figure.add(matter::silk, strand(leg, 42, 34), 0xf84020, drawn(rungs(leg, 50, 40, 6, .3), 0xffd040, 6));
        std::vector<Shape> tuft{star(leg.back(), 14, 27, 20)};
        figure.add(matter::fur, together(tuft), 0xfffaf0);
        for (const double x : {-10., 0., 10.}) figure.add(matter::fur, oval(leg.back() + Point{x, -10 - std::abs(x) * -.3}, 7, 9), 0xffd860);
    };
    figure.add(matter::silk, blob("46,196 122,196 156,262 166,340 | 8,340 | 14,262"), along({10, 0}, {160, 0}, {0xff7038, 0xe01c20, 0x88081c}), [](cairo_t* c) {
        // Odd rows are shifted by 13, half the distance of 26, so the scales interlock. A scale is
        // 34 long and the rows are 27 apart, so each row covers the ends of the one before by 7.
        for (int row = 0; row < 5; row++)
            for (double x = row % 2 * 13.; x < 190; x += 26)
                painted(together({leaf({x, 210. + row * 27}, {x, 244. + row * 27}, 10)}), row % 2 ? 0xffd040 : 0x18b080)(c);
    });
    figure.add(matter::fur, together({star({50, 222}, 12, 20, 14), star({74, 232}, 12, 20, 14), star({98, 232}, 12, 20, 14), star({122, 222}, 12, 20, 14)}),
               0xfffaf0);
    // The head goes over the body's ruff, and the scroll must follow it to hang in front of the
    // jaw. Both are centred on x = 88.
    pasted(figure, {150, 134}, {88, 116}, 1.24, [](Figure& head) { lionHead(head, .25); }, -.1);
    // From its mouth falls the scroll with the good wish.
    figure.add(matter::silk, plate(54, 168, 68, 104, 3), down(168, 272, {0xff5040, 0xd01028}), drawn(plate(60, 172, 56, 96, 2), 0xffd860, 3));
    figure.add(matter::forged(metal::gold, 3), lettering("福", {"Noto Serif CJK SC Bold", 54}, {88, 220}));
    for (const double y : {166., 274.}) figure.add(matter::cast(metal::gold), wire({{46, y}, {130, y}}, 9));
    paw({{36, 250}, {14, 276}, {38, 240}});
    paw({{136, 250}, {164, 276}, {138, 240}});
}

static void bigHead(Figure& figure) {
    const Hue robe{0x90ffc8, 0x18a878, 0x06503c};
    const RaisedArm left{{{38, 242}, {4, 276}, {62, 292}}, 30, robe, 0xffd0a0, 0xffd050}, right{{{128, 246}, {162, 216}, {160, 172}}, 30, robe, 0xffd0a0,
            0xffd050, Palm::clenched};
    // The pin is taken from the right arm before that arm is drawn. So the fan can be painted
    // first, and the fist then closes over the point where its pleats meet.
    const Point pin = gripOf(right);
    for (int i = 0; i < 9; i++) {  // a folding fan
        const double from = -.76 + i * .2;
        const Colour paper = i % 2 ? 0xf03c30 : 0xc41c24;
        figure.mark(facet({pin, pin + dial(from, 78), pin + dial(from + .21, 78)}),
                    around(pin, 78, {{0, 0x5c2010}, {.4, 0x5c2010}, {.42, paper}, {.86, paper}, {.88, 0xffd858}, {1, 0xffe890}}));
        figure.mark(drawn(curve({pin, pin + dial(from + .1, 70)}), 0xffd080, 2.4));
    }
    trunk(figure, {.face = {.centre = {84, 150}, .size = 40, .man = true}, .cloth = robe}, 340,
          all({drawn(curve("54,214 84,262 84,340"), 0xffd050, 8), drawn(curve("114,214 84,262"), 0xffd050, 8)}));
    raisedArm(figure, left);
    raisedArm(figure, right);
    // The mask comes last and covers the face that trunk() was given.
    pasted(figure, {150, 134}, {86, 124}, 1.36, [](Figure& head) { maskHead(head, .25); }, .08);
}

// Sets winner and companion. setCheeringFigures() in Cheers.cpp sets the same two fields, so of
// the two the later call decides.
void cheer(SlotLook& look) {
    look.winner = cheering(rearingLion, 0x380804);
    look.companion = mirrored(cheering(bigHead, 0x380c08), 150);
}

}  // namespace art::slot_orvissant
