// The slot module's replies: nothing else sees their JSON, but for what a game reads of its own.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "records/slots/SlotSpec.h"

#include <functional>
#include <map>
#include <optional>

namespace slots {

struct Table {  // what the server says when the game opens
    std::vector<Money> stakes;
    std::size_t stakeIndex = 0;  // the place of the stake that is chosen at first
    int lines = 1;
    std::map<std::string, std::vector<Ring>, std::less<>> reels;  // by set, a ring for each column; there may be none
    std::vector<std::string> strip;                               // the strip of every cell, where cells turn alone
    std::vector<Column> window;
    std::vector<Money> jackpots;  // of each meter
};

struct OwnReading {  // what a game reads of each entry: the paid spin, and every free game
    std::function<std::string(const Json& entry, bool free)> reelSet = {};
    std::function<bool(const Json& entry, DrawResult&)> decodeOwn = {};
};

std::string usualSet(const SlotSpec&, bool free);
std::string namedSet(const Json& entry, const SlotSpec&, bool free);  // the usual set where the entry names none

std::optional<Table> decodeTable(const Json& reply, const SlotSpec&);
// None: the draw was refused, or can't be read.
std::optional<DrawResult> decodeDraw(const Json& reply, const SlotSpec&, const Table&, const OwnReading& = {});

// Reads what a paid spin and a free game have in common, for a game that is sent further entries.
std::optional<DrawResult> decodeEntry(const Json& entry, const SlotSpec&, const Table&, std::string_view set);
// The award that this entry brings, if any; nothing where it can't be read. A game keeps it in `own`.
std::optional<AllSameAward> decodeAllSame(const Json& entry, const DrawResult&, const SlotSpec&, const Table&);
std::vector<int> flaggedColumns(const Json& flags, const SlotSpec&);  // one flag for each column; no list flags none
// A list of flags for each column, one for each row. Both may end early.
std::vector<Cell> flaggedCells(const Json& pattern, const SlotSpec&);
int countOf(const Json&);  // a number of games, or a multiplier; 0 for what is neither
std::vector<Prize> decodePrizes(const Json& list);

}  // namespace slots
