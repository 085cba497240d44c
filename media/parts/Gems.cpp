#include "media/parts/Gems.h"

namespace art {

void bead(Figure& figure, P centre, double radius, C colour) {
    Mat matter = matter::pearl();
    matter.shin = 30;
    Stops tone{{0, mix(colour, hex(0xffffff), .25)}, {.6, colour}, {1, mul(colour, .6)}};
    figure.part(matter, painted(disc(centre, radius), around({centre.x, centre.y + radius * .3}, radius * 1.2, tone)));
}

void pearl(Figure& figure, P centre, double radius, C tint) {
    Stops tone{{0, hex(0xffffff)}, {.55, tint}, {.85, mix(tint, hex(0xb8a0d8), .4)}, {1, mix(tint, hex(0x7fb8e0), .5)}};
    figure.part(
        matter::pearl(), painted(disc(centre, radius), around({centre.x - radius * .2, centre.y - radius * .2}, radius * 1.25, tone)));
    figure.flat(
        painted(oval({centre.x - radius * .34, centre.y - radius * .38}, radius * .2, radius * .15, -.6), plain(hex(0xffffff, .95))));
}

std::vector<P> placesAlong(const std::vector<Node>& line, double spacing) {
    // Cairo flattens the curve for us; we walk along the pieces.
    static thread_local cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_A8, 1, 1);
    cairo_t* c = cairo_create(surface);
    cairo_set_tolerance(c, .02);
    curve(line)(c);
    cairo_path_t* path = cairo_copy_path_flat(c);
    std::vector<P> corners;
    for (int i = 0; i < path->num_data; i += path->data[i].header.length)
        if (path->data[i].header.type != CAIRO_PATH_CLOSE_PATH) corners.push_back({path->data[i + 1].point.x, path->data[i + 1].point.y});
    cairo_path_destroy(path);
    cairo_destroy(c);

    double length = 0;
    for (size_t i = 1; i < corners.size(); i++) length += distance(corners[i - 1], corners[i]);
    const int pieces = std::max(1, int(std::lround(length / spacing)));
    const double step = length / pieces;
    std::vector<P> places{corners.front()};
    double walked = 0;
    for (size_t i = 1; i < corners.size(); i++) {
        double piece = distance(corners[i - 1], corners[i]);
        while (int(places.size()) <= pieces && walked + piece >= step * double(places.size()) - 1e-6) {
            double t = piece > 0 ? (step * double(places.size()) - walked) / piece : 1;
            places.push_back(between(corners[i - 1], corners[i], t));
        }
        walked += piece;
    }
    return places;
}

void beadString(Figure& figure, const std::vector<Node>& line, double radius, const std::vector<C>& colours) {
    const auto places = placesAlong(line, radius * 1.9);
    for (size_t i = 0; i < places.size(); i++) bead(figure, places[i], radius, colours[i % colours.size()]);
}

void cabochon(Figure& figure, P centre, double rx, double ry, C colour, const Stops& metal) {
    const double rim = std::max(1.4, rx * .22);
    figure.part(matter::metal(metal, rim), painted(oval(centre, rx + rim, ry + rim), plain(hex(0xffffff))));
    Stops tone{{0, mix(colour, hex(0xffffff), .45)}, {.5, colour}, {1, mul(colour, .4)}};
    figure.part(matter::glass(), painted(oval(centre, rx, ry), around({centre.x, centre.y + ry * .4}, std::max(rx, ry) * 1.3, tone)));
    figure.flat(painted(oval({centre.x - rx * .3, centre.y - ry * .42}, rx * .36, ry * .2, -.4), plain(hex(0xffffff, .8))));
}

void cutGem(Figure& figure, const std::vector<P>& outline, C colour, double table) {
    P middle{0, 0};
    for (P corner : outline) {
        middle.x += corner.x / double(outline.size());
        middle.y += corner.y / double(outline.size());
    }
    figure.part({.body = Body::Flat, .amb = .9, .dif = .3, .spec = 0, .rim = 0}, [&](cairo_t* c) {
        painted(facet(outline), plain(colour))(c);
        for (size_t i = 0; i < outline.size(); i++) {
            P a = outline[i], b = outline[(i + 1) % outline.size()];
            P a1 = between(middle, a, table), b1 = between(middle, b, table);
            // A facet that faces the lamp, upper left, is bright; the opposite one glows from inside.
            double facing = std::cos(angleOf(middle, between(a, b, .5)) - std::atan2(-.66, -.42));
            C tone = facing > 0 ? mix(colour, hex(0xffffff), facing * .65) : mul(colour, 1 + facing * .55);
            painted(facet({a, b, b1, a1}), along(between(a, b, .5), between(a1, b1, .5), {{0, tone}, {1, mix(tone, colour, .5)}}))(c);
            drawn(facet({a, b, b1, a1}), al(mix(colour, hex(0xffffff), .6), .5), .4)(c);
        }
        std::vector<P> top;
        for (P corner : outline) top.push_back(between(middle, corner, table));
        painted(facet(top),
            along(top.front(), {2 * middle.x - top.front().x, 2 * middle.y - top.front().y},
                {{0, mix(colour, hex(0xffffff), .7)}, {.5, mix(colour, hex(0xffffff), .15)}, {1, mul(colour, .8)}}))(c);
    });
}

}  // namespace art
