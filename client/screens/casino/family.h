// What a family of tables brings to the one screen, each in its file in families/: how its replies read, what reveals
// its results, and what remembers them. The compiler names what a new family lacks.
#pragma once

#include "client/widget/casino/Show.h"

#include <memory>

namespace tables {

// These get the reply's `game`, and add to what all tables read of it: of an init, of a draw, of the result of a shared
// round. False: the reading has failed.
void readInit(const WheelSpec&, const Json& game, Opening&);
bool readDraw(const WheelSpec&, const Json& game, Outcome&);
bool readShared(const WheelSpec&, const Json& game, Outcome&);
std::unique_ptr<Show> makeShow(const WheelSpec&, ShowPlace);

void readInit(const CardSpec&, const Json& game, Opening&);
bool readDraw(const CardSpec&, const Json& game, Outcome&);
bool readShared(const CardSpec&, const Json& game, Outcome&);
std::unique_ptr<Show> makeShow(const CardSpec&, ShowPlace);

void readInit(const DiceSpec&, const Json& game, Opening&);
bool readDraw(const DiceSpec&, const Json& game, Outcome&);
bool readShared(const DiceSpec&, const Json& game, Outcome&);
std::unique_ptr<Show> makeShow(const DiceSpec&, ShowPlace);

// `switches` takes a button that doesn't move with the history.
std::unique_ptr<History> makeHistory(const StripSpec&, const TableSpec&, Node& switches);
std::unique_ptr<History> makeHistory(const PocketRowSpec&, const TableSpec&, Node& switches);
std::unique_ptr<History> makeHistory(const RoadSpec&, const TableSpec&, Node& switches);
std::unique_ptr<History> makeHistory(const HistoryTraySpec&, const TableSpec&, Node& switches);
std::unique_ptr<History> makeHistory(const ParityRoadSpec&, const TableSpec&, Node& switches);
std::unique_ptr<History> makeHistory(const ColumnSpec&, const TableSpec&, Node& switches);

}  // namespace tables
