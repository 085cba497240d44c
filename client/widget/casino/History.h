// The base class of the displays that show a table's latest results.
#pragma once

#include "client/widget/casino/Outcome.h"
#include "engine/display/Node.h"

namespace tables {

class History : public Node {
public:
    virtual void show(const PastRounds&) = 0;
    virtual void flash(bool) {}  // true: lights up the newest result

    // These functions are for displays that slide over the table. The player may move them while bets are open.
    virtual void open() {}
    virtual void close() {}
    virtual void enable(bool on) { touchable(on); }
};

}  // namespace tables
