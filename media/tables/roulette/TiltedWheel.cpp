/*
 * Paints a roulette wheel in perspective on a Figure. Places are given as an angle and a share of
 * the radius, and the small shape helpers flatten and sink them to the player's view. The wheel is
 * painted in layers from the rim inwards, each over the one before, so the order of the calls
 * decides what stays visible. The ball and the cross come last, since the pockets and the cone
 * would cover them.
 */
#include "media/tables/roulette/TiltedWheel.h"

#include "media/paint/Noise.h"
#include "media/paint/Text.h"

namespace art {

namespace {

const double tilt = .62;   // the height of a flat circle with a width of 1, as seen from the player's seat
const double depth = .07;  // depth of the pockets
// The borders of the rings as shares of the radius, from the outside in. Neighbouring rings share
// a border, so moving one value widens one ring and narrows the other.
const double trackFrom = .86, trackTo = .74, numbersTo = .60, pocketsTo = .46;

// The sequence of numbers round a wheel with a single zero. It has 37 entries, and numbers() uses
// it only for a wheel with that many pockets.
const int order[] = {0, 32, 15, 19, 4, 21, 2,  25, 17, 34, 6,  27, 13, 36, 11, 30, 8, 23, 10,
                     5, 24, 16, 33, 1, 20, 14, 31, 9,  22, 18, 29, 7,  28, 12, 35, 3, 26};

}  // namespace

// The picture and the look are kept as references and must outlive the wheel. The look needs at
// least one pocket, as the step is a full turn divided by their count.
TiltedWheel::TiltedWheel(Figure& picture, const TiltedWheelLook& look, Point centre, double radius)
    : p(picture),
      look(look),
      centre(centre),
      radius(radius),
      step(2 * pi / look.pockets),
      metal(matter::cast(look.metal)) {}

Point TiltedWheel::at(double angle, double distance, double sink) const {
    Point flat = dial(angle, distance);
    // The sink is added after the tilt, so it isn't flattened. With a radius of 100, the far edge
    // lies 62 above the centre, and with a sink of .07 only 55. A negative sink lifts a point
    // above the rim.
    return centre + Point{flat.x, flat.y * tilt + sink} * radius;
}

Shape TiltedWheel::disc(double distance, double sink) const {
    return oval(at(0, 0, sink), distance * radius, distance * radius * tilt);
}

Shape TiltedWheel::band(double distance, double width, double sink) const {
    const Shape round = ring({0, 0}, distance + width / 2, distance - width / 2);
    // The ring is made for a radius of 1 and then scaled unevenly, so it looks thinner at the far
    // and near side: a width of .05 on a radius of 100 is 5 at the sides and 3.1 there.
    return moved(scaled(round, {0, 0}, radius, radius * tilt), at(0, 0, sink));
}

Shape TiltedWheel::wedge(double from, double to, double outer, double inner) const {
    // The middle point of the outer edge is pushed out slightly, so that the edge bends with the
    // wheel.
    return facet({at(from, outer, depth), at((from + to) / 2, outer * 1.003, depth), at(to, outer, depth),
                  at(to, inner, depth), at(from, inner, depth)});
}

void TiltedWheel::wholeWheel() {
    rim();
    track();
    pockets();
    numbers();
    cone();
}

void TiltedWheel::rim() {
    const double foot = .20;
    const Colour middle = look.rim[look.rim.size() / 2].colour, dark = look.rim.back().colour;
    // Two equal ovals, one lower by the foot, and the rectangle between their widest points make
    // the outline of a standing cylinder.
    Shape side = together({disc(1, foot), plate(centre.x - radius, centre.y, 2 * radius, foot * radius, 0), disc(1)});
    p.add(matter::wood, side,
          along({centre.x - radius, 0}, {centre.x + radius, 0}, {{0, dark}, {.5, middle}, {1, dark}}));
    p.add(metal, band(.99, .05, foot / 2));
    p.add(matter::lacquer(radius * .08), disc(1), along(at(-.8, 1), at(2.3, 1), look.rim), [&](cairo_t* c) {
        // The fixed seed gives the same grain at each painting.
        SeededRandom random(3);
        for (int i = 0; i < 70; i++) {  // grain, running round
            double a = random.between(0, 2 * pi), q = random.between(trackFrom, 1);
            drawn(curve({at(a, q), at(a + .12, q), at(a + .25, q)}),
                  i % 2 ? Colour(0x140400, .22) : Colour(0xffe0b0, .2), .7)(c);
        }
    });
    p.add(metal, band(trackFrom, .04, 0));
}

void TiltedWheel::track() {
    const Colour light = look.rim.front().colour, middle = look.rim[look.rim.size() / 2].colour,
                 dark = look.rim.back().colour;
    // Dark at the far side and light at the near one, against the rim's light from above, which
    // makes the track look hollow.
    p.mark(disc(trackFrom - .01), along(at(0, 1), at(pi, 1), {{0, dark}, {.5, middle}, {1, light}}));
    p.mark(band((trackFrom + trackTo) / 2, trackFrom - trackTo, depth), {0x000000, .25});
    for (int i = 0; i < 8; i++)  // small metal plates that deflect the ball
        p.add(matter::chased(look.metal, 1.4), oval(at((i + .5) * pi / 4, .80, depth / 2), 3.2, 1.8, i % 2 ? 0 : .6));
}

void TiltedWheel::pockets() {
    p.mark([&](cairo_t* c) {
        for (int i = 0; i < look.pockets; i++) {
            Colour colour = i == 0 ? look.zero : i % 2 ? look.red : look.black;
            // Pocket i is centred on i * step, so its borders lie half a step to each side. The
            // walls in cone() use the same half steps.
            double from = (i - .5) * step, to = (i + .5) * step;
            painted(wedge(from, to, trackTo, numbersTo), mix(colour, 0xffffff, .14))(c);
            painted(wedge(from, to, numbersTo, pocketsTo), colour * .55)(c);
        }
    });
}

void TiltedWheel::numbers() {
    // Many pockets shrink the font: at a radius of 100, 37 pockets give 7.8, while 13 would give
    // 22 and are held at 11.
    const Font font{typeface::heavy, std::min(11., radius * 2.9 / look.pockets)};
    p.mark([&](cairo_t* c) {
        for (int i = 0; i < look.pockets; i++) {
            Point place = at(i * step, (trackTo + numbersTo) / 2, depth);
            int number = look.pockets == 37 ? order[i] : i;
            cairo_save(c);
            cairo_translate(c, place.x, place.y);
            // Cairo applies the later call first, so a number is turned to its pocket and then
            // flattened. The other way round, the flattening would turn with the number.
            cairo_scale(c, 1, tilt);
            cairo_rotate(c, i * step);
            painted(lettering(std::to_string(number), font, {0, 0}), 0xffffff)(c);
            cairo_restore(c);
        }
    });
}

void TiltedWheel::cone() {
    const Matter turned{.depth = .5, .ambient = .74, .diffuse = .56, .gloss = .7, .focus = 20, .rim = .5};
    std::vector<Shape> walls;
    for (int i = 0; i < look.pockets; i++) {
        double a = (i + .5) * step;
        walls.push_back(strand({at(a, trackTo, depth), at(a, pocketsTo, depth)}, 1.1, 1.1));
    }
    p.add(metal, together(walls));
    for (double distance : {trackTo, numbersTo, pocketsTo}) p.add(metal, band(distance, .026, depth));
    p.add(turned, disc(pocketsTo - .015, depth), around(at(-.8, .2, depth), radius * .6, look.cone), [&](cairo_t* c) {
        for (int i = 0; i < 12; i++) painted(wedge(i * pi / 6, (i + .5) * pi / 6, .5, 0), {0x000000, .16})(c);
    });
}

// The pocket is counted by its place from the zero, not by its number: on a wheel of 37, pocket 1
// bears the 32.
void TiltedWheel::ball(int pocket) {
    Point place = at(pocket * step, (numbersTo + pocketsTo) / 2, depth - .02);
    const Paint ivory = around(place + Point{-1, -1}, radius * .08, {0xffffff, 0xf4f4fa, 0xa8a8c0});
    p.add(matter::porcelain, art::disc(place, radius * .052), ivory);
    p.lamp(place, radius * .12, {0xffffff, .5});
}

// Built from the bottom up, so the post and its knob cover the inner ends of the arms.
void TiltedWheel::cross() {
    const Point top = at(0, 0, -.2);
    for (int arm = 0; arm < 4; arm++) {
        Point end = at(.6 + arm * pi / 2, .32, -.04);
        p.add(metal, strand({at(0, 0, -.02), end}, radius * .07, radius * .04));
        p.add(metal, art::disc(end, radius * .048));
    }
    p.add(metal, disc(.15, .02));
    p.add(metal, strand({at(0, 0, .02), top}, radius * .12, radius * .07));
    p.add(metal, disc(.10, -.08));
    p.add(metal, art::disc(top + Point{0, -.02} * radius, radius * .075));
}

void tiltedWheel(Figure& p, const TiltedWheelLook& look, Point centre, double radius, int pocketOfBall) {
    TiltedWheel wheel(p, look, centre, radius);
    wheel.wholeWheel();
    wheel.ball(pocketOfBall);
    wheel.cross();
}

}  // namespace art
