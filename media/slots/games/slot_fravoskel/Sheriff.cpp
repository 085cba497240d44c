// Things that belong to the sheriff.
#include "media/paint/Text.h"
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

// A revolver of blued steel, with an engraved drum and a grip of walnut.
void revolver(Figure& figure, double phase) {
    const double aim = .06 * swing(phase, 2);
    // The gun is drawn level around 0,0, then scaled, turned and moved. The swing changes the
    // angle alone, so the gun rocks about that origin, which ends up at 72,62.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, 1.04, 1.04), {0, 0}, -.34 + aim), {72, 62}); };
    const Tones blued = metalCurve(0x0c1430, 0x4868a8, 0xe8f4ff);
    const Matter steel = matter::cast(blued);
    figure.add(steel, placed(together({plate(18, -21, 56, 15, 5), plate(22, -10, 42, 8, 4)})));
    figure.add(matter::forged(blued, 2), placed(together({facet("66,-21 72,-30 74,-21"), plate(16, -24, 16, 20, 3)})));
    figure.add(matter::cast(metal::gold), placed(ring({0, 18}, 15, 10.5)));
    figure.add(steel, placed(strand("2,8 0,16 5,23", 6, 3)));
    figure.add(steel, placed(blob("-32,-18 | -22,-25 18,-24 | 24,4 | 10,12 -14,13 | -32,6 |")));
    // The drum's details call placed() themselves, since the callback draws in the figure's
    // coordinates. Three flutes lie 9 units apart, and the gold stars sit halfway between them at
    // -10.5 and -1.5.
    figure.add(steel, placed(oval({0, -6}, 20, 16)), white, [&](cairo_t* c) {
        for (const double y : {-15., -6., 3.}) drawn(placed(curve({{-14, y}, {14, y}})), 0x080c20, 4.4)(c);
        for (const double y : {-10.5, -1.5}) painted(placed(star({0, y}, 4, 4, 1.4)), 0xffd870)(c);
    });
    figure.add(steel, placed(strand("-24,-20 -34,-30 -44,-30", 8, 5)));
    // The grip swells to its heel.
    figure.add(matter::lacquered, placed(blob("-33,-14 | -18,2 | -24,22 -28,42 -34,56 | -58,50 | -58,34 -50,12 -44,-4")), along({20, 50}, {60, 110},
                                                                                                              {0xe89048, 0xa04c18, 0x54200a}),
               drawn(placed(together({curve("-46,6 -34,42"), curve("-38,2 -30,38"), curve("-52,24 -38,50")})), {0x3c1404, .5}, 1.6));
    figure.add(matter::cast(metal::gold), placed(disc({-38, 22}, 5)));
    figure.add(matter::cast(metal::gold), placed(strand("-60,50 -46,56 -32,58", 5, 5)));
    // The bore sits at the end of the barrel, which stops at 18 + 56 = 74.
    figure.mark(placed(oval({75, -14}, 2, 5)), 0x04060c);
    figure.lamp({112, 32}, 8 + 6 * pulse(phase, 2), {0xffffff, .7});
    // The nameplate doesn't go through placed(), so it keeps still while the gun rocks, and it
    // comes before the outline so that it is outlined as well.
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x0c0c20, .95});
}

// Each measure is a share of the radius, so one drawing serves from the badge of radius 8 on the
// sheriff's waistcoat to the crest of radius 32 on the frame.
void sheriffsStar(Figure& figure, Point centre, double radius) {
    figure.add(matter::chased(metal::gold, radius * .3), star(centre, 5, radius, radius * .5));
    // A ball sits on each of the five tips. At radius 20 its centre is 18.8 from the middle and
    // its own radius is 2.4.
    for (int i = 0; i < 5; i++) figure.add(matter::cast(metal::gold), disc(centre + dial(i * fullTurn / 5, radius * .94), radius * .12));
    figure.add(matter::forged(metal::silver, radius * .05), disc(centre, radius * .38));
    figure.add(matter::enamel, disc(centre, radius * .3), 0x1868d8);
    figure.add(matter::chased(metal::silver, radius * .08), star(centre, 5, radius * .26, radius * .11));
}

