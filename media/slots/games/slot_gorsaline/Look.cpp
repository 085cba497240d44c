#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

static void tyreTracks(Figure& figure, const Foot& foot) {
    const Line way{{foot.left - 4, foot.y + 1}, {(foot.left + foot.right) / 2, foot.y - 1}, {foot.right + 4, foot.y - 13}};
    figure.add(matter::lacquer(1.5), strand(way, 15, 9), 0x20202c, [&](cairo_t* c) {
        for (Point at : placesAlong(way, 8))
            drawn(moved(curve("-2,-4 | 2,0 | -2,4"), at + Point{3 * swing(foot.phase, 3), 0}), foot.rank % 2 ? neonPink : neonBlue, 2.2)(c);
    });
}

// Its shutter rolls up on the team's car.
static void garage(Figure& figure, const Hue& team, double glow, double open) {
    figure.add(matter::stone, facet("3,133 3,24 20,6 130,6 147,24 147,133"), down(6, 133, {0x58608c, 0x242844}));
    figure.mark(plate(14, 30, 122, 103), around({75, 50}, 90, {{0, white}, {.4, team.light}, {1, team.deep}}));
    if (open > 0)
        figure.stamp(placed([&](cairo_t* c) { drawnSymbol(c, [&](Figure& car, double) { carFromFront(car, team, 0); }).put(c); }, {17, 35}, .77));
    const double foot = lerp(133, 40, open);
    figure.add(matter::lacquer(2), plate(14, 30, 122, foot - 30), down(30, 133, {{0, team.body}, {1, team.deep}}), [&](cairo_t* c) {
        for (double y = foot - 10; y > 30; y -= 10) drawn(curve({{14, y}, {136, y}}), alpha(team.deep * .5, .7), 1.5)(c);
        painted(star({75, foot - 54}, 5, 30, 13), {0xffffff, .9})(c);
    });
    figure.add(matter::glass, wire("24,18 126,18", 7), mix(team.light, white, glow));
    for (double x : {40., 75., 110.}) figure.lamp({x, 18}, 17, alpha(team.light, .25 + .4 * glow));
    figure.outline({0x080818, .95});
}

void dress(SlotLook& look) {
    look.cloth = 0x3c1878;
    look.symbols = {{"icon_light", trafficLight}, {"icon_man", driver},          {"icon_car", blueRacer},
                    {"icon_girl", mechanic},      {"icon_goldcar", goldenRacer}, {"icon_beer", lemonade}};
    look.ranks = tyreTracks;
    look.scene = scene;
    look.bonusScene = harbourQuay;
    for (const Hue& team : {hue::pink, hue::blue, hue::amber, hue::green, hue::red, hue::violet})
        look.covers.push_back({[team](Figure& figure, double phase) { garage(figure, team, pulse(phase), 0); },
                               [team](Figure& figure, double t) { garage(figure, team, 1, smooth(0, .8, t)); }});
    look.frame = {.metal = &metal::chrome,
                  .enamel = {0xff48d0, 0x8a1cb8, 0x1c48c8},
                  .glow = neonPink,
                  .repeat = 14,
                  .relief = [](double length, int) { return together({plate(0, -6, length / 2, 6), plate(length / 2, 0, length / 2, 6)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) {
                      figure.add(matter::hide, disc(place, 21), 0x30303c);
                      figure.add(matter::forged(metal::chrome, 2), together({ring(place, 15, 12), star(place, 5, 14, 4.4)}));
                  },
                  .crest = [](Figure& figure, Point centre) { cabochon(figure, centre, 34, 16, neonPink, metal::chrome); }};
    look.pattern = [](Point centre, double size) { return moved(scaled(facet("-.7,-.6 -.2,-.6 .5,0 -.2,.6 -.7,.6 0,0"), {0, 0}, size, size), centre); };
    look.lineBox = [](Point middle, double w, double h) { return moved(scaled(facet("-.7,-1 1,-1 .7,1 -1,1"), {0, 0}, w / 2, h / 2), middle); };
}

}  // namespace art::slot_gorsaline
