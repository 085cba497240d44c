/*
 * Paints a snowy mountain court in which a queen blows snow across the lobby's cards. Scenes
 * before the lobby go to snowPalace() instead. Mountains are painted from the haziest to the
 * clearest, then mist and a snow ridge go over their feet, and firs, flying snow and the queen
 * follow. Depth comes only from this order and from the haze given to each mountain.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/SnowPalace.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace frost {

void firs(Layer& picture) {
    // The firs shrink from the right edge towards the middle, and each later one overlaps the one
    // before.
    for (const auto& [x, foot, high] : {std::tuple{940., 590., 250.}, {876., 600., 190.}, {820., 604., 120.}})
        for (int tier = 0; tier < 6; ++tier) {
            // Tiers go from the bottom up, each covering the top of the one below. For high = 250
            // the lowest is 67.5 to each side and the sixth about 17. The tip ends at 1.17 * high
            // above the foot, so a fir is taller than high says.
            const double y = foot - high * (.1 + tier * .16), half = high * .27 * (1 - tier * .15);
            painted(blob({{x - half, y, corner}, {x - half * .3, y - high * .13}, {x, y - high * .27, corner}, {x + half * .3, y - high * .13}, {x + half, y,
                    corner}, {x, y + 7}}),
                    down(y - high * .27, y, {0x2c4c8a, 0x0c1a48}))(picture);
            painted(blob({{x - half * .66, y - high * .06, corner}, {x - half * .26, y - high * .15}, {x, y - high * .27, corner}, {x + half * .3,
                    y - high * .13}, {x + half * .16, y - high * .07},
                          {x - half * .1, y - high * .1}, {x - half * .34, y - high * .04}}), {0xd8ecff, .9})(picture);
        }
}

// A mountain. The sun lies on its left side; a spur divides the light from the shade.
void alp(Layer& picture, Point top, double half, double haze) {
    // Mountains share this base line, so top.y must be less than 500: high is a divisor below.
    constexpr double foot = 500;
    const double high = foot - top.y;
    const auto pale = [haze](std::uint32_t colour) { return mix(mix(colour, 0x4a78cc, .12), 0x8ab4ec, haze); };
    // Works in the mountain's own units: x in half widths from the top, y from 0 at the top to 1
    // at the foot. With top (745, 150) and half 230, at(.16, 1) is about (782, 500).
    const auto at = [&](double x, double y) { return LinePoint(top.x + x * half, top.y + y * high, corner); };
    const Line spur{at(0, 0), at(-.05, .1), at(.07, .2), at(-.02, .34), at(.12, .5), at(.02, .68), at(.16, 1)};
    // Bare rock where the slope is too steep for snow, with gullies that run down.
    const auto rocks = [&](double side) {
        const Colour stone = pale(side < 0 ? 0x6c88c4 : 0x10266a);
        // The painter runs after rocks() has returned, so it has to copy the local stone colour
        // and not refer to it.
        return [=](cairo_t* c) {
            Layer bare(c, {top.x - half * 1.1, top.y, half * 2.2, high});
            perPixel(bare, [=](double x, double y) {
                // Shifts the noise sideways with the height, so that the gullies follow the slope
                // outwards. For half 230 the shift grows from 0 at the top to 161 at the foot.
                const double along = (y - top.y) * half / high * .7;
                // Noise below .5 leaves the snow bare of rock, and above .58 the rock has its full
                // .8. The top's x is the seed, so mountains at different places get different
                // rocks.
                return alpha(stone, .8 * smooth(.5, .58, fractalNoise((x - side * along) / 12, y / 40, 5, int(top.x))));
            });
            bare.put(c);
        };
    };
    Line sunny{at(-1, 1), at(-.66, .6), at(-.5, .5), at(-.4, .34), at(-.2, .22), at(-.1, .07)}, shady{at(1.1, 1), at(.74, .62), at(.56, .52), at(.42, .32),
            at(.2, .2), at(.12, .07)};
    // Each outline climbs its outer edge to the top and comes down the spur. Both faces use the
    // same spur points, so they meet exactly.
    sunny.insert(sunny.end(), spur.begin(), spur.end());
    shady.insert(shady.end(), spur.begin(), spur.end());
    painted(facet(sunny), down(top.y, foot, {{0, pale(0xffffff)}, {.5, pale(0xe0f0ff)}, {1, pale(0xa8d0f8)}}), all({
        painted(facet({at(-.36, .34), at(-.24, .5), at(-.3, .7), at(-.14, 1), at(-.52, 1), at(-.42, .66)}), pale(0x9cc2f0)),
        painted(facet({at(-.12, .16), at(-.08, .36), at(.02, .52), at(-.06, .74), at(-.16, .5)}), pale(0xb0d2f8)), rocks(-1)}))(picture);
    painted(facet(shady), down(top.y, foot, {{0, pale(0x1c3c94)}, {.5, pale(0x3c6cc0)}, {1, pale(0x7aa8e8)}}), all({
        painted(facet({at(.12, .1), at(.3, .32), at(.36, .56), at(.6, 1), at(.36, 1), at(.24, .6), at(.2, .3)}), pale(0xb8d8fa)),
        painted(facet({at(.52, .5), at(.7, .72), at(.86, 1), at(.74, 1), at(.6, .74)}), pale(0xb8d8fa)), rocks(1)}))(picture);
}

}  // namespace frost

void frostyCourt(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return snowPalace(picture, scene);
    sky(picture, {{0, 0x1c3ca8}, {.3, 0x4a84e0}, {.56, 0x8ac4f4}, {.7, 0xe0f0ff}, {1, 0x8ab0e0}}, {{360, 330}, 0xd8f0ff, .5}, {.colour = 0x6a90d8,
            .amount = .35, .stretch = 4, .lowest = 330, .seed = 8});
    for (const auto& [x, y, half, haze] : {std::tuple{250., 196., 150., .3}, {560., 176., 170., .3}, {930., 176., 190., .3}, {90., 206., 170., .08},
            {400., 214., 170., .08}, {745., 150., 230., 0.}})
        frost::alp(picture, {x, y}, half, haze);
    mist(picture, 370, 480, 0xd8ecff, .6);
    ridge(picture, {.y = 478, .height = 22, .width = 260, .crest = 0xf4fbff, .foot = 0x6a98dc, .fade = 120, .seed = 4});
    jackpotLight(picture, 0x061038, .35);
    frost::firs(picture);
    motes(picture, 90, {0, 90}, {960, 580}, {white, 0xc8e8ff}, 4);
    constexpr double size = .39;  // the queen's size; she stands left of the first card
    // The offset is in the queen's own units, so the start of the snow follows her size: 248 * .39
    // and 548 - 398 * .39 give about (97, 393). She is put over the snow afterwards.
    const Point hand = Point{248, -398} * size + Point{0, 548};
    // The snow flies from the queen's hand over all cards.
    blizzard(picture, {hand, {hand.x - 8, between(hand, {0, 226}, .6).y}, {hand.x + 40, 222}, {280, 218}, {400, 226}, {560, 208}, {720, 232}, {900, 212}});
    contactShade({152 * size, 546}, 110 * size, 8, {0x1c3c88, .7})(picture);
    putHero(picture, greeter::snowQueen, {150 * size, 548}, -size, 0x0c1a4c, {0xb8ecff, .9});
    grade(picture, .06, 1.08, 0);
}

}  // namespace art::hall
