#include "media/parts/Hair.h"

#include "media/paint/Noise.h"
#include "media/parts/Skulls.h"

namespace art {

void tresses(Figure& figure, const Shape& outline, const Hue& hair, const std::vector<Line>& flow, double width) {
    Matter strands = matter::silk;
    strands.gloss = .16;
    strands.bump = .5;
    strands.flesh = .7;
    const auto contact = figure.contact;
    figure.contact.strength = .3;  // skin has its own shade beneath hair, warmer than this
    figure.add(strands, outline, hair.body, [&](cairo_t* c) {
        Dice dice(3);
        for (std::size_t side = 0; side + 1 < flow.size(); side++)
            for (double way = 0; way < 1; way += .045) {
                Line strand;
                for (std::size_t i = 0; i < flow[side].size(); i++) strand.push_back(between(flow[side][i], flow[side + 1][i], way + dice.between(-.03, .03)));
                const Point root = strand.front(), tip = strand.back();
                const double thick = width * dice.between(.6, 1.7), gleam = dice.between(.1, .75), at = dice.between(.24, .36);
                drawn(curve(strand), alpha(hair.deep, dice.between(.1, .6)), thick)(c);
                drawn(moved(curve(strand), {width * .6, 0}),
                      along(root, tip, {{0, alpha(hair.light, 0)}, {at, alpha(hair.light, gleam)},
                                        {at + .22, alpha(hair.light, gleam * .2)}, {1, alpha(hair.light, gleam * .35)}}),
                      thick * .7)(c);
            }
    });
    figure.contact = contact;
}

void knot(Figure& figure, Point centre, double halfWidth, double halfHeight, const Hue& hair) {
    const auto at = [&](double x, double y) { return Node(centre + Point{x * halfWidth, y * halfHeight}); };
    tresses(figure, oval(centre, halfWidth, halfHeight), hair,
            {{at(-.9, .7), at(-1, -.2), at(-.2, -1), at(.7, -.7), at(1, 0)},
             {at(-.5, .8), at(-.6, 0), at(-.1, -.45), at(.4, -.3), at(.6, .2)},
             {at(.1, .9), at(-.15, .35), at(.05, 0), at(.2, .1), at(.2, .3)},
             {at(.9, .5), at(.7, .7), at(.4, .8), at(.3, .6), at(.2, .35)}},
            halfHeight * .075);
}

void tail(Figure& figure, const Line& spine, double widthAtRoot, double widthAtTip, const Hue& hair) {
    std::vector<Line> flow(3);
    for (std::size_t i = 0; i < spine.size(); i++) {
        const double across = angleOf(spine[i > 0 ? i - 1 : 0], spine[std::min(i + 1, spine.size() - 1)]) + pi / 2;
        const double half = lerp(widthAtRoot, widthAtTip, double(i) / double(spine.size() - 1)) / 2;
        for (std::size_t side = 0; side < flow.size(); side++) flow[side].push_back(polar(spine[i], across, half * (double(side) - 1)));
    }
    tresses(figure, strand(spine, widthAtRoot, widthAtTip), hair, flow, widthAtRoot * .05);
}

void mantle(Figure& figure, const Shape& outline, const Area& within, const Hue& hair) {
    const auto at = [&](double x, double y) { return Node(within.x + x * within.w, within.y + y * within.h); };
    tresses(figure, outline, hair, {{at(.46, 0), at(.12, .16), at(0, .55), at(.02, 1)}, {at(.49, .02), at(.3, .2), at(.26, .6), at(.3, 1)},
                                    {at(.51, .02), at(.7, .2), at(.74, .6), at(.7, 1)}, {at(.54, 0), at(.88, .16), at(1, .55), at(.98, 1)}},
            within.w * .014);
}

namespace {

// In units of half a face width, like the face itself; its strands run along its locks.
class Locks {
public:
    Locks(const Face& face, const Hair& hair)
        : u(face.size), colour(mix(hair.hue.body, hair.hue.light, .2)), mass(whole.mass(strands(face.size), .1 * face.size).on(jointOf(face))) {
        skull(whole.mass(finish::skin).unseen(), face);
    }

