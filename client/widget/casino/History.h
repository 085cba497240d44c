// The latest results of a table.
#pragma once

#include "client/widget/casino/Outcome.h"
#include "engine/display/Node.h"

namespace tables {

class History : public Node {
public:
    virtual void show(const Past&) = 0;
    virtual void flash(bool) {}  // the newest

    // For those that slide over the table. The player may move them while he may bet.
    virtual void open() {}
    virtual void close() {}
    virtual void enable(bool on) { touchable(on); }
};

}  // namespace tables
