// Those who live on the pasture.
#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/Creatures.h"
#include "media/parts/GrazerHead.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

static constexpr Colour tan = 0xd88c3c, pale = 0xffe8c0, felt = 0x28a858;

void marmot(Figure& figure, double phase) {
    const double blow = pulse(phase, 2), u = 29;
    Sculpture sculpture;
    Mass& body = sculpture.mass(finish::fur, 8).ball({46, 98, -4}, {28, 31, 25}, tan).chain({{{26, 116, -16}, 8}, {{10, 108, -14}, 7}, {{8, 88, -12}, 5}}, 0x8c5020);
    for (const double side : {-1., 1.}) body.blend(4).ball({46 + side * 17, 125, 14}, {13, 7.4, 15}, tan);
    body.dye({50, 98, 22}, {17, 25, 14}, pale, .3).pattern([](Vec p, Colour before) {  // red braces
        const double x = p.x - 48;
        return p.z > 0 && ((std::abs(std::abs(x) - 13) < 2.6 && p.y > 70) || (std::abs(p.y - 92) < 2.6 && std::abs(x) < 13)) ? Colour(0xf02838) : before;
    });
    const Joint head({46, 48, 10}, {.turn = .24, .nod = -.06 * blow, .tilt = .03 * swing(phase)});
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& face = beastHead(sculpture, {.joint = head, .size = u, .coat = tan, .mask = pale, .nose = 0x38180c, .iris = 0x7a3c14, .muzzle = .2, .broad = 1.3, .cheeks = .12, .ears = Ears::round, .ear = .66, .eye = 1.2,
                                       .closed = moment(phase, .5, .4), .laugh = 0}).on(head);
    face.blend(.1 * u);
    for (const double side : {-1., 1.}) face.ball(at(side * (.52 + .06 * blow), .46, .44), at(.3, .28, .3) * (1 + .16 * blow), pale);
    Mass& hat = sculpture.mass(finish::wool, .06 * u).on(head.at(at(-.04, -.72, 0), {.tilt = -.1}));
    hat.ball({}, at(1, .1, .96), felt).limb(at(0, -.1, 0), .62 * u, at(.04, -.48, 0), .42 * u, felt).hollow(at(0, -.96, 0), at(.5, .14, .2), felt * .7);
    hat.pattern([u](Vec p, Colour before) { return p.y < -.1 * u && p.y > -.3 * u ? Colour(0xf02838) : before; });
    sculpture.mass(finish::feather, 0).on(head.at(at(.56, -1.1, .3), {.tilt = .5})).ball(at(0, -.4, 0), at(.12, .5, .06), 0xfff4e0);

    const std::vector<Mass::Bead> tube{{{58, 62, 36}, 3}, {{68, 86, 40}, 5}, {{88, 98, 34}, 8}, {{106, 88, 26}, 11}, {{111, 72, 20}, 12}};
    std::vector<Vec> line;
    for (const auto& bead : tube) line.push_back(bead.at);
    sculpture.mass(finish::wood, 1).chain(tube, 0xffd080).pattern(ringed(line, 15, 60, 0xd82020, 1));
    sculpture.mass(finish::metal, 1).on(Joint({112, 58, 18}, {.nod = .5, .tilt = .08})).turnery(blob({{9, 8, true}, {14, 0}, {20 + 2 * blow, -8, true}, {23 + 2 * blow, -8, true}, {17, 4}, {13, 10, true}}), {}, 0xffc838).ball({0, 7, 0}, {13, 2, 13}, 0x5a2808);
    paw(sculpture, {}, {.from = {28, 80, 14}, .elbow = {34, 96, 30}, .to = {62, 84, 42}, .width = 13, .coat = tan, .foot = tan, .way = {.8, -.4, .2}});
    paw(sculpture, {}, {.from = {66, 82, 10}, .elbow = {82, 96, 20}, .to = {88, 90, 42}, .width = 13, .coat = tan, .foot = tan, .way = {.5, -.8, .2}});
    sculpture.put(figure);
    for (const Point at : Line("92,28 116,20"))
        figure.add(matter::enamel, moved(together({oval({0, 8}, 6.4, 5, -.4), wire("5,7 5,-12", 2.8), leaf({5, -13}, {15, -2}, 3)}),
                                         at + Point{0, 4 * swing(phase, at.x < 120 ? 1 : 2)}), 0xfff070);
}

void hornPlayer(Figure& figure, double phase) {
    figure.view({0, -8}, 136);  // his cheeks and the horn fill the cell
    marmot(figure, phase);
    figure.view();
    fade(figure.canvas, painted(plate(0, -4, 150, 122), white));
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 120});
    figure.outline({0x241004, .95});
}

