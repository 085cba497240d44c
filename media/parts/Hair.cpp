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

// Where strands run, in half widths of the face: `across` tells one from the next, `along` how far it has come.
struct Strand {
    double across, along;
};

// Down around the face from the parting; waves swing to both sides.
Strand falling(Vec p, double wave) {
    const double high = std::min(p.y + .1, 0.);
    return {std::hypot(p.x, high * .85) + .3 * std::min(p.z, 0.) + wave * std::sin(3.4 * p.y), p.y};
}

// A volume of hair from few solids; its strands are colours on it, so that they cost nothing.
class Locks {
public:
    Locks(const Face& face, const Hair& hair) : face(face), u(face.size), hue(hair.hue), mass(whole.mass(sheen(), .07 * face.size).on(jointOf(face))) {
        whole.lamp = portraitLamp;
        skull(whole.mass(finish::skin).unseen(), face);
    }

    // Around the skull, but for the face between the ears.
    void cap(double wide, double high, double line) {
        ball({0, -.46, -.2}, {wide, high, 1.1});
        mass.blend(.03 * u).hollow(Vec{0, line + 1.2, 1.1} * u, Vec{1.25, 1.2, 1.3} * u, hue.deep).blend(.07 * u);
    }
    struct Place {
        double x, y, z, thick;
    };
    void lock(std::initializer_list<Place> places, double side = 1) {
        std::vector<Mass::Bead> beads;
        for (const Place& p : places) beads.push_back({Vec{side * p.x, p.y, p.z} * u, p.thick * u});
        mass.chain(beads, hue.body);
    }
    void ball(Vec at, Vec radii, double tilt = 0) { mass.ball(at * u, radii * u, hue.body, tilt); }
    void plate(const Line& edge, double z, double thick, double curl) {
        Line sized;
        for (const Node& node : edge) sized.push_back({node * u, node.corner});
        mass.plate(blob(sized), z * u, thick * u, thick * u / 2, hue.body, {curl * u, 0});
    }

    void put(Figure& figure, const std::function<Strand(Vec)>& flow, double gleamAt = -.95) {
        const double fine = 2 * pi / std::max(.055, 1.4 / u);
        mass.pattern([=, size = u, tones = hue](Vec place, Colour) {
            const Strand strand = flow(place * (1 / size));
            const double id = strand.across * fine, sway = .4 * std::sin(strand.along * 2.3);
            const double broad = std::sin(id * .17 + 1.7 * std::sin(id * .071)), middle = std::sin(id * .43 + 1.9 * std::sin(id * .19) + sway), thin = std::sin(id + 1.9 * std::sin(id * .37) + sway);
            const double v = .36 * broad + .34 * middle + .3 * thin, off = (strand.along - gleamAt - .05 * thin - .05 * middle) / .16;
            const Colour body = v < 0 ? mix(tones.body, tones.deep, -v * .75) : mix(tones.body, tones.light, v * .4);
            return mix(body, tones.light, std::exp(-off * off) * (.3 + .3 * thin));
        });
        whole.put(figure);
    }

    double mark(int feature) const { return birthmark(face, feature); }

private:
    static Finish sheen() { return {.gloss = .3, .focus = 9, .fuzz = .15, .flesh = .3}; }

    const Face& face;
    const double u;
    const Hue hue;
    Sculpture whole;
    Mass& mass;
};

void bob(Locks& hair, double part) {
    for (const double side : {-1., 1.}) {
        const double from = side * part;
        hair.lock({{from, -1.34, .15, .22}, {.66, -1.26, .1, .26}, {1.12, -.4, 0, .28}, {1.14, .6, .02, .26}, {.9, 1.2, .16, .1}}, side);
        hair.lock({{from, -1.2, .7, .1}, {.56, -1.04, .72, .19}, {1, -.42, .46, .2}, {1.08, .4, .36, .19}, {.82, 1.06, .5, .05}}, side);
    }
}

