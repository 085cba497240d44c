// The wheel of a clock tower: a cog for its rim, the hours for its pockets, the ball at noon.
#include "media/lobby/heroes/Heroes.h"
#include "media/paint/Text.h"

namespace art {

namespace {

// Rim, pockets, hands and hub are all measured from this point; the two small cogs and the ball
// have fixed places and would not follow if it moved.
const Point axle{90, 65};

void cog(Figure& p, Point at, double radius, int teeth, const Tones& metal) {
    // Half-widths shrink as teeth are added, so gaps remain: radius 64 with 20 teeth gives 6.72 at
    // the foot and 4.48 at the tip. Teeth start at .8 of the radius, inside the disc of .86, so no
    // seam opens.
    const double foot = radius * 2.1 / teeth, tip = radius * 1.4 / teeth;
    const double low = -.8 * radius, high = -radius;
    const Shape tooth = moved(facet({{-foot, low}, {-tip, high}, {tip, high}, {foot, low}}), at);
    std::vector<Shape> shapes{disc(at, radius * .86)};
    for (int i = 0; i < teeth; i++) shapes.push_back(turned(tooth, at, i * 2 * pi / teeth));
    p.add(matter::forged(metal, std::max(1.6, radius * .07)), together(shapes));
}

void hours(Figure& p) {
    // Half of a pocket's twelfth of the circle. Pockets run from a - half to a + half, so
    // neighbours share an edge, and the brass bar sits on it.
    const double half = pi / 12;
    p.mark(disc(axle, 50), 0x3a1c08);
    for (int hour = 1; hour <= 12; hour++) {
        double a = hour * pi / 6;
        auto at = [&](double angle, double distance) { return axle + dial(angle, distance); };
        Shape pocket =
            facet({at(a - half, 49), at(a, 50.5), at(a + half, 49), at(a + half, 29), at(a, 28), at(a - half, 29)});
        p.mark(pocket, hour % 2 ? Paint(0x2a1c1a) : Paint(0xd8282c));
        p.mark(lettering(std::to_string(hour), {typeface::heavy, 12.5}, at(a, 39)), 0xfffaf0);
        p.add(matter::cast(metal::brass), strand({at(a + half, 50), at(a + half, 28)}, 1.6, 1.6));
    }
    p.add(matter::cast(metal::brass), ring(axle, 52, 48.6));
}

void dialFace(Figure& p) {
    p.add(matter::forged(metal::brass, 1.6), disc(axle, 30));
    p.add(matter::paper, disc(axle, 26.5), around({84, 58}, 34, {0xfffaf0, 0xf6ead0, 0xd8bc8c}));
    cog(p, {80, 75}, 11, 9, metal::copper);
    cog(p, {98, 77}, 9, 8, metal::brass);
    // In radians, about 55 degrees to either side of twelve. Both hands are 27 long and just pass
    // the paper's edge at 26.5.
    const double tenPastTen = .96;
    for (double angle : {-tenPastTen, tenPastTen})
        p.add(matter::enamel, leaf(axle, axle + dial(angle, 27), 4), 0x1c2a5a);
    p.add(matter::cast(metal::brass), disc(axle, 5));
}

}  // namespace

void clockWheel(Figure& p) {
    const Point noon{90, 12};
    // The order matters: the hours cover the cog's middle, and the dial, 30 wide from the axle,
    // hides the pockets' inner ends at 28 and 29.
    cog(p, axle, 64, 20, metal::brass);
    hours(p);
    dialFace(p);
    p.add(matter::porcelain, disc(noon, 6.4), around({88, 10}, 8, {0xffffff, 0xf0f0f8, 0xa0a0b8}));
    p.lamp(noon, 13, {0xffffff, .5});
}

}  // namespace art