static void crownedCow(Figure& figure, Sculpture& sculpture, const Joint& head, double u, double phase, double laugh) {
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& coat = grazerHead(sculpture, {.joint = head, .size = u, .coat = 0xd8702c, .muzzle = 0xffb0b0, .within = 0xffb0a8, .length = .92, .broad = 1.2, .ear = 1.06, .iris = 0x8c4818, .eye = 1.06, .closed = moment(phase, .5, .25),
                                        .laugh = laugh});
    coat.dye(at(0, .1, .9), at(.3, 1, .8), 0xfffaf0, .16);
    for (const double side : {-1., 1.})
        sculpture.mass(finish::horn, 0).on(head).chain({{at(side * .52, -.72, 0), .2 * u}, {at(side * .98, -.98, .04), .16 * u}, {at(side * 1.06, -1.44, .1), .04 * u}}, 0xfff0d0);
    sculpture.put(figure);
    int number = 0;
    for (const double x : {-.8, -.42, 0., .42, .8}) {
        const Vec place = head.out(at(x, -.74 + .3 * x * x, .5));
        for (const double turn : {-2.4, -.7}) greenLeaf(figure, {place.x, place.y}, polar({place.x, place.y}, turn, u * .5), u * .13);
        blossom(figure, {place.x, place.y}, u * .28, number % 2 ? 0xffe040 : number % 4 ? 0xff4858 : 0x58a0ff, 6), number++;
    }
}

void cow(Figure& figure, double phase) {
    Sculpture sculpture;
    crownedCow(figure, sculpture, Joint({75, 62, 0}, {.turn = -.2, .tilt = .05 + .05 * swing(phase, 2)}), 40, phase, .6 + .3 * pulse(phase, 2));
    figure.outline({0x280c08, .95});
}

// He leans back and blows for the whole valley.
void marmotCheers(Figure& figure) {
    figure.add(matter::leaf, blob("-20,340 | 6,296 60,276 130,278 190,304 230,340 |"), down(276, 340, {0x98e050, 0x2c8838}));
    zoomed(figure, {44, 124}, {66, 306}, 1.7, [](Figure& him) { marmot(him, .25); }, -.16);
    for (const Point at : Line("34,300 120,296 176,316")) blossom(figure, at, 12, at.x < 100 ? 0xff5a4c : at.x < 150 ? 0x58a0ff : 0xffe040, 6);
}

void cowCheers(Figure& figure) {
    Sculpture sculpture;
    sculpture.mass(finish::fur, 14).ball({214, 300, -20}, {66, 74, 50}, 0xd8702c).ball({214, 240, -16}, {50, 46, 42}, 0xd8702c).dye({214, 290, 30}, {36, 70, 40}, 0xfffaf0, .2);
    sculpture.mass(finish::leather, 3).chain({{{166, 232, 0}, 8}, {{186, 256, 30}, 9}, {{214, 264, 38}, 9}, {{242, 256, 30}, 9}, {{262, 232, 0}, 8}}, 0xf02838);
    sculpture.mass(finish::metal, 2).on(Joint({214, 290, 46}, {.tilt = .06})).turnery(blob("0,-24 | 13,-22 18,-6 24,20 | 27,26 0,26 |"), {}, 0xffc838);
    crownedCow(figure, sculpture, Joint({210, 142, 24}, {.turn = -.2, .nod = -.05, .tilt = .06}), 58, 0, 1);
    woollyStar(figure, {214, 292}, 12);
}

void cuckooClock(Figure& figure, double) {
    for (const auto& [x, y] : {std::pair{52., 118.}, {98., 112.}}) {
        figure.mark(drawn(curve({{x, 96}, {x, y}}), 0xffd060, 1.8));
        figure.add(matter::cast(metal::bronze), oval({x, y + 2}, 6, 11));
    }
    figure.add(matter::cast(metal::gold), together({wire("75,96 77,120", 2.6), disc({77, 123}, 8)}));
    figure.add(matter::lacquer(3), facet("38,46 75,14 112,46 112,102 38,102"), down(14, 102, {0xf8c878, 0xc07830}), [](cairo_t* c) {
        for (double x = 48; x < 112; x += 11) drawn(curve({{x, 10}, {x, 104}}), {0x6a3410, .4}, 1.2)(c);
    });
    figure.add(matter::lacquer(3), facet("75,2 128,48 121,57 75,18 29,57 22,48"), 0xd82828, drawn(rungs("75,8 124,52", 16, 16, 6), {0x600810, .6}, 1.4));
    figure.add(matter::cast(metal::gold), disc({75, 77}, 23));
    figure.add(matter::enamel, disc({75, 77}, 19), 0xfffaf0, [](cairo_t* c) {
        for (int hour = 0; hour < 12; hour++) painted(disc(Point{75, 77} + dial(hour * pi / 6, 15), 1.4), 0x381808)(c);
        drawn(curve("75,64 | 75,77 | 84,81"), 0x381808, 2.6)(c);
    });
    figure.mark(plate(65, 30, 20, 22, 8), 0x301408);
    figure.add(matter::lacquered, together({oval({80, 44}, 12, 8), disc({90, 35}, 7), leaf({76, 44}, {60, 36}, 4)}), 0x38b0ff);
    figure.add(matter::lacquer(1), facet("95,31 106,29 98,35 105,40 95,39"), 0xffc020);
    figure.mark(disc({91, 33}, 1.7), 0x101020);
    for (const double side : {-1., 1.}) greenLeaf(figure, {75 + side * 22, 100}, {75 + side * 52, 84}, 8);
    figure.outline({0x280c04, .95});
}

}  // namespace art::slot_helvarine
