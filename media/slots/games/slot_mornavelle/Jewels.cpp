// Four gems in their settings. They tilt and glitter.
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

// Takes the outline by value and returns the changed copy, so the caller's line stays as it is. A
// node keeps its place relative to the others while the whole turns around the middle; zoom
// multiplies its distance from there, so 55 becomes 63.8 at 1.16.
static Line tilted(Line line, double phase, double zoom = 1) {
    const Point middle{75, 67};
    for (LinePoint& node : line) node = polar(middle, angleOf(middle, node) + .13 * swing(phase, 2), distance(middle, node) * zoom);
    return line;
}

static void finishJewel(Figure& figure, Colour colour, double phase) {
    figure.shine({66, 56}, 46, {0xffffff, .45 * pulse(phase, 2)});
    figure.outline(alpha(colour * .22, .95));
    // The first glint keeps a radius of at least 9. The second has no such base and vanishes
    // between its moments, since glint() draws nothing below radius 1.
    glint(figure, {58, 48}, 9 + 14 * moment(phase, .25, .5));
    glint(figure, {94, 84}, 18 * moment(phase, .72, .5));
}

static void setStone(Figure& figure, const Line& edge, Colour colour, const Tones& setting, double phase) {
    // The setting is the stone's own outline, 16 percent larger. Both need the same phase, or the
    // rim would be uneven.
    figure.add(matter::forged(setting, 4), facet(tilted(edge, phase, 1.16)));
    cutGem(figure, tilted(edge, phase), colour);
    finishJewel(figure, colour, phase);
}

void amethystStar(Figure& figure, double phase) {
    // A ring runs around the stone, like the ring of a planet.
    figure.add(matter::cast(metal::gold), drawn(oval({75, 67}, 68, 22, -.45 + .1 * swing(phase)), white, 5));
    constexpr int points = 8;
    Line edge;
    for (int i = 0; i < 2 * points; i++) edge.push_back(Point{75, 67} + dial(i * pi / points, i % 2 ? 33 : 52));
    // Must come before edge is replaced by its tilted copy; afterwards the setting would be tilted
    // twice.
    figure.add(matter::forged(metal::silver, 4), facet(tilted(edge, phase, 1.2)));
    edge = tilted(edge, phase);
    Line core;
    for (std::size_t i = 0; i < 2 * points; i += 2) {
        // Even nodes are tips, odd ones the notches between them. Tip 0 takes node 15 as its left
        // neighbour through the modulo; the right one is at most node 15 and needs none.
        cutGem(figure, {edge[(i + 2 * points - 1) % (2 * points)], edge[i], edge[i + 1]}, 0x9a34f0, .1);
        core.push_back(edge[i + 1]);
    }
    cutGem(figure, core, 0xb050ff);
    finishJewel(figure, 0x9a34f0, phase);
}

// A sapphire in a silver crescent.
void sapphireDrop(Figure& figure, double phase) {
    figure.add(matter::forged(metal::silver, 5), crescent({75, 66}, 60, pi / 2 + .1 * swing(phase), .2));
    setStone(figure, "75,12 89,36 99,58 96,76 86,88 75,92 64,88 54,76 51,58 61,36", 0x1c7cff, metal::gold, phase);
}

void rubyHeart(Figure& figure, double phase) {
    // Begins and ends on x 75, the mirror axis, so the two lobes meet without a gap.
    const Line half = "75,38 88,23 106,21 121,33 124,54 112,80 75,115";
    const double beat = 1 + .04 * pulse(phase, 4);
    for (const double side : {-1., 1.})  // golden wings
        for (int i = 3; i >= 0; i--)
            figure.add(matter::forged(metal::gold, 2.4), leaf({75 + side * 30, 66},
                    Point{75 + side * 30, 66} + dial(side * (.75 + i * .3 - .12 * pulse(phase, 2)), 49 - i * 6), 8, side * 4));
    figure.add(matter::forged(metal::gold, 4), together({facet(tilted(half, phase, 1.16 * beat)), facet(tilted(mirrored(half, 75), phase, 1.16 * beat))}));
    for (const Line& lobe : {half, mirrored(half, 75)}) cutGem(figure, tilted(lobe, phase, beat), 0xf01838);
    finishJewel(figure, 0xf01838, phase);
}

void topazSquare(Figure& figure, double phase) {
    // Passes the phase unsmoothed, so these rays turn at an even speed, by one ray in a cycle.
    sunRays(figure, {75, 67}, 66, 16, phase);
    const Line edge = "46,25 104,25 117,38 117,96 104,109 46,109 33,96 33,38";
    figure.add(matter::forged(metal::silver, 4), facet(tilted(edge, phase, 1.16)));
    for (double step : {1., .68}) cutGem(figure, tilted(edge, phase, step), step < 1 ? 0xffd028 : 0xff9408, step < 1 ? .35 : .66);
    finishJewel(figure, 0xff9408, phase);
}

}  // namespace art::slot_mornavelle
