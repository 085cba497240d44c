/*
 * Draws hair in two ways: as many single hairs over an area, or as thick locks with a few strands
 * on them. A mane is a ring of locks, each passed to lock, which takes its curves from lockLine.
 * Randomness comes from generators with fixed seeds, so the same input gives the same picture.
 */
#include "media/parts/Fur.h"
#include "media/paint/Noise.h"

namespace art {

Drawing hairs(int count, Point from, Point to, Coat coat, int seed) {
    return [=](cairo_t* c) {
        // The generator starts anew at each drawing, so hairs don't jump between frames. Each hair
        // takes five numbers in a fixed order; one more or less would change the hairs after it.
        SeededRandom random(seed);
        for (int i = 0; i < count; i++) {
            Point root{lerp(from.x, to.x, random.between(0, 1)), lerp(from.y, to.y, random.between(0, 1))};
            // `direction` has no default and must be set, since calling an empty std::function
            // throws.
            double angle = coat.direction(root) + (random.between(0, 1) - .5) * .5;
            Point tip = polar(root, angle, coat.length * (.6 + .8 * random.between(0, 1)));
            Point side = polar({0, 0}, angle + pi / 2, coat.thickness);
            facet({{root.x + side.x, root.y + side.y}, tip, {root.x - side.x, root.y - side.y}})(c);
            Paint(alpha(toneAt(coat.colours, random.between(0, 1)), coat.strength))(c);
            cairo_fill(c);
        }
    };
}

std::function<double(Point)> awayFrom(Point centre, double flatten) {
    return [=](Point at) { return std::atan2((at.y - centre.y) * flatten, at.x - centre.x); };
}

// The middle line of a lock, which leaves the root straight and curls towards the tip.
static Line lockLine(const Lock& lock, double aside, double reach) {
    const double length = distance(lock.root, lock.tip), angle = angleOf(lock.root, lock.tip);
    auto place = [&](double along, double across) {
        return polar(polar(lock.root, angle, length * along * reach), angle + pi / 2, across);
    };
    const double w = lock.halfWidth * aside;
    // With no `aside` and a bend of 4, the line lies 0, 4, 3.2 and -4 off the axis.
    return {place(0, w * .7), place(.35, w + lock.bend), place(.7, w * .9 + lock.bend * .8),
            place(1, w * .9 - lock.bend)};
}

void lock(Figure& figure, const Lock& lock) {
    const double width = lock.halfWidth * 1.15;
    // The middle tuft is the longest and forms the tip; the side ones end at .84 and .9.
    Shape tufts = together({strand(lockLine(lock, -.55, .84), width, .3), strand(lockLine(lock, .6, .9), width, .3),
                            strand(lockLine(lock, 0, 1), width * 1.1, .3)});
    Paint tone = along(lock.root, lock.tip,
                       {{0, lock.rootColour}, {.45, mix(lock.rootColour, lock.tipColour, .5)}, {1, lock.tipColour}});
    Drawing strands = [&](cairo_t* c) {
        for (int i = -3; i <= 3; i++) {
            Colour colour = i & 1 ? mix(lock.tipColour, 0xffe0b0, .45) : lock.rootColour * .6;
            painted(strand(lockLine(lock, i * .3, 1), 1.1, .2), alpha(colour, .5))(c);
        }
    };
    Matter matter = matter::fur;
    matter.depth = .7;
    matter.rim = .9;
    figure.add(matter, tufts, tone, strands);
}

constexpr double fullCircle = 2 * pi;

void mane(Figure& figure, const Mane& mane) {
    SeededRandom random(mane.count * 31 + int(mane.width));
    // Draws the locks from the top down on both sides, so that lower locks lie over upper ones.
    for (int i = 0; i < mane.count; i++) {
        // Alternates the sides from the top: steps 0, 1, 1, 2, 2. With 20 locks and no offset, the
        // last one points straight down.
        int step = (i + 1) / 2, side = i & 1 ? 1 : -1;
        double angle = -pi / 2 + side * (step + mane.offset) * fullCircle / mane.count;
        double across = std::cos(angle), along = std::sin(angle);
        double reach = along < 0 ? mane.top : mane.bottom;
        double vary = .92 + .16 * random.between(0, 1);
        Point root{mane.centre.x + across * mane.width * mane.inner, mane.centre.y + along * reach * mane.inner};
        // Sway is nothing at the top, whole at the sides and double at the bottom, so the mane
        // swings from above.
        Point tip{mane.centre.x + across * mane.width * vary + mane.sway * (1 + along),
                  mane.centre.y + along * reach * vary};
        double bend = (across > 0 ? 1 : -1) * mane.halfWidth * .45;
        lock(figure, {root, tip, mane.halfWidth, bend, mane.rootColour, mane.tipColour});
    }
}

}  // namespace art
