// A draw studio: a blue curtain, spotlights, and two glass drums full of numbered balls.
#include "media/fourd/FourDLook.h"
#include "media/parts/Scenery.h"

namespace art {

static void studioCurtain(cairo_t* c) {
    Layer cloth(c);
    perPixel(cloth, [](double x, double y) {
        const double fold = std::sin(x / 9.5 + 3 * noise(x / 70, y / 500, 3));
        const double lamp = std::exp(-std::pow((x - 480) / 520, 2)) * (.55 + y / 1000);
        return mix(0x061548, 0x2f74f0, std::clamp(lamp * (.62 + .38 * fold), 0., 1.));
    });
    cloth.put(c);
}

static void studioDrum(cairo_t* c, Point middle, double radius, int seed) {
    constexpr std::uint32_t colours[] = {0xffd23c, 0xf0324a, 0x20b85a, 0xff7a1a, 0x9a5cf8, 0xf4f6ff};
    Figure drum(c, Area{middle.x - radius - 20, middle.y - radius - 20, 2 * radius + 40, 640});
    drum.add(matter::forged(metal::gold, 6),
             facet({middle + Point{-26, radius - 8}, middle + Point{26, radius - 8}, {middle.x + 56, 600}, {middle.x - 56, 600}}));
    drum.mark(disc(middle, radius), around(middle, radius, {{0, {0x9fd0ff, .12}}, {.85, {0x9fd0ff, .25}}, {1, {0xe8f6ff, .7}}}));
    Dice dice(seed);
    for (int i = 0; i < 26; ++i) {
        const Point at = middle + dial(i < 20 ? dice.between(1.9, 4.4) : dice.between(-1, 1), dice.between(.25, .8) * radius);
        drum.add(matter::lacquered, disc(at, 17), colours[i % std::size(colours)],
                 all({painted(disc(at, 10), white), painted(lettering(std::to_string(i * 7 % 10), {typeface::heavy, 16}, at), 0x141c44)}));
    }
    drum.add(matter::cast(metal::gold), ring(middle, radius + 4, radius - 3));
    drum.mark(drawn(arc(middle, radius - 14, -2.7, -1.8), {0xffffff, .55}, 7));
    place(c, drum.canvas, 4);
}

static void studio(cairo_t* c) {
    studioCurtain(c);
    for (const double x : {120., 840.})
        added(painted(facet({{x - 14, 60}, {x + 14, 60}, {x < 480 ? 800. : 540., 600}, {x < 480 ? 420. : 160., 600}}),
                      down(60, 600, {{0, {0xbfe0ff, .3}}, {1, {0xbfe0ff, .02}}})))(c);
    painted(plate(0, 520, 960, 120), down(520, 640, {0x1a3a94, 0x050c30}))(c);
    painted(plate(0, 518, 960, 4), 0xffd23c)(c);
    studioDrum(c, {70, 330}, 120, 1);
    studioDrum(c, {890, 330}, 120, 2);
}

static void studioLamps(cairo_t* c, const Line& way) {
    for (const Point at : placesAlong(way, 30)) {
        glowSpot(c, at, 11, {0xffd23c, .6});
        painted(disc(at, 3.2), 0xfffbe0)(c);
    }
}

FourDLook studioLook() {
    return {.glass = {0x8fb4ff, 0x14358c, 0x071545},
            .button = {0x9ad0ff, 0x2a6ae0, 0x0c2f86},
            .accent = {0xffa8ec, 0xd428a4, 0x660a54},
            .metal = &metal::gold,
            .scene = studio,
            .band = [](cairo_t* c, const Area& a) { studioLamps(c, {{a.x + 15, a.middle().y}, {a.x + a.w - 15, a.middle().y}}); },
            .border = [](cairo_t* c, const Area& a) {
                const double right = a.x + a.w, bottom = a.y + a.h;
                studioLamps(c, {{a.x + 16, a.y, corner}, {right - 16, a.y, corner}});
                studioLamps(c, {{a.x + 16, bottom, corner}, {right - 16, bottom, corner}});
                for (const double x : {a.x, right}) studioLamps(c, {{x, a.y + 22, corner}, {x, bottom - 22, corner}});
            }};
}

}  // namespace art
