#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"

namespace art {

static const C white = hex(0xffffff);

void column(Figure& figure, const Column& k) {
    const double x = k.foot.x, bottom = k.foot.y, top = bottom - k.height, w = k.width;
    Draw flutes = [&](cairo_t* c) {
        for (int i = -3; i <= 3; i++) {
            double at = x + std::sin(i * .42) * w * .46;
            drawn(curve({{at, top}, {at, bottom}}), al(mul(k.dark, .5), .55), w * .035)(c);
            drawn(curve({{at + w * .03, top}, {at + w * .03, bottom}}), al(mix(k.light, white, .4), .35), w * .02)(c);
        }
    };
    figure.part({.depth = .6, .amb = .7, .dif = .5, .spec = .25, .shin = 14, .rim = .7},
        painted(plate(x - w / 2, top, w, k.height, 2),
            along({x - w / 2, 0}, {x + w / 2, 0}, {{0, k.dark}, {.35, k.light}, {1, mul(k.dark, .7)}}), flutes));
    struct Ring {
        double y, width, height;
    };
    for (Ring ring : {Ring{top - w * .1, 1.35, .24}, Ring{top + w * .14, 1.12, .12}, Ring{bottom - w * .12, 1.4, .26},
             Ring{bottom - w * .32, 1.16, .14}})
        figure.part(matter::metal(*k.metal),
            painted(plate(x - w * ring.width / 2, ring.y, w * ring.width, w * ring.height, w * .06), plain(white)));
}

void lampPost(Figure& figure, P foot, double height, const Stops& metal, C glow) {
    const double x = foot.x, top = foot.y - height, s = height * .1;
    figure.part(
        matter::metal(metal), painted(strand({{x, foot.y}, {x, foot.y - height * .4}, {x, top + s * 2}}, s * .42, s * .26), plain(white)));
    for (double t : {0., .14, .5, .78})
        figure.part(matter::metal(metal), painted(oval({x, foot.y - height * t}, s * (.62 - .3 * t), s * .16), plain(white)));
    for (int side : {-1, 1})
        figure.part(matter::metal(metal),
            drawn(curve({{x, top + s * 3.2}, {x + side * s * .9, top + s * 3}, {x + side * s * .7, top + s * 2.2}}), white, s * .12));
    Shape lantern = facet({{x - s * .5, top + s * 2}, {x - s * .85, top + s * .4}, {x + s * .85, top + s * .4}, {x + s * .5, top + s * 2}});
    figure.part({.depth = .4, .amb = 1, .dif = .3, .spec = .4, .rim = 0},
        painted(lantern, around({x, top + s * 1.3}, s * 1.2, {{0, white}, {.4, mix(glow, white, .5)}, {1, glow}})));
    for (double t : {-1., 0., 1.})
        figure.part(matter::metal(metal), drawn(curve({{x + t * s * .5, top + s * 2}, {x + t * s * .85, top + s * .4}}), white, s * .1));
    figure.part(matter::metal(metal),
        painted(blob({{x - s * 1.05, top + s * .45, corner}, {x - s * .3, top}, {x, top - s * .5, corner}, {x + s * .3, top},
                    {x + s * 1.05, top + s * .45, corner}}),
            plain(white)));
}

void candelabra(Figure& figure, P foot, double height, const Stops& metal, double flicker) {
    const double x = foot.x, y = foot.y, h = height;
    figure.part(matter::metal(metal),
        painted(blob({{x - h * .16, y, corner}, {x - h * .05, y - h * .08}, {x, y - h * .1}, {x + h * .05, y - h * .08},
                    {x + h * .16, y, corner}}),
            plain(white)));
    figure.part(
        matter::metal(metal), painted(strand({{x, y - h * .04}, {x, y - h * .4}, {x, y - h * .72}}, h * .045, h * .03), plain(white)));
    for (double t : {.24, .42}) figure.part(matter::metal(metal), painted(disc({x, y - h * t}, h * .038), plain(white)));
    for (int side : {-1, 1})
        for (double reach : {.15, .29}) {
            figure.part(matter::metal(metal),
                drawn(curve({{x, y - h * .42}, {x + side * h * reach * .7, y - h * .38}, {x + side * h * reach, y - h * .48},
                          {x + side * h * reach, y - h * .62}}),
                    white, h * .022));
            candle(figure, {x + side * h * reach, y - h * .62}, h * .13, h * .045, hex(0xfff2e0), flicker);
            figure.part(matter::metal(metal), painted(oval({x + side * h * reach, y - h * .62}, h * .045, h * .014), plain(white)));
        }
    candle(figure, {x, y - h * .72}, h * .15, h * .05, hex(0xfff2e0), -flicker);
    figure.part(matter::metal(metal), painted(oval({x, y - h * .72}, h * .05, h * .016), plain(white)));
}

// One hoop of candles, seen from slightly below.
static void candleHoop(Figure& figure, P middle, double half, double thickness, const Stops& metal) {
    const double flat = half * .2;
    const int candles = 10;
    auto place = [&](int i) {
        return P{middle.x + half * std::cos(i * 2 * PI / candles + .3), middle.y + flat * std::sin(i * 2 * PI / candles + .3)};
    };
    auto light = [&](bool front) {
        for (int i = 0; i < candles; i++)
            if ((place(i).y > middle.y) == front) candle(figure, place(i), half * .17, half * .06);
    };
    light(false);
    figure.part(matter::metal(metal), drawn(oval(middle, half, flat), white, thickness));
    light(true);
    for (int i = 0; i < candles; i++)
        if (place(i).y > middle.y)
            for (int k = 1; k <= 3; k++)
                bead(figure, {place(i).x, place(i).y + half * .075 * k}, half * (k == 3 ? .036 : .022), hex(0xf4e8ff));
}

void chandelier(Figure& figure, P hook, double drop, double width, const Stops& metal) {
    const double x = hook.x, y = hook.y + drop, half = width / 2;
    const P crown{x, y - half * .9};
    figure.flat(drawn(curve({hook, crown}), hex(0x2a1020, .9), width * .02));
    for (int i : {-3, -1, 1, 3})
        figure.part(
            matter::metal(metal), drawn(curve({crown, {x + i * half * .2, y - half * .3}, {x + i * half * .32, y}}), white, width * .014));
    candleHoop(figure, {x, y - half * .5}, half * .55, width * .022, metal);
    candleHoop(figure, {x, y}, half, width * .03, metal);
    figure.part(matter::metal(metal), painted(disc(crown, width * .035), plain(white)));
    bead(figure, {x, y + half * .4}, width * .035, hex(0xffd8f0));
}

void roseWindow(Figure& figure, P centre, double radius, const std::vector<C>& glass, const Stops& metal) {
    const int lights = 12;
    Mat shining{.depth = .2, .amb = .92, .dif = .2, .spec = .2, .rim = 0};
    figure.flat(painted(disc(centre, radius), plain(hex(0x1c0626))));
    auto pane = [&](const Shape& shape, C colour, P glowAt, double size) {
        figure.part(shining, painted(shape, around(glowAt, size, {{0, mix(colour, white, .5)}, {.55, colour}, {1, mul(colour, .6)}})));
    };
    for (int i = 0; i < lights; i++) {
        double angle = i * 2 * PI / lights;
        P outer = polar(centre, angle, radius * .8);
        pane(disc(outer, radius * .165), glass[size_t(i) % glass.size()], outer, radius * .2);
        P from = polar(centre, angle + PI / lights, radius * .22), to = polar(centre, angle + PI / lights, radius * .93);
        pane(leafShape(to, from, radius * .15), glass[size_t(i + 1) % glass.size()], polar(centre, angle + PI / lights, radius * .6),
            radius * .4);
    }
    for (int i = 0; i < lights; i++) {
        double angle = i * 2 * PI / lights;
        figure.part(matter::metal(metal), drawn(disc(polar(centre, angle, radius * .8), radius * .165), white, radius * .028));
        figure.part(matter::metal(metal),
            drawn(
                leafShape(polar(centre, angle + PI / lights, radius * .93), polar(centre, angle + PI / lights, radius * .22), radius * .15),
                white, radius * .024));
    }
    pane(disc(centre, radius * .25), glass.front(), centre, radius * .3);
    for (double r : {.25, .985}) figure.part(matter::metal(metal), drawn(disc(centre, radius * r), white, radius * (r < .5 ? .035 : .075)));
}

void curtain(Figure& figure, double left, double right, double top, double bottom, C colour, bool tiedRight) {
    const double w = right - left, tieY = lerp(top, bottom, .62);
    auto x = [&](double t) { return tiedRight ? lerp(left, right, t) : lerp(right, left, t); };
    Shape cloth = blob({{x(0), top, corner}, {x(1), top, corner}, {x(.92), lerp(top, tieY, .5)}, {x(.36), tieY},
        {x(.5), lerp(tieY, bottom, .4)}, {x(.62), bottom, corner}, {x(0), bottom, corner}});
    Draw pleats = [&](cairo_t* c) {
        for (int i = 0; i < 11; i++) {
            double t = (i + .5) / 11;
            std::vector<P> line{{x(t), top - 4}, {x(t * .94), lerp(top, tieY, .5)}, {x(t * .36), tieY}, {x(t * .5), lerp(tieY, bottom, .4)},
                {x(t * .62), bottom + 4}};
            painted(strand(line, w * .05, w * .035), plain(i & 1 ? al(mul(colour, .35), .6) : al(mix(colour, white, .4), .35)))(c);
        }
    };
    figure.part(matter::silk(), painted(cloth, down(top, bottom, {{0, mul(colour, .6)}, {.4, colour}, {1, mul(colour, .5)}}), pleats));
}

}  // namespace art
