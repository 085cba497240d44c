// A row with the latest winning numbers of a shared table, each on a panel in the colour of its pocket. The newest is
// larger, and blinks while bets are open.
#pragma once

#include "client/widget/casino/History.h"
#include "engine/motion/Timer.h"

class Image;
class Text;

namespace tables {

class PocketRow : public History {
public:
    PocketRow(const PocketRowSpec&, const WheelSpec&);

    void show(const PastRounds&) override;  // if there are fewer results than places, the other places don't change
    void open() override { historyTimer.start(); }
    void close() override;

private:
    struct Entry {
        Image& panel;
        Text& number;
    };
    void showNewest(bool);

    const PocketRowSpec& spec;
    const WheelSpec& wheel;
    std::vector<Entry> entries;
    Timer historyTimer;
};

}  // namespace tables
