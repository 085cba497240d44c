// The animals of the pasture, and a cuckoo clock.
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

// Paints him from back to front in a fixed order: tail, body, feet, ears, head, hat, face, horn,
// and last the arm that holds it. The phase moves only details such as cheeks, horn rim and lids,
// so a caller with a still picture may pass a fixed phase.
void marmot(Figure& figure, double phase) {
    const double blow = pulse(phase, 2);
    const Paint fur = down(14, 126, {0xe8b068, 0xb87430, 0x8a5020});
    // One coat serves both body and head: its field runs from {8, 14} to {84, 128}, and the hairs
    // fan out from {48, 30} in the face, so the two parts match where they meet.
    const Drawing coat = hairs(420, {8, 14}, {84, 128}, {.colours = {0xffe0a8, 0x6a3814}, .length = 4, .direction = awayFrom({48, 30})});
    figure.add(matter::fur, strand("26,116 10,108 7,88", 15, 8), 0x6a3c1c);
    figure.add(matter::fur, oval({44, 94}, 30, 35), fur,
               all({coat, painted(oval({49, 96}, 17, 26), 0xffe8c0),
                    drawn(together({curve("32,62 36,110"), curve("64,62 64,110"), curve("35,90 64,90")}), 0xe02830, 4.6)}));
    for (const double side : {-1., 1.})
        figure.add(matter::fur, oval({44 + side * 18, 126}, 14, 7.4, side * .16), 0xa86830, painted(oval({44 + side * 21, 126}, 7, 4), 0xf0b8a0));
    for (const double x : {22., 72.}) figure.add(matter::fur, disc({x, 28}, 7.5), 0x9a5c28, painted(disc({x, 29}, 3.6), 0xf0b0a0));
    figure.add(matter::fur, blob("47,18 68,26 78,52 68,68 47,72 26,68 16,52 26,26"), fur, coat);
    figure.add(matter::cloth, together({oval({45, 21}, 24, 5.4, -.12), blob("31,22 | 35,6 45,6 54,3 59,19 |")}), 0x289858,
               drawn(curve("30,18 60,15"), 0xe02830, 3.6));
    for (const double x : {36., 60.})
        roundEye(figure, {.centre = {x, 38}, .radius = 5.6, .bright = 0x8a4820, .dark = 0x200c04, .lid = 0xc88848, .closed = moment(phase, .5, .4)});
    figure.add(matter::porcelain, plate(44, 56, 10, 11, 2), white, drawn(curve("49,56 49,68"), 0x8a7860, 1));
    // The cheeks come after the teeth so that they overlap their upper edge. A larger blow moves
    // them outwards as well as swelling them: at 0 they sit at x 39 and 59 with a radius of 11, at
    // 1 they would sit at 38 and 60 with 14.
    for (const double side : {-1., 1.}) figure.add(matter::fur, oval({49 + side * (10 + blow), 53}, 11 + 3 * blow, 8 + 2.4 * blow), 0xffecd0);
    figure.add(matter::gem, oval({49, 46}, 5.6, 4), 0x301410);
    // The horn and its red bands share this line, so a change of its course moves both. The rim
    // and the dark opening have their own centre, {106, 60}, and must be moved by hand to stay at
    // its end.
    const Line tube = "52,66 64,86 84,98 100,88 106,62";
    figure.add(matter::horn, strand(tube, 5, 27), along({50, 60}, {140, 100}, {0xfff0b8, 0xf0b048}), drawn(rungs(tube, 8, 32, 7), 0xc82020, 2.8));
    figure.add(matter::cast(metal::gold), oval({106, 60}, 18 + 2 * blow, 8 + blow, .1));
    // Grows by the same amounts as the rim above, which therefore keeps its width at every blow: 5
    // at the sides, 3.4 at top and bottom.
    figure.mark(oval({106, 60}, 13 + 2 * blow, 4.6 + blow, .1), 0x4a2008);
    figure.add(matter::fur, together({wire("26,78 44,84 63,76", 11), oval({77, 82}, 7, 8)}), 0xb87430);
    for (const Point at : Line("92,28 114,20"))
        figure.add(matter::enamel, moved(together({oval({0, 8}, 6.4, 5, -.4), wire("5,7 5,-12", 2.8), leaf({5, -13}, {15, -2}, 3)}),
                                         at + Point{0, 4 * swing(phase, at.x < 120 ? 1 : 2)}), 0xfff070);
}

void hornPlayer(Figure& figure, double phase) {
    figure.view({2, 2}, 126);  // his cheeks and the horn fill the cell
    marmot(figure, phase);
    // Back to the coordinates of the cell, in which the fade and the name plate are measured. The
    // name comes after the fade, so the fade does not touch it.
    figure.view();
    fade(figure.canvas, painted(plate(0, -4, 150, 122), white));
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 120});
    figure.outline({0x241004, .95});
}

