// The wheel of a clock tower: a cog for its rim, the hours for its pockets, the ball at noon.
#include "media/lobby/heroes/Heroes.h"

namespace lobby {

using namespace art;

namespace {

const P axle{90, 65};

void cog(Picture& p, P at, double radius, int teeth, const Stops& metal) {
    const double foot = radius * 2.1 / teeth, tip = radius * 1.4 / teeth;
    const double low = -.8 * radius, high = -radius;
    const Shape tooth = moved(at, facet({{-foot, low}, {-tip, high}, {tip, high}, {foot, low}}));
    std::vector<Shape> shapes{disc(at, radius * .86)};
    for (int i = 0; i < teeth; i++) shapes.push_back(turned(i * 2 * PI / teeth, at, tooth));
    p.add(matter::forged(metal, std::max(1.6, radius * .07)), together(shapes));
}

void hours(Picture& p) {
    const double half = PI / 12;
    p.mark(disc(axle, 50), plain(0x3a1c08));
    for (int hour = 1; hour <= 12; hour++) {
        double a = hour * PI / 6;
        auto at = [&](double angle, double distance) { return axle + polar(angle, distance); };
        Shape pocket = facet({at(a - half, 49), at(a, 50.5), at(a + half, 49), at(a + half, 29), at(a, 28), at(a - half, 29)});
        p.mark(pocket, hour % 2 ? plain(0x2a1c1a) : plain(0xd8282c));
        p.mark(lettering(std::to_string(hour), {UIB, 12.5}, at(a, 39)), plain(0xfffaf0));
        p.add(matter::cast(metal::brass), limb({at(a + half, 50), at(a + half, 28)}, 1.6, 1.6));
    }
    p.add(matter::cast(metal::brass), ring(axle, 52, 48.6));
}

void face(Picture& p) {
    p.add(matter::forged(metal::brass, 1.6), disc(axle, 30));
    p.add(matter::paper, disc(axle, 26.5), round({84, 58}, 34, {0xfffaf0, 0xf6ead0, 0xd8bc8c}));
    cog(p, {80, 75}, 11, 9, metal::copper);
    cog(p, {98, 77}, 9, 8, metal::brass);
    const double tenPastTen = .96;
    for (double angle : {-tenPastTen, tenPastTen})
        p.add(matter::enamel, blade(axle, axle + polar(angle, 27), 4), plain(0x1c2a5a));
    p.add(matter::cast(metal::brass), disc(axle, 5));
}

}  // namespace

void clockWheel(Picture& p) {
    const P noon{90, 12};
    cog(p, axle, 64, 20, metal::brass);
    hours(p);
    face(p);
    p.add(matter::porcelain, disc(noon, 6.4), round({88, 10}, 8, {0xffffff, 0xf0f0f8, 0xa0a0b8}));
    p.lamp(noon, 13, hex(0xffffff, .5));
}

}  // namespace lobby
