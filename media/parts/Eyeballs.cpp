/*
 * Models an eye in two layers: a lid that is blended into the head and cut open, and a wet ball
 * behind it with iris and pupil dyed on. The socket's joint holds the lids, the lashes and the
 * mirrored light, while a second joint turns only the ball with the gaze. Afterwards the head is
 * still on the socket, so callers must set its joint again.
 */
#include "media/parts/Eyeballs.h"

namespace art {

void eye(Sculpture& sculpture, Mass& head, const Joint& joint, const Eyeball& eye, double side) {
    const double r = eye.radius;
    const Joint socket = joint.at({side * eye.at.x, eye.at.y, eye.at.z});
    // y grows downwards, so `upper` is negative while the eye is open. `high` is half the opening,
    // kept above 0.
    const double upper = -r * eye.open, lower = r * eye.lower, middle = (upper + lower) / 2, high = std::max((lower - upper) / 2, r * .02);
    const double lean = -side * eye.stern;
    head.on(socket).blend(r * .3).ball({0, 0, -r * .05}, r * 1.1, eye.lid).blend(r * .08);
    const bool shut = high < r * .1;
    if (!shut) head.hollow({0, middle, r}, {r * eye.wide, high, r * 2.2}, eye.lid * .55, lean);

    const Joint looking = socket.at({0, 0, 0}, {.turn = eye.gaze.x * .45, .nod = eye.gaze.y * .4});
    const double iris = r * eye.size;
    Mass& ball = sculpture.mass(finish::wet, 0).on(looking).ball({0, 0, 0}, r, 0xfffaf6);
    const auto spot = [&](double x, double y, double half, double tall, Colour colour, double softness) {
        ball.dye({x * iris, y * iris, r}, {half * iris, tall * iris, r}, colour, softness);
    };
    // The spots go from the outside in, each over the last: dark rim, iris, bright lower part,
    // pupil.
    spot(0, 0, 1, 1, eye.iris * .3, .12);
    spot(0, .06, .86, .86, eye.iris, .25);
    spot(0, .5, .6, .45, mix(eye.iris, white, .55), 1);
    // A slit of 1 gives a round pupil, .56 by .56; .45 gives a narrow, tall one, .25 by .67.
    spot(0, 0, .56 * eye.slit, .56 + .2 * (1 - eye.slit), 0x08060a, .15);
    // The lamp is mirrored at upper left, wherever he looks.
    ball.on(socket).dye({-.34 * iris, -.4 * iris, r}, {.27 * iris, .3 * iris, r}, white, .25).dye({.36 * iris, .42 * iris, r}, {.13 * iris, .14 * iris, r}, {0xffffff, .8}, .4);

    // The edge of the upper lid.
    std::vector<Mass::Bead> edge;
    const double far = r * 1.12, c = std::cos(lean), s = std::sin(lean);
    for (int i = 0; i <= 4; i++) {
        // The angles run over the upper half of an ellipse, from left to right. A shut eye gets a
        // fixed arch instead, from .2 r below the middle at its corners to .22 r above.
        const double angle = pi * (1 + i / 4.), x = std::cos(angle) * r * eye.wide * .97, y = std::sin(angle) * (shut ? r * .42 : high) + (shut ? r * .2 : 0);  // what is shut laughs
        const Point at{c * x - s * y, middle + s * x + c * y};
        // Puts the bead on a sphere slightly larger than the lid's 1.1 r, so that the lashes lie
        // on top. The lower bound keeps the root real for corners beyond that sphere.
        const double deep = std::sqrt(std::max(.05 * r * r, far * far - at.x * at.x - at.y * at.y)), share = i / 4., outer = side > 0 ? share : 1 - share;
        edge.push_back({{at.x, at.y, deep}, r * (.025 + .05 * std::sin(pi * std::min(1., share + .05)) + .03 * outer * eye.wing)});
    }
    if (eye.wing > 0) {  // drawn out past the corner
        // Beads run from left to right, so the outer corner is the last one on the side of 1 and
        // the first on the other.
        Mass::Bead& end = side > 0 ? edge.back() : edge.front();
        end = {end.at + Vec{side * r * .2, -r * .36, 0} * eye.wing - Vec{0, 0, r * .1}, r * .012};
    }
    sculpture.mass(finish::cloth, 0).on(socket).chain(edge, eye.lashes);
}

void eyes(Sculpture& sculpture, Mass& head, const Joint& joint, const Eyeball& eyeball) {
    for (const double side : {-1., 1.}) eye(sculpture, head, joint, eyeball, side);
}

}  // namespace art
