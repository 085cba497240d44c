// The symbols that are things: the gate's key, a lantern and others.
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

// The order sets the places: from left to right in the lantern, and clockwise from the lower right
// on the key when it hangs straight.
constexpr Hero everybody[] = {Hero::solmere, Hero::marrovex, Hero::brandeval, Hero::ivrendal};

Colour lightOf(Hero hero) {
    switch (hero) {
        case Hero::solmere: return 0xff4a3c;
        case Hero::marrovex: return 0x4cc4ff;
        case Hero::brandeval: return 0xffe03c;
        // Ivrendal gets this colour, and so would a hero added to the enum without a case of their
        // own.
        default: return 0x3cdc9c;
    }
}

static Fire fireOf(Colour light) { return {light * .7, light, mix(light, white, .75)}; }

// The key of the gate. Its bow has a lobe for each hero.
void gateKey(Figure& figure, double phase) {
    const Point bow{75, 38};
    const double turn = .12 * swing(phase, 2);
    // Turns a point of the upright key about the middle of the bow, keeping its distance. At a
    // turn of .12 the tip at 75,112, which is 74 units below, moves about 9 to the left. Parts
    // that skip this function, such as the name plate, stay still.
    const auto at = [&](double x, double y) { return polar(bow, angleOf(bow, {x, y}) + turn, distance(bow, {x, y})); };
    figure.add(matter::forged(metal::copper, 4),
               together({strand({at(75, 48), at(75, 112)}, 15, 13),
                         facet({at(75, 84), at(106, 84), at(106, 94), at(92, 94), at(92, 99), at(106, 99), at(106, 112), at(75, 112)})}));
    figure.add(matter::cast(metal::gold), together({wire({at(66, 66), at(84, 66)}, 7), wire({at(67, 75), at(83, 75)}, 5)}));
    std::vector<Shape> lobes;
    // The lobes' centres are about 31 units apart and their outer radius is 19, so neighbours
    // overlap and form one bow.
    for (int i = 0; i < 4; i++) lobes.push_back(ring(polar(bow, turn + pi / 4 + i * pi / 2, 22), 19, 8));
    figure.add(matter::forged(metal::copper, 4), together(lobes));
    for (int i = 0; i < 4; i++) {
        const Point gem = polar(bow, turn + pi / 4 + i * pi / 2, 22);
        // A gem of radius 10 covers the lobe's hole of radius 8.
        cabochon(figure, gem, 10, 10, lightOf(everybody[i]), metal::gold);
        // A quarter of a cycle between the lamps makes them brighten one after another.
        figure.lamp(gem, 17, alpha(lightOf(everybody[i]), .35 + .5 * pulse(phase + i * .25)));
    }
    cabochon(figure, bow, 7, 7, 0xffe9b8, metal::gold);
    nameplate(figure, "SCATTER", scatterViolet, metal::copper, {75, 119});
    figure.outline({0x240a08, .95});
}

void harbourLantern(Figure& figure, double phase) {
    figure.add(matter::cast(metal::copper), drawn(arc({75, 22}, 15, pi, 2 * pi), white, 5));
    figure.add(matter::glass, facet("34,44 116,44 108,104 42,104"), down(44, 104, {0x1c5468, 0x0c2c3c}));
    // The flames go over the glass but under the roof, the bars and the base, which are added
    // later and make them look enclosed. The offsets of .31 and .2 keep the four out of step.
    for (int i = 0; i < 4; i++) {
        const Point foot{50.5 + i * 16.4, 100};
        flame(figure, foot, 44 + 6 * swing(phase + i * .31, 2), .6 * swing(phase + i * .2, 3), fireOf(lightOf(everybody[i])));
        figure.lamp(foot - Point{0, 20}, 20, alpha(lightOf(everybody[i]), .8));
    }
    figure.add(matter::forged(metal::copper, 3), facet("24,46 50,24 100,24 126,46"));
    figure.add(matter::cast(metal::gold), wire("26,47 124,47", 5));
    // The bars draw in by 16 percent towards the middle, as the glass does: the one at 37 ends
    // near 43.
    for (const double x : {37., 75., 113.}) figure.add(matter::cast(metal::copper), strand({{x, 48}, {75 + (x - 75) * .84, 104}}, 5.4, 5.4));
    figure.add(matter::forged(metal::copper, 3), facet("36,102 114,102 120,112 30,112"));
}

void fourFlames(Figure& figure, double phase) {
    harbourLantern(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::copper, {75, 116});
    figure.outline({0x240a08, .95});
}

void fogSwirls(Figure& figure, Point middle, double size, double turn, Colour fog) {
    for (int arm = 0; arm < 3; arm++) {
        Line path;
        // An arm winds inwards through 4 radians in nine points, from the full size to a fifth of
        // it: from 46 to 9.2 in a porthole. With three equal arms, a third of a full turn brings
        // back the same picture.
        for (int i = 0; i < 9; i++) path.push_back(polar(middle, turn + arm * fullTurn / 3 + i * .5, size * (1 - i / 10.)));
        figure.smudge(strand(path, size * .36, size * .1), alpha(fog, .75), size * .05);
    }
}

}  // namespace art::slot_galdrift
