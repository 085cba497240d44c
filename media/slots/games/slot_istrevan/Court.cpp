#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Eyes.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

constexpr Colour lapis = 0x2450d8, turquoise = 0x20d0c0, carnelian = 0xe83828;

void wingedScarab(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    const double lift = .16 * pulse(phase, 2);
    for (const auto& [reach, colour] : {std::pair{62., lapis}, {45., turquoise}, {29., carnelian}})
        for (int i = 0; i < 7; i++) {
            const Shape quill = leaf({66, 72}, Point{66, 72} + dial(-1.98 + i * .2 + lift, reach), reach * .115);
            figure.twins(matter::enamel, quill, colour, drawn(quill, 0xffd060, 2.2));
        }
    figure.twins(gold, together({wire("66,58 54,44 | 60,30", 4), wire("62,90 52,98 | 56,106", 4)}));
    figure.add(gold, disc({75, 21}, 19));
    figure.add(matter::gem, disc({75, 21}, 15.5), around({75, 24}, 17, {{0, 0xfff0a0}, {.6, mix(0xff8020, 0xffd040, pulse(phase, 2))}, {1, 0xe02818}}));
    figure.add(gold, together({oval({75, 78}, 22, 28), star({75, 49}, 9, 12, 9)}));
    figure.twins(matter::gem, blob("74,71 | 74,102 | 62,96 56,82 57,70 |"), down(70, 102, {0x48f0d8, 0x0c78b0}));
    figure.add(matter::gem, blob("58,67 | 63,56 75,53 87,56 92,67 | 75,69"), lapis);
}

void scatterScarab(Figure& figure, double phase) {
    wingedScarab(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x1c1004, .95});
}

static Face queensFace(double turn, double closed) {
    return {.centre = {75, 54}, .size = 23, .skin = 0xd8945c, .blush = 0xd86040, .lips = 0xb02838, .iris = 0x28a068, .lashes = 0x140c18,
            .lidColour = 0x18b8c0, .eyeSize = 1.14,
            .closed = closed, .smile = .9, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .chin = .05, .slant = .1,
                .brows = .5, .mouth = 1.1,
            .turn = turn, .nod = -.04, .frown = .25, .wry = 1.3, .wing = 2.8};
}

// Braids with beads of gold and stone, a fillet, and the cobra of the crown.
static void crowned(Figure& figure, const Face& her, double sway) {
    const Matter gold = matter::cast(metal::gold);
    const Point c = her.centre;
    face(figure, her);
    for (const double side : {-1., 1.}) {  // kohl
        const Point corner{onHead(her, side * .74, -.06)};
        figure.mark(strand({onHead(her, side * .56, .02), corner, corner + Point{side * 6, -3}}, 2.4, .6), 0x140c18);
    }
    for (int braid = 0; braid < 4; braid++)
        for (double side : {-1., 1.}) {
            const double x = c.x + side * (22 + braid * 6), end = x + 2 * sway;
            const Line way{{x - side * 3, c.y - 20}, {x + side * 2, c.y + 6}, {end, c.y + 36. - braid * 3}};
            figure.add(matter::silk, wire(way, 6), 0x28285c, drawn(rungs(way, 8, 8, 9), 0x0c0c28, 1.3));
            for (const double along : {.3, .62}) bead(figure, between(way[1], way[2], along), 3.3, (braid + int(along * 10)) % 2 ? turquoise : carnelian);
            figure.add(gold, plate(end - 3.6, c.y + 31. - braid * 3, 7.2, 10, 2));
        }
    figure.add(matter::silk, blob({c + Point{-28, -14}, c + Point{-23, -35}, c + Point{0, -42}, c + Point{23, -35}, c + Point{28, -14},
                                   c + Point{0, -18}}), 0x242454);
    figure.add(gold, wire({c + Point{-30, -19}, c + Point{0, -27}, c + Point{30, -19}}, 8));
    for (double x : {-21., -11., 11., 21.}) bead(figure, c + Point{x, -27 + std::abs(x) * .2}, 2.6, turquoise);
    figure.add(gold, together({leaf(c + Point{0, -26}, c + Point{-20, -41}, 5), leaf(c + Point{0, -26}, c + Point{20, -41}, 5),
                               leaf(c + Point{0, -26}, c + Point{0, -46}, 7)}));
    cabochon(figure, c + Point{0, -30}, 5, 6, carnelian, metal::gold);
}

static void collar(Figure& figure, Point middle, double size) {
    const Colour rows[] = {0xffc840, lapis, 0xffe8b0, turquoise, carnelian, 0xffc840};
    for (int row = 0; row < 6; row++) {
        const double out = 46. - row * 5;
        const Line bow{middle + Point{-out, -18 - row * 1.4} * size, middle + Point{-out * .62, -4. - row * 4} * size, middle + Point{0, 2. - row * 5} * size,
                       middle + Point{out * .62, -4. - row * 4} * size, middle + Point{out, -18 - row * 1.4} * size};
        figure.add(matter::enamel, wire(bow, 6 * size), rows[row], drawn(rungs(bow, 8 * size, 8 * size, 17, 0), {0x301808, .5}, size));
    }
}