void waves(Locks& hair, double part) {
    for (const double side : {-1., 1.}) {
        const double from = side * part;
        hair.lock({{from, -1.34, .15, .22}, {.66, -1.26, .1, .27}, {1.15, -.4, 0, .29}, {1.16, .7, .05, .28}, {1.36, 1.5, .1, .2}, {1.16, 2.2, .2, .03}}, side);
        hair.lock({{from, -1.2, .7, .1}, {.58, -1.04, .72, .2}, {1.02, -.42, .46, .22}, {1.16, .4, .36, .22}, {1, 1.15, .44, .17}, {1.16, 1.85, .4, .03}}, side);
    }
}

void shortHair(Locks& hair, double parting) {
    hair.cap(1.05, .98, -.94);
    const double way = parting < 0 ? 1 : -1;
    for (const double side : {-1., 1.}) hair.ball({side * .97, -.26, .2}, {.09, .42, .16});
    hair.lock({{-.72, -.72, .66, .12}, {-.5, -1.16, .66, .24}, {.1, -1.44, .5, .26}, {.7, -1.3, .2, .16}}, way);
    hair.lock({{-.2, -.92, .86, .1}, {-.05, -1.24, .8, .22}, {.45, -1.4, .56, .22}, {.86, -1.1, .3, .12}}, way);
    hair.lock({{.3, -.88, .84, .08}, {.42, -1.14, .74, .17}, {.74, -1.12, .5, .14}, {.94, -.84, .3, .06}}, way);
}

}  // namespace

void hairBehind(Figure& figure, const Face& face, const Hair& hair) {
    if (hair.cut == Cut::cropped) return;
    Locks locks(face, hair);
    if (hair.cut == Cut::bun) {
        locks.ball({0, -1.62, -.35}, {.5, .44, .44});
        return locks.put(figure, [](Vec p) { return Strand{std::hypot(p.x, p.y + 1.6) * 1.2 + .12 * std::atan2(p.y + 1.6, p.x), p.y}; }, -1.8);
    }
    const bool wavy = hair.cut == Cut::waves;
    const double end = wavy ? 2.35 : 1.2;
    Line edge{{0, -1.3}, {.9, -1}, {1.3, 0}, {wavy ? 1.4 : 1.28, end * .6}};
    for (int i = 4; i >= -4; i--) {  // its tips
        const double x = i / 4.;
        edge.push_back({{x * (wavy ? 1.42 : 1.08), end + (i % 2 ? .1 : -.08)}, true});
        if (i > -4) edge.push_back({x * (wavy ? 1.42 : 1.08) - .12, end - .22});
    }
    for (const Point p : {Point{wavy ? -1.4 : -1.28, end * .6}, {-1.3, 0}, {-.9, -1}}) edge.push_back(p);
    locks.plate(edge, -.3, .5, -.4);
    locks.put(figure, [=](Vec p) { return Strand{p.x + (wavy ? .08 : .02) * std::sin(3.4 * p.y), p.y}; });
}

void hairBefore(Figure& figure, const Face& face, const Hair& hair) {
    Locks locks(face, hair);
    if (hair.cut == Cut::cropped) {
        const double way = hair.parting < 0 ? 1 : -1;
        shortHair(locks, hair.parting);
        return locks.put(figure, [=](Vec p) { return Strand{way * p.x * .8 - .7 * std::pow(std::max(0., -.3 - p.y), 1.2) + .2 * p.z, p.y}; }, -1.25);
    }
    locks.cap(1.06, .98, hair.cut == Cut::bun ? -.96 : -1.12);
    if (hair.cut == Cut::bun) return locks.put(figure, [](Vec p) { return Strand{1.1 * std::atan2(p.x, p.y + 1.7), p.y}; });
    hair.cut == Cut::bob ? bob(locks, hair.parting * .6) : waves(locks, hair.parting * .6);
    locks.put(figure, [wave = hair.cut == Cut::bob ? .02 : .07](Vec p) { return falling(p, wave); });
}

}  // namespace art
