/*
 * Keeps the looks of tables as constants and finds one by its id in a linear search. A look
 * carries its marker as a pointer to a drawing function. The pointer that tableLook() returns
 * stays valid as long as the program runs and is not the caller's to free; an unknown id gives
 * null.
 */
#include "media/tables/TableLook.h"

namespace art {

namespace {

// ---------------------------------------------------------------- markers, 55 x 55

// A pawn of cut crystal on a gold foot.
void crystalPawn(Figure& figure) {
    const Tones ice{0xffffff, 0xbfe6ff, 0x5c9ed8};
    figure.add(matter::forged(metal::gold, 2), oval({27.5, 47}, 15, 5));
    figure.add(matter::glass, blob("19,45 | 21,38 24.5,28 24,23 | 31,23 30.5,28 34,38 36,45 |"), along({16, 20}, {40, 46}, ice));
    figure.add(matter::glass, oval({27.5, 22.5}, 7.5, 2.6), along({18, 20}, {38, 26}, ice));
    figure.add(matter::glass, disc({27.5, 13}, 8.6), around({24, 9}, 14, ice));
    figure.outline({0x14304e, .9});
}

const TableLook salon{.id = "roulette_36", .cloth = 0x24a566, .shade = 0x0a4a30, .accent = 0xffd75e,
                      .metal = &metal::gold, .wood = {0xb4602c, 0x74300f, 0x3a1206}, .marker = crystalPawn};

}  // namespace

const TableLook* tableLook(std::string_view id) {
    for (const TableLook* look : {&salon})
        if (look->id == id) return look;
    return nullptr;
}

}  // namespace art
