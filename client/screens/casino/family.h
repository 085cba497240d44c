// The functions that each family of tables defines, in a file of families/. They read replies, and make the show and
// the history. The compiler reports a function that a new family lacks.
#pragma once

#include "client/widget/casino/Show.h"

#include <memory>

namespace tables {

// These functions read the part of a reply's `game` that only this family has. `readInit` gets the reply that opens the
// table, `readDraw` the reply to a draw, and `readShared` the reply with a shared round's result. False: the part can't
// be read.
void readInit(const WheelSpec&, const Json& game, Setup&);
bool readDraw(const WheelSpec&, const Json& game, DrawResult&);
bool readShared(const WheelSpec&, const Json& game, DrawResult&);
std::unique_ptr<Show> makeShow(const WheelSpec&, ShowPlace);

void readInit(const CardSpec&, const Json& game, Setup&);
bool readDraw(const CardSpec&, const Json& game, DrawResult&);
bool readShared(const CardSpec&, const Json& game, DrawResult&);
std::unique_ptr<Show> makeShow(const CardSpec&, ShowPlace);

void readInit(const DiceSpec&, const Json& game, Setup&);
bool readDraw(const DiceSpec&, const Json& game, DrawResult&);
bool readShared(const DiceSpec&, const Json& game, DrawResult&);
std::unique_ptr<Show> makeShow(const DiceSpec&, ShowPlace);

// `extraButtons` is the layer for buttons that don't move with the history.
std::unique_ptr<History> makeHistory(const StripSpec&, const TableSpec&, Node& extraButtons);
std::unique_ptr<History> makeHistory(const PocketRowSpec&, const TableSpec&, Node& extraButtons);
std::unique_ptr<History> makeHistory(const RoadSpec&, const TableSpec&, Node& extraButtons);
std::unique_ptr<History> makeHistory(const HistoryTraySpec&, const TableSpec&, Node& extraButtons);
std::unique_ptr<History> makeHistory(const ParityRoadSpec&, const TableSpec&, Node& extraButtons);
std::unique_ptr<History> makeHistory(const ColumnSpec&, const TableSpec&, Node& extraButtons);

}  // namespace tables
