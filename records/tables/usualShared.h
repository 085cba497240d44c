// What the tables on the server's clock have alike. Each is told as changes to the one that a player has to himself.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

inline constexpr std::uint32_t amountYellow = 0xffea00;

struct Scattered {
    Name id, dark;
    Area box, field;  // takes the touches; is printed on the cloth
    Spot anchor;      // the middle of the win's column
    Area zone, own, others;
};
std::vector<AreaRow> rowsOf(std::initializer_list<Scattered> all);

void shareCards(TableSpec& table, Name green, Name youWin, Name applause);  // baccarat and dragon tiger

}  // namespace tables
