// Writes a slot's strips and spins for replies, and reads them in tests.
#pragma once

#include "operator/slots/SlotMachine.h"

namespace standin {
Json tableJson(const SlotMachine&, const SlotSpin& atRest);  // the members with the strips and the first window
Json spinJson(const SlotMachine&, const SlotSpin&);
Json winsJson(const slots::SlotSpec&, const std::vector<SlotWin>&);
Json drawJson(const SlotMachine&, const SlotDraw&);

const Json& stripsIn(const Json& table, const std::string& set);  // the strips of one set, by column
std::vector<slots::Cell> cellsIn(const Json& win, const slots::SlotSpec&);
// The code of a cell, for games whose replies contain codes instead of positions on strips.
std::string codeIn(const Json& spin, const slots::SlotSpec&, slots::Cell);
}  // namespace standin
