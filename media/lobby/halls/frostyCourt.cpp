#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace frost {

void firs(Layer& picture) {
    for (const auto& [x, foot, high] : {std::tuple{940., 590., 250.}, {876., 600., 190.}, {820., 604., 120.}})
        for (int tier = 0; tier < 6; ++tier) {
            const double y = foot - high * (.1 + tier * .16), half = high * .27 * (1 - tier * .15);
            painted(blob({{x - half, y, corner}, {x - half * .3, y - high * .13}, {x, y - high * .27, corner}, {x + half * .3, y - high * .13}, {x + half, y,
                    corner}, {x, y + 7}}),
                    down(y - high * .27, y, {0x2c4c8a, 0x0c1a48}))(picture);
            painted(blob({{x - half * .66, y - high * .06, corner}, {x - half * .26, y - high * .15}, {x, y - high * .27, corner}, {x + half * .3,
                    y - high * .13}, {x + half * .16, y - high * .07},
                          {x - half * .1, y - high * .1}, {x - half * .34, y - high * .04}}), {0xd8ecff, .9})(picture);
        }
}

// From her hand over all cards.
void blizzard(Layer& picture, Point hand) {
    Dice dice(9);
    const Line way{hand, {260, 216}, {400, 226}, {560, 208}, {720, 232}, {900, 212}};
    Layer breath = picture.blank();
    painted(strand(way, 12, 64), along(hand, {900, 212}, {{0, {0xffffff, .9}}, {.6, {0xb8e8ff, .5}}, {1, {0x8ad0ff, 0}}}))(breath);
    blur(breath, 11);
    breath.put(picture, 1, CAIRO_OPERATOR_ADD);
    const Line places = placesAlong(way, 5);
    for (std::size_t i = 0; i < places.size(); ++i) {
        const double t = double(i) / double(places.size()), size = dice.between(1.5, 4) + 7 * t * dice.between(0, 1);
        const Point at = places[i] + Point{dice.between(-8, 8), dice.between(-1, 1) * (6 + 34 * t)};
        painted(disc(at, size * 1.8), fading(at, size * 1.8, {0xd0f0ff, .6}))(picture);
        painted(star(at, 6, size, size * .3, t * 9), white)(picture);
    }
}

}  // namespace frost

void frostyCourt(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return snowPalace(picture, scene);
    sky(picture, {{0, 0x1c3ca8}, {.3, 0x4a84e0}, {.56, 0x8ac4f4}, {.7, 0xe0f0ff}, {1, 0x8ab0e0}}, {{360, 330}, 0xd8f0ff, .5}, {.colour = 0x6a90d8,
            .amount = .35, .stretch = 4, .lowest = 330, .seed = 8});
    ridge(picture, {.y = 350, .height = 130, .width = 200, .crest = 0xd8ecff, .foot = 0x4a78c8, .fade = 150, .roughness = .6, .seed = 15});
    ridge(picture, {.y = 478, .height = 22, .width = 260, .crest = 0xf4fbff, .foot = 0x6a98dc, .fade = 120, .seed = 4});
    limelight(picture, 0x061038, .35);
    frost::firs(picture);
    motes(picture, 90, {0, 90}, {960, 580}, {white, 0xc8e8ff}, 4);
    enter(picture, greeter::snowQueen, {57, 574}, -1.14, 0x0c1a4c, {0xb8ecff, .9});
    // Her cloak falls down to the bar.
    Figure cloak(picture, {-20, 230, 100, 360});
    cloak.add(matter::silk, blob("34,262 | 8,258 -30,280 | -30,600 | 34,600 | 26,500 18,400 22,320"), along({40, 0}, {-20, 0}, {0x8ab8ff, 0x2a50c0,
            0x101c6a}),
              folds({10, 100}, .24, 560, 7, {0x0c1450, .6}, {0xa8d0ff, .4}));
    for (double y = 276; y < 590; y += 10)
        cloak.add(matter::fur, star({28 - 7 * std::sin(y * .012), y}, 31, 11, 9.6, y), mix(white, 0xc8d8f8, std::fmod(y * .37, .6)));
    cloak.outline({0x0c1a4c, .9}, 1.1);
    place(picture, cloak.canvas, 3);
    frost::blizzard(picture, {178, 166});
    grade(picture, .06, 1.08, 0);
}

}  // namespace art::hall
