#include "media/parts/Fur.h"

namespace art {

Draw hairs(int count, P from, P to, Coat coat, int seed) {
    return [=](cairo_t* c) {
        std::mt19937 random(static_cast<unsigned>(seed));
        std::uniform_real_distribution<double> share(0, 1);
        for (int i = 0; i < count; i++) {
            P root{lerp(from.x, to.x, share(random)), lerp(from.y, to.y, share(random))};
            double angle = coat.direction(root) + (share(random) - .5) * .5;
            P tip = polar(root, angle, coat.length * (.6 + .8 * share(random)));
            P side = polar({0, 0}, angle + PI / 2, coat.thickness);
            poly(c, {{root.x + side.x, root.y + side.y}, tip, {root.x - side.x, root.y - side.y}});
            src(c, al(ramp(coat.colours, share(random)), coat.strength));
            cairo_fill(c);
        }
    };
}

std::function<double(P)> awayFrom(P centre, double flatten) {
    return [=](P at) { return std::atan2((at.y - centre.y) * flatten, at.x - centre.x); };
}

// The middle line of a lock: it leaves the root straight and curls towards its tip.
static std::vector<P> lockLine(const Lock& lock, double aside, double reach) {
    const double length = distance(lock.root, lock.tip), angle = angleOf(lock.root, lock.tip);
    auto place = [&](double along, double across) {
        return polar(polar(lock.root, angle, length * along * reach), angle + PI / 2, across);
    };
    const double w = lock.halfWidth * aside;
    return {place(0, w * .7), place(.35, w + lock.bend), place(.7, w * .9 + lock.bend * .8), place(1, w * .9 - lock.bend)};
}

void lock(Figure& figure, const Lock& lock) {
    const double width = lock.halfWidth * 1.15;
    Shape tufts = together({strand(lockLine(lock, -.55, .84), width, .3), strand(lockLine(lock, .6, .9), width, .3),
        strand(lockLine(lock, 0, 1), width * 1.1, .3)});
    Tone tone = along(lock.root, lock.tip, {{0, lock.rootColour}, {.45, mix(lock.rootColour, lock.tipColour, .5)}, {1, lock.tipColour}});
    Draw strands = [&](cairo_t* c) {
        for (int i = -3; i <= 3; i++) {
            C colour = i & 1 ? mix(lock.tipColour, hex(0xffe0b0), .45) : mul(lock.rootColour, .6);
            painted(strand(lockLine(lock, i * .3, 1), 1.1, .2), plain(al(colour, .5)))(c);
        }
    };
    Mat matter = matter::fur();
    matter.depth = .7;
    matter.rim = .9;
    figure.part(matter, painted(tufts, tone, strands));
}

constexpr double fullCircle = 2 * PI;

void mane(Figure& figure, const Mane& mane) {
    std::mt19937 random(static_cast<unsigned>(mane.count * 31 + int(mane.width)));
    std::uniform_real_distribution<double> share(0, 1);
    // From the top down on both sides, so that lower locks lie over upper ones.
    for (int i = 0; i < mane.count; i++) {
        int step = (i + 1) / 2, side = i & 1 ? 1 : -1;
        double angle = -PI / 2 + side * (step + mane.offset) * fullCircle / mane.count;
        double across = std::cos(angle), along = std::sin(angle);
        double reach = along < 0 ? mane.top : mane.bottom;
        double vary = .92 + .16 * share(random);
        P root{mane.centre.x + across * mane.width * mane.inner, mane.centre.y + along * reach * mane.inner};
        P tip{mane.centre.x + across * mane.width * vary + mane.sway * (1 + along), mane.centre.y + along * reach * vary};
        double bend = (across > 0 ? 1 : -1) * mane.halfWidth * .45;
        lock(figure, {root, tip, mane.halfWidth, bend, mane.rootColour, mane.tipColour});
    }
}

}  // namespace art
