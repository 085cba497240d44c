#include "media/parts/Cloth.h"

#include "media/sculpt/Sculpture.h"

namespace art {

void ribbon(Figure& figure, const Line& line, double width, Colour colour) {
    Drawing sheen = [&](cairo_t* c) {
        for (double side : {-.32, .32}) {
            Line stitch;
            for (size_t i = 0; i < line.size(); i++) {
                Point a = line[i ? i - 1 : 0], b = line[std::min(line.size() - 1, i + 1)];
                Point at = polar(line[i], angleOf(a, b) + pi / 2, side * width);
                stitch.push_back({at.x, at.y});
            }
            drawn(curve(stitch), alpha(mix(colour, 0xffffff, .7), .75), width * .09)(c);
        }
    };
    figure.add(matter::silk, strand(line, width, width),
               along(line.front(), line.back(),
                     {{0, colour * .75},
                      {.3, mix(colour, 0xffffff, .3)},
                      {.55, colour * .8},
                      {.8, mix(colour, 0xffffff, .25)},
                      {1, colour * .8}}),
               sheen);
}

void bow(Figure& figure, Point knot, double size, Colour colour, double flutter) {
    const double x = knot.x, y = knot.y, s = size;
    auto sides = [&](const Shape& shape, Paint tone, const Drawing& details = {}) {
        for (bool right : {false, true})
            figure.add(matter::silk, right ? mirrored(shape, x) : shape, tone, details ? details : Drawing{});
    };
    const Tones silk{{0, mix(colour, 0xffffff, .4)}, {.5, colour}, {1, colour * .55}};
    Shape tail = blob({{x - s * .1, y, corner},
                       {x - s * .42, y + s * .42},
                       {x - s * (.62 + .1 * flutter), y + s * .95, corner},
                       {x - s * .42, y + s * .84, corner},
                       {x - s * .22, y + s * (1.02), corner},
                       {x - s * .12, y + s * .5},
                       {x + s * .06, y + s * .1, corner}});
    sides(tail, down(y, y + s, silk));
    Shape loop = blob({{x, y - s * .06, corner},
                       {x - s * .4, y - s * .46},
                       {x - s * .86, y - s * (.5 + .08 * flutter)},
                       {x - s, y - s * .04},
                       {x - s * .84, y + s * .34},
                       {x - s * .4, y + s * .26},
                       {x, y + s * .1, corner}});
    sides(loop, down(y - s * .5, y + s * .35, silk));
    Shape hollow = blob({{x - s * .34, y - s * .02, corner},
                         {x - s * .6, y - s * .2},
                         {x - s * .82, y - s * .12},
                         {x - s * .8, y + s * .12},
                         {x - s * .58, y + s * .14}});
    sides(hollow, down(y - s * .2, y + s * .15, {{0, colour * .4}, {1, colour * .7}}));
    figure.add(matter::silk, plate(x - s * .16, y - s * .19, s * .32, s * .38, s * .12),
               down(y - s * .2, y + s * .2, silk));
}

void ruffle(Figure& figure, const Line& line, double depth, Colour colour) {
    const auto places = placesAlong(line, depth * .62);
    for (size_t i = 0; i < places.size(); i++) {
        Point at = places[i];
        Shape fold = blob({{at.x - depth * .3, at.y - depth * .2, corner},
                           {at.x + depth * .3, at.y - depth * .2, corner},
                           {at.x + depth * .56, at.y + depth * .72},
                           {at.x, at.y + depth},
                           {at.x - depth * .56, at.y + depth * .72}});
        figure.add(
            matter::silk, fold,
            down(at.y - depth * .2, at.y + depth, {{0, colour * .55}, {.6, colour}, {1, mix(colour, 0xffffff, .6)}}));
    }
}

Drawing folds(Point from, double spread, double length, int count, Colour shadow, Colour light) {
    return [=](cairo_t* c) {
        for (int i = 0; i < count; i++) {
            double angle = pi / 2 + ((i + .5) / count - .5) * spread;
            Point start = polar(from, angle, length * .06), tip = polar(from, angle, length),
                  middle = polar(polar(from, angle, length * .5), angle + pi / 2, length * .02 * ((i & 1) ? 1 : -1));
            painted(strand({start, middle, tip}, length * .004, length * spread / count * .5),
                    i & 1 ? light : shadow)(c);
        }
    };
}

Finish finishOf(const Matter& weave) {
    return {.gloss = weave.metal ? 1 : weave.gloss * .7, .focus = weave.focus, .fuzz = weave.metal ? 0 : .3, .flesh = weave.flesh > 0 ? .6 : .1, .metal = weave.metal != nullptr};
}

Colour plain(const Matter& weave) { return weave.metal ? mix((*weave.metal)[weave.metal->size() / 2].colour, white, .45) : white; }

void fold(Mass& cloth, const Print& print, Point from, Point to, double width) {
    cloth.on({});
    const Point middle = between(from, to, .5), across = polar({}, angleOf(from, to) + pi / 2, width * .5);
    const auto printAt = [&](Point at) { return print({at.x, at.y, 0}, white); };
    const Colour colour = printAt(middle);
    // What is pressed in has one colour: a fold across a print would tear it.
    for (const double along : {0., .25, .5, .75, 1.})
        for (const double aside : {-1., 1.}) {
            const Colour there = printAt(between(from, to, along) + across * aside);
            if (std::abs(there.r - colour.r) + std::abs(there.g - colour.g) + std::abs(there.b - colour.b) > .12) return;
        }
    const auto way = [&](Point a, Point b) { return unit(cloth.front(b) - cloth.front(a)); };
    Joint on(cloth.front(middle));  // it lies in the surface
    on.x = way(between(from, to, .35), between(from, to, .65));
    on.z = unit(cross(on.x, way(middle - across, middle + across)));
    on.y = cross(on.z, on.x);
    cloth.blend(width * .6).on(on).hollow({0, 0, width * .8}, {distance(from, to) / 2, width * .5, width}, colour).on({});
}

// What a hem ends goes on below it: only sides are round.
static Shape below(const Layer& cloth, double size) {
    const Plane covered = cloth.coverage();
    Line hem;
    double lowest = -1e9;
    for (int x = 0; x < covered.columns; x += std::max(1, covered.columns / 240))
        for (int y = covered.rows - 1; y >= 0; y--)
            if (covered.row(y)[x] > .5f) {
                hem.push_back(cloth.unitsAt(x + .5, y + .5) - Point{0, .4 * size});
                lowest = std::max(lowest, hem.back().y);
                break;
            }
    const auto sides = [&](const Node& at) { return at.y < lowest - 1.2 * size; };
    while (!hem.empty() && sides(hem.back())) hem.pop_back();
    hem.erase(hem.begin(), std::find_if_not(hem.begin(), hem.end(), sides));
    if (hem.empty()) return facet({});
    hem.push_back({hem.back().x, lowest + 2 * size});
    hem.push_back({hem.front().x, lowest + 2 * size});
    return facet(hem);
}

void torso(Mass& body, const Torso& who, const Shape& shape, Colour colour, double wide) {
    const double u = who.size;
    const Point spine = who.hips - who.neck, middle = between(who.neck, who.hips, .5);
    const auto at = [&](double x, double y, double z) { return Vec{x * u + spine.x * (y - .5), spine.y * (y - .5), z * u}; };
    body.on(Joint({middle.x, middle.y, 0})).plate(moved(shape, Point{} - middle), 0, 2 * u, u, colour, {-.34 * wide, 0});
    for (const double side : {-1., 1.})
        if (who.man) body.ball(at(side * .5, .2, .5), Vec{.62, .5, .55} * u, colour);
        else body.ball(at(side * .36, .28, .46), Vec{.5, .5, .64} * u, colour);
    body.on({});
}

void clothe(Figure& figure, const Torso& who, const Matter& of, const Shape& shape, const Paint& paint, const Drawing& details) {
    const double u = who.size;
    const auto on = [&](double x, double y) { return between(who.neck, who.hips, y) + Point{x * u, 0}; };
    const Layer mask = figure.alone(painted(shape, white));
    Sculpture sculpture;
    Mass& cloth = sculpture.mass(finishOf(of), .4 * u);
    torso(cloth, who, together({shape, strand({who.neck, on(0, .5), who.hips}, u, u * 1.3), below(mask, u)}), plain(of), extentOf(mask).w);
    const Print print = printed(figure, all({filled(paint), details ? details : Drawing([](cairo_t*) {})}));
    cloth.pattern(print);
    if (!of.metal && of.gloss < .6) {
        fold(cloth, print, on(-1.15, .2), on(-.4, .5), u * .22);
        fold(cloth, print, on(1.15, .18), on(.36, .54), u * .26);
        fold(cloth, print, on(-1.15, .58), on(.2, .86), u * .24);
        fold(cloth, print, on(1.2, .68), on(.3, .84), u * .22);
    }
    Layer worn = sculpture.render(figure.canvas);
    fade(worn, painted(shape, white));
    figure.stand(worn);
}

Print printed(const Figure& figure, const Drawing& print) {
    const auto sheet = std::make_shared<Layer>(figure.canvas.blank());
    print(*sheet);
    return [sheet](Vec place, Colour before) {
        double x = place.x, y = place.y;
        cairo_user_to_device(*sheet, &x, &y);
        const std::uint32_t pixel = sheet->row(std::clamp(int(y), 0, sheet->rows() - 1))[std::clamp(int(x), 0, sheet->columns() - 1)];
        const double covered = pixel >> 24;
        const auto channel = [&](int shift) { return ((pixel >> shift & 255) + 255 - covered) / 255; };
        return Colour(before.r * channel(16), before.g * channel(8), before.b * channel(0));
    };
}

}  // namespace art
