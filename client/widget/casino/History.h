// The latest results of a table.
#pragma once

#include "client/widget/casino/Outcome.h"
#include "engine/display/Node.h"

namespace tables {

class History : public Node {
public:
    virtual void show(const Past&) = 0;
    virtual void flash(bool) {}  // lights up the newest result

    // For a history that slides over the table. The player may move it while bets are open.
    virtual void open() {}
    virtual void close() {}
    virtual void enable(bool on) { touchable(on); }
};

}  // namespace tables