// The sheriff, who wears his badge and tips his hat.
void sheriff(Figure& figure, double phase) {
    const Face him{.centre = {75, 54}, .size = 21, .skin = 0xe8a474, .iris = 0x2878c0, .lashes = 0x5a2c10, .closed = moment(phase, .5, .2), .smile = 1,
                   .man = true, .skull = Skull::square, .nose = Nose::broad, .jaw = 1.12,
                   .turn = glance(.3, phase), .frown = .1, .wry = .8};
    const Hue brown = hairHue::brown;
    // The bust is drawn in an enlarged view. The plain view must be restored before the mask and
    // the nameplate, whose coordinates belong to the normal frame.
    figure.view({20, 6}, 110);
    neck(figure, him, 78, 24);
    figure.add(matter::cloth, blob("10,112 | 16,86 34,73 58,68 92,68 116,73 134,86 140,112 |"), along({10, 72}, {140, 106}, {0xffffff, 0xf0e4d0, 0xb09880}));
    for (const double side : {-1., 1.}) {
        const auto x = [&](double out) { return 75 + side * out; };
        figure.add(matter::hide, blob({{x(16), 68, corner}, {x(36), 70, corner}, {x(45), 90}, {x(44), 112, corner}, {x(4), 112, corner}, {x(12), 90}}),
                   along({30, 72}, {122, 110}, {0xd08848, 0x8a4418, 0x502008}));
    }
    figure.add(matter::silk, blob("47,68 | 60,65 90,65 103,68 | 102,82 77,99 | 49,82"), down(69, 99, {0xff6048, 0xc01820}));
    ears(figure, him);
    face(figure, him);
    hairBefore(figure, him, {brown, Haircut::cropped, -.3});
    // Sideburns and moustache are fixed to the head with onHead, so they follow its turn, and they
    // come after the face that they cover.
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, strand({onHead(him, side * .95, -.5), onHead(him, side * .93, .1), onHead(him, side * .84, .42)}, 4.6, 3), brown.body);
        hairTail(figure, {onHead(him, side * .02, .56), onHead(him, side * .36, .56), onHead(him, side * .7, .74), onHead(him, side * .9, .48)}, 8, 1.6, brown);
    }
    // The hat tips up by as much as the pulse gives, 1.5 units at a pulse of 1. The offset is
    // subtracted because y grows downwards.
    sheriffsHat(figure, Point{75, 37.5} - Point{0, 1.5 * pulse(phase, 2)}, .5);
    sheriffsStar(figure, {112, 79}, 8);
    figure.view();
    // The mask reaches from -4 to 116 and trims the lower edge of the bust. It must come before
    // the nameplate, which would otherwise be trimmed as well.
    fade(figure.canvas, painted(plate(0, -4, 150, 120), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x281404, .95});
}

void sheriffsHat(Figure& figure, Point brim, double size) {
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, -.12), brim); };
    // The gradient is worked out from the brim and the size, so the shading keeps to the hat
    // wherever it is worn: a brim at 37.5 and size .5 give 4.5 to 50.5.
    const Paint felt = down(brim.y - 66 * size, brim.y + 26 * size, {0xfffaec, 0xecd4a8, 0xc8a070});
    // The hat has three layers in a fixed order: the darker far side of the brim, the crown, and
    // the near side of the brim, which hides the crown's lower edge.
    figure.add(matter::cloth, placed(blob("-66,-24 -40,-12 0,-14 40,-12 66,-24 58,4 0,18 -58,4")), 0xa88050);
    figure.add(matter::cloth, placed(blob("-36,4 | -33,-34 -22,-62 0,-55 22,-62 33,-34 36,4 | 0,12")), felt, [&](cairo_t* c) {
        painted(placed(together({leaf({-14, -52}, {-19, -22}, 5), leaf({14, -52}, {19, -22}, 5)})), {0x8a6030, .3})(c);
        // The width of a stroke isn't scaled by placed(), so it is multiplied by size here; at .5
        // the band is 6 wide.
        drawn(placed(curve("-38,-12 0,-4 38,-12")), 0xb01c1c, 12 * size)(c);
    });
    // The outer stars sit about 3 units higher than the middle one, -7.08 against -4, because the
    // band curves upwards at its ends.
    for (const double x : {-22., 0., 22.}) figure.add(matter::cast(metal::silver), placed(star({x, -4 - std::abs(x) * .14}, 5, 6, 3)));
    figure.add(matter::cloth, placed(blob("-67,-25 | -50,-2 0,7 50,-2 67,-25 | 66,4 36,24 0,29 -36,24 -66,4")), felt);
}

void hat(Figure& figure, double) {
    // The cords come first, so the hat covers their upper ends.
    figure.add(matter::cloth, together({wire("50,100 66,118 78,122 90,114 102,96", 2.6), wire("78,122 72,131", 3), wire("78,122 86,131", 3)}), 0xd8402c);
    sheriffsHat(figure, {75, 76}, 1.02);
    figure.outline({0x301804, .95});
}

void brassSeven(Figure& figure, double) {
    const Shape seven = blob("26,10 | 46,14 84,14 126,9 | 126,30 | 100,60 90,92 92,124 | 46,124 | 54,86 74,58 92,40 | 48,40 | 42,54 | 26,54 |");
    // A dark copy, shifted by 4,4, shows at the lower right as the thickness of the figure.
    figure.add(matter::lacquer(2), moved(seven, {4, 4}), 0x3c1808);
    figure.add(matter::forged(metal::brass, 5), seven);
    // The enamel has its own, slightly smaller outline, which leaves a brass border around it. If
    // the seven changes shape, this outline and the rivets below must be redrawn to match.
    figure.add(matter::enamel, blob("33,18 | 48,21 84,21 119,17 | 119,28 | 94,57 83,90 84,117 | 54,117 | 61,88 80,62 108,33 | 43,33 | 38,47 | 33,47 |"),
               down(16, 118, {0xff6848, 0xd81424, 0x8a0818}));
    for (const Point at : Line("42,26 62,27 82,27 106,26 92,52 77,78 70,106")) rivet(figure, at, 3.4, metal::gold);
    figure.outline({0x280c04, .95});
}

}  // namespace art::slot_fravoskel
