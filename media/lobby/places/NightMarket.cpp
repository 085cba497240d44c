/*
 * Paints a market street at night, with towers behind, a stall and steaming dumplings in the
 * street, and a large stall at the left. The far stall stands on the ground line that all the
 * distant parts share, and the paving starts there. nightMarket paints what should be mirrored
 * first, then the pavement with its reflection, then the foreground. Helpers collect solid things
 * in figures, while glows and neon go straight onto the picture, so a figure must be put down
 * before the light that lies over it.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/parts/Shades.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/NightTowers.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/places.h"
#include "media/paint/Text.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Water.h"

namespace art {

namespace market {

constexpr double street = 470;
constexpr Colour mint = 0x4dffc3, coral = 0xff6f61;

// The caller gives the form of the tubes and this function picks their colour. They are painted
// once, nearly white, on a layer of their own. That layer then casts a wide halo, which is added
// to the picture and so brightens it, and a tight one in the full colour. The pale tubes go on
// top.
void neon(Layer& picture, const Area& within, Colour colour, const std::function<Drawing(Colour)>& tubes) {
    // The margin of 40 gives the halo room beyond the sign.
    Layer light(picture, within.grown(40));
    tubes(mix(colour, white, .6))(light);
    shadow(picture, light, alpha(colour, .8), {0, 0}, 12, 2, CAIRO_OPERATOR_ADD);
    shadow(picture, light, colour, {0, 0}, 2.4, 2.2);
    light.put(picture);
}

void wares(Figure& p, double left, double wide, double counter) {
    const double size = wide * .075;
    for (int pile = 0; pile < 3; ++pile) {
        const double x = left + wide * (.17 + pile * .17);
        // The width varies the piles, and each has one to three baskets. At a width of 170, 170 %
        // 3 is 2, so the piles hold 3, 1 and 2.
        for (int i = 0; i <= (pile + int(wide)) % 3; ++i) {  // steamers of woven bamboo
            const Area basket{x - size, counter - (i + 1) * size * .66, 2 * size, size * .62};
            p.add(matter::wood, plate(basket, size * .12), 0xe8b068, [&](cairo_t* c) {
                for (double slat = basket.x; slat < basket.x + basket.w; slat += size * .2)
                    painted(plate(slat, basket.y + basket.h * .3, size * .07, basket.h * .5), {0x7a3c10, .5})(c);
            });
        }
    }
}

// Neon signs on the towers' fronts: a steaming bowl and a fish.
void signs(Layer& picture) {
    // The lines are given in units of the sign's size around its middle. The backing, the frame
    // and the neon's area grow with the same size, so a sign can be scaled by one number.
    const auto sign = [&](Point at, double size, Colour colour, const Shape& lines) {
        const Area board{at.x - size, at.y - size, 2 * size, 2 * size};
        painted(plate(board.grown(size * .3), size * .4), {0x0c0a1c, .75})(picture);
        neon(picture, board.grown(size * .3), colour, [&](Colour tube) {
            return all({drawn(plate(board.grown(size * .2), size * .3), tube, 2), drawn(moved(scaled(lines, {0, 0}, size, size), at), tube, 3)});
        });
    };
    sign({812, 184}, 26, coral, together({curve("-.9,.1 | .9,.1 | .7,.7 .3,.9 -.3,.9 -.7,.7 -.9,.1 |"), curve("-.4,-.1 -.6,-.4 -.3,-.6 -.5,-.9"),
                                          curve("0,-.1 -.2,-.4 .1,-.6 -.1,-.9"), curve("1,-.8 .3,.1"), curve(".7,-.95 .1,.1")}));
    sign({926, 226}, 25, 0xffc83a, together({curve("-.9,0 -.3,-.6 .3,-.4 .6,0 | 1,-.5 | 1,.5 | .6,0 .3,.4 -.3,.6 -.9,0"), disc({-.45, -.12}, .08),
                                             curve("-.1,-.4 .1,0 -.1,.4")}));
}

// The stall that is closest to the viewer. Its cook sits on the counter.
void nearStall(Layer& picture) {
    // Boards that smoke has darkened, and the light of the lamps upon them.
    const Area room{-10, 180, 286, 400};
    painted(plate(room), around({130, 290}, 300, {{0, 0xe89850}, {.5, 0xa85030}, {1, 0x4a1c28}}), [&](cairo_t* c) {
        for (double x = room.x; x < room.x + room.w; x += 23) {
            // The boards start at -10, 13, 36 and so on. Their width is odd, so the parity changes
            // from board to board and the tints alternate. An even width would give them all the
            // same tint.
            painted(plate(x, room.y, 23, room.h), {int(x) % 2 ? 0x2c0c14u : 0xffd8a0u, .12})(c);
            painted(plate(x, room.y, 1.6, room.h), {0x280a10, .6})(c);
        }
        plaster(room, 9, 4)(c);
    })(picture);
    Figure back(picture, Area{-20, 90, 320, 560});
    SeededRandom random(5);
    constexpr std::uint32_t glazes[] = {0xb83c2c, 0xd89838, 0x3c8468, 0x3868a0, 0xe8d8b8};
    for (const double shelf : {346., 420., 494.}) {
        for (double x = -4; x < 250;) {
            const double wide = random.between(12, 22), high = random.between(18, 42);
            // The upper limit of 4.99 keeps the index at 4 or below, as there are five glazes.
            const Colour glaze = mix(glazes[int(random.between(0, 4.99))], 0xa85030, .2);
            back.add(matter::porcelain, blob({{x + wide * .3, shelf - high, corner}, {x + wide * .7, shelf - high, corner}, {x + wide, shelf - high * .62},
                                              {x + wide * .86, shelf, corner}, {x + wide * .14, shelf, corner}, {x, shelf - high * .62}}), glaze);
            // Only pots higher than 28 have room for a label.
            if (high > 28) back.mark(plate(x + wide * .22, shelf - high * .56, wide * .56, high * .26, 1), {0xfff0d0, .85});
            x += wide + random.between(1, 9);
        }
        back.add(matter::wood, plate(-14, shelf, 280, 8, 2), 0xb06c38);
        back.smudge(plate(-14, shelf + 8, 280, 10), {0x200810, .5}, 3);
    }
    // The dishes' names, on slips of paper that hang from the beam.
    for (int slip = 0; slip < 6; ++slip) {
        // The writing follows the length of the paper. A slip of 44 gets three signs, at 258, 269
        // and 280, and one of 60 gets five. The last sign's lowest stroke ends at least a pixel
        // above the paper's edge.
        const double x = 14. + slip * 42, tall = random.between(44, 60);
        back.add(matter::paper, turned(plate(x, 250, 20, tall, 1), {x + 10, 250}, random.between(-.05, .05)), slip % 3 == 1 ? 0xf0503c : 0xfff0d0,
                 [=](cairo_t* c) {
            for (double y = 258; y < 244 + tall; y += 11)
                drawn(together({curve({{x + 5, y}, {x + 15, y}}), curve({{x + 10, y - 3}, {x + 9, y + 5}}), curve({{x + 6, y + 4}, {x + 14, y + 4}})}),
                      0x4a1418, 1.7)(c);
        });
    }
    back.canvas.put(picture);
    // The cords begin at 210, behind the awning that is painted later and hangs down to about 242,
    // so their upper ends don't show.
    for (const double x : {46., 216.}) {
        glowSpot(picture, {x, 268}, 120, {0xffa040, .55});
        Figure lamp(picture, Area{x - 50, 200, 100, 130});
        lamp.mark(drawn(curve({{x, 210}, {x, 250}}), 0x2a0c14, 2));
        motif::silkLantern(lamp, {x, 268}, 21, 0xff4a2a);
        lamp.canvas.put(picture);
    }
    // A second figure for what is nearer to the viewer: counter, bowls, post and awning. It goes
    // on after the lamps and so covers parts of them.
    Figure p(picture, Area{-20, 90, 340, 560});
    p.add(matter::wood, plate(-14, 572, 292, 24, 5), 0xe0a060, drawn(together({curve("-10,578 120,580 270,577"), curve("-10,587 90,586 270,589")}),
            {0x7a4018, .5}, 1.2));
    p.add(matter::lacquer(3), plate(-14, 594, 288, 60), down(594, 650, {0xb83a30, 0x4a0c1c}), [](cairo_t* c) {
        for (double x = -10; x < 280; x += 36) painted(plate(x, 594, 2, 60), {0x2a0810, .6})(c);
    });
    for (const double x : {206., 240.}) {
        p.add(matter::porcelain, blob({{x - 21, 550, corner}, {x + 21, 550, corner}, {x + 12, 572}, {x - 12, 572}}), across({x - 20, 550}, {x + 20, 570},
                {white, 0x8ac8e8, 0x2a5a90}));
        p.add(matter::wax, oval({x, 550}, 19, 6), 0xffd070);
    }
    p.add(matter::wood, plate(262, 170, 14, 406), along({262, 0}, {276, 0}, {0xc87838, 0x6a3418}), plaster({262, 170, 14, 406}, 5, 2));
    // The stripes are 39 wide at the top and 42 at the bottom, so the awning spreads from -6 to
    // 267 above and from -14 to 280 below, as if it leaned forward.
    for (int i = 0; i < 7; ++i) {
        const double left = -14. + i * 42;
        p.add(matter::cloth, blob({{-6. + i * 39, 168, corner}, {33. + i * 39, 168, corner}, {left + 42, 224, corner}, {left + 21, 242},
                {left, 224, corner}}),
              down(168, 242, i % 2 ? Tones{0xffffff, 0xd8c8d8} : Tones{0xff7a6a, 0xc02434}),
              drawn(curve({{left + 8, 176}, {left + 9, 226}}), {0x3c1028, .22}, 6));
    }
    // The beam follows the awning because it hides the stripes' upper edge at 168.
    p.add(matter::wood, plate(-14, 156, 298, 17, 4), down(156, 173, {0xd8843c, 0x6a3418}));
    place(picture, p.canvas, 6);
}

// Dumplings in steamers, on a table in the middle of the street.
void steamers(Layer& picture, Point foot, int stacked) {
    const auto at = [&](double x, double y) { return foot + Point{x, y}; };
    contactShade(foot, 150, 14, {0x04030c, .8})(picture);
    glowSpot(picture, at(0, -50), 190, {0xffa040, .35});
    Figure p(picture, Area{foot.x, foot.y, 0, 0}.grown(200));
    // The inner legs end 11 pixels lower than the outer ones, which puts them nearer to the
    // viewer.
    for (const double x : {-112., -74., 74., 112.})
        p.add(matter::wood, strand({at(x, -26), at(x * 1.02, std::abs(x) > 100 ? 2 : 13)}, 13, 9), across(at(x - 7, 0), at(x + 7, 0), {0xd08848, 0x7a4020, 0x3a1c10}));
    p.add(matter::cloth, blob({{at(-138, -42), corner}, at(0, -30), {at(138, -42), corner}, {at(134, -22), corner}, at(66, -11), at(0, -8), at(-66, -11),
                               {at(-134, -22), corner}}),
          across(at(-130, -40), at(130, 0), {0xff7a5a, 0xc02030, 0x5a0c24}), [&](cairo_t* c) {
        for (int i = -4; i <= 4; ++i) drawn(curve({at(i * 29., -30), at(i * 28., -4)}), {0x4a0418, .5}, 4)(c);
        drawn(curve({at(-136, -26), at(-66, -15), at(0, -12), at(66, -15), at(136, -26)}), 0xffc83a, 4)(c);
    });
    // The top comes after the cloth and covers its upper border, so the cloth seems to hang from
    // the edge.
    p.add(matter::wood, oval(at(0, -42), 140, 19), across(at(-140, -60), at(140, -20), {0xffd8a0, 0xd08848, 0x8a4c28}));
    for (const auto& [x, count] : {std::pair{-74., 1}, {74., 1}, {0., stacked}})
        for (int i = 0; i < count; ++i) {
            // Baskets are 19 apart but their sides are 17 high and bulge 8 lower in front, so an
            // upper one overlaps the rim of the one beneath.
            const double y = -44 - i * 19.;
            p.add(matter::wood, blob({{at(x - 34, y - 17), corner}, {at(x + 34, y - 17), corner}, {at(x + 34, y), corner}, at(x, y + 8), {at(x - 34, y), corner}}),
                  across(at(x - 36, y), at(x + 36, y), {0xffe8b0, 0xd89a50, 0x7a4420}),
                  drawn(curve({at(x - 34, y - 6), at(x, y + 2), at(x + 34, y - 6)}), {0x6a3414, .7}, 2));
            p.add(matter::wood, oval(at(x, y - 17), 34, 8), 0xb87838);
            // Just the uppermost basket is open. The buns would be hidden in the others.
            if (i + 1 < count) continue;
            for (const double bun : {-17., 0., 17.})
                p.add(matter::porcelain, oval(at(x + bun, y - 22 + (bun == 0 ? 3 : 0)), 11, 9), lit(at(x + bun - 3, y - 25), 12, {white, 0xfff4e8, 0xd0b0b8}));
        }
    place(picture, p.canvas, 4);
    // The middle plume starts 90 above the foot, which suits a stack of two, whose upper rim is at
    // 63 + 17 = 80. The seeds 16, 90 and 164 give the three plumes different forms.
    for (const double x : {-74., 0., 74.})
        plume(picture, {.foot = at(x, x == 0 ? -90 : -70), .height = 64, .width = 34, .drift = 8, .lit = 0xffffff, .shaded = 0xc0b0e0, .strength = .34,
                        .seed = int(x) + 90});
}

void stall(Layer& picture, double left, double wide, Colour colour, const char* dish) {
    // All heights derive from the width, measured up from the street. A width of 170 puts the
    // counter at 419, the eaves at 334 and the roof at about 303.
    const double eaves = street - wide * .8, counter = street - wide * .3, roof = eaves - wide * .18;
    painted(plate(left + 4, eaves, wide - 8, counter - eaves), around({left + wide / 2, eaves + 10}, wide * .7, {0xfff0b8, 0xe8903c, 0x5a2c1c}))(picture);
    // The area ends 10 pixels above the roof. The sign is higher than that and is therefore
    // painted directly on the picture, further down.
    Figure p(picture, Area{left - 20, roof - 10, wide + 40, street - roof + 14});
    for (double shelf : {.3, .46}) {
        p.mark(plate(left + 5, eaves + wide * shelf - wide * .13, wide - 10, 2), 0x6a3418);
        // Eleven jars run from .06 to .94 of the width, which leaves equal margins at both sides.
        for (int jar = 0; jar < 11; ++jar)
            p.mark(plate(left + wide * (.06 + jar * .083), eaves + wide * (shelf - .13) - wide * .06, wide * .05, wide * .058, wide * .012),
                   mix(std::initializer_list<Colour>{0xc8402c, 0xe0a040, 0x3c8a5a, 0xf0e0c0}.begin()[(jar + int(wide)) % 4], 0xf0a050, .45));
    }
    wares(p, left, wide, counter);
    for (const double x : {left, left + wide - 6}) p.add(matter::wood, plate(x, eaves, 6, street - eaves), 0x3a2c2c);
    p.add(matter::lacquer(2), plate(left - 3, counter, wide + 6, street - counter), down(counter, street, {0x6a4a4c, 0x2c2028}), [&](cairo_t* c) {
        for (double x = left; x < left + wide; x += wide / 12) painted(plate(x, counter, 1.4, street - counter), {0x0c0810, .7})(c);
    });
    // An odd number gives both outer stripes the stall's colour, since the even ones take it.
    constexpr int stripes = 7;
    for (int i = 0; i < stripes; ++i) {
        // Below, the stripes share the width plus 20, above the width less 16, so the awning
        // widens towards the eaves.
        const double step = (wide + 20) / stripes, x = left - 10 + i * step, up = left + 8 + i * (wide - 16) / stripes;
        p.add(matter::cloth,
              blob({{up, roof, corner}, {up + (wide - 16) / stripes, roof, corner}, {x + step, eaves, corner},
                    {x + step / 2, eaves + step * .42}, {x, eaves, corner}}),
              i % 2 ? Colour(0xf8f4f0) : colour * .92);
    }
    p.canvas.put(picture);

    const Area sign{left + wide * .14, roof - wide * .36, wide * .72, wide * .32};
    painted(plate(sign.grown(3), 8), 0x0c0e14)(picture);
    // The sign's text is Chinese, so the font has to contain those characters.
    const Font font{"Noto Sans CJK SC", sign.h * .64, 4};
    neon(picture, sign, colour, [&](Colour tube) {
        return all({drawn(plate(sign, 7), tube, 1.8), painted(lettering(dish, font, centred(dish, font, sign.middle())), tube)});
    });
    const Area strip{left + 10, counter + 14, wide - 20, 2.4};
    neon(picture, strip, colour, [&](Colour tube) { return painted(plate(strip, 1.2), tube); });
}

}  // namespace market

void nightMarket(Layer& picture, Scene scene) {
    using market::coral, market::mint, market::street;
    sky(picture, {0x140c3c, 0x3c2078, 0xa0408a, 0x14161d}, {{480, 400}, 0x4dffc3, .3}, {.colour = 0x7a58a8, .amount = .3});
    nightTowers(picture, street);
    market::signs(picture);
    SeededRandom random(8);
    market::stall(picture, 742, 170, mint, "拉面");
    // The pavement must follow the stall, as it covers what reaches below the ground line, and
    // precede the reflection, which would otherwise be painted over.
    painted(plate(0, street, 960, 170), down(street, 640, {0x4a4c80, 0x1c1a3c}))(picture);
    reflect(picture, street, .95, 6);
    // The stones lie over the reflection, so that their light and shade break it up. The clip
    // keeps them off the houses.
    clipped(plate(0, street, 960, 170), cobbles({.horizon = street, .bottom = 640, .light = {0xa8a0e0, .3}, .shade = {0x06060c, .4}, .size = 1.3}))(picture);
    for (int i = 0; i < 26; ++i) {  // neon light in long strips on the wet stones
        const Point at{random.between(0, 960), random.between(street + 8, 590)};
        // A disc of radius 1 is stretched to a narrow, tall strip. Every third one is mint, which
        // makes 9 of the 26, and the rest are coral.
        placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, alpha(i % 3 ? coral : mint, .34))), at, random.between(5, 13), random.between(40, 90))(picture);
    }
    // The bulbs come after the reflection and so aren't mirrored. This string hangs lowest at 30 +
    // 46 = 76 in the middle.
    motif::bulbString(picture, motif::sagging({-10, 30}, {970, 30}, 46), 44, 5);
    for (const double left : {-10., 560.}) motif::bulbString(picture, motif::sagging({left, 110}, {left + 410, 110}, 30), 36, 3.6);
    market::steamers(picture, {480, 624}, scene == Scene::loading ? 2 : 1);
    market::nearStall(picture);
    // The treasure, the cat and the cook follow this step, so it doesn't change them.
    finishPlace(picture, scene, 0x14161d);
    treasure(picture, {{842, 604}, 118, 56, 3});
    putHero(picture, greeter::luckyCat, {846, 622}, 1.2, 0x1c0c10, {0xffb060, .7});
    const bool loading = scene == Scene::loading;
    // The foot at 584 is on the near stall's counter, which spans 572 to 596, so move both
    // together. While loading, the cook is smaller and farther left.
    putHero(picture, greeter::wokCook, {loading ? 92. : 137., 584}, loading ? .67 : .96, 0x1c0c10, {0xffb060, .8});
}

}  // namespace art
