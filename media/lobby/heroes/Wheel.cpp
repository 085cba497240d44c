/*
 * Draws a roulette wheel seen at a slant, layer over layer on a Picture. Places on the wheel are
 * an angle, a distance from the hub and a sink, the last two in radii; at() turns them into
 * picture points, and the shape helpers build on it. Later paint covers earlier paint, so bowl()
 * comes first, then ball(), then cross(). The look supplies colours, metal and the pocket count,
 * which sets the angle of one pocket.
 */
#include "media/lobby/heroes/Wheel.h"

namespace lobby {

using namespace art;

namespace {

const double tilt = .62;                     // height of a lying circle that is 1 wide
const double depth = .07;                    // of the pockets
// In radii, running inwards. Neighbouring rings share a border, so one changed constant moves both
// of them.
const double trackFrom = .86, trackTo = .74, numbersTo = .60, pocketsTo = .46;

// Indexed by pocket, not by number: order[21] is 16. It has 37 entries, so numbers() reads it for
// wheels of 37 pockets alone.
const int order[] = {0,  32, 15, 19, 4,  21, 2,  25, 17, 34, 6,  27, 13, 36, 11, 30, 8, 23, 10,
                     5,  24, 16, 33, 1,  20, 14, 31, 9,  22, 18, 29, 7,  28, 12, 35, 3, 26};

}  // namespace

// The pocket count must not be zero; 37 pockets give a step of about .17 radians.
Wheel::Wheel(Picture& picture, const WheelLook& look, P centre, double radius)
    : p(picture), look(look), centre(centre), radius(radius), step(2 * PI / look.pockets), metal(matter::cast(look.metal)) {}

// Sink is added after the flattening, so it is a plain vertical shift: at radius 80, a depth of
// .07 lowers a point by 5.6. Negative values raise it.
P Wheel::at(double angle, double distance, double sink) const {
    P flat = polar(angle, distance);
    return centre + P{flat.x, flat.y * tilt + sink} * radius;
}

Shape Wheel::disc(double distance, double sink) const {
    return oval(at(0, 0, sink), distance * radius, distance * radius * tilt);
}

// The path is made in a squashed space where the radius is 1, and the matrix is restored before
// anyone paints it. The shape keeps this, so it must not outlive the Wheel.
Shape Wheel::band(double distance, double width, double sink) const {
    return [=, this](cairo_t* c) {
        P middle = at(0, 0, sink);
        cairo_save(c);
        cairo_translate(c, middle.x, middle.y);
        cairo_scale(c, radius, radius * tilt);
        ring({0, 0}, distance + width / 2, distance - width / 2)(c);
        cairo_restore(c);
    };
}

Shape Wheel::wedge(double from, double to, double outer, double inner) const {
    // The middle of the outer edge is pushed out a little to follow the curve.
    return facet({at(from, outer, depth), at((from + to) / 2, outer * 1.003, depth), at(to, outer, depth),
                  at(to, inner, depth), at(from, inner, depth)});
}

void Wheel::bowl() {
    rim();
    track();
    pockets();
    numbers();
    cone();
}

void Wheel::rim() {
    const double foot = .20;
    const uint32_t middle = look.rim[look.rim.size() / 2], dark = look.rim.back();
    // Lower disc, box and upper disc join into one silhouette, the wall of the bowl.
    Shape side = together({disc(1, foot), plate(centre.x - radius, centre.y, 2 * radius, foot * radius, 0), disc(1)});
    p.add(matter::wood, side, along({centre.x - radius, 0}, {centre.x + radius, 0}, {dark, middle, dark}));
    p.add(metal, band(.99, .05, foot / 2));
    p.add(matter::lacquer(radius * .08), disc(1), along(at(-.8, 1), at(2.3, 1), look.rim), [&](cairo_t* c) {
        Dice dice(3);
        for (int i = 0; i < 70; i++) {  // grain, running round
            double a = dice.between(0, 2 * PI), q = dice.between(trackFrom, 1);
            stroke(c, line({at(a, q), at(a + .12, q), at(a + .25, q)}), i % 2 ? plain(0x140400, .22) : plain(0xffe0b0, .2), .7);
        }
    });
    p.add(metal, band(trackFrom, .04, 0));
}

void Wheel::track() {
    const uint32_t light = look.rim.front(), middle = look.rim[look.rim.size() / 2], dark = look.rim.back();
    p.mark(disc(trackFrom - .01), along(at(0, 1), at(PI, 1), {dark, middle, light}));
    p.mark(band((trackFrom + trackTo) / 2, trackFrom - trackTo, depth), plain(0x000000, .25));
    for (int i = 0; i < 8; i++)  // they throw the ball out of its way
        p.add(matter::chased(look.metal, 1.4), oval(at((i + .5) * PI / 4, .80, depth / 2), 3.2, 1.8, i % 2 ? 0 : .6));
}

void Wheel::pockets() {
    p.flat([&](cairo_t* c) {
        for (int i = 0; i < look.pockets; i++) {
            // Colour goes by pocket index, odd or even, and not by the number shown there.
            C colour = hex(i == 0 ? look.zero : i % 2 ? look.red : look.black);
            double from = (i - .5) * step, to = (i + .5) * step;
            fill(c, wedge(from, to, trackTo, numbersTo), plain(mix(colour, hex(0xffffff), .14)));
            fill(c, wedge(from, to, numbersTo, pocketsTo), plain(mul(colour, .55)));
        }
    });
}

void Wheel::numbers() {
    // Many pockets shrink the type: radius 80 with 37 pockets gives about 6.3.
    const Font font{UIB, std::min(11., radius * 2.9 / look.pockets)};
    p.flat([&](cairo_t* c) {
        for (int i = 0; i < look.pockets; i++) {
            P place = at(i * step, (trackTo + numbersTo) / 2, depth);
            int number = look.pockets == 37 ? order[i] : i;
            cairo_save(c);
            cairo_translate(c, place.x, place.y);
            // Scaling is set before rotation, so each numeral is turned first and then flattened
            // with the wheel.
            cairo_scale(c, 1, tilt);
            cairo_rotate(c, i * step);
            fill(c, lettering(std::to_string(number), font, {0, 0}), plain(0xffffff));
            cairo_restore(c);
        }
    });
}

void Wheel::cone() {
    const Mat turned{.depth = .5, .amb = .74, .dif = .56, .spec = .7, .shin = 20, .rim = .5};
    std::vector<Shape> walls;
    for (int i = 0; i < look.pockets; i++) {
        // Half a step off the pocket's middle, which is where two wedges meet.
        double a = (i + .5) * step;
        walls.push_back(limb({at(a, trackTo, depth), at(a, pocketsTo, depth)}, 1.1, 1.1));
    }
    p.add(metal, together(walls));
    for (double distance : {trackTo, numbersTo, pocketsTo}) p.add(metal, band(distance, .026, depth));
    p.add(turned, disc(pocketsTo - .015, depth), round(at(-.8, .2, depth), radius * .6, look.cone), [&](cairo_t* c) {
        for (int i = 0; i < 12; i++) fill(c, wedge(i * PI / 6, (i + .5) * PI / 6, .5, 0), plain(0x000000, .16));
    });
}

// Takes a pocket index. The ball is a true circle, not flattened, hence lobby::disc instead of the
// member that hides it.
void Wheel::ball(int pocket) {
    P place = at(pocket * step, (numbersTo + pocketsTo) / 2, depth - .02);
    const Paint ivory = round(place + P{-1, -1}, radius * .08, {0xffffff, 0xf4f4fa, 0xa8a8c0});
    p.add(matter::porcelain, lobby::disc(place, radius * .052), ivory);
    p.lamp(place, radius * .12, hex(0xffffff, .5));
}

void Wheel::cross() {
    // Negative sinks lift the cross above the rim's plane; at radius 80 the top stands 16 higher
    // than the centre.
    const P top = at(0, 0, -.2);
    for (int arm = 0; arm < 4; arm++) {
        P end = at(.6 + arm * PI / 2, .32, -.04);
        p.add(metal, limb({at(0, 0, -.02), end}, radius * .07, radius * .04));
        p.add(metal, lobby::disc(end, radius * .048));
    }
    p.add(metal, disc(.15, .02));
    p.add(metal, limb({at(0, 0, .02), top}, radius * .12, radius * .07));
    p.add(metal, disc(.10, -.08));
    p.add(metal, lobby::disc(top + P{0, -.02} * radius, radius * .075));
}

}  // namespace lobby
