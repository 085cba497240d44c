/*
 * Paints the places of the desert: a palm grove, a striped tent and a door in the rock, with a
 * lantern and a date palm as smaller pieces. Each of the three symbols is built from back to
 * front, moves with `phase`, and ends with an outline around what has been drawn. The grove plants
 * `datePalm` three times, while the tent and the door add a nameplate just before the outline.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

void lantern(Figure& figure, Point hook, double size) {
    // The lantern is designed for size 10 with its hook at the origin, so it has to be scaled
    // first and moved afterwards. The glow sits at 1.9 sizes, halfway down the glass, which runs
    // from 11 to 27.
    const auto hung = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size / 10, size / 10), hook); };
    figure.add(matter::glass, hung(facet("-8,11 8,11 6,27 -6,27")), around(hook + Point{0, size * 1.9}, size, {0xffffe0, 0xffa828}));
    figure.add(matter::cast(metal::copper), hung(together({blob("0,0 | 4,6 10,12 | -10,12 | -4,6"), facet("-8,26 8,26 0,33"), plate(-.8, 11, 1.6, 16)})));
}

void datePalm(Figure& figure, Point foot, Point crown, double size, double sway) {
    // The trunk's middle is pushed towards the foot's side by a fifth of the lean: from foot x 44
    // to crown x 32 it lies at 40.4 instead of 38.
    const Line trunk{foot, between(foot, crown, .5) + Point{(foot.x - crown.x) * .2, 0}, crown};
    figure.add(matter::wood, strand(trunk, size * .28, size * .17), 0xb87838, drawn(rungs(trunk, size * .3, size * .2, 10), 0x5c3010, size / 30));
    // The sway is added to each angle, so the fronds move while trunk and crown stay still.
    for (const double angle : {-1.9, -1.2, -2.6, -.5, 3., .15}) {
        // The cosine makes level fronds droop most, by up to .38 of the size, and upright ones
        // hardly at all.
        const Point bend = polar(crown, angle + sway, size * .58), tip = polar(crown, angle + sway, size) + Point{0, size * .38 * std::abs(std::cos(angle))};
        std::vector<Shape> frond{strand({crown, bend, tip}, size * .07, 1)};
        for (const Point at : placesAlong({crown, bend, tip}, size / 9))
            for (const double side : {-.8, .8}) frond.push_back(leaf(at, polar(at, angleOf(crown, tip) + side, size * .24), size * .045));
        figure.add(matter::leaf, together(frond), along(crown, tip, {0x0c7040, 0x88e050}));
    }
    for (const Point at : Line("-1,1 1,1 0,2")) figure.add(matter::wax, disc(crown + at * (size * .09), size * .085), 0xf07818);
}

void palmGrove(Figure& figure, double phase) {
    const double sway = .14 * swing(phase, 2);
    figure.add(matter::enamel, disc({75, 62}, 38), down(24, 100, {0xfff070, 0xff7c28}));
    figure.add(matter::cloth, blob("6,118 36,100 80,102 120,98 144,118 120,130 30,130"), down(98, 130, {0xffe8a8, 0xe0a050}));
    figure.add(matter::glass, oval({75, 119}, 40, 8), down(110, 128, {0x78f8e8, 0x0898b8}));
    // The outer palms sway against the middle one, which is larger and planted last, in front.
    datePalm(figure, {44, 108}, {32, 60}, 29, -sway);
    datePalm(figure, {106, 108}, {119, 56}, 29, -sway);
    datePalm(figure, {70, 108}, {78, 38}, 37, sway);
    figure.outline({0x14240c, .95});
}

void tent(Figure& figure, double phase) {
    const auto stripes = [](Point from) {
        // The painter copies `from`, because it runs after `stripes` has returned. The stripes are
        // wedges meeting in that point: from y -300 they look almost parallel on the wall, from y
        // 10 they fan out over the roof.
        return [from](cairo_t* c) {
            for (double x = -25; x < 170; x += 40) painted(facet({from, {x, 112}, {x + 20, 112}}), 0xd82838)(c);
        };
    };
    const double part = 17 + 11 * pulse(phase);
    figure.add(matter::cloth, facet("24,56 126,56 138,110 12,110"), 0xfff0d4, stripes({75, -300}));
    // The opening is `part` wide to each side at the ground and half that at y 88, so both
    // curtains move from one value.
    figure.mark(blob({{75, 58, corner}, {75 + part * .5, 88}, {75 + part, 110, corner}, {75 - part, 110, corner}, {75 - part * .5, 88}}),
                around({75, 100}, 40, {0xffe070, 0xc85010, 0x40140c}));
    figure.add(matter::silk, strand({{75, 8}, {90, 7 + 3 * swing(phase, 3)}, {106, 9 - 3 * swing(phase, 3)}}, 10, 1), 0x18c8a0);
    figure.add(matter::cast(metal::gold), wire("75,4 75,22", 3.4));
    figure.add(matter::cloth, blob("75,16 | 100,40 138,56 | 12,56 | 50,40"), 0xfff0d4, stripes({75, 10}));
    for (double x = 20; x < 135; x += 15.7) figure.add(matter::cloth, oval({x, 58}, 8, 7), 0x18b898);
    figure.add(matter::cast(metal::gold), wire("12,54 138,54", 4));
    nameplate(figure, "SCATTER", scatterViolet, metal::copper, {75, 118});
    figure.outline({0x34100c, .95});
}

void rockDoor(Figure& figure, double phase) {
    // The 1.5 keeps a slit of light, 3 units wide, between the leaves when the pulse is 0.
    const double gap = 1.5 + 15 * pulse(phase);
    const Shape arch = blob("75,26 | 96,42 104,62 102,110 | 48,110 | 46,62 54,42");
    figure.add(matter::stone, facet("8,112 14,62 30,46 36,20 66,5 98,9 120,30 124,54 138,70 143,112"), down(5, 112, {0xe8a878, 0x9c5838}),
               drawn(together({curve("36,20 46,36"), curve("14,70 34,76 | 38,96"), curve("120,32 106,40"),
                               curve("138,74 116,80 | 114,98")}), {0x48200c, .7}, 1.8));
    // The golden frame is the arch itself, enlarged. Frame, light and leaves must follow in this
    // order, for the leaves to cover the light and leave a rim of gold.
    figure.add(matter::forged(metal::gold, 3), scaled(arch, {75, 84}, 1.2, 1.13));
    figure.mark(arch, around({75, 84}, 44, {0xffffff, 0xffd840}));
    for (const double side : {-1., 1.}) {
        const Area leaf{side < 0 ? 45 - gap : 75 + gap, 20, 30, 92};
        // The leaves slide sideways, and the clip to the arch makes them vanish into the rock. The
        // ring stays 8 units from the leaf's inner edge, since it moves by the same gap.
        figure.add(matter::lacquer(2), clipped(arch, painted(plate(leaf), down(26, 110, {0x28d0b0, 0x086860}), [&](cairo_t* c) {
                       for (const double y : {56., 96.}) painted(star({leaf.middle().x, y}, 8, 7, 4), 0xffd850)(c);
                       painted(ring({75 + side * (gap + 8), 76}, 5.4, 3), 0xffd850)(c);
                   })));
    }
    // The light grows with the same pulse that opens the door, from a radius of 12 upwards.
    figure.lamp({75, 76}, 12 + 36 * pulse(phase), {0xffe070, .5});
    nameplate(figure, "BONUS", hue::amber, metal::copper, {75, 118});
    figure.outline({0x30140c, .95});
}

}  // namespace art::slot_pastrevo