void riverQueen(Figure& figure, double phase) {
    const Face her = queensFace(glance(.44, phase), moment(phase, .5, .24));
    figure.view({14, 7}, 122);
    figure.add(matter::silk, blob("38,98 | 38,48 50,20 75,12 100,20 112,48 112,98 |"), 0x1c1c48);
    figure.add(matter::silk, blob("18,126 | 26,102 58,92 92,92 124,102 132,126 |"), down(92, 126, {0xffffff, 0xd8c8a8}));
    neck(figure, her, 100, 16);
    collar(figure, {75, 118}, 1);
    crowned(figure, her, swing(phase, 2));
    figure.view();
    fade(figure.canvas, painted(plate(0, -4, 150, 120), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x140c1c, .95});
}

// Under full sail, she points the way to what is won.
void queenCheers(Figure& figure) {
    constexpr Hue linen{0xffffff, 0xf4ecdc, 0xb8a890};
    constexpr double rock = -.07, zoom = 2;
    constexpr Point keel{75, 108}, afloat{122, 284};
    const Matter gold = matter::cast(metal::gold);
    figure.view({-6, -18}, 332);  // the sum begins beside her hand
    Actor her{.face = queensFace(.4, 0), .tilt = .07, .hips = {-.7, 4.2}, .shoulders = -.15, .belly = -.3, .build = 1.1};
    her.face.centre = {108, 98}, her.face.smile = 1;
    zoomed(figure, keel, afloat, zoom, [](Figure& figure) { boatsSail(figure, rock); });
    const Sleeves sleeves{.4, linen, 0xffc840, 1.2};
    const Reach holding{.side = -1, .hand = {-2.3, 1.5}, .grasp = Grasp::closed};
    const double staff = gripOf(her, holding).x;
    figure.add(gold, wire({{staff, 92}, {staff, 270}}, 6));
    for (const double y : {104., 122., 206.}) figure.add(matter::enamel, plate(staff - 4.4, y, 9, 11, 3), y == 122 ? carnelian : turquoise);
    figure.add(gold, drawn(blob({{staff, 80, corner}, {staff - 15, 50}, {staff, 34}, {staff + 15, 50}}), white, 8));
    figure.add(gold, plate(staff - 19, 78, 38, 9, 3));
    gown(figure, her, linen, 0xffc840);
    sleevedArm(figure, her, holding, sleeves);
    sleevedArm(figure, her, {.side = 1, .hand = {4.1, .3}}, sleeves);
    collar(figure, her.at(0, .22), .8);
    {
        const Leaning leaning(figure, her.face, her.tilt);
        crowned(figure, her.face, -2);
    }
    pasted(figure, {150, 134}, {214, 196}, -.62, [](Figure& cat) { catStatue(cat, 0); });
    zoomed(figure, keel, afloat, zoom, [](Figure& figure) { boatsHull(figure, rock, 0); });
}

void crocodileCheers(Figure& figure) {
    zoomed(figure, {75, 66}, {204, 242}, 1.34, [](Figure& figure) { crocodile(figure, .25); });
    zoomed(figure, {75, 66}, {222, 104}, 1.0, [](Figure& figure) { wingedScarab(figure, .25); });
}

void catStatue(Figure& figure, double phase) {
    const Finish basalt{.gloss = .9, .focus = 40, .fuzz = .3, .flesh = .1};
    const Colour stone = 0x5858a8, gold = 0xffc838;
    const double u = 27;
    figure.add(matter::lacquer(3), plate(30, 116, 92, 14, 3), lapis, drawn(rungs("34,123 118,123", 8, 8, 11, 0), 0xffd060, 2.4));
    Sculpture sculpture;
    Mass& body = sculpture.mass(basalt, 7).ball({76, 98, -8}, {27, 22, 22}, stone).ball({74, 78, -2}, {20, 26, 18}, stone);
    body.chain({{{98, 108, -12}, 6}, {{120, 106, -8}, 5}, {{124, 86, -6}, 4.6}, {{131 + 6 * swing(phase, 2), 66, -4}, 4}}, stone);
    for (const double x : {64., 84.}) body.blend(3).limb({x, 84, 12}, 8, {x, 108, 18}, 6.4, stone).ball({x, 112, 24}, {8, 5.4, 10}, stone);
    Mass& ring = sculpture.mass(finish::lacquer, 0);
    for (int i = 0; i <= 12; i++)
        for (const double row : {0., 1.}) {
            const double angle = pi * i / 12, wide = 17 + row * 4;
            ring.ball({74 - std::cos(angle) * wide, 62 + row * 6 + std::sin(angle) * 6, std::sin(angle) * wide}, 3.2, row > 0 ? gold : i % 2 ? turquoise : carnelian);
        }
    const Joint head({74, 40, 8}, {.turn = -.22, .tilt = .03});
    beastHead(sculpture, {.joint = head, .size = u, .coat = stone, .mask = 0x7078c8, .nose = gold, .iris = 0x38d878, .muzzle = .2, .broad = .8, .cheeks = 0, .ears = Ears::pointed, .ear = 1, .within = gold, .eye = 1.16,
                          .closed = moment(phase, .5, .24), .stern = .12, .laugh = 0, .fur = basalt});
    sculpture.mass(finish::metal, 0).on(head).ring(Vec{-1.06, -.4, 0} * u, .2 * u, .05 * u, gold).ball(Vec{0, -.6, .74} * u, Vec{.16, .2, .1} * u, gold);
    sculpture.put(figure);
    figure.outline({0x0c0818, .95});
}

}  // namespace art::slot_istrevan
