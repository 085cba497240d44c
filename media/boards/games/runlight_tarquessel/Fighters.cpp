// One puppet in seven poses; a costume makes it the hero or a foe.
#include "media/boards/games/runlight_tarquessel/Cast.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/parts/Scales.h"

#include <map>

namespace art::runlight_tarquessel {

namespace {

// From the picture's middle, x forwards.
struct Stance {
    Point  head, chest, hips, hand, otherHand, foot, otherFoot;
    double tilt, weapon;  // clockwise from upright, for who looks to the right
    Mood   mood;
};

const std::map<std::string_view, Stance> stances{
    {"idle",   {{2, -52},   {0, 8},    {0, 46},  {52, 18},  {-40, 34},  {26, 92},  {-26, 92},  0,    .22,   Mood::calm}},
    {"rest",   {{0, -52},   {0, 8},    {0, 46},  {32, 10},  {-44, 30},  {24, 92},  {-24, 92},  0,    .72,   Mood::glad}},
    {"dash",   {{26, -40},  {12, 14},  {-8, 48}, {-34, 36}, {66, 8},    {30, 90},  {-58, 78},  .2,   -1.15, Mood::fierce}},
    {"strike", {{10, -40},  {0, 16},   {-16, 50}, {40, 26}, {-44, 8},   {36, 92},  {-62, 88},  .16,  1.62,  Mood::fierce}},
    {"cast",   {{-10, -46}, {-6, 12},  {0, 48},  {52, -32}, {-56, -8},  {38, 92},  {-34, 92},  -.14, .35,   Mood::fierce}},
    {"hit",    {{-30, -46}, {-14, 10}, {4, 46},  {44, -6},  {-62, 22},  {52, 78},  {4, 94},    -.4,  .7,    Mood::hurt}},
    {"lose",   {{-52, 34},  {-10, 68}, {26, 84}, {24, 50},  {-48, 94},  {78, 66},  {76, 94},   -.85, 1.3,   Mood::hurt}},
    {"win",    {{0, -50},   {0, 8},    {0, 46},  {58, -30}, {-58, -26}, {34, 72},  {-14, 94},  -.08, .1,    Mood::glad}},
};

Point across(Point way) { return {-way.y, way.x}; }

void staff(Figure& figure, Point hand, Point way) {
    figure.add(matter::lacquered, wire({hand - way * 76, hand + way * 90}, 10), 0xe0201c);
    for (const double end : {-76., 68.}) figure.add(matter::cast(metal::gold), wire({hand + way * end, hand + way * (end + 22)}, 13));
}

void trident(Figure& figure, Point hand, Point way) {
    const auto at = [=](double on, double aside) { return hand + way * on + across(way) * aside; };
    figure.add(matter::cast(metal::gold), together({wire({at(-70, 0), at(66, 0)}, 7), strand({at(56, 0), at(98, 0)}, 10, 1),
               strand({at(54, 0), at(62, 17), at(90, 19)}, 9, 1), strand({at(54, 0), at(62, -17), at(90, -19)}, 9, 1)}));
    pearl(figure, at(54, 0), 7, 0xc8f4ff);
}

void glaive(Figure& figure, Point hand, Point way) {
    const auto at = [=](double on, double aside) { return hand + way * on + across(way) * aside; };
    figure.add(matter::lacquered, wire({at(-74, 0), at(50, 0)}, 7), 0x24306c);
    figure.add(matter::chased(metal::silver, 5), facet({at(44, -8), at(80, -16), at(76, -6), at(98, 0), at(76, 6), at(80, 16), at(44, 8)}));
    figure.add(matter::cast(metal::gold), wire({at(44, -12), at(44, 12)}, 7));
}

void leafFan(Figure& figure, Point hand, Point way) {
    const auto at = [=](double on, double aside) { return hand + way * on + across(way) * aside; };
    figure.add(matter::leaf, blob({{at(14, 0), corner}, at(34, -22), at(74, -32), at(96, -16), {at(90, 0), corner}, at(96, 16), at(74, 32), at(34, 22)}),
               along(at(14, 0), at(96, 0), {0x14843c, 0xa8f060}), drawn(rungs({at(24, 0), at(96, 0)}, 50, 70, 5, -.3), {0x0a5220, .6}, 1.6));
    figure.add(matter::cast(metal::gold), strand({at(-16, 0), at(88, 0)}, 7, 2));
}

void poisonOrb(Figure& figure, Point hand, Point way) {
    figure.add(matter::glass, disc(hand + way * 26, 18), around(hand + way * 26, 20, {0xf0ffc0, 0x6ce830, 0x1c7a1c}));
    figure.lamp(hand + way * 26, 38, 0x8aff4a);
}

Shape sweep(Point from, double forwards, const Line& line, double root, double tip) {
    return moved(scaled(strand(line, root, tip), {}, forwards, 1), from);
}

void tailAndScarf(Figure& figure, Point chest, double forwards) {
    figure.add(matter::fur, sweep(chest, forwards, "-8,40 -50,52 -78,30 -74,4 -58,6", 11, 7), 0xe89828);
    figure.add(matter::silk, sweep(chest, forwards, "0,-16 -36,-8 -64,-20 -98,-6", 24, 4), 0xe8202c,
        drawn(moved(scaled(curve("0,-18 -36,-10 -64,-22 -98,-8"), {}, forwards, 1), chest), {0x8a0814, .6}, 3));
}

// A pheasant's feathers on his circlet.
void plumes(Figure& figure, Point head, double tilt, double forwards) {
    for (const char* plume : {"6,-34 -8,-80 -48,-84 -82,-54 -92,-22", "-6,-34 -28,-68 -64,-62 -90,-30 -94,2"}) {
        const auto laid = [&](const Shape& shape) { return turned(moved(scaled(shape, {}, forwards, 1), head), head, tilt * forwards); };
        figure.add(matter::feather, laid(strand(plume, 8, 3)), 0xc8381c, drawn(laid(curve(plume)), 0xffd86a, 1.6));
        const Line rib = placesAlong(plume, 15);
        for (std::size_t i = 1; i < rib.size(); ++i) figure.mark(laid(disc(rib[i], 2)), 0x1c3a6c);
    }
}

void dragonTail(Figure& figure, Point chest, double forwards) {
    figure.add(matter::fur, sweep(chest, forwards, "-88,14 -96,-8 -84,-34", 24, 2), 0xf0faff);
    figure.add(matter::hide, sweep(chest, forwards, "-6,44 -52,60 -84,42 -90,8", 30, 9), 0x3a9cf0);
}

void spiderLegs(Figure& figure, Point chest, double) {
    for (const double side : {-1., 1.})
        for (const char* leg : {"0,0 72,-66 | 104,-26", "0,6 84,-22 | 112,28", "0,14 76,18 | 98,72"})
            figure.add(matter::lacquered, sweep(chest, side, leg, 14, 2), around(chest, 40, 110, {0x34145c, 0x8a3cd0, 0xff4a8a}));
}

void ribbons(Figure& figure, Point chest, double) {
    for (const double side : {-1., 1.}) figure.add(matter::silk, sweep(chest, side, "0,-10 56,-34 84,0 62,40 90,66", 14, 4), 0xff9ac8);
}

void cape(Figure& figure, Point chest, double forwards) {
    figure.add(matter::silk, moved(scaled(blob("18,-18 | -20,-20 -60,6 -96,50 | -60,56 -44,78 | 14,62 |"), {}, forwards, 1), chest),
               down(chest.y - 20, chest.y + 80, {0x3a6ae8, 0x142474}));
}

}  // namespace

Shape luckyCloud(Point middle, double size) {
    return moved(scaled(together({disc({-44, 3}, 16), disc({-20, -3}, 21), disc({12, -2}, 22), disc({42, 3}, 16), oval({0, 11}, 54, 13),
                                  strand("40,10 66,10 86,0", 18, 2)}), {}, size, size), middle);
}

const Costume& costumeOf(std::string_view code) {
    static const std::map<std::string_view, Costume> all{
        {"WK", {monkey, {0xfff0a0, 0xffc020, 0xb86408}, 0xd02420, 0xf0a838, 0x1c8ad8, staff, tailAndScarf, false, plumes}},
        {"HLW", {seaDragon, {0x8afff0, 0x12a0b8, 0x0a3c6c}, 0x0a3c6c, 0x4ab0f0, 0xffd45c, trident, dragonTail, true}},
        {"ZZJ", {spider, {0xd890ff, 0x7a24b8, 0x2c0a50}, 0x2c0a50, 0xecd8fa, 0x7af03c, poisonOrb, spiderLegs, true}},
        {"TSGZ", {fanPrincess, {0xffb0a8, 0xf0405c, 0x8a0c38}, 0x8a0c38, 0xffe8d4, 0x28c890, leafFan, ribbons, true}},
        {"ELS", {general, {0xffffff, 0xb8c4dc, 0x586484}, 0x24306c, 0xffd8b0, 0xe0282c, glaive, cape}}};
    return all.at(code);
}

void fighter(Figure& figure, const Costume& costume, std::string_view pose, double forwards) {
    const Stance& stance = stances.at(pose);
    const auto at = [=](Point p) { return Point{140 + p.x * forwards, 140 + p.y}; };
    const Point chest = at(stance.chest), hips = at(stance.hips), up = (chest - hips) * (1 / distance(chest, hips)), wide = across(up);
    const Paint robe = glazed(chest.y - 30, hips.y + 60, costume.robe);

    const Point cloud{140, 250};
    figure.add(matter::wax, scaled(luckyCloud(cloud, 1.05), cloud, -forwards, .9),
               down(228, 274, forwards < 0 ? Tones{0xffffff, 0xffe8a0, 0xf0a040} : Tones{0xc8c0e8, 0x7a6cb0, 0x3c3068}));
    if (costume.behind) costume.behind(figure, chest, forwards);

    const auto arm = [&](Point hand) {
        const Point shoulder = chest + up * 8 + Point{hand.x > chest.x ? 17. : -17., 0};
        figure.add(matter::silk, strand({shoulder, between(shoulder, hand, .5) + Point{0, 8}, between(shoulder, hand, .9)}, 20, costume.gown ? 26 : 15), robe);
    };
    arm(at(stance.otherHand));
    const auto knuckles = [&](Point hand) {
        const double way = angleOf(chest, hand);
        figure.add(matter::skin, art::fist({polar(hand, way, -12), way, 30, costume.skin, hand.x > chest.x ? -1. : 1.}));
    };
    knuckles(at(stance.otherHand));
    for (const Point foot : {at(stance.otherFoot), at(stance.foot)}) {
        figure.add(matter::cloth, strand({hips, between(hips, foot, .55) + Point{8 * forwards, -3}, foot}, 30, 15), costume.legs);
        figure.add(matter::lacquered, oval(foot + Point{5 * forwards, 1}, 15, 9), 0x2c2034);
    }
    const double hem = costume.gown ? 44 : 18, flare = costume.gown ? 46 : 33;
    figure.add(matter::silk, blob({{hips + wide * 21, corner}, {hips - up * hem + wide * flare, corner}, hips - up * (hem + 6),
                                   {hips - up * hem - wide * flare, corner}, {hips - wide * 21, corner}}),
               robe, drawn(curve({hips - up * hem + wide * flare, hips - up * (hem + 6), hips - up * hem - wide * flare}), 0xffd45c, 9));
    figure.add(matter::silk, strand({chest + up * 16, chest, hips}, 54, 42), robe,
               costume.gown ? drawn(curve({chest + up * 20 + wide * 16, {chest, corner}, chest + up * 20 - wide * 16}), 0xfff0c0, 6)
                            : scales(chest - Point{40, 40}, chest + Point{40, 60}, 9, pi / 2,
                                     [&](Point) { return mix(costume.robe.body, costume.robe.light, .3); }));
    figure.add(matter::silk, wire({hips + up * 4 + wide * 21, hips + up * 4 - wide * 21}, 10), costume.sash);
    cabochon(figure, hips + up * 4, 6, 6, 0xe0202c, metal::gold);

    if (costume.crest) costume.crest(figure, at(stance.head), stance.tilt, forwards);
    figure.stamp([&](cairo_t* c) { putSketch(c, [&](Figure& head) { costume.head(head, stance.mood); }, at(stance.head), 104, stance.tilt * forwards); });
    arm(at(stance.hand));
    costume.weapon(figure, at(stance.hand), dial(stance.weapon * forwards, 1));
    knuckles(at(stance.hand));
    if (pose == "lose")
        for (const Point offset : Line{"-34,-66 2,-78 36,-62"}) figure.add(matter::lacquer(2), star(at(stance.head) + offset, 5, 11, 5), 0xffe040);
}

}  // namespace art::runlight_tarquessel
