// A slot's strips and spins as the replies tell them.
#pragma once

#include "operator/slots/SlotMachine.h"

namespace standin {
Json tableJson(const SlotMachine&, const SlotSpin& atRest);  // the members that tell the strips and the opening window
Json spinJson(const SlotMachine&, const SlotSpin&);
Json winsJson(const slots::SlotSpec&, const std::vector<SlotWin>&);
Json drawJson(const SlotMachine&, const SlotDraw&);

const Json& stripsIn(const Json& table, const std::string& set);  // the strips of one set, by column
std::vector<slots::Cell> cellsIn(const Json& win, const slots::SlotSpec&);
// For games whose window tells codes, not places on strips.
std::string codeIn(const Json& spin, const slots::SlotSpec&, slots::Cell);
}  // namespace standin
