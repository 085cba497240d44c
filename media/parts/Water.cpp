#include "media/parts/Water.h"
#include "media/parts/Gems.h"

namespace art {

void bubble(Figure& figure, P centre, double radius, C tint) {
    const C deep = mul(tint, .35);
    Stops film{{0, al(deep, .62)}, {.55, al(mix(deep, tint, .3), .68)}, {.86, al(tint, .85)}, {1, mix(tint, hex(0xffffff), .55)}};
    figure.part({.depth = .5, .amb = .95, .dif = .25, .spec = .8, .shin = 30, .rim = .6},
        painted(disc(centre, radius), around(centre, radius, film)));
    const double x = centre.x, y = centre.y, r = radius;
    figure.flat(painted(oval({x - r * .36, y - r * .42}, r * .26, r * .15, -.7), plain(hex(0xffffff, .95))));
    figure.flat(painted(crescent({x, y}, r * .8, .9, .1), plain(hex(0xffffff, .45))));
}

void drop(Figure& figure, P tip, double length, C colour) {
    const double x = tip.x, y = tip.y, w = length * .36;
    Shape shape = blob({{x, y, corner}, {x + w * .55, y + length * .42}, {x + w, y + length * .72}, {x, y + length},
        {x - w, y + length * .72}, {x - w * .55, y + length * .42}});
    figure.part(matter::glass(),
        painted(shape, down(y, y + length, {{0, mix(colour, hex(0xffffff), .6)}, {.6, colour}, {1, mix(colour, hex(0xffffff), .3)}})));
    figure.flat(painted(oval({x - w * .35, y + length * .62}, w * .2, length * .1, .3), plain(hex(0xffffff, .9))));
}

void foam(Figure& figure, const std::vector<Node>& line, double size, int seed) {
    std::mt19937 random(static_cast<unsigned>(seed));
    std::uniform_real_distribution<double> vary(.7, 1.25);
    const auto places = placesAlong(line, size * .9);
    for (size_t i = 0; i < places.size(); i++) {
        double t = places.size() > 1 ? double(i) / double(places.size() - 1) : .5;
        double radius = size * (.55 + .6 * std::sin(PI * t)) * vary(random);
        P at = places[i];
        figure.part({.depth = .8, .amb = .85, .dif = .42, .spec = .2, .rim = .4},
            painted(disc(at, radius),
                around({at.x, at.y - radius * .3}, radius * 1.4, {{0, hex(0xffffff)}, {.6, hex(0xe4f8ff)}, {1, hex(0x8cc8ec)}})));
    }
}

void foamClaw(Figure& figure, P root, double angle, double length, bool clockwise) {
    const double turn = clockwise ? 1 : -1;
    std::vector<P> line{root};
    P at = root;
    for (int i = 0; i < 4; i++) {
        at = polar(at, angle, length * (.36 - .06 * i));
        line.push_back(at);
        angle += turn * .75;
    }
    figure.part({.depth = .8, .amb = .85, .dif = .42, .spec = .2, .rim = .4},
        painted(strand(line, length * .42, length * .08), along(root, at, {{0, hex(0xbfeaff)}, {.4, hex(0xffffff)}, {1, hex(0xffffff)}})));
}

Shape waveScroll(double length, double height) {
    return [=](cairo_t* c) {
        const double l = length, h = height;
        // The crest rolls over to the right and ends in a hook.
        cairo_move_to(c, 0, 0);
        cairo_curve_to(c, l * .25, 0, l * .3, -h * .98, l * .66, -h);
        cairo_curve_to(c, l * .92, -h, l * .98, -h * .5, l * .8, -h * .36);
        cairo_curve_to(c, l * .68, -h * .28, l * .56, -h * .4, l * .6, -h * .56);
        cairo_curve_to(c, l * .66, -h * .42, l * .8, -h * .56, l * .74, -h * .7);
        cairo_curve_to(c, l * .66, -h * .84, l * .48, -h * .74, l * .46, -h * .5);
        cairo_curve_to(c, l * .44, -h * .2, l * .7, 0, l, 0);
        cairo_line_to(c, l, h * .22);
        cairo_line_to(c, 0, h * .22);
        cairo_close_path(c);
    };
}

}  // namespace art
