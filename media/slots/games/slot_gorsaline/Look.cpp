/*
 * Puts together the look of the game: its symbols, reels, frame, scenes, cheering figures, logo
 * and the garages that serve as covers. Many entries are functions handed over for drawing later,
 * so whatever they capture has to stay valid until then. One function draws a garage shut, rolling
 * up or open, depending on `open`, and the team number picks its hue, its sign and its car.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/Machine.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

// The neon signs of the racing teams, each drawn as a single line like a bent glass tube.
static Shape sign(int team) {
    // Each sign sits near x 75 and y 84, on the shut shutter; garage moves it up as the shutter
    // rises. Team 5 falls to the default, the star.
    switch (team) {
        case 0: return heart({75, 82}, 24);
        case 1: return facet("84,54 58,86 74,86 66,112 92,78 76,78");
        case 2: return facet("50,102 46,66 62,80 75,58 88,80 104,66 100,102");
        case 3: return together({curve("52,60 | 74,82 | 52,104"), curve("76,60 | 98,82 | 76,104")});
        case 4: return blob("75,54 | 92,74 98,90 88,106 75,110 62,106 52,92 58,78 | 66,86 | 68,70");
        default: return star({75, 84}, 5, 31, 13);
    }
}

static void neon(Figure& figure, const Shape& path, Colour colour, double width, double lit) {
    // Three strokes of one path make the tube: a blurred glow three times as wide, the coloured
    // glass, and a pale core. With `lit` at 0 the glow still has an alpha of .5, so a sign never
    // goes dark.
    figure.smudge(drawn(path, alpha(colour, .5 + .4 * lit), width * 3), width);
    figure.mark(drawn(path, mix(colour, white, .1 + .3 * lit), width));
    figure.mark(drawn(path, mix(colour, white, .75), width * .4));
}

// A steel shutter with its team's neon sign on it. When it rolls up, the headlights of the car behind it shine
// out.
static void garage(Figure& figure, int team, double glow, double open) {
    const Hue hues[] = {hue::pink, hue::blue, hue::amber, hue::green, hue::red, hue::violet};
    // `team` is used as an index without a check, so it must lie between 0 and 5.
    const auto& [light, body, deep] = hues[team];
    figure.add(matter::stone, plate(1, 3, 148, 131, 9), down(3, 133, {0x4c4878, 0x1c1838, 0x100c24}));
    const Shape mouth = plate(17, 26, 116, 108);
    figure.mark(mouth, around({75, 44}, 96, {{0, 0xfffbe8}, {.3, mix(light, 0xffe0a0, .4)}, {.75, body * .8}, {1, deep * .8}}));
    // The car, its light and the smoke are drawn only once the shutter has left the ground, and
    // before the shutter, which then hides their upper part.
    if (open > 0) {
        figure.mark(together({plate(22, 40, 16, 60), plate(112, 40, 16, 60)}), alpha(deep * .4, .6));
        figure.mark(plate(17, 112, 116, 22), down(112, 134, {{0, deep * .5}, {1, body * .8}}));
        figure.stamp(placed([&](cairo_t* c) { drawnSymbol(c, [&](Figure& car, double) {
            team % 3 == 0 ? carFromFront(car, hues[team], 0) : team % 3 == 1 ? roadster(car, hues[team]) : muscleCar(car, hues[team]);
        }).put(c); }, {13, 30}, .83));
        for (const double side : {-1., 1.})  // the headlights' light on the floor, and smoke that rolls out
            figure.mark(facet({{75 + side * 36, 108}, {75 + side * 20, 134}, {75 + side * 66, 134}}),
                        down(106, 134, {{0, {0xfff8c8, .8 * open}}, {1, {0xfff8c8, .15}}}));
        // i * 5 % 7 scatters the puffs without a random source: the first three stand at y 129,
        // 124 and 126.
        for (int i = 0; i < 9; i++) figure.smudge(disc({19. + i * 14, 129. - i * 5 % 7}, 9), {0xf0e8ff, .5 * open}, 4);
    }
    // The lower edge of the shutter. It rises from y 131 to 36, so even when fully open a strip 10
    // high stays in view under the lintel at 26.
    const double foot = lerp(131, 36, open);
    figure.add(matter::lacquer(1), plate(17, 26, 116, foot - 26),
               down(26, 134, {{0, mix(light, white, .2 + .3 * glow)}, {.14, mix(body, light, .3 * glow)}, {.55, mix(body, 0x181030, .45)},
                              {1, mix(deep, 0x0c0820, .5)}}),
               [&](cairo_t* c) {
                   // The slats are counted upwards from the lower edge and not from the lintel, so
                   // they travel with the shutter.
                   for (double y = foot - 3; y > 24; y -= 9) {
                       drawn(curve({{17, y}, {133, y}}), {0x06041a, .65}, 2.4)(c);
                       drawn(curve({{17, y + 2.2}, {133, y + 2.2}}), alpha(light, .35), 1.2)(c);
                   }
               });
    if (open < 1) {
        // The sign moves with the lower edge and is cut to the part of the shutter in view. Half
        // open, `foot` is 83.5 and the sign sits 47.5 higher, so its top vanishes behind the
        // lintel. It is drawn apart first, so that the clip takes in its glow as well.
        const Layer lamp = figure.alone([&](cairo_t* c) {
            Figure tubes(c);
            neon(tubes, moved(sign(team), {0, foot - 131}), light, 4.6, glow);
            clipped(plate(17, 26, 116, foot - 26), [&](cairo_t* c) { tubes.canvas.put(c); })(c);
        });
        lamp.put(figure.canvas);
        figure.mark(plate(17, foot, 116, 3), mix(light, white, .7));  // the light inside shows beneath the shutter
    }
    neon(figure, curve("9,131 | 9,20 | 17,12 | 133,12 | 141,20 | 141,131 |"), light, 4.4, glow);
    figure.lamp({75, 14}, 60, alpha(light, .16 + .2 * glow));
    figure.outline({0x06041a, .95});
}

static void neonName(cairo_t* c, const SlotLook& look, Size size) {
    const Font font = fitted("NEON GEARSHIFT", look.face.at(60, 4), Size{size.w - 22, size.h - 20});
    // The whole name is measured and centred as one; the second word then starts after the advance
    // of the first and its space.
    const double left = size.w / 2 - widthOf("NEON GEARSHIFT", font) / 2, middle = size.h / 2;
    for (const auto& [word, x, colour] : {std::tuple{"NEON", left, neonPink}, {"GEARSHIFT", left + advanceOf("NEON ", font), neonBlue}}) {
        const Shape letters = lettering(word, font, {x, middle}, 0);
        drawn(letters, {0x08041c, .9}, 15)(c);
        // The letters are filled after the tube, which hides the inner half of its stroke and
        // keeps them readable.
        neonTube(c, letters, colour, 5);
        painted(letters, down(middle - font.size * .4, middle + font.size * .4, {{0, white}, {1, mix(colour, white, .6)}}))(c);
    }
}

void dress(SlotLook& look) {
    look.cloth = 0x3c1878;
    look.symbols = {{"icon_light", trafficLight}, {"icon_man", driver},          {"icon_girl", mechanic},
                    {"icon_car", blueRacer},      {"icon_goldcar", goldenRacer}, {"icon_beer", lemonade}};
    look.reels = 0x3038a0;
    look.reelMaterial = reelMaterial::sheets;
    look.ranks = letters::neon();
    // The cheering figures draw no outline themselves. The colours given here are those with which
    // the symbols of the same two people are outlined.
    look.winner = cheering(driverCheers, 0x100c30);
    look.companion = cheering(mechanicCheers, 0x280820);
    look.winScenery = winScenery();
    look.scene = scene;
    look.bonusScene = bonusScene;
    // The count must match the hues in garage. `team` is captured by value, as the lambdas outlive
    // the loop. When opening, the shutter is fully up at t .8 and stays there for the last fifth.
    for (int team = 0; team < 6; team++)
        look.covers.push_back({[team](Figure& figure, double phase) { garage(figure, team, pulse(phase), 0); },
                               [team](Figure& figure, double t) { garage(figure, team, 1, smooth(0, .8, t)); }});
    // In `relief` the first half of each length lies above the line and the second half below it,
    // so that repeats form two staggered rows.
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
        // The logo keeps a reference to the game's look, so the game must live as long as the
        // gallery may draw it.
        look.more = [](Gallery& gallery, const SlotGame& game) {
        gallery.add("slot_gorsaline_logo", [&look = game.look](cairo_t* c, const Wanted& wanted) { neonName(c, look, wanted.size); });
    };
    look.pattern = [](Point centre, double size) { return moved(scaled(facet("-.7,-.6 -.2,-.6 .5,0 -.2,.6 -.7,.6 0,0"), {0, 0}, size, size), centre); };
    // The unit shape runs from -1 to 1 both ways, so half of `w` and `h` makes it fill the box
    // exactly. Its sides slant by .15 * w, which is 6 for a width of 40.
    look.lineBox = [](Point middle, double w, double h) { return moved(scaled(facet("-.7,-1 1,-1 .7,1 -1,1"), {0, 0}, w / 2, h / 2), middle); };
}

}  // namespace art::slot_gorsaline
