// A column beside the table that shows the latest results, with the newest at the bottom. While a win is shown, the
// newest result hops and its frame blinks.
#pragma once

#include "client/widget/casino/History.h"
#include "engine/motion/Timer.h"

namespace tables {

class HistoryColumn : public History {
public:
    explicit HistoryColumn(const ColumnSpec&);

    void show(const PastRounds&) override;
    void flash(bool) override;

private:
    void blink();

    const ColumnSpec& spec;
    Node &entries, &frame;
    Timer winTimer;
};

}  // namespace tables
