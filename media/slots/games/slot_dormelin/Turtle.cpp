#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

static void carapace(Figure& figure) {
    const Shape shell = blob("75,42 101,51 111,76 101,104 75,123 | 49,104 39,76 49,51");
    figure.add(matter::horn, shell, 0xd8c060, drawn(scaled(shell, {75, 80}, .86, .86), 0x3c3810, 1.6));
    const Paint horn = around({68, 66}, 54, {0xb8d848, 0x4c9428, 0x24581c});
    for (const char* scute : {"62,51 60,59 63,68 59,71 46,70 51,57", "46,73 59,74 62,88 53,95 47,85", "55,98 64,91 66,94 62,104 68,112 60,106"})
        figure.twins(matter::lacquer(3), facet(scute), horn);
    for (const char* scute : {"66,49 84,49 87,59 83,68 67,68 63,59", "67,71 83,71 88,79 83,90 67,90 62,79", "69,93 81,93 85,104 75,116 65,104"})
        figure.add(matter::lacquer(4), facet(scute), horn);
}

void turtle(Figure& figure, double phase) {
    const Paint hide = down(5, 125, {0xb8f470, 0x58c848, 0x2c8c44});
    const Drawing freckles = spots(150, {0, 0}, {150, 134}, 1.2, 3, {0x146838, .55});
    const double stroke = swing(phase, 2);
    figure.twins(matter::hide, turned(leaf({58, 100}, {30, 128}, 10, 4), {58, 100}, .15 * stroke), hide, freckles);
    figure.twins(matter::hide, turned(blob("54,52 34,38 14,46 4,78 | 20,65 34,64 48,72"), {52, 60}, .25 * stroke), hide, freckles);
    carapace(figure);
    figure.add(matter::hide, blob("75,5 93,10 100,27 93,45 75,53 57,45 50,27 57,10"), hide, spots(12, {60, 6}, {90, 16}, 1.4, 2.6, {0x146838, .55}));
    for (double x : {63., 87.})
        eyeIn(figure, {.centre = {x + (75 - x) * .1, 26}, .radius = 5.6, .bright = 0xe8a038, .dark = 0x4a2408, .lid = 0x78d850,
                       .closed = moment(phase, .5, .25)},
              oval({x, 25}, 7.4, 8.6));
    figure.mark(drawn(curve("62,39 68,44 75,45.5 82,44 88,39"), 0x144020, 1.9));
    figure.mark(together({disc({72.5, 36}, 1), disc({77.5, 36}, 1)}), 0x144020);
    figure.outline({0x06280e, .95});
}

}  // namespace art::slot_dormelin
