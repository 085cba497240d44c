// What tables on the server's clock have in common. Each of their records starts from that of the same game for a
// single player, and changes it.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

inline constexpr std::uint32_t amountYellow = 0xffea00;

struct ChipField {
    Name id, dark;
    Area box, field;  // `box` takes the touches; `field` is printed on the cloth
    Spot anchor;      // the middle of the column of the win's chips
    Area zone, own, others;
};
std::vector<AreaRow> rowsOf(std::initializer_list<ChipField> all);

void shareCards(TableSpec& table, Name green, Name youWin, Name applause);  // for baccarat and dragon tiger

}  // namespace tables
