#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Eyes.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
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
            figure.addPair(matter::enamel, quill, colour, drawn(quill, 0xffd060, 2.2));
        }
    figure.addPair(gold, together({wire("66,58 54,44 | 60,30", 4), wire("62,90 52,98 | 56,106", 4)}));
    figure.add(gold, disc({75, 21}, 19));
    figure.add(matter::gem, disc({75, 21}, 15.5), around({75, 24}, 17, {{0, 0xfff0a0}, {.6, mix(0xff8020, 0xffd040, pulse(phase, 2))}, {1, 0xe02818}}));
    figure.add(gold, together({oval({75, 78}, 22, 28), star({75, 49}, 9, 12, 9)}));
    figure.addPair(matter::gem, blob("74,71 | 74,102 | 62,96 56,82 57,70 |"), down(70, 102, {0x48f0d8, 0x0c78b0}));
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

// The queen's face, her braids with beads, and her fillet with three golden leaves.
static void crownedHead(Figure& figure, const Face& her, double sway) {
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
            const Line path{{x - side * 3, c.y - 20}, {x + side * 2, c.y + 6}, {end, c.y + 36. - braid * 3}};
            figure.add(matter::silk, wire(path, 6), 0x28285c, drawn(rungs(path, 8, 8, 9), 0x0c0c28, 1.3));
            for (const double along : {.3, .62}) bead(figure, between(path[1], path[2], along), 3.3, (braid + int(along * 10)) % 2 ? turquoise : carnelian);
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
    crownedHead(figure, her, swing(phase, 2));
    figure.view();
    fade(figure.canvas, painted(plate(0, -4, 150, 120), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x140c1c, .95});
}

// The queen under a full sail points to the amount won.
void queenCheers(Figure& figure) {
    constexpr Hue linen{0xffffff, 0xf4ecdc, 0xb8a890};
    constexpr double rock = -.07, zoom = 2;
    constexpr Point keel{75, 108}, afloat{122, 284};
    const Matter gold = matter::cast(metal::gold);
    figure.view({-6, -18}, 332);  // the amount won begins beside her hand
    Actor her{.face = queensFace(.4, 0), .tilt = .07, .hips = {-.7, 4.2}, .shoulderDrop = -.15, .spineBow = -.3, .build = 1.1};
    her.face.centre = {108, 98}, her.face.smile = 1;
    zoomed(figure, keel, afloat, zoom, [](Figure& figure) { boatsSail(figure, rock); });
    const Sleeves sleeves{.4, linen, 0xffc840, 1.2};
    const ArmPose holding{.side = -1, .hand = {-2.3, 1.5}, .grasp = Grasp::closed};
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
        crownedHead(figure, her.face, -2);
    }
    pasted(figure, {150, 134}, {214, 196}, -.62, [](Figure& cat) { catStatue(cat, 0); });
    zoomed(figure, keel, afloat, zoom, [](Figure& figure) { boatsHull(figure, rock, 0); });
}

void crocodileCheers(Figure& figure) {
    pasted(figure, {150, 134}, {210, 240}, 1.34, [](Figure& figure) { crocodile(figure, .25); });
    zoomed(figure, {75, 66}, {222, 104}, 1.0, [](Figure& figure) { wingedScarab(figure, .25); });
}

void catStatue(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    const Paint basalt = down(0, 120, {0x7878a8, 0x30304c});
    figure.add(matter::lacquer(3), plate(30, 116, 92, 14, 3), lapis, drawn(rungs("34,123 118,123", 8, 8, 11, 0), 0xffd060, 2.4));
    figure.add(matter::lacquered, wire({{100, 112}, {120, 104}, {122, 84}, {128 + 6 * swing(phase, 2), 68}}, 8), basalt);
    figure.add(matter::lacquered, blob("56,54 | 86,54 96,76 110,98 106,117 | 52,117 | 48,84"), basalt);
    figure.add(matter::lacquered, together({wire("60,84 60,112 55,114", 10), wire("76,84 75,112 71,114", 10)}), basalt);
    figure.add(gold, blob("53,54 | 70,60 88,54 | 92,66 70,80 49,66"));
    beadString(figure, "55,64 70,71 86,64", 2.8, {turquoise, carnelian});
    const auto twin = [](const Shape& shape) { return together({shape, mirrored(shape, 70)}); };
    figure.add(matter::lacquered, twin(blob("47,34 | 44,3 | 66,20 |")), basalt, painted(twin(facet("50,26 48,11 59,21")), 0xffc840));
    figure.add(matter::lacquered, blob("70,17 90,23 95,39 84,54 70,60 56,54 45,39 50,23"), basalt);
    for (double side : {-1., 1.})
        eyeIn(figure, {.centre = {70 + side * 11.5, 36}, .radius = 6, .bright = 0xd8ff78, .dark = 0x18b060, .lid = 0x585880,
                       .white = 0x78e070, .rim = 0xffc840, .slit = .4, .closed = moment(phase, .5, .24)},
              almond({70 + side * 4, 39}, {70 + side * 20, 33}, 6, 5));
    figure.add(gold, together({facet("66,45 74,45 70,50"), ring({43, 32}, 6, 3.8)}));
    figure.mark(drawn(twin(curve("70,50 67,53 63,52")), 0xffc840, 1.2));
    figure.outline({0x0c0818, .95});
}

}  // namespace art::slot_istrevan
