// The latest results of a table.
#pragma once

#include "client/Json.h"
#include "engine/display/Node.h"
#include "records/tables/TableSpec.h"

namespace tables {

class History : public Node {
public:
    virtual void show(const Json& results) = 0;  // newest first
    virtual void flash(bool) {}                  // the newest

    // For those that slide over the table. The player may move them while he may bet.
    virtual void open() {}
    virtual void close() {}
    virtual void enable(bool on) { touchable(on); }
};

}  // namespace tables
