/*
 * Models an elephant's head, starting with the ears on joints of their own. Skull, cheeks, mouth
 * and trunk are one blended mass, while tongue, tusks and eyeballs are separate ones. The trunk
 * follows the places the caller gives and gets its rings from ringed(), which needs the same line
 * as the trunk itself.
 */
#include "media/parts/ElephantHead.h"

#include "media/parts/Creatures.h"

namespace art {

static void elephantEar(Sculpture& sculpture, const ElephantHead& elephant, double side) {
    const double u = elephant.size * elephant.ear;
    // The root is placed by the head's size, not by the ear's, so larger ears stay attached at the
    // same spot. The turn goes from .3 at flap 0 through 0 at flap .5 to -.3 at flap 1, mirrored
    // for the other side.
    const Joint root = elephant.joint.at(Vec{side * .62, -.1, -.2} * elephant.size, {.turn = side * (.3 - elephant.flap * .6)});
    const auto line = [&](std::initializer_list<Point> points) {
        Line result;
        for (const Point p : points) result.emplace_back(side * p.x * u, p.y * u);
        return result;
    };
    Mass& ear = sculpture.mass(finish::hide, .1 * u).on(root);
    ear.plate(blob(line({{0, -.5}, {.4, -1}, {1, -1.12}, {1.5, -.8}, {1.62, -.1}, {1.36, .6}, {.9, 1.08}, {.56, .96}, {.2, .5}})), 0, .2 * u, .1 * u, elephant.hide, {0, .16 * u});
    ear.hollow(blob(line({{.2, -.4}, {.5, -.78}, {1, -.86}, {1.32, -.6}, {1.38, -.06}, {1.16, .46}, {.84, .8}, {.62, .7}, {.3, .3}})), .4 * u, .05 * u, elephant.within);
}

Mass& elephantHead(Sculpture& sculpture, const ElephantHead& elephant) {
    const double u = elephant.size;
    const Colour hide = elephant.hide;
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    for (const double side : {-1., 1.}) elephantEar(sculpture, elephant, side);

    Mass& head = sculpture.mass(finish::hide, .3 * u).on(elephant.joint);
    head.ball({}, at(.9, .94, .84), hide).ball(at(0, .5, .1), at(.74, .56, .7), hide);
    for (const double side : {-1., 1.}) head.ball(at(side * .34, -.62, .1), at(.48, .46, .5), hide);
    // These two beads lie at the head and join the trunk to it. The line for the rings starts
    // separately, near the second one.
    std::vector<Mass::Bead> beads{{at(0, -.1, .5), .42 * u}, {at(0, .4, .8), .38 * u}};
    std::vector<Vec> line{at(0, .2, .8)};
    for (std::size_t i = 0; i < elephant.trunk.size(); i++) {
        const double share = double(i + 1) / double(elephant.trunk.size());
        // The trunk thins evenly however many places it has. With five, the radius goes from .36 -
        // .17 * .2 = .326 to .19 at the tip.
        beads.push_back({elephant.trunk[i] * u, (.36 - .17 * share) * u});
        line.push_back(elephant.trunk[i] * u);
    }
    // Its mouth laughs beneath the trunk.
    head.blend(.14 * u).ball(at(0, 1.02, .3), at(.36, .26, .42), hide);
    head.blend(.04 * u).hollow(at(0, .86, .76), at(.5, .2, .4), 0x7a1428);
    sculpture.mass(finish::wet, 0).on(elephant.joint).ball(at(0, .98, .5), at(.26, .1, .26), 0xf47488);
    head.blend(.12 * u).chain(beads, hide).pattern(ringed(line, .24 * u, .72 * u, hide * .5));
    // Needs at least one place in the trunk, since `line` starts with a single point. The last two
    // must differ to give a direction.
    const Vec tip = line.back(), before = line[line.size() - 2];
    // The nostril lies .2 beyond the last place, about the radius of the tip there, and so opens
    // at its end.
    head.blend(.03 * u).hollow(tip + unit(tip - before) * (.2 * u), at(.1, .1, .1), mix(hide, 0x401030, .75));

    if (elephant.tusk > 0)
        for (const double side : {-1., 1.})
            sculpture.mass(finish::horn, 0).on(elephant.joint)
                .chain({{at(side * .46, .56, .56), .15 * u}, {at(side * .66, .96 * elephant.tusk, .9), .14 * u}, {at(side * .98, 1.1 * elephant.tusk, 1.2), .1 * u}, {at(side * 1.3, .9 * elephant.tusk, 1.3), .03 * u}}, 0xfff4dc);
    // When closed, `open` is -.4 and the lower lid .5, which leaves half an opening of .05 radii.
    // eye() treats less than .1 as shut.
    eyes(sculpture, head, elephant.joint,
         {.at = at(.47, .04, .56), .radius = .3 * u, .iris = elephant.iris, .lid = hide * .86, .gaze = elephant.gaze, .open = .86 * (1 - elephant.closed) - .4 * elephant.closed,
          .lower = .5, .stern = .04, .wide = 1, .size = .78});
    // eyes() leaves the head on the last eye's socket, so its joint must be set back for the
    // caller.
    return head.on(elephant.joint);
}

}  // namespace art
