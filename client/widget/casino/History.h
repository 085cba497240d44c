// The base class of the displays that show a table's latest results.
#pragma once

#include "client/widget/casino/DrawResult.h"
#include "engine/display/Node.h"

namespace tables {

class History : public Node {
public:
    virtual void show(const PastRounds&) = 0;
    virtual void flash(bool) {}  // true: lights up the newest result

    // `open` slides the display over the table, or lets its newest number blink; `close` ends that.
    virtual void open() {}
    virtual void close() {}
    // Whether the player may slide the display himself. He may only while bets are open.
    virtual void enable(bool on) { touchable(on); }
};

}  // namespace tables
