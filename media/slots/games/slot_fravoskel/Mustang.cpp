#include "media/parts/Fur.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

// Rearing, a pinto.
void mustang(Figure& figure, double) {
    const Paint coat = down(10, 128, {0xffffff, 0xe8d8c8}), far = 0xb8a8a0;
    const auto leg = [&](const char* bones, double width, const Paint& paint) {
        figure.add(matter::hide, wire({Line(bones)[1], Line(bones).back()}, 6.4), paint);
        figure.add(matter::hide, strand({Line(bones)[0], Line(bones)[1]}, width, 7), paint);
        figure.add(matter::horn, disc(Line(bones).back(), 4.6), 0x282028);
    };
    for (int i = 0; i < 4; i++) lock(figure, {{104, 80}, {142. - i * 5, 88. + i * 11}, 7, -9, 0x281418, 0x6a4030});
    for (int i = 0; i < 6; i++) lock(figure, {{56. + i * 3, 14. + i * 7}, {82. + i * 4, 8. + i * 9}, 7, -3, 0x281418, 0x6a4030});
    leg("92,86 80,106 86,124", 22, far);
    leg("58,62 30,52 18,66", 15, far);
    figure.add(matter::hide, leaf({50, 17}, {54, 1}, 4), far);
    figure.add(matter::hide, blob("48,11 62,16 72,40 86,60 106,72 110,92 96,102 74,90 54,76 48,56 48,37 | 38,39 28,44 21,37 32,22"), coat, [](cairo_t* c) {
        painted(together({blob("60,44 80,50 84,66 72,74 62,64"), blob("92,68 112,72 108,90 94,84"), blob("40,14 60,12 62,30 50,40 40,30")}), 0xd06828)(c);
        painted(disc({23, 40}, 8), 0x584048)(c);
    });
    leg("98,84 108,106 104,125", 24, coat);
    leg("62,68 36,74 34,94", 17, coat);
    figure.add(matter::hide, leaf({55, 19}, {63, 3}, 4.4), 0xd06828);
    figure.mark(oval({43, 23}, 3, 2.6), 0x140808);
    figure.mark(disc({42.2, 22.2}, .9), white);
    figure.outline({0x200c08, .95});
}

}  // namespace art::slot_fravoskel
