/*
 * Adds two pictures to the gallery: the backdrop of a hall and a burst of light rays. The backdrop
 * is painted on 960 x 640 units and fitted to the wanted size. `hall` lays down the room in a
 * brightened form of the table's colour; then, for the left and the right side in turn, the given
 * `Props` function and `stacks` put their things in front of it. `standing` mirrors their places,
 * so one set of coordinates serves both sides.
 */
#include "media/tables/PrizeHall.h"

#include "media/dominoes/Tiles.h"
#include "media/parts/Architecture.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"
#include "media/tables/Die.h"
#include "media/tables/RouletteWheel.h"
#include "records/tables/prizeScenery.h"

namespace art {

namespace {

constexpr Point prizeAt{480, 330};
constexpr double floorAt = 470;

Colour festive(Colour cloth) {
    const Colour vivid = saturated(cloth, 1.3);
    // Scales the colour until its greatest channel is .78, which keeps the ratio of the channels:
    // {.2, .4, .3} is multiplied by 1.95 and becomes {.39, .78, .585}. That channel is the
    // divisor, so the cloth must not be black.
    return vivid * (.78 / std::max({vivid.r, vivid.g, vivid.b}));
}

// A tall window through which light falls.
void window(Figure& wall, double x, double half, const Colour& hue) {
    const auto arch = [&](double in) {
        // The arch is a half circle whose centre stays at 96 + half however far it is drawn in, so
        // the gold between frame and pane is equally broad all along the curve. The factors .707
        // and .293 give the points at 45 degrees.
        const double w = half - in, top = 96 + in;
        return blob({{x - w, floorAt, corner}, {x - w, top + w}, {x - w * .707, top + w * .293}, {x, top}, {x + w * .707, top + w * .293}, {x + w, top + w}, {x + w, floorAt, corner}});
    };
    wall.add(matter::forged(metal::gold, 5), arch(0));
    wall.mark(arch(9), down(90, floorAt, {{0, mix(hue, white, .2)}, {.5, mix(hue, 0xffd880, .7)}, {1, 0xffecb0}}));
    wall.add(matter::cast(metal::gold), together({wire({{x, 106}, {x, floorAt}}, 4), wire({{x - half + 6, 250}, {x + half - 6, 250}}, 4), wire({{x - half + 6, 360}, {x + half - 6, 360}}, 4)}));
}

void hall(Layer& scene, Colour hue) {
    filled(around(prizeAt, 640, {{0, mix(hue, 0xfff0c0, .75)}, {.4, mix(hue, white, .18)}, {1, hue * .62}}))(scene);
    Figure wall(scene);
    for (const double side : {-1., 1.}) {
        window(wall, 480 + side * 262, 62, hue);
        window(wall, 480 + side * 432, 58, hue);
        for (const double away : {178., 346., 504.})
            column(wall, {{480 + side * away, floorAt + 6}, 400, 34, mix(hue, white, .72), mix(hue, white, .1), &metal::gold});
    }
    place(scene, wall.canvas, 4);
    rays(scene, prizeAt, 0xfff0b8, .7, 560, 16);
    painted(plate(0, floorAt, 960, 180), down(floorAt, 640, {{0, mix(hue, 0xfff0c0, .6)}, {.3, hue}, {1, hue * .5}}), [&](cairo_t* c) {
        // The joints are 44 apart at the wall and 130 apart at the lower edge, as seen in
        // perspective. Twelve to each side start up to 528 from the middle, which is past the edge
        // at 480.
        for (int i = -12; i <= 12; i++) drawn(curve({{480 + i * 44., floorAt}, {480 + i * 130., 640}}), {0xffffff, .16}, 2)(c);
        for (const double y : {486., 512., 552., 606.}) drawn(curve({{0, y}, {960, y}}), {0xffffff, .16}, 2)(c);
        painted(oval({480, 520}, 380, 74), fading({480, 520}, 380, {0xfff4c8, .8}))(c);
    })(scene);
    // Softens what is there so far. The curtains, the glow and the motes come later and stay
    // sharp.
    blur(scene, 1.5);
    Figure front(scene);
    curtain(front, -10, 150, -8, 560, 0xd02440, false);
    curtain(front, 810, 970, -8, 560, 0xd02440, true);
    front.outline({0x200410, .8}, 1.4);
    place(scene, front.canvas, 6);
    glowSpot(scene, prizeAt, 330, {0xfff0c0, .45});
    motes(scene, 70, {60, 40}, {900, 520}, {0xffe8a0, white}, 5, 3);
}

// The place of a thing on the left side or on the right side. Things with writing on them aren't mirrored, only their
// place is.
Point standing(double side, Point left) { return {side < 0 ? left.x : 960 - left.x, left.y}; }

void stacks(cairo_t* c, double side) {
    constexpr ChipColour colours[] = {ChipColour::red, ChipColour::blue, ChipColour::green, ChipColour::violet, ChipColour::amber};
    int number = 0;
    // Listed from the back to the front, so nearer stacks cover farther ones. Each takes the next
    // entry of `colours`, so a sixth stack needs a sixth colour. On the right side, x = 40 becomes
    // 920.
    for (const auto& [x, y, count] : {std::tuple{40., 576., 7}, {118., 590., 5}, {194., 606., 3}, {70., 628., 3}, {146., 640., 2}})
        chipStack(c, standing(side, {x, y}), 38, "", colours[number++], count);
    for (const auto& [x, y] : {std::pair{232., 626.}, {10., 634.}, {106., 646.}}) starCoin(c, standing(side, {x, y}), 20, {.9, pi / 2, x});
}

}  // namespace

void wheelProps(cairo_t* c, double side) {
    rouletteWheel(c, standing(side, {112, 474}), 146, salonRoulette(), .4 - side, side < 0 ? 17 : 32);
}

void cardProps(cairo_t* c, double side) {
    constexpr int ranks[] = {10, jack, queen, king, ace};
    for (int i = 0; i < 5; i++) {
        const double turn = -.58 + i * .29;
        card(c, standing(side, {140, 610}) + dial(turn, 176), 108, Card{ranks[i], side < 0 ? Suit::heart : Suit::spade}, turn);
    }
}

void diceProps(cairo_t* c, double side) {
    const DieLook red{{0xff9a84, 0xdc2a3a, 0x6e0a26}}, ivory{{0xffffff, 0xf4ead8, 0xa89078}, 0x281420, 0xd82030};
    die(c, standing(side, {92, 420}), 62, 6, red, .5);
    die(c, standing(side, {176, 500}), 56, 1, ivory, .9);
    die(c, standing(side, {62, 520}), 58, 5, ivory, .3);
}

void dominoProps(cairo_t* c, double side) {
    for (int i = 0; i < 4; i++) {
        const double turn = -.5 + i * .33;
        // `side > 0` counts as 1, so the left fan holds 0-6 to 3-6 and the right one 1-6 to 4-6.
        domino(c, standing(side, {130, 610}) + dial(turn, 170), 84, {i + (side > 0), 6}, turn);
    }
}

void addPrizeHall(Gallery& gallery, Colour cloth, Props props) {
    gallery.add(tables::prizeScenery.backdrop.key, [=](cairo_t* c, const Wanted& wanted) {
        fit(c, {960, 640}, wanted.size, [&](cairo_t* c) {
            Layer scene(c);
            hall(scene, festive(cloth));
            for (const double side : {-1., 1.}) {
                Layer things(scene);
                props(things, side);
                stacks(things, side);
                // A shadow without offset in a light colour is a halo. The things of one side
                // share a layer, so it follows their common outline.
                shadow(scene, things, {0xfff0b0, .9}, {0, 0}, 8, 1.5);
                place(scene, things, 5);
            }
            scene.put(c);
        });
    });
    gallery.add(tables::prizeScenery.rays.picture.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        Layer light(c);
        // Fourteen rays a seventh of pi apart make one full turn. Each is .2 wide against a step
        // of about .449, so the gaps are slightly wider than the rays.
        for (int ray = 0; ray < 14; ++ray)
            painted(facet({middle, polar(middle, ray * pi / 7 - .1, middle.x), polar(middle, ray * pi / 7 + .1, middle.x)}),
                    fading(middle, middle.x, {0xfff4c0, .6}))(light);
        blur(light, 1.5);
        light.put(c);
    });
}

}  // namespace art
