// Draws for one slot game, by the lines and the pay table of its record.
#pragma once

#include "operator/Random.h"
#include "records/slots/SlotSpec.h"

#include <array>
#include <vector>

namespace standin {
struct SlotWin {
    int line = 0;  // 0: scatters
    std::array<int, 5> rows{};
    std::array<int, 5> won{};  // 1 for the cells that count
    Money amount = 0;
    int symbol = 0;
};

struct SlotSpin {
    std::array<int, 5> top{};  // the index on each strip of the highest cell seen
    std::vector<SlotWin> wins{};
    Money amount = 0;
    int freeGames = 0;  // won by this spin
};

struct SlotDraw {
    SlotSpin paid;
    std::vector<SlotSpin> free{};  // one for each free game, those won again included
    Money freeAmount = 0;
};

struct SlotBet {
    int lines;
    Money stake;  // on each line

    Money total() const { return stake * lines; }
};

class SlotMachine {
public:
    using Strips = std::array<std::vector<int>, 5>;  // places in the record's list of symbols

    explicit SlotMachine(const slots::SlotSpec& spec);

    SlotDraw draw(const SlotBet& bet, Random& random) const;

    const slots::SlotSpec& spec() const { return spec_; }
    const Strips& strips() const { return strips_; }
    const Strips& freeStrips() const { return freeStrips_; }

private:
    SlotSpin spin(const Strips& strips, const std::vector<int>& wildReels, const SlotBet& bet, Random& random) const;
    SlotWin lineWin(int line, const std::array<std::array<int, 3>, 5>& window) const;
    SlotWin scatterWin(const std::array<std::array<int, 3>, 5>& window) const;

    const slots::SlotSpec& spec_;
    int wild_, scatter_;
    std::vector<std::array<int, 6>> pays_;  // of each symbol, by how many there are
    Strips strips_, freeStrips_;            // of equal lengths, so that a window fits both
};
}  // namespace standin
