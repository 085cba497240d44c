// Who celebrates what is won: the blue god drums, and a lady dances with ribbon and lantern.
#include "media/parts/Brandeval.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eaves.h"
#include "media/parts/Limbs.h"
#include "media/parts/Sleeves.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

void blueGodCheers(Figure& figure) {
    const Point head{88, 122};
    const Colour skin = 0x58a8ff;
    Cheerer him{.face = {.centre = head, .size = 34, .skin = skin, .man = true, .turn = .2}, .cloth = {0xc088ff, 0x7030d0, 0x2c1070},
            .left = {20, 100},
                 .right = {172, 124}, .cuff = 0xffd850, .palm = Palm::none, .dress = [=](cairo_t* c) {
                     drawn(together({curve({head + Point{-30, 56}, head + Point{0, 92}}),
                             curve({head + Point{30, 56}, head + Point{0, 92}, head + Point{-24, 130}})}), 0xffd850, 12)(c);
                     painted(plate(head.x - 70, head.y + 130, 140, 18), 0xffd850)(c);
                 }};
    him.head = [=](Figure& figure) { zoomed(figure, {75, 72}, head, 1.12, [](Figure& it) { blueGod(it, .17); }, .08); };
    cheerer(figure, him);
    for (const auto& [hand, tip] : {std::pair{Point{20, 98}, Point{48, 26}}, {Point{172, 122}, Point{138, 150}}}) {
        art::drumstick(figure, between(tip, hand, 1.3), tip, 9);
        figure.add(matter::wax, fist({polar(hand, angleOf(tip, hand) + 1.6, 14), angleOf(tip, hand) - 1.55, 32, skin, 1}));
    }
    zoomed(figure, {75, 70}, {92, 268}, 1.16, [](Figure& it) { drum(it, 0); });
}

void dancerCheers(Figure& figure) {
    flyingSilk(figure, "272,132 282,100 256,82 274,56 236,58 206,40 170,62", 26, 0x0c9890, 2.5);
    figure.add(matter::silk, blob("170,196 210,184 252,196 276,344 | 150,344 |"), down(190, 340, {0xffa8d4, 0xf03890, 0x900c50}),
               all({folds({212, 120}, .8, 260, 11, {0x700840, .35}, {0xffd8ec, .4}), drawn(curve("150,262 212,274 276,262"), 0xffd040, 9)}));
    zoomed(figure, {66, 62}, {206, 142}, 1.36, [](Figure& it) { ribbonDancer(it, 0); });
    const auto arm = [&](Point shoulder, Point elbow, Point hand) {
        figure.add(matter::silk, together({disc(shoulder, 14), strand({shoulder, elbow}, 28, 25), disc(elbow, 12), strand({elbow, hand}, 24, 32)}), 0xf858a8,
                   drawn(curve({polar(hand, angleOf(elbow, hand) + pi / 2, 20), polar(hand, angleOf(elbow, hand) - pi / 2, 20)}), 0xffd040, 9));
        return angleOf(elbow, hand);
    };
    const double up = arm({254, 214}, {282, 194}, {274, 148});
    figure.add(matter::skin, fist({{274, 148}, up, 32, 0xffdcb8, 1}));
    figure.add(matter::wood, wire("158,238 146,150 138,144", 5), 0xa85c28);
    paperLamp(figure, {138, 176}, 21, 0xff4028, false);
    figure.shine({138, 178}, 26, {0xffe060, .8});
    silkTassel(figure, {138, 202}, 26, 0xffc030);
    const double forward = arm({164, 214}, {142, 250}, {154, 224});
    figure.add(matter::skin, fist({{155, 226}, forward, 32, 0xffdcb8, 1}));
    for (const auto& [at, size] : {std::pair{Point{150, 104}, 14.}, {Point{222, 66}, 14.}}) holedCoin(figure, at, size, metal::gold,
            at.x * .01);
}

}  // namespace art::slot_zelminor
