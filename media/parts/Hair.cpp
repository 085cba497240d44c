#include "media/parts/Hair.h"

#include "media/parts/Folk.h"
#include "media/parts/Locks.h"
#include "media/parts/Skulls.h"

namespace art {

void knot(Figure& figure, Point centre, double halfWidth, double halfHeight, const Hue& hair) {
    const double high = halfHeight / halfWidth;
    Locks({{centre.x, centre.y, 0}}, halfWidth, hair)
        .ball({0, 0, 0}, {1, high, .8})
        .put(figure, [=](Vec p) { return Strand{std::hypot(p.x + .2, p.y / high) * .9 + .14 * std::atan2(p.x + .2, -p.y / high), p.y}; }, -.5 * high);
}

void tail(Figure& figure, const Line& spine, double widthAtRoot, double widthAtTip, const Hue& hair) {
    const double unit = widthAtRoot;
    const auto along = [&](const Line& line) {
        std::vector<Locks::Place> places;
        for (std::size_t i = 0; i < line.size(); i++)
            places.push_back({line[i].x / unit, line[i].y / unit, 0, lerp(widthAtRoot, widthAtTip, double(i) / double(line.size() - 1)) / 2 / unit});
        return places;
    };
    const auto flow = [places = along(placesAlong(spine, unit * .3))](Vec p) {  // strands come together at the tip
        Strand nearest{};
        double least = 1e9;
        for (std::size_t i = 0; i + 1 < places.size(); i++) {
            const auto &from = places[i], &to = places[i + 1];
            const Point way{to.x - from.x, to.y - from.y}, off{p.x - from.x, p.y - from.y};
            const double length = std::hypot(way.x, way.y), share = std::clamp((off.x * way.x + off.y * way.y) / (length * length), 0., 1.);
            const double gap = std::hypot(off.x - share * way.x, off.y - share * way.y);
            if (gap >= least) continue;
            least = gap;
            nearest = {(off.y * way.x - off.x * way.y) / length / (2 * lerp(from.thick, to.thick, share) + .1), (double(i) + share) / double(places.size() - 1)};
        }
        return nearest;
    };
    Locks({}, unit, hair).lock(along(spine)).put(figure, flow, .25);
}

void mantle(Figure& figure, const Shape& outline, const Area& within, const Hue& hair) {
    const double unit = within.w / 2;
    const Point top{within.middle().x / unit, within.y / unit};
    Locks({}, unit, hair).plate(outline, .5 * unit, 0, -.8 * unit).put(figure, [=](Vec p) {
        const double down = std::max(0., p.y - top.y);
        return Strand{std::hypot(p.x - top.x, .8 * std::min(0., down - .7)), down};
    }, .35);
}

namespace {

// Down around the face from the parting; waves swing to both sides.
Flow falling(double wave) {
    return [=](Vec p) { return Strand{std::hypot(p.x, std::min(p.y + .1, 0.) * .85) + .3 * std::min(p.z, 0.) + wave * std::sin(3.4 * p.y), p.y}; };
}

// Around the skull, but for the face between the ears.
Locks& cap(Locks& hair, double wide, double line) {
    return hair.ball({0, -.46, -.2}, {wide, .98, 1.1}).blend(.03).hollow({0, line + 1.2, 1.1}, {1.25, 1.2, 1.3}).blend(.07);
}

bool fringed(const Face& face) { return birthmark(face, 23) > .3; }

void bob(Locks& hair, const Face& face, double part) {
    const double length = 1 + .12 * birthmark(face, 20), inwards = .1 * birthmark(face, 24);
    for (const double side : {-1., 1.}) {
        const double from = side * part;
        hair.lock({{from, -1.34, .15, .22}, {.6, -1.14, .1, .27}, {1.1, -.36, 0, .28}, {1.13, .5 * length, .02, .26}, {.9 + inwards, 1.16 * length, .16, .1}}, side);
        hair.lock({{from, -1.2, .7, .1}, {.56, -1.04, .72, .19}, {1, -.42, .46, .2}, {1.08, .38 * length, .36, .19}, {.82 + inwards, 1.04 * length, .5, .05}}, side);
    }
    if (!fringed(face)) return;
    hair.blend(.12);
    for (int i = -2; i <= 2; i++) {
        const double x = i * .29, low = .28 * x * x, end = -.6 + .05 * birthmark(face, 30 + i) + low * .4;
        hair.lock({{x * .7, -1.14, .76, .16}, {x * 1.02, -.86 + low * .5, .87 - low, .17}, {x * 1.14 + part * .12, end, .9 - low, .07}});
    }
}

void waves(Locks& hair, const Face& face, double part) {
    const double swing = .5 + .5 * birthmark(face, 24), length = 1 + .1 * birthmark(face, 20);
    for (const double side : {-1., 1.}) {
        const double from = side * part;
        hair.lock({{from, -1.34, .15, .22}, {.6, -1.14, .1, .28}, {1.12, -.36, 0, .29}, {1.18 - .08 * swing, .7, .05, .28}, {1.22 + .2 * swing, 1.5 * length, .1, .2}, {1.16, 2.2 * length, .2, .03}}, side);
        hair.lock({{from, -1.2, .7, .1}, {.58, -1.04, .72, .2}, {1.02, -.42, .46, .22}, {1.1 + .08 * swing, .4, .36, .22}, {1.08 - .12 * swing, 1.15 * length, .44, .17}, {1.1 + .12 * swing, 1.85 * length, .4, .03}}, side);
    }
}

// Each head wears it in one of four ways.
void cropped(Figure& figure, const Face& face, const Hair& hair) {
    Locks locks(face, hair.hue);
    const double way = hair.parting < 0 ? 1 : -1, style = birthmark(face, 22);
    cap(locks, 1.05, -.94 - .1 * yearsOf(face));
    for (const double side : {-1., 1.}) locks.ball({side * .97, -.26, .2}, {.09, .42, .16});
    if (style < -.8) {  // short curls
        for (int row = 0; row < 4; row++)
            for (int i = -3; i <= 3; i++) {
                const double x = (i + .5 * (row % 2) + .12 * std::sin(5 * i + 3 * row)) * .27, low = .3 * x * x, size = .17 + .03 * std::sin(7 * i + 2 * row);
                locks.ball({x, -1.02 - .15 * row + low, .76 - .26 * row - low}, {size, size, size});
            }
        return locks.put(figure, [](Vec p) { return Strand{.5 * std::hypot(std::sin(5 * p.x), std::sin(5 * p.y)) + .1 * p.z, p.y}; }, -1.3);
    }
    if (style < 0) {  // combed back
        locks.blend(.14);
        for (int i = -3; i <= 3; i++) {
            const double x = i * .25, low = .3 * x * x;
            locks.lock({{x, -.9 + low, .86 - low, .08}, {x * 1.06, -1.2 + low, .74 - low, .18}, {x * .95, -1.34 + low, .1, .16}});
        }
        return locks.put(figure, [](Vec p) { return Strand{1.1 * std::atan2(p.x, 1.9 + p.y) + .1 * p.z, p.y}; }, -1.2);
    }
    if (style < .5) {  // swept up from the forehead, and to one side
        locks.lock({{-.72, -.72, .66, .12}, {-.5, -1.16, .66, .24}, {.1, -1.44, .5, .26}, {.7, -1.3, .2, .16}}, way);
        locks.lock({{-.2, -.92, .86, .1}, {-.05, -1.24, .8, .22}, {.45, -1.4, .56, .22}, {.86, -1.1, .3, .12}}, way);
        locks.lock({{.3, -.88, .84, .08}, {.42, -1.14, .74, .17}, {.74, -1.12, .5, .14}, {.94, -.84, .3, .06}}, way);
    } else {  // parted at the side
        locks.lock({{-.62, -1.16, .5, .1}, {-.1, -1.3, .62, .2}, {.55, -1.08, .64, .2}, {.94, -.62, .36, .07}}, way);
        locks.lock({{-.6, -1.28, .2, .12}, {0, -1.42, .3, .2}, {.66, -1.2, .3, .22}, {1, -.7, .1, .12}}, way);
        locks.lock({{-.64, -1.12, .5, .08}, {-.86, -.86, .4, .13}, {-.98, -.5, .24, .08}}, way);
    }
    locks.put(figure, [=](Vec p) { return Strand{way * p.x * .8 - .7 * std::pow(std::max(0., -.3 - p.y), 1.2) + .2 * p.z, p.y}; }, -1.25);
}

}  // namespace

void hairBehind(Figure& figure, const Face& face, const Hair& hair) {
    if (hair.cut == Cut::cropped) return;
    Locks locks(face, hair.hue);
    if (hair.cut == Cut::bun)
        return locks.ball({0, -1.62, -.35}, {.5, .44, .44}).put(figure, [](Vec p) { return Strand{std::hypot(p.x, p.y + 1.6) * 1.2 + .12 * std::atan2(p.x, -p.y - 1.6), p.y}; }, -1.8);
    const bool wavy = hair.cut == Cut::waves;
    const double end = wavy ? 2.35 : 1.2, wide = wavy ? 1.42 : 1.08, side = wavy ? 1.4 : 1.28;
    const double notch = wavy ? .22 : .06;
    Line edge{{0, -1.3}, {.9, -1}, {1.3, 0}, {side, end * .6}};
    for (int i = 4; i >= -4; i--) {  // its tips
        const double x = i / 4. * wide;
        edge.push_back({{x, end + (i % 2 ? .5 : -.4) * notch}, true});
        if (i > -4) edge.push_back({x - .12, end - notch});
    }
    for (const Point p : {Point{-side, end * .6}, {-1.3, 0}, {-.9, -1}}) edge.push_back(p);
    for (Node& node : edge) node = {node * face.size, node.corner};
    locks.plate(blob(edge), .5 * face.size, -.3 * face.size, -.4 * face.size);
    locks.put(figure, [=](Vec p) { return Strand{p.x + (wavy ? .08 : .02) * std::sin(3.4 * p.y), p.y}; });
}

void hairBefore(Figure& figure, const Face& face, const Hair& hair) {
    if (hair.cut == Cut::cropped) return cropped(figure, face, hair);
    Locks locks(face, hair.hue);
    if (hair.cut == Cut::bun) {
        cap(locks, 1.06, -.96).put(figure, [](Vec p) { return Strand{1.1 * std::atan2(p.x, p.y + 1.7), p.y}; });
        return ears(figure, face);
    }
    cap(locks, 1.06, -1.12);
    const bool straight = hair.cut == Cut::bob;
    (straight ? bob : waves)(locks, face, hair.parting * .6);
    const Flow around = falling(straight ? .02 : .07);
    const bool fringe = straight && fringed(face);
    locks.put(figure, [=](Vec p) {
        Strand strand = around(p);
        if (fringe) strand.across = lerp(strand.across, .2 + 1.1 * std::abs(p.x), smooth(.5, .8, p.z) * smooth(.95, .6, std::abs(p.x)) * smooth(-1.36, -1, p.y));
        return strand;
    });
}

}  // namespace art
