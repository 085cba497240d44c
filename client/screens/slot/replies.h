// The slot module's replies: nothing else sees their JSON.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "records/slots/SlotSpec.h"

#include <map>
#include <optional>

namespace slots {

struct Table {  // what the server says when the game opens
    std::vector<Money> stakes;
    std::size_t stake = 0;  // the one at first
    int lines = 1;
    std::map<std::string, std::vector<Ring>, std::less<>> reels;  // by set, a ring for each column
    std::vector<Column> window;
};

struct DrawReply {
    std::optional<Money> balance;
    std::optional<DrawResult> draw;  // none: refused, timed out or malformed
};

std::optional<Table> decodeTable(const Json& reply, const SlotSpec&);
DrawReply decodeDraw(const Json& reply, const SlotSpec&, const Table&);

}  // namespace slots