// The phase has no name because she does not move, but the parameter must stay: the look's table
// of symbols takes functions of this one signature. Horns and ears are given for the left side
// only, and the pair calls add the right.
void cow(Figure& figure, double) {
    const Paint hide = down(20, 110, {0xe08840, 0xa85020});
    figure.addPair(matter::horn, strand("52,34 34,24 30,5", 13, 3), 0xfff4d8);
    figure.addPair(matter::fur, leaf({48, 48}, {6, 50}, 15), hide, painted(leaf({44, 49}, {14, 50}, 7), 0xffb0b0));
    figure.add(matter::fur, blob("75,22 102,30 110,60 104,98 75,112 46,98 40,60 48,30"), hide,
               all({painted(blob("62,20 88,20 83,56 94,96 56,96 67,56"), 0xfffaf0),
                    hairs(500, {40, 20}, {110, 100}, {.colours = {0xffe8c8, 0x88441c}, .length = 5, .thickness = .5, .direction = awayFrom({75, 108})})}));
    for (const double side : {-1., 1.}) {
        eyeIn(figure, {.centre = {75 + side * 18, 63}, .radius = 7, .bright = 0xa86028, .dark = 0x301408, .lid = 0xc87030, .closed = .15},
              oval({75 + side * 19, 62}, 9.4, 10.4));
        figure.mark(drawn(together({curve({{75 + side * 26, 55}, {75 + side * 32, 51}}), curve({{75 + side * 28, 59}, {75 + side * 34, 57}})}), 0x200c08, 1.6));
    }
    figure.add(matter::wax, blob("75,82 102,87 110,106 98,124 75,129 52,124 40,106 48,87"), down(82, 128, {0xffc8c0, 0xf89098}));
    figure.markPair(painted(oval({61, 100}, 4.6, 6, -.4), 0x8a3848));
    laughingMouth(figure, {75, 111}, 17, .5);
    int number = 0;
    const Line crown = placesAlong("44,38 58,27 75,24 92,27 106,38", 17);
    // All leaves go on before the first blossom, so no leaf covers a flower. Each points away from
    // {75, 60} in the face, turned half a radian further: from {75, 24} the tip lies near {84, 7}
    // instead of straight above.
    for (const Point at : crown) greenLeaf(figure, at, polar(at, angleOf({75, 60}, at) + .5, 19), 5);
    // Odd numbers are yellow, multiples of four blue and the other even ones red, which gives
    // blue, yellow, red, yellow and so on.
    for (const Point at : crown) blossom(figure, at, 11, number % 2 ? 0xffe040 : number % 4 ? 0xff4858 : 0x58a0ff, 6), number++;
    figure.outline({0x280c08, .95});
}

// The marmot leans back and blows his horn.
void marmotCheers(Figure& figure) {
    figure.add(matter::leaf, blob("-20,340 | 6,296 60,276 130,278 190,304 230,340 |"), down(276, 340, {0x98e050, 0x2c8838}));
    // Cairo applies these steps to the drawing from the last to the first: his foot at {44, 124}
    // goes to the origin, is enlarged, tilted and set down at {78, 304}. He therefore leans about
    // his feet. The point {44, 24} at his hat lands near {38, 125}, to the left of them.
    figure.stamp([](cairo_t* c) {
        cairo_translate(c, 78, 304);
        cairo_rotate(c, -.22);
        cairo_scale(c, 1.84, 1.84);
        cairo_translate(c, -44, -124);
        Figure him(c, Area{-10, -10, 170, 150});
        marmot(him, .25);
        him.canvas.put(c);
    });
    for (const Point at : Line("34,300 120,296 176,316")) blossom(figure, at, 12, at.x < 100 ? 0xff5a4c : at.x < 150 ? 0x58a0ff : 0xffe040, 6);
}

void cowCheers(Figure& figure) {
    figure.add(matter::fur, blob("144,340 | 150,268 176,220 224,204 270,224 294,276 300,340 |"), along({150, 210}, {290, 330}, {0xe89048, 0x98481c}),
               all({painted(blob("196,210 240,210 254,276 236,340 196,340 184,276"), 0xfffaf0),
                    hairs(900, {144, 204}, {300, 340}, {.colours = {0xffe0b8, 0x88441c}, .length = 11, .thickness = .7, .direction = [](Point) { return 1.5; }})}));
    figure.add(matter::cloth, wire("164,246 222,268 280,246", 17), 0xe02830, drawn(curve("166,246 222,268 278,246"), 0xfff4e0, 3));
    // The point {75, 75} of the cow's cell lands on {222, 152}, enlarged by half. Her chin at y
    // 129 comes to 233, above the scarf, whose lowest point at 268 is where the bell begins.
    zoomed(figure, {75, 75}, {222, 152}, 1.5, [](Figure& figure) { cow(figure, 0); });
    figure.add(matter::cast(metal::gold), blob("206,268 | 238,268 | 248,296 252,318 | 222,324 192,318 | 196,296"));
    woollyStar(figure, {222, 298}, 13);
}

void cuckooClock(Figure& figure, double) {
    // Only the first pair names its type, and the second takes it over. Weights and pendulum start
    // at y 96 and are drawn before the house, whose wall reaches down to 102 and hides their upper
    // ends.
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
        // Both hands are one line through the centre: the long one points straight up, the short
        // one almost to four.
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