    // Around the skull, but for the face between the ears.
    void cap(double high) {
        mass.ball(at(0, -.46, -.2), at(1.1, high, 1.1), colour);
        mass.blend(.05 * u).hollow(at(0, .34, 1.2), at(.95, 1.1, 1.3), colour).blend(.1 * u);
    }
    struct Place {
        double x, y, z, thick;
    };
    void lock(std::initializer_list<Place> places, double side = 1) {
        std::vector<Mass::Bead> beads;
        for (const Place& p : places) beads.push_back({at(side * p.x, p.y, p.z), p.thick * u});
        mass.chain(beads, colour);
    }
    void ball(double x, double y, double z, double radius) { mass.ball(at(x, y, z), radius * u, colour); }
    void put(Figure& figure) const { whole.put(figure); }

private:
    static Finish strands(double u) {
        Finish hair = finish::hair;
        hair.relief = .035 * u, hair.width = .06 * u, hair.length = 1.4 * u;
        return hair;
    }
    Vec at(double x, double y, double z) const { return Vec{x, y, z} * u; }

    const double u;
    const Colour colour;
    Sculpture whole;
    Mass& mass;
};

}  // namespace

void hairBehind(Figure& figure, const Face& face, const Hair& hair) {
    if (hair.cut == Cut::cropped) return;
    Locks locks(face, hair);
    if (hair.cut == Cut::bun) {
        locks.ball(0, -1.62, -.3, .5);
        for (int i = 0; i < 3; i++) {  // wound around itself
            const double r = .52 - i * .1, y = -1.42 - i * .2;
            locks.lock({{-r, y + .06, -.3, .1}, {0, y + .12, -.3 + r, .14}, {r, y - .08, -.3, .1}});
        }
        return locks.put(figure);
    }
    const bool waves = hair.cut == Cut::waves;
    const double end = waves ? 2.5 : 1.25, spread = waves ? 1.36 : 1.16, wave = waves ? .12 : .02;
    for (int i = -5; i <= 5; i++) {
        const double x = i / 5., deep = -.25 - .5 * (1 - x * x), tip = end + (i % 2 ? .12 : -.06);
        locks.lock({{x * .8, -1, deep, .3}, {x * 1.12, -.3, deep, .28}, {x * (1.16 + wave), lerp(-.3, tip, .34), deep, .26}, {x * (spread - wave), lerp(-.3, tip, .67), deep, .22}, {x * (spread - (waves ? 0 : .14)), tip, deep, waves ? .04 : .1}});
    }
    locks.put(figure);
}

void hairBefore(Figure& figure, const Face& face, const Hair& hair) {
    Locks locks(face, hair);
    if (hair.cut == Cut::cropped) {
        locks.cap(.98);
        const double way = hair.parting < 0 ? 1 : -1;
        for (int i = 0; i < 7; i++) {  // swept up from the forehead, and to one side
            const double x = -.66 + i * .22, low = x * x * .3;
            locks.lock({{x, -.8 + low, .84 - low, .1}, {x + .02, -1.16 + low * .8, .8 - low, .17}, {x * 1.02 + .16, -1.42 + low * .6, .4, .2}, {x + .3, -1.42 + low * .6, 0, .08}}, way);
        }
        for (const double side : {-1., 1.}) locks.lock({{.96, -.6, .2, .12}, {1, -.2, .16, .1}, {.97, .12, .14, .03}}, side);
        return locks.put(figure);
    }
    locks.cap(1);
    const double tip = hair.cut == Cut::bun ? .1 : hair.cut == Cut::bob ? 1.1 : 1.5, part = hair.parting * .6;
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; i++) {
            const double back = i * .26;
            locks.lock({{side * part, -1.28 - back * .16, .62 - back, .1}, {.56, -1.1 - back * .2, .66 - back, .19}, {.98, -.56 - back * .1, .42 - back, .2},
                        {1.1, .05, .2 - back, .17}, {1.04 + (tip > 1 ? .06 : -.04), tip, .2 - back, .04}}, side);
        }
    locks.put(figure);
}

}  // namespace art
