/*
 * Draws a toy bear with a camera and a tin robot in flat layers and enters them in a SlotLook as
 * winner and companion. What is added later covers what came before, so arms come before bodies
 * and faces after heads. `cheer` in the same namespace sets the same two fields, so the later call
 * decides. Its file has helpers of the same names, and only `static` keeps the two sets from
 * clashing when linked.
 */
#include "media/parts/Cats.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// A toy bear whose camera flashes.
static void bearWithCamera(Figure& figure) {
    const Paint fur = around({60, 90}, 210, {0xffd088, 0xe89c48, 0xa85c20});
    // The raised arm comes first, so that the body hides its shoulder.
    raisedPaw(figure, {{48, 222}, {14, 190}, {24, 118}}, 38, fur);
    figure.add(matter::fur, blob("46,176 126,176 156,244 152,340 | 18,340 | 14,244"), fur, painted(oval({86, 276}, 44, 52), 0xffe4c0));
    bearsHead(figure, {86, 122}, 1.5);
    laughingMouth(figure, {86, 148}, 20, .9);
    // The strap ends at y 226, where the camera added next covers it.
    figure.add(matter::hide, drawn(curve("52,178 70,226 | 102,226 120,178"), 0x6c2c14, 7));
    camera(figure, {86, 250}, .98);
    // The bear's paw lies on the camera's button.
    figure.add(matter::fur, together({strand("128,208 162,232 126,224", 38, 30), oval({118, 220}, 19, 14)}), fur);
    const Point flash{36, 214};
    figure.mark(star(flash, 10, 40, 11, .2), around(flash, 40, {0xffffff, 0xffffff, 0xfff080}));
    figure.lamp(flash, 60, {0xffffff, .8});
    // Tilts the hat's cone and stripes together about a point near its brim.
    const auto hat = [&](const Shape& shape) { return turned(shape, {100, 66}, .2); };
    figure.add(matter::lacquer(3), hat(facet("76,72 128,72 102,16")), 0xf83868, drawn(hat(together({curve("80,60 122,54"), curve("86,44 114,38")})), 0xffe858,
            7));
    // The pompom is not tilted by `hat` but placed by hand: the cone's tip at 102,16 comes to
    // about 112,17 after the turn. With another tilt this point has to change as well.
    figure.add(matter::fur, star({112, 16}, 12, 13, 8), 0xfff4a0);
}

static void tinRobot(Figure& figure) {
    const Matter tin = matter::forged(metal::steel, 6), brass = matter::cast(metal::brass);
    // Both arms are finished before the body, whose plate starts at x 36 and covers the shoulders
    // at 40 and 132.
    for (const double side : {-1., 1.}) {
        if (side < 0) {  // a heart-shaped balloon on a string
            figure.mark(drawn(curve("18,132 24,112 26,84"), 0xfff0f0, 2.4));
            figure.add(matter::lacquered, heart({27, 58}, 25), around({10, 48}, 50, {0xffb0c0, 0xf83868, 0xb00c38}));
        }
        const Line arm = side < 0 ? "40,214 10,190 18,138" : "132,210 168,228 142,250";
        figure.add(matter::cast(metal::silver), strand(arm, 18, 15), white, drawn(rungs(arm, 20, 18, 10), 0x303858, 3));
        figure.add(brass, disc(arm.back(), 13));
        // Only the raised hand gets claws. They bow out to 16 on either side and close to 11 at
        // the tips, 32 above the wrist.
        for (const double claw : {-1., 1.})
            if (side < 0)
                figure.add(matter::lacquered, wire({arm.back(), arm.back() + Point{claw * 16, -14}, arm.back() + Point{claw * 11, -32}}, 10), 0xf83848);
    }
    figure.add(tin, plate(36, 188, 100, 160, 14), along({36, 0}, {136, 0}, {0x90e8ff, 0x2890d8, 0x104078}));
    figure.add(tin, plate(50, 206, 72, 66, 8), 0xfff0d0);
    figure.add(matter::glass, disc({86, 239}, 24), around({80, 232}, 30, {0xffffff, 0xff90a8, 0xe01848}), painted(heart({86, 238}, 14), 0xfff4f4));
    // The colour depends on x: 76 and 112 divide by 4 and turn green, while 58 and 94 leave 2 and
    // turn yellow. Shifting the row can upset this alternation.
    for (const double x : {58., 76., 94., 112.}) figure.add(matter::gem, disc({x, 290}, 6), int(x) % 4 ? 0xffd030 : 0x48e070);
    // The neck reaches from 172 to 192. It overlaps the body's upper edge at 188, and the head,
    // which ends at 176, then covers its top.
    figure.add(matter::cast(metal::silver), plate(68, 172, 36, 20, 4));
    figure.add(tin, plate(34, 74, 104, 102, 18), along({34, 0}, {138, 0}, {0xb0f0ff, 0x38a0e0, 0x184c88}));
    for (const double x : {28., 144.}) figure.add(matter::lacquered, oval({x, 124}, 11, 19), 0xf83848);
    figure.add(brass, together({wire("86,74 86,46", 6), disc({86, 40}, 6)}));
    figure.add(matter::gem, disc({86, 34}, 13), around({82, 30}, 16, {0xffffff, 0xffe060, 0xf09010}));
    figure.lamp({86, 34}, 34, {0xfff080, .8});
    // The silver disc of radius 21 leaves a rim of 5.5 around the eye.
    for (const double x : {62., 110.}) {
        figure.add(matter::cast(metal::silver), disc({x, 112}, 21));
        livelyEye(figure, {x, 112}, 15.5, 0xf09018, 0x3878b0, {.25, 0}, .05);
    }
    laughingMouth(figure, {86, 146}, 27, .72);
    // The lines go over the finished mouth and divide it into teeth.
    figure.mark(drawn(together({curve("73,144 73,164"), curve("86,146 86,166"), curve("99,144 99,164")}), {0x44101a, .6}, 2));
    for (const Point at : Line("44,84 128,84 44,166 128,166 46,198 126,198")) rivet(figure, at, 4, metal::brass);
}

void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(bearWithCamera, 0x301408);
    look.companion = mirrored(cheering(tinRobot, 0x101838), 150);
}

}  // namespace art::slot_palvorin
