// Brandeval in a blue wooden mask, and his sister in a yellow one, each behind a drum.
#include "media/parts/Brandeval.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

struct Look {
    Hue mask;
    Colour robe, sash, hair;
    double width, height;
};

// Wind, cloud and rain chase each other, in gold.
static Drawing threeDrops(Point middle, double radius) {
    std::vector<Shape> drops;
    for (int i = 0; i < 3; i++) {
        const double turn = i * fullTurn / 3;
        const Point head = middle + dial(turn, radius * .46);
        drops.push_back(together({disc(head, radius * .3), strand({head + dial(turn, radius * .12), middle + dial(turn + .8, radius * .78),
                                                                  middle + dial(turn + 1.7, radius * .8)}, radius * .36, 1)}));
    }
    return all({drawn(disc(middle, radius), 0xffd860, 3), painted(together(drops), 0xffd860)});
}

// Legs and drum stand still. The arms rise, and strike.
static void drumming(Figure& figure, const Look& look, double raised) {
    const double w = look.width, middle = w / 2, head = w * .42, skinTop = look.height * .52;
    const double shoulder = head * 2.3, sway = w * (.012 + .02 * raised) * (w > 100 ? 1 : -1);  // into the beat
    const Point chest{middle + sway, shoulder}, face{middle + sway * 2.4, head * 1.2};
    mane(figure, {.centre = face, .width = w * .46, .top = head * 1.02, .bottom = head * .95, .count = 22,
                  .halfWidth = w * .07, .rootColour = look.hair * .35, .tipColour = look.hair, .sway = 3 * raised});
    figure.add(matter::skin, strand({chest + Point{0, w * .06}, face + Point{0, head * .5}}, w * .2, w * .17), 0xe8a878);
    figure.add(matter::cloth, blob({{chest + Point{-w * .1, -w * .05}, corner}, chest + Point{-w * .27, w * .01}, {chest + Point{-w * .37, w * .13}, corner},
        {middle - w * .3, skinTop}, {middle - w * .4, look.height * .86, corner}, {middle + w * .4, look.height * .86, corner}, {middle + w * .3, skinTop},
        {chest + Point{w * .37, w * .13}, corner}, chest + Point{w * .27, w * .01}, {chest + Point{w * .1, -w * .05}, corner}, chest + Point{0, w * .1}}),
               down(shoulder, look.height * .86, {{0, mix(look.robe, white, .25)}, {.5, look.robe}, {1, look.robe * .5}}),
               drawn(together({curve({chest + Point{-w * .12, -w * .06}, chest + Point{w * .08, w * .5}}),
                               curve({chest + Point{w * .12, -w * .06}, chest + Point{-w * .1, w * .5}})}), look.sash, w * .07));
    figure.add(matter::silk, wire({{middle - w * .33, shoulder + w * .62}, {middle, shoulder + w * .67},
                                   {middle + w * .33, shoulder + w * .62}}, w * .13), look.sash);
    const double knee = look.height * .84, sole = look.height - 5, unit = (sole - knee) / 60;
    for (const double side : {-1., 1.}) {
        const auto at = [&](double x, double y) { return Point{middle + side * (w * .2 + x * w * .01), knee + y * unit}; };
        figure.add(matter::cloth, blob({{at(-13, 0), corner}, {at(15, 0), corner}, at(14, 26), {at(11, 36), corner}, {at(-9, 36), corner}}), look.robe * .7);
        figure.add(matter::hide, blob({{at(-11, 30), corner}, {at(12, 30), corner}, at(13, 44), at(25, 50), {at(28, 60), corner},
                                       {at(-12, 60), corner}}), down(knee + 30 * unit, sole, {0xb87038, 0x5c2c10}),
                   all({drawn(curve({at(-12, 58), at(28, 58)}), 0x28140c, 5 * unit), drawn(curve({at(-11, 34), at(12, 34)}), look.sash, 4 * unit)}));
    }

    // The drum before them.
    const double drumTop = skinTop + w * .12, drumFoot = look.height * .86;
    figure.add(matter::lacquered, blob({{w * .08, drumTop, corner}, {w * .02, (drumTop + drumFoot) / 2}, {w * .12, drumFoot, corner},
                                        {w * .88, drumFoot, corner}, {w * .98, (drumTop + drumFoot) / 2}, {w * .92, drumTop, corner}}),
               along({0, 0}, {w, 0}, {0xff9050, 0xd03018, 0x681008}),
               threeDrops({middle, (drumTop + drumFoot) / 2 + 8}, w * .27));
    for (int i = 0; i < 7; i++) figure.add(matter::cast(metal::gold), disc({w * (.12 + .127 * i), drumTop + 12 + 3 * std::sin(i * .52)}, 2.6));
    figure.add(matter::forged(metal::oldBronze, 3), oval({middle, drumTop}, w * .45, w * .16));
    figure.add(matter::hide, oval({middle, drumTop - 1}, w * .39, w * .12), around({middle - 8, drumTop - 5}, w * .5, {0xffffff, 0xffe8b8, 0xd8a868}));

    for (const double side : {-1., 1.}) {
        const double lift = side * sway < 0 ? raised : 1;  // the other stick waits in the air
        const Point from = chest + Point{side * w * .27, 8};
        const Point elbow = from + Point{side * w * .07, w * (.36 - .24 * lift)};
        const Point fist{middle + side * w * (.27 + .1 * lift), lerp(drumTop - w * .34, head * 1.4, lift)};
        const Point tip{middle + side * w * (.14 + .25 * lift * lift), lerp(drumTop - 5, head * .2 + 6, lift)};
        figure.add(matter::wood, wire({between(tip, fist, 1.25), tip}, w * .055), 0xe8b060);
        figure.add(matter::silk, disc(tip, w * .075), look.sash);
        holdingArm(figure, from, elbow, fist, w * .2, 0xf0b888, mix(look.robe, white, .2));
    }
    {
        const Leaning lean(figure, {.centre = face, .size = head * .6}, sway * .06);
        woodenMask(figure, face, head * .66, look.mask, raised);
    }
    figure.outline({0x0c0814, .95});
}

void drummer(Figure& figure, bool sister, double raised) {
    if (sister) return drumming(figure, {{0xfff0a0, 0xf4b414, 0x7c4404}, 0x8c2858, 0x38d0c0, 0xe85828, 104, 400}, raised);
    drumming(figure, {{0x8cd4ff, 0x2470dc, 0x0c2470}, 0x2c3c90, 0xffd030, 0x5c88e0, 87, 350}, raised);
}

}  // namespace art::slot_tavrenic
