// Reads the server's replies about slots. No other code looks into their JSON, except where a game reads fields of its
// own.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "records/slots/SlotSpec.h"

#include <functional>
#include <map>
#include <optional>

namespace slots {

struct Setup {  // the contents of the reply that opens the game
    int lines = 1;
    // For each set of strips, by its name: a ring for each column.
    std::map<std::string, std::vector<Ring>, std::less<>> reels;
    std::vector<std::string> strip;  // only if each cell turns by itself: the strip that all cells share
    std::vector<Column> window;
    std::vector<Money> jackpots;  // the amount of each meter
};

struct OwnReaders {  // how a game reads its own fields of each entry: of the paid spin, and of every free game
    std::function<std::string(const Json& entry, bool free)> reelSet = {};
    std::function<bool(const Json& entry, DrawResult&)> decodeOwn = {};
};

std::string usualSet(const SlotSpec&, bool free);
std::string namedSet(const Json& entry, const SlotSpec&, bool free);  // the usual set where the entry names none

std::optional<Setup> decodeSetup(const Json& reply, const SlotSpec&);
// Returns nothing if the draw was refused or can't be read.
std::optional<DrawResult> decodeDraw(const Json& reply, const SlotSpec&, const Setup&, const OwnReaders& = {});

// Reads the fields that paid spins and free games have in common. Games whose replies contain further entries, such as
// respins, call this themselves.
std::optional<DrawResult> decodeEntry(const Json& entry, const SlotSpec&, const Setup&, std::string_view set);
// Reads the award of an entry; returns nothing if it can't be read. The game keeps the award in the result's `own`.
std::optional<AllSameAward> decodeAllSame(const Json& entry, const DrawResult&, const SlotSpec&, const Setup&);
// `flags` has one flag for each column. If `flags` isn't a list, no column is flagged.
std::vector<int> flaggedColumns(const Json& flags, const SlotSpec&);
// `pattern` has a list for each column, with a flag for each row. Missing lists and flags count as 0.
std::vector<Cell> flaggedCells(const Json& pattern, const SlotSpec&);
int countOf(const Json&);  // reads a number of games or a multiplier; 0 for anything else
// What the free games have won together; their own sum if the reply doesn't say it.
Money freeTotalIn(const Json& game, const std::vector<DrawResult>& freeGames);
std::vector<Prize> decodePrizes(const Json& list);

}  // namespace slots
